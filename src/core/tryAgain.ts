import type { App } from './app'
import type { Clock } from './clock'
import type { LoadableSource } from './loadable'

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

/**
 * Loads again what could not be loaded, until it is there: not every connection says that it is back.
 * Returns the way to stop.
 */
export function loadUntilThere(app: App, source: LoadableSource<unknown>): () => void {
  const loading = tryAgain(app.clock, () => source.ensure(app))
  const follow = () => {
    const { state } = app.store.get(source.atom)
    if (state === 'data') loading.stop()
    if (state === 'error') loading.later()
  }
  // It may have failed before.
  follow()
  const unsubscribe = app.store.sub(source.atom, follow)
  return () => {
    unsubscribe()
    loading.stop()
  }
}
