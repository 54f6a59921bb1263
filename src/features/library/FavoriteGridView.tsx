/*
 * Shows the favourite seasons as a grid, built from a list whose entries are rows of tiles. The
 * seasons arrive complete through LoadedView, so there is no paging, just a division into rows. As
 * in the watch history, the edited tab and the ticked ids come from shared atoms, and they turn a
 * tap from opening the season into ticking it.
 */
import { useAtomValue } from 'jotai'
import { useRef } from 'react'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { SeasonSummary } from '../../models/seasonSummary'
import { openWork } from '../../navigation/links'
import { workListLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { track } from '../../net/track'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { LongList } from '../../ui/lists/LongList'
import { ThumbnailTile } from '../../ui/lists/ThumbnailTile'
import { LoadedView } from '../../ui/states/LoadedView'
import { EmptyListView } from './EmptyListView'
import { favouriteSeasons } from './favouriteSeasons'
import { editedTabAtom, libraryLists } from './libraryPage'
import styles from './lists.module.css'
import { FavouritesSkeleton } from './skeletons'

const { selection } = libraryLists.seasonFavorites
/**
 * Sets both the number of rows and the slice that each row takes, so the two agree.
 */
const COLUMNS = 3

/** The viewer's favourite seasons, all at once. */
export function FavoriteGridView() {
  const app = useApp()
  const texts = useTexts()
  const scroller = useRef<HTMLDivElement>(null)
  // True just while this tab is the edited one; otherwise the tiles get an undefined tick and open
  // their season.
  const isEditing = useAtomValue(editedTabAtom) === 'seasonFavorites'
  const ticked = useAtomValue(selection.atom)
  const guard = usePreventMultiTap()

  // No episode is passed on, unlike from the watch history: a favourite names a season alone.
  function openSeason({ workId, seasonId }: SeasonSummary) {
    track.selectItem(app, 'seasonFavorite', seasonId)
    return openWork(app, { workId, seasonId })
  }

  // Keys and ticks both go by seasonId, so a season must not appear twice among the favourites.
  const tile = (season: SeasonSummary) => (
    <ThumbnailTile
      key={season.seasonId}
      width="100%"
      thumbnailUrl={season.thumbnailUrl}
      title={season.seasonName}
      titleMaxLines={1}
      ticked={isEditing ? ticked.includes(season.seasonId) : undefined}
      onTap={() =>
        isEditing ? selection.toggle(app, season.seasonId) : guard(() => openSeason(season))
      }
    />
  )

  // Rows are rounded up so that a last, partly filled one is kept: 7 seasons make 3 rows, and row
  // 2 slices from 6 to 9, which yields the one season left. An empty list never gets here, as it
  // shows the notice instead.
  return (
    <div ref={scroller} className={styles.scroller} tabIndex={-1}>
      <LoadedView source={favouriteSeasons} skeleton={<FavouritesSkeleton />}>
        {(seasons) =>
          seasons.length === 0 ? (
            <EmptyListView
              iconPath={imagePath('favorite_on')}
              title={texts.favorite.empty_title}
              message={texts.favorite.empty_message}
              buttonLabel={texts.empty.find_show}
              onPressed={() => go(app, workListLocation())}
            />
          ) : (
            <LongList
              itemCount={Math.ceil(seasons.length / COLUMNS)}
              renderItem={(row) => (
                <div className={styles.tiles}>
                  {seasons.slice(row * COLUMNS, (row + 1) * COLUMNS).map(tile)}
                </div>
              )}
              scroller={scroller}
            />
          )
        }
      </LoadedView>
    </div>
  )
}
