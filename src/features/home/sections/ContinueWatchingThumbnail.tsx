/*
 * Draws the picture of an episode in a box of the given size, with a play icon, the title and a
 * bar of the watched part over it or beside it as the styles decide.
 */
import type { CSSProperties } from 'react'

import { imagePath } from '../../../i18n/images'
import { Icon } from '../../../ui/pictures/Icon'
import { NetworkImage } from '../../../ui/pictures/NetworkImage'
import { ProgressBar } from '../../../ui/states/ProgressBar'
import styles from './ContinueWatchingThumbnail.module.css'

interface Props {
  thumbnailUrl: string
  /**
   * Sizes go straight into the style of the box, where React takes a bare number as pixels; the
   * picture then fills the box.
   */
  width: CSSProperties['width']
  height: CSSProperties['height']
  title: string
  /** The part that was watched, 0 to 1. */
  progress: number
  /** Watched to the end. */
  isFull?: boolean
}

/** The picture of an episode with how far it was watched. */
export function ContinueWatchingThumbnail({
  thumbnailUrl,
  width,
  height,
  title,
  progress,
  isFull,
}: Props) {
  // Being watched through wins over the measured part: at 0.95 with isFull set, the bar is drawn
  // full.
  return (
    <div className={styles.thumbnail} style={{ width, height }}>
      <NetworkImage url={thumbnailUrl} width="100%" height="100%" />
      <span className={styles.play}>
        <Icon path={imagePath('play_arrow')} />
      </span>
      <p className={styles.title}>{title}</p>
      <span className={styles.progress}>
        <ProgressBar look="watched" position={isFull ? 1 : progress} length={1} />
      </span>
    </div>
  )
}
