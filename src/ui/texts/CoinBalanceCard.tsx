import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { CoinBalance } from '../../models/coins'
import { Icon } from '../pictures/Icon'
import styles from './CoinBalanceCard.module.css'
import { formatDate } from './formatDate'

interface Props {
  /** Until it is known, the card keeps its place. */
  balance: CoinBalance | undefined
  /** Also tells which coins go next. */
  hasExpiry?: boolean
}

/** The viewer's coins, and of which kind they are. */
export function CoinBalanceCard({ balance, hasExpiry = false }: Props) {
  const texts = useTexts()
  return (
    <section className={styles.card}>
      <p className={styles.total}>
        {texts.purchase.coins_held}
        <span className={styles.amount}>
          <Icon path={imagePath('coin')} />
          {formatCoinCount(balance?.totalCoin)}
        </span>
      </p>
      <p className={styles.parts}>
        {texts.purchased_and_free_coin({
          purchasedCoins: formatCoinCount(balance?.purchasedCoin),
          giftCoins: formatCoinCount(balance?.freeCoin),
        })}
      </p>
      {hasExpiry && balance?.nearestExpirationAt && balance.nearestExpiringAmount !== null && (
        <p className={styles.expiring}>
          {texts.purchase_history.coin_expiring_notice({
            date: formatDate(balance.nearestExpirationAt),
            // A text keeps its digits ungrouped.
            coins: String(balance.nearestExpiringAmount),
          })}
        </p>
      )}
    </section>
  )
}
