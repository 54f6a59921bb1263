import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { CoinBalance } from '../../models/coins'
import { Icon } from '../pictures/Icon'
import styles from './CoinBalanceCard.module.css'
import { formatDate } from './formatDate'

/** The viewer's coins, of which kind they are and which go next. */
export function CoinBalanceCard({ balance }: { balance: CoinBalance }) {
  const texts = useTexts()
  const { totalCoin, purchasedCoin, freeCoin, nearestExpirationAt, nearestExpiringAmount } = balance
  return (
    <section className={styles.card}>
      <p className={styles.total}>
        {texts.purchase.coins_held}
        <span className={styles.amount}>
          <Icon path={imagePath('coin')} />
          {formatCoinCount(totalCoin)}
        </span>
      </p>
      <p className={styles.parts}>
        {texts.purchased_and_free_coin({
          purchasedCoins: purchasedCoin,
          giftCoins: freeCoin,
        })}
      </p>
      {nearestExpirationAt !== null && nearestExpiringAmount !== null && (
        <p className={styles.expiring}>
          {texts.purchase_history.coin_expiring_notice({
            date: formatDate(nearestExpirationAt),
            coins: nearestExpiringAmount,
          })}
        </p>
      )}
    </section>
  )
}
