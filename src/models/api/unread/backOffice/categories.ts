import { list, optional, record, text } from '../../../record'

export const ResponseCategoryLocalization = record('ResponseCategoryLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const ResponseCategoryAdmin = record('ResponseCategoryAdmin', {
  categoryLocalizations: optional(list(ResponseCategoryLocalization)),
  id: optional(text),
  name: optional(text),
  parentCategoryId: optional(text),
})

export const ResponseCategoriesAdminGetResponseBody = record(
  'ResponseCategoriesAdminGetResponseBody',
  {
    categories: optional(list(ResponseCategoryAdmin)),
  },
)

export const ResponseCategoryAdminDeleteResponseBody = record(
  'ResponseCategoryAdminDeleteResponseBody',
  {
    id: optional(text),
  },
)

export const RequestCategoryAdminPostRequestBody = record('RequestCategoryAdminPostRequestBody', {
  name: text,
  parentCategoryId: optional(text),
})

export const ResponseCategoryAdminPostResponseBody = record(
  'ResponseCategoryAdminPostResponseBody',
  {
    categoryLocalizations: optional(list(ResponseCategoryLocalization)),
    id: optional(text),
    name: optional(text),
    parentCategoryId: optional(text),
  },
)

export const RequestCategoryLocalization = record('RequestCategoryLocalization', {
  categoryID: optional(text),
  languageCode: optional(text),
  localizedName: optional(text),
})

export const RequestCategoryLocalizationsPatchRequestBody = record(
  'RequestCategoryLocalizationsPatchRequestBody',
  {
    localizations: optional(list(RequestCategoryLocalization)),
  },
)
