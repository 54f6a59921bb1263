import { Dialog } from '@base-ui/react/dialog'

import { usePage } from '../../navigation/usePage'
import { Lines } from '../texts/Lines'
import { Notes } from '../texts/Notes'
import styles from './AppDialog.module.css'
import { DialogButtons } from './DialogButtons'
import { DialogCard } from './DialogCard'
import { DialogFrame } from './DialogFrame'

export interface AppDialogOptions {
  title: string
  /** A small line under the title. */
  subtitle?: string
  message?: string
  /** For a message that is a list. */
  isLeftAligned?: boolean
  primaryLabel: string
  /** What the first button means, in small letters. */
  primarySubtitle?: string
  /** Without it there is no second button. */
  secondaryLabel?: string
  onPrimary?: () => unknown
  onSecondary?: () => unknown
  /** Off, `onPrimary` is called while the dialog is still open; it closes without waiting for it. */
  closeBeforePrimary?: boolean
  /** 327 when absent; in landscape half of the screen's width less 16. */
  width?: number
  dismissOnBarrierTap?: boolean
  allowBackDismiss?: boolean
  keepInSafeArea?: boolean
}

export type AppDialogChoice = 'primary' | 'secondary'

/** The content of `showAppDialog`. */
export function AppDialog({
  title,
  subtitle,
  message,
  isLeftAligned,
  primaryLabel,
  primarySubtitle,
  secondaryLabel,
  onPrimary,
  onSecondary,
  closeBeforePrimary = true,
  width,
  ...frame
}: AppDialogOptions) {
  const page = usePage<AppDialogChoice>()

  function choosePrimary() {
    if (closeBeforePrimary) page.close('primary')
    try {
      return onPrimary?.()
    } finally {
      page.close('primary')
    }
  }

  function chooseSecondary() {
    page.close('secondary')
    return onSecondary?.()
  }

  return (
    <DialogFrame {...frame}>
      <DialogCard width={width}>
        <Dialog.Title className={styles.title}>
          <Lines text={title} />
        </Dialog.Title>
        {subtitle && (
          <p className={styles.subtitle}>
            <Lines text={subtitle} />
          </p>
        )}
        {message && (
          <Dialog.Description className={styles.message} render={<div />}>
            {isLeftAligned ? <Notes text={message} /> : <Lines text={message} />}
          </Dialog.Description>
        )}
        <DialogButtons
          primaryLabel={primaryLabel}
          primarySubtitle={primarySubtitle}
          onPrimary={choosePrimary}
          secondaryLabel={secondaryLabel}
          onSecondary={chooseSecondary}
        />
      </DialogCard>
    </DialogFrame>
  )
}
