/**
 * How fast the home stands and how smoothly it scrolls on a phone four times slower than this
 * machine, beside a plain page with the same pictures.
 */
import type { AddressInfo } from 'node:net'
import { gzipSync } from 'node:zlib'

import { serve } from '@hono/node-server'
import { chromium, devices, type CDPSession, type Page } from 'playwright-core'
import { build } from 'vite'

import { createService } from '../../service/service'
import { storageOfViewer } from '../../testing/viewer'

const SLOWDOWN = 4
const STARTS = 3
const SECTIONS = 40
const tab = '[role=tabpanel]:not([inert])'

process.env.DORV_ENVIRONMENT = 'prod'
await build({ logLevel: 'error', build: { outDir: 'dist/bench' } })
const service = createService({ clientFolder: 'dist/bench' })
const server = serve({ fetch: (request) => answer(request) ?? service.fetch(request), port: 0 })
const origin = `http://localhost:${(server.address() as AddressInfo).port}`
const browser = await chromium.launch({
  executablePath: process.env.DORV_CHROMIUM,
  args: ['--no-sandbox'],
})
const viewer = await storageOfViewer(service)

/** The pictures that the app showed last, section by section. */
let pictures: readonly (readonly string[])[] = []
let takeMarks: (marks: Required<Marks>) => void = () => {}

const starts = await repeat(() => open('/', readStart))
const plainStarts = await repeat(() => open('/plain', readStart))
const scroll = await open('/', async (page) => {
  await page.getByRole('tab').last().click()
  await page
    .locator(`${tab} section`)
    .nth(SECTIONS - 1)
    .waitFor({ state: 'attached' })
  return longestTask(page, `${tab} > div`)
})
const plainScroll = await open('/plain', (page) => longestTask(page, 'main'))

console.log(`Home, processor slowed ${SLOWDOWN} times`.padEnd(44), 'app  plain page  goal')
print(
  'first section with its picture, ms',
  median(starts, 'visible'),
  median(plainStarts, 'visible'),
  1500,
)
print(`longest task over ${SECTIONS} sections, ms`, scroll, plainScroll, 50)
print('JavaScript before the first paint, KiB', median(starts, 'scriptToPaint'), 0, 130)
print('JavaScript before the first section, KiB', median(starts, 'scriptToSection'), 0)

await browser.close()
server.close()
service.close()

interface Start {
  /** When the first section stood with its picture. */
  readonly visible: number
  /** KiB, compressed, that were fetched before the app drew anything, and before the section. */
  readonly scriptToPaint: number
  readonly scriptToSection: number
}

async function repeat(run: () => Promise<Start>): Promise<Start[]> {
  const results: Start[] = []
  while (results.length < STARTS) results.push(await run())
  return results
}

/** Opens a page as if for the first time, on a slow phone. */
async function open<T>(
  path: string,
  measure: (page: Page, marks: Required<Marks>) => Promise<T>,
): Promise<T> {
  const context = await browser.newContext(devices['Pixel 7'])
  // The compiler leaves calls of this helper in the functions that run in the page.
  await context.addInitScript('globalThis.__name = (value) => value')
  await context.addInitScript((storage) => Object.assign(localStorage, storage), viewer)
  await context.addInitScript(noteMarks)
  const page = await context.newPage()
  const devTools = await context.newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  const marks = new Promise<Required<Marks>>((resolve) => (takeMarks = resolve))
  await page.goto(origin + path)
  const result = await measure(page, await marks)
  if (path === '/') pictures = await page.locator(`${tab} section`).evaluateAll(picturesOf)
  await context.close()
  return result
}

function picturesOf(sections: Element[]): string[][] {
  return sections.map((section) =>
    [...section.querySelectorAll<HTMLImageElement>('img[src*="/media/"]')].map(({ src }) => src),
  )
}

/** When the app drew something, when the first section stood, and when its picture had come. */
interface Marks {
  painted?: number
  section?: number
  visible?: number
}

