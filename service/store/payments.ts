import type { State } from '../state'

/** A payment for coins. */
export interface Payment {
  /** A pack of the catalogue. */
  readonly productId: string
  /** The identity that ordered. */
  readonly userId: string
  /** The store account that pays. */
  readonly buyer: string
  readonly orderedAt: string
  /** What was ordered or paid is open until its coins are credited. */
  state: 'ordered' | 'dropped' | 'paid' | 'credited'
}

/** By transaction id, oldest first. */
export const paymentsOf = (state: State): Record<string, Payment> =>
  state.part('payments', () => ({}))

export const isOpen = (payment: Payment): boolean =>
  payment.state === 'ordered' || payment.state === 'paid'
