/*
 * Shows the dialog for a failed renewal, with one button that leads to the payment and one that
 * puts it off. showRenewalFailure opens the layer and hands its close function to RenewalFailure,
 * which draws the card. Unless the caller passes another onUpdate, the first button opens the
 * store's subscriptions.
 */
import type { App } from '../../core/app'
import { imagePath } from '../../i18n/images'
import { textsOf, useTexts } from '../../i18n/locale'
import { PrimaryButton, SecondaryButton } from '../../ui/controls/Button'
import { DialogCard } from '../../ui/layers/DialogCard'
import { showRawDialog } from '../../ui/layers/showRawDialog'
import { Icon } from '../../ui/pictures/Icon'
import { Lines } from '../../ui/texts/Lines'
import styles from './showRenewalFailure.module.css'

/** The payment for the next period failed: leads to where it can be put right. */
export function showRenewalFailure(
  app: App,
  onUpdate: () => unknown = () => app.platform.store.openSubscriptions(),
): void {
  // The label is read once, when the dialog opens; the card takes its texts from the hook instead.
  showRawDialog(app, {
    label: textsOf(app.store).subscription.renewal_subscription_error_title,
    content: ({ close }) => <RenewalFailure onClose={close} onUpdate={onUpdate} />,
  })
}

function RenewalFailure({ onClose, onUpdate }: { onClose: () => void; onUpdate: () => unknown }) {
  const texts = useTexts().subscription

  // Closes before leading on, so the dialog is no longer waiting when the viewer comes back. The
  // result of onUpdate is handed on to the button.
  function update() {
    onClose()
    return onUpdate()
  }

  return (
    <DialogCard>
      <Icon path={imagePath('error_circle_ic')} size={40} className={styles.icon} />
      <h2 className={styles.title}>{texts.renewal_subscription_error_title}</h2>
      <p className={styles.message}>
        <Lines text={texts.renewal_subscription_error_message_1.trimEnd()} />
        <span className={styles.warning}>
          <Lines text={texts.renewal_subscription_error_message_2} />
        </span>
      </p>
      <div className={styles.buttons}>
        <PrimaryButton
          expanded
          size="medium"
          label={texts.update_payment_method}
          onPressed={update}
        />
        <SecondaryButton expanded size="medium" label={texts.later} onPressed={onClose} />
      </div>
    </DialogCard>
  )
}
