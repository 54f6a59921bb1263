/*
 * Shows the closing message once an account has been deleted, and restarts the app through the
 * platform when the viewer returns to it.
 */
import { useEffect } from 'react'

import { onReturn } from '../../core/runState'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useBack } from '../../navigation/useBack'
import { Icon } from '../../ui/pictures/Icon'
import { Lines } from '../../ui/texts/Lines'
import styles from './AccountDeletionCompletedPage.module.css'

/** Nothing leads on from here. Whoever comes back to the app finds it as on the first day. */
export function AccountDeletionCompletedPage() {
  const app = useApp()
  const texts = useTexts().account_deletion
  // The handler does nothing, so a back request handed to it leaves the viewer on this page.
  useBack(() => {})
  // The effect returns what onReturn gives back, so React runs it as the cleanup when the page
  // goes.
  useEffect(() => onReturn(app, () => app.platform.lifecycle.restart()), [app])
  return (
    <main className={styles.page}>
      <Icon path={imagePath('icon_complete')} size={60} />
      <h1 className={styles.title}>
        <Lines text={texts.completed_title} />
      </h1>
      <p className={styles.detail}>
        <Lines text={texts.completed_detail} />
      </p>
    </main>
  )
}
