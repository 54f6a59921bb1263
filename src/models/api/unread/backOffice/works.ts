import { bool, int, list, optional, record, text } from '../../../record'

export const ResponseWorkGeneratedLocalization = record('ResponseWorkGeneratedLocalization', {
  languageCode: optional(text),
  localizedThumbnailUrl: optional(text),
})

export const ResponseWorkLocalization = record('ResponseWorkLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const ResponseWorkAdmin = record('ResponseWorkAdmin', {
  displayCaptions: optional(list(text)),
  displayCountriesCaptions: optional(list(text)),
  id: optional(text),
  isCaptionDefault: optional(bool),
  isDeleted: optional(bool),
  isKorea19: optional(bool),
  isReleased: optional(bool),
  name: optional(text),
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  provider: optional(text),
  providerButtonLabel: optional(text),
  providerUrl: optional(text),
  publishedCountries: optional(list(text)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  thumbnailUrl: optional(text),
  workGeneratedLocalizations: optional(list(ResponseWorkGeneratedLocalization)),
  workLocalizations: optional(list(ResponseWorkLocalization)),
})

export const ResponseWorkAdminDeleteResponseBody = record('ResponseWorkAdminDeleteResponseBody', {
  id: optional(text),
})

export const RequestWorkLocalization = record('RequestWorkLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})

export const RequestWorkAdminPatchRequestBody = record('RequestWorkAdminPatchRequestBody', {
  displayCaptions: optional(list(text)),
  displayCountriesCaptions: optional(list(text)),
  isCaptionDefault: optional(bool),
  isKorea19: optional(bool),
  isReleased: optional(bool),
  name: text,
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  provider: optional(text),
  providerButtonLabel: optional(text),
  providerUrl: optional(text),
  publishedCountries: optional(list(text)),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
  removeImageKeys: optional(list(text)),
  workLocalizations: optional(list(RequestWorkLocalization)),
})

export const ResponseWorkAdminPatchResponseBody = record('ResponseWorkAdminPatchResponseBody', {
  id: optional(text),
  isCaptionDefault: optional(bool),
  isDeleted: optional(bool),
  isKorea19: optional(bool),
  isReleased: optional(bool),
  name: optional(text),
  provider: optional(text),
  providerButtonLabel: optional(text),
  providerUrl: optional(text),
  thumbnailUrl: optional(text),
  workGeneratedLocalizations: optional(list(ResponseWorkGeneratedLocalization)),
})

export const RequestWorkAdminPostRequestBody = record('RequestWorkAdminPostRequestBody', {
  isCaptionDefault: optional(bool),
  isKorea19: optional(bool),
  isReleased: bool,
  name: text,
  newStatusEndAt: optional(text),
  newStatusStartAt: optional(text),
  provider: optional(text),
  providerButtonLabel: optional(text),
  providerUrl: optional(text),
  releaseAt: optional(text),
  releaseEndAt: optional(text),
})

export const ResponseWorkAdminPostResponseBody = record('ResponseWorkAdminPostResponseBody', {
  id: optional(text),
  isDeleted: optional(bool),
  isReleased: optional(bool),
  name: optional(text),
  thumbnailUrl: optional(text),
})

export const ResponseWorksAdminGetResponseBody = record('ResponseWorksAdminGetResponseBody', {
  count: optional(int),
  works: optional(list(ResponseWorkAdmin)),
})
