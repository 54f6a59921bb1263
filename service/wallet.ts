import { randomUUID } from 'node:crypto'

import { partOf } from './accounts'
import type { Account } from './data/tables'
import { day } from './durations'
import { Refusal } from './refusal'

/** Where coins come from, by the names that clients know. */
export type CoinSource =
  | 'purchase'
  | 'coin_purchase_bonus'
  | 'inviter'
  | 'invitee'
  | 'offer_wall'
  | 'daily_bonus'

/** Coins that a viewer got at once. */
export interface Grant {
  readonly id: string
  /** Only bought coins are paid ones, and only they never expire. */
  readonly kind: 'paid' | 'free'
  readonly source: CoinSource
  readonly amount: number
  /** How many of them are unspent. */
  left: number
  readonly grantedAt: string
  readonly expiresAt: string | null
}

const freeCoinDays = 180

/** All that the viewer ever got, oldest first. */
export const grantsOf = (viewer: Account): Grant[] => partOf<Grant[]>(viewer, 'coins', () => [])

/**
 * Gives coins. Whoever calls it notes in the same breath, without an `await`, what they were for: asked
 * twice, it must not give twice.
 */
export function grantCoins(viewer: Account, source: CoinSource, amount: number, now: Date): void {
  if (amount <= 0) return
  const isPaid = source === 'purchase'
  const expiry = new Date(now.getTime() + freeCoinDays * day)
  grantsOf(viewer).push({
    id: randomUUID(),
    kind: isPaid ? 'paid' : 'free',
    source,
    amount,
    left: amount,
    grantedAt: now.toISOString(),
    expiresAt: isPaid ? null : expiry.toISOString(),
  })
}

/** The grants that can still be spent, in the order in which they are. */
export function spendableGrants(viewer: Account, now: Date): Grant[] {
  return grantsOf(viewer)
    .filter((grant) => grant.left > 0 && !isExpired(grant, now))
    .toSorted((a, b) => endOf(a) - endOf(b))
}

/** Takes coins from the grants that expire first; refuses when there are too few. */
export function spendCoins(
  viewer: Account,
  price: number,
  now: Date,
): { readonly coin: number; readonly freeCoin: number } {
  const grants = spendableGrants(viewer, now)
  if (grants.reduce((sum, { left }) => sum + left, 0) < price)
    throw new Refusal(402, 'NOT_ENOUGH_COINS', 'The viewer has too few coins.')
  const spent = { paid: 0, free: 0 }
  for (const grant of grants) {
    const part = Math.min(grant.left, price - spent.paid - spent.free)
    grant.left -= part
    spent[grant.kind] += part
  }
  return { coin: spent.paid, freeCoin: spent.free }
}

export const isExpired = (grant: Grant, now: Date): boolean => endOf(grant) <= now.getTime()

const endOf = ({ expiresAt }: Grant) => (expiresAt === null ? Infinity : Date.parse(expiresAt))
