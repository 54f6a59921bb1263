import { useAtomValue } from 'jotai'
import { useState } from 'react'

import { useSpokenNames } from '../../i18n/spokenNames'
import type { VideoPlayer } from '../../platform/video'
import { SeekBar } from '../../ui/controls/SeekBar'
import { formatPlaybackClock } from '../video/playbackClock'
import { useVideoState } from '../video/useVideoState'
import type { FeedPlayers } from './feedPlayers'
import { currentSlotAtom } from './recommendFeed'
import styles from './VideoSeekBar.module.css'

/** A plain line until the clip is the one that is shown: a slider would hold up the finger on its way. */
export function VideoSeekBar({ players, number }: { players: FeedPlayers; number: number }) {
  const isShown = useAtomValue(currentSlotAtom) === number
  return (
    <div className={styles.bar}>
      {isShown ? <ClipSlider player={players.playerOf(number)} /> : <div className={styles.line} />}
    </div>
  )
}

/** Follows the clip by whole seconds. Dragged, it leaves the clip alone until the finger lets go. */
function ClipSlider({ player }: { player: VideoPlayer }) {
  const names = useSpokenNames()
  const position = useVideoState(player, (state) => Math.floor(state.position))
  const duration = useVideoState(player, (state) => Math.floor(state.duration ?? 0))
  const [dragged, setDragged] = useState<number>()
  const progress = duration > 0 ? position / duration : 0
  return (
    <SeekBar
      plain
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
