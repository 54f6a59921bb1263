/*
 * Shows whether the automatic purchase of a season is on, with a switch to change it and a link to
 * more about it. The state and its change both come from the shared hook, so the card keeps none
 * of its own.
 */
import { useTexts } from '../../../i18n/locale'
import { TextLink } from '../../../ui/controls/TextLink'
import { ToggleSwitch } from '../../../ui/controls/ToggleSwitch'
import styles from './AutoPurchaseCard.module.css'
import { useAutoPurchase } from './useAutoPurchase'

/** The automatic purchase beside the controls of the full-screen player, in white. */
export function AutoPurchaseCard({
  seasonId,
  onDetails,
}: {
  seasonId: string
  /**
   * What the link opens is left to whoever shows the card.
   */
  onDetails: () => unknown
}) {
  const texts = useTexts().auto_purchase
  const [isOn, change] = useAutoPurchase(seasonId)
  return (
    <div className={styles.card}>
      <div className={styles.texts}>
        <p className={styles.label}>{texts.label_next_episode}</p>
        <p className={styles.description}>
          {isOn ? texts.description_on : texts.description_off}
          <TextLink className={styles.link} text={texts.detail} onTap={onDetails} />
        </p>
      </div>
      <ToggleSwitch label={texts.title} value={isOn} onChange={change} />
    </div>
  )
}
