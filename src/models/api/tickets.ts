import { int, key, mapOf, optional, record, text, type RecordOf } from '../record'

export const ResponseSeasonTicket = record('ResponseSeasonTicket', {
  availableCounts: optional(int),
  recoverySeconds: optional(int),
})
export type ResponseSeasonTicket = RecordOf<typeof ResponseSeasonTicket>

export const ResponseSeasonCommercialAvailability = record('ResponseSeasonCommercialAvailability', {
  availableCount: optional(int),
  maxCount: optional(int),
})
export type ResponseSeasonCommercialAvailability = RecordOf<
  typeof ResponseSeasonCommercialAvailability
>

export const ResponseSeasonCommercialAvailabilitySummary = record(
  'ResponseSeasonCommercialAvailabilitySummary',
  {
    availableCountBySeason: optional(mapOf(int)),
    maxCount: optional(int),
  },
)
export type ResponseSeasonCommercialAvailabilitySummary = RecordOf<
  typeof ResponseSeasonCommercialAvailabilitySummary
>

export const ResponseUseTicketResponseBody = record('ResponseUseTicketResponseBody', {
  videoUrl: key('video_url', optional(text)),
})
export type ResponseUseTicketResponseBody = RecordOf<typeof ResponseUseTicketResponseBody>

export const ResponseUseCommercialResponseBody = record('ResponseUseCommercialResponseBody', {
  videoUrl: key('video_url', optional(text)),
})
export type ResponseUseCommercialResponseBody = RecordOf<typeof ResponseUseCommercialResponseBody>
