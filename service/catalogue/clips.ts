import type { Clip } from './types'

const clip = (name: string, length: number): Clip => ({
  length,
  hls: `clips/${name}/master.m3u8`,
  dash: `clips/${name}/manifest.mpd`,
  stills: [1, 2, 3, 4].map((n) => `clips/${name}/still-${n}.webp`),
  captions: {
    ja: `clips/${name}/ja.vtt`,
    en: `clips/${name}/en.vtt`,
    ko: `clips/${name}/ko.vtt`,
    'zh-Hant': `clips/${name}/zh-Hant.vtt`,
  },
})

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
