/*
 * Lays heart changes that the season doesn't know yet over it, and carries out a tap on the heart.
 * The tap is confirmed by a toast before the request is sent; a second toast follows only if that
 * fails.
 */
import type { App } from '../../../core/app'
import { textsOf } from '../../../i18n/locale'
import { track } from '../../../net/track'
import { showToast } from '../../../ui/layers/toasts'
import { changeFavourite, type FavouriteChanges } from '../../library/favouriteChanges'
import type { WorkDetailSeason } from './workSeasons'

/** A season with the heart that it has after these changes, and counted with it. */
export function withHeart(season: WorkDetailSeason, changes: FavouriteChanges): WorkDetailSeason {
  const isFavorite = changes.get(season.mainSeasonId)?.isFavorite ?? season.isFavorite
  // Gives 1, 0 or -1: an unloved season with 10 hearts becomes 11 when loved. A change that the
  // season already contains gives 0, so it isn't counted twice.
  const change = Number(isFavorite) - Number(season.isFavorite)
  return { ...season, isFavorite, seasonFavoriteCount: season.seasonFavoriteCount + change }
}

/** A tap on the heart of a season. */
export async function toggleFavourite(
  app: App,
  { mainSeasonId: seasonId, seasonName, thumbnailUrl, isFavorite }: WorkDetailSeason,
  workId: string,
): Promise<void> {
  const texts = textsOf(app.store).work_detail_action_modal
  const say = (text: (values: { title: string }) => string) =>
    showToast(app, text({ title: seasonName }))
  // The value from before the tap: true means that this tap removes.
  say(isFavorite ? texts.removed_from_favorites : texts.registered_as_favorite)
  const season = { seasonId, workId, seasonName, thumbnailUrl }
  const result = await changeFavourite(app, season, !isFavorite)
  if (result === 'failed')
    say(isFavorite ? texts.failed_to_remove_favorites : texts.failed_to_add_favorites)
  if (result === 'done' && !isFavorite)
    track.selectContent(app, 'workDetailActionFavoriteOnSeason', seasonId)
}
