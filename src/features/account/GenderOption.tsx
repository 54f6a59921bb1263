/*
 * A radio whose checked state belongs to the caller: a tap only calls `onTap`, and the mark moves
 * when `selected` changes.
 */
import { Pressable } from '../../ui/controls/Pressable'
import styles from './GenderOption.module.css'

interface Props {
  label: string
  selected: boolean
  onTap: () => void
}

export function GenderOption({ label, selected, onTap }: Props) {
  return (
    <Pressable
      repeatable
      className={styles.option}
      role="radio"
      aria-checked={selected}
      onPressed={onTap}
    >
      {label}
    </Pressable>
  )
}
