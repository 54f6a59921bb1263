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

    // The first screen of the next release is complete, but the page of a work is missing.
    const rewrite = (name: string, change: (text: string) => string) => {
      const file = join(clientFolder, name)
      writeFileSync(file, change(readFileSync(file, 'utf8')))
      rmSync(`${file}.br`, { force: true })
    }
    const assets = join(clientFolder, 'assets')
    const ofWork = readdirSync(assets).find((name) => /^WorkDetailPage.*\.js$/.test(name))!
    const next = 'WorkDetailPage-next.js'
    rewrite('index.html', (html) => html.replace('<title>DORV', '<title>New'))
    rewrite('keptFiles.js', (list) => list.replace(/'.+'/, "'next'").replace(ofWork, next))
    const titleOfNextStart = async () => {
      await page.reload()
      return page.title()
    }
    await page.reload()
    await page.waitForTimeout(15_000)
    expect(await titleOfNextStart()).toBe('DORV')

    cpSync(join(assets, ofWork), join(assets, next))
    await expect.poll(titleOfNextStart, { interval: 12_000, timeout: 90_000 }).toBe('New')
    await page.context().setOffline(true)
    expect(await titleOfNextStart()).toBe('New')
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
