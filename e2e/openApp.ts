import type { AddressInfo } from 'node:net'

import { serve } from '@hono/node-server'
import { chromium, type Page } from 'playwright-core'
import { onTestFinished } from 'vitest'

import { createService, type Service } from '../service/service'

/** The built app on a new phone in this country, over a back end of its own. */
export async function openApp({
  country = 'JP',
  locale = 'ja-JP',
}: { country?: string; locale?: string } = {}): Promise<{ page: Page; service: Service }> {
  const service = createService({ country, clientFolder: 'dist/test' })
  const port = await new Promise<number>((resolve) => {
    const server = serve({ fetch: service.fetch, hostname: '127.0.0.1', port: 0 }, (address) =>
      resolve((address as AddressInfo).port),
    )
    onTestFinished(() => {
      service.close()
      server.close()
    })
  })
  const browser = await chromium.launch({
    executablePath: process.env.DORV_CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  })
  onTestFinished(() => browser.close())
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale })
  page.setDefaultTimeout(8000)
  await page.goto(`http://127.0.0.1:${port}`)
  return { page, service }
}
