import { int, key, list, record, text } from '../../models/record'
import type { SeasonSearchRanking } from '../../models/seasonRankings'
import type { TopicRanking } from '../../models/topics'
import { dataSource } from '../dataSource'
import { graphql } from '../graphql'

export const SeasonRemoteDataSource = dataSource('SeasonRemoteDataSource', {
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

export function rankingFromSearchRanking({ name, ...ranking }: SeasonSearchRanking): TopicRanking {
  return { ...ranking, seasonName: name }
}
