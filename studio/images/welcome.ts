import { spawnSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { chromium } from 'playwright-core'

// Draws the front door: a wall of the catalogue's posters on which one after another turns over.
// It is an animated AVIF: the first start on a slow connection waits for it, and any other format takes
// four times the bytes. Browsers go by the content of a picture, not by its ending, which the app asks for.
// npx tsx studio/images/welcome.ts, with ffmpeg on PATH; "en" at the end takes the English posters.
const media = join(import.meta.dirname, '../../service/media', process.argv[2] ?? '')
const folder = join(media, 'posters')
const posters = readdirSync(folder).filter((name) => name.endsWith('-1.webp'))
const address = (name: string) =>
  `data:image/webp;base64,${readFileSync(join(folder, name)).toString('base64')}`

const columns = 5
const rows = 5
// The cards that turn over, in this order, and then back in the same order.
const turning = [12, 6, 18, 11, 8]
const steps = 7

const card = (index: number) => {
  const front = posters[index % posters.length]!
  const back = posters[(columns * rows + index) % posters.length]!
  const sides = turning.includes(index) ? [front, back] : [front]
  return `<div class="card" id="card${index}">${sides.map((side) => `<img src="${address(side)}">`).join('')}</div>`
}

const wall = Array.from({ length: columns }, (_, column) => {
  const cards = Array.from({ length: rows }, (_row, row) => card(column * rows + row))
  return `<div class="column">${cards.join('')}</div>`
})

const html = `<style>
  body { margin: 0; height: 844px; overflow: hidden; background: #1b1d2a; perspective: 760px }
  .wall {
    position: absolute; left: 50%; top: 44%; display: flex; gap: 12px;
    transform: translate(-50%, -50%) rotateX(24deg) rotateZ(-13deg) scale(1.06);
    transform-style: preserve-3d;
  }
  .column { display: grid; gap: 12px; transform-style: preserve-3d }
  .column:nth-child(even) { transform: translateY(-84px) }
  .card { position: relative; width: 132px; height: 187px; transform-style: preserve-3d }
  .card img {
    position: absolute; inset: 0; width: 100%; height: 100%; border-radius: 10px;
    backface-visibility: hidden; box-shadow: 0 10px 24px #0008;
  }
  .card img + img { transform: rotateY(180deg) }
  .shade {
    position: absolute; inset: 0;
    background:
      radial-gradient(75% 22% at 50% 36%, #1b1d2acc 20%, #1b1d2a00),
      linear-gradient(#1b1d2a33, #1b1d2a26 25%, #1b1d2a66 52%, #1b1d2a 77%);
  }
</style><div class="wall">${wall.join('')}</div><div class="shade"></div>`

const browser = await chromium.launch({
  executablePath: process.env.DORV_CHROMIUM ?? '/usr/bin/chromium',
})
const page = await browser.newPage({
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 1.5,
})
await page.setContent(html)

const frames = mkdtempSync(join(tmpdir(), 'welcome-'))
const list: string[] = []
async function shoot(seconds: number) {
  const file = `${list.length}.png`
  writeFileSync(join(frames, file), await page.screenshot())
  // At the usual 25 frames a second the times would be rounded.
  list.push(`file ${file}\noption framerate 50\nduration ${seconds}\n`)
}

for (const half of [0, 180]) {
  for (const index of turning) {
    for (let step = 1; step <= steps; step++) {
      const eased = (1 - Math.cos((step / steps) * Math.PI)) / 2
      await page.locator(`#card${index}`).evaluate(
        (element, angle) => {
          element.style.transform = `rotateY(${angle}deg)`
        },
        half + eased * 180,
      )
      await shoot(step < steps ? 0.06 : 0.9)
    }
  }
}
await browser.close()
mkdirSync(join(media, 'welcome'), { recursive: true })
writeFileSync(join(frames, 'list.txt'), list.join(''))
const { status } = spawnSync(
  'ffmpeg',
  [
    ...'-v error -y -safe 0 -f concat -i list.txt -fps_mode passthrough'.split(' '),
    ...'-c:v libaom-av1 -pix_fmt yuv420p -crf 50 -cpu-used 2 -g 200 -f avif'.split(' '),
    join(media, 'welcome/onboarding_bg_ani.png'),
  ],
  { cwd: frames, stdio: 'inherit' },
)
rmSync(frames, { recursive: true })
if (status !== 0) throw new Error('The pictures could not be joined')
