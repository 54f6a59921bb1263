/*
 * Warns of what is lost with an account, asks once more in a dialog and then runs the deletion
 * while the screen is dimmed. An error ends up in state, and the page then shows it in place of
 * the warnings and the button. After a success this component does not navigate by itself.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { PrimaryButton } from '../../ui/controls/Button'
import { dimWhile } from '../../ui/layers/dimming'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { BarPage } from '../../ui/screen/BarPage'
import { FailedView } from '../../ui/states/FailedView'
import { Lines } from '../../ui/texts/Lines'
import styles from './AccountDeletionPage.module.css'
import { deleteAccount } from './deleteAccount'

/** What the viewer should know before they delete their account, and the question whether they will. */
export function AccountDeletionPage() {
  const app = useApp()
  const texts = useTexts()
  const { account_deletion: deletion, account_setting, cancel_button, error_dialog } = texts
  // The error is wrapped in an object so that the check in the markup works for whatever was
  // thrown, even undefined.
  const [failure, setFailure] = useState<{ readonly error: unknown }>()

  async function ask() {
    const choice = await showAppDialog(app, {
      title: deletion.confirm_title,
      message: deletion.confirm_subtitle,
      primaryLabel: deletion.delete_button,
      secondaryLabel: cancel_button.cancel,
      dismissOnBarrierTap: false,
    })
    // Anything but the primary button, be it cancelling or closing the dialog without a choice,
    // ends here before the deletion starts.
    if (choice !== 'primary') return
    // The rejection is caught here, so `ask` itself does not fail. The failure is not reset
    // afterwards: the delete button stays away until the page is opened anew.
    await dimWhile(app, () => deleteAccount(app)).catch((error: unknown) => setFailure({ error }))
  }

  return (
    <BarPage title={account_setting.account_deletion}>
      {failure ? (
        <FailedView error={failure.error} message={error_dialog.message} />
      ) : (
        <div className={styles.content}>
          <h2 className={styles.title}>
            <Lines text={deletion.warning_title} />
          </h2>
          <p>
            <Lines text={deletion.warning_subtitle} />
          </p>
          <Warning title={deletion.data_loss_title} detail={deletion.data_loss_detail} />
          <Warning title={deletion.subscription_title} detail={deletion.subscription_detail} />
          <div className={styles.delete}>
            <PrimaryButton label={deletion.delete_button} onPressed={ask} />
          </div>
        </div>
      )}
    </BarPage>
  )
}

function Warning({ title, detail }: { title: string; detail: string }) {
  return (
    <section>
      <h3 className={styles.warning}>
        <Lines text={title} />
      </h3>
      <p className={styles.detail}>
        <Lines text={detail} />
      </p>
    </section>
  )
}
