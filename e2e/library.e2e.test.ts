import { expect, test } from 'vitest'

import { openApp } from './openApp'

test('what was watched is found in the library, goes on from there, and can be removed for good', async () => {
  const { page } = await openApp({ hasAccount: true })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const openLibrary = () => page.getByRole('navigation').getByText('ライブラリ').click()
  const second = () =>
    page.evaluate(() => {
      const videos = [...document.querySelectorAll('video')]
      return videos.find(({ paused, readyState }) => !paused && readyState > 2)?.currentTime ?? 0
    })
  async function leave() {
    await page.evaluate(() => history.back())
    await expect.poll(() => page.locator('video').count()).toBe(0)
  }

  await button(/^雨の日だけの夫$/)
    .first()
    .click()
  await expect.poll(second).toBeGreaterThan(4)
  await leave()

  await openLibrary()
  await button('編集').waitFor()
  // The hidden home shows the same work.
  await button(/^雨の日だけの夫.*48話/)
    .filter({ visible: true })
    .click()
  await expect.poll(second).toBeGreaterThan(0)
  expect(await second()).toBeGreaterThan(3)
  await leave()

  await button('編集').click()
  await page.getByRole('checkbox', { name: /^雨の日だけの夫/ }).click()
  await button('1件を非表示').click()
  await button('はい').click()
  await page.getByText('視聴履歴はありません').waitFor()

  await page.reload()
  await openLibrary()
  await page.getByText('視聴履歴はありません').waitFor()
})
