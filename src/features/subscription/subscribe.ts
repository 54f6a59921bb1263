import type { App } from '../../core/app'
import { detach, recordError } from '../../core/detach'
import { isOutcomeOpen } from '../../core/lostAnswer'
import { purchasing } from '../../core/purchasing'
import { subscriptionStatusAtom } from '../../core/subscriber'
import type { ActiveSubscriptionData } from '../../models/subscription'
import type { PremiumAppealDialogType } from '../../navigation/routes'
import {
  type StoreCustomer,
  type StoreEntitlement,
  StoreError,
  type StoreOrder,
  type StorePurchase,
} from '../../platform/store'
import { askStore } from '../store/askStore'
import { storeOfferings } from '../store/offerings'
import { payAtStore, requireAccount } from '../store/payAtStore'
import { notBought, purchaseError, type NotBought } from '../store/purchaseError'
import { inStoreQueue } from '../store/storeQueue'
import { activeSubscriptionData, boughtAt, premiumEntitlement } from './activeSubscription'
import { noteOrder, reportOrder, type PlanOrder } from './planOrder'
import { firstPhase, type SubscriptionPlan } from './plans'
import { restoreFromStore, type RestoreResult } from './restore'
import { doubtSubscription, setSubscription } from './syncSubscription'

export type SubscriptionPurchaseResult =
  | { readonly kind: 'succeeded' }
  /** The store knew of a plan already, and the viewer has it now. Nothing was paid. */
  | { readonly kind: 'alreadySubscribed' }
  | NotBought

export interface PlanChoice {
  readonly plan: SubscriptionPlan
  /** Where the viewer chose it. */
  readonly source: 'subscriptionPage' | 'coinPurchasePage' | 'episodeUnlockSheet'
  /** What had led the viewer to the plans, if it was an appeal. */
  readonly appeal?: PremiumAppealDialogType
}

export interface SubscriptionPurchase extends PlanChoice {
  /** It takes the place of the plan that the viewer has. */
  readonly isChange?: boolean
}

/** Has the viewer pay for a plan at the store. Never rejects, and never leaves them with two. */
export async function purchaseSubscription(
  app: App,
  purchase: SubscriptionPurchase,
): Promise<SubscriptionPurchaseResult> {
  const result = await purchasing.run(app, () =>
    inStoreQueue(app, async (): Promise<SubscriptionPurchaseResult> => {
      try {
        const [found] = await Promise.all([
          purchase.isChange ? undefined : restoreFromStore(app),
          requireAccount(app),
        ])
        return (found && useExisting(app, found)) ?? (await buy(app, purchase))
      } catch (error) {
        const isOwned = error instanceof StoreError && error.code === 'alreadyOwned'
        const existing = isOwned && useExisting(app, await restoreFromStore(app))
        return existing || notBought(app, 'subscription', error)
      }
    }),
  )
  return result ?? { kind: 'cancelled' }
}

/** A viewer who subscribed on this phone before, or on another one, does not pay again. */
function useExisting(app: App, found: RestoreResult): SubscriptionPurchaseResult | undefined {
  if (found.kind === 'failed') return found
  if (found.kind === 'nothingToRestore' || !found.data.paidSubscription) return undefined
  setSubscription(app, found.data)
  return { kind: 'alreadySubscribed' }
}

async function buy(app: App, purchase: SubscriptionPurchase): Promise<SubscriptionPurchaseResult> {
  const { plan, isChange } = purchase
  const order = isChange ? await changeTo(app, plan) : orderOf(plan)
  const forget = noteOrder(app, noteOf(purchase))
  const { customer } = await pay(app, order).catch((error: unknown) => {
    const isPending = error instanceof StoreError && error.code === 'paymentPending'
    if (!isPending && !isOutcomeOpen(error)) forget()
    throw error
  })
  const entitlement = premiumEntitlement(customer)
  if (!entitlement)
    return { kind: 'failed', error: purchaseError(app, 'subscription', 'noActiveSubscription') }
  setSubscription(app, await boughtData(app, plan, customer, entitlement), customer)
  detach(app, 'Reporting a plan', reportOrder(app, customer.activeSubscriptions))
  return { kind: 'succeeded' }
}

const orderOf = ({ product, offerOption }: SubscriptionPlan): StoreOrder => ({
  product,
  option: offerOption,
})

/** Without the name of the plan that runs now, the viewer would pay for both. */
async function changeTo(app: App, { product }: SubscriptionPlan): Promise<StoreOrder> {
  const customer = await askStore(app, (store) => store.customer())
  const [replaces] = customer.activeSubscriptions.toSorted(
    (a, b) => boughtAt(customer, b) - boughtAt(customer, a),
  )
  const option = product.options?.find(({ isBasePlan }) => isBasePlan)
  return { product, option, replaces }
}

function pay(app: App, order: StoreOrder): Promise<Pick<StorePurchase, 'customer'>> {
  return payAtStore(app, order, {
    newsAtom: subscriptionStatusAtom,
    async find() {
      const customer = await askStore(app, (store) => store.customer())
      return customer.activeSubscriptions.includes(order.product.id) && { customer }
    },
    keepLooking: (error) => doubtSubscription(app, error),
  })
}

/** What was bought, told by the plan itself: the store may say no more than that it was paid. */
async function boughtData(
  app: App,
  { product, packageType, priceText }: SubscriptionPlan,
  customer: StoreCustomer,
  entitlement: StoreEntitlement,
): Promise<ActiveSubscriptionData> {
  const { id: entitlementId, store, expiresAt } = entitlement
  const paidSubscription = {
    packageType,
    price: priceText,
    entitlementId,
    expirationDate: customer.expiresAt[product.id] ?? expiresAt ?? undefined,
    store: store === 'promotional' ? 'playStore' : store,
  }
  try {
    const { all } = await storeOfferings(app)
    const data = activeSubscriptionData(customer, entitlement, all)
    return { ...data, paidSubscription: data.paidSubscription ?? paidSubscription }
  } catch (error) {
    recordError(app, error, { reason: 'Reading a bought subscription', fatal: false })
    return { paidSubscription }
  }
}

/** What the viewer pays at first. */
function noteOf({ plan, source, appeal, isChange }: SubscriptionPurchase): PlanOrder {
  const { packageType, product } = plan
  const phase = isChange ? undefined : firstPhase(plan.offerOption)
  const price = phase ? phase.priceMicros / 1_000_000 : product.price
  const currency = (phase ?? product).currencyCode
  return { productId: product.id, packageType, price, currency, source, appeal, isChange }
}
