import { classes } from '../classes'
import styles from './GradientText.module.css'

/** Text in the colours of the brand; `className` gives its size. */
export function GradientText({ text, className }: { text: string; className?: string }) {
  return <span className={classes(styles.text, className)}>{text}</span>
}
