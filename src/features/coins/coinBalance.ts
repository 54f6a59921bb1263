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
