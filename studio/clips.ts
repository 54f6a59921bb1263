/**
 * Films the sample clips from the rendered figures and packs them for HLS and DASH:
 * npx tsx studio/clips.ts FIGURES [CLIP ...]
 */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import {
  cpSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

import { chromium, type Page } from 'playwright-core'
import sharp from 'sharp'

import { clips, spots } from '../service/catalogue/clips'
import { captionsOf, languages } from './clips/captions'
import { pack, PIECE } from './clips/pack'
import { cat } from './posters/cat'

/**
 * Frames a second of the master film. Together with PIECE it also sets the distance between key
 * frames.
 */
const FRAMES = 24
const figures = process.argv[2]
if (!figures) throw new Error('Say where the rendered figures are')
/**
 * With no clip named, all are filmed.
 */
const wanted = process.argv.slice(3)
const here = fileURLToPath(new URL('.', import.meta.url))
const media = fileURLToPath(new URL('../service/media/', import.meta.url))

/** The shorter side and how much quality to give up, from the tallest to the smallest. */
const renditions = [
  { side: 720, crf: 34 },
  { side: 360, crf: 37 },
  { side: 240, crf: 37 },
]

const fonts = [
  'bebas-neue/index',
  'cinzel/700',
  'dela-gothic-one/index',
  'dotgothic16/index',
  'kaisei-opti/700',
  'mochiy-pop-one/index',
  'shippori-mincho/800',
  'yomogi/index',
  'yusei-magic/index',
  'zen-maru-gothic/900',
]

/**
 * What a player shows in its subtitle menu. The type demands a name for each language, so a new
 * one in `languages` won't pass the type check without it.
 */
const names: Record<(typeof languages)[number], string> = {
  ja: '日本語',
  en: 'English',
  ko: '한국어',
  'zh-Hant': '繁體中文',
}

/**
 * The stage is a file that imports modules and draws pictures from other files. Without this flag
 * Chromium blocks the modules, and pictures would taint the canvas so that it can't be read.
 */
const browser = await chromium.launch({
  executablePath: process.env.DORV_CHROMIUM ?? '/usr/bin/chromium',
  args: ['--allow-file-access-from-files'],
})
for (const [clip, { length, isPortrait, dash }] of Object.entries({ ...clips, ...spots })) {
  if (wanted.length && !wanted.includes(clip)) continue
  // Made beside the old one, which serves until the new one is whole.
  const folder = `${figures}/${clip}/`
  // Captions and peak rates are worked out from the file names found in the folder, so segments
  // left from an earlier run would be counted in.
  rmSync(folder, { recursive: true, force: true })
  mkdirSync(folder, { recursive: true })
  const master = `${figures}/${clip}.mp4`
  const stage = await openStage(clip, length, isPortrait)
  await film(stage, clip, length, master)
  await keepPictures(stage, length, isPortrait, folder)
  await stage.close()
  // The order matters: packing reads the finished master, and the captions are written into
  // manifests that packing has made.
  pack(clip, length, picturesOf(master, isPortrait), folder)
  addCaptions(clip, length, folder)
  // `dash` is the manifest's path below the media folder, so its directory is replaced whole and
  // no old segment stays behind.
  const target = media + dirname(dash)
  rmSync(target, { recursive: true, force: true })
  cpSync(folder, target, { recursive: true })
  console.warn(clip, length)
}
await browser.close()

/**
 * Encoding is needed because a bare # in a colour would end the data and begin a fragment.
 */
function drawing(svg: string): string {
  return `data:image/svg+xml,${encodeURIComponent(svg)}`
}

/**
 * Opens a page whose canvas has the clip's size and puts `load` and `frame` on its window. The
 * process number in the file name keeps runs side by side from overwriting each other's page.
 */
async function openStage(clip: string, length: number, isPortrait: boolean): Promise<Page> {
  const tab = await browser.newPage()
  const file = `${figures}/stage-${process.pid}.html`
  writeFileSync(
    file,
    `<!doctype html><meta charset="utf-8">
${fonts.map((font) => `<link rel="stylesheet" href="file://${here}node_modules/@fontsource/${font}.css">`).join('\n')}
<canvas ${isPortrait ? 'width="720" height="1280"' : 'width="1280" height="720"'}></canvas>
<script type="module">
  import { load, shoot } from 'file://${here}clips/film.js'
  import shots from 'file://${here}clips/scenes/${clip}.js'
  Object.assign(window, { load, frame: (time) => shoot(shots, time) })
</script>`,
  )
  // `goto` waits for the load event, which comes after the module script has run, so the functions
  // are there and the file is no longer needed.
  await tab.goto(`file://${file}`)
  rmSync(file)
  const pictures = readdirSync(figures!).filter((name) => name.endsWith('.png'))
  await tab.evaluate((files) => (globalThis as unknown as Stage).load(files), {
    ...Object.fromEntries(pictures.map((name) => [name.slice(0, -4), `file://${figures}/${name}`])),
    cat: drawing(cat()),
    'cat.blink': drawing(cat(false)),
  })
  // A font is fetched once something has been written in it.
  for (let time = 0; time < length; time += 0.4) await shoot(tab, time)
  // Waits for the fonts that the run through the clip has asked for; else the first frames could
  // be filmed in fallback letters. `void` keeps the font set from being sent back to Node.
  await tab.evaluate(async () => void (await document.fonts.ready))
  return tab
}

/**
 * What the stage's script puts on its window. The casts to it stand in callbacks that run in the
 * browser, not in Node.
 */
interface Stage {
  load(files: Record<string, string>): Promise<void>
  frame(time: number): string
}

async function shoot(stage: Page, time: number): Promise<Buffer> {
  const picture = await stage.evaluate((at) => (globalThis as unknown as Stage).frame(at), time)
  return Buffer.from(picture, 'base64')
}

/**
 * Pipes one PNG after the other into ffmpeg. Quantiser 0 makes x264 lossless, so the master adds
 * no compression noise to what the renditions lose later.
 */
async function film(stage: Page, clip: string, length: number, master: string) {
  const encoder = spawn(
    'ffmpeg',
    [
      ...`-v error -y -f image2pipe -framerate ${FRAMES} -c:v png -i -`.split(' '),
      // Where nothing tells the colours, an engine guesses them by the height.
      ...'-vf scale=out_color_matrix=bt709,setsar=1 -colorspace bt709'.split(' '),
      ...'-color_primaries bt709 -color_trc bt709'.split(' '),
      ...'-c:v libx264 -preset veryfast -qp 0 -pix_fmt yuv420p'.split(' '),
      master,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  )
  // Ten seconds give frames 0 to 239, the last at 239 / 24, about 9.96 seconds.
  for (let frame = 0; frame < length * FRAMES; frame++) {
    // `write` returns false when the pipe's buffer is full; waiting for the drain keeps frames
    // from piling up in memory.
    if (!encoder.stdin.write(await shoot(stage, frame / FRAMES))) await once(encoder.stdin, 'drain')
  }
  encoder.stdin.end()
  const [code] = await once(encoder, 'close')
  if (code !== 0) throw new Error(`${clip} could not be filmed`)
}

async function keepPictures(stage: Page, length: number, isPortrait: boolean, folder: string) {
  // Shares of the clip's length: in one of ten seconds, `still-2` is taken at 4.2. The pictures
  // come out at half the canvas's width, and the height follows.
  const moments = { loading: 0, 'still-1': 0.16, 'still-2': 0.42, 'still-3': 0.66, 'still-4': 0.88 }
  for (const [name, share] of Object.entries(moments)) {
    const picture = sharp(await shoot(stage, length * share)).resize(isPortrait ? 360 : 640)
    await picture.webp({ quality: 64 }).toFile(`${folder}${name}.webp`)
  }
}

/** What the packer is told of a film's pictures. */
function picturesOf(master: string, isPortrait: boolean): string[] {
  const count = renditions.length
  // 24 × 2 = 48 frames between key frames, with none added at scene cuts, so that each segment can
  // begin with one in every rendition.
  const between = FRAMES * PIECE
  const split = `[1:v]split=${count}${renditions.map((_, i) => `[s${i}]`).join('')}`
  // The shorter side is the width in portrait and the height otherwise. -2 lets ffmpeg work out
  // the other in proportion and even, as the encoder needs: 360 gives 360 × 640 or 640 × 360.
  const scale = renditions.map(
    ({ side }, i) =>
      `[s${i}]scale=${isPortrait ? `${side}:-2` : `-2:${side}`}:flags=lanczos[v${i}]`,
  )
  return [
    ...`-i ${master} -filter_complex ${[split, ...scale].join(';')}`.split(' '),
    ...renditions.flatMap(({ crf }, i) => ['-map', `[v${i}]`, `-crf:v:${i}`, String(crf)]),
    ...'-c:v libx264 -preset veryslow -tune animation'.split(' '),
    // Soft light in the dark falls apart into squares without its share of the bits.
    ...'-x264-params aq-mode=3:aq-strength=1:chroma-qp-offset=-4'.split(' '),
    ...`-g ${between} -keyint_min ${between} -sc_threshold 0`.split(' '),
  ]
}

/** The packer knows nothing of captions: here they join both manifests. */
function addCaptions(clip: string, length: number, folder: string) {
  for (const language of languages) {
    writeFileSync(`${folder}${language}.vtt`, captionsOf(clip, language))
    // HLS wants a playlist for captions too: here the whole file is a single segment as long as
    // the clip.
    writeFileSync(
      `${folder}${language}.m3u8`,
      `#EXTM3U\n#EXT-X-VERSION:6\n#EXT-X-TARGETDURATION:${length}\n#EXT-X-PLAYLIST-TYPE:VOD\n#EXTINF:${length},\n${language}.vtt\n#EXT-X-ENDLIST\n`,
    )
  }
  // Numbers go on from 2, since the packer gives 0 to the pictures and 1 to the sound.
  const sets = languages.map(
    (language, index) =>
      `\t\t<AdaptationSet id="${index + 2}" contentType="text" mimeType="text/vtt" lang="${language}">
\t\t\t<Role schemeIdUri="urn:mpeg:dash:role:2011" value="subtitle"/>
\t\t\t<Label>${names[language]}</Label>
\t\t\t<Representation id="captions-${language}" bandwidth="256"><BaseURL>${language}.vtt</BaseURL></Representation>
\t\t</AdaptationSet>\n`,
  )
  edit(`${folder}manifest.mpd`, (text) =>
    text.replace('\t</Period>', `${sets.join('')}\t</Period>`),
  )

  const tracks = languages.map(
    (language) =>
      `#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="captions",NAME="${names[language]}",LANGUAGE="${language}",AUTOSELECT=YES,DEFAULT=NO,URI="${language}.m3u8"\n`,
  )
  // The caption tracks go before the first stream, then each stream is tied to their group. The
  // last step reads the track's number from the `media_` line below the stream to replace its
  // bandwidth.
  edit(`${folder}master.m3u8`, (text) =>
    text
      .replace('#EXT-X-STREAM-INF', `${tracks.join('')}#EXT-X-STREAM-INF`)
      .replace(/(#EXT-X-STREAM-INF:[^\n]*)/g, '$1,SUBTITLES="captions"')
      .replace(
        /BANDWIDTH=\d+(.*\nmedia_(\d))/g,
        (_, rest, track) => `BANDWIDTH=${peak(folder, track)}${rest}`,
      ),
  )
  // Dates in some playlists and not in others would shift the captions.
  for (const name of readdirSync(folder).filter((file) => file.startsWith('media_'))) {
    edit(folder + name, (text) => text.replace(/#EXT-X-PROGRAM-DATE-TIME.*\n/g, ''))
  }
}

/** Bits a second of the largest segment, with the sound. */
function peak(folder: string, track: string): number {
  // Segments are named by track and number; the init segment holds no pictures or sound and is
  // left out.
  const sizes = (id: string) =>
    readdirSync(folder)
      .filter((name) => name.startsWith(`${id}-`) && name !== `${id}-init.m4s`)
      .map((name) => statSync(folder + name).size)
  // The sound's track comes after the renditions, so its number is their count. Largest segments
  // of 500,000 and 10,000 bytes give 510,000 × 8 / 2 = 2,040,000 bits a second.
  return Math.round(
    ((Math.max(...sizes(track)) + Math.max(...sizes(String(renditions.length)))) * 8) / PIECE,
  )
}

function edit(path: string, change: (text: string) => string) {
  writeFileSync(path, change(readFileSync(path, 'utf8')))
}
