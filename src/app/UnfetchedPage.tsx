import { useEffect, useState, type ReactNode } from 'react'

import { useApp } from '../core/useApp'
import { useTexts } from '../i18n/locale'
import { usePage } from '../navigation/usePage'
import { LoadingSpinner } from '../ui/states/LoadingSpinner'
import { MessagePanel } from '../ui/states/MessagePanel'
import { LoadingPage } from './LoadingPage'
import styles from './LoadingPage.module.css'

/** Shown while the code of a page or dialog is being fetched. */
export function UnfetchedPage() {
  const { location } = usePage()
  return (
    <Unfetched>
      {location?.route.instant ? (
        // After the launch screen it looks the same.
        <LoadingPage />
      ) : (
        location && <LateSpinner />
      )}
    </Unfetched>
  )
}

export function LateSpinner() {
  return (
    <div className={styles.page}>
      <LoadingSpinner className={styles.late} />
    </div>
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
