import { int, mapOf, optional, record, type RecordOf } from '../record'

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
