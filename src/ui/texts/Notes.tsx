import { classes } from '../classes'
import styles from './Notes.module.css'

/** Small print, a point a line. Each begins with a mark of its own, beside which it stands. */
export function Notes({ text, className }: { text: string; className?: string }) {
  return (
    <ul className={classes(styles.notes, className)}>
      {text.split('\n').map((note, index) => (
        <li key={index}>{note}</li>
      ))}
    </ul>
  )
}
