import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { requestHomeRefresh } from '../../core/homeRefresh'
import { onReturn } from '../../core/runState'
import { activeSubscriptionAtom, subscriptionStatusAtom } from '../../core/subscriber'
import { tryAgain } from '../../core/tryAgain'
import { viewerAtom, viewerIdAtom } from '../../core/viewer'
import type { ActiveSubscriptionData } from '../../models/subscription'
import { track } from '../../net/track'
import type { StoreCustomer } from '../../platform/store'
import { clearAutoPurchaseSettings } from '../watching/autoPurchaseSetting'
import { activeSubscriptionData, premiumEntitlement } from './activeSubscription'

export type SubscriptionSyncResult =
  | {
      readonly kind: 'synced'
      readonly data: ActiveSubscriptionData
      readonly customer: StoreCustomer
    }
  | { readonly kind: 'notSubscribed' }
  | { readonly kind: 'error'; readonly error: unknown }

/** Only the look that began last may write, unless something was bought or restored meanwhile. */
const latestAtom = viewerAtom<object | null>(null)

/** Asks the store whether the viewer subscribes, and by what. Never rejects. */
export async function syncSubscription(app: App): Promise<SubscriptionSyncResult> {
  const look = {}
  app.store.set(latestAtom, look)
  const result = await lookAtStore(app)
  if (app.store.get(latestAtom) !== look) return result
  if (result.kind === 'error')
    app.store.set(subscriptionStatusAtom, ({ known }) => ({
      lastSync: 'error',
      error: result.error,
      known,
    }))
  else setSubscription(app, result.kind === 'synced' ? result.data : null)
  if (result.kind === 'synced') detach(app, 'Settling an order', settleOrder(app, result.customer))
  return result
}

async function settleOrder(app: App, { activeSubscriptions }: StoreCustomer) {
  const { tellOfLateOrder } = await import('./planOrder')
  await tellOfLateOrder(app, activeSubscriptions)
}

/** Writes what is certain, such as after a purchase; null for a viewer without a subscription. */
export function setSubscription(app: App, known: ActiveSubscriptionData | null): void {
  const { store } = app
  const before = store.get(activeSubscriptionAtom)
  // The service shows subscribers another home.
  if (before !== undefined && !before !== !known) requestHomeRefresh(app)
  store.set(latestAtom, {})
  store.set(subscriptionStatusAtom, { lastSync: known ? 'synced' : 'notSubscribed', known })
  const plan = known?.paidSubscription?.packageType
  const isRegular = plan === 'weekly' || plan === 'monthly'
  track.marketingProfile(app, 'subscriptionStatus', isRegular ? plan : 'none')
  if (known) detach(app, 'Clearing the automatic purchases', clearAutoPurchaseSettings(app))
}

/**
 * Keeps up with what happens outside of the app: plans end, are renewed and are paid for at the store.
 * Returns the way to stop.
 */
export function followStore(app: App): () => void {
  const look = () => void syncSubscription(app)
  const looking = tryAgain(app.clock, look)
  const { lastSync } = app.store.get(subscriptionStatusAtom)
  // The home may have looked while it loaded.
  if (!lastSync || lastSync === 'error') look()
  const stops = [
    app.store.sub(subscriptionStatusAtom, () => {
      const { lastSync } = app.store.get(subscriptionStatusAtom)
      if (lastSync === 'error') looking.later()
      else looking.stop()
    }),
    onReturn(app, look),
    app.store.sub(viewerIdAtom, look),
    app.platform.store.onPendingSettled(look),
    looking.stop,
  ]
  return () => stops.forEach((stop) => stop())
}

async function lookAtStore({ platform, logger }: App): Promise<SubscriptionSyncResult> {
  try {
    const customer = await platform.store.customer()
    const entitlement = premiumEntitlement(customer)
    if (!entitlement) return { kind: 'notSubscribed' }
    const { all } = await platform.store.offerings()
    const data = activeSubscriptionData(customer, entitlement, all)
    return { kind: 'synced', data, customer }
  } catch (error) {
    logger.warning('Failed to sync subscription status', error)
    return { kind: 'error', error }
  }
}
