import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { syncSubscription } from '../subscription/syncSubscription'

/** Reads again what the viewer has, which may have changed on another phone or at the store. */
export function refreshMyPage(app: App): void {
  detach(app, 'Reading the balance', CoinRemoteDataSource.getCoinBalance(app))
  void syncSubscription(app)
}
