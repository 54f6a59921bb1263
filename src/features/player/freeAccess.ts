import { union } from '../../models/data'
import { int, num, type RecordOf } from '../../models/record'
import type { SeasonCommercialFreeCounts } from '../../models/tickets'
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
): FreeAfterWaitStatus {
  const season = episodeId === undefined ? undefined : seasonOfEpisode(seasons, episodeId)
  const isOffered = season?.episodes.some(({ isWaitFree }) => isWaitFree)
  if (isPremium || !isOffered) return { kind: 'disable' }
  const { availableCounts, recoverySeconds } = season!.ticket
  return availableCounts > 0
    ? { kind: 'available' }
    : { kind: 'charging', remainingTime: recoverySeconds }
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
