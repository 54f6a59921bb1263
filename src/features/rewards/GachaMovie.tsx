import { useTexts } from '../../i18n/locale'
import { usePage } from '../../navigation/usePage'
import type { VideoPlayer } from '../../platform/video'
import { classes } from '../../ui/classes'
import { Pressable } from '../../ui/controls/Pressable'
import { useRemoval } from '../../ui/useRemoval'
import { VideoSurface } from '../video/VideoSurface'
import styles from './GachaMovie.module.css'

interface Props {
  video: VideoPlayer
  onTap: () => void
}

/** The film of a draw, as large as the screen. It takes the player along when it goes. */
export function GachaMovie({ video, onTap }: Props) {
  const { close } = useTexts().error_dialog
  const { closing } = usePage()
  useRemoval(() => video.dispose())
  return (
    <Pressable
      repeatable
      feedback="row"
      className={classes(styles.movie, closing && styles.closing)}
      aria-label={close}
      onPressed={onTap}
    >
      <VideoSurface video={video} className={styles.picture} />
    </Pressable>
  )
}
