import { list, optional, record, text, type RecordOf } from '../../../record'

export const ResponseCategoryLocalization = record('ResponseCategoryLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type ResponseCategoryLocalization = RecordOf<typeof ResponseCategoryLocalization>

export const ResponseCategoryAdmin = record('ResponseCategoryAdmin', {
  categoryLocalizations: optional(list(ResponseCategoryLocalization)),
  id: optional(text),
  name: optional(text),
  parentCategoryId: optional(text),
})
export type ResponseCategoryAdmin = RecordOf<typeof ResponseCategoryAdmin>

export const ResponseCategoriesAdminGetResponseBody = record(
  'ResponseCategoriesAdminGetResponseBody',
  {
    categories: optional(list(ResponseCategoryAdmin)),
  },
)
export type ResponseCategoriesAdminGetResponseBody = RecordOf<
  typeof ResponseCategoriesAdminGetResponseBody
>

export const ResponseCategoryAdminDeleteResponseBody = record(
  'ResponseCategoryAdminDeleteResponseBody',
  {
    id: optional(text),
  },
)
export type ResponseCategoryAdminDeleteResponseBody = RecordOf<
  typeof ResponseCategoryAdminDeleteResponseBody
>

export const RequestCategoryAdminPostRequestBody = record('RequestCategoryAdminPostRequestBody', {
  name: text,
  parentCategoryId: optional(text),
})
export type RequestCategoryAdminPostRequestBody = RecordOf<
  typeof RequestCategoryAdminPostRequestBody
>

export const ResponseCategoryAdminPostResponseBody = record(
  'ResponseCategoryAdminPostResponseBody',
  {
    categoryLocalizations: optional(list(ResponseCategoryLocalization)),
    id: optional(text),
    name: optional(text),
    parentCategoryId: optional(text),
  },
)
export type ResponseCategoryAdminPostResponseBody = RecordOf<
  typeof ResponseCategoryAdminPostResponseBody
>

export const RequestCategoryLocalization = record('RequestCategoryLocalization', {
  categoryID: optional(text),
  languageCode: optional(text),
  localizedName: optional(text),
})
export type RequestCategoryLocalization = RecordOf<typeof RequestCategoryLocalization>

export const RequestCategoryLocalizationsPatchRequestBody = record(
  'RequestCategoryLocalizationsPatchRequestBody',
  {
    localizations: optional(list(RequestCategoryLocalization)),
  },
)
export type RequestCategoryLocalizationsPatchRequestBody = RecordOf<
  typeof RequestCategoryLocalizationsPatchRequestBody
>
