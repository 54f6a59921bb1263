/*
 * Reads the genres that have a ranking and the ranking of a chosen genre, both over GraphQL. The
 * requests unwrap the outer field of the reply, so callers get the bare list. A caller would take
 * a `genreName` from the first source and pass it to the second together with a period.
 */
import type { App } from '../../core/app'
import { SeasonRankingPeriodType } from '../../models/bestRanking'
import { int, list, record, text } from '../../models/record'
import { SeasonGenre, SeasonRankingByGenre } from '../../models/seasonRankings'
import { dataSource } from '../dataSource'
import { graphql } from '../graphql'

export const SeasonGenreMastersRemoteDataSource = dataSource('SeasonGenreMastersRemoteDataSource', {
  /** The genres that have a ranking, in no order. */
  getSeasonGenreMasters: graphql({
    document: /* GraphQL */ `
      query GetSeasonGenreMasters {
        seasonGenreMasters {
          genreName
          displayName
          displayOrder
          __typename
        }
        __typename
      }
    `,
    answer: record({ seasonGenreMasters: list(SeasonGenre) }),
    // `displayOrder` is asked for but not applied here: the list keeps the order of the reply.
    result: ({ seasonGenreMasters }) => seasonGenreMasters,
  }),
})

/**
 * GraphQL sends back just the fields that the document names. A field added to
 * `SeasonRankingByGenre` must therefore be added to this query as well, or it will be missing from
 * the reply.
 */
const getRankings = graphql({
  document: /* GraphQL */ `
    query GetSeasonRankingsByGenre($input: [SeasonRankingsByGenreInput!]!) {
      seasonRankingsByGenre(input: $input) {
        genreName
        periodType
        seasonRankings {
          rank
          previousRank
          seasonRankingComment
          season {
            id
            workId
            number
            name
            landscapeThumbnailUrl
            seasonFavoriteCount
            __typename
          }
          __typename
        }
        __typename
      }
      __typename
    }
  `,
  variables: {
    input: list(record({ periodType: SeasonRankingPeriodType, genreName: text, limit: int })),
  },
  answer: record({ seasonRankingsByGenre: list(SeasonRankingByGenre) }),
  result: ({ seasonRankingsByGenre }) => seasonRankingsByGenre,
})

export const SeasonRankingsByGenreRemoteDataSource = dataSource(
  'SeasonRankingsByGenreRemoteDataSource',
  {
    /** The ranking of one genre; empty when the back end has none. */
    async getSeasonRankingsByGenre(
      app: App,
      ranking: { genreName: string; periodType: SeasonRankingPeriodType },
    ): Promise<readonly SeasonRankingByGenre[]> {
      // The query takes a list of inputs, so the one genre is wrapped in a list of one, and the
      // result is a list as well. `limit` follows the spread, so the 15 holds even if `ranking`
      // should carry a limit of its own.
      return getRankings(app, { input: [{ ...ranking, limit: 15 }] })
    },
  },
)
