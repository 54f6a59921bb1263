import type { StoreCustomer, StoreEntitlement } from '../../src/platform/store'
import type { State } from '../state'
import { giftId, runningSubscriptions, subscriptionsOf, type Subscription } from './subscriptions'

/** What the store tells the app about a viewer. */
export function customerOf(state: State, userId: string, now: Date): StoreCustomer {
  const running = runningSubscriptions(state, now)
  const own = Object.values(subscriptionsOf(state))
    .filter((subscription) => subscription.userId === userId)
    .toSorted((a, b) => Date.parse(a.endsAt) - Date.parse(b.endsAt))
  const last = own.at(-1)
  const paid = own.filter(({ productId }) => productId !== giftId)
  return {
    entitlements: last ? { premium: entitlementOf(last, running.includes(last)) } : {},
    activeSubscriptions: paid
      .filter((subscription) => running.includes(subscription))
      .map(({ productId }) => productId),
    purchasedAt: Object.fromEntries(paid.map((one) => [one.productId, one.renewedAt])),
    expiresAt: Object.fromEntries(paid.map((one) => [one.productId, one.endsAt])),
    willRenew: Object.fromEntries(paid.map((one) => [one.productId, !one.isCancelled])),
    billingIssueAt: Object.fromEntries(paid.map((one) => [one.productId, one.billingIssueAt])),
  }
}

function entitlementOf(subscription: Subscription, isActive: boolean): StoreEntitlement {
  const { productId, startedAt, renewedAt, endsAt } = subscription
  return {
    id: 'premium',
    isActive,
    productId,
    store: productId === giftId ? 'promotional' : 'playStore',
    firstPurchasedAt: startedAt,
    purchasedAt: renewedAt,
    expiresAt: endsAt,
  }
}
