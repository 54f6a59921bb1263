import { classes } from '../classes'
import { Pressable } from './Pressable'
import styles from './ToggleSwitch.module.css'

interface Props {
  /** What screen readers call it. */
  label: string
  value: boolean
  onChange: (value: boolean) => unknown
  size?: 'small' | 'middle'
}

/** On or off. It shows what `value` says and keeps nothing itself. */
export function ToggleSwitch({ label, value, onChange, size = 'middle' }: Props) {
  return (
    <Pressable
      repeatable
      feedback="icon"
      className={classes(styles.track, styles[size])}
      role="switch"
      aria-checked={value}
      aria-label={label}
      onPressed={() => onChange(!value)}
    >
      <span className={styles.knob} />
    </Pressable>
  )
}
