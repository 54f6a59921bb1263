/*
 * Draws the daily bonus: the machine in colour and grey, a card for each number of draws used, and
 * the picture shown when all are done. The cards and the last picture share `scene`, `coinsAbout`
 * and `lettering`, which refer to gradients by id and so need `bonusDefs` in the same SVG. The
 * film of the draws borrows the gradients, rays and letters too. Pictures are built as the module
 * loads.
 */
import { coinDefs, coinFace, sparkle } from './coins'
import { gacha, gachaDefs } from './gacha'
import { letters } from './lettering'
import { at, brand, down, linear, type Pictures, radial, svg } from './picture'
import { words } from './words'

/**
 * A filter passed in goes into the defs and must carry the id grey, since the group refers to it
 * by that name.
 */
const machine = (filter = '') =>
  svg(
    66,
    90,
    `<defs>${gachaDefs}${filter}</defs><g${filter && ' filter="url(#grey)"'}>${gacha}</g>`,
  )
const greyFilter =
  '<filter id="grey" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values="0"/></filter>'

const draws = 5
const width = 368

/**
 * Put this into a drawing once. The ids are plain words, so a gradient added beside it needs a
 * name of its own.
 */
export const bonusDefs =
  coinDefs +
  gachaDefs +
  brand('stamp') +
  linear('sky', ['#FF5F7E', '#FF7E5C', '#FFB02E'], down) +
  radial('glow', [
    [0, '#FFF6C2', 0.95],
    [0.45, '#FFE28A', 0.5],
    [1, '#FFE28A', 0],
  ]) +
  linear('title', ['#fff', '#FFF0B8'], down) +
  linear('slot', ['#FFF8E8', '#FFE9C4'], down) +
  linear('prize', ['#FF6B7E', '#E22F4B'], down)

/**
 * The circle is cut into 28 slices and every other one is filled, which gives 14 rays. The first
 * runs from about 6.4 to 19.3 degrees. start shifts them by a share of a full turn, and reach must
 * pass the farthest corner, or the ends of the rays show.
 */
export function rays(x: number, y: number, { start = 0, reach = 320 } = {}) {
  const wedges = Array.from({ length: 14 }, (_, i) => {
    const edge = (turn: number) => {
      const angle = ((i * 2 + turn + 0.5) / 28 + start) * 2 * Math.PI
      return `${(x + Math.cos(angle) * reach).toFixed(0)} ${(y + Math.sin(angle) * reach).toFixed(0)}`
    }
    return `M${x} ${y}L${edge(0)} ${edge(1)}Z`
  })
  return `<path d="${wedges.join('')}" fill="#fff" opacity=".13"/>`
}

// A line of shouted letters in the middle of the picture.
export function lettering(
  text: string,
  y: number,
  size: number,
  fill: string,
  rim: string,
  rimWidth: number,
) {
  // Centres the text in the 368 of this file, whatever picture it is used in. The first path is a
  // copy in the rim colour, set lower by 0.45 of the rim's width to give depth: 6.3 units for a
  // rim of 14. The second paints its stroke before its fill, so a thick rim doesn't eat into the
  // letters.
  const { path, width: length } = letters(text, { size, weight: 900, spacing: size / 40 })
  const x = (width - length) / 2 - size * 0.03
  return (
    `<g stroke="${rim}" stroke-width="${rimWidth}" stroke-linejoin="round">` +
    `<path transform="translate(${x} ${y + rimWidth * 0.45})" d="${path}" fill="${rim}"/>` +
    `<path transform="translate(${x} ${y})" d="${path}" fill="${fill}" paint-order="stroke"/></g>`
  )
}

/**
 * Here x is the middle of the text and y its baseline.
 */
const label = (text: string, x: number, y: number, size: number, fill: string) => {
  const { path, width: length } = letters(text, { size, weight: 900 })
  return `<path transform="translate(${x - length / 2} ${y})" fill="${fill}" d="${path}"/>`
}

const confetti = (
  [
    [30, 122, 20, '#fff'],
    [62, 40, 70, '#FFE88A'],
    [338, 112, 40, '#fff'],
    [312, 34, 10, '#9BE7FF'],
    [22, 64, 50, '#9BE7FF'],
    [348, 66, 75, '#FFE88A'],
    [88, 150, 30, '#FFE88A'],
    [286, 152, 60, '#9BE7FF'],
  ] as const
)
  .map(
    ([x, y, turn, fill]) =>
      `<rect x="-4" y="-2" width="8" height="4" rx="1" fill="${fill}" transform="translate(${x} ${y}) rotate(${turn})"/>`,
  )
  .join('')

const scene = (height: number) =>
  `<rect width="${width}" height="${height}" fill="url(#sky)"/>${rays(184, 150)}` +
  `<ellipse cx="184" cy="148" rx="150" ry="96" fill="url(#glow)"/>${confetti}`

/**
 * Slots are 62 wide with gaps of 5, from 19 to 349, which leaves 19 free on both sides. With used
 * at 2, slots 0 and 1 are stamped and slot 2 has the ring. With used at 5 all are stamped and none
 * is ringed.
 */
