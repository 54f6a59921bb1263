import type { App } from '../core/app'
import { sleep } from '../core/clock'
import { currentUserAtom } from '../core/currentUser'
import { whenAtom } from '../core/whenAtom'
import { startPageAtom } from '../navigation/startPage'
import { loadFonts } from '../ui/fonts'
import { isViewerWaiting, whenQuiet } from '../ui/whenQuiet'
import { preloadOthers, preloadWork } from './pages'

const PATIENCE_MS = 15_000

/**
 * Fetches what no screen shows yet, once the first one is complete: one after another, since each holds
 * a slow phone up for a moment, and only while the viewer waits for nothing.
 */
export async function fetchTheRest(app: App): Promise<void> {
  await whenAtom(app, startPageAtom, ({ state }) => state === 'data')
  await whenQuiet(app, PATIENCE_MS)
  const done = new AbortController()
  const turn = watchViewer(app, done.signal)
  const { release, video } = app.platform
  const film = [preloadWork, () => video.preload()]
  const others = [() => readPlaces(app), ...film, loadFonts, ...preloadOthers]
  for (const fetch of [...others, () => release.keep(turn)]) {
    await turn()
    // One that fails holds up no other.
    await fetch().catch(() => {})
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

/** Gives a way to wait until no finger moves anything or has just asked for something. */
function watchViewer(app: App, signal: AbortSignal): () => Promise<void> {
  let touchedAt = -Infinity
  const note = () => (touchedAt = performance.now())
  for (const touch of ['scroll', 'touchmove', 'click'])
    addEventListener(touch, note, { capture: true, passive: true, signal })
  return async () => {
    while (performance.now() - touchedAt < REST_MS || (await isViewerWaiting(app)))
      await sleep(app.clock, REST_MS)
  }
}
