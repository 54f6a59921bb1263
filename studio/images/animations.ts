/*
 * Draws the frames of three looping pictures as SVG. Each frame is worked out from a share of the
 * loop between 0 and 1, and the table at the end pairs the frames with their delays. `turned` also
 * serves the film of the draws.
 */
import { coinDefs, coinFace, sparkle } from './coins'
import { accent, at, type Pictures, svg } from './picture'

/**
 * Leaves out 1, which would look like 0 and make the loop pause on a doubled frame.
 */
const steps = (count: number) => Array.from({ length: count }, (_, i) => i / count)

// A coin turned about its upright axis, 100 × 100. Both sides are alike, so half a turn loops.
export function turned(turn: number) {
  // At a turn of 0.25 facing is 0.71 and rim 3.54, so the face moves right and the back left by
  // that much, with the rectangle filling the gap. The lower limit of 0.04 keeps a coin seen
  // edge-on from vanishing.
  const facing = Math.cos(turn * Math.PI)
  const rim = Math.sin(turn * Math.PI) * 5 * Math.sign(facing || 1)
  const squeeze = `scale(${Math.max(Math.abs(facing), 0.04).toFixed(3)} 1) translate(-50 0)`
  return (
    `<g fill="#C46A08"><rect x="${50 - Math.abs(rim)}" y="2" width="${Math.abs(rim) * 2}" height="96"/>` +
    `<circle cx="50" cy="50" r="48" transform="translate(${50 - rim} 0) ${squeeze}"/></g>` +
    `<g transform="translate(${50 + rim} 0) ${squeeze}">${coinFace()}</g>`
  )
}

const coinAt = (turn: number) => at(2, 2, 0.28, turned(turn))
const spin = [
  ...steps(14).map(coinAt),
  ...[6, 10, 13, 9, 5].map((size) => coinAt(0) + sparkle(25.5, 7, size)),
]

function fountain(time: number) {
  const coins = [0, 1, 2, 3, 4, 5].map((index) => {
    // Six coins run a sixth of the loop apart, and each shrinks at both ends of its life, so its
    // restart hardly shows.
    const life = (time + index / 6) % 1
    const side = index % 2 ? 1 : -1
    const reach = 15 + (index % 3) * 5
    const x = 33 + side * reach * life * 1.15
    const y = 30 - 88 * life * (1 - life) * (0.82 + (index % 3) * 0.14) + 4 * life
    const size = 13 * Math.min(1, life * 5 + 0.3, (1 - life) * 5 + 0.15)
    const tilt = side * life * 150
    return (
      `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${tilt.toFixed(0)}) ` +
      `scale(${(size / 100).toFixed(3)}) translate(-50 -50)">${coinFace()}</g>`
    )
  })
  return coins.join('')
}

function bars(time: number) {
  const heights = [0, 0.37, 0.71].map((phase, index) => {
    const wave = Math.sin((time + phase) * 2 * Math.PI) * 0.5 + 0.5
    return 4 + wave * (index === 1 ? 11 : 9)
  })
  return heights
    .map(
      (height, index) =>
        `<rect x="${2.5 + index * 5.5}" y="${(17.5 - height).toFixed(2)}" width="4" height="${height.toFixed(2)}" rx="1.5" fill="${accent}"/>`,
    )
    .join('')
}

/**
 * Delays given as a list need one entry per frame: 1 + 13 for the turning coin and 5 for the
 * sparkle.
 */
export const animationPictures: Pictures = {
  'images/coin_reward_animation.gif': {
    frames: spin.map((coin) => svg(32, 32, `<defs>${coinDefs}</defs>${coin}`)),
    scale: 3,
    delay: [600, ...steps(13).map(() => 50), 60, 60, 90, 60, 60],
  },
  'images/daily_bonus_coin_animation_a_pattern.gif': {
    frames: steps(20).map((time) => svg(66, 38, `<defs>${coinDefs}</defs>${fountain(time)}`)),
    scale: 2.2,
    delay: 70,
  },
  'images/playing.gif': {
    frames: steps(14).map((time) => svg(20, 20, bars(time))),
    scale: 3,
    delay: 70,
  },
}
