import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'

import type { Service } from '../service/service'
import { openApp } from './openApp'

async function openMyPage(prepare?: (service: Service) => void) {
  const { page } = await openApp({ hasAccount: true, prepare })
  await page.getByRole('navigation').getByText('マイページ').click()
  return page
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

test('the mark on my page goes with the last news, whose text can do nothing in the app', async () => {
  const hostile = {
    id: 'winter-lineup',
    title: '冬の<新作>',
    releaseAt: '2026-12-01T00:00:00Z',
    body: '<script>parent.isTaken = true</script><img src="x" onerror="parent.isTaken = true"><p>お届けします</p>',
  }
  const page = await openMyPage(({ controls }) =>
    controls.fail({ at: '/v1/news/winter-lineup', answer: { status: 200, body: hostile } }),
  )
  const mark = page.locator('img[src*="new_notification"]')
  const goBack = () => page.getByRole('button', { name: '戻る' }).last().click()

  await button(page, /^通知/).click()
  await button(page, /^冬の新作/).click()
  const article = page.frameLocator('iframe')
  await article.getByRole('heading', { name: '冬の<新作>' }).waitFor()
  await article.getByText('お届けします').waitFor()
  expect(await page.evaluate(() => 'isTaken' in window)).toBe(false)
  await goBack()
  expect(await mark.count()).toBeGreaterThan(0)

  await button(page, /^「花嫁と七つの鍵」/).click()
  await article.getByRole('link', { name: /八番目の招待状/ }).waitFor()
  await goBack()
  await goBack()
  await expect.poll(() => mark.count()).toBe(0)
})

test('the help centre learns who writes to it, and gets a small photo', async () => {
  const page = await openMyPage()
  const help = page.frameLocator('iframe')
  await button(page, 'ユーザーID').click()
  const userId = await page.getByText(/^[0-9a-f-]{36}$/).textContent()
  await page.evaluate(() => history.back())

  await button(page, 'よくある質問').click()
  await help.getByRole('link', { name: 'お問い合わせ', exact: true }).click()
  await page.getByRole('heading', { name: 'お問い合わせ', exact: true }).waitFor()
  await help.getByLabel('内容').fill('コインが届きません。')
  await help.locator('input[type=file]').setInputFiles('assets/images/daily_bonus_gacha.png')
  const photo = help.locator('img')
  const widthOf = (image: typeof photo) =>
    image.evaluate(({ naturalWidth }: HTMLImageElement) => naturalWidth)
  await expect.poll(() => widthOf(photo)).toBe(500)
  await help.getByRole('button', { name: '送信する' }).click()

  await help.getByText(userId!).waitFor()
  await help.getByText(/^Mozilla.* \| Browser \| /).waitFor()
  expect(await widthOf(photo)).toBe(500)
  await help.getByRole('button', { name: '閉じる' }).click()
  await help.getByText(userId!).waitFor({ state: 'detached' })
  await button(page, 'よくある質問').waitFor()
})

test('a link in an event page, touched first of all, opens a work above it', async () => {
  const { page } = await openApp({ hasAccount: true })
  const errors: Error[] = []
  page.on('pageerror', (error) => errors.push(error))
  await page.goto(`${page.url()}event-page?path=seven-nights`)
  const event = page.frameLocator('iframe')
  await event.getByRole('link').first().click()
  await page.locator('[data-page=workDetailPage]').waitFor()
  await page.evaluate(() => history.back())
  await event.getByRole('link').first().waitFor()
  expect(errors).toEqual([])
})

test('Back closes the offers, and the next Back the page below them', async () => {
  const { page } = await openApp({ hasAccount: true, country: 'US', locale: 'en-US' })
  const offers = page.getByRole('dialog', { name: 'Offers' })
  await page.getByRole('navigation').getByText('My Page').click()
  await button(page, 'Purchase Coins').click()
  await button(page, /^Deals/).click()
  await offers.getByRole('listitem').first().waitFor()
  await page.evaluate(() => history.back())
  await offers.waitFor({ state: 'detached' })
  // The app takes back the step of the page that had opened the offers.
  await page.waitForTimeout(500)
  await page.evaluate(() => history.back())
  await button(page, 'User ID').waitFor()
})
