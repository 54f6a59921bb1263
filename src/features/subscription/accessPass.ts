import { DAY_MS } from '../../core/clock'
import type { PromotionalSubscriptionAccess } from '../../models/subscription'

const daysBetween = (from: Date, to: Date) => Math.ceil((to.getTime() - from.getTime()) / DAY_MS)

/** For how long it was given; undefined when that is not known. */
export function passLengthDays({
  startedAt,
  expirationDate,
}: PromotionalSubscriptionAccess): number | undefined {
  if (!startedAt || !expirationDate || expirationDate <= startedAt) return undefined
  return daysBetween(startedAt, expirationDate)
}

/** How many days of it are left, the last one counted whole. */
export function accessPassDays(
  { expirationDate }: PromotionalSubscriptionAccess,
  now: Date,
): number {
  return expirationDate && expirationDate > now ? daysBetween(now, expirationDate) : 0
}
