/*
 * The long form of the automatic purchase: what it does when on or off, the switch itself and
 * notes on how it works. It needs nothing but the season's id, so whatever shows it can place it
 * anywhere.
 */
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { ToggleSwitch } from '../../../ui/controls/ToggleSwitch'
import { Icon } from '../../../ui/pictures/Icon'
import styles from './AutoPurchaseSettings.module.css'
import { useAutoPurchase } from './useAutoPurchase'

/** Explains the automatic purchase and switches it: the content of a sheet or panel. */
export function AutoPurchaseSettings({ seasonId }: { seasonId: string }) {
  const texts = useTexts().auto_purchase
  const [isOn, change] = useAutoPurchase(seasonId)
  // Both descriptions are rendered whatever the state, and aria-hidden follows the switch, so a
  // screen reader hears just the one that applies. The notes below don't depend on the state.
  return (
    <div className={styles.settings}>
      <h2 className={styles.title}>{texts.setting}</h2>
      <div className={styles.card}>
        <div>
          <p className={styles.label}>
            <Icon tinted path={imagePath('ic_player')} size={16} />
            {texts.label_next_episode}
          </p>
          {/* Both keep their place, so that switching moves nothing. */}
          <div className={styles.descriptions}>
            <p aria-hidden={!isOn}>{texts.description_on}</p>
            <p aria-hidden={isOn}>{texts.description_off}</p>
          </div>
        </div>
        <ToggleSwitch label={texts.title} value={isOn} onChange={change} />
      </div>
      <ul className={styles.notes}>
        <li>{texts.how_it_works}</li>
        <li>{texts.insufficient_coins_note}</li>
        <li>{texts.exceptions_notice}</li>
      </ul>
    </div>
  )
}
