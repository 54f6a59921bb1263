import { union } from '../../models/data'
import { int, num, type RecordOf } from '../../models/record'
import type { SeasonCommercialFreeCounts, SeasonTicket } from '../../models/tickets'
import type { DetailSeason } from '../../models/works'
import { seasonOfEpisode } from './episodeOrder'

/** Whether the season's waiting ticket opens an episode now, or when it will. */
export const FreeAfterWaitStatus = union('FreeAfterWaitStatus', {
  disable: {},
  available: {},
  /** In seconds. */
  charging: { remainingTime: num },
})
export type FreeAfterWaitStatus = RecordOf<typeof FreeAfterWaitStatus>

/** In seconds, until a season's waiting ticket is back. */
export const WAIT_TICKET_PERIOD = 23 * 60 * 60

/** How many advertisements still open an episode of the season today. */
export const FreeAfterAdStatus = union('FreeAfterAdStatus', {
  disable: {},
  available: { availableCount: int, maxCount: int },
  exhausted: { maxCount: int },
})
export type FreeAfterAdStatus = RecordOf<typeof FreeAfterAdStatus>

export function freeAfterWaitStatus(
  seasons: readonly DetailSeason[],
  episodeId: string | undefined,
  isPremium: boolean,
  /** In seconds, since the seasons were read. */
  age = 0,
): FreeAfterWaitStatus {
  const season = episodeId === undefined ? undefined : seasonOfEpisode(seasons, episodeId)
  const isOffered = season?.episodes.some(({ isWaitFree }) => isWaitFree)
  if (isPremium || !isOffered) return { kind: 'disable' }
  const { availableCounts, recoverySeconds } = season!.ticket
  return availableCounts > 0
    ? { kind: 'available' }
    : { kind: 'charging', remainingTime: Math.max(0, recoverySeconds - Math.max(0, age)) }
}

export function freeAfterAdStatus(
  { countsBySeason, maxCount = 0 }: SeasonCommercialFreeCounts,
  seasonId: string,
  isPremium: boolean,
): FreeAfterAdStatus {
  const availableCount = countsBySeason[seasonId]
  if (isPremium || availableCount === undefined) return { kind: 'disable' }
  return availableCount > 0
    ? { kind: 'available', availableCount, maxCount }
    : { kind: 'exhausted', maxCount }
}

/** What a loaded work says of its seasons' advertisements. */
export function adFreeCountsOf(seasons: readonly DetailSeason[]): SeasonCommercialFreeCounts {
  const offering = seasons.filter(({ episodes }) =>
    episodes.some(({ isCommercialFree }) => isCommercialFree),
  )
  return {
    countsBySeason: Object.fromEntries(
      offering.map(({ id, seasonCommercialTicket }) => [
        id,
        seasonCommercialTicket.availableCounts,
      ]),
    ),
    maxCount: offering[0]?.seasonCommercialTicket.maxCount,
  }
}

/** Newer counts take the place of the older ones; a season that was asked for and is missing has none. */
export function withNewerCounts(
  before: SeasonCommercialFreeCounts,
  newer: SeasonCommercialFreeCounts,
  askedFor: readonly string[],
): SeasonCommercialFreeCounts {
  const kept = Object.entries(before.countsBySeason).filter(([id]) => !askedFor.includes(id))
  return {
    countsBySeason: { ...Object.fromEntries(kept), ...newer.countsBySeason },
    maxCount: before.maxCount ?? newer.maxCount,
  }
}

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
  isWaitFree,
  hasRunningTicket,
  ticket: { availableCounts, recoverySeconds } = { availableCounts: 0, recoverySeconds: 0 },
}: {
  isWaitFree: boolean
  /** The episode was opened by a ticket that still holds. */
  hasRunningTicket: boolean
  ticket?: SeasonTicket
}): EpisodeHistoryDisplayWaitFreeType {
  if (!isWaitFree || hasRunningTicket) return { kind: 'none' }
  if (availableCounts > 0) return { kind: 'canWaitFree' }
  if (recoverySeconds > 0) return { kind: 'ticketRecovery', remainingTime: recoverySeconds }
  return { kind: 'none' }
}

/** Without a count nothing is said of advertisements. */
export function displayAdFreeTypeOf({
  isCommercialFree,
  availableCount,
  maxCount = 0,
}: {
  isCommercialFree: boolean
  availableCount: number | undefined
  maxCount: number | undefined
}): EpisodeHistoryDisplayAdFreeType {
  if (!isCommercialFree || availableCount === undefined) return { kind: 'none' }
  return availableCount > 0
    ? { kind: 'adFree', availableCount, maxCount }
    : { kind: 'disableAdFree', maxCount }
}

/** The same in the history, for which all seasons are counted at once: one that is missing has all left. */
export function historyAdFreeTypeOf(
  { seasonId, isCommercialFree }: { seasonId: string; isCommercialFree: boolean },
  counts: SeasonCommercialFreeCounts | undefined,
): EpisodeHistoryDisplayAdFreeType {
  if (!isCommercialFree || !counts) return { kind: 'none' }
  const { countsBySeason, maxCount = 0 } = counts
  const availableCount = countsBySeason[seasonId]
  return availableCount === undefined
    ? { kind: 'adFree', availableCount: maxCount, maxCount }
    : displayAdFreeTypeOf({ isCommercialFree, availableCount, maxCount })
}
