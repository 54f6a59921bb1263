/*
 * Declares the records of the home's tabs, of their topics and of the items inside a topic, and
 * converts a topic of the response into a Topic. In that conversion the pattern id selects the
 * content type, and the response's type together with the content type gives the display type. A
 * type or pattern that isn't known yields undefined, so the caller can leave the topic out,
 * whereas a missing field that a known topic needs throws a ReadError.
 */
import type { ResponseTopic, ResponseTopicTypeEnum } from './api/home'
import { ResponseSeasonCommercialAvailability } from './api/tickets'
import { BestRanking } from './bestRanking'
import {
  bool,
  enumeration,
  int,
  key,
  optional,
  ReadError,
  record,
  text,
  type RecordOf,
} from './record'
import { SeasonTicket } from './tickets'

/**
 * There is no fallback here, so a tab with another text fails the read.
 */
export const TopicsTabContentType = enumeration('TopicsTabContentType', ['topics', 'ranking'])

/** A tab of the home. */
export const TopicsTab = record('TopicsTab', {
  id: text,
  name: text,
  displayOrder: int,
  contentType: TopicsTabContentType,
})
export type TopicsTab = RecordOf<typeof TopicsTab>

/**
 * These are the app's own names, not the texts of the response: what arrives there as 'imageUrl'
 * is 'image' here. displayTypeOf does the translation.
 */
export const TopicDisplayType = enumeration('TopicDisplayType', [
  'panel',
  'tile',
  'slide',
  'slideLarge',
  'episodeHistory',
  'banner',
  'ranking',
  'image',
  'tileTwoColumns',
  'segmentSeasonFreePromo',
  'rankingTile',
  'video',
])
export type TopicDisplayType = RecordOf<typeof TopicDisplayType>

/**
 * Kept apart from the display type because the two vary separately: 'slide' can show works as well
 * as the top trending search, and rankings come as 'ranking' or as 'rankingTile'.
 */
export const TopicContentType = enumeration('TopicContentType', [
  'work',
  'season',
  'episodeHistory',
  'banner',
  'ranking',
  'image',
  'segmentSeasonFreePromo',
  'video',
  'topTrendingSearch',
])
export type TopicContentType = RecordOf<typeof TopicContentType>

/** What a tab says of one of its sections before the section's own content is fetched. */
export const Topic = record('Topic', {
  topicId: text,
  title: optional(text),
  topicDisplayType: TopicDisplayType,
  topicContentType: TopicContentType,
  backgroundImageUrl: optional(text),
  isShowRanking: bool,
})
export type Topic = RecordOf<typeof Topic>

/** By the ids that the back office gives its patterns of lists. */
const contentTypes = new Map<string, TopicContentType>([
  ['A1000', 'ranking'],
  ['5d8ed965-1091-4802-9b5e-461ec719cf72', 'ranking'],
  ['J1000', 'work'],
  ['K1000', 'season'],
  ['N1000', 'banner'],
  ['P1000', 'episodeHistory'],
  ['8f7a298b-9011-4b36-8dd2-bac3f7ae3e87', 'image'],
  ['5cfddc9d-0a58-4649-8bb1-d9f9f6f9b63b', 'segmentSeasonFreePromo'],
  ['c9b95f00-d044-48ec-b160-0b816fac4dad', 'video'],
  ['977969fc-d282-44bd-82a3-22de9d55ed84', 'topTrendingSearch'],
])

/** Undefined for a topic that this version of the app can't show. */
export function topicFromResponse(response: ResponseTopic): Topic | undefined {
  const { type, listPatternID, isShowRanking = false } = response
  // An unlisted type may have been read as absent, so a topic without one is passed over, not
  // reported as an error.
  if (type === undefined || listPatternID === undefined) return undefined
  const topicContentType = contentTypes.get(listPatternID)
  // An id that the map lacks ends here, and so does the one pair of known values that is refused.
  // The check compares the id, not the content type, so it doesn't touch the other id that stands
  // for 'ranking'.
  if (!topicContentType || (type === 'slide' && listPatternID === 'A1000')) return undefined
  // The flags themselves are required, but what they govern is asked for only when they are true.
  // With isShowTopicName false, a missing name is no error, and a name that is there is dropped.
  return {
    topicId: requiredField(response, 'id'),
    title: requiredField(response, 'isShowTopicName') ? requiredField(response, 'name') : undefined,
    topicDisplayType: displayTypeOf(type, topicContentType),
    topicContentType,
    backgroundImageUrl: requiredField(response, 'isShowBackgroundImage')
      ? requiredField(response, 'backgroundImageUrl')
      : undefined,
    isShowRanking,
  }
}

