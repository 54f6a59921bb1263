import styles from './SmallCaption.module.css'

/** A small text at the end of its line. */
export function SmallCaption({ text, dimmed }: { text: string; dimmed?: boolean }) {
  return (
    <p className={styles.caption} style={{ opacity: dimmed ? 0.5 : 1 }}>
      {text}
    </p>
  )
}
