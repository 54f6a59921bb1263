import type { ReactNode } from 'react'

import styles from './OutlinedLabel.module.css'

/** A tag in a thin outline of the brand's colours. */
export function OutlinedLabel({ children }: { children: ReactNode }) {
  return <span className={styles.label}>{children}</span>
}
