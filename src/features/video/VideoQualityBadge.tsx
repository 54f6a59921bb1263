import { useTexts } from '../../i18n/locale'
import type { VideoPlayer } from '../../platform/video'
import { useVideoQualityBadgeVisible } from './showsVideoQuality'
import { useVideoState } from './useVideoState'
import { occasionText, transitionText, type PlaybackOccasion } from './variantLabels'
import styles from './VideoQualityBadge.module.css'

interface Props {
  video: VideoPlayer
  /** Without it only the quality itself is told. */
  occasion?: PlaybackOccasion
  /** In pixels from the edges of what it stands in, as are the other two. */
  top: number
  left?: number
  right?: number
}

/** Tells testers over a video in which quality it plays, while they want to know. */
export function VideoQualityBadge(props: Props) {
  const isVisible = useVideoQualityBadgeVisible()
  return HAS_DEBUG_TOOLS && isVisible ? <Badge {...props} /> : null
}

function Badge({ video, occasion, ...place }: Props) {
  const { title } = useTexts().video_player.setting.video_quality
  const text = useVideoState(video, ({ size }) =>
    occasion
      ? occasionText(occasion, video.variants(), size)
      : `${title}: ${transitionText(video.variants(), size)}`,
  )
  return (
    <span className={styles.badge} style={place}>
      {text}
    </span>
  )
}