/**
 * Returning the type as it is compiles only while the response's types, apart from 'imageUrl', are
 * display types too. A type added to the response must therefore be listed in TopicDisplayType or
 * translated here.
 */
function displayTypeOf(
  type: ResponseTopicTypeEnum,
  contentType: TopicContentType,
): TopicDisplayType {
  if (type === 'imageUrl') return 'image'
  // A slide of P1000 gives 'episodeHistory', while a 'slideLarge' of the same pattern stays
  // 'slideLarge'.
  return type === 'slide' && contentType === 'episodeHistory' ? 'episodeHistory' : type
}

/**
 * Gives the field without undefined in its type, so callers need no check of their own. Only
 * undefined counts as missing: false must pass, since the flags are read through here as well.
 */
function requiredField<K extends keyof ResponseTopic>(topic: ResponseTopic, field: K) {
  const value = topic[field]
  if (value === undefined) throw new ReadError(`A topic without "${field}"`)
  return value
}

export const TopicWork = record('TopicWork', {
  id: text,
  mainSeasonId: text,
  thumbnailUrl: text,
  name: text,
  totalEpisodeCount: int,
  bestRanking: optional(BestRanking),
})
export type TopicWork = RecordOf<typeof TopicWork>

/**
 * The image arrives as landscapeThumbnailUrl but is held as thumbnailUrl, the name that TopicWork
 * uses too. Code that handles the record must use the short name, JSON the long one.
 */
export const TopicSeason = record('TopicSeason', {
  id: text,
  name: text,
  number: int,
  thumbnailUrl: key('landscapeThumbnailUrl', text),
  workId: text,
  episodeCount: int,
  bestRanking: optional(BestRanking),
})
export type TopicSeason = RecordOf<typeof TopicSeason>

export const TopicRanking = record('TopicRanking', {
  workId: text,
  seasonId: text,
  seasonNumber: int,
  seasonName: text,
  thumbnailUrl: text,
  rank: int,
  seasonFavoriteCount: int,
})
export type TopicRanking = RecordOf<typeof TopicRanking>

export const TopicBannerInputCategory = enumeration('TopicBannerInputCategory', [
  'news',
  'url',
  'season',
])
export type TopicBannerInputCategory = RecordOf<typeof TopicBannerInputCategory>

/**
 * Nothing here ties inputCategory to newsId, url, seasonId or workId: each may be absent whatever
 * the category says, so check the one you need before use. Optional excuses an absent category,
 * not an unlisted text, which fails the read.
 */
export const TopicBanner = record('TopicBanner', {
  id: text,
  displayOrder: int,
  imageUrl: optional(text),
  inputCategory: optional(TopicBannerInputCategory),
  newsId: optional(text),
  seasonId: optional(text),
  topicId: text,
  updatedAt: text,
  url: optional(text),
  workId: optional(text),
})
export type TopicBanner = RecordOf<typeof TopicBanner>

export const TopicImage = record('TopicImage', {
  id: text,
  topicId: text,
  updatedAt: text,
  /** What a tap opens. */
  url: text,
  imageUrl: text,
})
export type TopicImage = RecordOf<typeof TopicImage>

/**
 * Unlike a banner, a video has no optional field, so one that is missing fails the read.
 */
export const TopicVideo = record('TopicVideo', {
  id: text,
  topicId: text,
  workId: text,
  workName: text,
  seasonId: text,
  seasonName: text,
  videoUrl: text,
  thumbnailUrl: text,
  seasonEpisodeCount: int,
  seasonEpisodeFreeCount: int,
})
export type TopicVideo = RecordOf<typeof TopicVideo>

/** The episode with which the viewer goes on in a season. */
export const TopicEpisodeHistory = record('TopicEpisodeHistory', {
  id: text,
  name: text,
  number: int,
  restartPoint: int,
  videoLength: int,
  workId: text,
  workName: text,
  seasonId: text,
  seasonName: text,
  seasonThumbnailUrl: text,
  lastViewingAt: text,
  ticket: optional(SeasonTicket),
  isWaitFree: optional(bool),
  seasonFreeTicketTime: optional(text),
  isCommercialFree: optional(bool),
  seasonCommercialCount: optional(ResponseSeasonCommercialAvailability),
})
export type TopicEpisodeHistory = RecordOf<typeof TopicEpisodeHistory>
