/*
 * Shows the watched seasons as a list that loads further pages as it is scrolled. The entries come
 * from watchedSeasons through LoadedView, while the edit mode and the ticked ids come from atoms
 * shared with the rest of the library. Those two decide what a tap does: it ticks the row while
 * this list is edited, and otherwise reports the choice and opens the episode to go on with.
 */
import { useAtomValue } from 'jotai'
import { useRef } from 'react'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { openWork } from '../../navigation/links'
import { workListLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { track } from '../../net/track'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { PaginatedList } from '../../ui/lists/PaginatedList'
import { LoadedView } from '../../ui/states/LoadedView'
import { EmptyListView } from './EmptyListView'
import { EpisodeHistoryRow } from './EpisodeHistoryRow'
import { editedTabAtom, libraryLists } from './libraryPage'
import styles from './lists.module.css'
import { HistorySkeleton } from './skeletons'
import { watchedSeasons, type SeasonWatchedDestination } from './watchedSeasons'

/**
 * Holds the ids of ticked entries outside the component, so they outlast its unmounting.
 */
const { selection } = libraryLists.episodeHistories

/** The seasons that the viewer watched, each with the episode where they go on. */
export function EpisodeHistoryListView() {
  const app = useApp()
  const texts = useTexts()
  const scroller = useRef<HTMLDivElement>(null)
  // The atom names the tab being edited, so editing another tab leaves these rows as links.
  const isEditing = useAtomValue(editedTabAtom) === 'episodeHistories'
  const ticked = useAtomValue(selection.atom)
  // Wraps opening alone; ticks go straight to the selection, so several rows can be ticked
  // quickly.
  const guard = usePreventMultiTap()

  function goOn({ workId, seasonId, episodeId }: SeasonWatchedDestination) {
    track.selectItem(app, 'episodeHistory', seasonId)
    return openWork(app, { workId, seasonId, episodeId })
  }

  // The notice needs both no items and no further page: an empty page with more to come still gets
  // the list, which can fetch the next one. The list works with the same element that scrolls
  // here.
  return (
    <div ref={scroller} className={styles.scroller} tabIndex={-1}>
      <LoadedView source={watchedSeasons} skeleton={<HistorySkeleton />}>
        {({ items, hasMore, isLoadingMore, moreError }) =>
          items.length === 0 && !hasMore ? (
            <EmptyListView
              iconPath={imagePath('tab_library_gradient')}
              title={texts.empty.no_viewing_history}
              message={texts.viewing_history.empty_message}
              buttonLabel={texts.empty.find_show}
              onPressed={() => go(app, workListLocation())}
            />
          ) : (
            <PaginatedList
              itemCount={items.length}
              renderItem={(index) => {
                // The index stays below itemCount, which is items.length, so there is an item.
                const item = items[index]!
                return (
                  <EpisodeHistoryRow
                    key={item.id}
                    item={item}
                    ticked={isEditing ? ticked.includes(item.id) : undefined}
                    onTap={() =>
                      isEditing
                        ? selection.toggle(app, item.id)
                        : guard(() => goOn(item.destination))
                    }
                  />
                )
              }}
              hasMore={hasMore}
              isLoading={isLoadingMore}
              error={moreError}
              onLoadMore={() => void watchedSeasons.more(app)}
              onShown={(...rows) => void watchedSeasons.show(app, ...rows)}
              scroller={scroller}
            />
          )
        }
      </LoadedView>
    </div>
  )
}
