import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import { TextLink } from '../../ui/controls/TextLink'
import { openPaymentMethodPage } from './helpPages'
import styles from './PaymentMethodLink.module.css'

/**
 * Leads to the page on billing, payment methods and cancellation. A sheet can do something first, such
 * as close: it is handed the way there and takes it when it likes.
 */
export function PaymentMethodLink({
  onTap = (openPage) => openPage(),
}: {
  onTap?: (openPage: () => void) => unknown
}) {
  const app = useApp()
  const text = useTexts().subscription.payment_and_method_cancellation
  const openPage = () => openPaymentMethodPage(app)
  return <TextLink text={text} className={styles.link} onTap={() => onTap(openPage)} />
}
