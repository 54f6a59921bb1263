/*
 * Renders the top of the unlock choices: a line of alert when an automatic purchase lacked coins,
 * then the title, then the coins the viewer holds. The outcome in the offer picks the wording,
 * while the balance is loaded apart from it, so the title doesn't wait for the coins.
 */
import { useLoaded } from '../../../core/useLoaded'
import { useTexts } from '../../../i18n/locale'
import { Lines } from '../../../ui/texts/Lines'
import { coinBalance } from '../../coins/coinBalance'
import styles from './UnlockHeader.module.css'
import type { LockedOffer } from './unlocking'

/** Asks how the viewer wants to go on, and says what they have for it. */
export function UnlockHeader({ offer: { episode, autoPurchase } }: { offer: LockedOffer }) {
  const texts = useTexts()
  // Without data the line of coins is left out. A balance of 0 is still an object, so it is shown
  // as 0.
  const coins = useLoaded(coinBalance).data
  const question = texts.episode_playing_option_select_sheet
  const { number: episodeNumber } = episode
  return (
    <header className={styles.header}>
      {autoPurchase === 'notEnoughCoin' && (
        <p className={styles.alert}>{question.automatic_purchase_not_enough_money}</p>
      )}
      <h2 className={styles.title}>
        <Lines
          text={
            autoPurchase === 'commercial'
              ? question.automatic_purchase_with_commercial({ episodeNumber })
              : question.title({ episodeNumber })
          }
        />
      </h2>
      {coins && (
        <p className={styles.coins}>
          {texts.total_holding_coin_with_detail({
            totalCoins: coins.totalCoin,
            purchasedCoins: coins.purchasedCoin,
            giftCoins: coins.freeCoin,
          })}
        </p>
      )}
    </header>
  )
}
