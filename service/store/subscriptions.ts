/*
 * Starts subscriptions, renews them and tells which ones run. No timer does this:
 * runningSubscriptions brings the stored records up to date whenever somebody asks, so `endsAt`
 * may lie in the past until then.
 */
import { type Plan, plans } from '../catalogue/plans'
import type { Data } from '../data/data'
import type { Account, Subscription } from '../data/tables'
import type { Backend } from '../domain'
import { day } from '../durations'
import { tokyoMs } from '../rules/release'

/**
 * Purchases leave this id out when they look for held plans and for newcomers.
 */
export const giftId = 'dorv_premium_gift'

/** Whether every episode plays for this viewer. */
export function isSubscribed({ data, now }: Backend, { identityId }: Account): boolean {
  return runningSubscriptions(data, ({ userId }) => userId === identityId, now()).length > 0
}

/** Those that run at this moment; whatever fell due since the last look is renewed first. */
export function runningSubscriptions(
  data: Data,
  test: (subscription: Subscription) => boolean,
  now: Date,
): Subscription[] {
  const all = data.subscriptions.where(test).map(([, subscription]) => subscription)
  // Has to come before the filter, which would otherwise leave out plans that are merely due.
  for (const subscription of all) renewWhatIsDue(subscription, now)
  return all.filter(({ endsAt }) => Date.parse(endsAt) > now.getTime())
}

/**
 * Each period starts where the last one ended, not now. A weekly plan that ended 15 days ago is
 * renewed three times and then has 6 days left.
 */
function renewWhatIsDue(subscription: Subscription, now: Date) {
  while (
    Date.parse(subscription.endsAt) <= now.getTime() &&
    !subscription.isCancelled &&
    !subscription.billingIssueAt
  )
    renew(subscription, new Date(subscription.endsAt))
}

/**
 * The product must be among the plans, as its period is needed.
 */
export function renew(subscription: Subscription, from: Date) {
  subscription.renewedAt = from.toISOString()
  subscription.endsAt = endOfPeriod(planOf(subscription)!, from)
  subscription.billingIssueAt = null
}

export const planOf = ({ productId }: { productId: string }): Plan | undefined =>
  plans.find(({ id }) => id === productId)

function endOfPeriod({ period }: Plan, from: Date): string {
  if (period === 'week') return new Date(from.getTime() + 7 * day).toISOString()
  // After this shift the UTC getters and setters read the Tokyo calendar; the last line shifts
  // back.
  const start = new Date(from.getTime() + tokyoMs)
  const end = new Date(start)
  end.setUTCMonth(end.getUTCMonth() + 1)
  // 31 January is followed by the last day of February, not by 3 March.
  if (end.getUTCDate() !== start.getUTCDate()) end.setUTCDate(0)
  return new Date(end.getTime() - tokyoMs).toISOString()
}

export function startPlan(
  plan: Plan,
  { userId, buyer }: Pick<Subscription, 'userId' | 'buyer'>,
  now: Date,
): Subscription {
  const startedAt = now.toISOString()
  return {
    productId: plan.id,
    userId,
    buyer,
    startedAt,
    renewedAt: startedAt,
    endsAt: endOfPeriod(plan, now),
    isCancelled: false,
    billingIssueAt: null,
  }
}

/**
 * Counts as cancelled from the start, so it runs out after its days and isn't renewed.
 */
export function startGift(userId: string, buyer: string, days: number, now: Date): Subscription {
  const startedAt = now.toISOString()
  const endsAt = new Date(now.getTime() + days * day).toISOString()
  return {
    productId: giftId,
    userId,
    buyer,
    startedAt,
    renewedAt: startedAt,
    endsAt,
    isCancelled: true,
    billingIssueAt: null,
  }
}
