/*
 * Supplies the made-up posters, seasons, licences and web page that the galleries draw. Everything
 * is computed from an index or fixed text, so the same call gives the same content and no picture
 * has to be fetched.
 */
import type { SeasonTileItem } from '../../ui/lists/SeasonTileRow'

const moods = [
  ['#5b2a86', '#ff7aa2', '#ffd6a5'],
  ['#0b3c5d', '#3fc1c9', '#f5f7b2'],
  ['#3d0c11', '#d80032', '#f9dec9'],
  ['#10312b', '#4e9f3d', '#d8e9a8'],
  ['#1a1a40', '#7a0bc0', '#fa58b6'],
  ['#2b1d0e', '#c8782f', '#ffe9c7'],
] as const

/** A drawn poster: a moon over hills, in one of six moods. */
export function samplePoster(index: number): string {
  // The remainder repeats the six moods, so index 7 uses the second. The index must be a whole
  // number from 0 up, since a negative one would find no mood.
  const [dark, middle, light] = moods[index % moods.length]!
  // Shifts moon and hills per poster, within 25 to 84: index 0 gives 25, 1 gives 62 and 2 gives
  // 39. With a radius of 19 the moon stays inside the width of 109.
  const x = 25 + ((index * 37) % 60)
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 109 155">
    <linearGradient id="sky" x2="0" y2="1"><stop stop-color="${dark}"/><stop offset="1" stop-color="${middle}"/></linearGradient>
    <rect width="109" height="155" fill="url(#sky)"/>
    <circle cx="${x}" cy="48" r="19" fill="${light}"/>
    <path d="M0 112Q${x} 70 109 118V155H0Z" fill="${middle}"/>
    <path d="M0 130Q${109 - x} 96 109 126V155H0Z" fill="${dark}"/>
  </svg>`
  // Encoding is needed because a bare # in the colours would start the URL's fragment and cut the
  // picture short.
  return `data:image/svg+xml,${encodeURIComponent(picture)}`
}

const names = [
  'The CEO next door',
  'My husband has a secret, and so have I: the second season',
  '離婚したはずの夫が、毎晩ごはんを食べにくる',
  'Midnight Bakery',
  '課長、それは契約違反です！',
  'Revenge in Red',
]

export function sampleSeasons(): readonly SeasonTileItem<number>[] {
  // Names repeat after six seasons. The favourite count falls by 2_741 each time and ends at 4_357
  // for the 17th, so a much longer list would go below zero.
  return Array.from({ length: 17 }, (_, index) => ({
    rank: index + 1,
    thumbnailUrl: samplePoster(index),
    seasonName: names[index % names.length]!,
    seasonFavoriteCount: 48_213 - index * 2_741,
    destination: index,
  }))
}

export const longText =
  'Rin finds out on her wedding day that her husband signed the papers with another name. To learn who he is she takes a job in his company, as the assistant of the one man who must not recognise her. 彼が隠しているのは名前だけではなかった。👨‍👩‍👧‍👦'

export const sampleLicences = [1, 2, 3, 4, 5].map((part) => [
  { text: `Licence ${part}`, indent: -1 },
  { text: longText, indent: 0 },
  { text: longText, indent: 1 },
])

export const sampleDocument = `<!doctype html>
  <title>A web page</title>
  <body style="font: 16px system-ui; color: white"><h1>Help</h1><p>${longText}</p>`
