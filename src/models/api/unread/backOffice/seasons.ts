import { bool, int, key, list, optional, record, text, type RecordOf } from '../../../record'

export const RequestRecommendedSeason = record('RequestRecommendedSeason', {
  recommendedSeasonId: optional(text),
})
export type RequestRecommendedSeason = RecordOf<typeof RequestRecommendedSeason>

export const ResponseRecommendedSeason = record('ResponseRecommendedSeason', {
  workId: key('WorkId', optional(text)),
  recommendedSeasonId: optional(text),
  recommendedSeasonName: optional(text),
})
export type ResponseRecommendedSeason = RecordOf<typeof ResponseRecommendedSeason>

export const ResponseRecommendedSeasonsUpsert = record('ResponseRecommendedSeasonsUpsert', {
  recommendedSeasonId: optional(text),
})
export type ResponseRecommendedSeasonsUpsert = RecordOf<typeof ResponseRecommendedSeasonsUpsert>

export const ResponseSeasonAdmin = record('ResponseSeasonAdmin', {
  adminComment: optional(text),
  adminCommentEmoji: optional(text),
  creditInfo: optional(text),
  description: optional(text),
  id: optional(text),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: optional(int),
  projectMasterId: optional(text),
  projectMasterName: optional(text),
  publishedCountries: optional(list(text)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
  workId: optional(text),
  workName: optional(text),
})
export type ResponseSeasonAdmin = RecordOf<typeof ResponseSeasonAdmin>

export const ResponseSeasonAdminDeleteResponseBody = record(
  'ResponseSeasonAdminDeleteResponseBody',
  {
    seasonId: key('SeasonId', optional(text)),
  },
)
export type ResponseSeasonAdminDeleteResponseBody = RecordOf<
  typeof ResponseSeasonAdminDeleteResponseBody
>

export const ResponseSeasonCategory = record('ResponseSeasonCategory', {
  categoryId: optional(text),
  categoryName: optional(text),
})
export type ResponseSeasonCategory = RecordOf<typeof ResponseSeasonCategory>

export const ResponseSeasonCreator = record('ResponseSeasonCreator', {
  creatorId: optional(text),
  creatorName: optional(text),
  role: optional(text),
  tip: optional(bool),
})
export type ResponseSeasonCreator = RecordOf<typeof ResponseSeasonCreator>

export const ResponseSeasonGeneratedLocalization = record('ResponseSeasonGeneratedLocalization', {
  languageCode: optional(text),
  localizedIntroUrl: optional(text),
  localizedOgpUrl: optional(text),
  localizedThumbnailUrl: optional(text),
})
export type ResponseSeasonGeneratedLocalization = RecordOf<
  typeof ResponseSeasonGeneratedLocalization
>

export const ResponseSeasonLocalization = record('ResponseSeasonLocalization', {
  languageCode: optional(text),
  localizedCreditInfo: optional(text),
  localizedDescription: optional(text),
  localizedName: optional(text),
  localizedProviderDescription: optional(text),
  localizedProviderUrl: optional(text),
})
export type ResponseSeasonLocalization = RecordOf<typeof ResponseSeasonLocalization>

export const ResponseSeasonSearchTag = record('ResponseSeasonSearchTag', {
  tagName: optional(text),
})
export type ResponseSeasonSearchTag = RecordOf<typeof ResponseSeasonSearchTag>

export const ResponseSeasonTag = record('ResponseSeasonTag', {
  tagName: optional(text),
})
export type ResponseSeasonTag = RecordOf<typeof ResponseSeasonTag>

export const ResponseSeasonVideoClip = record('ResponseSeasonVideoClip', {
  id: text,
  url: text,
})
export type ResponseSeasonVideoClip = RecordOf<typeof ResponseSeasonVideoClip>

export const ResponseSeasonAdminDetail = record('ResponseSeasonAdminDetail', {
  adminComment: optional(text),
  adminCommentEmoji: optional(text),
  creditInfo: optional(text),
  description: optional(text),
  digestUrl: optional(text),
  id: optional(text),
  introUrl: optional(text),
  isClipEnabled: optional(bool),
  isNewEpisodePush: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  logoImageUrl: optional(text),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: optional(int),
  ogpUrl: optional(text),
  projectMasterId: optional(text),
  projectMasterName: optional(text),
  providerDescription: optional(text),
  providerUrl: optional(text),
  recommendedSeason: optional(list(ResponseRecommendedSeason)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  seasonCategories: optional(list(ResponseSeasonCategory)),
  seasonCreators: optional(list(ResponseSeasonCreator)),
  seasonGeneratedLocalizations: optional(list(ResponseSeasonGeneratedLocalization)),
  seasonLocalizations: optional(list(ResponseSeasonLocalization)),
  seasonSearchTags: optional(list(ResponseSeasonSearchTag)),
  seasonTags: optional(list(ResponseSeasonTag)),
  seasonVideoClipUrl: optional(text),
  seasonVideoClips: list(ResponseSeasonVideoClip),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
  workName: optional(text),
})
export type ResponseSeasonAdminDetail = RecordOf<typeof ResponseSeasonAdminDetail>

export const RequestSeasonCategories = record('RequestSeasonCategories', {
  categoryId: optional(text),
})
export type RequestSeasonCategories = RecordOf<typeof RequestSeasonCategories>

export const RequestSeasonCreators = record('RequestSeasonCreators', {
  creatorId: optional(text),
  role: optional(text),
  tip: optional(bool),
})
export type RequestSeasonCreators = RecordOf<typeof RequestSeasonCreators>

export const RequestSeasonLocalization = record('RequestSeasonLocalization', {
  languageCode: optional(text),
  localizedCreditInfo: optional(text),
  localizedDescription: optional(text),
  localizedName: optional(text),
  localizedProviderDescription: optional(text),
  localizedProviderUrl: optional(text),
})
export type RequestSeasonLocalization = RecordOf<typeof RequestSeasonLocalization>

export const RequestSeasonSearchTags = record('RequestSeasonSearchTags', {
  tagName: optional(text),
})
export type RequestSeasonSearchTags = RecordOf<typeof RequestSeasonSearchTags>

export const RequestSeasonTags = record('RequestSeasonTags', {
  tagName: optional(text),
})
export type RequestSeasonTags = RecordOf<typeof RequestSeasonTags>

export const RequestSeasonAdminPatchRequestBody = record('RequestSeasonAdminPatchRequestBody', {
  adminComment: optional(text),
  adminCommentEmoji: optional(text),
  creditInfo: optional(text),
  description: optional(text),
  isClipEnabled: optional(bool),
  isNewEpisodePush: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  name: text,
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: int,
  providerDescription: optional(text),
  providerUrl: optional(text),
  recommendedSeason: optional(list(RequestRecommendedSeason)),
  releaseAt: text,
  releaseEndAt: optional(text),
  removeImageKeys: optional(list(text)),
  seasonCategories: optional(list(RequestSeasonCategories)),
  seasonCreators: optional(list(RequestSeasonCreators)),
  seasonLocalizations: optional(list(RequestSeasonLocalization)),
  seasonSearchTags: optional(list(RequestSeasonSearchTags)),
  seasonTags: optional(list(RequestSeasonTags)),
  seasonVideoClipCount: optional(int),
  titleHashtag: optional(text),
})
export type RequestSeasonAdminPatchRequestBody = RecordOf<typeof RequestSeasonAdminPatchRequestBody>

export const ResponseSeasonCategoriesUpsert = record('ResponseSeasonCategoriesUpsert', {
  categoryId: optional(text),
})
export type ResponseSeasonCategoriesUpsert = RecordOf<typeof ResponseSeasonCategoriesUpsert>

export const ResponseSeasonCreatorsUpsert = record('ResponseSeasonCreatorsUpsert', {
  creatorId: optional(text),
  role: optional(text),
  tip: optional(bool),
})
export type ResponseSeasonCreatorsUpsert = RecordOf<typeof ResponseSeasonCreatorsUpsert>

export const ResponseSeasonAdminPatchResponseBody = record('ResponseSeasonAdminPatchResponseBody', {
  creditInfo: optional(text),
  description: optional(text),
  digestUrl: optional(text),
  id: optional(text),
  introUrl: optional(text),
  isClipEnabled: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  logoImageUrl: optional(text),
  name: optional(text),
  number: optional(int),
  ogpUrl: optional(text),
  providerDescription: optional(text),
  providerUrl: optional(text),
  recommendedSeason: optional(list(ResponseRecommendedSeasonsUpsert)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  seasonCategories: optional(list(ResponseSeasonCategoriesUpsert)),
  seasonCreators: optional(list(ResponseSeasonCreatorsUpsert)),
  seasonGeneratedLocalizations: optional(list(ResponseSeasonGeneratedLocalization)),
  seasonSearchTags: optional(list(ResponseSeasonSearchTag)),
  seasonTags: optional(list(ResponseSeasonTag)),
  seasonVideoClips: list(ResponseSeasonVideoClip),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
})
export type ResponseSeasonAdminPatchResponseBody = RecordOf<
  typeof ResponseSeasonAdminPatchResponseBody
>

export const RequestSeasonAdminPostRequestBody = record('RequestSeasonAdminPostRequestBody', {
  adminComment: optional(text),
  adminCommentEmoji: optional(text),
  creditInfo: optional(text),
  description: optional(text),
  isClipEnabled: optional(bool),
  isNewEpisodePush: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  name: text,
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  number: int,
  projectMasterId: text,
  providerDescription: optional(text),
  providerUrl: optional(text),
  recommendedSeason: optional(list(RequestRecommendedSeason)),
  releaseAt: text,
  releaseEndAt: optional(text),
  seasonCategories: optional(list(RequestSeasonCategories)),
  seasonCreators: optional(list(RequestSeasonCreators)),
  seasonSearchTags: optional(list(RequestSeasonSearchTags)),
  seasonTags: optional(list(RequestSeasonTags)),
  seasonVideoClipCount: optional(int),
  titleHashtag: optional(text),
})
export type RequestSeasonAdminPostRequestBody = RecordOf<typeof RequestSeasonAdminPostRequestBody>

export const RequestSeasonAdminPostSeasonVideoClipsRequestBody = record(
  'RequestSeasonAdminPostSeasonVideoClipsRequestBody',
  {
    deleteSeasonVideoClipIdList: key('delete_season_video_clip_id_list', list(text)),
    uploadSeasonVideoClipIdList: key('upload_season_video_clip_id_list', list(text)),
  },
)
export type RequestSeasonAdminPostSeasonVideoClipsRequestBody = RecordOf<
  typeof RequestSeasonAdminPostSeasonVideoClipsRequestBody
>

export const ResponseSeasonAdminPostVideoClipsResponseBody = record(
  'ResponseSeasonAdminPostVideoClipsResponseBody',
  {
    deleteSeasonVideoClipIdList: key('delete_season_video_clip_id_list', list(text)),
    uploadSeasonVideoClipIdList: key('upload_season_video_clip_id_list', list(text)),
  },
)
export type ResponseSeasonAdminPostVideoClipsResponseBody = RecordOf<
  typeof ResponseSeasonAdminPostVideoClipsResponseBody
>

export const ResponseSeasonAdminRegist = record('ResponseSeasonAdminRegist', {
  creditInfo: optional(text),
  description: optional(text),
  digestUrl: optional(text),
  id: optional(text),
  introUrl: optional(text),
  isClipEnabled: optional(bool),
  isPortrait: optional(bool),
  isReleased: optional(bool),
  logoImageUrl: optional(text),
  name: optional(text),
  number: optional(int),
  ogpUrl: optional(text),
  providerDescription: optional(text),
  providerUrl: optional(text),
  recommendedSeason: optional(list(ResponseRecommendedSeasonsUpsert)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  seasonCategories: optional(list(ResponseSeasonCategoriesUpsert)),
  seasonCreators: optional(list(ResponseSeasonCreatorsUpsert)),
  seasonGeneratedLocalizations: optional(list(ResponseSeasonGeneratedLocalization)),
  seasonSearchTags: optional(list(ResponseSeasonSearchTag)),
  seasonTags: optional(list(ResponseSeasonTag)),
  seasonVideoClips: list(ResponseSeasonVideoClip),
  thumbnailUrl: optional(text),
  titleHashtag: optional(text),
})
export type ResponseSeasonAdminRegist = RecordOf<typeof ResponseSeasonAdminRegist>

export const ResponseSeasonAdminWork = record('ResponseSeasonAdminWork', {
  id: optional(text),
  name: optional(text),
})
export type ResponseSeasonAdminWork = RecordOf<typeof ResponseSeasonAdminWork>

export const ResponseSeasonsAdminGetResponseBody = record('ResponseSeasonsAdminGetResponseBody', {
  count: optional(int),
  seasons: optional(list(ResponseSeasonAdmin)),
  work: optional(ResponseSeasonAdminWork),
})
export type ResponseSeasonsAdminGetResponseBody = RecordOf<
  typeof ResponseSeasonsAdminGetResponseBody
>
