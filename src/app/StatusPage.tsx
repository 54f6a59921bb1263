/*
 * Lays out a picture, a title and a description, with room for an action below them. The update
 * and maintenance pages share it and bring their own texts.
 */
import type { ReactNode } from 'react'

import { useBack } from '../navigation/useBack'
import { Lines } from '../ui/texts/Lines'
import styles from './StatusPage.module.css'

interface Props {
  picture: string
  title: string
  description: string
  /**
   * Left out by the maintenance page, which offers no action; the box around it is then not drawn
   * either.
   */
  children?: ReactNode
}

/** The whole screen says why the service can't be used now. Back leads nowhere. */
export function StatusPage({ picture, title, description, children }: Props) {
  useBack(() => {})
  return (
    <main className={styles.page}>
      <img className={styles.picture} src={picture} width={500} height={450} alt="" />
      <h1 className={styles.title}>
        <Lines text={title} />
      </h1>
      <p className={styles.description}>
        <Lines text={description} />
      </p>
      {children && <div className={styles.action}>{children}</div>}
    </main>
  )
}
