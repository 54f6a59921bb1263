import { Activity, Suspense, type ReactNode } from 'react'

import { PageBoundary } from './PageBoundary'
import styles from './PageFrame.module.css'
import { PageContext, type Page } from './usePage'

/** A page's own scroll container. While hidden the page keeps its state, but its effects rest. */
export function PageFrame({
  page,
  label,
  visible,
  loading,
  children,
}: {
  page: Page
  /** What screen readers call it; the page's title when absent. */
  label?: string
  visible: boolean
  /** Shown until the page's code is fetched. */
  loading: ReactNode
  children: ReactNode
}) {
  return (
    <Activity mode={visible ? 'visible' : 'hidden'}>
      <PageContext value={page}>
        <div
          ref={page.scroller}
          className={styles.scroller}
          data-frame
          role="group"
          aria-label={label}
          tabIndex={-1}
        >
          <PageBoundary>
            <Suspense fallback={loading}>{children}</Suspense>
          </PageBoundary>
        </div>
      </PageContext>
    </Activity>
  )
}
