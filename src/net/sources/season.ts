/*
 * Adds and removes single favourites over REST and reads the most searched seasons over GraphQL.
 * The two changes return no data of their own to update a list with. The search ranking is
 * flattened, so that the rank stands beside the fields of its season, and
 * `rankingFromSearchRanking` then fits such an entry to the form that topics use.
 */
import { RequestFavoriteSeasonRequestBody } from '../../models/api/favourites'
import { int, key, list, record, text } from '../../models/record'
import type { SeasonSearchRanking } from '../../models/seasonRankings'
import type { TopicRanking } from '../../models/topics'
import { dataSource } from '../dataSource'
import { graphql } from '../graphql'
import { rest } from '../rest'

export const SeasonRemoteDataSource = dataSource('SeasonRemoteDataSource', {
  addFavorite: rest({
    method: 'POST',
    path: '/v1/favorite-seasons',
    body: RequestFavoriteSeasonRequestBody,
  }),

  deleteFavorite: rest({ method: 'DELETE', path: '/v1/favorite-seasons/seasons/{seasonId}' }),

  /** The seasons that viewers look for most, the first rank first. */
  getSeasonSearchRankings: graphql({
    document: /* GraphQL */ `
      query GetSeasonSearchRanking {
        seasonSearchRanking {
          rank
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
    `,
    answer: record({
      seasonSearchRanking: list(
        record({
          rank: int,
          season: record({
            id: text,
            workId: text,
            number: int,
            name: text,
            thumbnailUrl: key('landscapeThumbnailUrl', text),
            seasonFavoriteCount: int,
          }),
        }),
      ),
    }),
    // `id` and `number` are taken out before the spread, so they appear just under their longer
    // names. The list is sorted here and doesn't rely on the order of the reply: ranks 3, 1, 2
    // come out as 1, 2, 3.
    result: ({ seasonSearchRanking }) =>
      seasonSearchRanking
        .map(({ rank, season: { id, number, ...season } }): SeasonSearchRanking => ({
          ...season,
          rank,
          seasonId: id,
          seasonNumber: number,
        }))
        .toSorted((a, b) => a.rank - b.rank),
  }),
})

/**
 * The two forms differ in the name of one key; rank, ids and the other fields are carried over as
 * they are.
 */
export function rankingFromSearchRanking({ name, ...ranking }: SeasonSearchRanking): TopicRanking {
  return { ...ranking, seasonName: name }
}
