import { union } from '../../models/data'
import { int, num, type RecordOf } from '../../models/record'
import type { SeasonTicket } from '../../models/tickets'

/** Whether a watched season can be gone on with for a free ticket, or when again. */
export const EpisodeHistoryDisplayWaitFreeType = union('EpisodeHistoryDisplayWaitFreeType', {
  none: {},
  canWaitFree: {},
  /** In seconds. */
  ticketRecovery: { remainingTime: num },
})
export type EpisodeHistoryDisplayWaitFreeType = RecordOf<typeof EpisodeHistoryDisplayWaitFreeType>

/** How often today an advertisement opens an episode of a watched season. */
export const EpisodeHistoryDisplayAdFreeType = union('EpisodeHistoryDisplayAdFreeType', {
  none: {},
  adFree: { availableCount: int, maxCount: int },
  disableAdFree: { maxCount: int },
})
export type EpisodeHistoryDisplayAdFreeType = RecordOf<typeof EpisodeHistoryDisplayAdFreeType>

export function displayWaitFreeTypeOf({
  isPremium,
  isWaitFree,
  hasRunningTicket,
  ticket: { availableCounts, recoverySeconds } = { availableCounts: 0, recoverySeconds: 0 },
}: {
  isPremium: boolean
  isWaitFree: boolean
  /** The episode was opened by a ticket that still holds. */
  hasRunningTicket: boolean
  ticket?: SeasonTicket
}): EpisodeHistoryDisplayWaitFreeType {
  if (isPremium || !isWaitFree || hasRunningTicket) return { kind: 'none' }
  if (availableCounts > 0) return { kind: 'canWaitFree' }
  if (recoverySeconds > 0) return { kind: 'ticketRecovery', remainingTime: recoverySeconds }
  return { kind: 'none' }
}
