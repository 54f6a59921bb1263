/*
 * Declares the schemas for creator administration: creators, their categories and their jobs, as
 * exchanged with a back office API. Each schema comes from a record call that runs while the
 * module loads, and larger bodies embed smaller ones by constant, so a nested record must stay
 * above the record that uses it. Responses leave nearly every field optional, whereas the bodies
 * that create or update a creator insist on a name. The string passed to record repeats the
 * constant's name, so a rename has to touch both.
 */
import { bool, int, list, optional, record, text } from '../../../record'
import { ResponseCompanyCreatorAdmin } from './companies'

/**
 * Pairs the job's id with its name, so a reader can show the job without a second lookup.
 * ResponseCreatorJobUpsert is the shorter form without jobName.
 */
export const ResponseCreatorJobRelation = record('ResponseCreatorJobRelation', {
  isMain: optional(bool),
  jobId: optional(text),
  jobName: optional(text),
})

/**
 * The capital ID in workID is part of the property name and differs from seasonId beside it, so
 * code reading this record must use both spellings exactly.
 */
export const ResponseCreatorSeason = record('ResponseCreatorSeason', {
  role: optional(text),
  seasonId: optional(text),
  seasonName: optional(text),
  thumbnailUrl: optional(text),
  workID: optional(text),
})

/**
 * companies is the one field not wrapped in optional: a creator with no companies has to be
 * expressed as an empty list, not by leaving the field out. The icon is called iconImageURL here
 * but iconUrl in the detail record, so the two shapes can't be swapped in code that reads it.
 */
export const ResponseCreatorAdmin = record('ResponseCreatorAdmin', {
  companies: list(ResponseCompanyCreatorAdmin),
  creatorJobs: optional(list(ResponseCreatorJobRelation)),
  creatorSeasons: optional(list(ResponseCreatorSeason)),
  iconImageURL: optional(text),
  id: optional(text),
  name: optional(text),
})

export const ResponseCreatorAdminDeleteResponseBody = record(
  'ResponseCreatorAdminDeleteResponseBody',
  {
    creatorId: optional(text),
  },
)

export const ResponseCreatorCategory = record('ResponseCreatorCategory', {
  categoryId: optional(text),
  categoryName: optional(text),
})

export const ResponseCreatorLocalization = record('ResponseCreatorLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const ResponseCreatorSearchTag = record('ResponseCreatorSearchTag', {
  tagName: optional(text),
})

export const ResponseCreatorTag = record('ResponseCreatorTag', {
  tagName: optional(text),
})

/**
 * Extends the list entry with categories, localizations, tags and profile links. As in
 * ResponseCreatorAdmin, companies is required while every other field is optional, so readers must
 * handle missing lists as well as empty ones.
 */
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

/**
 * Refers to a category by id alone; the category name appears only on the response side, in
 * ResponseCreatorCategory.
 */
export const RequestCreatorCategory = record('RequestCreatorCategory', {
  categoryId: optional(text),
})

/**
 * Holds the link to a job, not the job's own data. Nothing in the schema limits isMain to one
 * entry in a list, so two entries marked true would still fit the shape.
 */
export const RequestCreatorJob = record('RequestCreatorJob', {
  isMain: optional(bool),
  jobId: optional(text),
})

export const RequestCreatorLocalization = record('RequestCreatorLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const RequestCreatorSearchTag = record('RequestCreatorSearchTag', {
  tagName: optional(text),
})

export const RequestCreatorTag = record('RequestCreatorTag', {
  tagName: optional(text),
})

/**
 * name is required even for a partial update, so a caller changing only a link must send the
 * current name too. This body accepts creatorLocalizations, which the create body doesn't have.
 */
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

/**
 * Matches the patch body except that it has no creatorLocalizations; localized names therefore
 * can't be part of the create request and need the update body.
 */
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

/**
 * Gives back only the id, unlike ResponseCreatorCategory, so a caller wanting the name after a
 * save must already have it or read the detail.
 */
export const ResponseCreatorCategoryUpsert = record('ResponseCreatorCategoryUpsert', {
  categoryId: optional(text),
})

export const ResponseCreatorJobUpsert = record('ResponseCreatorJobUpsert', {
  isMain: optional(bool),
  jobId: optional(text),
})

