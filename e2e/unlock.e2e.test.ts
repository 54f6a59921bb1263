/*
 * Takes one viewer with an account through four ways to open a locked episode, one after another
 * in the same work. The order matters: the coins left over from episode 45 are counted at episode
 * 46. Each way ends alike, with the sheet gone and a film playing.
 */
import { expect, test } from 'vitest'

import { openApp } from './openApp'
import { leaveFullScreen, pickEpisode, plays } from './workPage'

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
  const ad = page.locator('dialog video')
  // As a call does.
  await ad.evaluate((film: HTMLVideoElement) => film.pause())
  await page.getByRole('button', { name: '再生', exact: true }).tap()
  // The ad still runs to its end, only faster: 32 seconds of it pass in two.
  await ad.evaluate((film: HTMLVideoElement) => (film.playbackRate = 16))
  await sheet.waitFor({ state: 'detached' })
  await plays(page)

  await pickEpisode(page, 45)
  await sheet.getByRole('button', { name: '80コインで視聴' }).tap()
  await sheet.getByRole('button', { name: '120コインを購入' }).tap()
  await page.getByRole('button', { name: '購入する' }).tap()
  await sheet.waitFor({ state: 'detached' })
  await plays(page)
  await pickEpisode(page, 46)
  // 120 coins bought less the 80 spent on episode 45 leave 40. It is polled, as the sheet may show
  // the balance late.
  await expect.poll(() => sheet.innerText()).toContain('保有コイン：40')
  await sheet.getByRole('button', { name: 'DORVプレミアムの詳細' }).tap()
  await page.getByRole('button', { name: '今すぐ加入する' }).first().tap()
  await page.getByRole('button', { name: '定期購入する' }).tap()
  await sheet.waitFor({ state: 'detached' })
  await plays(page)
})
