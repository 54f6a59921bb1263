/*
 * Draws one entry of the coin history: title and date on one side, amount on the other. Whether an
 * expiry is given decides on the bonus icon and the small caption, and an expired one switches the
 * row and both icons to their disabled look.
 */
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { classes } from '../../ui/classes'
import { Icon } from '../../ui/pictures/Icon'
import { SmallCaption } from '../../ui/texts/SmallCaption'
import styles from './CoinHistoryRow.module.css'
import { formatHistoryDate, type CoinExpiryInfo } from './purchaseHistory'

interface Props {
  title: string
  amount: number
  /** ISO 8601. */
  dateText: string
  /**
   * Left out for entries that can't expire; they get no bonus icon and no caption.
   */
  expiry?: CoinExpiryInfo
}

/** Coins that came or went. */
export function CoinHistoryRow({ title, amount, dateText, expiry }: Props) {
  // Undefined without an expiry, which counts as not expired.
  const isExpired = expiry?.isExpired
  return (
    <div className={classes(styles.row, isExpired && styles.expired)}>
      <div className={styles.about}>
        <p className={styles.title}>
          {expiry && <Icon path={imagePath(isExpired ? 'bonus_disable' : 'bonus')} size={16} />}
          <span>{title}</span>
        </p>
        <p className={styles.date}>{formatHistoryDate(dateText)}</p>
      </div>
      <div className={styles.coins}>
        <p className={styles.amount}>
          <Icon path={imagePath(isExpired ? 'history_coin_disable' : 'history_coin')} size={20} />
          {formatCoinCount(amount)}
        </p>
        {expiry?.label && <SmallCaption text={expiry.label} />}
      </div>
    </div>
  )
}
