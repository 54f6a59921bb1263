import { enumeration, fallback, int, optional, record, text, type RecordOf } from './record'

export const SeasonRankingPeriodType = fallback(
  enumeration('SeasonRankingPeriodType', { day: 'DAY', all: 'ALL' }),
  'all',
)
export type SeasonRankingPeriodType = RecordOf<typeof SeasonRankingPeriodType>

/** The best place that a season holds in any ranking now. */
export const BestRanking = record('BestRanking', {
  /** Absent when the ranking comes with the season itself. */
  seasonId: optional(text),
  genreName: text,
  genreDisplayName: optional(text),
  periodType: SeasonRankingPeriodType,
  rank: int,
})
export type BestRanking = RecordOf<typeof BestRanking>

export const overallGenre = 'all_genre'

export type GenreRankingType =
  | 'allGenreTop'
  | 'otherGenreTop'
  | 'otherGenreSecondary'
  /** Not worth a badge. */
  | 'none'

export function genreRankingTypeOf(ranking: BestRanking | undefined): GenreRankingType {
  if (ranking?.genreDisplayName === undefined) return 'none'
  const { genreName, periodType, rank } = ranking
  const isOverall = genreName === overallGenre
  if (!isOverall && periodType !== 'all') return 'none'
  if (rank === 1) return isOverall ? 'allGenreTop' : 'otherGenreTop'
  return rank === 2 || rank === 3 ? 'otherGenreSecondary' : 'none'
}
