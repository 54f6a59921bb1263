/*
 * A single line with the state of a season's automatic purchase and its switch. The same hook that
 * serves the card and the settings gives the value and the change, while the info button leads to
 * the explanation.
 */
import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { ToggleSwitch } from '../../../ui/controls/ToggleSwitch'
import { Icon } from '../../../ui/pictures/Icon'
import styles from './AutoPurchaseRow.module.css'
import { showAutoPurchaseSettings } from './showAutoPurchaseSettings'
import { useAutoPurchase } from './useAutoPurchase'

interface Props {
  seasonId: string
  /** Within the ways to unlock, which stand on another ground. */
  isInUnlocking?: boolean
  /** On a work's page its short name says enough. */
  isShort?: boolean
  /**
   * Takes the place of the usual settings when given, for a caller that shows the explanation in
   * its own way.
   */
  onInfo?: () => void
}

/** Switches the automatic purchase of a season; the sign beside it explains it. */
export function AutoPurchaseRow({ seasonId, isInUnlocking, isShort, onInfo }: Props) {
  const app = useApp()
  const texts = useTexts().auto_purchase
  const [isOn, change] = useAutoPurchase(seasonId)
  // The switch keeps the short title as its label whichever name is seen, and the state is also
  // written out beside the name, so it doesn't hang on the switch alone.
  return (
    <div className={classes(styles.row, isInUnlocking && styles.inUnlocking)}>
      <Icon tinted path={imagePath('ic_player')} size={16} />
      <span className={classes(styles.label, isShort && styles.short)}>
        {isShort ? texts.title : texts.label_next_episode}
      </span>
      <span className={classes(styles.status, isOn && styles.on)}>
        {isOn ? texts.status_on : texts.status_off}
      </span>
      <IconButton
        path={imagePath('warning')}
        label={texts.setting}
        size={16}
        onPressed={onInfo ?? (() => showAutoPurchaseSettings(app, seasonId))}
      />
      <span className={styles.gap} />
      <ToggleSwitch size="small" label={texts.title} value={isOn} onChange={change} />
    </div>
  )
}
