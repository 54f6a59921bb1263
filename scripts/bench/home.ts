/**
 * How fast the home stands and how smoothly it scrolls on a phone four times slower than this
 * machine, beside a plain page with the same pictures.
 */
import type { AddressInfo } from 'node:net'
import { setTimeout } from 'node:timers/promises'
import { gzipSync } from 'node:zlib'

import { serve } from '@hono/node-server'
import { devices, type CDPSession } from 'playwright-core'
import { build } from 'vite'

import { createService } from '../../service/service'
import { start } from '../../src/app/start'
import { writeRestartPoint } from '../../src/features/watching/restartPoints'
import { launchBrowser } from '../../testing/browser'
import { storageOfViewer } from '../../testing/viewer'
import { longestTask, median, print, SLOWDOWN } from '../measuring'

const STARTS = 5
const SECTIONS = 40
/** Episodes that the most faithful viewers have watched. */
const WATCHED = 10_000
const model = devices['Pixel 7']!
const tab = '[role=tabpanel]:not([inert])'

process.env.DORV_ENVIRONMENT = 'prod'
await build({ logLevel: 'error', build: { outDir: 'dist/bench' } })
const service = createService({ clientFolder: 'dist/bench' })
// Both viewers have started the app before, and brought their positions to this phone.
const viewer = await storageOfViewer(service, start)
const faithfulViewer = await storageOfViewer(service, async (app) => {
  await start(app)
  for (let episode = 0; episode < WATCHED; episode++)
    await writeRestartPoint(app, `watched-${episode}`, {
      restartPoint: 30,
      lastViewingAt: new Date(),
    })
})
const server = serve({ fetch: answer, port: 0 })
// At `localhost`, where developers work, the kept page would give way to the server's.
const origin = `http://app.localhost:${(server.address() as AddressInfo).port}`
const browser = await launchBrowser()
const devTools = await browser.newBrowserCDPSession()

/** The app brings its page to the phone after all other files. */
const untilKept = `while (!(await caches.match('/'))) await new Promise(requestAnimationFrame)`

/** The pictures of the app's sections, for the page that is compared with it. */
let pictures: readonly (readonly string[])[] = []
let takeMarks: (marks: Marks) => void = () => {}

const scroll = await longestTaskOf('/', `${tab} > *`)
const plainScroll = await longestTaskOf('/plain', 'main')
const starts = await repeat(() => onNewPhone((phone) => open(phone, '/')))
const faithfulStarts = await repeat(() =>
  onNewPhone(async (phone) => {
    await open(phone, '/faithful')
    return open(phone, '/')
  }),
)
const plainStarts = await repeat(() => onNewPhone((phone) => open(phone, '/plain')))
const laterStarts = await onNewPhone(async (phone) => {
  await open(phone, '/', untilKept)
  return repeat(() => open(phone, '/'))
})

console.log(`Home, processor slowed ${SLOWDOWN} times`.padEnd(44), 'app  plain page  goal')
const painted = (all: Marks[]) => median(all.map((marks) => marks.painted))
const visible = (all: Marks[]) => median(all.map((marks) => marks.visible))
print('first paint, ms', painted(starts), painted(plainStarts), 800)
print('first section with its picture, ms', visible(starts), visible(plainStarts), 1500)
print(`  after ${WATCHED} episodes, ms`, visible(faithfulStarts), visible(plainStarts), 1500)
print('  from the files that the phone keeps, ms', visible(laterStarts), visible(plainStarts), 1500)
print(`longest task over ${SECTIONS} sections, ms`, scroll, plainScroll, 50)
const paint = await Promise.all(starts.map((marks) => scriptBefore(marks.painted, marks)))
const section = await Promise.all(starts.map((marks) => scriptBefore(marks.section, marks)))
print('JavaScript before the first paint, KiB', median(paint), 0, 150)
print('JavaScript before the first section, KiB', median(section), 0)

await browser.close()
server.close()
service.close()

interface Marks {
  /** When the app drew something, when the first section stood, and when its picture had come. */
  readonly painted: number
  readonly section: number
  readonly visible: number
  readonly files: readonly { readonly name: string; readonly fetched: number }[]
}

async function onNewPhone<T>(visit: (phone: string) => Promise<T>): Promise<T> {
  const { browserContextId } = await devTools.send('Target.createBrowserContext')
  const result = await visit(browserContextId)
  await devTools.send('Target.disposeBrowserContext', { browserContextId })
  return result
}

/**
 * Opens a page in a window of its own, until it has done what `stay` says. It reports by itself, and the
 * browser's driver is kept out: what the driver asks of a page would take half of the time.
 */
