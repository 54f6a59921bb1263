/*
 * Shows the legal page on specific commercial transactions in a web page screen, with stepping
 * back through the web history turned off.
 */
import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { WebPageScreen } from '../../ui/screen/WebPageScreen'
import { legalPageUrl } from '../account/terms'

export function CommercialTransactionsPage() {
  const app = useApp()
  return (
    <WebPageScreen
      url={legalPageUrl(app, 'specific-commercial-transactions')}
      title={useTexts().specific_commercial_transactions_title}
      backThroughHistory={false}
    />
  )
}
