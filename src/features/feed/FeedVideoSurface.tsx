/*
 * Lays the video of one clip over its poster in a box shaped to the picture, and puts the waiting
 * spinner or the paused icon on top. The clip's state is read through selectors by slot number.
 * The poster shows first; the video element joins once the clip has state, and stays hidden until
 * it has a frame, so no blank picture covers the poster.
 */
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { classes } from '../../ui/classes'
import { Icon } from '../../ui/pictures/Icon'
import { rememberAspectRatio, useAspectRatio } from '../../ui/pictures/imageAspectRatio'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { LoadingSpinner } from '../../ui/states/LoadingSpinner'
import { VideoSurface } from '../video/VideoSurface'
import { useClipState, type FeedPlayers } from './feedPlayers'
import styles from './FeedVideoSurface.module.css'

interface Props {
  players: FeedPlayers
  number: number
  posterUrl: string
  isPausedByUser: boolean
}

/** A clip over its poster, as high as the screen; what lies across is shown whole. */
export function FeedVideoSurface({ players, number, posterUrl, isPausedByUser }: Props) {
  const app = useApp()
  // The selector is true for whatever state there is, so this tells only whether the clip has any.
  const isLoaded = useClipState(players, number, () => true)
  const hasFrame = useClipState(players, number, (state) => state.hasFrame)
  const isPlaying = useClipState(players, number, (state) => state.isPlaying)
  const isBuffering = useClipState(players, number, (state) => state.isBuffering)
  const ratioOfVideo = useClipState(players, number, ({ size }) => size && size.width / size.height)
  const ratioOfPoster = useAspectRatio(posterUrl)
  // The video's own shape wins over the poster's, and a square stands in until either is known. A
  // clip of 1080 by 1920 gives 0.5625, below 1, so the box takes that aspect ratio; 1920 by 1080
  // gives about 1.78 and the box takes the full width.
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
        {isLoaded && (
          <VideoSurface
            video={players.playerOf(number)}
            className={classes(styles.layer, !hasFrame && styles.hidden)}
          />
        )}
      </div>
      {isBuffering && <LoadingSpinner className={styles.waiting} />}
      {isPausedByUser && !isPlaying && (
        <Icon path={imagePath('icon_play_rounded')} size={60} className={styles.paused} />
      )}
    </div>
  )
}
