import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { expect, onTestFinished, test } from 'vitest'

import type { DeepLinkDestination } from '../src/navigation/deepLinkDestination'
import { openApp } from './openApp'

/** An app that starts from what the phone keeps. */
async function openKeptApp(clientFolder?: string) {
  const { page, service } = await openApp({ hasAccount: true, clientFolder })
  const isKept = () => page.evaluate(async () => (await caches.match('/')) !== undefined)
  // These are some four hundred files.
  await expect.poll(isKept, { timeout: 90_000 }).toBe(true)
  return { page, service, isKept }
}

test(
  'the app starts without a connection, but never stays behind a newer release that is whole',
  { timeout: 240_000 },
  async () => {
    const clientFolder = mkdtempSync(join(tmpdir(), 'dorv-'))
    onTestFinished(() => rmSync(clientFolder, { recursive: true }))
    cpSync('dist/test', clientFolder, { recursive: true })
    const { page, service, isKept } = await openKeptApp(clientFolder)

    for (const [link, destination] of [
      ['/', '/workList'],
      ['/workdetail?workid=moon-inn', 'workDetailPage'],
    ] as const) {
      await page.context().setOffline(true)
      await page.goto(new URL(link, page.url()).href)
      await page.getByText('インターネットの接続を確認してください。').waitFor()
      await page.context().setOffline(false)
      await page.getByRole('button', { name: '再試行' }).click()
      await page.locator(`[data-page="${destination}"]`).waitFor()
    }

    const returnFromMove = service.controls.fail({ at: '/', answer: { status: 301 } })
    await page.reload()
    await expect.poll(isKept).toBe(false)
    returnFromMove()
    await page.reload()
    await expect.poll(isKept).toBe(true)

    // The worker that would keep the new release is missing, and at first its script, too.
    rmSync(join(clientFolder, 'worker.js'))
    const file = join(clientFolder, 'index.html')
    const html = readFileSync(file, 'utf8').replace('<title>DORV', '<title>New')
    writeFileSync(file, html.replaceAll('assets/base-', 'assets/missing-'))
    await page.reload()
    await page.waitForTimeout(7_000)
    await page.reload()
    await page.locator('[data-page="/workList"]').waitFor()

    writeFileSync(file, html)
    const titleOfNextStart = async () => {
      await page.reload()
      return page.title()
    }
    // Its first screen is complete, but the page of a work is missing.
    const assets = join(clientFolder, 'assets')
    for (const name of readdirSync(assets))
      if (name.startsWith('WorkDetailPage')) rmSync(join(assets, name))
    await page.reload()
    await page.waitForTimeout(7_000)
    expect(await titleOfNextStart()).toBe('DORV')

    cpSync('dist/test/assets', assets, { recursive: true })
    await expect.poll(titleOfNextStart, { interval: 7_000, timeout: 60_000 }).toBe('New')
    await page.context().setOffline(true)
    expect(await titleOfNextStart()).toBe('DORV')
  },
)

/** The app's own, by what they ask for. */
const links: Record<
  Exclude<DeepLinkDestination['kind'], 'workList' | 'identityVerificationResult'> | 'shared',
  string
> = {
  workDetail: '/workdetail?workid=moon-inn',
  ranking: '/ranking/?genre=romance',
  eventPage: '/event-page?path=summer',
  dailyBonus: '/daily_bonus',
  freePromo: '/free-promo?free_promo_id=1',
  coinSale: '/coin_sale',
  subscriptions: '/subscriptions/',
  shared: '/share?deeplink=com.kinso.dorv%3A%2F%2Fdaily_bonus',
}

test('links open from the phone, and all other addresses from the server alone', async () => {
  const { page } = await openKeptApp()
  const isFromPhone = async (address: string) => {
    const answer = await page.goto(new URL(address, page.url()).href, { waitUntil: 'commit' })
    return answer!.fromServiceWorker()
  }
  for (const link of Object.values(links)) expect(await isFromPhone(link), link).toBe(true)
  // The worker could neither ask for the password of an operator's page nor wait for a slow one.
  for (const address of ['/office', '/ranking/office'])
    expect(await isFromPhone(address), address).toBe(false)
})
