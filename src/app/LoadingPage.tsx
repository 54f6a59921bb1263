import icon from '../../assets/icon.svg?inline'
import { classes } from '../ui/classes'
import { LoadingSpinner } from '../ui/states/LoadingSpinner'
import styles from './LoadingPage.module.css'

/** Takes over from the launch screen of index.html, whose mark stands at the same place. */
export function LoadingPage() {
  return (
    <main className={styles.page}>
      <img className={styles.mark} src={icon} alt="DORV" />
      <LoadingSpinner size={28} className={classes(styles.late, styles.progress)} />
    </main>
  )
}
