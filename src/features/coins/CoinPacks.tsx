/*
 * Draws a list of coin packs and hands the chosen plan to sellCoins when its price button is
 * pressed. The plans come from the caller, in the order in which they are shown. A target, if
 * there is one, travels along as a check on the balance.
 */
import { useApp } from '../../core/useApp'
import { formatCoinCount } from '../../i18n/formatCoinCount'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { PrimaryButton } from '../../ui/controls/Button'
import { Icon } from '../../ui/pictures/Icon'
import { hasCoins } from './coinBalance'
import styles from './CoinPacks.module.css'
import type { CoinPlan } from './coinPlans'
import { OutlinedLabel } from './OutlinedLabel'
import { sellCoins } from './sellCoins'

interface Props {
  plans: readonly CoinPlan[]
  /** How many coins the viewer has come for. */
  target?: number
}

/** The packs on sale, each with its price. */
export function CoinPacks({ plans, target }: Props) {
  const app = useApp()
  const texts = useTexts()
  // Passed as a function, so the balance is looked up when sellCoins asks and not when the list is
  // drawn. Without a target there is no such check; a target of 0 still gets one.
  const isNeedless = target === undefined ? undefined : () => hasCoins(app, target)

  return (
    <ul className={styles.packs}>
      {plans.map((plan) => {
        // The productId serves as React's key and so has to be unique among the plans. A missing
        // bonusCoin leaves the label out, but a bonus of 0 would still show one.
        const { productId, coin, bonusCoin, priceText } = plan
        return (
          <li key={productId} className={styles.pack}>
            <Icon path={imagePath('coin')} size={20} />
            <b className={styles.coins}>{formatCoinCount(coin)}</b>
            {bonusCoin !== undefined && (
              <span className={styles.bonus}>
                <OutlinedLabel>{texts.purchase.coin_deals({ coins: bonusCoin })}</OutlinedLabel>
              </span>
            )}
            <span className={styles.price}>
              <PrimaryButton
                expanded
                size="small"
                label={priceText}
                onPressed={() =>
                  sellCoins(app, { source: 'coinPurchasePage', plan, isNeedless, dims: true })
                }
              />
            </span>
          </li>
        )
      })}
    </ul>
  )
}
