import { classes } from '../classes'
import { LoadingSpinner } from '../states/LoadingSpinner'
import styles from './LoadingFooter.module.css'

/** The spinner at the end of a list: slides in and makes room for itself, and the reverse. */
export function LoadingFooter({ visible }: { visible: boolean }) {
  return (
    <div className={classes(styles.footer, visible && styles.visible)} aria-hidden={!visible}>
      <div className={styles.clip}>
        <div className={styles.spinner}>
          <LoadingSpinner size={24} />
        </div>
      </div>
    </div>
  )
}
