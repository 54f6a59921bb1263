/**
 * Draws the picture in the README: four screens of the app, in English.
 *
 *     npx tsx scripts/screens.ts
 */
import './measuring'
import type { AddressInfo } from 'node:net'

import { serve } from '@hono/node-server'
import type { Page } from 'playwright-core'
import sharp from 'sharp'
import { build } from 'vite'

import { plays } from '../e2e/workPage'
import { createService } from '../service/service'
import { launchBrowser } from '../testing/browser'
import { storageOfViewer } from '../testing/viewer'

const phone = { width: 390, height: 844 }
/** Of each; the README shows them at half the size or less, sharp on any screen. */
const width = 440
const gap = 40

// Test builds wear a ribbon.
process.env.DORV_ENVIRONMENT = 'prod'
await build({ logLevel: 'warn', build: { outDir: 'dist/screens' } })
const service = createService({ country: 'US', clientFolder: 'dist/screens' })
// A promotion would lie over the home.
service.controls.fail({ at: '/v1/users/free-promo/eligibility', answer: { status: 200, body: {} } })
const server = serve({ fetch: service.fetch, hostname: '127.0.0.1', port: 0 })
const browser = await launchBrowser()
const context = await browser.newContext({
  viewport: phone,
  deviceScaleFactor: 2,
  locale: 'en-US',
  hasTouch: true,
  isMobile: true,
  permissions: ['notifications'],
  // Else a banner may be on its way.
  reducedMotion: 'reduce',
})
await context.addInitScript(
  (kept) => Object.assign(localStorage, kept),
  await storageOfViewer(service),
)

const screens = [
  await show((page) => page.getByRole('tab', { name: 'Ranking' }).waitFor()),
  await show((page) => openWork(page, 'The Magistrate of Fox Weddings')),
  await show(async (page) => {
    await openWork(page, 'The Witch Who Rewinds Five Minutes')
    await hiddenControls(page).press('Enter')
    await page.getByRole('button', { name: 'Leave full screen' }).tap()
    await goOn(page)
  }),
  await show(async (page) => {
    await page.getByRole('tab', { name: 'Ranking' }).tap()
    await page.getByRole('button', { name: 'remaining' }).tap()
  }),
]
await browser.close()
server.close()
service.close()
await draw(screens)

/** The app, newly opened, at the end of a way through it. */
async function show(walk: (page: Page) => Promise<void>): Promise<Buffer> {
  const page = await context.newPage()
  await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}`)
  await walk(page)
  // Until all pictures are there and nothing moves any more.
  await page.waitForLoadState('networkidle')
  await page.waitForTimeout(1500)
  const screen = await page.screenshot()
  await page.close()
  return screen
}

function hiddenControls(page: Page) {
  return page.getByRole('button', { name: 'Show the controls', expanded: false })
}

async function openWork(page: Page, title: string) {
  await page.getByRole('button', { name: title, exact: true }).first().tap()
  await plays(page)
  // The controls hide by themselves after a while.
  await hiddenControls(page).waitFor()
  await goOn(page)
}

/** To where the films show a face. They almost stand still, or it might blink. */
function goOn(page: Page) {
  return page.evaluate(() => {
    for (const film of document.querySelectorAll('video'))
      Object.assign(film, { currentTime: 8, playbackRate: 0.07 })
  })
}

async function draw(pictures: readonly Buffer[]) {
  const height = Math.round((width * phone.height) / phone.width)
  const corners = Buffer.from(
    `<svg width="${width}" height="${height}"><rect width="100%" height="100%" rx="44"/></svg>`,
  )
  const phones = await Promise.all(
    pictures.map((picture) =>
      sharp(picture)
        .resize(width, height)
        .composite([{ input: corners, blend: 'dest-in' }])
        .png()
        .toBuffer(),
    ),
  )
  await sharp({
    create: {
      width: phones.length * (width + gap) - gap,
      height,
      channels: 4,
      background: '#0000',
    },
  })
    .composite(phones.map((input, index) => ({ input, left: index * (width + gap), top: 0 })))
    .webp({ quality: 80, effort: 6 })
    .toFile('docs/screens.webp')
}
