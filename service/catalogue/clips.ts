import type { Clip } from './types'

const film = (folder: string, length: number): Clip => ({
  length,
  hls: `${folder}/master.m3u8`,
  dash: `${folder}/manifest.mpd`,
  stills: [1, 2, 3, 4].map((n) => `${folder}/still-${n}.webp`),
  captions: {
    ja: `${folder}/ja.vtt`,
    en: `${folder}/en.vtt`,
    ko: `${folder}/ko.vtt`,
    'zh-Hant': `${folder}/zh-Hant.vtt`,
  },
})
const clip = (name: string, length: number) => film(`clips/${name}`, length)
const spot = (name: string, length: number) => film(`spots/${name}`, length)

/** What the episodes show. The lengths are those of the files. */
export const clips = {
  platform: clip('platform', 24),
  letter: clip('letter', 20),
  ferry: clip('ferry', 22),
  lift: clip('lift', 18),
  snow: clip('snow', 20),
  office: clip('office', 21),
  windows: clip('windows', 24),
  ring: clip('ring', 15),
  lanterns: clip('lanterns', 22),
  orbit: clip('orbit', 24),
}

export type ClipName = keyof typeof clips

/** Advertising: a soda, a pillow and a cup of noodles that nobody sells. */
export const spots = {
  shuwabi: spot('shuwabi', 13),
  mokumo: spot('mokumo', 14),
  yorumen: spot('yorumen', 14),
}
