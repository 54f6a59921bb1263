import { LoadingSpinner } from './LoadingSpinner'
import styles from './LoadingView.module.css'

/** Fills the space that it gets, with the loading indicator in its middle. */
export function LoadingView() {
  return (
    <div className={styles.view}>
      <LoadingSpinner />
    </div>
  )
}
