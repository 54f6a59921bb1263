/*
 * Joins three translated parts into one note whose middle part opens the subscription FAQ; the
 * parts have to be translated together, since they are read as one sentence.
 */
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { BulletLinkNote } from './BulletLinkNote'
import { openSubscriptionFaq } from './helpPages'

/** Says where to read how a plan is ended. */
export function CancellationNote() {
  const app = useApp()
  const texts = useTexts().my_subscription
  return (
    <BulletLinkNote
      before={texts.cancel_subscription_instructions_1}
      link={texts.cancel_subscription_instructions_2}
      after={texts.cancel_subscription_instructions_3}
      onLinkTap={() => openSubscriptionFaq(app)}
    />
  )
}
