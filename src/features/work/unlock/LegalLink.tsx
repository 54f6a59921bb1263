/*
 * A text link that opens the page with the seller's legal details; the title comes from the texts
 * in the viewer's language and the target from the routes.
 */
import { useApp } from '../../../core/useApp'
import { useTexts } from '../../../i18n/locale'
import { open } from '../../../navigation/open'
import { specificCommercialTransactionsLocation } from '../../../navigation/routes'
import { TextLink } from '../../../ui/controls/TextLink'
import styles from './LegalLink.module.css'

/** Leads to what the law has sellers tell. */
export function LegalLink() {
  const app = useApp()
  const text = useTexts().specific_commercial_transactions_title
  return (
    <TextLink
      className={styles.link}
      text={text}
      onTap={() => open(app, specificCommercialTransactionsLocation())}
    />
  )
}
