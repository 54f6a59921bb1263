import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import { track } from '../../../net/track'
import { showToast } from '../../../ui/layers/toasts'
import {
  changeFavourite,
  changesSince,
  doneFavouriteChangesAtom,
  favouriteChangesAtom,
  type FavouriteChanges,
} from '../../library/favouriteChanges'
import type { WorkDetailSeason } from './workSeasons'

export interface Favourites {
  /** What has changed since the page was opened. */
  readonly changesAtom: Atom<FavouriteChanges>
  /** A loaded season with the viewer's own mark, and counted with it. */
  marked(season: WorkDetailSeason, changes: FavouriteChanges): WorkDetailSeason
  toggle(season: WorkDetailSeason): Promise<void>
}

/** The hearts on the page of a work. */
export function createFavourites(app: App, { workId }: { readonly workId: string }): Favourites {
  const doneBefore = app.store.get(doneFavouriteChangesAtom)

  return {
    changesAtom: atom((get) => changesSince(doneBefore, get(favouriteChangesAtom))),
    marked(season, changes) {
      const isFavorite = changes.get(season.mainSeasonId)?.isFavorite ?? season.isFavorite
      const change = Number(isFavorite) - Number(season.isFavorite)
      return { ...season, isFavorite, seasonFavoriteCount: season.seasonFavoriteCount + change }
    },
    async toggle({ mainSeasonId: seasonId, seasonName, thumbnailUrl, isFavorite }) {
      const texts = textsOf(app.store).work_detail_action_modal
      const say = (text: (values: { title: string }) => string) =>
        showToast(app, text({ title: seasonName }))
      say(isFavorite ? texts.removed_from_favorites : texts.registered_as_favorite)
      const season = { seasonId, workId, seasonName, thumbnailUrl }
      const result = await changeFavourite(app, season, !isFavorite)
      if (result === 'failed')
        say(isFavorite ? texts.failed_to_remove_favorites : texts.failed_to_add_favorites)
      if (result === 'done' && !isFavorite)
        track.selectContent(app, 'workDetailActionFavoriteOnSeason', seasonId)
    },
  }
}
