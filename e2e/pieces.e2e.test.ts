import type { Browser, BrowserContextOptions, Page } from 'playwright-core'
import { createServer, type ViteDevServer } from 'vite'
import { afterAll, beforeAll, expect, test } from 'vitest'

import { launchBrowser } from '../testing/browser'

let server: ViteDevServer
let browser: Browser

beforeAll(async () => {
  // Test files run side by side: each server bundles the libraries for itself.
  const cacheDir = 'node_modules/.vite/pieces'
  const quiet = { port: 0, hmr: false, watch: null }
  server = await createServer({ logLevel: 'error', cacheDir, server: quiet })
  await server.listen()
  browser = await launchBrowser()
}, 60_000)

afterAll(async () => {
  await browser.close()
  await server.close()
})

async function open(path: string, options?: BrowserContextOptions): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, ...options })
  page.setDefaultTimeout(20_000)
  await page.goto(`${server.resolvedUrls?.local[0]}${path}`)
  return page
}

test('Back walks through a web page, and links followed in it leave nothing behind', async () => {
  const page = await open('e2e/webPage/index.html')
  const inside = page.frameLocator('iframe')
  const heading = (name: string) => page.getByRole('heading', { name, exact: true })
  const follow = (link: string) => inside.getByRole('link', { name: link }).click()

  await page.getByRole('button', { name: 'Help' }).click()
  await heading('First').waitFor()
  await follow('Into the app')
  await follow('Further')
  await heading('Second').waitFor()
  await follow('Further')
  await heading('Third').waitFor()
  await page.getByRole('button', { name: 'Go back' }).click()
  await heading('Second').waitFor()

  await follow('Further')
  await heading('Third').waitFor()
  await inside.getByRole('button', { name: 'Done' }).click()
  await heading('Third').waitFor({ state: 'detached' })

  await page.getByRole('button', { name: 'Search' }).click()
  await heading('Search').waitFor()
  await page.evaluate(() => history.back())
  await heading('Search').waitFor({ state: 'detached' })
})

test('a page of others, reached by a link of ours, can not take the place of the app', async () => {
  const page = await open('e2e/webPage/index.html')
  await page.route('http://others.example/', (route) =>
    route.fulfill({ contentType: 'text/html', body: '<a href="/won" target="_top">Win</a>' }),
  )
  const inside = page.frameLocator('iframe')
  await page.getByRole('button', { name: 'Help' }).click()
  await page.getByRole('heading', { name: 'First', exact: true }).waitFor()
  await inside.locator('body').evaluate((body) => {
    body.innerHTML = '<a href="http://others.example/">Partners</a>'
  })
  await inside.getByRole('link', { name: 'Partners' }).click()
  const address = page.url()
  await inside.getByRole('link', { name: 'Win' }).click()
  await page.waitForTimeout(500)
  expect(page.url()).toBe(address)
})

test('a sheet follows the hand between its heights, and stays in its place while locked', async () => {
  const page = await open('src/debug/pieces/index.html')
  const sheet = page.getByRole('dialog')
  const top = async () => Math.round((await sheet.boundingBox())?.y ?? 844)
  async function drag(distance: number) {
    const from = (await top()) + 12
    await page.mouse.move(195, from)
    await page.mouse.down()
    for (let step = 1; step <= 10; step++) {
      await page.mouse.move(195, from + (distance * step) / 10)
      await page.waitForTimeout(30)
    }
    await page.waitForTimeout(150)
    await page.mouse.up()
  }

  await page.getByRole('button', { name: 'Bottom sheet that locks' }).click()
  await expect.poll(top).toBe(253)
  await page.getByRole('button', { name: 'Buy', exact: true }).click()
  await drag(380)
  await page.evaluate(() => history.back())
  await page.waitForTimeout(400)
  expect(await top()).toBe(253)

  await page.locator('[aria-busy=true]', { hasText: 'Buy' }).waitFor({ state: 'detached' })
  await drag(120)
  await expect.poll(top).toBe(253)
  // Not all the way: it closes by itself.
  await drag(340)
  await sheet.waitFor({ state: 'detached' })
})

