import type { Data } from '../data/data'

/** A payment for coins, or a plan that is still to be paid for. */
export interface Payment {
  /** A pack or a plan of the catalogue. */
  readonly productId: string
  /** The identity that ordered. */
  readonly userId: string
  /** The store account that pays. */
  readonly buyer: string
  readonly orderedAt: string
  /** In yen. */
  readonly price: number
  /** What was ordered or paid is open until the viewer has what it is for. */
  state: 'ordered' | 'dropped' | 'paid' | 'credited'
}

export const isOpen = (payment: Payment): boolean =>
  payment.state === 'ordered' || payment.state === 'paid'

export const paymentOf = (data: Data, transactionId: string): Payment | undefined =>
  data.payments.get(transactionId) ?? data.pastPayments.get(transactionId)

/** Puts it away from the open ones, which every purchase searches. */
export function closePayment(
  data: Data,
  transactionId: string,
  state: 'dropped' | 'credited',
): void {
  const payment = data.payments.get(transactionId)!
  data.payments.delete(transactionId)
  data.pastPayments.set(transactionId, { ...payment, state })
}
