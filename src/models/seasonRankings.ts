import { SeasonRankingPeriodType } from './bestRanking'
import { int, list, optional, record, text, type RecordOf } from './record'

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

/** A genre that has a ranking; "all_genre" is the one over all of them. */
export const SeasonGenre = record('SeasonGenre', {
  genreName: text,
  displayName: text,
  displayOrder: int,
})
export type SeasonGenre = RecordOf<typeof SeasonGenre>

/** A season's place in the ranking of a genre. */
export const SeasonRanking = record('SeasonRanking', {
  rank: int,
  /** Absent for a season that is new in the ranking. */
  previousRank: optional(int),
  seasonRankingComment: optional(text),
  season: record('Season', {
    id: text,
    workId: text,
    number: int,
    name: text,
    landscapeThumbnailUrl: text,
    seasonFavoriteCount: int,
  }),
})
export type SeasonRanking = RecordOf<typeof SeasonRanking>

export const SeasonRankingByGenre = record('SeasonRankingByGenre', {
  genreName: text,
  periodType: SeasonRankingPeriodType,
  seasonRankings: list(SeasonRanking),
})
export type SeasonRankingByGenre = RecordOf<typeof SeasonRankingByGenre>
