import type { ReactNode } from 'react'

import styles from './DialogCard.module.css'

/** The raised panel in which most dialogs stand. */
export function DialogCard({ width, children }: { width?: number; children: ReactNode }) {
  return (
    <div className={styles.card} style={{ width }}>
      {children}
    </div>
  )
}
