import { readFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import type { AddressInfo } from 'node:net'

import { serve } from '@hono/node-server'
import { type Browser, type BrowserContext, devices, type Page } from 'playwright-core'
import { build } from 'vite'

import { createService } from '../service/service'
import { launchBrowser } from '../testing/browser'
import { storageOfViewer } from '../testing/viewer'

interface VideoBench {
  readonly origin: string
  readonly browser: Browser
  readonly context: BrowserContext
  /** In bytes. */
  memoryOf(page: Page): Promise<number>
  close(): Promise<void>
}

/**
 * The app for release beside `/plain`, a page with nothing but the same videos and the same player.
 * `defineTools` runs in both. `plainPage` gets what the app has asked for by then, the latest last: the
 * address of each video and the cookie that opens it.
 */
export async function openVideoBench(
  defineTools: () => void,
  plainPage: (asked: readonly (readonly [url: string, cookie: string])[]) => string,
): Promise<VideoBench> {
  process.env.DORV_ENVIRONMENT = 'prod'
  await build({ logLevel: 'error', build: { outDir: 'dist/bench' } })
  const service = createService({ clientFolder: 'dist/bench' })
  const viewer = await storageOfViewer(service)
  const asked = new Map<string, string>()

  async function answer(request: Request): Promise<Response> {
    const { url, headers } = request
    const { pathname } = new URL(url)
    if (pathname.endsWith('.mpd')) {
      asked.delete(url)
      asked.set(url, headers.get('x-dorv-cookie') ?? '')
    }
    if (pathname === '/plain')
      return new Response(plainPage([...asked]), { headers: { 'content-type': 'text/html' } })
    if (pathname !== '/shaka.js') return service.fetch(request)
    const { resolve } = createRequire(import.meta.url)
    const player = await readFile(resolve('shaka-player/dist/shaka-player.compiled.js'))
    return new Response(player, { headers: { 'content-type': 'text/javascript' } })
  }

  const server = serve({ fetch: answer, port: 0 })
  const browser = await launchBrowser()
  const context = await browser.newContext({ ...devices['Pixel 7'], locale: 'ja-JP' })
  await context.addInitScript((kept) => Object.assign(localStorage, kept), viewer)
  // The compiler leaves calls of `__name` in the function.
  await context.addInitScript(`globalThis.__name ??= (value) => value; (${defineTools})()`)

  return {
    origin: `http://localhost:${(server.address() as AddressInfo).port}`,
    browser,
    context,
    async memoryOf(page) {
      const devTools = await context.newCDPSession(page)
      await devTools.send('HeapProfiler.collectGarbage')
      const { usedSize } = await devTools.send('Runtime.getHeapUsage')
      await devTools.detach()
      return usedSize
    },
    async close() {
      await browser.close()
      server.close()
      service.close()
    },
  }
}
