import { record, text, type RecordOf } from './record'

/** A season in a plain list, such as what a search has found. */
export const SeasonSummary = record('SeasonSummary', {
  seasonId: text,
  workId: text,
  seasonName: text,
  thumbnailUrl: text,
})
export type SeasonSummary = RecordOf<typeof SeasonSummary>
