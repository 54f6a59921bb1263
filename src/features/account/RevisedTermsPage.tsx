/*
 * Puts a dialog that can't be dismissed over a loading view. Its one button opens the service
 * terms, and only a truthy result from there leads home; after any other the dialog is still there
 * to be tapped again.
 */
import { Dialog } from '@base-ui/react/dialog'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { serviceTermsLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { enterHome } from '../../navigation/startPage'
import { useBack } from '../../navigation/useBack'
import { PrimaryButton } from '../../ui/controls/Button'
import { DialogCard } from '../../ui/layers/DialogCard'
import { DialogFrame } from '../../ui/layers/DialogFrame'
import { LoadingView } from '../../ui/states/LoadingView'
import styles from './RevisedTermsPage.module.css'

/** Holds up a viewer who has not agreed to the terms that are in force. Back leads nowhere. */
export function RevisedTermsPage() {
  const app = useApp()
  const texts = useTexts().tos_revised
  // The empty handler takes Back and does nothing with it; the flags on `DialogFrame` shut the
  // dialog's own ways out.
  useBack(() => {})

  async function readTerms() {
    // Without this flag the terms page has no agree button, and so nothing that closes it with
    // true.
    const hasAgreed = await push(app, serviceTermsLocation({ shouldDisplayAgreeTosButton: true }))
    if (hasAgreed) enterHome(app)
  }

  return (
    <>
      <LoadingView />
      <DialogFrame dismissOnBarrierTap={false} allowBackDismiss={false}>
        <DialogCard>
          <Dialog.Title className={styles.title}>{texts.dialog_title}</Dialog.Title>
          <Dialog.Description className={styles.message}>{texts.dialog_message}</Dialog.Description>
          <PrimaryButton label={texts.dialog_button_label} onPressed={readTerms} />
        </DialogCard>
      </DialogFrame>
    </>
  )
}
