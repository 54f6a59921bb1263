import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { requestHomeRefresh } from '../../core/homeRefresh'
import { appRunStateAtom, onReturn } from '../../core/runState'
import { sharedAnswer } from '../../core/sharedAnswer'
import { activeSubscriptionAtom, subscriptionStatusAtom } from '../../core/subscriber'
import { tryAgain } from '../../core/tryAgain'
import { viewerAtom, viewerIdAtom } from '../../core/viewer'
import type { ActiveSubscriptionData } from '../../models/subscription'
import { track } from '../../net/track'
import type { StoreCustomer } from '../../platform/store'
import { askStore } from '../store/askStore'
import { forgetOfferings, storeOfferings } from '../store/offerings'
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

const storeLook = sharedAnswer(async (app, isWanted): Promise<SubscriptionSyncResult> => {
  const result = await lookAtStore(app)
  // Something was bought or restored meanwhile, or somebody else has signed in.
  if (!isWanted()) return result
  if (result.kind === 'error') doubtSubscription(app, result.error)
  else write(app, result.kind === 'synced' ? result.data : null)
  if (result.kind === 'synced') detach(app, 'Settling an order', settleOrder(app, result.customer))
  return result
})

/** Asks the store whether the viewer subscribes, and by what. Never rejects. */
export const syncSubscription = (app: App): Promise<SubscriptionSyncResult> => storeLook.read(app)

/** The same for whoever knows that something may have changed: what was asked before counts no more. */
export function syncAnew(app: App): Promise<SubscriptionSyncResult> {
  storeLook.forget(app)
  return syncSubscription(app)
}

/** What the viewer holds is uncertain: `followStore` asks until the store answers. */
export function doubtSubscription(app: App, error: unknown): void {
  storeLook.forget(app)
  app.store.set(subscriptionStatusAtom, ({ known }) => ({ lastSync: 'error', error, known }))
}

const RECENT_MS = 30_000

/** The same for whoever only shows it: the store need not be asked again at each step. */
export const recentSubscription = (app: App): Promise<SubscriptionSyncResult> =>
  storeLook.read(app, RECENT_MS)

async function settleOrder(app: App, { activeSubscriptions }: StoreCustomer) {
  const { tellOfLateOrder } = await import('./planOrder')
  await tellOfLateOrder(app, activeSubscriptions)
}

/**
 * Writes what is certain, such as after a purchase; null for a viewer without a subscription. With the
 * customer that the store has just told of, nobody has to ask for them again.
 */
export function setSubscription(
  app: App,
  known: ActiveSubscriptionData | null,
  customer?: StoreCustomer,
): void {
  if (!known) storeLook.set(app, { kind: 'notSubscribed' })
  else if (customer) storeLook.set(app, { kind: 'synced', data: known, customer })
  else storeLook.forget(app)
  write(app, known)
}

/** As the viewer's profile for marketing has it. */
const reportedStatusAtom = viewerAtom('')

function write(app: App, known: ActiveSubscriptionData | null) {
  const { store } = app
  const before = store.get(activeSubscriptionAtom)
  if (before !== undefined && !before !== !known) {
    // The service shows subscribers another home.
    requestHomeRefresh(app)
    // A first price is gone with the first purchase, also with one that is paid later.
    forgetOfferings(app)
  }
  store.set(subscriptionStatusAtom, { lastSync: known ? 'synced' : 'notSubscribed', known })
  const plan = known?.paidSubscription?.packageType
  const isRegular = plan === 'weekly' || plan === 'monthly'
  const status = isRegular ? plan : 'none'
  if (status !== store.get(reportedStatusAtom))
    track.marketingProfile(app, 'subscriptionStatus', status)
  store.set(reportedStatusAtom, status)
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
    // Away from the app, plans are ended and paid for.
    app.store.sub(appRunStateAtom, () => {
      if (app.store.get(appRunStateAtom).lifecycle !== 'resumed') storeLook.forget(app)
    }),
    onReturn(app, look),
    app.store.sub(viewerIdAtom, look),
    app.platform.store.onPendingSettled(() => void syncAnew(app)),
    looking.stop,
  ]
  return () => stops.forEach((stop) => stop())
}

async function lookAtStore(app: App): Promise<SubscriptionSyncResult> {
  try {
    const customer = await askStore(app, (store) => store.customer())
    const entitlement = premiumEntitlement(customer)
    if (!entitlement) return { kind: 'notSubscribed' }
    const { all } = await storeOfferings(app)
    const data = activeSubscriptionData(customer, entitlement, all)
    return { kind: 'synced', data, customer }
  } catch (error) {
    app.logger.warning('Failed to sync subscription status', error)
    return { kind: 'error', error }
  }
}
