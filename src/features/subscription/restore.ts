import type { App } from '../../core/app'
import { detach, recordError } from '../../core/detach'
import type { ActiveSubscriptionData } from '../../models/subscription'
import { SubscriptionRemoteDatasource } from '../../net/sources/subscription'
import { StoreError } from '../../platform/store'
import { askStore } from '../store/askStore'
import { storeOfferings } from '../store/offerings'
import { type PurchaseError, purchaseError, storeFailure } from '../store/purchaseError'
import { inStoreQueue } from '../store/storeQueue'
import { activeSubscriptionData, premiumEntitlement } from './activeSubscription'
import { reportOrder } from './planOrder'
import { setSubscription } from './syncSubscription'

export type RestoreResult =
  | { readonly kind: 'restored'; readonly data: ActiveSubscriptionData }
  | { readonly kind: 'nothingToRestore' }
  | { readonly kind: 'failed'; readonly error: PurchaseError }

/**
 * Gives the viewer what this phone's store account subscribes to, such as after a new installation. The
 * back end follows each attempt. Never rejects.
 */
export function restoreSubscription(app: App): Promise<RestoreResult> {
  return inStoreQueue(app, async () => {
    try {
      await SubscriptionRemoteDatasource.restoreSubscriptionHistories(app, 'start')
    } catch (error) {
      return { kind: 'failed', error: purchaseError(app, 'subscription', 'unknown', error) }
    }
    const result = await restoreFromStore(app)
    if (result.kind === 'restored') setSubscription(app, result.data)
    await SubscriptionRemoteDatasource.restoreSubscriptionHistories(app, 'end').catch(
      // What was restored holds without the report.
      (error: unknown) => recordError(app, error, { reason: 'Reporting a restore', fatal: false }),
    )
    return result
  })
}

/** Only within the store queue. */
export async function restoreFromStore(app: App): Promise<RestoreResult> {
  try {
    const customer = await askStore(app, (store) => store.restore())
    const entitlement = premiumEntitlement(customer)
    if (!entitlement) {
      setSubscription(app, null)
      return { kind: 'nothingToRestore' }
    }
    const { all } = await storeOfferings(app)
    const data = activeSubscriptionData(customer, entitlement, all)
    // Who is told of the restored plan needn't hear later that they bought it.
    detach(app, 'Reporting a plan', reportOrder(app, customer.activeSubscriptions))
    return { kind: 'restored', data }
  } catch (error) {
    const isAnswer =
      error instanceof StoreError && ['cancelled', 'alreadyOwned'].includes(error.code)
    if (isAnswer) return { kind: 'nothingToRestore' }
    return { kind: 'failed', error: storeFailure(app, 'subscription', error) }
  }
}
