/*
 * Declares the schemas for listing, reading, creating, updating and deleting seasons, along with
 * their video clips. Related data such as categories, creators and recommendations comes in three
 * forms: a request form holding ids, a detail form that adds display names, and an upsert form
 * returned after a save. Names that don't follow the camelCase property go through key. Each
 * record call runs at module load, so the small records must stay above the bodies that reference
 * them.
 */
import { bool, int, key, list, optional, record, text } from '../../../record'

export const RequestRecommendedSeason = record('RequestRecommendedSeason', {
  recommendedSeasonId: optional(text),
})

/**
 * workId is bound to 'WorkId' with a capital W, unlike its two neighbours. Dropping the key call
 * would change the name the field is matched by.
 */
export const ResponseRecommendedSeason = record('ResponseRecommendedSeason', {
  workId: key('WorkId', optional(text)),
  recommendedSeasonId: optional(text),
  recommendedSeasonName: optional(text),
})

/**
 * Returned after a save with the id alone; the recommended season's name and work come only with
 * the detail response.
 */
export const ResponseRecommendedSeasonsUpsert = record('ResponseRecommendedSeasonsUpsert', {
  recommendedSeasonId: optional(text),
})

/**
 * This is the list entry, also reused by the paginated season response for promotions, so a change
 * here affects both lists.
 */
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

/**
 * The id is bound to 'SeasonId' with a capital S, so the key call has to stay even though the
 * property looks like an ordinary seasonId.
 */
export const ResponseSeasonAdminDeleteResponseBody = record(
  'ResponseSeasonAdminDeleteResponseBody',
  {
    seasonId: key('SeasonId', optional(text)),
  },
)

export const ResponseSeasonCategory = record('ResponseSeasonCategory', {
  categoryId: optional(text),
  categoryName: optional(text),
})

/**
 * role and tip belong to the link between season and creator, not to the creator, so the same
 * creatorId can have different values in another season.
 */
export const ResponseSeasonCreator = record('ResponseSeasonCreator', {
  creatorId: optional(text),
  creatorName: optional(text),
  role: optional(text),
  tip: optional(bool),
})

/**
 * Holds localized image and intro URLs, whereas ResponseSeasonLocalization holds the localized
 * text. To show one language completely, a reader has to combine both lists by languageCode.
 */
export const ResponseSeasonGeneratedLocalization = record('ResponseSeasonGeneratedLocalization', {
  languageCode: optional(text),
  localizedIntroUrl: optional(text),
  localizedOgpUrl: optional(text),
  localizedThumbnailUrl: optional(text),
})

export const ResponseSeasonLocalization = record('ResponseSeasonLocalization', {
  languageCode: optional(text),
  localizedCreditInfo: optional(text),
  localizedDescription: optional(text),
  localizedName: optional(text),
  localizedProviderDescription: optional(text),
  localizedProviderUrl: optional(text),
})

export const ResponseSeasonSearchTag = record('ResponseSeasonSearchTag', {
  tagName: optional(text),
})

export const ResponseSeasonTag = record('ResponseSeasonTag', {
  tagName: optional(text),
})

/**
 * Both fields are required, unlike in the neighbouring records, so a clip without a URL doesn't
 * fit.
 */
export const ResponseSeasonVideoClip = record('ResponseSeasonVideoClip', {
  id: text,
  url: text,
})

/**
 * Not a strict superset of the list entry: publishedCountries and workId are missing here.
 * seasonVideoClips is the only required field, so no clips means an empty list, while the singular
 * seasonVideoClipUrl is a separate optional text. recommendedSeason is a list despite its singular
 * name.
 */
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

/**
 * Sends the category's id without its name, which is found only in ResponseSeasonCategory.
 */
export const RequestSeasonCategories = record('RequestSeasonCategories', {
  categoryId: optional(text),
})

export const RequestSeasonCreators = record('RequestSeasonCreators', {
  creatorId: optional(text),
  role: optional(text),
  tip: optional(bool),
})

/**
 * Has the same six fields as the response localization, so an entry that was read can be edited
 * and returned without renaming anything.
 */
export const RequestSeasonLocalization = record('RequestSeasonLocalization', {
  languageCode: optional(text),
  localizedCreditInfo: optional(text),
  localizedDescription: optional(text),
  localizedName: optional(text),
  localizedProviderDescription: optional(text),
  localizedProviderUrl: optional(text),
})

export const RequestSeasonSearchTags = record('RequestSeasonSearchTags', {
  tagName: optional(text),
})

export const RequestSeasonTags = record('RequestSeasonTags', {
  tagName: optional(text),
})

/**
 * name, number and releaseAt are mandatory even in an update, so a caller must resend them
 * unchanged. removeImageKeys and seasonLocalizations exist only here, not in the create body.
 * Clips are represented by a count, with no ids or URLs; lists of clip ids belong to the separate
 * video clip request.
 */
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

export const ResponseSeasonCategoriesUpsert = record('ResponseSeasonCategoriesUpsert', {
  categoryId: optional(text),
})

/**
 * Keeps role and tip but drops the creator's name, matching what RequestSeasonCreators sends.
 */
export const ResponseSeasonCreatorsUpsert = record('ResponseSeasonCreatorsUpsert', {
  creatorId: optional(text),
  role: optional(text),
  tip: optional(bool),
})

/**
 * Leaves out several fields the request accepts, among them the admin comment, the newStatus
 * times, isNewEpisodePush and seasonLocalizations. Replacing a loaded detail with this response
 * would lose them, so merge or reload instead. seasonVideoClips is required here as well.
 */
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

/**
 * Needs projectMasterId in addition to the three fields the patch body requires. The patch body
 * has no such field, so the project is given at creation and can't be changed through that
 * request.
 */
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

/**
 * Both lists are required, so a call that only uploads must still send an empty delete list: {
 * upload_season_video_clip_id_list: ['a'], delete_season_video_clip_id_list: [] }.
 */
export const RequestSeasonAdminPostSeasonVideoClipsRequestBody = record(
  'RequestSeasonAdminPostSeasonVideoClipsRequestBody',
  {
    deleteSeasonVideoClipIdList: key('delete_season_video_clip_id_list', list(text)),
    uploadSeasonVideoClipIdList: key('upload_season_video_clip_id_list', list(text)),
  },
)

/**
 * Has the same two lists under the same snake_case names as the request, and both are required
 * again, so nothing deleted or uploaded is an empty list.
 */
export const ResponseSeasonAdminPostVideoClipsResponseBody = record(
  'ResponseSeasonAdminPostVideoClipsResponseBody',
  {
    deleteSeasonVideoClipIdList: key('delete_season_video_clip_id_list', list(text)),
    uploadSeasonVideoClipIdList: key('upload_season_video_clip_id_list', list(text)),
  },
)

/**
 * Field for field the same as ResponseSeasonAdminPatchResponseBody but declared separately, so a
 * new field must be added to both for create and update to return alike.
 */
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

export const ResponseSeasonAdminWork = record('ResponseSeasonAdminWork', {
  id: optional(text),
  name: optional(text),
})

/**
 * work is a single optional record beside the list, while each season also has its own workId and
 * workName. Code should not rely on work being present, nor on count when only seasons is given.
 */
export const ResponseSeasonsAdminGetResponseBody = record('ResponseSeasonsAdminGetResponseBody', {
  count: optional(int),
  seasons: optional(list(ResponseSeasonAdmin)),
  work: optional(ResponseSeasonAdminWork),
})
