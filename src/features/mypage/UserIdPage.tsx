/*
 * Shows the viewer's id with a button that copies it and a toast that tells how the copying went.
 * The id comes from the store, and the clipboard is reached through `askPort`, so that a slow one
 * can't keep the viewer waiting.
 */
import { useAtomValue } from 'jotai'

import { askPort } from '../../core/askPort'
import { currentUserIdAtom } from '../../core/currentUser'
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { PrimaryButton } from '../../ui/controls/Button'
import { showToast } from '../../ui/layers/toasts'
import { BarPage } from '../../ui/screen/BarPage'
import { Lines } from '../../ui/texts/Lines'
import styles from './UserIdPage.module.css'

/** What the viewer quotes when they ask for help. */
export function UserIdPage() {
  const app = useApp()
  const page = usePage()
  const texts = useTexts().user_id
  const userId = useAtomValue(currentUserIdAtom) ?? ''

  async function copy() {
    // What the write resolves with is replaced by true, so that a finished write differs from the
    // `or: false` given to `askPort`, and the toast can tell them apart.
    const write = () => app.platform.clipboard.write(userId).then(() => true)
    const isCopied = await askPort(app, 'The clipboard', write, { within: 2_000, or: false })
    showToast(app, isCopied ? texts.copy_success : texts.copy_failure, { pageId: page.id })
  }

  return (
    <BarPage title={texts.title}>
      <div className={styles.content}>
        <p className={styles.id}>{userId}</p>
        <p className={styles.explanation}>
          <Lines text={texts.explanation} />
        </p>
        <PrimaryButton label={texts.copy} onPressed={copy} />
      </div>
    </BarPage>
  )
}
