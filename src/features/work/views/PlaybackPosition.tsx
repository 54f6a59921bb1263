/*
 * Shows where the playback stands, as a clock and as a bar that can be dragged. Both read the
 * state of the page's video. The bar sends its drag to the transport in three steps, start, change
 * and end, and does not move the video itself.
 */
import { useSpokenNames } from '../../../i18n/spokenNames'
import { SeekBar } from '../../../ui/controls/SeekBar'
import { formatPlaybackClock } from '../../video/playbackClock'
import { useVideoState } from '../../video/useVideoState'
import type { WorkPage } from '../page/workPage'

interface Props {
  page: WorkPage
  className?: string
}

/** "0:12 / 1:30" */
export function PlaybackTime({ page: { video }, className }: Props) {
  // Whole seconds are enough for the clock: 12.9 is shown as 12, and the selected value stays the
  // same until 13.
  const position = useVideoState(video, (state) => Math.floor(state.position))
  const duration = useVideoState(video, ({ duration = 0 }) => Math.floor(duration))
  return (
    <span className={className}>
      {formatPlaybackClock(position)} / {formatPlaybackClock(duration)}
    </span>
  )
}

export function PlaybackSeekBar({
  page: { video, transport },
  className,
  large,
}: Props & { large?: boolean }) {
  const names = useSpokenNames()
  // Rounded to thousandths: 12 seconds of 90 give 0.133. An unknown or zero duration gives 0
  // instead of a division by zero.
  const fraction = useVideoState(video, ({ position, duration = 0 }) =>
    duration > 0 ? Math.round((position / duration) * 1000) / 1000 : 0,
  )
  // Read directly at render time, so the spoken text is as recent as the last render and does not
  // subscribe to anything.
  const { position, duration = 0 } = video.state()
  return (
    <SeekBar
      className={className}
      large={large}
      label={names.position}
      valueText={`${formatPlaybackClock(position)} / ${formatPlaybackClock(duration)}`}
      value={fraction}
      onChangeStart={transport.startScrub}
      onChange={transport.seekTo}
      onChangeEnd={transport.endScrub}
    />
  )
}
