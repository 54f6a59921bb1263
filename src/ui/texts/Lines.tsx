import styles from './Lines.module.css'

/** A text whose breaks stand. Browsers balance each line, but not a block with a break in it. */
export function Lines({ text }: { text: string }) {
  return text.split('\n').map((line, index) => (
    <span key={index} className={styles.line}>
      {line}
    </span>
  ))
}
