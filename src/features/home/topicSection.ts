/*
 * Describes what a home tab is made of, as values that exist at run time. The type beside such a
 * value has the same name and is derived from it with `RecordOf`, so a field is added or changed
 * in one place. A `TopicSection` holds `TopicItems`, a union whose kind decides how the section
 * looks, and the items in it carry a destination that says what a tap opens.
 */
import { BestRanking } from '../../models/bestRanking'
import { union } from '../../models/data'
import { FreePromo } from '../../models/freePromos'
import {
  bool,
  enumeration,
  instant,
  int,
  list,
  num,
  optional,
  record,
  text,
  type RecordOf,
} from '../../models/record'
import {
  EpisodeHistoryDisplayAdFreeType,
  EpisodeHistoryDisplayWaitFreeType,
} from '../watching/freeAccess'

/**
 * This union sits inside the `banner` destination, so there are two kinds to look at: first that
 * of the destination, then that of its `type`.
 */
export const TopicDestinationBannerType = union('TopicDestinationBannerType', {
  news: { newsId: text },
  url: { url: text },
  work: { workId: text, seasonId: optional(text) },
})
export type TopicDestinationBannerType = RecordOf<typeof TopicDestinationBannerType>

/**
 * Shared by the `episode` destination and by `EpisodeHistoryDestination`, so a change here reaches
 * both.
 */
const episode = { workId: text, workName: text, episodeId: text, seasonId: text, seasonName: text }

/** What a tap on an item opens. */
export const TopicDestination = union('TopicDestination', {
  work: { workId: text, workName: text, seasonId: text },
  season: { workId: text, seasonNumber: int, seasonName: text, seasonId: text },
  episode,
  banner: { type: TopicDestinationBannerType },
  /** The position is the image's place in its section. */
  image: { url: text, position: int },
  freePromo: { workId: text, seasonId: text },
})
export type TopicDestination = RecordOf<typeof TopicDestination>

/**
 * A record of its own and not the whole union, so an item of the history is bound to lead to an
 * episode, and its `episodeId` can be read without a check of the kind.
 */
export const EpisodeHistoryDestination = record('EpisodeHistoryDestination', episode)

/**
 * It has no title of its own, so a spoken name has to be found through the destination.
 */
export const BannerTopicItem = record('BannerTopicItem', {
  thumbnailUrl: text,
  destination: TopicDestination,
})
export type BannerTopicItem = RecordOf<typeof BannerTopicItem>

/**
 * The common fields of panels, slides and both sorts of tiles; `ranked` below builds on them.
 */
const named = { name: text, thumbnailUrl: text, destination: TopicDestination }
const ranked = { ...named, totalEpisodeCount: int, bestRanking: optional(BestRanking) }

export const PanelTopicItem = record('PanelTopicItem', named)
export type PanelTopicItem = RecordOf<typeof PanelTopicItem>

/**
 * These three have the same fields and differ in their names alone.
 */
export const SlideTopicItem = record('SlideTopicItem', ranked)
export const TileTopicItem = record('TileTopicItem', ranked)
export const TileTwoColumnTopicItem = record('TileTwoColumnTopicItem', ranked)
/** A work or season as rows and grids show it. */
export type TileTopicItem = RecordOf<typeof TileTopicItem>

/**
 * Serves three kinds of section: `ranking`, `rankingTile` and `topTrendingSearch`.
 */
export const RankingTopicItem = record('RankingTopicItem', {
  rank: int,
  thumbnailUrl: text,
  destination: TopicDestination,
  seasonName: text,
  seasonFavoriteCount: int,
})
export type RankingTopicItem = RecordOf<typeof RankingTopicItem>

export const ImageTopicItem = record('ImageTopicItem', {
  imageUrl: text,
  destination: TopicDestination,
})
export type ImageTopicItem = RecordOf<typeof ImageTopicItem>

export const VideoTopicItem = record('VideoTopicItem', {
  videoTopicId: text,
  workName: text,
  seasonName: text,
  videoUrl: text,
  thumbnailUrl: text,
  seasonEpisodeCount: int,
  seasonEpisodeFreeCount: int,
  destination: TopicDestination,
})
export type VideoTopicItem = RecordOf<typeof VideoTopicItem>

export const FreePromoTopicItem = record('FreePromoTopicItem', {
  thumbnailUrl: text,
  destination: TopicDestination,
})

export const EpisodeHistoryTopicItem = record('EpisodeHistoryTopicItem', {
  seasonThumbnailUrl: text,
  title: text,
  /** How much of the episode was watched. */
  fraction: num,
  destination: EpisodeHistoryDestination,
  hasFinishedWatching: bool,
  displayType: EpisodeHistoryDisplayWaitFreeType,
  adFreeType: EpisodeHistoryDisplayAdFreeType,
  /** Absent where no waiting ticket is on its way. */
  ticketReturnsAt: optional(instant),
})
export type EpisodeHistoryTopicItem = RecordOf<typeof EpisodeHistoryTopicItem>

/**
 * The promo belongs to the section as a whole; its items hold just a picture and a destination.
 */
const promoted = { value: list(FreePromoTopicItem), freePromo: FreePromo }

/**
 * Every kind keeps its items under `value`, and every item has a `destination`. `workNamesIn`
 * relies on this to go through any section without asking for its kind, so a new kind should keep
 * to it.
 */
export const TopicItems = union('TopicItems', {
  banner: { value: list(BannerTopicItem) },
  panel: { value: list(PanelTopicItem) },
  slide: {
    value: list(SlideTopicItem),
    slideType: enumeration('TopicSlideType', ['middle', 'large']),
  },
  episodeHistory: { value: list(EpisodeHistoryTopicItem) },
  tile: { value: list(TileTopicItem) },
  ranking: { value: list(RankingTopicItem) },
  rankingTile: { value: list(RankingTopicItem) },
  image: { value: list(ImageTopicItem) },
  tileTwoColumn: { value: list(TileTwoColumnTopicItem) },
  video: { value: list(VideoTopicItem) },
  topTrendingSearch: { value: list(RankingTopicItem) },
  /** Two works to a row. */
  freePromo: promoted,
  /** Large ones, one below the other. */
  freePromoBanner: promoted,
})
export type TopicItems = RecordOf<typeof TopicItems>

/** A section of a home tab, ready to be drawn. */
export const TopicSection = record('TopicSection', {
  id: text,
  title: optional(text),
  backgroundImageUrl: optional(text),
  items: TopicItems,
  isShowRanking: bool,
})
export type TopicSection = RecordOf<typeof TopicSection>