/**
 * Mirrors the create body's lists and so carries no creatorLocalizations. Categories and jobs use
 * the id-only upsert records, while both tag lists reuse the records from the detail response.
 */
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

/**
 * Has the fields of ResponseCreatorAdminRegist plus creatorLocalizations. The two are declared
 * separately, so a field common to both has to be added twice.
 */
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

export const ResponseCreatorCategoryLocalization = record('ResponseCreatorCategoryLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

/**
 * Expresses the category hierarchy through parentCategoryId instead of nesting children, which
 * leaves a reader to rebuild any tree from the flat list.
 */
export const ResponseCreatorCategoryAdmin = record('ResponseCreatorCategoryAdmin', {
  creatorCategoryLocalizations: optional(list(ResponseCreatorCategoryLocalization)),
  id: optional(text),
  name: optional(text),
  parentCategoryId: optional(text),
})

export const ResponseCreatorCategoriesAdminGetResponseBody = record(
  'ResponseCreatorCategoriesAdminGetResponseBody',
  {
    categories: optional(list(ResponseCreatorCategoryAdmin)),
  },
)

export const ResponseCreatorCategoryAdminDeleteResponseBody = record(
  'ResponseCreatorCategoryAdminDeleteResponseBody',
  {
    id: optional(text),
  },
)

/**
 * Repeats the four fields of ResponseCreatorCategoryAdmin at the top level of the body instead of
 * embedding that record, so the two must be kept in step by hand.
 */
export const ResponseCreatorCategoryAdminPostResponseBody = record(
  'ResponseCreatorCategoryAdminPostResponseBody',
  {
    creatorCategoryLocalizations: optional(list(ResponseCreatorCategoryLocalization)),
    id: optional(text),
    name: optional(text),
    parentCategoryId: optional(text),
  },
)

/**
 * Each entry names its own category, so one patch list can cover several: two categories in two
 * languages make four entries.
 */
export const RequestCreatorCategoryLocalization = record('RequestCreatorCategoryLocalization', {
  creatorCategoryID: optional(text),
  languageCode: optional(text),
  localizedName: optional(text),
})

export const RequestCreatorCategoryLocalizationsPatchRequestBody = record(
  'RequestCreatorCategoryLocalizationsPatchRequestBody',
  {
    localizations: optional(list(RequestCreatorCategoryLocalization)),
  },
)

export const ResponseCreatorJobDeleteResponseBody = record('ResponseCreatorJobDeleteResponseBody', {
  id: optional(text),
})

/**
 * Works like the category version: creatorJobID sits in every entry, not once on the enclosing
 * body. The response counterpart has no such id because it is nested inside its job.
 */
export const RequestCreatorJobLocalization = record('RequestCreatorJobLocalization', {
  creatorJobID: optional(text),
  languageCode: optional(text),
  localizedName: optional(text),
})

export const ResponseCreatorJobLocalization = record('ResponseCreatorJobLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const RequestCreatorJobLocalizationPatchRequestBody = record(
  'RequestCreatorJobLocalizationPatchRequestBody',
  {
    localizations: optional(list(RequestCreatorJobLocalization)),
  },
)

/**
 * Both names are required here, though the matching response declares them optional.
 */
export const RequestCreatorJobPostRequestBody = record('RequestCreatorJobPostRequestBody', {
  englishName: text,
  name: text,
})

export const ResponseCreatorJobPostResponseBody = record('ResponseCreatorJobPostResponseBody', {
  englishName: optional(text),
  id: optional(text),
  jobLocalizations: optional(list(ResponseCreatorJobLocalization)),
  name: optional(text),
})

/**
 * Has the same four fields as ResponseCreatorJobPostResponseBody; a change to how a job is
 * represented normally concerns both.
 */
export const ResponseJob = record('ResponseJob', {
  englishName: optional(text),
  id: optional(text),
  jobLocalizations: optional(list(ResponseCreatorJobLocalization)),
  name: optional(text),
})

export const ResponseCreatorJobsGetResponseBody = record('ResponseCreatorJobsGetResponseBody', {
  jobs: optional(list(ResponseJob)),
})

export const ResponseCreatorsAdminGetResponseBody = record('ResponseCreatorsAdminGetResponseBody', {
  count: optional(int),
  creators: optional(list(ResponseCreatorAdmin)),
})
