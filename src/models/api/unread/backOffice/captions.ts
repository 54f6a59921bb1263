import { bool, enumeration, list, optional, record, text, type RecordOf } from '../../../record'
import { ResponsePaginationMeta } from './pagination'

export const RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum = enumeration(
  'RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum',
  ['ja', 'en', 'zh', 'ko', 'id', 'th', 'vi', 'ms', 'hi', 'es', 'tl'],
)
export type RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum = RecordOf<
  typeof RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum
>

export const RequestCaptionLocalizationCreateRequestBody = record(
  'RequestCaptionLocalizationCreateRequestBody',
  {
    languageCode: RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum,
  },
)
export type RequestCaptionLocalizationCreateRequestBody = RecordOf<
  typeof RequestCaptionLocalizationCreateRequestBody
>

export const RequestCaptionAdminCreateRequestBody = record('RequestCaptionAdminCreateRequestBody', {
  captionLocalizations: list(RequestCaptionLocalizationCreateRequestBody),
  name: text,
})
export type RequestCaptionAdminCreateRequestBody = RecordOf<
  typeof RequestCaptionAdminCreateRequestBody
>

export const ResponseCaptionLocalizationAdmin = record('ResponseCaptionLocalizationAdmin', {
  id: text,
  languageCode: text,
  url: text,
})
export type ResponseCaptionLocalizationAdmin = RecordOf<typeof ResponseCaptionLocalizationAdmin>

export const ResponseCaptionResponseBody = record('ResponseCaptionResponseBody', {
  captionLocalizations: list(ResponseCaptionLocalizationAdmin),
  id: text,
  name: text,
})
export type ResponseCaptionResponseBody = RecordOf<typeof ResponseCaptionResponseBody>

export const ResponseCaptionAdminListResponseBody = record('ResponseCaptionAdminListResponseBody', {
  captions: list(ResponseCaptionResponseBody),
  pagination: ResponsePaginationMeta,
})
export type ResponseCaptionAdminListResponseBody = RecordOf<
  typeof ResponseCaptionAdminListResponseBody
>

export const RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum = enumeration(
  'RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum',
  ['ja', 'en', 'zh', 'ko', 'id', 'th', 'vi', 'ms', 'hi', 'es', 'tl'],
)
export type RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum = RecordOf<
  typeof RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum
>

export const RequestCaptionLocalizationUpdateRequestBody = record(
  'RequestCaptionLocalizationUpdateRequestBody',
  {
    id: optional(text),
    languageCode: RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum,
  },
)
export type RequestCaptionLocalizationUpdateRequestBody = RecordOf<
  typeof RequestCaptionLocalizationUpdateRequestBody
>

export const RequestCaptionAdminUpdateRequestBody = record('RequestCaptionAdminUpdateRequestBody', {
  captionLocalizations: list(RequestCaptionLocalizationUpdateRequestBody),
  name: text,
})
export type RequestCaptionAdminUpdateRequestBody = RecordOf<
  typeof RequestCaptionAdminUpdateRequestBody
>

export const ResponseEpisodeBasicInfo = record('ResponseEpisodeBasicInfo', {
  id: text,
  isReleased: bool,
  name: text,
  releaseAt: text,
  releaseEndAt: optional(text),
  seasonId: text,
  thumbnailUrl: optional(text),
  workId: text,
})
export type ResponseEpisodeBasicInfo = RecordOf<typeof ResponseEpisodeBasicInfo>

export const ResponseCaptionDetailResponseBody = record('ResponseCaptionDetailResponseBody', {
  captionLocalizations: list(ResponseCaptionLocalizationAdmin),
  episodes: list(ResponseEpisodeBasicInfo),
  id: text,
  name: text,
})
export type ResponseCaptionDetailResponseBody = RecordOf<typeof ResponseCaptionDetailResponseBody>
