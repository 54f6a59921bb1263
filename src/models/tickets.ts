import { int, mapOf, optional, record, type RecordOf } from './record'

/** The tickets by which a season's episodes open to those who wait. */
export const SeasonTicket = record('SeasonTicket', { availableCounts: int, recoverySeconds: int })
export type SeasonTicket = RecordOf<typeof SeasonTicket>

/** How many advertisements may still open an episode today. */
export const SeasonCommercialFreeCounts = record('SeasonCommercialFreeCounts', {
  /** By season id; a season that is missing opens none this way. */
  countsBySeason: mapOf(int),
  /** What a season grants a day. */
  maxCount: optional(int),
})
export type SeasonCommercialFreeCounts = RecordOf<typeof SeasonCommercialFreeCounts>
