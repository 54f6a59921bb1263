/**
 * How soon the next clip of the feed moves after a swipe and what holds up the finger meanwhile, on a
 * phone four times slower than this machine, beside a plain page with the same player and clips; and what
 * 200 clips leave behind in memory.
 */
import type { Page } from 'playwright-core'

import { longestTask, median, print, SLOWDOWN } from '../measuring'
import { openVideoBench } from '../videoBench'

/** The two pages take turns: what else the machine does holds up both. */
const ROUNDS = 4
const SWIPES = 5
const CLIPS = 200

const { browser, context, origin, memoryOf, close } = await openVideoBench(noteFrames, plainPage)

const app = await context.newPage()
await app.goto(origin)
await app.getByRole('navigation').getByText('おすすめ').tap()
await nextStandsReady(app)
await swipe(app)
await nextStandsReady(app)
const plain = await context.newPage()
await plain.goto(`${origin}/plain`)
await nextStandsReady(plain)

const ofApp: Round[] = []
const ofPlain: Round[] = []
for (let round = 0; round < ROUNDS; round++) {
  ofPlain.push(await swipeThrough(plain))
  ofApp.push(await swipeThrough(app))
}
await plain.close()

await swipe(app, CLIPS / 10)
const before = await memoryOf(app)
await swipe(app, CLIPS)
const growth = (await memoryOf(app)) - before

console.log(`Feed, processor slowed ${SLOWDOWN} times`.padEnd(44), 'app  plain page  goal')
const wait = (rounds: Round[]) => median(rounds.flatMap(({ waits }) => waits))
const longest = (rounds: Round[]) => median(rounds.map((round) => round.longest))
print('a swipe to the next clip moving, ms', wait(ofApp), wait(ofPlain), 100)
print(`longest task over ${SWIPES} swipes, ms`, longest(ofApp), longest(ofPlain), 50)
print(`memory after ${CLIPS} more clips, KiB`, growth / 1024, 0, 0)

await close()

interface Round {
  /** For each swipe the time until a clip moves that stood still before. */
  readonly waits: readonly number[]
  readonly longest: number
}

async function swipeThrough(page: Page): Promise<Round> {
  await page.bringToFront()
  const devTools = await context.newCDPSession(page)
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN })
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] })
  for (let swipes = 0; swipes < SWIPES; swipes++) {
    await swipe(page)
    await nextStandsReady(page)
  }
  const longest = longestTask(await browser.stopTracing())
  await devTools.detach()
  return { waits: await page.evaluate(() => bench.rest()), longest }
}

async function swipe(page: Page, times = 1) {
  const devTools = await context.newCDPSession(page)
  for (let swipes = 0; swipes < times; swipes++) {
    await devTools.send('Input.synthesizeScrollGesture', {
      x: 200,
      y: 600,
      yDistance: -350,
      speed: 3500,
      gestureSourceType: 'touch',
      preventFling: false,
    })
    if (times > 1) await page.waitForTimeout(400)
  }
  await devTools.detach()
}

async function nextStandsReady(page: Page) {
  await page.waitForFunction(() => {
    // The clip before stands above the screen.
    const videos = [...document.querySelectorAll('video')].filter(
      (video) => video.getBoundingClientRect().top >= 0,
    )
    return (
      videos.some(({ paused }) => !paused) &&
      videos.filter(({ readyState }) => readyState >= 2).length >= 2
    )
  })
}

/** Two videos that take turns. */
function plainPage(clips: readonly unknown[]): string {
  return `<!doctype html><style>body { margin: 0; touch-action: none }
    video { position: absolute; width: 100vw; height: 100vh }</style>
    <video muted></video><video muted></video><script src="/shaka.js"></script><script>
    const clips = ${JSON.stringify(clips)}
    const makePlayer = async (video) => {
      const player = new shaka.Player()
      player.getNetworkingEngine().registerRequestFilter((_, request) => {
        request.headers['x-dorv-cookie'] = video.cookie
      })
      await player.attach(video)
      return player
    }
    const videos = [...document.querySelectorAll('video')]
    const players = videos.map(makePlayer)
    async function load(index) {
      const [url, cookie] = clips[index % clips.length]
      videos[index % 2].cookie = cookie
      await (await players[index % 2]).load(url)
    }
    let shown = 0
    load(0).then(() => videos[0].play()).then(() => load(1))
    addEventListener('touchend', () => {
      for (const video of videos) video.muted = false
      videos[shown % 2].pause()
      shown++
      videos[shown % 2].play()
      load(shown + 1)
    })
    </script>`
}

declare const bench: {
  /** Stops the page; gives what each swipe since the last rest has taken to the first moving frame, in ms. */
  rest(): number[]
}

function noteFrames() {
  const waits: number[] = []
  const tools: typeof bench = {
    rest() {
      playing()?.pause()
      return waits.splice(0)
    },
  }
  Object.assign(globalThis, { bench: tools })
  const playing = () => [...document.querySelectorAll('video')].find(({ paused }) => !paused)
  let before: HTMLVideoElement | undefined
  addEventListener('touchstart', () => (before = playing()), { capture: true })
  addEventListener(
    'touchend',
    ({ timeStamp }) => {
      const look = () => {
        const video = playing()
        if (!video || video === before) return void requestAnimationFrame(look)
        video.requestVideoFrameCallback(() => waits.push(performance.now() - timeStamp))
      }
      look()
    },
    { capture: true },
  )
}
