import { expect, test } from 'vitest'

import { seasonsById } from '../service/catalogue/catalogue'
import { watchEpisode } from '../testing/viewer'
import { openApp } from './openApp'
import { second } from './workPage'

test('what was watched is found in the library, goes on from there, and can be removed for good', async () => {
  const { page } = await openApp({ hasAccount: true })
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const openLibrary = () => page.getByRole('navigation').getByText('ライブラリ').click()
  async function leave() {
    await page.evaluate(() => history.back())
    await page.locator('[data-page=workDetailPage]').waitFor({ state: 'detached' })
  }

  await button(/^雨の日だけの夫$/)
    .first()
    .click()
  await expect.poll(() => second(page)).toBeGreaterThan(4)
  await leave()

  await openLibrary()
  await button('編集').waitFor()
  // The hidden home shows the same work.
  await button(/^雨の日だけの夫.*48話/)
    .filter({ visible: true })
    .click()
  await expect.poll(() => second(page)).toBeGreaterThan(0)
  expect(await second(page)).toBeGreaterThanOrEqual(4)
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

test('who reaches the end of a list before its next page stays there when the page comes', async () => {
  const { page } = await openApp({
    hasAccount: true,
    lived: async (app) => {
      for (const seasonId of [...seasonsById.keys()].slice(0, 50))
        await watchEpisode(app, `${seasonId}-e1`, 5)
    },
  })
  const late: (() => void)[] = []
  await page.route('**/graphql', async (route) => {
    if (/"page":[2-9]/.test(route.request().postData() ?? ''))
      await new Promise<void>((resolve) => late.push(resolve))
    await route.continue()
  })
  await page.getByRole('navigation').getByText('ライブラリ').click()
  const list = page.locator('[role=tabpanel]:not([inert]) > *').filter({ has: page.getByText('/') })
  const extent = () => list.evaluate(({ scrollHeight }) => scrollHeight)
  const scrolled = () => list.evaluate(({ scrollTop }) => scrollTop)
  await list.evaluate((element) => element.scrollTo(0, element.scrollHeight))
  await expect.poll(() => late.length).toBe(1)
  await list.evaluate((element) => element.scrollTo(0, element.scrollHeight))
  await page.waitForTimeout(500)
  const [end, height] = [await scrolled(), await extent()]
  late[0]!()
  await expect.poll(extent).toBeGreaterThan(height + 1000)
  await page.waitForTimeout(500)
  expect(Math.abs((await scrolled()) - end)).toBeLessThan(50)
  expect(late.length).toBe(1)
})
