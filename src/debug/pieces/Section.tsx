/*
 * Puts a heading above a group of samples and picks the body's style by the wide flag, using the
 * normal one when it is omitted.
 */
import type { ReactNode } from 'react'

import styles from './Section.module.css'

export function Section({
  name,
  children,
  wide,
}: {
  name: string
  children: ReactNode
  /** Without side margins. */
  wide?: boolean
}) {
  return (
    <section className={styles.section}>
      <h2 className={styles.name}>{name}</h2>
      <div className={wide ? styles.wide : styles.content}>{children}</div>
    </section>
  )
}
