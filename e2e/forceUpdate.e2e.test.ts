/*
 * Holds the app at the notice of a forced update until the server has a newer page. The test
 * serves a folder of its own and changes the page in it, which stands for a new release.
 */
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { expect, onTestFinished, test } from 'vitest'

import { launchPhone } from '../testing/browser'
import { serveApp } from './openApp'

test('from a release that is too old only the newest one leads on, not Back', async () => {
  const clientFolder = mkdtempSync(join(tmpdir(), 'dorv-'))
  onTestFinished(() => rmSync(clientFolder, { recursive: true }))
  // The page is changed further down. In the shared build, that would reach other tests.
  cpSync('dist/test', clientFolder, { recursive: true })
  const { service, address } = await serveApp('JP', clientFolder)
  service.controls.forceUpdate = true
  const { context, goBackTwice } = await launchPhone()
  onTestFinished(() => context.close())
  const page = await context.newPage()
  await page.goto(address)

  await page.getByText('A new version is now available').click()
  await goBackTwice()
  const update = page.getByRole('button', { name: 'Update now' })
  // Listens before the click, or a quick load could be missed. The server still has the same page,
  // so the notice returns.
  await Promise.all([page.waitForEvent('load'), update.click()])
  await update.waitFor()

  const file = join(clientFolder, 'index.html')
  // The changed title tells the new page from a kept copy of the old one.
  writeFileSync(file, readFileSync(file, 'utf8').replace('<title>DORV', '<title>New'))
  service.controls.forceUpdate = false
  await update.click()
  await page.locator('[data-page="/welcome"]').waitFor()
  expect(await page.title()).toMatch(/^New/)
})