/** Runs in the page. It tells by itself: whoever asks from outside takes time away from the app. */
function noteMarks() {
  const marks: Marks = {}
  const look = (now: number) => {
    const root = document.querySelector(':is(#root > :not(#launch), main)')
    const section = document.querySelector(':is([role=tabpanel], main) section')
    const picture = section?.querySelector<HTMLImageElement>('img[src*="/media/"]')
    if (root) marks.painted ??= now
    if (section) marks.section ??= now
    if (!picture?.complete) return void requestAnimationFrame(look)
    marks.visible = now
    void fetch('/marks', { method: 'POST', body: JSON.stringify(marks) })
  }
  requestAnimationFrame(look)
  // Each line costs dear while somebody listens.
  console.debug = () => {}
}

async function readStart(
  page: Page,
  { painted, section, visible }: Required<Marks>,
): Promise<Start> {
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map(({ name, startTime, duration }) => ({ name, fetched: startTime + duration })),
  )
  const sizeBefore = async (time: number) => {
    const before = scripts.filter(({ fetched }) => fetched < time)
    const bodies = await Promise.all(
      before.map(async ({ name }) => (await fetch(name)).arrayBuffer()),
    )
    return bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1024
  }
  return {
    visible,
    scriptToPaint: await sizeBefore(painted),
    scriptToSection: await sizeBefore(section),
  }
}

/** Scrolls to the end as a hurried thumb does; gives what held up the page for longest, in ms. */
async function longestTask(page: Page, scroller: string): Promise<number> {
  const devTools = await page.context().newCDPSession(page)
  const isAtEnd = () =>
    page
      .locator(scroller)
      .evaluate((element) => element.scrollTop + element.clientHeight > element.scrollHeight - 2)
  // The first question brings the driver's own code into the page.
  await isAtEnd()
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] })
  while (!(await isAtEnd())) await fling(devTools)
  const trace = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: Task[] }
  return longestOfPage(trace.traceEvents)
}

async function fling(devTools: CDPSession) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    devTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    })
  await touch('touchStart', 700)
  for (let y = 650; y > 150; y -= 50) await touch('touchMove', y)
  await touch('touchEnd')
}

interface Task {
  readonly name: string
  readonly pid: number
  readonly tid: number
  /** Time on the processor, without what other programs took away; in microseconds. */
  readonly tdur?: number
  readonly args: { readonly name?: string }
}

function longestOfPage(events: readonly Task[]): number {
  const threads = events.filter(({ args }) => args.name === 'CrRendererMain')
  const durations = threads.map(({ pid, tid }) =>
    events.filter((event) => event.pid === pid && event.tid === tid).map(({ tdur = 0 }) => tdur),
  )
  const [page = []] = durations.toSorted((a, b) => b.length - a.length)
  return Math.max(...page) / 1000
}

/** What the pages ask of the bench and not of the service. */
function answer(request: Request): Response | Promise<Response> | undefined {
  const { pathname } = new URL(request.url)
  if (pathname === '/plain') return plainPage()
  if (pathname !== '/marks') return undefined
  return request.json().then((marks) => {
    takeMarks(marks as Required<Marks>)
    return new Response()
  })
}

/** The pictures of the app in rows and nothing else: what the browser alone needs for them. */
function plainPage(): Response {
  const rows = pictures.map(
    (urls) => `<section>${urls.map((url) => `<img loading=lazy src="${url}">`).join('')}</section>`,
  )
  const style = `body { margin: 0 } main { height: 100vh; overflow: auto }
    section { display: flex; overflow: auto; height: 260px } img { width: 160px; height: 227px }`
  const body = `<!doctype html><meta name=viewport content="width=device-width">
    <style>${style}</style><main>${rows.join('')}</main>`
  return new Response(body, { headers: { 'content-type': 'text/html' } })
}

function median(starts: readonly Start[], what: keyof Start): number {
  return starts.map((start) => start[what]).toSorted((a, b) => a - b)[Math.floor(STARTS / 2)]!
}

function print(what: string, ...numbers: readonly number[]) {
  console.log(what.padEnd(40), ...numbers.map((value) => value.toFixed(0).padStart(7)))
}
