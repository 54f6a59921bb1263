import { bool, enumeration, list, optional, record, text } from '../../../record'
import { ResponsePaginationMeta } from './pagination'

export const RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum = enumeration(
  'RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum',
  ['ja', 'en', 'zh', 'ko', 'id', 'th', 'vi', 'ms', 'hi', 'es', 'tl'],
)

export const RequestCaptionLocalizationCreateRequestBody = record(
  'RequestCaptionLocalizationCreateRequestBody',
  {
    languageCode: RequestCaptionLocalizationCreateRequestBodyLanguageCodeEnum,
  },
)

export const RequestCaptionAdminCreateRequestBody = record('RequestCaptionAdminCreateRequestBody', {
  captionLocalizations: list(RequestCaptionLocalizationCreateRequestBody),
  name: text,
})

export const ResponseCaptionLocalizationAdmin = record('ResponseCaptionLocalizationAdmin', {
  id: text,
  languageCode: text,
  url: text,
})

export const ResponseCaptionResponseBody = record('ResponseCaptionResponseBody', {
  captionLocalizations: list(ResponseCaptionLocalizationAdmin),
  id: text,
  name: text,
})

export const ResponseCaptionAdminListResponseBody = record('ResponseCaptionAdminListResponseBody', {
  captions: list(ResponseCaptionResponseBody),
  pagination: ResponsePaginationMeta,
})

export const RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum = enumeration(
  'RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum',
  ['ja', 'en', 'zh', 'ko', 'id', 'th', 'vi', 'ms', 'hi', 'es', 'tl'],
)

export const RequestCaptionLocalizationUpdateRequestBody = record(
  'RequestCaptionLocalizationUpdateRequestBody',
  {
    id: optional(text),
    languageCode: RequestCaptionLocalizationUpdateRequestBodyLanguageCodeEnum,
  },
)

export const RequestCaptionAdminUpdateRequestBody = record('RequestCaptionAdminUpdateRequestBody', {
  captionLocalizations: list(RequestCaptionLocalizationUpdateRequestBody),
  name: text,
})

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

export const ResponseCaptionDetailResponseBody = record('ResponseCaptionDetailResponseBody', {
  captionLocalizations: list(ResponseCaptionLocalizationAdmin),
  episodes: list(ResponseEpisodeBasicInfo),
  id: text,
  name: text,
})
