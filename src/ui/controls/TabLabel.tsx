import { Pressable } from './Pressable'
import styles from './TabLabel.module.css'

interface Props {
  label: string
  isSelected: boolean
  onTap: () => void
  /** By which the tab's page names it. */
  id?: string
}

/** One of the large tabs at the head of a page; stands in a `TabList`. */
export function TabLabel({ label, isSelected, onTap, id }: Props) {
  return (
    <Pressable
      repeatable
      feedback="icon"
      className={styles.tab}
      role="tab"
      id={id}
      aria-selected={isSelected}
      tabIndex={isSelected ? 0 : -1}
      onPressed={onTap}
    >
      {label}
    </Pressable>
  )
}
