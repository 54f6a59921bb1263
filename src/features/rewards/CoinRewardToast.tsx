import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import styles from './CoinRewardToast.module.css'

/** The notice of coins received; show it in the middle of the screen for 3000 ms. */
export function CoinRewardToast({ label, coins }: { label: string; coins: number }) {
  const texts = useTexts().daily_bonus_dialog.coin_reward_toast
  return (
    <div className={styles.card}>
      <p className={styles.label}>{label}</p>
      <img className={styles.coin} src={imagePath('coin')} alt="" />
      <p className={styles.amount}>{texts.coin_count({ coins })}</p>
      <p className={styles.note}>{texts.rewarded}</p>
    </div>
  )
}
