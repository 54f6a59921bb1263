import type { ReactNode } from 'react'

import { AppBar } from './AppBar'
import styles from './BarPage.module.css'

/** A page below its bar. What says that it loads, or could not, stands in the middle of the rest. */
export function BarPage({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <div className={styles.page}>
      <AppBar title={title} />
      {children}
    </div>
  )
}
