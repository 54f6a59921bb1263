import type { Locator, Page } from 'playwright-core'

/** Taps a place at given times, in seconds: however busy the machine is, they are what the app is told. */
export async function createFinger(page: Page) {
  const devTools = await page.context().newCDPSession(page)
  return async (target: Locator, ...times: number[]) => {
    const { x, y, width, height } = (await target.boundingBox())!
    const place = { x: x + width / 2, y: y + height / 2 }
    for (const timestamp of times) {
      await page.waitForTimeout(timestamp * 1000 - Date.now())
      const touch = (type: 'touchStart' | 'touchEnd', ...touchPoints: (typeof place)[]) =>
        devTools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp })
      await touch('touchStart', place)
      await touch('touchEnd')
    }
  }
}
