/*
 * Draws the three buttons that steer the video and passes their presses straight to the page's
 * transport and playback. The double taps in pictureGestures use the same two step functions, so
 * both ways of seeking move alike.
 */
import { imagePath } from '../../../i18n/images'
import { useSpokenNames } from '../../../i18n/spokenNames'
import { IconButton } from '../../../ui/controls/IconButton'
import { useVideoState } from '../../video/useVideoState'
import type { WorkPage } from '../page/workPage'

/** Back, play or pause, on: in the middle of the picture. */
export function TransportButtons({ page, className }: { page: WorkPage; className?: string }) {
  // The functions are handed on without their object, so they must work without this.
  const { video, transport, playback } = page
  const names = useSpokenNames()
  // This one flag picks both the icon and the spoken name, which keeps them in step.
  const isPlaying = useVideoState(video, (state) => state.isPlaying)
  return (
    <div className={className}>
      <IconButton
        repeatable
        size={40}
        path={imagePath('backward_five_seconds')}
        label={names.fiveSecondsBack}
        onPressed={transport.stepBackward}
      />
      <IconButton
        repeatable
        size={48}
        path={imagePath(isPlaying ? 'pause' : 'play_arrow')}
        label={isPlaying ? names.pause : names.play}
        onPressed={playback.togglePlay}
      />
      <IconButton
        repeatable
        size={40}
        path={imagePath('forward_five_seconds')}
        label={names.fiveSecondsOn}
        onPressed={transport.stepForward}
      />
    </div>
  )
}
