/*
 * Gives testers' pages their buttons, switches and choices, built on the app's own Pressable and
 * ToggleSwitch and a native select. None of them keeps state: values come in as props, and presses
 * or changes go straight to the caller's handler.
 */
import type { ReactNode } from 'react'

import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { ToggleSwitch } from '../../ui/controls/ToggleSwitch'
import { copyIcon } from './icons'
import styles from './kit.module.css'

interface ButtonProps {
  label: string
  onPressed: () => unknown
  /**
   * Each look is also the name of a class in kit.module.css, looked up as styles[look], so a new
   * one needs its class there.
   */
  look?: 'danger' | 'start' | 'confirm'
  disabled?: boolean
  icon?: ReactNode
}

export function DebugButton({ label, onPressed, look, disabled, icon }: ButtonProps) {
  return (
    <Pressable
      repeatable
      feedback="row"
      className={classes(styles.button, look && styles[look])}
      disabled={disabled}
      onPressed={onPressed}
    >
      {icon}
      {label}
    </Pressable>
  )
}

export function TextButton({ label, onPressed, icon }: Omit<ButtonProps, 'look' | 'disabled'>) {
  return (
    <Pressable repeatable feedback="icon" className={styles.textButton} onPressed={onPressed}>
      {icon}
      {label}
    </Pressable>
  )
}

/**
 * Shows nothing but an icon, so the label serves as its accessible name and its tooltip.
 */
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
      {copyIcon}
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
  /** With the label above, for long choices. */
  stacked?: boolean
}

/**
 * The options carry indexes, because a select hands back strings while T may be anything, null
 * included. Picking the third option gives '2', and choices[2][0] goes to onChange. The current
 * value is found with ===, so an equal but distinct object would match no option.
 */
export function ChoiceRow<T>({ label, value, choices, onChange, stacked }: ChoiceProps<T>) {
  return (
    <label className={classes(styles.choice, stacked && styles.stacked)}>
      {label}
      <select
        value={choices.findIndex(([choice]) => choice === value)}
        onChange={(event) => onChange(choices[Number(event.target.value)]![0])}
      >
        {choices.map(([, name], index) => (
          <option key={index} value={index}>
            {name}
          </option>
        ))}
      </select>
    </label>
  )
}
