import { classes } from '../classes'
import { Icon } from '../pictures/Icon'
import { LoadingSpinner } from '../states/LoadingSpinner'
import styles from './Button.module.css'
import { usePreventMultiTap } from './usePreventMultiTap'

export type ButtonState = 'enabled' | 'disabled' | 'loading'
export type ButtonSize = 'large' | 'medium' | 'small'

export interface ButtonProps {
  label: string
  /** Runs in the state `enabled` only. May return a promise; its failure is reported. */
  onPressed?: () => unknown
  state?: ButtonState
  size?: ButtonSize
  /** As wide as its parent. */
  expanded?: boolean
  /** A smaller text after the label. */
  subtitle?: string
  /** A picture before the label; a vector one takes the label's colour. */
  iconPath?: string
  /** The id of what tells it from another button with this label, for screen readers. */
  describedBy?: string
}

type Look = 'primary' | 'secondary' | 'white'

/** The main action of a screen or dialog. */
export function PrimaryButton(props: ButtonProps) {
  return <AppButton look="primary" {...props} />
}

export function SecondaryButton(props: ButtonProps) {
  return <AppButton look="secondary" {...props} />
}

/** For actions on top of pictures and beside a primary button. */
export function WhiteButton(props: ButtonProps & { horizontalPadding?: number | string }) {
  return <AppButton look="white" {...props} />
}

function AppButton({
  look,
  label,
  onPressed,
  state = 'enabled',
  size = 'large',
  expanded,
  subtitle,
  iconPath,
  describedBy,
  horizontalPadding,
}: ButtonProps & { look: Look; horizontalPadding?: number | string }) {
  const guard = usePreventMultiTap()
  const loading = state === 'loading'
  return (
    <button
      type="button"
      className={classes(styles.button, styles[look], styles[size], expanded && styles.expanded)}
      style={{ paddingLeft: horizontalPadding, paddingRight: horizontalPadding }}
      disabled={state === 'disabled'}
      aria-disabled={loading || undefined}
      aria-busy={loading || undefined}
      aria-describedby={describedBy}
      onClick={() => {
        if (state === 'enabled' && onPressed) guard(onPressed)
      }}
    >
      <span className={classes(styles.content, loading && styles.hidden)}>
        {iconPath && (
          <Icon path={iconPath} size={20} tinted={look !== 'secondary' || state === 'disabled'} />
        )}
        <span className={styles.label}>{label}</span>
        {subtitle && <span className={styles.subtitle}>{subtitle}</span>}
      </span>
      {loading && <LoadingSpinner size={16} className={styles.spinner} />}
    </button>
  )
}
