import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import { openApp } from './openApp'
import { pickEpisode } from './pickEpisode'

/** A work fills the screen at first; its page lies behind. */
async function leaveFullScreen(page: Page) {
  await plays(page)
  const picture = page.getByRole('button', { name: '操作ボタンを表示' })
  // Controls stay only where the keyboard has called them.
  if ((await picture.getAttribute('aria-expanded')) === 'true') await picture.press('Enter')
  await picture.press('Enter')
  await page.getByRole('button', { name: '全画面表示を終了' }).press('Enter')
}

const plays = (page: Page) =>
  page.waitForFunction(() => {
    const videos = [...document.querySelectorAll('video')]
    return videos.some(({ paused, currentTime }) => !paused && currentTime > 0)
  })

test('a locked episode opens by waiting, for an ad, for coins and for subscribers', async () => {
  const { page } = await openApp({ hasAccount: true })
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().tap()
  await leaveFullScreen(page)
  const sheet = page.getByRole('dialog', { name: /視聴しますか/ })

  await pickEpisode(page, 30)
  await sheet.getByRole('button', { name: '｢待つと無料｣で視聴' }).tap()
  await sheet.waitFor({ state: 'detached' })
  await plays(page)

  await pickEpisode(page, 20)
  await sheet.getByRole('button', { name: 'CMを見て無料で視聴' }).tap()
  await page.locator('dialog video').evaluate((ad: HTMLVideoElement) => (ad.playbackRate = 16))
  await sheet.waitFor({ state: 'detached' })
  await plays(page)

  await pickEpisode(page, 45)
  await sheet.getByRole('button', { name: '80コインで視聴' }).tap()
  await sheet.getByRole('button', { name: '120コインを購入' }).tap()
  await page.getByRole('button', { name: '購入する' }).tap()
  await sheet.waitFor({ state: 'detached' })
  await plays(page)
  await pickEpisode(page, 46)
  await expect.poll(() => sheet.innerText()).toContain('保有コイン：40')
  await sheet.getByRole('button', { name: 'DORVプレミアムの詳細' }).tap()
  await page.getByRole('button', { name: '今すぐ加入する' }).first().tap()
  await page.getByRole('button', { name: '定期購入する' }).tap()
  await sheet.waitFor({ state: 'detached' })
  await plays(page)
})
