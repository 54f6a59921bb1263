/** Gives all films their sound anew, and leaves their pictures: npx tsx studio/sound.ts */
import { copyFileSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

import { clips, spots } from '../service/catalogue/clips'
import { pack } from './clips/pack'
import { addSound } from './draws/addSound'
import { draws } from './draws/film'

/**
 * Packs each clip and spot again in a temporary folder, copying the three picture tracks from the
 * media that is there, then puts only the new `3-` files over the old ones. The draws get their
 * sound after that loop.
 */
const media = fileURLToPath(new URL('../service/media/', import.meta.url))

for (const [clip, { length, dash }] of Object.entries({ ...clips, ...spots })) {
  const target = `${media}${dirname(dash)}/`
  const folder = `${mkdtempSync(`${tmpdir()}/${clip}-`)}/`
  const pictures = [0, 1, 2].flatMap((track) => ['-i', `${target}media_${track}.m3u8`])
  // The maps begin at 1 because the pictures follow an input that `pack` itself puts first, number
  // 0.
  pack(clip, length, [...pictures, ...'-map 1:v -map 2:v -map 3:v -c:v copy'.split(' ')], folder)
  // This comes before the copying, so a clip whose `EXTINF` lines differ keeps its old files.
  if (cuts(folder) !== cuts(target)) throw new Error(`${clip} would no longer fit its manifests`)
  for (const name of readdirSync(folder).filter((file) => file.startsWith('3-')))
    copyFileSync(folder + name, target + name)
  rmSync(folder, { recursive: true })
}

for (const amount of Object.keys(draws)) addSound(amount)

/** How long each segment of the sound is. */
function cuts(folder: string) {
  return readFileSync(`${folder}media_3.m3u8`, 'utf8')
    .match(/EXTINF.*/g)!
    .join()
}
