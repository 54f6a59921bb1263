/*
 * Keeps the viewer's favourite seasons as the last answer of the back end with the later changes
 * laid over it. A heart that is tapped therefore shows in the list without a new request.
 */
import { atom } from 'jotai'

import type { App } from '../../core/app'
import { loadable, mapData, type LoadableSource } from '../../core/loadable'
import type { SeasonSummary } from '../../models/seasonSummary'
import { SeasonFavoriteRemoteDataSource } from '../../net/sources/seasonFavorite'
import {
  changesSince,
  doneFavouriteChangesAtom,
  favouriteChangesAtom,
  removeFavourites,
  type FavouriteChanges,
} from './favouriteChanges'

const answer = loadable(
  async (app) => {
    // Read before the request goes out. A change finished while the answer is under way may be
    // missing from it; since it isn't in doneBefore either, changesSince still applies it.
    const doneBefore = app.store.get(doneFavouriteChangesAtom)
    return { doneBefore, seasons: await SeasonFavoriteRemoteDataSource.getFavoriteSeasons(app) }
  },
  // The library asks for them as it opens, and their tab when it is shown.
  { ofViewer: true, freshFor: 5_000 },
)

/** The viewer's favourites, as every heart has them. Read again whenever they come into view. */
export const favouriteSeasons: LoadableSource<readonly SeasonSummary[]> = {
  ...answer,
  atom: atom((get) =>
    mapData(get(answer.atom), ({ doneBefore, seasons }) =>
      changed(seasons, changesSince(doneBefore, get(favouriteChangesAtom))),
    ),
  ),
}

function changed(seasons: readonly SeasonSummary[], changes: FavouriteChanges) {
  const known = new Set(seasons.map(({ seasonId }) => seasonId))
  const added = [...changes.values()]
    .filter(({ season, isFavorite }) => isFavorite && !known.has(season.seasonId))
    .map(({ season }) => season)
  // A season without a change gives undefined here and stays; only an explicit false drops it.
  const kept = seasons.filter(({ seasonId }) => changes.get(seasonId)?.isFavorite !== false)
  // A map keeps insertion order, so reversing puts later additions first: A, then B, added to [C]
  // gives [B, A, C].
  return [...added.toReversed(), ...kept]
}

export async function removeFavouriteSeasons(app: App, ids: readonly string[]): Promise<boolean> {
  const seasons = app.store.get(favouriteSeasons.atom).data ?? []
  await removeFavourites(
    app,
    seasons.filter(({ seasonId }) => ids.includes(seasonId)),
  )
  // A refusal arrives as a rejection from removeFavourites, so reaching this line means the
  // removal was done.
  return true
}
