/*
 * Shows the privacy policy from its legal URL in a web screen, with `backThroughHistory` off as
 * for the service terms.
 */
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { legalPageUrl } from './terms'

export function PrivacyPolicyPage() {
  const app = useApp()
  return (
    <WebPageScreen
      url={legalPageUrl(app, 'privacy-policy')}
      title={useTexts().privacy_policy.privacy_policy}
      backThroughHistory={false}
    />
  )
}
