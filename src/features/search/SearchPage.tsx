/*
 * Puts the search bar over a body that follows the state of the results: start view, error,
 * skeleton, nothing found or a grid. A submitted keyword starts a search, and an emptied field
 * resets the results. What the start view shows is requested here, when the page mounts. The views
 * that open something share one onOpen, and with it one guard.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useRef } from 'react'

import { detach } from '../../core/detach'
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { usePageState } from '../../navigation/perPage'
import { track } from '../../net/track'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { FloatingPlace } from '../../ui/layers/FloatingPlace'
import { AppBar } from '../../ui/screen/AppBar'
import { ErrorView } from '../../ui/states/ErrorView'
import { FreePromoCountdownEntry } from '../promotions/FreePromoCountdownEntry'
import { SearchBar } from './SearchBar'
import { SearchNoResultView } from './SearchNoResultView'
import { searchPage, searchRankings, searchSections } from './searchPage'
import styles from './SearchPage.module.css'
import { SearchResultsView } from './SearchResultsView'
import { SearchStartView } from './SearchStartView'
import { WorkGridSkeleton } from './WorkGridSkeleton'

/** Finds a drama by its title, its people or what it is about; before that it shows what others look for. */
export function SearchPage() {
  const app = useApp()
  const texts = useTexts().search
  const { results, search } = usePageState(searchPage)
  const { state, data: seasons, error } = useAtomValue(results.atom)
  const field = useRef<HTMLInputElement>(null)
  const guard = usePreventMultiTap()
  const isNew = useRef(true)

  useEffect(() => {
    track.screen(app, 'search')
    // The first run of the effect refreshes both sources, a later one on the same page only
    // ensures them. Nobody awaits the promises, since the views read the outcome from the atoms.
    for (const source of [searchRankings, searchSections])
      void (isNew.current ? source.refresh(app) : source.ensure(app))
    // Set after the loop, so that both sources are treated alike.
    isNew.current = false
  }, [app])

  const hideKeyboard = () => field.current?.blur()
  // Hiding the keyboard and opening both lie inside the guard, so a tap that it doesn't let
  // through does neither.
  const onOpen = (open: () => unknown) =>
    guard(() => {
      hideKeyboard()
      return open()
    })

  // The body has the state as its key: when the state changes, React builds a new element, and the
  // scroll position of the old view isn't carried over.
  return (
    <div className={styles.page}>
      <h1 hidden>{texts.search}</h1>
      <AppBar>
        <SearchBar
          ref={field}
          onSubmit={(keyword) => detach(app, 'A search', search(app, keyword))}
          onEmptied={() => results.reset(app)}
        />
      </AppBar>
      <div key={state} className={styles.body} onScrollEnd={hideKeyboard}>
        {body()}
        {state === 'idle' && (
          <FloatingPlace>
            <FreePromoCountdownEntry screen="search" />
          </FloatingPlace>
        )}
      </div>
    </div>
  )

  function body() {
    if (state === 'idle') return <SearchStartView onOpen={onOpen} />
    if (state === 'error') return <ErrorView error={error} onRetry={() => results.retry(app)} />
    // Neither idle nor failed at this point, so missing seasons mean that the answer is still to
    // come.
    if (!seasons)
      return (
        <div className={styles.loading}>
          <WorkGridSkeleton />
        </div>
      )
    // An empty list is an answer, unlike the undefined above.
    if (seasons.length === 0) return <SearchNoResultView onOpen={onOpen} />
    return <SearchResultsView seasons={seasons} onOpen={onOpen} />
  }
}
