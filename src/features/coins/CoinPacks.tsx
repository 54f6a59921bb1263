import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { textsOf, useTexts } from '../../i18n/locale'
import { PrimaryButton } from '../../ui/controls/Button'
import { showToast } from '../../ui/layers/toasts'
import { Icon } from '../../ui/pictures/Icon'
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { OutlinedLabel } from './OutlinedLabel'
import type { CoinPlan } from './coinPlans'
import { sellCoins } from './sellCoins'
import styles from './CoinPacks.module.css'

/** The packs on sale, each with its price. */
export function CoinPacks({ plans }: { plans: readonly CoinPlan[] }) {
  const app = useApp()
  const texts = useTexts()

  function buy(plan: CoinPlan) {
    return sellCoins(app, {
      source: 'coinPurchasePage',
      plan,
      dims: true,
      async whenCredited() {
        const { coin_bought } = textsOf(app.store).purchase_coin
        showToast(app, coin_bought, { iconPath: imagePath('success') })
      },
    })
  }

  return (
    <ul className={styles.packs}>
      {plans.map((plan) => {
        const { productId, coin, bonusCoin, storePackage } = plan
        return (
          <li key={productId} className={styles.pack}>
            <Icon path={imagePath('coin')} size={20} />
            <b className={styles.coins}>{formatCoinCount(coin)}</b>
            {bonusCoin !== undefined && (
              <span className={styles.bonus}>
                <OutlinedLabel>
                  {texts.purchase.coin_deals({ coins: formatCoinCount(bonusCoin) })}
                </OutlinedLabel>
              </span>
            )}
            <span className={styles.price}>
              <PrimaryButton
                expanded
                size="small"
                label={storePackage.product.priceText}
                onPressed={() => buy(plan)}
              />
            </span>
          </li>
        )
      })}
    </ul>
  )
}
