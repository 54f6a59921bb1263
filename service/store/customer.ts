/*
 * Sums up a viewer's subscriptions as the customer record that the app reads. Ended subscriptions
 * stay in it, so the app can still see when something ran out. The order by end date carries the
 * result: it picks the entitlement and settles which entry counts when a product occurs twice.
 */
import type { StoreCustomer, StoreEntitlement } from '../../src/platform/store'
import type { Data } from '../data/data'
import type { Subscription } from '../data/tables'
import { giftId, runningSubscriptions } from './subscriptions'

/** What the store tells the app about a viewer. */
export function customerOf(data: Data, userId: string, now: Date): StoreCustomer {
  const isOwn = (subscription: Subscription) => subscription.userId === userId
  // Matched below with `includes`, which compares identity, so both queries must yield the same
  // objects.
  const running = runningSubscriptions(data, isOwn, now)
  const own = data.subscriptions
    .where(isOwn)
    .map(([, subscription]) => subscription)
    .toSorted((a, b) => Date.parse(a.endsAt) - Date.parse(b.endsAt))
  // The one that ends last, gift or paid; undefined for a viewer without subscriptions, who then
  // gets no entitlement.
  const last = own.at(-1)
  // A gift shows up only as the entitlement.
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
