/*
 * Tests how a work plays: on into the next episode and back to the same second, under quick taps
 * on the list, and when a tap meets controls that are just appearing. Each test opens the app anew
 * and goes to the same work. `second` gives 0 until the film runs, so polling it also waits for
 * the start.
 */
import { expect, test } from 'vitest'

import { createFinger } from './finger'
import { openApp } from './openApp'
import { leaveFullScreen, second } from './workPage'

test('a work plays from one episode to the next, and goes on at the second where it was left', async () => {
  const { page } = await openApp({ hasAccount: true })
  const tile = page.getByRole('button', { name: '雨の日だけの夫', exact: true })
  await tile.first().click()
  await expect.poll(() => second(page)).toBeGreaterThan(0)

  await page.evaluate(() => {
    const video = [...document.querySelectorAll('video')].find(({ paused }) => !paused)!
    video.currentTime = video.duration - 1
  })
  let left = 0
  // Keeps the last position read in `left` while it checks. The upper limit tells the next episode
  // from the first: one of 60 seconds would still read 59 after the jump.
  const isInNext = async () => (left = await second(page)) > 4 && left < 15
  await expect.poll(isInNext).toBe(true)
  await page.evaluate(() => history.back())
  await page.locator('[data-page=workDetailPage]').waitFor({ state: 'detached' })

  // "Continue watching" has learnt of the second episode.
  await page.getByRole('button', { name: /#2/ }).click()
  let found = 0
  await expect.poll(async () => (found = await second(page))).toBeGreaterThan(0)
  // The film may resume at the whole second: left at 7.8, it may be found from 7 up to 11.8, as
  // some time passes before the reading.
  expect(found).toBeGreaterThanOrEqual(Math.floor(left))
  expect(found).toBeLessThan(left + 4)
})

test('of quick taps on the episodes, those on another row count', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().tap()
  await leaveFullScreen(page)
  const row = (number: number) => page.getByRole('button', { name: `第${number}話` })
  const tap = await createFinger(page)
  const current = () => page.locator('[data-moves] [aria-current]').innerText()
  await row(2).hover()
  let start = Date.now() / 1000
  await tap(row(2), start)
  // Only 0.3 s after the first tap, but on another row, so this one must win.
  await tap(row(3), start + 0.3)
  await expect.poll(current).toContain('第3話')

  await row(5).hover()
  start = Date.now() / 1000
  // The first tap moves another row below the finger.
  await tap(row(5), start, start + 0.3)
  await expect.poll(current).toContain('第5話')
})

test('a tap on the poster does not pause the film whose controls come at that moment', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().click()
  await page.evaluate(async () => {
    const find = () => document.querySelector('[aria-label="一時停止"]')
    // Looks once a frame from within the page, so that the tap comes as soon as the controls stop
    // being inert; one sent from outside would come later.
    while (!find() || find()!.closest('[inert]')) await new Promise(requestAnimationFrame)
    const finger = { bubbles: true, cancelable: true, detail: 1 }
    find()!.dispatchEvent(new PointerEvent('pointerdown', finger))
    find()!.dispatchEvent(new MouseEvent('click', finger))
  })
  await expect.poll(() => second(page)).toBeGreaterThan(0.5)
})
