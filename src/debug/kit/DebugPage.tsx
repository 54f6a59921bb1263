import type { ReactNode } from 'react'

import { AppBar } from '../../ui/screen/AppBar'
import styles from './kit.module.css'

interface Props {
  title: string
  /** At the right end of the title bar. */
  action?: ReactNode
  children: ReactNode
}

/** The frame of every page for testers, whose texts are Japanese in all languages. */
export function DebugPage({ title, action, children }: Props) {
  return (
    <div lang="ja" className={styles.page}>
      <AppBar title={title} action={action} />
      <div className={styles.content}>{children}</div>
    </div>
  )
}
