/*
 * Finds a payment among the open or the past ones, and moves it from the first to the second when
 * it is closed.
 */
import { type CoinPack, coinPacks } from '../catalogue/coinPacks'
import type { Data } from '../data/data'
import type { Payment } from '../data/tables'

export const paymentOf = (data: Data, transactionId: string): Payment | undefined =>
  data.payments.get(transactionId) ?? data.pastPayments.get(transactionId)

/**
 * The pack noted with the order goes before the catalogue's.
 */
export const packOf = ({ pack, productId }: Payment): CoinPack | undefined =>
  pack ?? coinPacks.find(({ id }) => id === productId)

/** Puts it away from the open ones, which every purchase searches. */
export function closePayment(
  data: Data,
  transactionId: string,
  state: 'dropped' | 'credited',
): void {
  // The payment must still be open.
  const payment = data.payments.get(transactionId)!
  data.payments.delete(transactionId)
  data.pastPayments.set(transactionId, { ...payment, state })
}
