import styles from './FittedLabel.module.css'

/** A small balloon as wide as its text. */
export function FittedLabel({ text }: { text: string }) {
  return <span className={styles.label}>{text}</span>
}
