/*
 * Declares the schemas for listing, reading, creating, updating and deleting episodes. Most
 * properties use their own name, but the release times and the video length go through key, which
 * ties the camelCase property to a snake_case name such as 'release_at'. Requests demand a release
 * flag, number, price and video length, while the responses make every field optional. Child
 * records are plain constants evaluated in order, so they must precede the bodies that embed them.
 */
import { bool, enumeration, int, key, list, optional, record, text } from '../../../record'
import { ResponseCaptionResponseBody } from './captions'

/**
 * The four variantB fields parallel isCommercialFree, isFree, isWaitFree and price. Each is
 * optional separately, so one variantB value may be present without the others.
 */
export const ResponseEpisodeAdmin = record('ResponseEpisodeAdmin', {
  id: optional(text),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isNotified: optional(bool),
  isReleased: optional(bool),
  isWaitFree: optional(bool),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: optional(int),
  price: optional(int),
  projectId: optional(text),
  projectName: optional(text),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  seasonId: optional(text),
  seasonName: optional(text),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
  variantBIsCommercialFree: optional(bool),
  variantBIsFree: optional(bool),
  variantBIsWaitFree: optional(bool),
  variantBPrice: optional(int),
  videoLength: key('video_length', optional(int)),
  workId: optional(text),
  workName: optional(text),
})

export const ResponseEpisodeAdminDeleteResponseBody = record(
  'ResponseEpisodeAdminDeleteResponseBody',
  {
    episodeId: optional(text),
  },
)

/**
 * Holds a language code only, with no localized name, so it tells which languages exist but not
 * their text; ResponseEpisodeLocalization carries the text.
 */
export const ResponseEpisodeGeneratedLocalization = record('ResponseEpisodeGeneratedLocalization', {
  languageCode: optional(text),
})

export const ResponseEpisodeLocalization = record('ResponseEpisodeLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const ResponseEpisodeSearchTags = record('ResponseEpisodeSearchTags', {
  tagName: optional(text),
})

/**
 * Contains every field of ResponseEpisodeAdmin and adds media URLs, captions, localizations and
 * search tags. caption and captionId are independently optional, so the presence of an id doesn't
 * guarantee the embedded caption. Plain and cdn-prefixed video URLs are likewise separate fields,
 * and none can be assumed present.
 */
export const ResponseEpisodeAdminDetail = record('ResponseEpisodeAdminDetail', {
  caption: optional(ResponseCaptionResponseBody),
  captionId: optional(text),
  cdnDigestVideoUrl: optional(text),
  cdnVideoUrl: optional(text),
  digestVideoUrl: optional(text),
  endRollStartPoint: optional(int),
  episodeGeneratedLocalizations: optional(list(ResponseEpisodeGeneratedLocalization)),
  episodeLocalizations: optional(list(ResponseEpisodeLocalization)),
  episodeSearchTags: optional(list(ResponseEpisodeSearchTags)),
  id: optional(text),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isNotified: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  isWaitFree: optional(bool),
  loadingImageUrl: optional(text),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: optional(int),
  price: optional(int),
  projectId: optional(text),
  projectName: optional(text),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  seasonId: optional(text),
  seasonName: optional(text),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
  variantBIsCommercialFree: optional(bool),
  variantBIsFree: optional(bool),
  variantBIsWaitFree: optional(bool),
  variantBPrice: optional(int),
  videoLength: key('video_length', optional(int)),
  videoUrl: optional(text),
  workId: optional(text),
  workName: optional(text),
})

/**
 * Limits the languages a request may name to these three. Response records declare languageCode as
 * plain text, so a value that was read isn't necessarily one that can be sent back.
 */
export const RequestEpisodeLocalizationLanguageCodeEnum = enumeration(
  'RequestEpisodeLocalizationLanguageCodeEnum',
  ['ko', 'zh', 'en'],
)

/**
 * languageCode is mandatory but localizedName is not, so an entry may name a language without
 * giving text for it.
 */
export const RequestEpisodeLocalization = record('RequestEpisodeLocalization', {
  languageCode: RequestEpisodeLocalizationLanguageCodeEnum,
  localizedName: optional(text),
})

export const RequestEpisodeSearchTags = record('RequestEpisodeSearchTags', {
  tagName: optional(text),
})

