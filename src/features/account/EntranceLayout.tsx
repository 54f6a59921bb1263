import { useState, type ReactNode } from 'react'

import { classes } from '../../ui/classes'
import styles from './EntranceLayout.module.css'

/** The screens before the home: a picture side above a white panel for the thumb. */
export function EntranceLayout({
  header,
  inert,
  children,
}: {
  header: ReactNode
  /** Takes no touches for now. */
  inert?: boolean
  children: ReactNode
}) {
  // Once: an animation of the style sheet alone would play again whenever the page is uncovered.
  const [isRising, setIsRising] = useState(true)
  return (
    <main className={styles.page} inert={inert}>
      <header className={styles.header}>{header}</header>
      <div
        className={classes(styles.panel, isRising && styles.rising)}
        onAnimationEnd={() => setIsRising(false)}
      >
        {children}
      </div>
    </main>
  )
}
