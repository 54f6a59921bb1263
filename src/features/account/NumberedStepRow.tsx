/*
 * Lays out a number, which comes as finished text, beside its step; counting is the caller's.
 */
import styles from './NumberedStepRow.module.css'

/** One step of instructions. */
export function NumberedStepRow({ number, step }: { number: string; step: string }) {
  return (
    <div className={styles.row}>
      <span className={styles.number}>{number}</span>
      <p className={styles.step}>{step}</p>
    </div>
  )
}
