/*
 * Checks that the data of the catalogue hang together: what is named exists, files lie in the
 * media folder, ids do not repeat, and clips are what they say. The first two tests collect
 * offenders and compare them with an empty list, so a failure shows which entries are wrong. The
 * last one reads the playlists and captions of each clip.
 */
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

import { expect, test } from 'vitest'

import { banners } from './banners'
import { lettered } from './catalogue'
import { clips } from './clips'
import { collections, freePromos } from './collections'
import { genres } from './genres'
import { news } from './news'
import { popups } from './popups'
import { rankingComments } from './rankingComments'
import { titleReadings } from './readings'
import { works } from './works'

/**
 * Paths are appended to this as plain text, so the slash at its end has to stay.
 */
const media = fileURLToPath(new URL('../media/', import.meta.url))
const seasons = works.flatMap((work) => work.seasons)
const episodes = seasons.flatMap((season) => season.episodes)

test('whatever is named exists', () => {
  const ids = new Set(
    [...seasons, ...works, ...genres.map(({ name }) => ({ id: name })), ...news].map(
      ({ id }) => id,
    ),
  )
  // A target of the kind "url" adds nothing, as no entry of the catalogue stands behind it.
  const named = [
    ...collections.flatMap(({ seasonIds }) => seasonIds),
    ...freePromos.flatMap(({ seasonIds }) => seasonIds),
    ...works.flatMap((work) => work.genres),
    ...Object.keys(rankingComments),
    ...Object.keys(titleReadings),
    ...[...banners, ...popups].flatMap(({ target }) =>
      target.kind === 'season'
        ? [target.seasonId, target.workId]
        : target.kind === 'news'
          ? [target.newsId]
          : [],
    ),
  ]
  expect(named.filter((id) => !ids.has(id))).toEqual([])
  // The other direction: above, each reading needs something it belongs to; here, each work needs
  // a reading.
  expect(works.filter(({ id }) => !titleReadings[id])).toEqual([])

  const files = [
    ...[...banners, ...popups].map(({ image }) => image),
    ...news.flatMap(({ image }) => image ?? []),
    ...freePromos.flatMap(({ seasonIds }) => seasonIds.map((id) => `promos/${id}.webp`)),
    ...seasons.flatMap(({ poster, logo, diagram }) => [poster, logo, diagram]),
    ...works.flatMap(({ people }) => people.map(({ portrait }) => portrait)),
    ...Object.values(clips).flatMap(({ hls, dash, preview, loadingImage, stills, captions }) => [
      hls,
      dash,
      preview,
      loadingImage,
      ...stills,
      ...Object.values(captions),
    ]),
  ]
  // For "banners/winter.webp" this also demands "en/banners/winter.webp". Paths without lettering
  // come back unchanged, and the set drops the double.
  const inAllCatalogues = new Set(files.flatMap((file) => [file, lettered(file, 'en')]))
  expect([...inAllCatalogues].filter((file) => !existsSync(media + file))).toEqual([])
})

test('ids and the titles within a season are unique', () => {
  // Keeps the second and later occurrences: a, b, a gives a.
  const repeated = (list: string[]) => list.filter((entry, index) => list.indexOf(entry) !== index)
  expect(repeated([...seasons, ...episodes].map(({ id }) => id))).toEqual([])
  for (const language of ['ja', 'en'] as const)
    expect(
      seasons.flatMap((season) => repeated(season.episodes.map(({ name }) => name[language]))),
    ).toEqual([])
})

test.each(Object.entries(clips))(
  'clip %s has the shape and length that it says, and captions to match',
  (_, clip) => {
    const read = (file: string) => readFileSync(media + file, 'utf8')
    // The first variant in the master playlist stands for the clip: 720x1280 is portrait, and a
    // square would not be.
    const [width, height] = read(clip.hls)
      .match(/(?<=RESOLUTION=)\d+x\d+/)![0]
      .split('x')
    expect(Number(height) > Number(width)).toBe(clip.isPortrait)
    // The playlist of a variant lies beside the master, so its name can take the master's place in
    // the path.
    const playlist = read(clip.hls).match(/^media_\d+\.m3u8$/m)![0]
    const seconds = [
      ...read(clip.hls.replace('master.m3u8', playlist)).matchAll(/#EXTINF:([\d.]+)/g),
    ].map(([, length]) => Number(length))
    // One digit allows a difference below 0.05 seconds: segments of 4, 4 and 2.02 pass for a
    // length of 10.
    expect(seconds.reduce((sum, length) => sum + length)).toBeCloseTo(clip.length, 1)
    for (const file of Object.values(clip.captions)) {
      const ends = [...read(file).matchAll(/--> 00:00:([\d.]+)/g)].map(([, end]) => Number(end))
      expect(Math.max(...ends)).toBeLessThanOrEqual(clip.length)
    }
  },
)
