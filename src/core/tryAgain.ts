import type { Clock } from './clock'

const FIRST_WAIT_MS = 2_000
const LONGEST_WAIT_MS = 60_000

export interface TryAgain {
  /** After a failure. The first one waits for a moment, and each that follows twice as long. */
  later(): void
  /** It has worked, or nobody needs it any more. */
  stop(): void
}

/** For what must become true by itself once the connection is back, at one time only. */
export function tryAgain(clock: Clock, run: () => unknown): TryAgain {
  let wait = FIRST_WAIT_MS
  let cancel = () => {}
  return {
    later() {
      cancel()
      cancel = clock.after(wait, run)
      wait = Math.min(wait * 2, LONGEST_WAIT_MS)
    },
    stop() {
      cancel()
      wait = FIRST_WAIT_MS
    },
  }
}
