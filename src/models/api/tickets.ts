import { int, mapOf, optional, record } from '../record'

export const ResponseSeasonTicket = record('ResponseSeasonTicket', {
  availableCounts: optional(int),
  recoverySeconds: optional(int),
})

export const ResponseSeasonCommercialAvailability = record('ResponseSeasonCommercialAvailability', {
  availableCount: optional(int),
  maxCount: optional(int),
})

export const ResponseSeasonCommercialAvailabilitySummary = record(
  'ResponseSeasonCommercialAvailabilitySummary',
  {
    availableCountBySeason: optional(mapOf(int)),
    maxCount: optional(int),
  },
)
