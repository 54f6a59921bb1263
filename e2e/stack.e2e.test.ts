import type { Browser, BrowserContext, Page } from 'playwright-core'
import { build, preview, type PreviewServer } from 'vite'
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest'

import { launchBrowser } from '../testing/browser'

let server: PreviewServer
let browser: Browser
let context: BrowserContext
let page: Page

beforeAll(async () => {
  const outDir = 'dist/stack'
  const rollupOptions = { input: 'e2e/stack/index.html' }
  await build({ logLevel: 'error', build: { outDir, rollupOptions } })
  server = await preview({ build: { outDir }, preview: { port: 0 } })
  browser = await launchBrowser()
  context = await browser.newContext({ viewport: { width: 390, height: 844 } })
}, 60_000)

afterAll(async () => {
  await browser.close()
  await server.close()
})

beforeEach(async () => {
  await page?.close()
  page = await context.newPage()
  await page.goto(`${server.resolvedUrls?.local[0]}e2e/stack/index.html`)
})

const button = (name: string) => page.getByRole('button', { name, exact: true })
const heading = (name: string) => page.getByRole('heading', { name })
const topOf = async (name: string) => (await button(name).boundingBox())?.y

test('Back uncovers the page where it was left, also while the new one still slides in', async () => {
  await button('Work 20').scrollIntoViewIfNeeded()
  const before = await topOf('Work 20')

  await button('Work 20').dblclick()
  await heading('Page of work 20').waitFor()
  await page.goBack()
  await heading('Page of work 20').waitFor({ state: 'detached' })
  await expect.poll(() => topOf('Work 20')).toBe(before)

  await button('Work 21').click()
  await page.waitForTimeout(600)
  expect(await button('Work 21').count()).toBe(0)
  await page.goBack()
  await heading('Page of work 21').waitFor({ state: 'detached' })
  await expect.poll(() => topOf('Work 20')).toBe(before)
})

test('a page hands its result to the one that opened it; Back hands over nothing', async () => {
  await button('Work 1').click()
  await button('Search').click()
  await button('Choose').click()
  await page.getByText('Answer: found').waitFor()

  await button('Search').click()
  await button('Choose').waitFor()
  await page.goBack()
  await page.getByText('Answer: left').waitFor()
  expect(await heading('Page of work 1').isVisible()).toBe(true)
})

test('Back closes a dialog before its page, and the dialog goes with the page', async () => {
  await button('Work 1').click()
  await button('Ask').click()
  await button('Yes').click()
  await page.getByText('Answer: yes').waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await button('Ask').click()
  await page.getByRole('dialog').waitFor()
  await page.goBack()
  await page.getByText('Answer: closed').waitFor()
  await page.getByRole('dialog').waitFor({ state: 'detached' })

  await page.goBack()
  await heading('Page of work 1').waitFor({ state: 'detached' })
  expect(await page.evaluate(() => history.state?.depth ?? 0)).toBe(0)
})

test('each tab keeps what it held, also when a page leads to another tab', async () => {
  await button('Library').click()
  await page.getByLabel('Note').fill('later')
  await button('Home').click()
  await button('Work 30').scrollIntoViewIfNeeded()
  const before = await topOf('Work 30')

  await button('Work 30').click()
  await button('To the library').click()
  await expect.poll(() => page.getByLabel('Note').inputValue()).toBe('later')
  await heading('Page of work 30').waitFor({ state: 'detached' })
  await expect.poll(() => page.evaluate(() => history.state?.depth ?? 0)).toBe(0)

  await button('Home').click()
  await expect.poll(() => topOf('Work 30')).toBe(before)
})