function slot(index: number, used: number) {
  const x = 19 + index * 67
  const taken = index < used
  const next = index === used
  const last = index === draws - 1
  const frame = `<rect x="${x}" y="218" width="62" height="78" rx="12" fill="url(#${last ? 'prize' : 'slot'})"/>`
  const ring = next
    ? `<rect x="${x - 1.5}" y="216.5" width="65" height="81" rx="13.5" fill="none" stroke="#FF9137" stroke-width="3"/>`
    : ''
  const prize = last
    ? at(x + 15.5, 222, 0.47, gacha) + label('MAX 500', x + 30.5, 288, 15, '#FFF0A8')
    : at(x + 11, 224, 0.4, coinFace()) + label('+2', x + 30, 288, 19, '#D9581C')
  const stamp =
    `<circle cx="${x + 31}" cy="247" r="19" fill="url(#stamp)" stroke="#fff" stroke-width="3"/>` +
    `<path d="M${x + 22.5} 247.5l6.5 6.5 11-12.5" fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" stroke-linejoin="round"/>`
  // A taken prize is faded in a group of its own, so the stamp over it keeps its full strength.
  // The ring lies outside the frame and fits into the gap.
  return frame + (taken ? `<g opacity=".38">${prize}</g>${stamp}` : prize) + ring
}

/**
 * x and y are the middle of each coin, because its box of 100 is first moved back by 50. Later
 * places cover earlier ones.
 */
const coinsAbout = (places: [x: number, y: number, size: number, turn: number][]) =>
  places
    .map(
      ([x, y, size, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 100}) translate(-50 -50)">${coinFace()}</g>`,
    )
    .join('')

const hero =
  coinsAbout([
    [92, 152, 50, -18],
    [278, 154, 46, 16],
    [124, 176, 36, 12],
    [246, 178, 34, -14],
  ]) +
  at(143, 86, 1.24, gacha) +
  sparkle(128, 104, 20) +
  sparkle(246, 96, 26) +
  sparkle(232, 138, 12)

// The card's upper part; the dialog sets a white panel with the button under it.
function card(used: number) {
  // The note depends on what is left: with 5 used it says COMPLETE!, with 4 GACHA CHANCE!, and
  // with fewer there is none. The clip rounds the upper corners and leaves the lower ones square,
  // so the card meets the panel without a notch.
  const note = used === draws ? 'COMPLETE!' : used === draws - 1 ? 'GACHA CHANCE!' : ''
  return svg(
    width,
    304,
    `<defs>${bonusDefs}<clipPath id="c"><path d="M24 0h320a24 24 0 0 1 24 24v280H0V24A24 24 0 0 1 24 0Z"/></clipPath></defs>` +
      `<g clip-path="url(#c)"><rect width="${width}" height="304" fill="#fff"/>${scene(206)}` +
      `<path d="M0 196Q184 174 368 196V304H0Z" fill="#fff"/>` +
      `${hero}${lettering('DAILY BONUS', 64, 62, 'url(#title)', '#B3202F', 7)}` +
      (note && lettering(note, 204, 32, '#FFE45C', '#B3202F', 6)) +
      `${Array.from({ length: draws }, (_, index) => slot(index, used)).join('')}</g>`,
  )
}

/**
 * The order matters: the large coin comes last and lies on top of the others.
 */
const pile: [number, number, number, number][] = [
  [120, 236, 62, -10],
  [248, 236, 62, 12],
  [184, 244, 70, 0],
  [90, 262, 52, 14],
  [278, 262, 52, -12],
  [150, 268, 60, 8],
  [218, 268, 60, -6],
  [184, 190, 92, -8],
]

// Here the picture itself is the button that leads to more coins.
const moreCoins = svg(
  width,
  400,
  `<defs>${bonusDefs}${linear('button', ['#FF7575', '#FFA800'], 'x2="1" y2="0"')}<clipPath id="c"><rect width="${width}" height="400" rx="24"/></clipPath></defs>` +
    `<g clip-path="url(#c)"><rect width="${width}" height="400" fill="#fff"/>${scene(300)}` +
    `<path d="M0 282Q184 260 368 282V400H0Z" fill="#fff"/>${coinsAbout(pile)}` +
    `${sparkle(92, 176, 26)}${sparkle(280, 190, 20)}${sparkle(252, 150, 14)}` +
    `${lettering('DAILY BONUS', 60, 50, 'url(#title)', '#B3202F', 6)}${lettering('COMPLETE!', 112, 44, '#FFE45C', '#B3202F', 6)}` +
    `<rect x="24" y="322" width="320" height="56" rx="28" fill="url(#button)"/>` +
    words('ja', 'もっとコインをゲット', 176, 356.5, { size: 18, fill: '#fff' }) +
    `<path d="M290 342l8 8-8 8" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/></g>`,
)

export const bonusPictures: Pictures = {
  'images/daily_bonus_gacha.png': { svg: machine(), scale: 2.2 },
  'images/daily_bonus_active_gacha.png': { svg: machine(), scale: 1.5 },
  'images/daily_bonus_inactive_gacha.png': { svg: machine(greyFilter), scale: 1.5 },
  'images/daily_bonus_extra.webp': { svg: moreCoins, scale: 2 },
}
// Runs from 0 to 5 inclusive, so there are six cards, one more than there are draws. They join the
// exported table while the module loads.
for (let used = 0; used <= draws; used++) {
  bonusPictures[`images/daily_bonus_${used}.webp`] = { svg: card(used), scale: 2 }
}
