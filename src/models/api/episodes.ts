import { bool, enumeration, instant, list, optional, record, text, type RecordOf } from '../record'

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
