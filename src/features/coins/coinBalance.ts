import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import { tryAgain } from '../../core/tryAgain'
import { CoinRemoteDataSource } from '../../net/sources/coin'

/**
 * The viewer's coins. They are read again whenever a view that shows them by `useLoaded` comes into sight.
 * Whatever gives or takes coins refreshes them.
 */
export const coinBalance = loadable((app) => CoinRemoteDataSource.getCoinBalance(app), {
  ofViewer: true,
  freshFor: 0,
})

/** Asks the back end. Whoever can't get an answer must not pay. */
export const hasCoins = async (app: App, count: number): Promise<boolean> =>
  (await coinBalance.read(app)).totalCoin >= count

/** Nobody looks for long at coins that could not be read after a purchase. Returns the way to stop. */
export function followCoinBalance(app: App): () => void {
  const reading = tryAgain(app.clock, () => coinBalance.refresh(app))
  const unsubscribe = app.store.sub(coinBalance.atom, () => {
    const { state } = app.store.get(coinBalance.atom)
    if (state === 'data') reading.stop()
    if (state === 'error') reading.later()
  })
  return () => {
    unsubscribe()
    reading.stop()
  }
}
