/*
 * Draws one choice as a pressable row with the radio role. It keeps no state: the caller holds the
 * selection, learns of a press through `onTap` and passes `selected` back in.
 */
import { Pressable } from '../controls/Pressable'
import styles from './SelectableOptionCard.module.css'

interface Props {
  title: string
  subtitle: string
  selected: boolean
  onTap: () => unknown
}

/** One of several choices, each with an explanation. */
export function SelectableOptionCard({ title, subtitle, selected, onTap }: Props) {
  return (
    <Pressable
      repeatable
      feedback="row"
      className={styles.card}
      role="radio"
      aria-checked={selected}
      onPressed={onTap}
    >
      <span className={styles.title}>{title}</span>
      <span className={styles.subtitle}>{subtitle}</span>
    </Pressable>
  )
}
