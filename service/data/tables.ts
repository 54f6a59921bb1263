import type { CoinPack } from '../catalogue/coinPacks'

/** A viewer's account: plain data that its own viewer sees and changes, and nobody else. */
export interface Account {
  readonly id: string
  readonly identityId: string
  readonly createdAt: string
  readonly invitationCode: string
  /** What the other domains keep for this viewer; see `partOf`. */
  readonly parts: Record<string, object>
}

/** Somebody on their way from one account to another. */
export interface Departure {
  readonly from: string
  readonly to: string
  readonly at: string
}

/** What proves for a while that a request comes from somebody. */
export interface IdToken {
  readonly userId: string
  readonly expiresAt: number
}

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
  /** What the pack gave when it was ordered: it may have left the catalogue since. */
  readonly pack?: CoinPack
  /** What was ordered or paid is open until the viewer has what it is for. */
  state: 'ordered' | 'dropped' | 'paid' | 'credited'
}

/** A plan that somebody pays for, or the same as a gift. */
export interface Subscription {
  /** A plan of the catalogue, or `giftId`. */
  readonly productId: string
  /** The identity that it counts for; restoring passes it on. */
  userId: string
  /** The store account that pays. */
  readonly buyer: string
  readonly startedAt: string
  renewedAt: string
  endsAt: string
  /** It still runs to its end. */
  isCancelled: boolean
  /** Since when nobody pays. It ends soon, unless they do. */
  billingIssueAt: string | null
}

/** All that the service remembers, by table: what one row holds. */
export interface Rows {
  /** By the identity of the viewer. */
  accounts: Account
  /** By phone. */
  departures: Departure
  /** The Google account by which an identity signs in. */
  emails: string
  /** By the hash of the token, whose it is: the file lets nobody in. */
  refreshTokens: string
  idTokens: IdToken
  /** The open ones by transaction, oldest first. */
  payments: Payment
  pastPayments: Payment
  subscriptions: Subscription
  /** By store account, for whom it was last used: a gift goes to them. */
  shoppers: string
  /** What the service signs and seals with, by purpose. */
  keys: string
}

export type TableName = keyof Rows

export const tableNames = [
  'accounts',
  'departures',
  'emails',
  'refreshTokens',
  'idTokens',
  'payments',
  'pastPayments',
  'subscriptions',
  'shoppers',
  'keys',
] as const satisfies readonly TableName[]

/** One row; without a text it is gone. */
export interface Change {
  readonly table: TableName
  readonly key: string
  readonly text: string | undefined
}
