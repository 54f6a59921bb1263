import { enumeration, optional, record, type RecordOf, text } from '../../src/models/record'
import { coinPacks } from '../catalogue/coinPacks'
import { type Plan, plans } from '../catalogue/plans'
import type { Data } from '../data/data'
import { Refusal } from '../refusal'
import { optionsOf } from './offerings'
import { closePayment, paymentOf } from './payments'
import { giftId, planOf, runningSubscriptions, startPlan } from './subscriptions'

/** 'cash' is paid later, 'emptyCard' never. */
export const PayBy = enumeration('PayBy', ['card', 'cash', 'emptyCard'])

export const Order = record({
  /** Chosen by the phone: sent again after a lost answer, it is still one order. */
  transactionId: text,
  productId: text,
  optionId: optional(text),
  replaces: optional(text),
  payBy: PayBy,
})
type Order = RecordOf<typeof Order>

/** For whom the store acts, and which store account pays. */
export interface Shopper {
  readonly userId: string
  readonly buyer: string
}

/** Takes the money, once. Whatever is refused has cost nothing. */
export function purchase(data: Data, shopper: Shopper, order: Order, now: Date): void {
  const { transactionId, productId } = order
  const known = paymentOf(data, transactionId) ?? data.subscriptions.get(transactionId)
  if (known) {
    if (known.buyer !== shopper.buyer) throw refuse('unknown', 'This order belongs to another.')
    if ('state' in known && known.state === 'ordered') throw stillToPay()
    return
  }
  const plan = plans.find(({ id }) => id === productId)
  if (plan) return subscribe(data, shopper, plan, order, now)
  const pack = coinPacks.find(({ id }) => id === productId)
  if (!pack) throw refuse('unknown', 'This is not on sale.')

  const open = openPayment(data, shopper, productId)
  if (open?.state === 'ordered') throw stillToPay()
  if (open) throw refuse('alreadyOwned', 'This was paid, and its coins are still to come.')
  if (order.payBy === 'emptyCard') throw cardRefused()
  data.payments.set(transactionId, {
    ...shopper,
    productId,
    orderedAt: now.toISOString(),
    price: pack.price,
    pack,
    state: order.payBy === 'cash' ? 'ordered' : 'paid',
  })
  if (order.payBy === 'cash') throw stillToPay()
}

function openPayment(data: Data, { userId }: Shopper, productId: string) {
  const [open] = data.payments.where(
    (payment) => payment.userId === userId && payment.productId === productId,
  )
  return open?.[1]
}

/** Nobody has two plans: a second one takes the place of the first, or is refused. */
function subscribe(
  data: Data,
  shopper: Shopper,
  plan: Plan,
  { transactionId, optionId, replaces, payBy }: Order,
  now: Date,
) {
  const held = heldPlans(data, shopper, now)
  if (held.some(({ productId }) => productId !== replaces || productId === plan.id))
    throw refuse('alreadyOwned', 'A plan is running already.')
  if (replaces !== undefined && held.length === 0)
    throw refuse('unknown', 'The plan to be replaced is not running.')
  const options = optionsOf(plan, isNewcomer(data, shopper))
  const option = options.find(({ id }) => id === (optionId ?? plan.packageId))
  if (!option) throw refuse('unknown', 'This offer is not open to the buyer.')
  if (openPayment(data, shopper, plan.id)) throw stillToPay()
  if (payBy === 'emptyCard' || (payBy === 'cash' && held.length > 0)) throw cardRefused()
  if (payBy === 'cash') {
    data.payments.set(transactionId, {
      ...shopper,
      productId: plan.id,
      orderedAt: now.toISOString(),
      price: option.isBasePlan ? plan.price : plan.firstPrice!,
      state: 'ordered',
    })
    throw stillToPay()
  }
  for (const replaced of held) {
    replaced.isCancelled = true
    replaced.endsAt = now.toISOString()
  }
  data.subscriptions.set(transactionId, startPlan(plan, shopper, now))
}

/** What the viewer or the store account pays for at this moment. */
function heldPlans(data: Data, { userId, buyer }: Shopper, now: Date) {
  return runningSubscriptions(
    data,
    (one) => one.productId !== giftId && (one.userId === userId || one.buyer === buyer),
    now,
  )
}

/**
 * Takes the money for what was ordered. A plan that has got company meanwhile is given up, and so are coins of
 * an account that is gone.
 */
export function payOrder(data: Data, transactionId: string, now: Date): void {
  const order = data.payments.get(transactionId)!
  const plan = planOf(order)
  if (!plan && !data.accounts.get(order.userId)) closePayment(data, transactionId, 'dropped')
  else if (!plan) order.state = 'paid'
  else if (heldPlans(data, order, now).length > 0) closePayment(data, transactionId, 'dropped')
  else {
    closePayment(data, transactionId, 'credited')
    data.subscriptions.set(transactionId, startPlan(plan, order, now))
  }
}

export function isNewcomer(data: Data, { userId, buyer }: Shopper): boolean {
  const begun = data.subscriptions.where(
    (one) => one.productId !== giftId && (one.userId === userId || one.buyer === buyer),
  )
  return begun.length === 0
}

const refuse = (code: string, message: string) => new Refusal(409, code, message)
const cardRefused = () => refuse('storeProblem', 'The card was refused.')
const stillToPay = () => refuse('paymentPending', 'This is still to be paid.')
