import { int, record, text, type RecordOf } from './record'

/** A season's place among those that viewers look for. */
export const SeasonSearchRanking = record('SeasonSearchRanking', {
  rank: int,
  workId: text,
  seasonId: text,
  seasonNumber: int,
  name: text,
  thumbnailUrl: text,
  seasonFavoriteCount: int,
})
export type SeasonSearchRanking = RecordOf<typeof SeasonSearchRanking>
