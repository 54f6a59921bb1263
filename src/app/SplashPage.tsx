import { useEffect } from 'react'

import { useApp } from '../core/useApp'
import { pop } from '../navigation/stack'
import { openStartPage } from '../navigation/startPage'
import { usePage } from '../navigation/usePage'
import { classes } from '../ui/classes'
import { LoadingSpinner } from '../ui/states/LoadingSpinner'
import { MessagePanel } from '../ui/states/MessagePanel'
import styles from './SplashPage.module.css'

/** Takes over from the launch screen of index.html, whose mark stands at the same place. */
export function LoadingPage() {
  return (
    <main className={styles.page}>
      <img className={styles.mark} src="/icon.svg" alt="DORV" />
      <LoadingSpinner size={28} className={classes(styles.late, styles.progress)} />
    </main>
  )
}

/** The place to go when the app should choose its first page anew. */
export function SplashPage() {
  const app = useApp()
  useEffect(() => openStartPage(app), [app])
  return <LoadingPage />
}

/** Stands for a page whose code is still being fetched: after the launch screen it looks the same. */
export function UnfetchedPage() {
  const isInstant = usePage().location?.route.instant
  if (isInstant) return <LoadingPage />
  return (
    <main className={styles.page}>
      <LoadingSpinner className={styles.late} />
    </main>
  )
}

/** Nothing should lead to a route without a page; whoever gets there finds the way back. */
export function NotFoundPage() {
  const app = useApp()
  return <MessagePanel action={{ onTap: () => pop(app) || openStartPage(app) }} />
}
