import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'
import { leaveFullScreen, pickEpisode, plays } from './workPage'

/** The browser tells the time of so many hours later. */
async function setAhead(page: Page, hours: number) {
  await page.evaluate((milliseconds) => {
    const now = Date.now
    window.Date = class extends Date {
      static override now = () => now() + milliseconds
      constructor(...time: [number]) {
        super(...(time.length > 0 ? time : ([now() + milliseconds] as const)))
      }
    } as DateConstructor
  }, hours * 3_600_000)
}

test('who comes home joins a promotion, watches a paid episode free, and sees the promotion end', async () => {
  const { page, service } = await openApp({ hasAccount: true })
  const promotion = page.getByRole('region', { name: 'はじめての72時間 全話無料' })
  await promotion.getByRole('button', { name: '毒見役、恋に落ちず' }).tap()
  await leaveFullScreen(page)

  const countdown = page.locator('[data-page=workDetailPage]').getByRole('timer')
  await countdown.waitFor()
  await pickEpisode(page, 20)
  await plays(page)

  service.controls.clockAheadHours = 72
  await setAhead(page, 72)
  await page.getByText('全話無料キャンペーンが終了しました').waitFor()
  await countdown.waitFor({ state: 'detached' })
  // This one when it needs more of its video, else the next one.
  await page.getByRole('dialog', { name: /視聴しますか/ }).waitFor({ timeout: 40_000 })
  await page.evaluate(() => history.back())
  await page.evaluate(() => history.back())
  await page.getByRole('heading', { name: '新着ドラマ' }).waitFor()
  expect(await promotion.count()).toBe(0)
}, 120_000)
