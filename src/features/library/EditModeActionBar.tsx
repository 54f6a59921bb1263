import { classes } from '../../ui/classes'
import { PrimaryButton } from '../../ui/controls/Button'
import styles from './EditModeActionBar.module.css'

interface Props {
  label: string
  isEnabled: boolean
  onPressed: () => unknown
  /** Off, the bar lies below the edge of the screen. */
  isShown: boolean
}

/**
 * What can be done with the chosen entries of a list; slides in at the lower edge of the nearest
 * positioned element, which should not be the one that scrolls.
 */
export function EditModeActionBar({ label, isEnabled, onPressed, isShown }: Props) {
  return (
    <div className={classes(styles.bar, isShown && styles.shown)} inert={!isShown}>
      <PrimaryButton
        expanded
        label={label}
        state={isEnabled ? 'enabled' : 'disabled'}
        onPressed={onPressed}
      />
    </div>
  )
}
