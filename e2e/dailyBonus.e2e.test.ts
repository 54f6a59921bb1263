/*
 * Takes a viewer through the daily bonus, once by drawing it from the home and once by a reminder
 * that arrives during an episode. The first test sets up draws and prize on the service
 * beforehand, so that texts and sums are known. The second hands the page the message that a
 * service worker would post after a tap. Both watch the video elements themselves to learn whether
 * a film runs.
 */
import { expect, test } from 'vitest'

import { DailyBonusRemoteDataSource } from '../src/net/sources/dailyBonus'
import { openApp } from './openApp'

test('a draw leads from the home over an ad and its film to the new balance', async () => {
  const { page } = await openApp({
    hasAccount: true,
    async lived(app) {
      // Different keys make these four separate draws. One is left, hence "あと1回!" on the home and
      // 4/5 on the button of the film.
      for (const idempotencyKey of ['a', 'b', 'c', 'd'])
        await DailyBonusRemoteDataSource.receiveDailyBonus(app, { input: { idempotencyKey } })
    },
    prepare({ controls }) {
      // Fixes the prize, which is otherwise not known here. The balance of 108 at the end is these
      // 100 and 8 from elsewhere.
      controls.gachaCoins = 100
      // A promotion would stand in the place of the bonus, and a pop-up before it.
      const nothing = { status: 200, body: {} }
      controls.fail({ at: '/v1/users/free-promo/eligibility', answer: nothing })
      controls.fail({ at: '/v1/modals', answer: nothing })
    },
  })
  await page.getByRole('button', { name: 'あと1回!' }).tap()
  await page.getByRole('button', { name: 'CM動画を見る(4/5)' }).tap()
  // Chromium takes no higher rate. At 16 times the speed, the 20 seconds allowed below are enough
  // for a film of 320 seconds.
  const quicken = (film: HTMLVideoElement) => void (film.playbackRate = 16)
  await page.locator('dialog video').evaluate(quicken)

  const film = page.locator('button video').first()
  await film.evaluate(quicken)
  await expect
    .poll(() => film.evaluate(({ ended }: HTMLVideoElement) => ended), { timeout: 20_000 })
    .toBe(true)
  await film.tap()
  await page.getByText('100コイン', { exact: true }).waitFor()
  await page.getByRole('dialog').getByRole('button', { name: '閉じる' }).tap()
  await page.getByRole('button', { name: 'マイページ' }).tap()
  await page.getByText('108', { exact: true }).first().waitFor()
})

test('a tapped reminder opens the bonus over an episode, which waits below', async () => {
  const { page } = await openApp({ hasAccount: true })
  // A video counts as not paused as soon as it is told to play. Its time moves only once there is
  // a picture.
  const plays = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('video')].some(
        ({ paused, currentTime }) => !paused && currentTime > 0,
      ),
    )
  await page.getByRole('button', { name: '雨の日だけの夫', exact: true }).first().tap()
  await expect.poll(plays).toBe(true)

  const reminder = { payload_key_name: 'local_push_notification_daily_bonus_reset' }
  await page.evaluate(
    (notification) => {
      // Has the shape that the workers post: the payload stays a JSON string under `notification`.
      // Neither a worker nor a real notification is needed.
      const message = new MessageEvent('message', { data: { notification } })
      navigator.serviceWorker.dispatchEvent(message)
    },
    JSON.stringify({ ...reminder, action: 'deeplink' }),
  )
  const bonus = page.getByRole('dialog', { name: 'デイリーボーナス' })
  await bonus.waitFor()
  await expect.poll(plays).toBe(false)
  await bonus.getByRole('button', { name: '閉じる' }).tap()
  await expect.poll(plays).toBe(true)
})
