import type { App } from '../core/app'
import { sleep } from '../core/clock'
import { currentUserAtom } from '../core/currentUser'
import { whenAtom } from '../core/whenAtom'
import { startPageAtom } from '../navigation/startPage'
import { loadFonts } from '../ui/fonts'
import { whenQuiet } from '../ui/whenQuiet'
import { preloadOthers } from './pages'

const PATIENCE_MS = 15_000

/**
 * Fetches what no screen shows yet, once the first one is complete: one after another, since each holds
 * a slow phone up for a moment.
 */
export async function fetchTheRest(app: App): Promise<void> {
  await whenAtom(app, startPageAtom, ({ state }) => state === 'data')
  await whenQuiet(app, PATIENCE_MS)
  const done = new AbortController()
  const whenAtRest = watchMoves(app, done.signal)
  const { release, video } = app.platform
  const others = [loadFonts, release.keep, ...preloadOthers, () => video.preload()]
  for (const fetch of [() => readPlaces(app), ...others]) {
    await whenAtRest()
    await fetch()
  }
  done.abort()
}

async function readPlaces(app: App) {
  const viewer = app.store.get(currentUserAtom)
  if (!viewer) return
  const { catchUpRestartPoints } = await import('../features/watching/restartPoints')
  await catchUpRestartPoints(app, viewer.id)
}

const REST_MS = 300

/** Gives a way to wait until nothing moves under a finger. */
function watchMoves({ clock }: App, signal: AbortSignal): () => Promise<void> {
  let movedAt = -Infinity
  const note = () => (movedAt = performance.now())
  for (const move of ['scroll', 'touchmove'])
    addEventListener(move, note, { capture: true, passive: true, signal })
  return async () => {
    while (performance.now() - movedAt < REST_MS) await sleep(clock, REST_MS)
  }
}
