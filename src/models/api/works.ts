/*
 * Describes a work, and apart from it the seasons with their episodes nested inside. One episode
 * that lacks a required field fails the reading of the whole answer, since errors pass up through
 * both lists.
 */
import { bool, enumeration, fallback, int, list, record, text } from '../record'

export const ResponseWorkV2Response = record('ResponseWorkV2Response', {
  id: text,
  isKorea19: bool,
  name: text,
})

export const ResponseWorkV2EpisodeResponse = record('ResponseWorkV2EpisodeResponse', {
  id: text,
  isPortraitVideo: bool,
  loadingImageUrl: text,
  videoLength: int,
})

export const ResponseWorkV2SeasonResponseTypeEnum = enumeration(
  'ResponseWorkV2SeasonResponseTypeEnum',
  ['MAIN', 'MAKING'],
)

export const ResponseWorkV2SeasonResponse = record('ResponseWorkV2SeasonResponse', {
  episodes: list(ResponseWorkV2EpisodeResponse),
  id: text,
  name: text,
  number: int,
  thumbnailUrl: text,
  // A kind of season that this version doesn't know counts as the story itself.
  type: fallback(ResponseWorkV2SeasonResponseTypeEnum, 'MAIN'),
  workId: text,
})

/**
 * A missing or null `seasons` reads as an empty frozen list, so callers must not add to it.
 */
export const ResponseWorkV2SeasonsResponse = record('ResponseWorkV2SeasonsResponse', {
  seasons: list(ResponseWorkV2SeasonResponse),
})
