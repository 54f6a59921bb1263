/*
 * Draws one tab from the state in topicsTabAtom(tabId), and asks showTopicsTab for its content on
 * mount and when it becomes active. Only while there are no sections does progress choose between
 * skeleton and error view; a retry goes through refreshTopicsTab. All sections share one guard.
 */
import { useAtomValue } from 'jotai'
import { useEffect, useLayoutEffect, useRef, type RefObject } from 'react'

import { isMotionReduced } from '../../core/isMotionReduced'
import { useRequests } from '../../core/requests'
import { useApp } from '../../core/useApp'
import { classes } from '../../ui/classes'
import { ErrorView } from '../../ui/states/ErrorView'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { TopicSectionView } from './sections/TopicSectionView'
import { TopicsSkeleton } from './TopicsSkeleton'
import styles from './TopicsTab.module.css'
import { refreshTopicsTab, showTopicsTab, topicsTabAtom } from './topicsTabState'
import { scrollToTopRequests } from './workList'

interface Props {
  tabId: string
  isActive: boolean
  /** There are no tabs above it. */
  isAlone: boolean
}

/** One tab of the home: its sections one below the other. */
export function TopicsTab({ tabId, isActive, isAlone }: Props) {
  const app = useApp()
  const guard = usePreventMultiTap()
  const scroller = useRef<HTMLDivElement>(null)
  const { progress, sections, shouldShowBottomLoading, error } = useAtomValue(topicsTabAtom(tabId))
  const isEmpty = sections.length === 0

  // The finger may uncover a tab before it is the shown one; coming back to one that failed tries again.
  useEffect(() => void showTopicsTab(app, tabId), [app, tabId])
  useEffect(() => {
    if (isActive) void showTopicsTab(app, tabId)
  }, [app, tabId, isActive])

  // Only a filled tab that becomes empty jumps to the top, not one that mounts empty. The layout
  // effect does so before the browser paints, so the skeleton isn't seen scrolled.
  const wasFilled = useRef(false)
  useLayoutEffect(() => {
    if (isEmpty && wasFilled.current) scroller.current!.scrollTop = 0
    wasFilled.current = !isEmpty
  }, [isEmpty])

  // An empty tab that is 'done' gets the error view just like a failed one. Once there are
  // sections, a failure leaves them in place and shows no error here.
  return (
    <div ref={scroller} className={classes(styles.tab, isAlone && styles.alone)}>
      {isActive && <ScrollToTop scroller={scroller} />}
      {isEmpty &&
        (progress === 'failed' || progress === 'done' ? (
          <ErrorView error={error} onRetry={() => refreshTopicsTab(app, tabId)} />
        ) : (
          <TopicsSkeleton />
        ))}
      {sections.map((section) => (
        <div key={section.id} className={styles.section}>
          <TopicSectionView section={section} guard={guard} />
        </div>
      ))}
      {shouldShowBottomLoading && (
        <div className={styles.more}>
          <LoadingSpinner size={24} />
        </div>
      )}
    </div>
  )
}

/**
 * Hooks can't be called conditionally, so this is a component, mounted only while its tab is
 * active: a request doesn't scroll the other tabs.
 */
function ScrollToTop({ scroller }: { scroller: RefObject<HTMLDivElement | null> }) {
  useRequests(scrollToTopRequests, () =>
    scroller.current?.scrollTo({ top: 0, behavior: isMotionReduced() ? 'instant' : 'smooth' }),
  )
  return null
}
