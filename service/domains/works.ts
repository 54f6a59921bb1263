import { genres } from '../catalogue/genres'
import { ranking } from '../catalogue/rankings'
import type { Season, Work } from '../catalogue/types'
import type { Domain } from '../domain'
import { type BestRanking, bestRankings, inLanguage, mainSeason } from '../library'
import { badInput } from '../refusal'

/** What GraphQL says of works and seasons, for every domain that answers with one. */
export const works = (): Domain => ({
  schema: /* GraphQL */ `
    enum PeriodType {
      DAY
      ALL
    }
    type BestRanking {
      seasonId: String!
      genreName: String!
      genreDisplayName: String
      periodType: PeriodType!
      rank: Int!
    }
    type Season {
      id: ID!
      workId: ID!
      number: Int!
      name: String!
      landscapeThumbnailUrl: String!
      episodeCount: Int!
      seasonFavoriteCount: Int!
      bestRanking: BestRanking
    }
    type Work {
      id: ID!
      name: String!
      thumbnailUrl: String!
      mainSeasonID: ID!
      isKorea19: Boolean!
      seasons(includeMaking: Boolean = false): [Season!]!
      bestSeasonRanking: BestRanking
    }
    enum SeasonRankingType {
      SEASON_VIEWING_RANKING
    }
    input SeasonRankingInput {
      type: SeasonRankingType!
      limit: Int!
    }
    type SeasonRanking {
      workId: ID!
      rank: Int!
      season: Season!
    }
    type SeasonSearchRanking {
      rank: Int!
      season: Season!
    }
    extend type Query {
      seasonRankings(input: SeasonRankingInput!): [SeasonRanking!]!
      seasonSearchRanking: [SeasonSearchRanking!]!
    }
  `,
  resolvers: {
    BestRanking: {
      genreName: ({ genre }: BestRanking) => genre,
      genreDisplayName: ({ genre }: BestRanking, _, { language }) =>
        inLanguage(genres.find(({ name }) => name === genre)!.label, language),
      periodType: ({ period }: BestRanking) => period,
    },
    Season: {
      name: ({ name }: Season, _, { language }) => inLanguage(name, language),
      landscapeThumbnailUrl: ({ poster }: Season, _, { media }) => media(poster),
      episodeCount: ({ episodes }: Season) => episodes.length,
      seasonFavoriteCount: ({ favourites }: Season) => favourites,
      bestRanking: ({ id }: Season) => bestRankings.get(id),
    },
    Work: {
      name: ({ name }: Work, _, { language }) => inLanguage(name, language),
      thumbnailUrl: (work: Work, _, { media }) => media(mainSeason(work).poster),
      mainSeasonID: (work: Work) => mainSeason(work).id,
      isKorea19: () => false,
      seasons: ({ seasons }: Work, { includeMaking }: { includeMaking: boolean }) =>
        includeMaking ? seasons : seasons.filter(({ type }) => type === 'MAIN'),
      bestSeasonRanking: (work: Work) => bestSeasonRanking(work),
    },
    Query: {
      seasonRankings(_: unknown, { input: { limit } }: { input: { limit: number } }) {
        if (limit < 1) throw badInput('limit must be positive')
        return today
          .slice(0, limit)
          .map(({ rank, season }) => ({ rank, season, workId: season.workId }))
      },
      seasonSearchRanking: () => searchRanking,
    },
  },
})

const today = ranking('all_genre', 'day')

/** What viewers look for is what gained most since yesterday. */
const searchRanking = today
  .map(({ season }) => season)
  .toSorted((a, b) => growth(b) - growth(a))
  .slice(0, 10)
  .map((season, index) => ({ rank: index + 1, season }))

function growth({ views }: Season) {
  return views.day / views.dayBefore
}

function bestSeasonRanking(work: Work): BestRanking | undefined {
  return work.seasons
    .flatMap(({ id }) => bestRankings.get(id) ?? [])
    .toSorted((a, b) => a.rank - b.rank)[0]
}
