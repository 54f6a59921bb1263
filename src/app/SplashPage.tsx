import { useEffect, useState, type ReactNode } from 'react'

import icon from '../../assets/icon.svg?inline'
import { useApp } from '../core/useApp'
import { useTexts } from '../i18n/locale'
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
      <img className={styles.mark} src={icon} alt="DORV" />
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

/** Shown while the code of a page or dialog is being fetched. */
export function UnfetchedPage() {
  const { location } = usePage()
  return (
    <Unfetched>
      {location?.route.instant ? (
        // After the launch screen it looks the same.
        <LoadingPage />
      ) : (
        location && (
          <main className={styles.page}>
            <LoadingSpinner className={styles.late} />
          </main>
        )
      )}
    </Unfetched>
  )
}

const PATIENCE_MS = 5_000

/** Shows its children for a while, and then what may be wrong. The fetching goes on. */
export function Unfetched({ children }: { children: ReactNode }) {
  const app = useApp()
  const texts = useTexts()
  const { location, close } = usePage()
  const [isLate, setIsLate] = useState(false)
  useEffect(() => app.clock.after(PATIENCE_MS, () => setIsLate(true)), [app])

  if (!isLate) return children
  // Below the first page there is none to go back to.
  const action = location?.route.instant ? undefined : { onTap: () => close() }
  return <MessagePanel message={texts.error_dialog.guide} action={action} />
}

/** For a route without a page, to which nothing should lead: offers the way back. */
export function NotFoundPage() {
  const app = useApp()
  return <MessagePanel action={{ onTap: () => pop(app) || openStartPage(app) }} />
}
