/*
 * Turns the entries of `pictures` into files under the assets folder, one after another. Arguments
 * pick entries by a part of their path, and the kind of entry together with its file ending
 * decides how it is encoded.
 */
import { mkdir, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'

import sharp from 'sharp'

import type { Picture } from './picture'
import { pictures } from './pictures'

const assets = join(import.meta.dirname, '../../assets')

async function render(file: string, picture: Picture) {
  // Plain strings are SVG already and are written as they are.
  if (typeof picture === 'string') return Buffer.from(picture)
  if ('frames' in picture) {
    // 72 dots per inch is one pixel per SVG unit, so a scale of 2.5 gives 180 and a drawing 120
    // wide becomes 300 pixels.
    const density = 72 * picture.scale
    const frames = await Promise.all(
      picture.frames.map((frame) => sharp(Buffer.from(frame), { density }).png().toBuffer()),
    )
    const { delay } = picture
    // A single number would hold for the first frame only.
    const delays = typeof delay === 'number' ? frames.map(() => delay) : delay
    return sharp(frames, { join: { animated: true } })
      .gif({ delay: delays, loop: 0, effort: 10, colours: 64 })
      .toBuffer()
  }
  const drawn = sharp(Buffer.from(picture.svg), { density: 72 * picture.scale })
  return file.endsWith('.webp')
    ? drawn.webp({ quality: 88, alphaQuality: 95, effort: 6 }).toBuffer()
    : drawn.png({ palette: true, quality: 95, effort: 10 }).toBuffer()
}

// npx tsx studio/images/render.ts [part of a path …]
const wanted = process.argv.slice(2)
for (const [file, picture] of Object.entries(pictures)) {
  if (wanted.length && !wanted.some((part) => file.includes(part))) continue
  const target = join(assets, file)
  await mkdir(dirname(target), { recursive: true })
  await writeFile(target, await render(file, picture))
}
