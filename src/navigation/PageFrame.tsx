import { Activity, Suspense, useEffect, type ReactNode } from 'react'

import { PageBoundary } from './PageBoundary'
import styles from './PageFrame.module.css'
import { PageContext, type Page } from './usePage'

/** A page's own scroll container. While hidden the page keeps its state, but its effects rest. */
export function PageFrame({
  page,
  visible,
  loading,
  children,
}: {
  page: Page
  visible: boolean
  /** Shown until the page's code is fetched. */
  loading: ReactNode
  children: ReactNode
}) {
  const { covered, scroller } = page
  // Keys scroll what has the focus, and the page below has just lost it.
  useEffect(() => {
    if (!covered && document.activeElement === document.body) {
      scroller.current?.focus({ preventScroll: true })
    }
  }, [covered, scroller])

  return (
    <Activity mode={visible ? 'visible' : 'hidden'}>
      <PageContext value={page}>
        <div ref={scroller} className={styles.scroller} tabIndex={-1}>
          <PageBoundary>
            <Suspense fallback={loading}>{children}</Suspense>
          </PageBoundary>
        </div>
      </PageContext>
    </Activity>
  )
}
