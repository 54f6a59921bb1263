import { bool, enumeration, instant, list, optional, record, text } from '../record'

export const ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum = enumeration(
  'ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum',
  ['FREE', 'SUBSCRIBED', 'PURCHASED', 'WAIT_FREE', 'COMMERCIAL_FREE', 'FREE_PROMO'],
)

export const ResponseEpisodeV2PlaybackUserState = record('ResponseEpisodeV2PlaybackUserState', {
  isCommercialFreeTicketAvailable: bool,
  isWaitFreeTicketAvailable: bool,
})

export const ResponseEpisodeV2PlaybackResponse = record('ResponseEpisodeV2PlaybackResponse', {
  expiresAt: instant,
  playabilityReason: ResponseEpisodeV2PlaybackResponsePlayabilityReasonEnum,
  userState: optional(ResponseEpisodeV2PlaybackUserState),
  videoUrl: text,
})

export const ResponseEpisodeV2NextResponse = record('ResponseEpisodeV2NextResponse', {
  id: text,
})

export const ResponseEpisodeV2CaptionLocalization = record('ResponseEpisodeV2CaptionLocalization', {
  displayText: text,
  languageCode: text,
  url: text,
})

export const ResponseEpisodeV2CaptionsResponse = record('ResponseEpisodeV2CaptionsResponse', {
  captionId: optional(text),
  expiresAt: optional(instant),
  localizations: list(ResponseEpisodeV2CaptionLocalization),
})

export const ResponseEpisodeV2DefaultCaptionResponse = record(
  'ResponseEpisodeV2DefaultCaptionResponse',
  {
    caption: optional(ResponseEpisodeV2CaptionLocalization),
    isDefaultOn: bool,
  },
)
