/*
 * Declares the GraphQL types for works, seasons and rankings, and resolves their fields straight
 * from catalogue objects. Other domains can return a plain Work, Season or BestRanking, and the
 * resolvers here translate names, build picture links and look up rankings for the fields asked
 * for. Fields without a resolver, such as id, are read from the object as they are.
 */
import { inLanguage, mainSeason } from '../catalogue/catalogue'
import { genres } from '../catalogue/genres'
import type { Season, Work } from '../catalogue/types'
import type { Backend, Domain } from '../domain'
import { type BestRanking, bestRankingOf } from '../rules/rankings'
import { favouriteOf } from './favourites'

/** What GraphQL says of works and seasons, for every domain that answers with one. */
export const works = ({ now }: Backend): Domain => ({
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
  `,
  resolvers: {
    BestRanking: {
      genreName: ({ genre }: BestRanking) => genre,
      // Each genre that a ranking names must be in the genres list, or this field fails.
      genreDisplayName: ({ genre }: BestRanking, _, { language }) =>
        inLanguage(genres.find(({ name }) => name === genre)!.label, language),
      // The enum is in capitals, so a period of "day" has to become DAY.
      periodType: ({ period }: BestRanking) => period.toUpperCase(),
    },
    Season: {
      name: ({ name }: Season, _, { language }) => inLanguage(name, language),
      landscapeThumbnailUrl: ({ poster }: Season, _, { media }) => media(poster),
      episodeCount: ({ episodes }: Season) => episodes.length,
      // The count comes from the viewer's favourites record, so this field needs the viewer
      // although it shows nothing personal by name.
      seasonFavoriteCount: (season: Season, _, { viewer }) =>
        favouriteOf(viewer(), season).seasonFavoriteCount,
      bestRanking: ({ id }: Season) => bestRankingOf(id, now()),
    },
    Work: {
      name: ({ name }: Work, _, { language }) => inLanguage(name, language),
      thumbnailUrl: (work: Work, _, { media }) => media(mainSeason(work).poster),
      mainSeasonID: (work: Work) => mainSeason(work).id,
      seasons: ({ seasons }: Work, { includeMaking }: { includeMaking: boolean }) =>
        includeMaking ? seasons : seasons.filter(({ type }) => type === 'MAIN'),
      bestSeasonRanking: (work: Work) => bestSeasonRanking(work, now()),
    },
  },
})

/**
 * The lowest rank wins: with seasons at 7, unranked and 3, the answer is the one at 3. Unranked
 * seasons drop out through the empty list. On a tie the earlier season stays first, and a work
 * without any ranking gives undefined, which becomes null.
 */
function bestSeasonRanking(work: Work, now: Date): BestRanking | undefined {
  return work.seasons
    .flatMap(({ id }) => bestRankingOf(id, now) ?? [])
    .toSorted((a, b) => a.rank - b.rank)[0]
}
