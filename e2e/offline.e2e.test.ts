import { expect, test } from 'vitest'

import { openApp } from './openApp'

test('without a connection the app starts from the phone, and goes on when that is back', async () => {
  const { page } = await openApp({ hasAccount: true })
  const isKept = () => page.evaluate(async () => (await caches.match('/')) !== undefined)
  await expect.poll(isKept, { timeout: 90_000 }).toBe(true)

  await page.context().setOffline(true)
  await page.reload()
  await page.getByText('インターネットの接続を確認してください。').waitFor()
  await page.context().setOffline(false)
  await page.getByRole('button', { name: '再試行' }).click()
  await page.locator('[data-page="/workList"]').waitFor()
})
