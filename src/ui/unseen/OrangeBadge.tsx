/*
 * Shows a caption in a span styled by its own stylesheet.
 */
import styles from './OrangeBadge.module.css'

export function OrangeBadge({ caption }: { caption: string }) {
  return <span className={styles.badge}>{caption}</span>
}
