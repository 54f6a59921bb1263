import { useTexts } from '../../i18n/locale'
import styles from './PaymentMethodLink.module.css'
import { TextLink } from '../../ui/controls/TextLink'

/** Leads to the page on billing, payment methods and cancellation. */
export function PaymentMethodLink({ onTap }: { onTap: () => unknown }) {
  const texts = useTexts().subscription
  return (
    <TextLink text={texts.payment_and_method_cancellation} className={styles.link} onTap={onTap} />
  )
}
