/*
 * Builds speech balloons and the small lettered pictures that go with them. `balloon` returns an
 * outline, and the entries of the table fill it with a gradient and lay letters or a coin on top.
 * Text is turned into paths, so the pictures need no font when they are shown.
 */
import { coinDefs, coinFace } from './coins'
import { letters } from './lettering'
import { at, down, linear, type Pictures, svg } from './picture'

// A rounded balloon with its tail at `tail`, pointing down, or up when `upwards`.
function balloon(width: number, height: number, tail: number, tip = 7, upwards = false) {
  // The body is what remains above the tail. Its corners are at most 16 and at most half its
  // height, so a balloon 28 high has a body of 21 and fully round ends of 10.5. tail needs room
  // for half on both sides between the corners.
  const body = height - tip
  const r = Math.min(body / 2, 16)
  const half = tip * 0.95
  const path =
    `M${r} 0H${width - r}A${r} ${r} 0 0 1 ${width} ${r}V${body - r}A${r} ${r} 0 0 1 ${width - r} ${body}` +
    `H${tail + half}L${tail + 1.2} ${height - 0.8}Q${tail} ${height + 0.4} ${tail - 1.2} ${height - 0.8}L${tail - half} ${body}` +
    `H${r}A${r} ${r} 0 0 1 0 ${body - r}V${r}A${r} ${r} 0 0 1 ${r} 0Z`
  // The flip maps y to height - y. It is returned apart from the path, so a caller with an upward
  // tail must put both on its element.
  return { path, turn: upwards ? ` transform="matrix(1 0 0 -1 0 ${height})"` : '' }
}

const cream = `<defs>${linear('b', ['#FFF7DC', '#FFD978'], down)}</defs>`

// Screens stretch these behind a line of dark text, so they are plain and near their final shape.
function plain(width: number, height: number) {
  const { path } = balloon(width, height, width / 2)
  // Half of the 1.4 stroke lies outside the path. Shrinking the shape by 0.7 on each side keeps
  // the line from being cut off at the edge.
  const inset = `translate(.7 .7) scale(${1 - 1.4 / width} ${1 - 1.4 / height})`
  const shape = `<path transform="${inset}" fill="url(#b)" stroke="#FFC24A" stroke-width="1.4" d="${path}"/>`
  return { svg: svg(width, height, cream + shape), scale: 3 }
}

const rewardHint = balloon(136, 44, 102, 8, true)

function lettered(text: string, x: number, y: number, size: number, fill: string, extra = '') {
  return `<path transform="translate(${x} ${y})" fill="${fill}" d="${letters(text, { size, weight: 900 }).path}"${extra}/>`
}

/**
 * Must have the size of the picture that uses it, 86 × 30.
 */
const maxCoin = balloon(86, 30, 43, 6)

export const balloonPictures: Pictures = {
  'images/speech_bubble.png': plain(176, 28),
  'images/speech_bubble_2.png': plain(150, 28),
  'images/wait_for_free_balloon.png': plain(150, 26),
  'images/coin_reward_balloon.webp': {
    svg: svg(136, 44, `${cream}<path fill="url(#b)" d="${rewardHint.path}"${rewardHint.turn}/>`),
    scale: 3,
  },
  'images/daily_bonus_balloon.svg': svg(
    54,
    32,
    `<path fill="#fff" d="${balloon(54, 32, 27, 6).path}"/>`,
  ),
  'images/daily_bonus_max_coin_balloon.png': {
    svg: svg(
      86,
      30,
      `<defs>${linear('r', ['#FF6B7E', '#F0324F'], down)}${coinDefs}</defs>` +
        `<path fill="url(#r)" d="${maxCoin.path}"/>` +
        lettered('MAX', 9, 17, 12.5, '#fff') +
        at(31.5, 3.5, 0.17, coinFace()) +
        lettered('500', 50.5, 18.2, 17, '#FFE88A'),
    ),
    scale: 4,
  },
  'images/daily_bonus_text_a_pattern.png': {
    svg: svg(
      54,
      32,
      ['DAILY', 'BONUS']
        .map(
          (line, row) =>
            lettered(line, 1.5 - row * 0.3, 15 + row * 14.3, 16.5, '#9A2B12', ' opacity=".35"') +
            lettered(line, 1.5 - row * 0.3, 14 + row * 14.3, 16.5, '#fff'),
        )
        .join(''),
    ),
    scale: 4,
  },
}
