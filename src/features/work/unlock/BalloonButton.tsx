import { PrimaryButton, type ButtonProps } from '../../../ui/controls/Button'
import styles from './BalloonButton.module.css'

/** The way that is recommended, with a reason in a balloon above it. */
export function BalloonButton({ balloon, ...button }: ButtonProps & { balloon: string }) {
  return (
    <div className={styles.option}>
      <PrimaryButton expanded {...button} />
      <span className={styles.balloon}>{balloon}</span>
    </div>
  )
}
