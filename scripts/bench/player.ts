/**
 * How soon a tapped work and the episode after another show their first picture, beside a plain page
 * with the same player and the same video; and what ten episodes leave behind in memory.
 */
import { median, print } from '../measuring'
import { openVideoBench } from '../videoBench'

const works = ['雨の日だけの夫', '毒見役、恋に落ちず', '魔女は五分だけ巻き戻す', '狐の嫁入り奉行']
const EPISODES = 10

const { context, origin, memoryOf, close } = await openVideoBench(defineTools, plainPage)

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

await close()

/** Two videos, of which the second follows the first. */
function plainPage(asked: readonly unknown[]): string {
  return `<!doctype html><button>one</button><button>next</button><video></video><video></video>
    <script src="/shaka.js"></script><script>
    const [url, cookie] = ${JSON.stringify(asked.at(-1))}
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
