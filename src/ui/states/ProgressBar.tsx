import { classes } from '../classes'
import styles from './ProgressBar.module.css'

interface Props {
  position: number | undefined
  /** In the unit of the position. */
  length: number | undefined
  /** `video`: orange, at the lower edge of a playing picture. `watch`: white, in an episode's row. */
  look: 'video' | 'watch'
}

/** How far a video has come. Draw it only for the video that plays. */
export function ProgressBar({ position = 0, length = 0, look }: Props) {
  const percent = `${progressFraction(position, length) * 100}%`
  return (
    <div className={classes(styles.track, styles[look])}>
      <div className={styles.fill} style={{ width: percent }} />
    </div>
  )
}

/** 0 to 1; 0 while the length isn't known. */
export function progressFraction(position: number, length: number): number {
  return length > 0 && position > 0 ? Math.min(position / length, 1) : 0
}
