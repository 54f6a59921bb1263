/*
 * Draws the coin, the sparkle and the present, and builds the small pictures made of them. A coin
 * takes its shading from gradients found by id, so `metalDefs` and `coinFace` must be used with
 * the same id in one SVG. Other drawings include `coinDefs` once and can then repeat the gold face
 * as often as they like.
 */
import { sign } from './brand'
import { at, down, linear, type Pictures, svg } from './picture'

type Metal = { light: string; base: string; deep: string; edge: string; ink: string }

const gold: Metal = {
  light: '#FFF0A8',
  base: '#FFC733',
  deep: '#F59A0C',
  edge: '#B85A06',
  ink: '#C46A08',
}
const grey: Metal = {
  light: '#C9CCD6',
  base: '#9A9DAB',
  deep: '#7B7E8E',
  edge: '#4E5160',
  ink: '#646776',
}

/**
 * The id goes in front of each gradient's name, which lets gold and grey stand in one drawing
 * without a clash.
 */
function metalDefs(id: string, { light, base, deep, edge }: Metal) {
  return (
    linear(`${id}-face`, [light, base, deep]) +
    linear(`${id}-well`, [deep, base], down) +
    linear(`${id}-edge`, [deep, edge], down) +
    linear(`${id}-sign`, ['#fff', light], down)
  )
}

// A coin fills 100 × 100 units. Drawings that show coins put `coinDefs` in once.
export const coinDefs = metalDefs('gold', gold)

/**
 * Takes edge and ink as plain colours and the rest through gradients. The edge disc sits 6 units
 * below the face and shows as the thickness of the coin. The sign is likewise drawn twice, with
 * the dark copy 3 units lower, less a fifth, so that it looks raised.
 */
export function coinFace(id = 'gold', { edge, ink }: Metal = gold) {
  return (
    `<circle cx="50" cy="53" r="45" fill="url(#${id}-edge)"/>` +
    `<circle cx="50" cy="47" r="45" fill="url(#${id}-face)"/>` +
    `<circle cx="50" cy="47" r="35" fill="url(#${id}-well)"/>` +
    `<path d="M15 47a35 35 0 0 1 70 0a35 33 0 0 0-70 0Z" fill="${edge}" opacity=".55"/>` +
    at(20.5, 20.2, 2.4, `<g fill="${ink}">${sign}</g>`) +
    at(20.5, 17.4, 2.4, `<g fill="url(#${id}-sign)">${sign}</g>`) +
    '<path d="M13.5 31A40.5 40.5 0 0 1 39 8.5" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".85"/>' +
    '<path d="M86 62A40.5 40.5 0 0 1 74 79.5" fill="none" stroke="#fff" stroke-width="3.5" stroke-linecap="round" opacity=".4"/>'
  )
}

const star =
  'M0-10C1.2-3.4 3.4-1.2 10 0 3.4 1.2 1.2 3.4 0 10-1.2 3.4-3.4 1.2-10 0-3.4-1.2-1.2-3.4 0-10Z'

/**
 * The star reaches 10 units each way from its middle, so dividing by 20 makes size its full width.
 * x and y are its middle.
 */
export const sparkle = (x: number, y: number, size: number, fill = '#fff') =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" fill="${fill}" d="${star}"/>`

const single = svg(100, 100, `<defs>${coinDefs}</defs>${coinFace()}`)
const spent = svg(100, 100, `<defs>${metalDefs('grey', grey)}</defs>${coinFace('grey', grey)}`)

// A present that fills 100 × 100 units.
function gift(box: string[], ribbon: string[]) {
  // Drawn from back to front: the bow comes first so that the lid covers its knot, and the upright
  // band comes last to cross both lid and box. The ids are fixed, so put one present in a drawing.
  return (
    `<defs>${linear('box', box, down)}${linear('ribbon', ribbon, down)}</defs>` +
    `<path fill="none" stroke="url(#ribbon)" stroke-width="9" stroke-linejoin="round" ` +
    `d="M50 31C40 8 20 8 20 20c0 9 14 11 30 11Zm0 0C60 8 80 8 80 20c0 9-14 11-30 11Z"/>` +
    `<path fill="url(#box)" d="M14 50h72v35a9 9 0 0 1-9 9H23a9 9 0 0 1-9-9Z"/>` +
    `<rect x="7" y="31" width="86" height="23" rx="7" fill="url(#box)"/>` +
    `<path fill="#000" opacity=".18" d="M14 54h72v5H14Z"/>` +
    `<path fill="url(#ribbon)" d="M42 31h16v63H42Z"/>`
  )
}

/**
 * Here x and y are the upper left corner of a coin's box, not its middle. A coin of 72 at 44
 * reaches to 116, within the 120 of its picture.
 */
const stack = (places: [x: number, y: number, size: number][]) =>
  places.map(([x, y, size]) => at(x, y, size / 100, coinFace())).join('')

export const coinPictures: Pictures = {
  'images/coin.png': { svg: single, scale: 1.6 },
  'images/history_coin.webp': { svg: single, scale: 0.72 },
  'images/history_coin_disable.webp': { svg: spent, scale: 0.72 },
  'images/bonus.webp': {
    svg: svg(100, 100, gift(['#FF8A6B', '#FF5A4F'], ['#FFE08A', '#FFB020'])),
    scale: 0.72,
  },
  'images/bonus_disable.webp': {
    svg: svg(100, 100, gift(['#8B8E9C', '#6D7080'], ['#C3C6D0', '#A0A3B0'])),
    scale: 0.72,
  },
  'images/coin_star.png': {
    svg: svg(
      100,
      100,
      `<defs>${coinDefs}</defs>${at(0, 8, 0.9, coinFace())}${sparkle(84, 16, 30)}`,
    ),
    scale: 1.44,
  },
  'images/coin_2.webp': {
    svg: svg(
      120,
      100,
      `<defs>${coinDefs}</defs>${stack([
        [44, 4, 72],
        [4, 24, 72],
      ])}`,
    ),
    scale: 1.44,
  },
  'images/coin_3.webp': {
    svg: svg(
      140,
      100,
      `<defs>${coinDefs}</defs>${stack([
        [40, 0, 62],
        [2, 36, 62],
        [74, 36, 62],
      ])}`,
    ),
    scale: 1.44,
  },
}
