import type { Clock } from '../../core/clock'

const TAPS = 4
const FORGET_MS = 60_000

/** Runs something at every fourth tap. A long pause forgets those before it, and so does `forget`. */
export function createTapCounter(
  clock: Clock,
  run: () => void,
): { tap: () => void; forget: () => void } {
  let count = 0
  let stopWaiting = () => {}
  const forget = () => void (count = 0)
  function tap() {
    stopWaiting()
    count += 1
    if (count === TAPS) {
      count = 0
      run()
    }
    stopWaiting = clock.after(FORGET_MS, forget)
  }
  return { tap, forget }
}
