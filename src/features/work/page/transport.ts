import { atom, type Atom } from 'jotai'

import { enumeration, type RecordOf } from '../../../models/record'
import type { ControlPanel } from './controlsVisibility'
import type { PageContext } from './pageContext'
import type { Positions } from './positions'

export const PlaybackSpeed = enumeration('PlaybackSpeed', ['x1', 'x1_3', 'x1_5'])
export type PlaybackSpeed = RecordOf<typeof PlaybackSpeed>

const speeds: Record<PlaybackSpeed, { rate: number; next: PlaybackSpeed }> = {
  x1: { rate: 1, next: 'x1_3' },
  x1_3: { rate: 1.3, next: 'x1_5' },
  x1_5: { rate: 1.5, next: 'x1' },
}

export const rateOf = (speed: PlaybackSpeed): number => speeds[speed].rate

/** In seconds: how far one step goes. */
export const SEEK_STEP = 5
/** Whoever goes on stepping after the end of an episode has seen by then that it is over. */
const NOTICED_MS = 1_000
/** Letting go of the seek bar so close to the end ends the episode. */
const END_MARGIN = 0.5
const END = 0.999

export interface Transport {
  readonly speedAtom: Atom<PlaybackSpeed>
  setSpeed(speed: PlaybackSpeed): void
  /** From 1 to 1.3, to 1.5 and back. */
  changeSpeed(): void
  /** False when the step was still meant for the episode before. */
  stepForward(): boolean
  stepBackward(): boolean
  /** The finger has taken the seek bar: the video rests under it. */
  startScrub(): void
  /** To this part of the video, 0 to 1. */
  seekTo(fraction: number): void
  endScrub(): void
}

/** Moves within the video and changes its speed, which holds for the following episodes, too. */
export function createTransport(
  { app, video, currentIdAtom }: PageContext,
  panel: ControlPanel,
  positions: Positions,
): Transport {
  const { store } = app
  const speedAtom = atom<PlaybackSpeed>('x1')
  let wasPlaying = false
  let isAtEnd = false
  /** At its end the next one may take its place under the finger, which then moves nothing more. */
  let draggedId: string | undefined
  const isDragged = () => store.get(currentIdAtom) === draggedId

  function setSpeed(speed: PlaybackSpeed) {
    video.setSpeed(rateOf(speed))
    store.set(speedAtom, speed)
  }

  /** While the video stands still, nothing else would keep where the viewer has moved it. */
  function rest() {
    if (!video.state().isPlaying) positions.save()
    panel.release()
  }

  let lastStep: { at: number; episodeId?: string } = { at: -Infinity }

  function step(seconds: number) {
    const episodeId = store.get(currentIdAtom)
    const at = app.clock.now().getTime()
    if (episodeId !== lastStep.episodeId && at - lastStep.at < NOTICED_MS) return false
    lastStep = { at, episodeId }
    const { position, duration } = video.state()
    if (duration !== undefined) video.seek(position + seconds)
    rest()
    return true
  }

  return {
    speedAtom,
    setSpeed,
    changeSpeed() {
      setSpeed(speeds[store.get(speedAtom)].next)
      panel.release()
    },
    stepForward: () => step(SEEK_STEP),
    stepBackward: () => step(-SEEK_STEP),
    startScrub() {
      panel.hold()
      isAtEnd = false
      draggedId = store.get(currentIdAtom)
      wasPlaying = video.state().isPlaying
      video.pause()
    },
    seekTo(fraction) {
      const { duration = 0 } = video.state()
      const wasAtEnd = isAtEnd
      isAtEnd = fraction >= END
      if (duration <= 0 || !isDragged() || (isAtEnd && wasAtEnd)) return
      video.seek(isAtEnd ? duration : Math.max(fraction, 0) * duration)
    },
    endScrub() {
      const { position, duration } = video.state()
      if (wasPlaying && !isAtEnd && isDragged()) {
        if (isNearEnd(position, duration)) video.seek(duration!)
        else video.play()
      }
      wasPlaying = false
      rest()
    },
  }
}

export function isNearEnd(position: number, duration = 0): boolean {
  if (duration <= 0) return false
  return position >= (duration > END_MARGIN ? duration - END_MARGIN : duration)
}
