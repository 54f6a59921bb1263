/*
 * Draws the dialog that asks the viewer to turn notifications on, with a sample notification over
 * the picture of a phone. It decides nothing itself: the buttons close the page with a result, and
 * the code that opened the sheet acts on it.
 */
import { Dialog } from '@base-ui/react/dialog'

import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { DialogButtons } from '../../ui/layers/DialogButtons'
import { DialogCard } from '../../ui/layers/DialogCard'
import { DialogFrame } from '../../ui/layers/DialogFrame'
import { Lines } from '../../ui/texts/Lines'
import styles from './NotificationAppealSheet.module.css'

/** Closes with true for a viewer who wants to turn notifications on. */
export function NotificationAppealSheet() {
  // The primary button closes with true and the secondary one with no value, so whoever awaits the
  // result must take undefined as a refusal too.
  const page = usePage<boolean>()
  const texts = useTexts()
  // The sample is hidden from assistive technology, which would otherwise read its texts as if
  // they were part of the question. `Dialog.Title` and `Dialog.Description` are what names and
  // describes the dialog there.
  return (
    <DialogFrame>
      <DialogCard>
        <div className={styles.picture} aria-hidden>
          <img className={styles.phone} src={imagePath('device_image')} alt="" />
          <div className={styles.sample}>
            <img className={styles.logo} src={imagePath('android_app_icon')} alt="" />
            <p className={styles.sampleTitle}>{texts.push_notification_appeal_sample_title}</p>
            <p className={styles.sampleText}>{texts.push_notification_appeal_sample_description}</p>
          </div>
        </div>
        <Dialog.Title className={styles.title}>{texts.push_notification_appeal_title}</Dialog.Title>
        <Dialog.Description className={styles.description}>
          <Lines text={texts.push_notification_appeal_description} />
        </Dialog.Description>
        <DialogButtons
          primaryLabel={texts.push_notification_appeal_ok}
          onPrimary={() => page.close(true)}
          secondaryLabel={texts.push_notification_appeal_cancel}
          onSecondary={() => page.close()}
        />
      </DialogCard>
    </DialogFrame>
  )
}
