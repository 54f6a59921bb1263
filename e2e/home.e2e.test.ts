import type { AddressInfo } from 'node:net'

import { serve, type ServerType } from '@hono/node-server'
import { chromium, type Browser, type Page } from 'playwright-core'
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest'

import { createService } from '../service/service'
import { storageOfViewer } from '../testing/viewer'

const service = createService({ clientFolder: 'dist/test' })
let server: ServerType
let browser: Browser
let page: Page

beforeAll(async () => {
  server = serve({ fetch: service.fetch, port: 0 })
  browser = await chromium.launch({
    executablePath: process.env.DORV_CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  })
})

afterAll(async () => {
  await browser.close()
  server.close()
  service.close()
})

beforeEach(async () => {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  })
  const storage = await storageOfViewer(service)
  await context.addInitScript((kept) => Object.assign(localStorage, kept), storage)
  page = await context.newPage()
})

afterEach(async () => {
  await page.context().close()
  service.controls.reset()
})

const openHome = () => page.goto(`http://localhost:${(server.address() as AddressInfo).port}`)
const tab = (name: string) => page.getByRole('tab', { name, exact: true })
const heading = (name: string) => page.getByRole('heading', { name, exact: true })

/** The scroller of the shown tab. */
const shown = () => page.locator('[role=tabpanel]:not([inert]) > *')
const scrolled = () => shown().evaluate((element) => element.scrollTop)

async function drag(from: { x: number; y: number }, to: { x: number; y: number }) {
  const devTools = await page.context().newCDPSession(page)
  const touch = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    points: { x: number; y: number }[],
  ) => devTools.send('Input.dispatchTouchEvent', { type, touchPoints: points })
  await touch('touchStart', [from])
  for (const part of [0.2, 0.4, 0.6, 0.8, 1])
    await touch('touchMove', [
      { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part },
    ])
  await touch('touchEnd', [])
}

test('the tabs are switched by tap and finger, and each is found where it was left', async () => {
  await openHome()
  await heading('みんなが見ている').waitFor({ state: 'attached' })
  await drag({ x: 195, y: 700 }, { x: 195, y: 200 })
  await expect.poll(scrolled).toBeGreaterThan(300)
  await heading('みんなが見ている').scrollIntoViewIfNeeded()
  const end = await scrolled()
  expect(end).toBeGreaterThan(2000)

  await tab('復讐').click()
  await heading('いま人気').waitFor()
  expect(await scrolled()).toBe(0)
  const { y } = (await heading('いま人気').boundingBox())!
  await drag({ x: 50, y: y + 5 }, { x: 350, y: y + 5 })
  await expect.poll(() => tab('恋愛').getAttribute('aria-selected')).toBe('true')

  await tab('おすすめ').click()
  // Fonts and pictures that came meanwhile may move it a little.
  await expect.poll(async () => Math.abs((await scrolled()) - end)).toBeLessThan(20)
})

test('a home that could not be loaded is tried again', async () => {
  service.controls.fail({ at: '/v1/tabs', answer: 'cut' })
  await openHome()
  await page.getByText('Check internet connection').waitFor()
  service.controls.reset()
  service.controls.fail({ at: 'GetRankingList', answer: { status: 500 }, times: 1 })
  await page.getByRole('button', { name: 'Retry' }).click()
  await page.getByText('Failed to load').waitFor()
  await page.getByRole('button', { name: 'Retry' }).click()
  await heading('今日のランキング').waitFor()
})
