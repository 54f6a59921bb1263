import {
  bool,
  enumeration,
  instant,
  int,
  list,
  optional,
  record,
  text,
  type RecordOf,
} from '../record'

export const ResponseEpisodeV2MasterResponse = record('ResponseEpisodeV2MasterResponse', {
  digestVideoUrl: text,
  id: text,
  isFree: bool,
  isPortrait: bool,
  isPortraitVideo: bool,
  loadingImageUrl: text,
  name: text,
  number: int,
  price: int,
  releaseAt: instant,
  seasonId: text,
  seasonName: text,
  thumbnailUrl: text,
  videoLength: int,
  videoUrl: text,
  workId: text,
  workName: text,
  workProvider: text,
})
export type ResponseEpisodeV2MasterResponse = RecordOf<typeof ResponseEpisodeV2MasterResponse>

export const ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum = enumeration(
  'ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum',
  ['FREE', 'SUBSCRIBED', 'PURCHASED', 'WAIT_FREE', 'COMMERCIAL_FREE', 'FREE_PROMO'],
)
export type ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum = RecordOf<
  typeof ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum
>

export const ResponseEpisodeV2PlaybackUserState = record('ResponseEpisodeV2PlaybackUserState', {
  isCommercialFreeTicketAvailable: bool,
  isWaitFreeTicketAvailable: bool,
})
export type ResponseEpisodeV2PlaybackUserState = RecordOf<typeof ResponseEpisodeV2PlaybackUserState>

export const ResponseEpisodeV2PlaybackResponse = record('ResponseEpisodeV2PlaybackResponse', {
  expiresAt: instant,
  playabilityReason: ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum,
  userState: optional(ResponseEpisodeV2PlaybackUserState),
  videoUrl: text,
})
export type ResponseEpisodeV2PlaybackResponse = RecordOf<typeof ResponseEpisodeV2PlaybackResponse>

export const ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum = enumeration(
  'ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum',
  ['REQUIRES_PURCHASE'],
)
export type ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum = RecordOf<
  typeof ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum
>

export const ResponseEpisodeV2PlaybackPaymentRequiredResponse = record(
  'ResponseEpisodeV2PlaybackPaymentRequiredResponse',
  {
    error: ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum,
    message: text,
    userState: ResponseEpisodeV2PlaybackUserState,
  },
)
export type ResponseEpisodeV2PlaybackPaymentRequiredResponse = RecordOf<
  typeof ResponseEpisodeV2PlaybackPaymentRequiredResponse
>

export const ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum = enumeration(
  'ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum',
  ['NOT_RELEASED_YET'],
)
export type ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum = RecordOf<
  typeof ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum
>

export const ResponseEpisodeV2PlaybackNotReleasedResponse = record(
  'ResponseEpisodeV2PlaybackNotReleasedResponse',
  {
    error: ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum,
    message: text,
  },
)
export type ResponseEpisodeV2PlaybackNotReleasedResponse = RecordOf<
  typeof ResponseEpisodeV2PlaybackNotReleasedResponse
>

export const ResponseEpisodeV2NextResponse = record('ResponseEpisodeV2NextResponse', {
  id: text,
})
export type ResponseEpisodeV2NextResponse = RecordOf<typeof ResponseEpisodeV2NextResponse>

export const ResponseEpisodeV2CaptionLocalization = record('ResponseEpisodeV2CaptionLocalization', {
  displayText: text,
  languageCode: text,
  url: text,
})
export type ResponseEpisodeV2CaptionLocalization = RecordOf<
  typeof ResponseEpisodeV2CaptionLocalization
>

export const ResponseEpisodeV2CaptionsResponse = record('ResponseEpisodeV2CaptionsResponse', {
  captionId: optional(text),
  expiresAt: optional(instant),
  localizations: list(ResponseEpisodeV2CaptionLocalization),
})
export type ResponseEpisodeV2CaptionsResponse = RecordOf<typeof ResponseEpisodeV2CaptionsResponse>

export const ResponseEpisodeV2DefaultCaptionResponse = record(
  'ResponseEpisodeV2DefaultCaptionResponse',
  {
    caption: optional(ResponseEpisodeV2CaptionLocalization),
    isDefaultOn: bool,
  },
)
export type ResponseEpisodeV2DefaultCaptionResponse = RecordOf<
  typeof ResponseEpisodeV2DefaultCaptionResponse
>

export const ResponseEpisodeV2ErrorResponseErrorEnum = enumeration(
  'ResponseEpisodeV2ErrorResponseErrorEnum',
  ['EPISODE_NOT_FOUND', 'NO_NEXT_EPISODE_IN_SEASON'],
)
export type ResponseEpisodeV2ErrorResponseErrorEnum = RecordOf<
  typeof ResponseEpisodeV2ErrorResponseErrorEnum
>

export const ResponseEpisodeV2ErrorResponse = record('ResponseEpisodeV2ErrorResponse', {
  error: ResponseEpisodeV2ErrorResponseErrorEnum,
  message: text,
})
export type ResponseEpisodeV2ErrorResponse = RecordOf<typeof ResponseEpisodeV2ErrorResponse>
