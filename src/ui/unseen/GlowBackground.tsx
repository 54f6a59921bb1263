import type { ReactNode } from 'react'

import styles from './GlowBackground.module.css'

/** The page colour with an orange glow from the upper left corner. */
export function GlowBackground({ children }: { children: ReactNode }) {
  return <div className={styles.glow}>{children}</div>
}
