/**
 * Sets posters, title logos, banners and portraits from the rendered figures:
 * npx tsx studio/pictures.ts FIGURES [NAME ...]
 */
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

import { chromium } from 'playwright-core'
import sharp from 'sharp'

import { lettered } from '../service/catalogue/catalogue'
import { people } from '../service/catalogue/people'
import type { Language } from '../service/catalogue/types'
import type { Say } from './posters/design'
import { designs } from './posters/designs'
import { diagrams } from './posters/diagrams'
import { page } from './posters/page'
import { FIGURES, title, type Letters } from './posters/parts'
import { pictures } from './posters/pictures'
import { premium } from './posters/premium'

/**
 * The slash at the end matters, as names are appended to this path directly.
 */
const media = fileURLToPath(new URL('../service/media/', import.meta.url))
const [figures, ...names] = process.argv.slice(2)
if (!figures) throw new Error('Say where the rendered figures are')
/** A name is that of a file, or of a folder for all in it: "seven-keys-1", "logos", "en/banners". */
const wanted = (path: string) =>
  !names.length || names.some((name) => `/${path}/`.includes(`/${name}/`))
/**
 * Each entry pairs a language with the function that picks its text out of a Japanese and an
 * English one.
 */
const letterings: [Language, Say][] = [
  ['ja', (ja) => ja],
  ['en', (_, en) => en],
]

const browser = await chromium.launch({
  executablePath: process.env.DORV_CHROMIUM ?? '/usr/bin/chromium',
  args: ['--allow-file-access-from-files'],
})
/**
 * One tab is shared by all drawings, so a `show` and the screenshot after it must be finished
 * before the next begins.
 */
const tab = await browser.newPage()
tab.setDefaultTimeout(180_000)

for (const [language, say] of letterings) {
  for (const [season, design] of Object.entries(designs)) {
    const letters = say(design.letters.ja, design.letters.en)
    const poster = lettered(`posters/${season}`, language)
    if (wanted(poster)) {
      await show(design.draw(letters, say), 600, 850)
      await save(await tab.screenshot(), poster, { width: 480, limit: 26_000 })
    }
    // The fields of `letters.logo` are spread last and so override those of the poster's
    // lettering.
    const logo = lettered(`logos/${season}`, language)
    if (wanted(logo)) await saveLogo({ ...letters, ...letters.logo }, logo)
  }
  const others = Object.entries({ ...pictures(say), ...diagrams(say) })
  for (const [name, { width, height, layers }] of others) {
    const path = lettered(name, language)
    // A picture without lettering is the same in all catalogues.
    if (!wanted(path) || (language === 'en' && path === name)) continue
    await show(layers, width, height)
    await save(await tab.screenshot(), path, { width: 960, limit: 45_000 })
  }
}
// These keep a transparent background and become PNG files with a palette, without the size limit
// of `save`.
for (const [name, { width, height, layers }] of Object.entries(premium)) {
  if (!wanted(name)) continue
  await show(layers, width, height)
  const picture = sharp(await tab.screenshot({ omitBackground: true }))
  mkdirSync(dirname(media + name), { recursive: true })
  await picture
    .png({ palette: true, colours: 128, dither: 0.4, effort: 10 })
    .toFile(`${media}${name}.png`)
}
// A square of 196 is cut from the figure and enlarged to 240, the width given to `save`, which
// then has nothing left to shrink.
for (const person of Object.keys(people)) {
  if (!wanted(`people/${person}`)) continue
  const face = sharp(`${figures}/person-${person}.png`).extract({
    left: 62,
    top: 22,
    width: 196,
    height: 196,
  })
  await save(await face.resize(240).png().toBuffer(), `people/${person}`, {
    width: 240,
    limit: 12_000,
  })
}
await browser.close()

/**
 * The process id keeps two runs on the same figures from overwriting each other's page. Waiting
 * for `data-painted` holds back both the caller's screenshot and the removal of the file until the
 * page reports itself drawn.
 */
async function show(layers: string[], width: number, height: number) {
  await tab.setViewportSize({ width, height })
  const file = `${figures}/page-${process.pid}.html`
  writeFileSync(file, page(layers.join(''), width, height).replaceAll(FIGURES, figures!))
  await tab.goto(`file://${file}`)
  await tab.waitForSelector('body[data-painted]')
  rmSync(file)
}

/** The feed shows it within 160 × 64. */
async function saveLogo(letters: Letters, name: string) {
  // The padding leaves room for ink that reaches beyond the text box. `trim` then cuts off what
  // stayed empty, so the lettering itself fills the 480 × 192 as far as its shape allows.
  const css = 'position:relative;display:inline-block;font-size:100px;padding:24px'
  await show([title(letters, css)], 2400, 700)
  const lettering = await tab.locator('.title').screenshot({ omitBackground: true })
  const logo = sharp(lettering).trim().resize(480, 192, { fit: 'inside' })
  mkdirSync(dirname(media + name), { recursive: true })
  await logo.webp({ quality: 82, alphaQuality: 70, effort: 6 }).toFile(`${media}${name}.webp`)
}

/** No wider than phones show it, and as good as the size allows. */
async function save(
  picture: Buffer,
  name: string,
  { width, limit }: { width: number; limit: number },
) {
  mkdirSync(dirname(media + name), { recursive: true })
  // Held as lossless PNG, so each try below starts from the same small picture and not from one
  // already compressed.
  const small = sharp(
    await sharp(picture).resize({ width, withoutEnlargement: true }).png().toBuffer(),
  )
  // Quality falls from 84 in steps of 8 until the file fits. A file too large at 52 is tried once
  // more at 44, and that one is written whatever its size, which ends the loop.
  for (let quality = 84; ; quality -= 8) {
    const file = await small.webp({ quality, effort: 5 }).toBuffer()
    if (file.length > limit && quality > 50) continue
    writeFileSync(`${media}${name}.webp`, file)
    return
  }
}
