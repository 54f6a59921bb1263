/*
 * Weighs two independent sources, rankings and sections, to choose between skeleton, error and
 * content. If one has failed, the other is still shown without it.
 */
import { useAtomValue } from 'jotai'

import type { Loadable } from '../../core/loadable'
import { useApp } from '../../core/useApp'
import { ErrorView } from '../../ui/states/ErrorView'
import { SearchDisplaySection } from './SearchDisplaySection'
import { searchRankings, searchSections } from './searchPage'
import { SearchRankingRow, type OpenBy } from './SearchRankingRow'
import styles from './SearchStartView.module.css'
import { WorkGridSkeleton } from './WorkGridSkeleton'

/** What the search shows before anything was looked for. */
export function SearchStartView({ onOpen }: { onOpen: OpenBy }) {
  const app = useApp()
  const rankings = useAtomValue(searchRankings.atom)
  // The sections stand below the rankings, so they may arrive later once the rankings are there.
  // Without rankings the view waits for them.
  const sections = useAtomValue(searchSections.atom)
  // Data that is there counts, whatever the state. A source without data is still coming until it
  // has failed.
  const isComing = ({ state, data }: Loadable<unknown>) => !data && state !== 'error'
  // What comes later would push down what is being read.
  if (isComing(rankings) || (!rankings.data && isComing(sections))) return <WorkGridSkeleton />
  // Past the check above, missing data means a failure, so here both have failed. One error is
  // shown, but the retry covers both.
  if (!rankings.data && !sections.data)
    return (
      <ErrorView
        error={rankings.error}
        onRetry={() => Promise.all([searchRankings.retry(app), searchSections.retry(app)])}
      />
    )
  // The key of a section includes its kind, so tiles and banners with the same id don't clash.
  return (
    <div className={styles.sections}>
      <SearchRankingRow onOpen={onOpen} />
      {sections.data?.map((section) => (
        <SearchDisplaySection
          key={`${section.kind} ${section.id}`}
          section={section}
          onOpen={onOpen}
        />
      ))}
    </div>
  )
}
