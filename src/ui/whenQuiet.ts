import type { App } from '../core/app'
import { isAnythingAwaited } from '../core/awaited'
import { sleep } from '../core/clock'

const PAUSE_MS = 500

/** The browser's own list of what has come ends after some hundred. */
let arrived = 0
new PerformanceObserver((list) => (arrived += list.getEntries().length)).observe({
  type: 'resource',
  buffered: true,
})

/**
 * When nothing has come for a while and the viewer waits for nothing: what nobody sees yet waits for that,
 * but no longer than its patience.
 */
export async function whenQuiet(app: App, patienceMs: number): Promise<void> {
  let before = -1
  for (let waited = 0; waited < patienceMs; waited += PAUSE_MS) {
    if (arrived === before && !(await isViewerWaiting(app))) return
    before = arrived
    await sleep(app.clock, PAUSE_MS)
  }
}

/** For an answer, a page, a film or a picture on the screen. */
export async function isViewerWaiting(app: App): Promise<boolean> {
  return isAnythingAwaited(app) || isPictureMissing()
}

/** To ask the pictures where they are would lay out a long page out of turn. */
function isPictureMissing(): Promise<boolean> {
  const missing = [...document.querySelectorAll('img')].filter(({ complete }) => !complete)
  if (missing.length === 0) return Promise.resolve(false)
  return new Promise((resolve) => {
    const observer = new IntersectionObserver((entries) => {
      observer.disconnect()
      resolve(entries.some(({ isIntersecting }) => isIntersecting))
    })
    for (const image of missing) observer.observe(image)
  })
}
