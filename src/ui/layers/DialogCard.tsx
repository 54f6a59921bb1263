import type { ReactNode } from 'react'

import styles from './DialogCard.module.css'

/** The raised panel in which most dialogs stand. */
export function DialogCard({ width = 327, children }: { width?: number; children: ReactNode }) {
  return (
    <div className={styles.card} style={{ width }}>
      {children}
    </div>
  )
}
