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
