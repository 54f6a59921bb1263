import { atom } from 'jotai'

import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { perKey } from '../../core/perKey'
import { viewerAtom } from '../../core/viewer'
import { whenAtom } from '../../core/whenAtom'
import { overallGenre, type SeasonRankingPeriodType } from '../../models/bestRanking'
import type { SeasonRanking } from '../../models/seasonRankings'
import { openWork } from '../../navigation/links'
import {
  SeasonGenreMastersRemoteDataSource,
  SeasonRankingsByGenreRemoteDataSource,
} from '../../net/sources/genreRankings'
import { track } from '../../net/track'

/** Rankings change once a day: whoever comes back in the evening sees the new ones. */
const FRESH_FOR_MS = 10 * 60 * 1000

/** The rankings of one genre, and the period that is shown: `genreRanking(overallGenre).day`. */
export const genreRanking = perKey((genreName: string) => {
  const ranking = (periodType: SeasonRankingPeriodType) =>
    loadable(
      async (app) => {
        const ranking = { genreName, periodType }
        const [found] = await SeasonRankingsByGenreRemoteDataSource.getSeasonRankingsByGenre(
          app,
          ranking,
        )
        return shownRankings(genreName, found?.seasonRankings ?? [])
      },
      { ofViewer: true, freshFor: FRESH_FOR_MS },
    )
  const periodAtom = viewerAtom<SeasonRankingPeriodType>('day')
  return { periodAtom, day: ranking('day'), all: ranking('all') }
})

/** In the order of their ranks, in full rows of three. */
export function shownRankings(
  genreName: string,
  rankings: readonly SeasonRanking[],
): readonly SeasonRanking[] {
  const count = Math.min(genreName === overallGenre ? 15 : 12, rankings.length)
  return rankings.toSorted((a, b) => a.rank - b.rank).slice(0, count - (count % 3))
}

/** The genres that have a ranking, in the order of their tabs. */
export const rankingGenres = loadable(async (app) => {
  // The tab that is seen first needn't wait for the names of the tabs.
  void genreRanking(overallGenre).day.ensure(app)
  const genres = await SeasonGenreMastersRemoteDataSource.getSeasonGenreMasters(app)
  return genres.toSorted((a, b) => a.displayOrder - b.displayOrder)
})

/** The genre that was tapped or asked for last; a new object each time. */
export const genreChoiceAtom = viewerAtom<{ readonly genreName: string } | null>(null)

export const activeGenreIndexAtom = atom((get) => {
  const genres = get(rankingGenres.atom).data ?? []
  const choice = get(genreChoiceAtom)
  return Math.max(
    genres.findIndex(({ genreName }) => genreName === choice?.genreName),
    0,
  )
})

const activeGenreAtom = atom((get) => get(rankingGenres.atom).data?.[get(activeGenreIndexAtom)])

export function selectGenre(app: App, genreName: string): void {
  app.store.set(genreChoiceAtom, { genreName })
  reportGenre(app)
}

const reportedGenreAtom = viewerAtom<string | undefined>(undefined)

/** Call it whenever the viewer may see another genre: each counts once until the next one. */
export function reportGenre(app: App): void {
  const genreName = app.store.get(activeGenreAtom)?.genreName
  if (genreName === undefined || genreName === app.store.get(reportedGenreAtom)) return
  app.store.set(reportedGenreAtom, genreName)
  track.selectContent(app, 'rankingGenre', genreName)
}

/** Turns to a genre and a period by their names, as soon as there are genres. */
export async function showRanking(
  app: App,
  { genre, period }: { readonly genre?: string; readonly period?: string },
): Promise<void> {
  const { data = [] } = await whenAtom(app, rankingGenres.atom, ({ data }) => data !== undefined)
  if (!genre || !data.some(({ genreName }) => genreName === genre)) return
  selectGenre(app, genre)
  if (period === 'day' || period === 'all') app.store.set(genreRanking(genre).periodAtom, period)
}

/** The shown ranking is fetched anew, the others when they are next seen. */
export function reloadRankings(app: App): void {
  const { store } = app
  const active = store.get(activeGenreAtom)
  if (!active) return detach(app, 'Loading the genres', rankingGenres.ensure(app))
  for (const { genreName } of store.get(rankingGenres.atom).data ?? []) {
    const { periodAtom, ...periods } = genreRanking(genreName)
    const shown = genreName === active.genreName ? periods[store.get(periodAtom)] : undefined
    for (const ranking of Object.values(periods)) if (ranking !== shown) ranking.reset(app)
    if (shown && store.get(shown.atom).state !== 'loading')
      detach(app, 'Loading a ranking', shown.load(app))
  }
}

/** Opens a season that was tapped in a ranking. */
export function openRankedSeason(
  app: App,
  ranking: { readonly genreName: string; readonly periodType: SeasonRankingPeriodType },
  { id: seasonId, workId, name: seasonName }: SeasonRanking['season'],
): void {
  const { genreName: rankingGenre, periodType: rankingPeriod } = ranking
  track.event(app, 'rankingItemInteraction', { seasonId, rankingGenre, rankingPeriod })
  track.marketing(app, 'tapRankingScreenThumbnail', { workId, seasonId, seasonName })
  openWork(app, { workId, seasonId })
}
