/*
 * Draws a capsule machine as a string of SVG elements that other drawings can place, with a handle
 * to turn and capsules to shake. A table gives the balls their resting places, and `jumble` moves
 * them around these by sine and cosine, so the same arguments give the same frame. The paints
 * stand apart in `gachaDefs` and are found by their g- ids, so a drawing without those definitions
 * loses the body, trim and glass.
 */
import { at, down, linear, radial } from './picture'

/**
 * `balls` picks from these by position, and index 1 also colours the capsule in the outlet, so a
 * new order recolours the machine.
 */
export const capsules = ['#FF6B7E', '#FFC733', '#4DA3FF', '#5FD86B', '#B98BFF', '#FF9137']

export const gachaDefs =
  linear('g-body', ['#FF6B72', '#E22F4B', '#B5153A']) +
  linear('g-trim', ['#FFF3C9', '#FFC23D'], down) +
  linear(
    'g-shade',
    [
      [0, '#7A0C2C', 0.55],
      [1, '#7A0C2C', 0],
    ],
    down,
  ) +
  radial(
    'g-glass',
    [
      [0, '#F3FBFF'],
      [0.7, '#BFE0F7'],
      [1, '#7FB2DA'],
    ],
    'cx=".38" cy=".3" r=".8"',
  ) +
  linear(
    'g-gloss',
    [
      [0, '#fff', 0.9],
      [1, '#fff', 0],
    ],
    'x2=".6" y2="1"',
  ) +
  linear('g-white', ['#fff', '#D9DEEA'], down)

// One ball of 20 units around 0 0, lighter above its seam.
export function capsule(x: number, y: number, colour: string, turn = 0, size = 1) {
  // Transforms work from right to left: the ball is scaled and turned around its own middle, then
  // moved, so x and y stay its centre.
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">` +
    `<circle r="10" fill="${colour}"/><path d="M-10 0a10 10 0 0 1 20 0Z" fill="#fff" opacity=".5"/>` +
    `<path d="M-10-1h20v2h-20Z" fill="#000" opacity=".16"/>` +
    `<ellipse cx="-3.5" cy="-5" rx="3" ry="1.8" transform="rotate(-30 -3.5 -5)" fill="#fff"/></g>`
  )
}

/**
 * x, y, index into `capsules` and resting turn in degrees. Later balls cover earlier ones.
 */
const balls = [
  [17, 48, 3, -20],
  [33, 50, 1, 15],
  [49, 47, 0, 40],
  [25, 35, 5, 60],
  [42, 34, 2, -35],
  [12, 33, 4, 10],
  [54, 31, 3, 80],
  [33, 21, 0, -60],
] as const

// The capsule machine, 66 × 90. Drawings that show it put `gachaDefs` in once. `jumble` shakes its
// capsules, and `turn` is that of its handle.
export function gachaMachine({ jumble = 0, turn = 0, isReady = true } = {}) {
  const inside = balls.map(([x, y, colour, lean], index) => {
    const phase = jumble * 9 + index * 2
    // The swing stops growing at 3 units while phase and turn go on: a `jumble` of 0.5 gives 1.5
    // units and 40 more degrees, 2 gives 3 units and 160.
    const stir = Math.min(1, jumble) * 3
    return capsule(
      x + stir * Math.sin(phase),
      y + stir * Math.cos(phase * 1.3),
      capsules[colour]!,
      lean + jumble * 80,
      0.92,
    )
  })
  // Painted from back to front: the balls come after the glass and before its tint and gloss, so
  // they seem to lie behind it.
  return (
    '<ellipse cx="33" cy="87" rx="29" ry="3" fill="#000" opacity=".22"/>' +
    '<path d="M9 56h48l4.5 27a4 4 0 0 1-4 4.6H8.5a4 4 0 0 1-4-4.6Z" fill="url(#g-body)"/>' +
    '<path d="M9 56h48l1.3 8H7.7Z" fill="url(#g-shade)"/>' +
    '<clipPath id="g-dome"><circle cx="33" cy="32" r="27.5"/></clipPath>' +
    '<circle cx="33" cy="32" r="29" fill="#fff"/><circle cx="33" cy="32" r="27.5" fill="url(#g-glass)"/>' +
    `<g clip-path="url(#g-dome)">${inside.join('')}</g>` +
    '<circle cx="33" cy="32" r="27.5" fill="#7FC4F2" opacity=".13"/>' +
    '<path d="M10.5 27C12 15.5 20 8.5 29 7.5c-8 4-13.5 10.5-14.5 20.5-.3 2.6-4.4 2-4-1Z" fill="#fff" opacity=".85"/>' +
    '<path d="M18 8.5C21 3 26.5.5 33 .5S45 3 48 8.5c-4-2.2-9-3.5-15-3.5s-11 1.3-15 3.5Z" fill="url(#g-body)"/>' +
    '<rect x="5" y="53" width="56" height="7" rx="3.5" fill="url(#g-trim)"/>' +
    '<circle cx="22" cy="73" r="8.5" fill="url(#g-white)"/><circle cx="22" cy="73" r="8.5" fill="none" stroke="#8C0F33" stroke-opacity=".35"/>' +
    `<rect x="14.5" y="70.5" width="15" height="5" rx="2.5" transform="rotate(${turn - 28} 22 73)" fill="url(#g-trim)" stroke="#C46A08" stroke-width=".6"/>` +
    '<path d="M37 84V73.5a7.5 7.5 0 0 1 15 0V84Z" fill="#5E0A26"/><path d="M37 84V73.5a7.5 7.5 0 0 1 15 0" fill="none" stroke="url(#g-trim)" stroke-width="2"/>' +
    (isReady ? at(44.5, 78.5, 0.56, capsule(0, 0, capsules[1]!, 20)) : '')
  )
}

export const gacha = gachaMachine()
