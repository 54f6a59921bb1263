import type { Account, Departure } from '../accounts'
import type { IdToken } from '../identity'
import type { Payment } from '../store/payments'
import type { Subscription } from '../store/subscriptions'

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
  /** By transaction, oldest first: those that are open, and some from before the past ones had a table. */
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
