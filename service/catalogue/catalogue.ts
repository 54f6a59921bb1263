/*
 * Indexes works, seasons and episodes by id while the module loads, and answers what other code
 * asks about them: a text, a picture path, a clip, the main season or similar works. The maps are
 * built once, so a later change to the list of works would not reach them.
 */
import { type ClipName, clips } from './clips'
import type { Clip, Episode, Language, LocalText, MediaPath, Season, Work } from './types'
import { works } from './works'

/** The catalogue by id. */
export const worksById: ReadonlyMap<string, Work> = new Map(works.map((work) => [work.id, work]))

/**
 * Of two seasons with the same id the later one would silently win; the catalogue's test keeps the
 * ids unique.
 */
export const seasonsById: ReadonlyMap<string, Season> = new Map(
  works.flatMap((work) => work.seasons.map((season) => [season.id, season])),
)

export interface EpisodeOfWork {
  readonly episode: Episode
  readonly season: Season
  readonly work: Work
}

export const episodesById: ReadonlyMap<string, EpisodeOfWork> = new Map(
  works.flatMap((work) =>
    work.seasons.flatMap((season) =>
      season.episodes.map((episode) => [episode.id, { episode, season, work }]),
    ),
  ),
)

export const inLanguage = (text: LocalText, language: Language): string => text[language]

/**
 * Matches at the start of the path alone, so a path that already begins with "en/" does not get a
 * second prefix.
 */
const withLettering = /^(?:banners|diagrams|logos|picks|popups|posters|promos|shared|welcome)\//

/** Japan's catalogue has Japanese lettering on its pictures, all others have English. */
export function lettered(path: MediaPath, language: Language): MediaPath {
  return language !== 'ja' && withLettering.test(path) ? `en/${path}` : path
}

/** To which season of which work something belongs, as answers say it. */
export const belonging = ({ id, name, workId }: Season, language: Language) => ({
  seasonId: id,
  seasonName: inLanguage(name, language),
  workId,
  workName: inLanguage(worksById.get(workId)!.name, language),
})

export const clipOf = ({ clip }: Episode): Clip => clips[clip as ClipName]

/**
 * A work needs at least one season: without a main one, the first stands in.
 */
export const mainSeason = (work: Work): Season =>
  work.seasons.find(({ type }) => type === 'MAIN') ?? work.seasons[0]!

const recommendedCount = 12

/** What viewers of the work may like: the works that share most with it, the most watched first. */
export function recommendedSeasons(work: Work): readonly Season[] {
  const known = recommendations.get(work.id)
  if (known) return known
  // A genre counts twice as much as a tag: two genres and one tag make 5, one genre and two tags
  // make 4. Equal sums are decided by views. Works that share nothing still fill up the list.
  const likeness = (other: Work) =>
    2 * shared(work.genres, other.genres) + shared(work.tags, other.tags)
  const seasons = works
    .filter((other) => other !== work)
    .map((other) => ({ season: mainSeason(other), likeness: likeness(other) }))
    .toSorted((a, b) => b.likeness - a.likeness || b.season.views.all - a.season.views.all)
    .slice(0, recommendedCount)
    .map(({ season }) => season)
  recommendations.set(work.id, seasons)
  return seasons
}

/**
 * Filled on demand and never cleared, which relies on genres, tags and views staying as they are.
 */
const recommendations = new Map<string, readonly Season[]>()
const shared = (some: string[], others: string[]) =>
  some.filter((one) => others.includes(one)).length
