import { bool, int, list, optional, record, text, type RecordOf } from '../../../record'

export const ResponseWorkGeneratedLocalization = record('ResponseWorkGeneratedLocalization', {
  languageCode: optional(text),
  localizedThumbnailUrl: optional(text),
})
export type ResponseWorkGeneratedLocalization = RecordOf<typeof ResponseWorkGeneratedLocalization>

export const ResponseWorkLocalization = record('ResponseWorkLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type ResponseWorkLocalization = RecordOf<typeof ResponseWorkLocalization>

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
export type ResponseWorkAdmin = RecordOf<typeof ResponseWorkAdmin>

export const ResponseWorkAdminDeleteResponseBody = record('ResponseWorkAdminDeleteResponseBody', {
  id: optional(text),
})
export type ResponseWorkAdminDeleteResponseBody = RecordOf<
  typeof ResponseWorkAdminDeleteResponseBody
>

export const RequestWorkLocalization = record('RequestWorkLocalization', {
  languageCode: optional(text),
  localizedName: optional(text),
})
export type RequestWorkLocalization = RecordOf<typeof RequestWorkLocalization>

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
export type RequestWorkAdminPatchRequestBody = RecordOf<typeof RequestWorkAdminPatchRequestBody>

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
export type ResponseWorkAdminPatchResponseBody = RecordOf<typeof ResponseWorkAdminPatchResponseBody>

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
export type RequestWorkAdminPostRequestBody = RecordOf<typeof RequestWorkAdminPostRequestBody>

export const ResponseWorkAdminPostResponseBody = record('ResponseWorkAdminPostResponseBody', {
  id: optional(text),
  isDeleted: optional(bool),
  isReleased: optional(bool),
  name: optional(text),
  thumbnailUrl: optional(text),
})
export type ResponseWorkAdminPostResponseBody = RecordOf<typeof ResponseWorkAdminPostResponseBody>

export const ResponseWorksAdminGetResponseBody = record('ResponseWorksAdminGetResponseBody', {
  count: optional(int),
  works: optional(list(ResponseWorkAdmin)),
})
export type ResponseWorksAdminGetResponseBody = RecordOf<typeof ResponseWorksAdminGetResponseBody>
