import type { ReactNode } from 'react'

import styles from './HighlightCard.module.css'

/** A card with a glowing edge. */
export function HighlightCard({ children }: { children: ReactNode }) {
  return <div className={styles.card}>{children}</div>
}