test('a finger on its content draws a sheet to its full height first, then scrolls it', async () => {
  const page = await open('src/debug/pieces/index.html', { hasTouch: true, isMobile: true })
  const finger = await page.context().newCDPSession(page)
  async function swipeUp(from: number, to: number) {
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...y: number[]) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: y.map((at) => ({ x: 195, y: at })),
      })
    await touch('touchStart', from)
    for (let step = 1; step <= 10; step++)
      await touch('touchMove', from + ((to - from) * step) / 10)
    await touch('touchEnd')
  }

  await page.getByRole('button', { name: 'Bottom sheet that can be dragged' }).tap()
  const sheet = page.getByRole('dialog')
  const top = async () => Math.round((await sheet.boundingBox())?.y ?? 844)
  const scrolled = () =>
    sheet.evaluate((element) => Math.max(...[...element.children].map((part) => part.scrollTop)))
  await expect.poll(top).toBe(422)
  await swipeUp(800, 480)
  await expect.poll(top).toBe(0)
  expect(await scrolled()).toBe(0)
  await swipeUp(800, 480)
  await expect.poll(scrolled).toBeGreaterThan(100)
})

test('a seek bar ends where it was dropped', async () => {
  const page = await open('src/debug/pieces/index.html')
  const thumb = page.getByRole('slider').first()
  await thumb.scrollIntoViewIfNeeded()
  const { x, y } = (await thumb.boundingBox())!
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x + 60, y, { steps: 4 })
  await page.mouse.move(x + 120, y)
  await page.mouse.up()
  const dropped = await thumb.getAttribute('aria-valuetext')
  expect(dropped).not.toBe('35 %')
  await page.getByRole('status').getByText(`Dropped at ${dropped}`, { exact: true }).waitFor()
})

test('a long list keeps its rows when something far above it grows', async () => {
  const page = await open('src/debug/pieces/index.html')
  const row = (number: number) => page.getByText(`Episode ${number}`, { exact: true })
  await page.mouse.move(195, 500)
  while (!(await row(40).isVisible())) {
    await page.mouse.wheel(0, 3000)
    await page.waitForTimeout(200)
  }
  await page.getByRole('heading', { name: 'Paged list' }).scrollIntoViewIfNeeded()
  await row(2).waitFor()

  await page.getByRole('heading', { name: 'Large' }).evaluate((heading) => {
    heading.style.height = '3000px'
  })
  await page.waitForTimeout(300)
  expect(await row(2).isVisible()).toBe(true)
})

test('a picture lost in a break of the connection comes when that is back, or on the way past', async () => {
  const page = await open('src/debug/pieces/index.html')
  const picture = page.locator('img[src="/missing.webp"]')
  const tile = page.getByRole('button', { name: 'No picture' })
  const fallback = tile.locator('img[src*="placeholder"]')
  const heal = () =>
    page.route('**/missing.webp', (route) => route.fulfill({ path: 'assets/images/coin.png' }))
  const isShown = () =>
    picture.evaluate((image: HTMLImageElement) => image.naturalWidth).catch(() => 0)

  await tile.scrollIntoViewIfNeeded()
  await fallback.waitFor()
  await heal()
  await page.context().setOffline(true)
  await page.context().setOffline(false)
  await expect.poll(isShown).toBeGreaterThan(0)

  await page.unrouteAll()
  await page.reload()
  await tile.scrollIntoViewIfNeeded()
  await fallback.waitFor()
  await heal()
  await page.getByRole('heading', { name: 'Large' }).scrollIntoViewIfNeeded()
  await page.waitForTimeout(100)
  await tile.scrollIntoViewIfNeeded()
  await expect.poll(isShown).toBeGreaterThan(0)
})
