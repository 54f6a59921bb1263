/*
 * Lays the viewer's own favourite choices over the seasons a page has loaded. toggle writes a mark
 * to marksAtom before it asks the back end, and marked combines the marks with a season into a
 * copy to draw, so loaded seasons stay unchanged. Both go by mainSeasonId.
 */
import { atom, type Atom } from 'jotai'

import type { App } from '../../core/app'
import { AppError } from '../../core/appError'
import { textsOf } from '../../i18n/locale'
import type { PageLife } from '../../navigation/perPage'
import { SeasonRemoteDataSource } from '../../net/sources/season'
import { track } from '../../net/track'
import { showToast } from '../../ui/layers/toasts'
import type { WorkDetailSeason } from './workSeasons'

/** By season, what the viewer has said on this page. */
type Marks = ReadonlyMap<string, boolean>

export interface Favourites {
  readonly marksAtom: Atom<Marks>
  /** A loaded season with the viewer's own mark, and counted with it. */
  marked(season: WorkDetailSeason, marks: Marks): WorkDetailSeason
  toggle(season: WorkDetailSeason): Promise<void>
}

export function createFavourites(app: App, { id: pageId }: PageLife): Favourites {
  const marksAtom = atom<Marks>(new Map())
  // Jotai tells its subscribers only of a different value, so each mark makes a new map instead of
  // changing the old one.
  const mark = (seasonId: string, isFavorite: boolean) =>
    app.store.set(marksAtom, (marks) => new Map(marks).set(seasonId, isFavorite))

  return {
    marksAtom,
    marked(season, marks) {
      const isFavorite = marks.get(season.mainSeasonId) ?? season.isFavorite
      // The count moves by the difference from the loaded state: a season loaded unmarked with 10
      // shows 11 once marked, and 10 again, not 9, once unmarked.
      const change = Number(isFavorite) - Number(season.isFavorite)
      return { ...season, isFavorite, seasonFavoriteCount: season.seasonFavoriteCount + change }
    },
    /** The heart turns at once, and back when the back end doesn't follow. */
    async toggle({ mainSeasonId: seasonId, seasonName: title, isFavorite }) {
      const texts = textsOf(app.store).work_detail_action_modal
      const say = (text: (values: { title: string }) => string) =>
        showToast(app, text({ title }), { pageId })
      // The old state is that of the season passed in, not of the marks, so callers must pass a
      // season as marked returns it.
      mark(seasonId, !isFavorite)
      say(isFavorite ? texts.removed_from_favorites : texts.registered_as_favorite)
      try {
        if (isFavorite) await SeasonRemoteDataSource.deleteFavorite(app, { seasonId })
        else await SeasonRemoteDataSource.addFavorite(app, { body: { seasonId } })
      } catch (error) {
        // Only an AppError turns the heart back with a message; other errors go on to the caller.
        if (!(error instanceof AppError)) throw error
        mark(seasonId, isFavorite)
        say(isFavorite ? texts.failed_to_remove_favorites : texts.failed_to_add_favorites)
        return
      }
      if (!isFavorite) track.selectContent(app, 'workDetailActionFavoriteOnSeason', seasonId)
    },
  }
}
