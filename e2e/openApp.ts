import type { AddressInfo } from 'node:net'

import { serve } from '@hono/node-server'
import type { Page } from 'playwright-core'
import { onTestFinished } from 'vitest'

import { createService, type Service } from '../service/service'
import type { App } from '../src/core/app'
import { launchBrowser } from '../testing/browser'
import { storageOfViewer } from '../testing/viewer'

/** The built app and a back end of its own, until the test ends. */
export async function serveApp(
  country = 'JP',
  clientFolder = 'dist/test',
): Promise<{ service: Service; address: string }> {
  const service = createService({ country, clientFolder })
  const port = await new Promise<number>((resolve) => {
    const server = serve({ fetch: service.fetch, hostname: '127.0.0.1', port: 0 }, (address) =>
      resolve((address as AddressInfo).port),
    )
    onTestFinished(() => {
      service.close()
      server.close()
    })
  })
  // At `localhost`, where developers work, the app would not start from what the phone keeps.
  return { service, address: `http://dorv.localhost:${port}` }
}

/** The built app on a phone in this country, over a back end of its own. */
export async function openApp({
  country,
  clientFolder,
  locale = 'ja-JP',
  hasAccount = false,
  lived,
  prepare,
}: {
  country?: string
  clientFolder?: string
  locale?: string
  /** The phone belongs to a viewer who has signed up before. */
  hasAccount?: boolean
  /** What that viewer did before. */
  lived?: (app: App) => Promise<unknown>
  /** What happens to the back end before the app starts. */
  prepare?: (service: Service) => void
} = {}): Promise<{ page: Page; service: Service }> {
  const { service, address } = await serveApp(country, clientFolder)
  const browser = await launchBrowser()
  onTestFinished(() => browser.close())
  const viewport = { width: 390, height: 844 }
  const context = await browser.newContext({
    viewport,
    locale,
    hasTouch: true,
    isMobile: true,
    // Else a question about them comes up at some time.
    permissions: ['notifications'],
  })
  if (hasAccount)
    await context.addInitScript(
      (kept) => Object.assign(localStorage, kept),
      await storageOfViewer(service, lived),
    )
  prepare?.(service)
  const page = await context.newPage()
  page.setDefaultTimeout(20_000)
  await page.goto(address)
  return { page, service }
}
