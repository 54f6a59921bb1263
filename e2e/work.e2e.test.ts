import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'
import { leaveFullScreen } from './workPage'

/** At which second the picture moves; 0 while none does. */
const second = (page: Page) =>
  page.evaluate(() => {
    const videos = [...document.querySelectorAll('video')]
    return videos.find(({ paused, readyState }) => !paused && readyState > 2)?.currentTime ?? 0
  })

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
  const isInNext = async () => (left = await second(page)) > 4 && left < 15
  await expect.poll(isInNext).toBe(true)
  await page.evaluate(() => history.back())
  await expect.poll(() => page.locator('video').count()).toBe(0)

  // "Continue watching" has learnt of the second episode.
  await page.getByRole('button', { name: /#2/ }).click()
  await expect.poll(() => second(page)).toBeGreaterThan(0)
  expect(Math.abs((await second(page)) - left)).toBeLessThan(4)
})

test('of quick taps on the episodes, those on another row count', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().tap()
  await leaveFullScreen(page)
  const row = (number: number) => page.getByRole('button', { name: `第${number}話` })
  const lastOfQuickTaps = async (...numbers: number[]) => {
    await row(numbers[0]!).hover()
    const boxes = await Promise.all(numbers.map((number) => row(number).boundingBox()))
    for (const box of boxes) await page.touchscreen.tap(box!.x + 100, box!.y + box!.height / 2)
    await page.waitForTimeout(1000)
    return page.locator('[data-moves] [aria-current]').innerText()
  }
  expect(await lastOfQuickTaps(2, 3)).toContain('第3話')
  // The first tap moves another row below the finger.
  expect(await lastOfQuickTaps(5, 5)).toContain('第5話')
})

test('a tap on the poster does not pause the film whose controls come at that moment', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().click()
  await page.evaluate(async () => {
    const find = () => document.querySelector('[aria-label="一時停止"]')
    while (!find() || find()!.closest('[inert]')) await new Promise(requestAnimationFrame)
    const finger = { bubbles: true, cancelable: true, detail: 1 }
    find()!.dispatchEvent(new PointerEvent('pointerdown', finger))
    find()!.dispatchEvent(new MouseEvent('click', finger))
  })
  await expect.poll(() => second(page)).toBeGreaterThan(0.5)
})
