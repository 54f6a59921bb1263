/*
 * Shows the two lists of the library as pages under a common header. Both lists are loaded from
 * here, and currentTabAtom links header and pager: either may write it, and both follow it.
 */
import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { track } from '../../net/track'
import { Pager } from '../../ui/controls/Pager'
import { EpisodeHistoryListView } from './EpisodeHistoryListView'
import { FavoriteGridView } from './FavoriteGridView'
import { favouriteSeasons } from './favouriteSeasons'
import { LibraryHeader } from './LibraryHeader'
import { currentTabAtom, editedTabAtom, libraryPageTabs } from './libraryPage'
import styles from './LibraryPage.module.css'
import { watchedSeasons } from './watchedSeasons'

const views = {
  episodeHistories: <EpisodeHistoryListView />,
  seasonFavorites: <FavoriteGridView />,
}

/**
 * Header and pager get the same function, so a label and its page agree on the id: index 0 gives
 * "library-episodeHistories".
 */
const tabId = (index: number) => `library-${libraryPageTabs[index]}`

/** What the viewer watched and what they love, side by side. */
export function LibraryPage() {
  const app = useApp()
  const tab = useAtomValue(currentTabAtom)
  const isEditing = useAtomValue(editedTabAtom) !== undefined

  useEffect(() => track.screen(app, 'library'), [app])
  // Both, whichever is shown: the other one is there at once.
  useLoaded(watchedSeasons)
  useLoaded(favouriteSeasons)

  // The pager is locked during editing because the edit bar and the removal bar take their list
  // from currentTabAtom; a swipe would point them at the other list's ticks.
  return (
    <div className={styles.page}>
      <LibraryHeader tabId={tabId} />
      <Pager
        pages={libraryPageTabs}
        active={libraryPageTabs.indexOf(tab)}
        onSelect={(index) => app.store.set(currentTabAtom, libraryPageTabs[index]!)}
        locked={isEditing}
        tabId={tabId}
        renderPage={(index) => views[libraryPageTabs[index]!]}
      />
    </div>
  )
}
