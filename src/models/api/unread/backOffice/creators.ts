import { bool, int, list, optional, record, text, type RecordOf } from '../../../record'
import { ResponseCompanyCreatorAdmin } from './companies'

export const ResponseCreatorJobRelation = record('ResponseCreatorJobRelation', {
  isMain: optional(bool),
  jobId: optional(text),
  jobName: optional(text),
})
export type ResponseCreatorJobRelation = RecordOf<typeof ResponseCreatorJobRelation>

export const ResponseCreatorSeason = record('ResponseCreatorSeason', {
  role: optional(text),
  seasonId: optional(text),
  seasonName: optional(text),
  thumbnailUrl: optional(text),
  workID: optional(text),
})
export type ResponseCreatorSeason = RecordOf<typeof ResponseCreatorSeason>

export const ResponseCreatorAdmin = record('ResponseCreatorAdmin', {
  companies: list(ResponseCompanyCreatorAdmin),
  creatorJobs: optional(list(ResponseCreatorJobRelation)),
  creatorSeasons: optional(list(ResponseCreatorSeason)),
  iconImageURL: optional(text),
  id: optional(text),
  name: optional(text),
})
export type ResponseCreatorAdmin = RecordOf<typeof ResponseCreatorAdmin>

export const ResponseCreatorAdminDeleteResponseBody = record(
  'ResponseCreatorAdminDeleteResponseBody',
  {
    creatorId: optional(text),
  },
)
export type ResponseCreatorAdminDeleteResponseBody = RecordOf<
  typeof ResponseCreatorAdminDeleteResponseBody
>

export const ResponseCreatorCategory = record('ResponseCreatorCategory', {
  categoryId: optional(text),
  categoryName: optional(text),
})
export type ResponseCreatorCategory = RecordOf<typeof ResponseCreatorCategory>

