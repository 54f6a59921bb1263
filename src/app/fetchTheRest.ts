import type { App } from '../core/app'
import { sleep } from '../core/clock'
import { whenAtom } from '../core/whenAtom'
import { startPageAtom } from '../navigation/startPage'
import { loadFonts } from '../ui/fonts'
import { preloadOtherPages } from './pages'

/** Fetches what no screen shows yet, once the first one is complete. */
export async function fetchTheRest(app: App): Promise<void> {
  await whenAtom(app, startPageAtom, ({ state }) => state === 'data')
  await whenQuiet(app)
  preloadOtherPages()
  await loadFonts()
}

const PAUSE_MS = 500
const PATIENCE_MS = 15_000

/** When nothing has come for a while and the pictures on the screen are there. */
async function whenQuiet({ clock }: App) {
  let before = -1
  for (let waited = 0; waited < PATIENCE_MS; waited += PAUSE_MS) {
    const arrived = performance.getEntriesByType('resource').length
    if (arrived === before && [...document.images].every(isDone)) return
    before = arrived
    await sleep(clock, PAUSE_MS)
  }
}

function isDone(image: HTMLImageElement) {
  const { top, bottom, left, right } = image.getBoundingClientRect()
  const isOnScreen = bottom > 0 && right > 0 && top < innerHeight && left < innerWidth
  return image.complete || !isOnScreen
}
