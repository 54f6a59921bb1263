import type { State } from '../state'
import { type Payment, paymentsOf } from './payments'
import { payOrder } from './purchase'
import {
  giftId,
  renew,
  runningSubscriptions,
  startGift,
  type Subscription,
  subscriptionsOf,
} from './subscriptions'

/** What the owner of a store account pays for at this moment, and has still to pay. */
interface Holdings {
  readonly plans: readonly Subscription[]
  /** By transaction id. */
  readonly orders: readonly (readonly [string, Payment])[]
}

export function holdingsOf(state: State, buyer: string, now: Date): Holdings {
  return {
    plans: runningSubscriptions(state, now).filter(
      (one) => one.buyer === buyer && one.productId !== giftId,
    ),
    orders: Object.entries(paymentsOf(state)).filter(
      ([, payment]) => payment.buyer === buyer && payment.state === 'ordered',
    ),
  }
}

const day = 24 * 60 * 60 * 1000
const graceDays = 3
const giftDays = 14

const planChanges: Record<string, (plan: Subscription, now: Date) => void> = {
  cancel: (plan) => (plan.isCancelled = true),
  resume: (plan) => (plan.isCancelled = false),
  end(plan, now) {
    plan.isCancelled = true
    plan.endsAt = now.toISOString()
  },
  /** Asks for the next payment at once, in vain. */
  failPayment(plan, now) {
    plan.billingIssueAt = now.toISOString()
    plan.endsAt = new Date(now.getTime() + graceDays * day).toISOString()
  },
  pay(plan, now) {
    if (plan.billingIssueAt) renew(plan, now)
  },
}

/** Changes all that the account holds; tells whether there is such a change. */
export function changeHoldings(state: State, buyer: string, change: string, now: Date): boolean {
  const { plans, orders } = holdingsOf(state, buyer, now)
  const user = lastShoppers(state)[buyer]
  if (change === 'giveAccessPass' && user) {
    const pass = startGift(user, buyer, giftDays, now)
    subscriptionsOf(state)[`gift-${pass.startedAt}`] = pass
  } else if (Object.hasOwn(planChanges, change))
    for (const plan of plans) planChanges[change]!(plan, now)
  else if (change === 'payOrders') for (const [id] of orders) payOrder(state, id, now)
  else if (change === 'dropOrders') for (const [, order] of orders) order.state = 'dropped'
  else return false
  return true
}

/** By store account, for whom it was last used: a gift goes to them. */
export const lastShoppers = (state: State): Record<string, string> =>
  state.part('shoppers', () => ({}))
