import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import { sharedAnswer } from '../../core/sharedAnswer'
import { CoinRemoteDataSource } from '../../net/sources/coin'

const answer = sharedAnswer((app) => CoinRemoteDataSource.getCoinBalance(app))

/** The viewer's coins. They are read again whenever a view that shows them by `useLoaded` comes into sight. */
export const coinBalance = loadable((app) => answer.read(app), {
  ofViewer: true,
  // Views that follow each other share one answer.
  freshFor: 5_000,
})

/** Call it when something has given or taken coins. */
export function recountCoins(app: App): void {
  answer.forget(app)
  void coinBalance.refresh(app)
}

/** Asks the back end. Whoever can't get an answer must not pay. */
export const hasCoins = async (app: App, count: number): Promise<boolean> =>
  (await coinBalance.read(app)).totalCoin >= count
