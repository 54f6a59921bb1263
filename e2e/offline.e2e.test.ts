import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { expect, onTestFinished, test } from 'vitest'

import { openApp } from './openApp'

test(
  'the app starts without a connection, but never stays behind a newer release',
  // The phone keeps some four hundred files first.
  { timeout: 240_000 },
  async () => {
    const clientFolder = mkdtempSync(join(tmpdir(), 'dorv-'))
    onTestFinished(() => rmSync(clientFolder, { recursive: true }))
    cpSync('dist/test', clientFolder, { recursive: true })
    const { page, service } = await openApp({ hasAccount: true, clientFolder })
    const isKept = () => page.evaluate(async () => (await caches.match('/')) !== undefined)
    await expect.poll(isKept, { timeout: 90_000 }).toBe(true)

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

    const body = '<html><script src="/office/assets/main.js"></script>The office</html>'
    service.controls.fail({ at: '/office', answer: { status: 200, body } })
    await page.goto(new URL('/office', page.url()).href)
    await page.getByText('The office').waitFor()
    await page.goto(new URL('/', page.url()).href)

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
    await expect.poll(titleOfNextStart, { interval: 7_000, timeout: 60_000 }).toBe('New')
    await page.context().setOffline(true)
    expect(await titleOfNextStart()).toBe('DORV')
  },
)
