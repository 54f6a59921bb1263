import { useState } from 'react'

import { useSpokenNames } from '../../i18n/spokenNames'
import type { VideoPlayer } from '../../platform/video'
import { SeekBar } from '../../ui/controls/SeekBar'
import { formatPlaybackClock } from '../player/playbackClock'
import { useVideoState } from '../player/useVideoState'

/** Follows the clip by whole seconds. Dragged, it leaves the clip alone until the finger lets go. */
export function VideoSeekBar({ player, className }: { player: VideoPlayer; className?: string }) {
  const names = useSpokenNames()
  const position = useVideoState(player, (state) => Math.floor(state.position))
  const duration = useVideoState(player, (state) => Math.floor(state.duration ?? 0))
  const [dragged, setDragged] = useState<number>()
  const progress = duration > 0 ? position / duration : 0
  return (
    <SeekBar
      plain
      className={className}
      label={names.position}
      valueText={`${formatPlaybackClock(position)} / ${formatPlaybackClock(duration)}`}
      value={dragged ?? progress}
      onChange={setDragged}
      onChangeEnd={(value) => {
        if (duration > 0) player.seek(Math.round(duration * value))
        setDragged(undefined)
      }}
    />
  )
}
