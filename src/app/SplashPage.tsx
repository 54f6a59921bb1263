import { useEffect } from 'react'

import { useApp } from '../core/useApp'
import { openStartPage } from '../navigation/startPage'
import { LoadingSpinner } from '../ui/LoadingSpinner'
import styles from './SplashPage.module.css'

/** Takes over from the launch screen of index.html, whose mark stands at the same place. */
export function LoadingPage() {
  return (
    <main className={styles.page}>
      <img className={styles.mark} src="/icon.svg" alt="DORV" />
      <LoadingSpinner size={28} className={styles.progress} />
    </main>
  )
}

/** The place to go when the app should choose its first page anew. */
export function SplashPage() {
  const app = useApp()
  useEffect(() => openStartPage(app), [app])
  return <LoadingPage />
}

export function NotFoundPage() {
  return (
    <main className={styles.page}>
      <img className={styles.mark} src="/icon.svg" alt="DORV" />
    </main>
  )
}
