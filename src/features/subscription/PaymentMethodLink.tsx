import { useTexts } from '../../i18n/locale'
import styles from './PaymentMethodLink.module.css'
import { Pressable } from '../../ui/controls/Pressable'

/** Leads to the page on billing, payment methods and cancellation. */
export function PaymentMethodLink({ onTap }: { onTap: () => unknown }) {
  const texts = useTexts().subscription
  return (
    <Pressable feedback="icon" className={styles.link} onPressed={onTap}>
      {texts.payment_and_method_cancellation}
    </Pressable>
  )
}
