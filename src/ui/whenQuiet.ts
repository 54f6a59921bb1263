import type { App } from '../core/app'
import { sleep } from '../core/clock'

const PAUSE_MS = 500

/**
 * When nothing has come for a while and the pictures on the screen are there: what nobody sees yet waits
 * for that, but no longer than its patience.
 */
export async function whenQuiet({ clock }: App, patienceMs: number): Promise<void> {
  let before = -1
  for (let waited = 0; waited < patienceMs; waited += PAUSE_MS) {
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
