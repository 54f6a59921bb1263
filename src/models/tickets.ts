import { int, record, type RecordOf } from './record'

/** The tickets by which a season's episodes open to those who wait. */
export const SeasonTicket = record('SeasonTicket', { availableCounts: int, recoverySeconds: int })
export type SeasonTicket = RecordOf<typeof SeasonTicket>
