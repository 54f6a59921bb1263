import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import type { VideoPlayer } from '../../platform/video'
import { classes } from '../../ui/classes'
import { Icon } from '../../ui/pictures/Icon'
import { rememberAspectRatio, useAspectRatio } from '../../ui/pictures/imageAspectRatio'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import { useVideoState } from '../player/useVideoState'
import { VideoSurface } from '../player/VideoSurface'
import styles from './FeedVideoSurface.module.css'

interface Props {
  player: VideoPlayer
  posterUrl: string
  isPausedByUser: boolean
}

/** A clip over its poster, as high as the screen; what lies across is shown whole. */
export function FeedVideoSurface({ player, posterUrl, isPausedByUser }: Props) {
  const app = useApp()
  const hasFrame = useVideoState(player, (state) => state.hasFrame)
  const isPlaying = useVideoState(player, (state) => state.isPlaying)
  const isBuffering = useVideoState(player, (state) => state.isBuffering)
  const ratioOfVideo = useVideoState(player, ({ size }) => size && size.width / size.height)
  const ratioOfPoster = useAspectRatio(posterUrl)
  const ratio = ratioOfVideo ?? ratioOfPoster ?? 1
  return (
    <div className={styles.surface}>
      <div
        className={styles.picture}
        style={ratio < 1 ? { aspectRatio: ratio } : { width: '100%' }}
      >
        {posterUrl && (
          <NetworkImage
            eager
            fit="contain"
            url={posterUrl}
            fadeIn={0}
            placeholder={null}
            className={styles.layer}
            onLoaded={(image) => rememberAspectRatio(app, posterUrl, image)}
          />
        )}
        <VideoSurface
          video={player}
          className={classes(styles.layer, !hasFrame && styles.hidden)}
        />
      </div>
      {isBuffering && <LoadingSpinner className={styles.waiting} />}
      {isPausedByUser && !isPlaying && (
        <Icon path={imagePath('icon_play_rounded')} size={60} className={styles.paused} />
      )}
    </div>
  )
}
