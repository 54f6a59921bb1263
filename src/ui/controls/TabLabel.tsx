import { Pressable } from './Pressable'
import styles from './TabLabel.module.css'

interface Props {
  label: string
  isSelected: boolean
  onTap: () => void
}

/** One of the large tabs at the head of a page; stands in an element of the role `tablist`. */
export function TabLabel({ label, isSelected, onTap }: Props) {
  return (
    <Pressable
      repeatable
      feedback="icon"
      className={styles.tab}
      role="tab"
      aria-selected={isSelected}
      onPressed={onTap}
    >
      {label}
    </Pressable>
  )
}