/**
 * isReleased, number, price and videoLength are required even when they don't change, so a caller
 * must resend their current values. For videoLength, key wraps a bare int instead of
 * optional(int), and that is what makes it mandatory. A price of 0 and isFree are separate inputs;
 * the schema doesn't tie them together.
 */
export const RequestEpisodeAdminPatchRequestBody = record('RequestEpisodeAdminPatchRequestBody', {
  captionId: optional(text),
  endRollStartPoint: optional(int),
  episodeLocalizations: optional(list(RequestEpisodeLocalization)),
  episodeSearchTags: optional(list(RequestEpisodeSearchTags)),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isPortrait: optional(bool),
  isReleased: bool,
  isWaitFree: optional(bool),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: int,
  price: int,
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  titleHashtag: optional(text),
  variantBIsCommercialFree: optional(bool),
  variantBIsFree: optional(bool),
  variantBIsWaitFree: optional(bool),
  variantBPrice: optional(int),
  videoLength: key('video_length', int),
})

/**
 * Doesn't return everything the patch body accepts: endRollStartPoint, the two newStatus times and
 * episodeLocalizations are absent. A screen showing those after a save needs the detail response
 * or its own copy.
 */
export const ResponseEpisodeAdminPatchResponseBody = record(
  'ResponseEpisodeAdminPatchResponseBody',
  {
    captionId: optional(text),
    digestVideoUrl: optional(text),
    episodeGeneratedLocalizations: optional(list(ResponseEpisodeGeneratedLocalization)),
    episodeSearchTags: optional(list(ResponseEpisodeSearchTags)),
    id: optional(text),
    isCommercialFree: optional(bool),
    isFree: optional(bool),
    isPortrait: optional(bool),
    isReleased: optional(bool),
    isWaitFree: optional(bool),
    loadingImageUrl: optional(text),
    name: optional(text),
    number: optional(int),
    price: optional(int),
    releaseAt: key('release_at', optional(text)),
    releaseEndAt: key('release_end_at', optional(text)),
    thumbnailUrl: optional(text),
    titleHashtag: optional(text),
    variantBIsCommercialFree: optional(bool),
    variantBIsFree: optional(bool),
    variantBIsWaitFree: optional(bool),
    variantBPrice: optional(int),
    videoLength: key('video_length', optional(int)),
    videoUrl: optional(text),
  },
)

/**
 * Identical to the patch body apart from lacking episodeLocalizations, with the same four
 * mandatory fields. Keep the two aligned when adding an episode setting.
 */
export const RequestEpisodeAdminPostRequestBody = record('RequestEpisodeAdminPostRequestBody', {
  captionId: optional(text),
  endRollStartPoint: optional(int),
  episodeSearchTags: optional(list(RequestEpisodeSearchTags)),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isPortrait: optional(bool),
  isReleased: bool,
  isWaitFree: optional(bool),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: int,
  price: int,
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  titleHashtag: optional(text),
  variantBIsCommercialFree: optional(bool),
  variantBIsFree: optional(bool),
  variantBIsWaitFree: optional(bool),
  variantBPrice: optional(int),
  videoLength: key('video_length', int),
})

/**
 * Has the patch response's fields without episodeGeneratedLocalizations. Here too the snake_case
 * names of the release times and video length must match those in the request bodies.
 */
export const ResponseEpisodeAdminRegist = record('ResponseEpisodeAdminRegist', {
  captionId: optional(text),
  digestVideoUrl: optional(text),
  episodeSearchTags: optional(list(ResponseEpisodeSearchTags)),
  id: optional(text),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  isWaitFree: optional(bool),
  loadingImageUrl: optional(text),
  name: optional(text),
  number: optional(int),
  price: optional(int),
  releaseAt: key('release_at', optional(text)),
  releaseEndAt: key('release_end_at', optional(text)),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
  variantBIsCommercialFree: optional(bool),
  variantBIsFree: optional(bool),
  variantBIsWaitFree: optional(bool),
  variantBPrice: optional(int),
  videoLength: key('video_length', optional(int)),
  videoUrl: optional(text),
})

/**
 * count, episodes and maxNumber are independently optional. Don't take maxNumber from the length
 * of the list: entries numbered 1, 2 and 5 are three items with 5 as the highest.
 */
export const ResponseEpisodesAdminGetResponseBody = record('ResponseEpisodesAdminGetResponseBody', {
  count: optional(int),
  episodes: optional(list(ResponseEpisodeAdmin)),
  maxNumber: optional(int),
})
