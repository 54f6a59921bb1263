/*
 * Stands in for the video port in tests, with players that are only a state, a set of listeners
 * and one timer on the test clock. Whatever alters the state goes through `change`, which tells
 * the listeners. While a player plays, `move` sets a timer for one second ahead and sets the next
 * when that fires, so nothing progresses until the test advances the clock. Loading, seeking,
 * pausing and failing cancel the pending timer first.
 */
import {
  isVideoConnectionLost,
  type Video,
  type VideoError,
  type VideoEvent,
  type VideoPlayer,
  type VideoSource,
  type VideoState,
} from '../src/platform/video'
import type { TestClock } from './testClock'

export interface TestVideo extends Video {
  /** In seconds, of every source that is loaded from now on. At first that of a clip in the catalogue. */
  duration: number
  /** What the player that was made last has in it. */
  source(): VideoSource | undefined
  /** That player fails; without an error, a lost connection has come back. */
  fail(error?: VideoError): void
}

/** Players without a picture: they play by the steps of the clock, each second of it an event. */
export function createTestVideo(clock: TestClock): TestVideo {
  let last: ReturnType<typeof createPlayer> | undefined
  const video: TestVideo = {
    duration: 24,
    source: () => last?.source(),
    fail: (error) => last!.fail(error),
    // The duration is passed as a function, so that a test can still change it between two loads
    // of the same player.
    createPlayer: () => (last = createPlayer(clock, () => video.duration)).player,
    preload: async () => {},
    isAwaited: () => false,
  }
  return video
}

const empty: VideoState = {
  position: 0,
  hasFrame: false,
  isPlaying: false,
  isBuffering: false,
  isInPictureInPicture: false,
  error: undefined,
}

function createPlayer(clock: TestClock, durationOfNext: () => number) {
  const listeners = new Set<(event: VideoEvent) => void>()
  let state = empty
  let source: VideoSource | undefined
  let speed = 1
  let stopMoving = () => {}

  // The state is replaced before anyone hears of it, so a listener that asks for `state()` sees
  // the new one.
  function change(event: VideoEvent, next: Partial<VideoState>) {
    state = { ...state, ...next }
    for (const listener of listeners) listener(event)
  }

  function move() {
    const mine = clock.after(1000, () => {
      const { duration = 0 } = state
      // Speed is read when the timer fires, so a change counts for the step under way: at speed 2,
      // 10 becomes 12. The last step is cut short: from 23 of 24 it ends at 24, and playing stops.
      const position = Math.min(state.position + speed, duration)
      const hasEnded = position === duration
      change(hasEnded ? 'ended' : 'progress', { position, isPlaying: !hasEnded })
      // A listener may have paused, or sought and so begun a new timer, during `change`. Without
      // the comparison two timers would then run side by side.
      if (state.isPlaying && stopMoving === mine) move()
    })
    stopMoving = mine
  }

  const player: VideoPlayer = {
    state: () => state,
    position: () => state.position,
    variants: () => ({}),
    listen(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    place() {},
    load(next) {
      stopMoving()
      source = next
      const duration = durationOfNext()
      // Starting from `empty` clears an earlier error and leaves the player paused, even if the
      // source before was playing.
      change('firstFrame', { ...empty, position: next.start ?? 0, duration, hasFrame: true })
    },
    preload() {},
    unload() {
      stopMoving()
      source = undefined
      change('changed', { ...empty, position: state.position })
    },
    play() {
      if (state.isPlaying || !source) return
      change('playing', { isPlaying: true })
      move()
    },
    pause() {
      if (!state.isPlaying) return
      stopMoving()
      change('paused', { isPlaying: false })
    },
    seek(seconds) {
      const { isPlaying, duration = 0 } = state
      stopMoving()
      const hasEnded = seconds >= duration
      const position = Math.max(0, Math.min(seconds, duration))
      change(hasEnded ? 'ended' : 'progress', { position, isPlaying: isPlaying && !hasEnded })
      if (state.isPlaying) move()
    },
    setSpeed: (next) => void (speed = next),
    setMuted() {},
    setMaximumHeight() {},
    async showCaptions() {},
    async leavePictureInPicture() {},
    dispose() {
      stopMoving()
      listeners.clear()
    },
  }
  return {
    player,
    source: () => source,
    fail(error?: VideoError) {
      stopMoving()
      // A lost connection leaves `isPlaying` true with no timer running, which lets a later
      // `fail()` without an error go on from the same position. Any other error ends playing.
      const isPlaying = state.isPlaying && (!error || isVideoConnectionLost(error))
      change(error ? 'error' : 'changed', { error, isPlaying })
      if (!error && isPlaying) move()
    },
  }
}
