import { Pressable } from './Pressable'
import styles from './RadioOptionRow.module.css'

/** One of several choices, in the colour of the text around it. */
export function RadioOptionRow({
  label,
  selected,
  onTap,
}: {
  label: string
  selected: boolean
  onTap: () => unknown
}) {
  return (
    <Pressable
      repeatable
      feedback="icon"
      className={styles.row}
      role="radio"
      aria-checked={selected}
      onPressed={onTap}
    >
      <span className={styles.circle} />
      {label}
    </Pressable>
  )
}
