import { PrimaryButton, SecondaryButton } from '../controls/Button'
import styles from './DialogButtons.module.css'

interface Props {
  primaryLabel: string
  primarySubtitle?: string
  onPrimary: () => unknown
  secondaryLabel?: string
  /** Without it the second button is disabled. */
  onSecondary?: () => unknown
}

/** The one or two buttons at the foot of a dialog. */
export function DialogButtons({
  primaryLabel,
  primarySubtitle,
  onPrimary,
  secondaryLabel,
  onSecondary,
}: Props) {
  return (
    <div className={styles.buttons}>
      <PrimaryButton
        expanded
        size="medium"
        label={primaryLabel}
        subtitle={primarySubtitle}
        onPressed={onPrimary}
      />
      {secondaryLabel && (
        <SecondaryButton
          expanded
          size="medium"
          label={secondaryLabel}
          state={onSecondary ? 'enabled' : 'disabled'}
          onPressed={onSecondary}
        />
      )}
    </div>
  )
}
