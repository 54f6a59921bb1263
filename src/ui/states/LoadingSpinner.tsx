/*
 * Draws a loading indicator that is announced by its spoken name.
 */
import { useSpokenNames } from '../../i18n/spokenNames'
import { classes } from '../classes'
import styles from './LoadingSpinner.module.css'

/** Orange unless the class gives another `background`. */
export function LoadingSpinner({ size = 40, className }: { size?: number; className?: string }) {
  // The stroke is an eleventh of the size, and 2px at 22 or below.
  return (
    <span
      role="progressbar"
      aria-label={useSpokenNames().loading}
      className={classes(styles.spinner, className)}
      style={{ width: size, height: size, '--stroke': `${Math.max(2, size / 11)}px` }}
    />
  )
}
