import { union } from '../../../models/data'
import { bool, int, list, num, record, text, type RecordOf } from '../../../models/record'
import type { DetailEpisode, DetailSeason } from '../../../models/works'
import { isWatchedThrough } from '../../watching/startEpisode'

/** How an episode can be watched. */
export const EpisodeWatchLabel = union('EpisodeWatchLabel', {
  free: {},
  freeForPremiumUser: {},
  waitFree: { isAvailable: bool },
  adFree: { isAvailable: bool },
  coinPurchaseAvailable: {},
  alreadyPurchased: {},
  /** In seconds, until it closes again. */
  ticketExpiresIn: { remaining: num },
})
export type EpisodeWatchLabel = RecordOf<typeof EpisodeWatchLabel>

/** An episode as lists show it. */
export const EpisodeListItem = record('EpisodeListItem', {
  id: text,
  name: text,
  number: int,
  title: text,
  thumbnailUrl: text,
  /** How much of it was watched, 0 to 1. */
  progress: num,
  isPortraitVideo: bool,
  labels: list(EpisodeWatchLabel),
  hasFinishedWatching: bool,
})
export type EpisodeListItem = RecordOf<typeof EpisodeListItem>

export interface ViewingFacts {
  readonly isPremium: boolean
  readonly now: Date
  /** How far an episode was watched, in seconds. */
  readonly secondsOf: (episodeId: string) => number
  /** The episode that plays and had been seen to its end before. */
  readonly watchedAgainId: string | undefined
  /** How many advertisements still open an episode of the season today. */
  readonly adFreeCountOf: (seasonId: string) => number
}

export function episodeListItem(
  episode: DetailEpisode,
  season: DetailSeason,
  facts: ViewingFacts,
): EpisodeListItem {
  const { id, name = '', number, thumbnailUrl, isPortraitVideo, videoLength } = episode
  const seconds = facts.secondsOf(id)
  return {
    id,
    name,
    number,
    title: `#${number} ${name}`,
    thumbnailUrl,
    progress: videoLength > 0 ? Math.min(seconds / videoLength, 1) : 0,
    isPortraitVideo,
    labels: watchLabels(episode, season, facts),
    hasFinishedWatching: id === facts.watchedAgainId || isWatchedThrough(seconds, videoLength),
  }
}

function watchLabels(
  episode: DetailEpisode,
  { id, ticket, segmentSeasonFreePromoId }: DetailSeason,
  { isPremium, now, adFreeCountOf }: ViewingFacts,
): EpisodeWatchLabel[] {
  if (isPremium) return [{ kind: episode.isFree ? 'free' : 'freeForPremiumUser' }]
  if (episode.isPurchased) return [{ kind: 'alreadyPurchased' }]
  const ends = [episode.seasonWaitFreeTicketExpiresAt, episode.seasonCommercialExpiresAt]
  const end = ends.find((one) => one && one > now)
  if (!segmentSeasonFreePromoId && end)
    return [{ kind: 'ticketExpiresIn', remaining: (end.getTime() - now.getTime()) / 1000 }]

  const labels: EpisodeWatchLabel[] = []
  if (episode.isWaitFree) labels.push({ kind: 'waitFree', isAvailable: ticket.availableCounts > 0 })
  if (episode.isCommercialFree) labels.push({ kind: 'adFree', isAvailable: adFreeCountOf(id) > 0 })
  if (episode.isFree) labels.push({ kind: 'free' })
  else if (episode.price > 0) labels.push({ kind: 'coinPurchaseAvailable' })
  return labels
}
