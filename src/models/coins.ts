import {
  bool,
  enumeration,
  instant,
  int,
  nullable,
  optional,
  record,
  text,
  type RecordOf,
} from './record'

const counts = { totalCoin: int, freeCoin: int, purchasedCoin: int }

/** The viewer's coins, and those that are next to expire. */
export const CoinBalance = record('CoinBalance', {
  ...counts,
  nearestExpirationAt: nullable(instant),
  nearestExpiringAmount: nullable(int),
})
export type CoinBalance = RecordOf<typeof CoinBalance>

/** Coins for a product of the store. */
export const BillingItem = record('BillingItem', {
  productId: text,
  coin: int,
  bonusCoin: optional(int),
})
export type BillingItem = RecordOf<typeof BillingItem>

/** How coins were obtained. */
export const CoinHistoryMethod = enumeration('CoinHistoryMethod', {
  purchase: 'purchase',
  coinPurchaseBonus: 'coin_purchase_bonus',
  inviter: 'inviter',
  invitee: 'invitee',
  offerWall: 'offer_wall',
  dailyBonus: 'daily_bonus',
})
export type CoinHistoryMethod = RecordOf<typeof CoinHistoryMethod>

/** Coins that the viewer got at once. */
export const CoinHistory = record('CoinHistory', {
  id: text,
  ...counts,
  createdAt: text,
  /** Undefined for one that this version of the app doesn't know. */
  method: optional(CoinHistoryMethod),
  expirationAt: nullable(instant),
  isExpired: bool,
  remainingAmount: nullable(int),
  sourceDisplayName: text,
})
export type CoinHistory = RecordOf<typeof CoinHistory>

export interface CoinAcquisitionHistoryPage {
  readonly items: readonly CoinHistory[]
  /** Null on the last page. */
  readonly nextCursor: string | null
}

/** An episode that the viewer bought. */
export const PurchasedEpisodeHistory = record('PurchasedEpisodeHistory', {
  id: text,
  ...counts,
  createdAt: text,
  seasonName: text,
  episodeNumber: int,
})
export type PurchasedEpisodeHistory = RecordOf<typeof PurchasedEpisodeHistory>