export const ResponseCreatorLocalization = record('ResponseCreatorLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type ResponseCreatorLocalization = RecordOf<typeof ResponseCreatorLocalization>

export const ResponseCreatorSearchTag = record('ResponseCreatorSearchTag', {
  tagName: optional(text),
})
export type ResponseCreatorSearchTag = RecordOf<typeof ResponseCreatorSearchTag>

export const ResponseCreatorTag = record('ResponseCreatorTag', {
  tagName: optional(text),
})
export type ResponseCreatorTag = RecordOf<typeof ResponseCreatorTag>

export const ResponseCreatorAdminDetail = record('ResponseCreatorAdminDetail', {
  companies: list(ResponseCompanyCreatorAdmin),
  creatorCategories: optional(list(ResponseCreatorCategory)),
  creatorJobs: optional(list(ResponseCreatorJobRelation)),
  creatorLocalizations: optional(list(ResponseCreatorLocalization)),
  creatorSearchTags: optional(list(ResponseCreatorSearchTag)),
  creatorSeasons: optional(list(ResponseCreatorSeason)),
  creatorTags: optional(list(ResponseCreatorTag)),
  iconUrl: optional(text),
  id: optional(text),
  instagramUrl: optional(text),
  name: optional(text),
  ogpUrl: optional(text),
  otherUrl: optional(text),
  profileUrl: optional(text),
  tikTokUrl: optional(text),
  twitterUrl: optional(text),
  youTubeUrl: optional(text),
})
export type ResponseCreatorAdminDetail = RecordOf<typeof ResponseCreatorAdminDetail>

export const RequestCreatorCategory = record('RequestCreatorCategory', {
  categoryId: optional(text),
})
export type RequestCreatorCategory = RecordOf<typeof RequestCreatorCategory>

export const RequestCreatorJob = record('RequestCreatorJob', {
  isMain: optional(bool),
  jobId: optional(text),
})
export type RequestCreatorJob = RecordOf<typeof RequestCreatorJob>

export const RequestCreatorLocalization = record('RequestCreatorLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type RequestCreatorLocalization = RecordOf<typeof RequestCreatorLocalization>

export const RequestCreatorSearchTag = record('RequestCreatorSearchTag', {
  tagName: optional(text),
})
export type RequestCreatorSearchTag = RecordOf<typeof RequestCreatorSearchTag>

export const RequestCreatorTag = record('RequestCreatorTag', {
  tagName: optional(text),
})
export type RequestCreatorTag = RecordOf<typeof RequestCreatorTag>

export const RequestCreatorAdminPatchRequestBody = record('RequestCreatorAdminPatchRequestBody', {
  creatorCategories: optional(list(RequestCreatorCategory)),
  creatorJobs: optional(list(RequestCreatorJob)),
  creatorLocalizations: optional(list(RequestCreatorLocalization)),
  creatorSearchTags: optional(list(RequestCreatorSearchTag)),
  creatorTags: optional(list(RequestCreatorTag)),
  instagramUrl: optional(text),
  name: text,
  otherUrl: optional(text),
  tikTokUrl: optional(text),
  twitterUrl: optional(text),
  youTubeUrl: optional(text),
})
export type RequestCreatorAdminPatchRequestBody = RecordOf<
  typeof RequestCreatorAdminPatchRequestBody
>

export const RequestCreatorAdminPostRequestBody = record('RequestCreatorAdminPostRequestBody', {
  creatorCategories: optional(list(RequestCreatorCategory)),
  creatorJobs: optional(list(RequestCreatorJob)),
  creatorSearchTags: optional(list(RequestCreatorSearchTag)),
  creatorTags: optional(list(RequestCreatorTag)),
  instagramUrl: optional(text),
  name: text,
  otherUrl: optional(text),
  tikTokUrl: optional(text),
  twitterUrl: optional(text),
  youTubeUrl: optional(text),
})
export type RequestCreatorAdminPostRequestBody = RecordOf<typeof RequestCreatorAdminPostRequestBody>

export const ResponseCreatorCategoryUpsert = record('ResponseCreatorCategoryUpsert', {
  categoryId: optional(text),
})
export type ResponseCreatorCategoryUpsert = RecordOf<typeof ResponseCreatorCategoryUpsert>

export const ResponseCreatorJobUpsert = record('ResponseCreatorJobUpsert', {
  isMain: optional(bool),
  jobId: optional(text),
})
export type ResponseCreatorJobUpsert = RecordOf<typeof ResponseCreatorJobUpsert>

export const ResponseCreatorAdminRegist = record('ResponseCreatorAdminRegist', {
  creatorCategories: optional(list(ResponseCreatorCategoryUpsert)),
  creatorJobs: optional(list(ResponseCreatorJobUpsert)),
  creatorSearchTags: optional(list(ResponseCreatorSearchTag)),
  creatorTags: optional(list(ResponseCreatorTag)),
  iconUrl: optional(text),
  id: optional(text),
  instagramUrl: optional(text),
  name: optional(text),
  ogpUrl: optional(text),
  otherUrl: optional(text),
  profileUrl: optional(text),
  tikTokUrl: optional(text),
  twitterUrl: optional(text),
  youTubeUrl: optional(text),
})
export type ResponseCreatorAdminRegist = RecordOf<typeof ResponseCreatorAdminRegist>

export const ResponseCreatorAdminUpdate = record('ResponseCreatorAdminUpdate', {
  creatorCategories: optional(list(ResponseCreatorCategoryUpsert)),
  creatorJobs: optional(list(ResponseCreatorJobUpsert)),
  creatorLocalizations: optional(list(ResponseCreatorLocalization)),
  creatorSearchTags: optional(list(ResponseCreatorSearchTag)),
  creatorTags: optional(list(ResponseCreatorTag)),
  iconUrl: optional(text),
  id: optional(text),
  instagramUrl: optional(text),
  name: optional(text),
  ogpUrl: optional(text),
  otherUrl: optional(text),
  profileUrl: optional(text),
  tikTokUrl: optional(text),
  twitterUrl: optional(text),
  youTubeUrl: optional(text),
})
export type ResponseCreatorAdminUpdate = RecordOf<typeof ResponseCreatorAdminUpdate>

export const ResponseCreatorCategoryLocalization = record('ResponseCreatorCategoryLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type ResponseCreatorCategoryLocalization = RecordOf<
  typeof ResponseCreatorCategoryLocalization
>

export const ResponseCreatorCategoryAdmin = record('ResponseCreatorCategoryAdmin', {
  creatorCategoryLocalizations: optional(list(ResponseCreatorCategoryLocalization)),
  id: optional(text),
  name: optional(text),
  parentCategoryId: optional(text),
})
export type ResponseCreatorCategoryAdmin = RecordOf<typeof ResponseCreatorCategoryAdmin>

export const ResponseCreatorCategoriesAdminGetResponseBody = record(
  'ResponseCreatorCategoriesAdminGetResponseBody',
  {
    categories: optional(list(ResponseCreatorCategoryAdmin)),
  },
)
export type ResponseCreatorCategoriesAdminGetResponseBody = RecordOf<
  typeof ResponseCreatorCategoriesAdminGetResponseBody
>

export const ResponseCreatorCategoryAdminDeleteResponseBody = record(
  'ResponseCreatorCategoryAdminDeleteResponseBody',
  {
    id: optional(text),
  },
)
export type ResponseCreatorCategoryAdminDeleteResponseBody = RecordOf<
  typeof ResponseCreatorCategoryAdminDeleteResponseBody
>

export const ResponseCreatorCategoryAdminPostResponseBody = record(
  'ResponseCreatorCategoryAdminPostResponseBody',
  {
    creatorCategoryLocalizations: optional(list(ResponseCreatorCategoryLocalization)),
    id: optional(text),
    name: optional(text),
    parentCategoryId: optional(text),
  },
)
export type ResponseCreatorCategoryAdminPostResponseBody = RecordOf<
  typeof ResponseCreatorCategoryAdminPostResponseBody
>

export const RequestCreatorCategoryLocalization = record('RequestCreatorCategoryLocalization', {
  creatorCategoryID: optional(text),
  languageCode: optional(text),
  localizedName: optional(text),
})
export type RequestCreatorCategoryLocalization = RecordOf<typeof RequestCreatorCategoryLocalization>

export const RequestCreatorCategoryLocalizationsPatchRequestBody = record(
  'RequestCreatorCategoryLocalizationsPatchRequestBody',
  {
    localizations: optional(list(RequestCreatorCategoryLocalization)),
  },
)
export type RequestCreatorCategoryLocalizationsPatchRequestBody = RecordOf<
  typeof RequestCreatorCategoryLocalizationsPatchRequestBody
>

export const ResponseCreatorJobDeleteResponseBody = record('ResponseCreatorJobDeleteResponseBody', {
  id: optional(text),
})
export type ResponseCreatorJobDeleteResponseBody = RecordOf<
  typeof ResponseCreatorJobDeleteResponseBody
>

export const RequestCreatorJobLocalization = record('RequestCreatorJobLocalization', {
  creatorJobID: optional(text),
  languageCode: optional(text),
  localizedName: optional(text),
})
export type RequestCreatorJobLocalization = RecordOf<typeof RequestCreatorJobLocalization>

export const ResponseCreatorJobLocalization = record('ResponseCreatorJobLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type ResponseCreatorJobLocalization = RecordOf<typeof ResponseCreatorJobLocalization>

export const RequestCreatorJobLocalizationPatchRequestBody = record(
  'RequestCreatorJobLocalizationPatchRequestBody',
  {
    localizations: optional(list(RequestCreatorJobLocalization)),
  },
)
export type RequestCreatorJobLocalizationPatchRequestBody = RecordOf<
  typeof RequestCreatorJobLocalizationPatchRequestBody
>

export const RequestCreatorJobPostRequestBody = record('RequestCreatorJobPostRequestBody', {
  englishName: text,
  name: text,
})
export type RequestCreatorJobPostRequestBody = RecordOf<typeof RequestCreatorJobPostRequestBody>

export const ResponseCreatorJobPostResponseBody = record('ResponseCreatorJobPostResponseBody', {
  englishName: optional(text),
  id: optional(text),
  jobLocalizations: optional(list(ResponseCreatorJobLocalization)),
  name: optional(text),
})
export type ResponseCreatorJobPostResponseBody = RecordOf<typeof ResponseCreatorJobPostResponseBody>

export const ResponseJob = record('ResponseJob', {
  englishName: optional(text),
  id: optional(text),
  jobLocalizations: optional(list(ResponseCreatorJobLocalization)),
  name: optional(text),
})
export type ResponseJob = RecordOf<typeof ResponseJob>

export const ResponseCreatorJobsGetResponseBody = record('ResponseCreatorJobsGetResponseBody', {
  jobs: optional(list(ResponseJob)),
})
export type ResponseCreatorJobsGetResponseBody = RecordOf<typeof ResponseCreatorJobsGetResponseBody>

export const ResponseCreatorsAdminGetResponseBody = record('ResponseCreatorsAdminGetResponseBody', {
  count: optional(int),
  creators: optional(list(ResponseCreatorAdmin)),
})
export type ResponseCreatorsAdminGetResponseBody = RecordOf<
  typeof ResponseCreatorsAdminGetResponseBody
>
