/*
 * Indexes the catalogue by id and picks what is shown of it: a text in the viewer's language, a
 * work's main season, a season's best rank. The maps are built once, when the module loads, and
 * are only read afterwards.
 */
import { genres } from './catalogue/genres'
import { ranking } from './catalogue/rankings'
import type { Episode, Language, LocalText, Season, Work } from './catalogue/types'
import { works } from './catalogue/works'

/** The catalogue by id. */
export const worksById: ReadonlyMap<string, Work> = new Map(works.map((work) => [work.id, work]))

export const seasonsById: ReadonlyMap<string, Season> = new Map(
  works.flatMap((work) => work.seasons.map((season) => [season.id, season])),
)

export const episodesById: ReadonlyMap<string, { episode: Episode; season: Season; work: Work }> =
  new Map(
    works.flatMap((work) =>
      work.seasons.flatMap((season) =>
        season.episodes.map((episode) => [episode.id, { episode, season, work }]),
      ),
    ),
  )

/** Where it is not said in Korean or Chinese, English serves. */
export function inLanguage(text: LocalText, language: Language): string {
  return text[language] ?? text.en
}

/**
 * Without a MAIN season the first one serves, so a work needs at least one season.
 */
export const mainSeason = (work: Work): Season =>
  work.seasons.find(({ type }) => type === 'MAIN') ?? work.seasons[0]!

export interface BestRanking {
  seasonId: string
  genre: string
  period: 'DAY' | 'ALL'
  rank: number
}

/**
 * Has to stand above bestRankings, whose search runs while the module loads and reads this.
 */
const lastBadgeRank = 20

/** The best place that a season has in any ranking, if it is worth a badge. */
export const bestRankings: ReadonlyMap<string, BestRanking> = findBestRankings()

function findBestRankings() {
  // Only a smaller rank replaces an entry. On a tie the earlier find stays: third place of the day
  // beats third of all time within a genre.
  const best = new Map<string, BestRanking>()
  for (const { name: genre } of genres)
    for (const [period, list] of [
      ['DAY', ranking(genre, 'day')],
      ['ALL', ranking(genre, 'all')],
    ] as const)
      for (const { rank, season } of list.slice(0, lastBadgeRank))
        if (rank < (best.get(season.id)?.rank ?? Infinity))
          best.set(season.id, { seasonId: season.id, genre, period, rank })
  return best
}
