/**
 * How soon a tapped work and the episode after another show their first picture, beside a plain page
 * with the same player and the same video; and what ten episodes leave behind in memory.
 */
import { readFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import type { AddressInfo } from 'node:net'

import { serve } from '@hono/node-server'
import { devices, type Page } from 'playwright-core'
import { build } from 'vite'

import { createService } from '../../service/service'
import { launchBrowser } from '../../testing/browser'
import { storageOfViewer } from '../../testing/viewer'
import { median, print } from '../measuring'

const works = ['雨の日だけの夫', '毒見役、恋に落ちず', '魔女は五分だけ巻き戻す', '狐の嫁入り奉行']
const EPISODES = 10

process.env.DORV_ENVIRONMENT = 'prod'
await build({ logLevel: 'error', build: { outDir: 'dist/bench' } })
const service = createService({ clientFolder: 'dist/bench' })
const viewer = await storageOfViewer(service)
const server = serve({ fetch: answer, port: 0 })
const origin = `http://localhost:${(server.address() as AddressInfo).port}`
const browser = await launchBrowser()
const context = await browser.newContext({ ...devices['Pixel 7'], locale: 'ja-JP' })
await context.addInitScript((kept) => Object.assign(localStorage, kept), viewer)
// The compiler leaves calls of `__name` in the function.
await context.addInitScript(`globalThis.__name ??= (value) => value; (${defineTools})()`)

/** What the app last sent for a video, so that the plain page gets it too. */
let asked = { url: '', cookie: '' }

const app = await context.newPage()
await app.goto(origin)
// The app fetches the player's code once the home stands still.
await app.waitForLoadState('networkidle')
await app.waitForTimeout(3000)

const openings: number[] = []
const successions: number[] = []
for (const work of works) {
  openings.push(await app.evaluate((name) => bench.firstFrameAfter(() => bench.tap(name)), work))
  await app.waitForTimeout(4000)
  successions.push(await app.evaluate(() => bench.firstFrameAfter(bench.ended)))
  if (work === works.at(-1)) break
  await app.evaluate(() => bench.tap('戻る'))
  await app.waitForTimeout(1500)
}

const before = await memoryOf(app)
for (let episode = 0; episode < EPISODES; episode++) {
  const number = 3 - (episode % 2)
  await app.evaluate((name) => bench.firstFrameAfter(() => bench.tap(name)), `第${number}話`)
  await app.waitForTimeout(1500)
}
const growth = (await memoryOf(app)) - before
await app.close()

const plainOpenings: number[] = []
const plainSuccessions: number[] = []
for (const _ of works) {
  const plain = await context.newPage()
  await plain.goto(`${origin}/plain`)
  await plain.waitForTimeout(1000)
  plainOpenings.push(await plain.evaluate(() => bench.firstFrameAfter(() => bench.tap('one'))))
  await plain.evaluate(() => bench.tap('next'))
  await plain.waitForTimeout(2000)
  plainSuccessions.push(await plain.evaluate(() => bench.firstFrameAfter(bench.ended)))
  await plain.close()
}

console.log('Player'.padEnd(44), 'app  plain page  goal')
print('tap on a work to its first frame, ms', median(openings), median(plainOpenings), 1000)
print('one episode to the next, ms', median(successions), median(plainSuccessions), 100)
print(`memory after ${EPISODES} more episodes, KiB`, growth / 1024, 0, 0)

await browser.close()
server.close()
service.close()

/** The service, and a page with nothing but two videos. */
async function answer(request: Request): Promise<Response> {
  const { pathname } = new URL(request.url)
  if (pathname.endsWith('.mpd'))
    asked = { url: request.url, cookie: request.headers.get('x-dorv-cookie') ?? '' }
  if (pathname === '/plain')
    return new Response(plainPage(), { headers: { 'content-type': 'text/html' } })
  if (pathname !== '/shaka.js') return service.fetch(request)
  const file = createRequire(import.meta.url).resolve('shaka-player/dist/shaka-player.compiled.js')
  return new Response(await readFile(file), { headers: { 'content-type': 'text/javascript' } })
}

function plainPage(): string {
  return `<!doctype html><button>one</button><button>next</button><video></video><video></video>
    <script src="/shaka.js"></script><script>
    const { url, cookie } = ${JSON.stringify(asked)}
    const [one, next] = document.querySelectorAll('video')
    async function load(video) {
      const player = new shaka.Player()
      player.getNetworkingEngine().registerRequestFilter((_, request) => {
        request.headers['x-dorv-cookie'] = cookie
      })
      await player.attach(video)
      await player.load(url)
    }
    const [first, second] = document.querySelectorAll('button')
    first.onclick = () => load(one).then(() => one.play())
    second.onclick = () => load(next)
    one.onended = () => next.play()
    </script>`
}

/** What the pages are asked to do; it runs in them. */
declare const bench: {
  tap(name: string): void
  /** Brings the playing video to its end. */
  ended(): Promise<void>
  /** In ms, to a new frame of a video that showed none before. */
  firstFrameAfter(act: () => unknown): Promise<number>
}

function defineTools() {
  const playing = () => [...document.querySelectorAll('video')].find(({ paused }) => !paused)
  const tools: typeof bench = {
    tap(name) {
      const buttons = [...document.querySelectorAll('button')]
      const named = (button: HTMLElement) =>
        button.ariaLabel === name || button.textContent.startsWith(name)
      buttons.findLast(named)!.click()
    },
    async ended() {
      const video = playing()!
      video.currentTime = video.duration - 1
      await new Promise((resolve) => video.addEventListener('ended', resolve, { once: true }))
    },
    async firstFrameAfter(act) {
      const before = playing()
      let isEmptied = false
      before?.addEventListener('emptied', () => (isEmptied = true), { once: true })
      await act()
      const start = performance.now()
      return new Promise((resolve) => {
        const look = () => {
          const video = playing()
          if (video && (video !== before || isEmptied))
            video.requestVideoFrameCallback(() => resolve(performance.now() - start))
          else requestAnimationFrame(look)
        }
        look()
      })
    },
  }
  Object.assign(globalThis, { bench: tools })
}

async function memoryOf(page: Page): Promise<number> {
  const devTools = await context.newCDPSession(page)
  await devTools.send('HeapProfiler.collectGarbage')
  const { usedSize } = await devTools.send('Runtime.getHeapUsage')
  await devTools.detach()
  return usedSize
}
