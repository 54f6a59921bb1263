/*
 * Swipes through the feed of clips with touches sent straight to the browser, and checks which
 * video plays after each step. The shown clip is the article outside any inert element, and its
 * label tells one clip from another. The first test goes through clips, tabs and a drama and comes
 * back to the same second. The second slows the processor and taps right after a swipe.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'

const tab = (page: Page, name: string) => page.getByRole('navigation').getByText(name).tap()

/** Event by event, as a hurried thumb: the swipes that the browser makes up show fewer faults. */
async function createFinger(page: Page) {
  const devTools = await page.context().newCDPSession(page)
  return async function swipe() {
    // The browser reckons speed from these times, not from when the events arrive. They are 16 ms
    // apart, so the finger travels from 620 to 350, 270 pixels, in four moves or 64 ms, which
    // makes it a quick swipe on a slow machine too.
    let timestamp = Date.now() / 1000
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...y: number[]) => {
      const touchPoints = y.map((at) => ({ x: 195, y: at }))
      timestamp += 0.016
      return devTools.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp })
    }
    await touch('touchStart', 620)
    for (const y of [550, 480, 410, 350]) await touch('touchMove', y)
    // The protocol wants an empty list of points when the finger leaves.
    await touch('touchEnd')
  }
}

test('clip after clip plays alone, rests while the viewer is elsewhere, and leads into its drama', async () => {
  const { page } = await openApp({ hasAccount: true })
  const shown = page.locator('article:not([inert] *)')
  const title = () => shown.getAttribute('aria-label')
  const swipe = await createFinger(page)
  /** The second of each video that plays. */
  const playing = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('video')]
        .filter(({ paused }) => !paused)
        .map(({ currentTime }) => currentTime),
    )
  // Waits for a first moving picture, then counts. With two videos playing, the first check would
  // pass and the second fail.
  const aClipPlays = async () => {
    await expect.poll(async () => (await playing())[0]).toBeGreaterThan(0)
    expect(await playing()).toHaveLength(1)
  }

  await tab(page, 'おすすめ')
  await aClipPlays()
  const seen = [await title()]
  for (let clip = 0; clip < 10; clip++) {
    await swipe()
    // Without this wait, the clip before could still be the one found playing.
    await expect.poll(title).not.toBe(seen.at(-1))
    await aClipPlays()
    seen.push(await title())
  }
  // The first clip and ten swipes give eleven titles. Fewer different ones mean that a clip came
  // twice.
  expect(new Set(seen).size).toBe(11)

  await tab(page, 'ライブラリ')
  await expect.poll(playing).toEqual([])
  await tab(page, 'おすすめ')
  await aClipPlays()

  // Noted before the drama opens. On return the same clip has to be past this second, so one that
  // starts anew fails unless it has caught up.
  const [second] = await playing()
  await shown.getByRole('button', { name: '本編を無料で見る' }).tap()
  const drama = page.locator('[data-page=workDetailPage]')
  await drama.waitFor()
  // One video, not two: the clip below has to rest while the drama plays.
  await expect.poll(playing).toHaveLength(1)
  await page.evaluate(() => history.back())
  await drama.waitFor({ state: 'detached' })
  await aClipPlays()
  expect(await title()).toBe(seen.at(-1))
  expect((await playing())[0]).toBeGreaterThan(second!)

  // Screen readers keep the swipes to themselves.
  await page.getByRole('button', { name: '前の動画' }).press('Enter')
  await expect.poll(title).toBe(seen.at(-2))
})

test('the first tap after a quick swipe counts, also on a slow phone', async () => {
  const { page } = await openApp({ hasAccount: true })
  await tab(page, 'おすすめ')
  const shown = page.locator('article:not([inert] *)')
  const swipe = await createFinger(page)
  await shown.waitFor()
  const devTools = await page.context().newCDPSession(page)
  // Makes the processor six times slower, so that the tap below meets a page still busy with the
  // swipe.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 6 })
  for (let clip = 0; clip < 3; clip++) {
    const before = await shown.getAttribute('aria-label')
    // So slow a phone may take a second to draw the next clip.
    await page.locator('[data-slot]:not([inert]) + [data-slot]').waitFor()
    await swipe()
    await page.touchscreen.tap(195, 300)
    await expect.poll(() => shown.getAttribute('aria-label')).not.toBe(before)
    // The button to play shows that the tap paused the new clip. A swallowed tap would leave it
    // running.
    await shown.getByRole('button', { name: '再生' }).waitFor()
  }
})
