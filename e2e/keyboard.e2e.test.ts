import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'
import { leaveFullScreen, plays } from './workPage'

/** What the keys act on, and where it stands on the screen. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const element = document.activeElement!
    const { left, top } = element.getBoundingClientRect()
    const name = element.getAttribute('aria-label') ?? element.textContent
    const title = element.getAttribute('aria-labelledby')
    return { name: title ? document.getElementById(title)!.textContent : name, left, top }
  })

test('by keyboard alone: to the second banner, to a work far down, and back to it', async () => {
  const { page } = await openApp({ hasAccount: true })
  const press = async (key: string, name: string | RegExp) => {
    for (let presses = 0; presses < 150; presses++) {
      await page.keyboard.press(key)
      if ((await focused(page)).name?.match(name)) return
    }
    throw new Error(`${key} does not lead to ${name}`)
  }
  // All banners but the first come late.
  const banner = page.getByRole('button', { name: '狐の嫁入り奉行', exact: true }).first()
  await banner.locator('xpath=../preceding-sibling::*').first().waitFor({ state: 'attached' })

  await press('Tab', /^狐の嫁入り奉行$/)
  await expect.poll(async () => (await focused(page)).left).toBeCloseTo(16)
  await press('Tab', /^祖母、貸します$/)
  const place = await focused(page)
  await page.keyboard.press('Enter')
  await expect.poll(async () => (await focused(page)).name).toMatch(/祖母、貸します.*第1話/)
  await page.evaluate(() => history.back())
  await expect.poll(() => focused(page)).toEqual(place)
})

test('on a pack of coins, neither a held key nor two quick presses pay', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: 'マイページ' }).tap()
  await page.getByRole('button', { name: 'コイン購入' }).tap()
  const pack = page.getByRole('button', { name: '¥160' })
  const pay = page.getByRole('button', { name: '購入する' })

  await pack.focus()
  for (let repeats = 0; repeats < 50; repeats++) {
    await page.keyboard.down('Enter')
    await page.waitForTimeout(50)
  }
  await page.keyboard.up('Enter')
  await pay.waitFor()
  await page.keyboard.press('Escape')
  await expect.poll(async () => (await focused(page)).name).toBe('¥160')

  const devTools = await page.context().newCDPSession(page)
  // However busy the machine is, this is when the second press comes.
  const second = { key: 'Enter', text: '\r', timestamp: Date.now() / 1000 + 0.3 }
  await page.keyboard.press('Enter')
  await page.waitForFunction(() => document.activeElement?.shadowRoot)
  await devTools.send('Input.dispatchKeyEvent', { type: 'keyDown', ...second })
  await devTools.send('Input.dispatchKeyEvent', { type: 'keyUp', ...second })
  await pay.press('Enter')
  await pay.waitFor({ state: 'detached' })
  await page.getByText('購入:120').waitFor()
})

/** The role and name of all that Chromium tells screen readers of, in order. */
async function heard(page: Page) {
  const browser = await page.context().newCDPSession(page)
  const { nodes } = await browser.send('Accessibility.getFullAXTree')
  await browser.detach()
  return nodes.map(({ role, name }) => `${role?.value}: ${name?.value}`)
}

test('the keyboard shows each work of a row whole, and a screen reader hears what opens and what it costs', async () => {
  const { page } = await openApp({ hasAccount: true })
  const row = page.getByRole('region', { name: '今日のランキング' }).getByRole('list')
  await row.getByRole('button').first().focus()
  for (let works = 1; works < 10; works++) {
    await page.keyboard.press('Tab')
    const { x, width } = (await row.locator(':focus').boundingBox())!
    expect(x).toBeGreaterThan(4)
    expect(x + width).toBeLessThan(390 - 4)
  }

  const promotion = page.getByRole('region', { name: 'はじめての72時間 全話無料' })
  await promotion.getByRole('button', { name: '毒見役、恋に落ちず' }).press('Enter')
  await plays(page)
  // The title that is seen goes with the controls.
  await page.getByRole('button', { name: '操作ボタンを表示', expanded: false }).waitFor()
  await expect.poll(() => heard(page)).toContain('group: 毒見役、恋に落ちず シーズン1第1話')
  await page.evaluate(() => {
    const video = [...document.querySelectorAll('video')].find(({ paused }) => !paused)!
    video.currentTime = video.duration - 0.5
  })
  await expect.poll(() => heard(page)).toContain('group: 毒見役、恋に落ちず シーズン1第2話')

  await leaveFullScreen(page)
  await page.getByRole('button', { name: /^全\d+エピソードを見る$/ }).press('Enter')
  const episodes = async () =>
    (await heard(page)).filter((name) => /^button: 第\d+話/.test(name)).join('\n')
  await expect.poll(episodes).toMatch(/第1話 視聴済み .* 無料\n[^]*第9話 .* 無料$/m)
  expect(await episodes()).not.toContain('コイン')
}, 60_000)
