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
    if (arrived === before && !(await isPictureMissing())) return
    before = arrived
    await sleep(clock, PAUSE_MS)
  }
}

/** To ask the pictures where they are would lay out a long page out of turn. */
function isPictureMissing(): Promise<boolean> {
  const missing = [...document.images].filter(({ complete }) => !complete)
  if (missing.length === 0) return Promise.resolve(false)
  return new Promise((resolve) => {
    const observer = new IntersectionObserver((entries) => {
      observer.disconnect()
      resolve(entries.some(({ isIntersecting }) => isIntersecting))
    })
    for (const image of missing) observer.observe(image)
  })
}