async function open(phone: string, path: string, stay = ''): Promise<Marks> {
  const { targetId } = await devTools.send('Target.createTarget', {
    url: 'about:blank',
    browserContextId: phone,
  })
  const { sessionId } = await devTools.send('Target.attachToTarget', { targetId })
  const tell = (id: number, method: string, params: object) =>
    devTools.send('Target.sendMessageToTarget', {
      sessionId,
      message: JSON.stringify({ id, method, params }),
    })
  const { userAgent, viewport, deviceScaleFactor } = model
  await tell(1, 'Emulation.setUserAgentOverride', { userAgent })
  await tell(2, 'Emulation.setDeviceMetricsOverride', {
    ...viewport,
    deviceScaleFactor,
    mobile: true,
  })
  await tell(3, 'Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  // Until then the browser loads its own address bar.
  await setTimeout(1000)
  const marks = await report(() => tell(4, 'Page.navigate', { url: origin + path }))
  const expression = `(async () => {
    ${stay}
    await fetch('/marks', { method: 'POST', body: '{}' })
  })()`
  if (stay) await report(() => tell(5, 'Runtime.evaluate', { expression }))
  await devTools.send('Target.closeTarget', { targetId })
  return marks
}

/** What the page tells after this. */
function report(ask: () => Promise<unknown>): Promise<Marks> {
  return new Promise((resolve, reject) => {
    takeMarks = resolve
    ask().catch(reject)
  })
}

async function scriptBefore(time: number, { files }: Marks): Promise<number> {
  const scripts = files.filter(({ name, fetched }) => name.endsWith('.js') && fetched < time)
  const bodies = await Promise.all(
    scripts.map(async ({ name }) => (await service.fetch(new Request(name))).arrayBuffer()),
  )
  return bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1024
}

/** Scrolls to the end as a hurried thumb does; gives what held up the page for longest, in ms. */
async function longestTaskOf(path: string, scroller: string): Promise<number> {
  const context = await browser.newContext(model)
  const page = await context.newPage()
  const pageTools = await context.newCDPSession(page)
  await page.goto(origin + path)
  if (path === '/') {
    await page.getByRole('tab').last().click()
    const sections = page.locator(`${tab} section`)
    await sections.nth(SECTIONS - 1).waitFor({ state: 'attached' })
    pictures = await sections.evaluateAll((all) =>
      all.map((one) =>
        [...one.querySelectorAll<HTMLImageElement>('img[src*="/media/"]')].map(({ src }) => src),
      ),
    )
  }
  const isAtEnd = () =>
    page
      .locator(scroller)
      .evaluate((element) => element.scrollTop + element.clientHeight > element.scrollHeight - 2)
  // The first question brings the driver's own code into the page.
  await isAtEnd()
  await pageTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] })
  while (!(await isAtEnd())) await fling(pageTools)
  const trace = await browser.stopTracing()
  await context.close()
  return longestTask(trace)
}

async function fling(pageTools: CDPSession) {
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    pageTools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: 195, y }],
    })
  await touch('touchStart', 700)
  for (let y = 650; y > 150; y -= 50) await touch('touchMove', y)
  await touch('touchEnd')
}

/** The service, with pages that say how far they are. */
async function answer(request: Request): Promise<Response> {
  const { pathname } = new URL(request.url)
  if (pathname === '/marks') {
    takeMarks((await request.json()) as Marks)
    return new Response()
  }
  if (pathname === '/faithful')
    return pageOf(`<script>
      Object.assign(localStorage, ${JSON.stringify(faithfulViewer)})
      fetch('/marks', { method: 'POST', body: '{}' })
      </script>`)
  if (pathname !== '/' && pathname !== '/plain') return service.fetch(request)
  // A browser's own request would get it compressed.
  const page =
    pathname === '/' ? await (await service.fetch(new Request(request.url))).text() : plainPage()
  const script = `if (!localStorage.length) Object.assign(localStorage, ${JSON.stringify(viewer)})
    globalThis.__name ??= (value) => value; // The compiler leaves calls of it in what follows.
    (${noteMarks})()`
  return pageOf(page.replace('<head>', `<head><script>${script}</script>`))
}

function pageOf(html: string): Response {
  return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8' } })
}

/** Runs in the page. */
function noteMarks() {
  const marks: { -readonly [K in keyof Marks]?: Marks[K] } = {}
  const look = (now: number) => {
    const section = document.querySelector(':is([role=tabpanel], main) section')
    const picture = section?.querySelector<HTMLImageElement>('img[src*="/media/"]')
    if (document.querySelector(':is(#root > :not(#launch), main)')) marks.painted ??= now
    if (section) marks.section ??= now
    if (!picture?.complete) return void requestAnimationFrame(look)
    marks.visible = now
    marks.files = performance
      .getEntriesByType('resource')
      .map(({ name, startTime, duration }) => ({ name, fetched: startTime + duration }))
    void fetch('/marks', { method: 'POST', body: JSON.stringify(marks) })
  }
  requestAnimationFrame(look)
}

/** The pictures in rows and nothing else: what the browser alone needs for them. */
function plainPage(): string {
  const rows = pictures.map(
    (urls) => `<section>${urls.map((url) => `<img loading=lazy src="${url}">`).join('')}</section>`,
  )
  return `<!doctype html><html><head><meta name=viewport content="width=device-width"><style>
    body { margin: 0 } main { height: 100vh; overflow: auto }
    section { display: flex; overflow: auto; height: 260px } img { width: 160px; height: 227px }
    </style></head><body><main>${rows.join('')}</main></body></html>`
}

async function repeat(run: () => Promise<Marks>): Promise<Marks[]> {
  const results: Marks[] = []
  while (results.length < STARTS) results.push(await run())
  return results
}
