import { BestRanking } from './bestRanking'
import {
  bool,
  enumeration,
  fallback,
  instant,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from './record'
import { SeasonTicket } from './tickets'

/** A making season shows behind the scenes of the main season with the same number. */
export const SeasonType = fallback(
  enumeration('SeasonType', { main: 'MAIN', making: 'MAKING' }),
  'main',
)
export type SeasonType = RecordOf<typeof SeasonType>

export const PlaybackEpisode = record('PlaybackEpisode', {
  id: text,
  isPortraitVideo: bool,
  /** In whole seconds. */
  videoLength: int,
  loadingImageUrl: optional(text),
})
export type PlaybackEpisode = RecordOf<typeof PlaybackEpisode>

export const PlaybackSeason = record('PlaybackSeason', {
  id: text,
  name: text,
  number: int,
  thumbnailUrl: text,
  type: SeasonType,
  episodes: list(PlaybackEpisode),
})
export type PlaybackSeason = RecordOf<typeof PlaybackSeason>

/** What has to be known of a work before its first episode can play. */
export const PlaybackWork = record('PlaybackWork', {
  id: text,
  /** In Korea it is only for viewers of 19 and over. */
  isKorea19: bool,
  seasons: list(PlaybackSeason),
})
export type PlaybackWork = RecordOf<typeof PlaybackWork>

/** The back end's answer has them, too, some in another form. */
export const detailEpisodeFields = {
  id: text,
  number: int,
  name: optional(text),
  thumbnailUrl: text,
  videoLength: int,
  isPortraitVideo: bool,
  price: int,
  isFree: bool,
  isWaitFree: bool,
  isCommercialFree: bool,
  isPurchased: bool,
  /** When it closes again after it was opened by the season's waiting ticket, or by an advertisement. */
  seasonWaitFreeTicketExpiresAt: optional(instant),
  seasonCommercialExpiresAt: optional(instant),
}
export const DetailEpisode = record('DetailEpisode', detailEpisodeFields)
export type DetailEpisode = RecordOf<typeof DetailEpisode>

export const SeasonCommercialTicket = record('SeasonCommercialTicket', {
  availableCounts: int,
  maxCount: int,
})
export type SeasonCommercialTicket = RecordOf<typeof SeasonCommercialTicket>

export const RecommendedSeasonLink = record('RecommendedSeasonLink', {
  workId: text,
  thumbnailUrl: text,
})
export type RecommendedSeasonLink = RecordOf<typeof RecommendedSeasonLink>

export const detailSeasonFields = {
  id: text,
  number: int,
  name: text,
  type: SeasonType,
  ticket: SeasonTicket,
  description: text,
  landscapeThumbnailUrl: text,
  /** Who is who in the story. */
  introImageUrl: text,
  /** The picture that is shared. */
  ogpImageUrl: text,
  episodes: list(DetailEpisode),
  isFavorite: bool,
  isClipEnabled: bool,
  creditInfo: optional(text),
  seasonFavoriteCount: int,
  providerLinkUrl: optional(text),
  providerDescription: optional(text),
  recommendedSeasons: optional(list(RecommendedSeasonLink)),
  /** Empty when no promotion has the season. */
  segmentSeasonFreePromoId: text,
  seasonCommercialTicket: SeasonCommercialTicket,
  daysSincePublished: optional(int),
  bestRanking: optional(BestRanking),
}
export const DetailSeason = record('DetailSeason', detailSeasonFields)
export type DetailSeason = RecordOf<typeof DetailSeason>

/** All that the page of a work shows. */
export const DetailWork = record('DetailWork', { name: text, seasons: list(DetailSeason) })
export type DetailWork = RecordOf<typeof DetailWork>
