import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { ToggleSwitch } from '../../ui/controls/ToggleSwitch'
import styles from './kit.module.css'

interface ButtonProps {
  label: string
  onPressed: () => unknown
  look?: 'danger' | 'start'
  disabled?: boolean
}

export function DebugButton({ label, onPressed, look, disabled }: ButtonProps) {
  return (
    <Pressable
      repeatable
      feedback="row"
      className={classes(styles.button, look && styles[look])}
      disabled={disabled}
      onPressed={onPressed}
    >
      {label}
    </Pressable>
  )
}

export function TextButton({ label, onPressed }: Pick<ButtonProps, 'label' | 'onPressed'>) {
  return (
    <Pressable repeatable feedback="icon" className={styles.textButton} onPressed={onPressed}>
      {label}
    </Pressable>
  )
}

export function CopyButton({ label, onPressed }: Pick<ButtonProps, 'label' | 'onPressed'>) {
  return (
    <Pressable
      repeatable
      feedback="icon"
      className={styles.iconButton}
      aria-label={label}
      title={label}
      onPressed={onPressed}
    >
      <svg width="18" height="18" viewBox="0 0 24 24" fill="none" stroke="currentColor" aria-hidden>
        <path
          d="M8 8V5a1 1 0 0 1 1-1h10a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1h-3M5 8h10a1 1 0 0 1 1 1v10a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1z"
          strokeWidth="2"
          strokeLinejoin="round"
        />
      </svg>
    </Pressable>
  )
}

interface SwitchProps {
  label: string
  value: boolean
  onChange: (value: boolean) => unknown
}

export function SwitchRow(props: SwitchProps) {
  return (
    <div className={styles.switch}>
      <span>{props.label}</span>
      <ToggleSwitch {...props} />
    </div>
  )
}

interface ChoiceProps<T> {
  label: string
  value: T
  choices: readonly (readonly [value: T, label: string])[]
  onChange: (value: T) => unknown
}

export function ChoiceRow<T>({ label, value, choices, onChange }: ChoiceProps<T>) {
  return (
    <label className={styles.choice}>
      {label}
      <select
        value={choices.findIndex(([choice]) => choice === value)}
        onChange={(event) => onChange(choices[Number(event.target.value)]![0])}
      >
        {choices.map(([, name], index) => (
          <option key={name} value={index}>
            {name}
          </option>
        ))}
      </select>
    </label>
  )
}
