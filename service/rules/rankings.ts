import { genres } from '../catalogue/genres'
import { rankingComments } from '../catalogue/rankingComments'
import type { RankedSeason, Season } from '../catalogue/types'
import { works } from '../catalogue/works'
import { hour } from '../durations'
import { tokyoDay } from './release'

export type RankingPeriod = 'day' | 'all'

export interface BestRanking {
  readonly seasonId: string
  readonly genre: string
  readonly period: RankingPeriod
  readonly rank: number
}

const updateHour = 19
const lastBadgeRank = 20

/** Rankings are made anew every evening in Tokyo, and stay so until the next. */
const rankingDay = (now: Date) => tokyoDay(new Date(now.getTime() - updateHour * hour))

/** Main seasons of one genre, or of all with "all_genre", most watched first. */
export function rankingOf(
  genre: string,
  period: RankingPeriod,
  now: Date,
): readonly RankedSeason[] {
  return listsOf(rankingDay(now)).get(keyOf(genre, period)) ?? []
}

/** The best place that a season has in any ranking, if it is worth a badge. */
export function bestRankingOf(seasonId: string, now: Date): BestRanking | undefined {
  const day = rankingDay(now)
  if (best?.day !== day) best = { day, places: findBestPlaces(now) }
  return best.places.get(seasonId)
}

/** What viewers look for most: the seasons that gained most since the day before. */
export function searchRanking(now: Date): readonly Season[] {
  const day = rankingDay(now)
  const growth = (season: Season) => viewsOn(day, season, 'day') / viewsOn(day - 1, season, 'day')
  return rankingOf('all_genre', 'day', now)
    .map(({ season }) => season)
    .toSorted((a, b) => growth(b) - growth(a))
}

let best: { day: number; places: ReadonlyMap<string, BestRanking> } | undefined
let lists: { day: number; byKey: ReadonlyMap<string, readonly RankedSeason[]> } | undefined

const keyOf = (genre: string, period: RankingPeriod) => `${genre} ${period}`

function listsOf(day: number) {
  if (lists?.day !== day) {
    const periods: RankingPeriod[] = ['day', 'all']
    const all = genres.flatMap(({ name }) =>
      periods.map((period) => [keyOf(name, period), rank(name, period, day)] as const),
    )
    lists = { day, byKey: new Map(all) }
  }
  return lists.byKey
}

function rank(genre: string, period: RankingPeriod, day: number): RankedSeason[] {
  const seasons = works
    .filter(({ genres: own }) => genre === 'all_genre' || own.includes(genre))
    .flatMap((work) => work.seasons.filter(({ type }) => type === 'MAIN'))
  const orderOn = (when: number) =>
    seasons.toSorted((a, b) => viewsOn(when, b, period) - viewsOn(when, a, period))
  const dayBefore = orderOn(day - 1)
  return orderOn(day).map((season, index) => ({
    rank: index + 1,
    previousRank: dayBefore.indexOf(season) + 1,
    season,
    comment: rankingComments[season.id],
  }))
}

/** Interest comes and goes in waves, for each season in its own time. */
function viewsOn(day: number, { id, views }: Season, period: RankingPeriod): number {
  const phase = [...id].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 628, 7) / 100
  return period === 'day'
    ? views.day * (1 + 0.08 * Math.sin(day * 0.7 + phase) + 0.03 * Math.sin(day * 2.3 + 2 * phase))
    : views.all * (1 + 0.06 * Math.sin(day * 0.3 + phase))
}

function findBestPlaces(now: Date) {
  const places = new Map<string, BestRanking>()
  for (const { name: genre } of genres)
    // A day at the top of one genre is no badge.
    for (const period of genre === 'all_genre' ? (['day', 'all'] as const) : (['all'] as const))
      for (const { rank: place, season } of rankingOf(genre, period, now).slice(0, lastBadgeRank))
        if (place < (places.get(season.id)?.rank ?? Infinity))
          places.set(season.id, { seasonId: season.id, genre, period, rank: place })
  return places
}
