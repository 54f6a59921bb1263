import type { Data } from '../data/data'
import type { Payment, Subscription } from '../data/tables'
import { day } from '../durations'
import { closePayment } from './payments'
import { payOrder } from './purchase'
import { giftId, renew, runningSubscriptions, startGift } from './subscriptions'

/** What the owner of a store account pays for at this moment, and has still to pay. */
interface Holdings {
  readonly plans: readonly Subscription[]
  /** By transaction id. */
  readonly orders: readonly (readonly [string, Payment])[]
}

export function holdingsOf(data: Data, buyer: string, now: Date): Holdings {
  return {
    plans: runningSubscriptions(
      data,
      (one) => one.buyer === buyer && one.productId !== giftId,
      now,
    ),
    orders: data.payments.where(
      (payment) => payment.buyer === buyer && payment.state === 'ordered',
    ),
  }
}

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
export function changeHoldings(data: Data, buyer: string, change: string, now: Date): boolean {
  const { plans, orders } = holdingsOf(data, buyer, now)
  const user = data.shoppers.get(buyer)
  if (change === 'giveAccessPass' && user) {
    const pass = startGift(user, buyer, giftDays, now)
    data.subscriptions.set(`gift-${pass.startedAt}`, pass)
  } else if (Object.hasOwn(planChanges, change))
    for (const plan of plans) planChanges[change]!(plan, now)
  else if (change === 'payOrders') for (const [id] of orders) payOrder(data, id, now)
  else if (change === 'dropOrders') for (const [id] of orders) closePayment(data, id, 'dropped')
  else return false
  return true
}
