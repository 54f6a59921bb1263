/*
 * Lays the finished asset files out in rows on one sheet, each at single and double size above its
 * name. It measures a picture from its SVG source but loads the pixels from the assets folder, so
 * `render.ts` has to have written the files before. The loop only gathers tiles, because the
 * sheet's height is not known until the last row is laid.
 */
import { join } from 'node:path'

import sharp, { type OverlayOptions } from 'sharp'

import { page, type Picture } from './picture'
import { pictures } from './pictures'

// A contact sheet to judge the set by: every picture at its own size and at twice that.
// npx tsx studio/images/sheet.ts sheet.png [part of a path …]
const [target = 'sheet.png', ...wanted] = process.argv.slice(2)
const assets = join(import.meta.dirname, '../../assets')
const sheetWidth = 1400
const gap = 14

function sizeOf(picture: Picture) {
  const drawing =
    typeof picture === 'string' ? picture : 'frames' in picture ? picture.frames[0]! : picture.svg
  // Takes the first width and height in the markup, so the root tag has to state them in this
  // order.
  const [, width, height] = drawing.match(/width="([\d.]+)" height="([\d.]+)"/)!
  return [Number(width), Number(height)] as const
}

const tiles: OverlayOptions[] = []
let [x, y, rowHeight] = [gap, gap, 0]
for (const [file, picture] of Object.entries(pictures)) {
  if (wanted.length && !wanted.some((part) => file.includes(part))) continue
  const [width, height] = sizeOf(picture)
  const name = file.split('/').at(-1)!
  // Three widths cover the single and the double copy; a long name can need more, reckoned at 5.4
  // pixels a letter.
  const cell = Math.max(width * 3 + gap, name.length * 5.4)
  if (x + cell > sheetWidth) [x, y, rowHeight] = [gap, y + rowHeight + 30, 0]
  for (const [left, scale] of [
    [x, 1],
    [x + width + gap, 2],
  ] as const) {
    const size = { width: Math.round(width * scale), height: Math.round(height * scale) }
    const input = await sharp(join(assets, file), { density: 300 })
      .resize({ ...size, fit: 'contain', background: '#0000' })
      .png()
      .toBuffer()
    tiles.push({ input, left: Math.round(left), top: y })
  }
  const label =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${Math.ceil(cell)}" height="12">` +
    `<text y="9" font-size="9" font-family="sans-serif" fill="#8b8e9c">${name}</text></svg>`
  tiles.push({
    input: Buffer.from(label),
    left: Math.round(x),
    top: y + Math.round(height * 2) + 4,
  })
  x += cell + gap
  rowHeight = Math.max(rowHeight, height * 2)
}
await sharp({
  create: {
    width: sheetWidth,
    height: Math.ceil(y + rowHeight + 30),
    channels: 3,
    background: page,
  },
})
  .composite(tiles)
  .png()
  .toFile(target)
