/*
 * Shows the service terms in a web screen and, when asked, a button that records the agreement and
 * closes the page with true. `RevisedTermsPage` waits for that true before it enters the home.
 * Opened without the flag, as from `TermsConsent`, the page is only for reading.
 */
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import { PrimaryButton } from '../../ui/controls/Button'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import styles from './ServiceTermsPage.module.css'
import { agreeToTerms, legalPageUrl } from './terms'

/** The terms, and the button that agrees to them when they are new to the viewer. */
export function ServiceTermsPage({
  shouldDisplayAgreeTosButton,
}: {
  shouldDisplayAgreeTosButton?: boolean
}) {
  const app = useApp()
  const texts = useTexts()
  const page = usePage<true>()

  async function agree() {
    // Awaited before the close: if it rejects, the page stays open and the opener is not told
    // true.
    await agreeToTerms(app)
    page.close(true)
  }

  return (
    <WebPageScreen
      url={legalPageUrl(app, 'service-terms')}
      title={texts.service_terms.terms_of_service}
      backThroughHistory={false}
    >
      {shouldDisplayAgreeTosButton && (
        <div className={styles.agree}>
          <PrimaryButton expanded label={texts.tos_revised.agree_button_label} onPressed={agree} />
        </div>
      )}
    </WebPageScreen>
  )
}
