/*
 * Uses the home as a hurried thumb does: switching tabs, stopping lists, leaving while they glide,
 * and retrying after failures. Touches carry times of their own, so that speed and pauses are the
 * same on a busy machine. Positions are compared once things stand still. Where a locator would
 * scroll or wait and so hide a fault, the tests tap bare coordinates instead.
 */
import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { createFinger } from './finger'
import { openApp } from './openApp'
import { plays } from './workPage'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

/** How far the shown tab is scrolled. */
const scrolled = (page: Page) =>
  page.locator('[role=tabpanel]:not([inert]) > *').evaluate((element) => element.scrollTop)

/** Where it stands on the screen, once it stands still. */
async function placeOf(page: Page, name: string): Promise<number> {
  let before: number | undefined
  for (;;) {
    const now = (await heading(page, name).boundingBox())?.y
    if (now !== undefined && now === before) return now
    before = now
    await page.waitForTimeout(300)
  }
}

/** Each touch has its own time: however busy the machine is, a list that is dragged up or down glides on. */
async function drag(page: Page, from: { x: number; y: number }, to: { x: number; y: number }) {
  const devTools = await page.context().newCDPSession(page)
  const start = Date.now() / 1000
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', part: number) => {
    const place = { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part }
    const touchPoints = type === 'touchEnd' ? [] : [place]
    return devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints,
      timestamp: start + part / 10,
    })
  }
  await touch('touchStart', 0)
  for (const part of [0.2, 0.4, 0.6, 0.8, 1]) await touch('touchMove', part)
  // Bears the same time as the last move. A pause before it would let the finger rest, and the
  // list would not glide.
  await touch('touchEnd', 1)
}

test('the tabs are switched by tap and finger, and each is found where it was left', async () => {
  const { page } = await openApp({ hasAccount: true })
  await heading(page, 'みんなが見ている').waitFor({ state: 'attached' })
  await drag(page, { x: 195, y: 700 }, { x: 195, y: 200 })
  // Waits for the drag to take effect before the heading is brought into view.
  await expect.poll(() => scrolled(page)).toBeGreaterThan(300)
  await heading(page, 'みんなが見ている').scrollIntoViewIfNeeded()
  const place = await placeOf(page, 'みんなが見ている')
  // Makes sure that the place is far down. Near the top, a tab that had lost its place might pass
  // as well.
  expect(await scrolled(page)).toBeGreaterThan(2000)

  await tab(page, '復讐').click()
  const y = await placeOf(page, 'いま人気')
  expect(await scrolled(page)).toBe(0)
  // Pulls to the right, just below the heading's upper edge, which leads to the tab before, 恋愛.
  await drag(page, { x: 50, y: y + 5 }, { x: 350, y: y + 5 })
  await expect.poll(() => tab(page, '恋愛').getAttribute('aria-selected')).toBe('true')

  await tab(page, 'おすすめ').click()
  await expect
    .poll(async () => Math.abs((await placeOf(page, 'みんなが見ている')) - place))
    .toBeLessThan(20)
})

test('after the first film the home comes back with "Continue watching", and nothing moves', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().tap()
  // "Continue watching" is read while the film covers the home, and put off while the phone has much to do.
  await page.waitForResponse(/main-viewing-episodes-histories/, { timeout: 60_000 })
  await plays(page)
  await page.waitForTimeout(1000)
  // Not awaited yet: the watch has to run before Back is pressed. It looks once a frame and
  // returns the headings of the first one that shows the ranking. Were "Continue watching" added
  // later and the rest pushed down, it would be missing from that list.
  const firstSeen = page.evaluate(async () => {
    const headings = () =>
      [...document.querySelectorAll('h2')].filter((heading) =>
        heading.checkVisibility({ visibilityProperty: true }),
      )
    while (!headings().some((heading) => heading.textContent === '今日のランキング'))
      await new Promise(requestAnimationFrame)
    return headings().map((heading) => heading.textContent)
  })
  await page.evaluate(() => history.back())
  expect(await firstSeen).toContain('続きを見る')
})

test('of quick taps on the names of tabs, those on another name count', async () => {
  const { page } = await openApp({ hasAccount: true })
  const tap = await createFinger(page)
  // The chosen tab is the one that the keyboard can reach, with a tabindex of 0.
  const isChosen = (name: string) => tab(page, name).getAttribute('tabindex')
  // Brings the name into view first, as the finger only reads where its target is and does not
  // scroll to it.
  await tab(page, '復讐').hover()
  let start = Date.now() / 1000
  // The row moves the next name below the finger.
  await tap(tab(page, '復讐'), start, start + 0.3)
  await expect.poll(() => isChosen('復讐')).toBe('0')

  await tab(page, '恋愛').hover()
  start = Date.now() / 1000
  await tap(tab(page, '恋愛'), start)
  // As quick as the pair above, but measured anew and on another name, so this one has to count.
  await tap(tab(page, 'ランキング'), start + 0.3)
  await expect.poll(() => isChosen('ランキング')).toBe('0')
})

test('while a list glides, a tap on it stops it, and one beside it counts', async () => {
  const { page } = await openApp({ hasAccount: true })
  await heading(page, 'みんなが見ている').waitFor({ state: 'attached' })
  await drag(page, { x: 195, y: 700 }, { x: 195, y: 300 })
  await page.waitForTimeout(100)
  // Lands on the gliding list. If it opened a work instead of stopping the list, the steps below
  // would not reach the history.
  await page.touchscreen.tap(195, 450)
  await drag(page, { x: 195, y: 700 }, { x: 195, y: 300 })
  await page.waitForTimeout(100)
  // Lies on the navigation at the bottom, outside the list, and must open its page though the list
  // still glides.
  await page.touchscreen.tap(243, 816)
  await page.getByRole('heading', { name: '視聴履歴はありません' }).waitFor()
})

test('whoever swipes the home and leaves at once finds works that open on return', async () => {
  const { page } = await openApp({ hasAccount: true })
  const y = (await placeOf(page, '新着ドラマ')) + 5
  await drag(page, { x: 330, y }, { x: 60, y })
  // Leaves after 60 ms, while the row is still gliding, so that the home is hidden in
  // mid-movement.
  await page.waitForTimeout(60)
  await page.touchscreen.tap(243, 816)
  await page.getByRole('heading', { name: '視聴履歴はありません' }).waitFor()
  await page.getByRole('navigation').getByText('ホーム').click()
  await page.getByText('全期間').waitFor()
  await page.waitForTimeout(500)
  // To tap an element would first bring it into view, and so mend the home.
  await page.touchscreen.tap(100, 215)
  // Proves that the tap met a work that was drawn and could be opened, not an empty place in the
  // row.
  await page.locator('[data-page=workDetailPage]').waitFor()
})

test('a home that could not be loaded is tried again', async () => {
  const { page, service } = await openApp({
    hasAccount: true,
    locale: 'en-US',
    // Without its tabs the home has nothing to show, so the message about the connection takes its
    // place.
    prepare: ({ controls }) => controls.fail({ at: '/v1/tabs', answer: 'cut' }),
  })
  await page.getByText('Check internet connection').waitFor()
  service.controls.reset()
  // Now the tabs arrive and the ranking fails, once. The first "Retry" thus leads to another
  // message, and the second has to load what is still lacking.
  service.controls.fail({ at: 'GetRankingList', answer: { status: 500 }, times: 1 })
  await page.getByRole('button', { name: 'Retry' }).click()
  await page.getByText('Failed to load').waitFor()
  await page.getByRole('button', { name: 'Retry' }).click()
  await heading(page, '今日のランキング').waitFor()
})
