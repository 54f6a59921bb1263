/*
 * Turns a folder name and a length into a full media record, so an entry below needs just those
 * two values. Lengths are typed by hand and reach the episodes as `videoLength`, so a replaced
 * video needs its number changed here too. `studio` is spread into a new object because its
 * landscape flag must come after the portrait default to win.
 */
import type { Clip } from './types'

/**
 * Paths follow from the folder alone: `clips/ferry` gives `clips/ferry/master.m3u8` and
 * `clips/ferry/still-1.webp` to `still-4.webp`. Episode thumbnails rotate through these stills,
 * moving on once the draft's clip list has been used up.
 */
const film = (folder: string, length: number): Clip => ({
  length,
  isPortrait: true,
  hls: `${folder}/master.m3u8`,
  dash: `${folder}/manifest.mpd`,
  preview: `${folder}/media_1.m3u8`,
  loadingImage: `${folder}/loading.webp`,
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
  umbrella: clip('umbrella', 16),
  foxes: clip('foxes', 18),
  bottles: clip('bottles', 17),
  keys: clip('keys', 15),
  ledger: clip('ledger', 17),
  rewind: clip('rewind', 16),
  tasting: clip('tasting', 17),
  counter: clip('counter', 17),
  shares: clip('shares', 17),
  cat: clip('cat', 16),
  lunch: clip('lunch', 17),
  chords: clip('chords', 14),
  relay: clip('relay', 15),
  stairs: clip('stairs', 14),
  peephole: clip('peephole', 15),
  doll: clip('doll', 16),
  studio: { ...clip('studio', 14), isPortrait: false },
}

/**
 * Derived from the keys, so a draft that names a clip missing above fails to compile.
 */
export type ClipName = keyof typeof clips

/** Advertising: a soda, a pillow and a cup of noodles that nobody sells. */
export const spots = {
  shuwabi: spot('shuwabi', 13),
  mokumo: spot('mokumo', 14),
  yorumen: spot('yorumen', 14),
}
