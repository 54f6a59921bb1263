/*
 * Answers GraphQL queries for rankings. The schema text declares the types, and the resolvers fill
 * them from ranking functions that take the current time, so nothing is stored here. Genres and
 * ranked seasons then pass through the field resolvers, which put labels and comments into the
 * caller's language.
 */
import { inLanguage } from '../catalogue/catalogue'
import { genres } from '../catalogue/genres'
import type { Genre, RankedSeason } from '../catalogue/types'
import type { Backend, Domain } from '../domain'
import { badInput } from '../refusal'
import { rankingOf, type RankingPeriod, searchRanking } from '../rules/rankings'

interface GenreRankingInput {
  readonly periodType: string
  readonly genreName: string
  readonly limit?: number | null
}

const searchRankingLength = 10

/** What is watched and looked for most. */
export const rankings = ({ now }: Backend): Domain => ({
  schema: /* GraphQL */ `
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
    type SeasonGenreMaster {
      genreName: String!
      displayName: String!
      displayOrder: Int!
    }
    input SeasonRankingsByGenreInput {
      periodType: PeriodType!
      genreName: String!
      limit: Int
    }
    type SeasonRankingByGenre {
      genreName: String!
      periodType: PeriodType!
      seasonRankings: [SeasonRankingInGenre!]!
    }
    type SeasonRankingInGenre {
      rank: Int!
      previousRank: Int
      seasonRankingComment: String
      season: Season!
    }
    extend type Query {
      seasonRankings(input: SeasonRankingInput!): [SeasonRanking!]!
      seasonSearchRanking: [SeasonSearchRanking!]!
      seasonGenreMasters: [SeasonGenreMaster!]!
      seasonRankingsByGenre(input: [SeasonRankingsByGenreInput!]!): [SeasonRankingByGenre!]!
    }
  `,
  resolvers: {
    SeasonGenreMaster: {
      genreName: ({ name }: Genre) => name,
      displayName: ({ label }: Genre, _, { language }) => inLanguage(label, language),
      displayOrder: ({ order }: Genre) => order,
    },
    SeasonRankingInGenre: {
      // The comment is optional: without one the field stays empty and no translation is
      // attempted.
      seasonRankingComment: ({ comment }: RankedSeason, _, { language }) =>
        comment && inLanguage(comment, language),
    },
    Query: {
      // The input's type is not read, because the enum has a single value. Each call gets the
      // day's ranking across all genres, cut to the limit.
      seasonRankings: (_: unknown, { input: { limit } }: { input: { limit: number } }) =>
        firstOf(rankingOf('all_genre', 'day', now()), limit).map(({ rank, season }) => ({
          rank,
          season,
          workId: season.workId,
        })),
      // Ranks come from the position in the list, so index 0 becomes rank 1 and the last possible
      // rank is 10.
      seasonSearchRanking: () =>
        searchRanking(now())
          .slice(0, searchRankingLength)
          .map((season, index) => ({ rank: index + 1, season })),
      seasonGenreMasters: () => genres,
      // Unknown genre names are dropped without an error, so the answer can be shorter than the
      // input. Of two requests for the same period and genre, the later one's limit counts, in the
      // earlier one's place: limits 3 and then 10 give one ranking of up to 10.
      seasonRankingsByGenre: (_: unknown, { input }: { input: readonly GenreRankingInput[] }) =>
        eachOnce(input)
          .filter(({ genreName }) => genres.some(({ name }) => name === genreName))
          .map(({ genreName, periodType, limit }) => {
            // The schema's period names differ from the rules' names in case only; the answer
            // repeats the period as it was asked.
            const all = rankingOf(genreName, periodType.toLowerCase() as RankingPeriod, now())
            return {
              genreName,
              periodType,
              seasonRankings: limit == null ? all : firstOf(all, limit),
            }
          }),
    },
  },
})

/** Who asks for the same ranking again and again gets it once. */
const eachOnce = (asked: readonly GenreRankingInput[]) => [
  ...new Map(asked.map((one) => [`${one.periodType} ${one.genreName}`, one])).values(),
]

/**
 * A limit of 0 or less is refused, while one beyond the end of the list just returns the whole
 * list.
 */
function firstOf<T>(list: readonly T[], limit: number): readonly T[] {
  if (limit < 1) throw badInput('limit must be positive')
  return list.slice(0, limit)
}
