import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { CoinBalance } from '../../models/coins'
import { Icon } from '../pictures/Icon'
import styles from './CoinBalanceCard.module.css'
import { formatDate } from './formatDate'

/** The viewer's coins, of which kind they are and which go next; it keeps its place until they are known. */
export function CoinBalanceCard({ balance }: { balance: CoinBalance | undefined }) {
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
      {balance?.nearestExpirationAt && balance.nearestExpiringAmount !== null && (
        <p className={styles.expiring}>
          {texts.purchase_history.coin_expiring_notice({
            date: formatDate(balance.nearestExpirationAt),
            coins: balance.nearestExpiringAmount,
          })}
        </p>
      )}
    </section>
  )
}
