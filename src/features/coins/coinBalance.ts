import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import { CoinRemoteDataSource } from '../../net/sources/coin'

/**
 * The viewer's coins. They are read again whenever a view that shows them by `useLoaded` comes into sight.
 * Whatever gives or takes coins refreshes them.
 */
export const coinBalance = loadable((app) => CoinRemoteDataSource.getCoinBalance(app), {
  ofViewer: true,
  freshFor: 0,
})

const FIRST_WAIT_MS = 2_000
const LONGEST_WAIT_MS = 60_000

/** Nobody looks for long at coins that could not be read after a purchase. Returns the way to stop. */
export function followCoinBalance(app: App): () => void {
  let wait = FIRST_WAIT_MS
  let cancel = () => {}
  const unsubscribe = app.store.sub(coinBalance.atom, () => {
    const { state } = app.store.get(coinBalance.atom)
    cancel()
    if (state === 'data') wait = FIRST_WAIT_MS
    if (state !== 'error') return
    cancel = app.clock.after(wait, () => void coinBalance.refresh(app))
    wait = Math.min(wait * 2, LONGEST_WAIT_MS)
  })
  return () => {
    unsubscribe()
    cancel()
  }
}
