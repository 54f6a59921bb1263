import { classes } from '../classes'
import styles from './ProgressBar.module.css'

interface Props {
  position: number | undefined
  /** In the unit of the position. */
  length: number | undefined
  /**
   * - `video`: orange, at the lower edge of a playing picture
   * - `watch`: white and fine, in an episode's row
   * - `watched`: in the brand's colours, at the lower edge of an episode's picture
   * - `wait`: green, the way to the next free episode
   * - `bonus`: orange, the draws of a day
   */
  look: 'video' | 'watch' | 'watched' | 'wait' | 'bonus'
  /** 4 when absent, 2 for `watch`. */
  height?: number
}

/** How far something has come; as wide as its place. What it means is said beside it. */
export function ProgressBar({ position = 0, length = 0, look, height }: Props) {
  const percent = `${progressFraction(position, length) * 100}%`
  return (
    <span className={classes(styles.track, styles[look])} style={{ height }}>
      <span className={styles.fill} style={{ width: percent }} />
    </span>
  )
}

/** 0 to 1; 0 while the length isn't known. */
export function progressFraction(position: number, length: number): number {
  return length > 0 && position > 0 ? Math.min(position / length, 1) : 0
}
