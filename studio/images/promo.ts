/*
 * Draws the artwork for the premium plan and the free promotion and lists it with the scale it is
 * rendered at. The drawings are built once at load. Ids such as rim and face occur in two of them
 * with different colours, which works because they are separate documents.
 */
import { sign } from './brand'
import { sparkle } from './coins'
import { letters } from './lettering'
import { amber, at, brand, coral, down, linear, type Pictures, radial, svg } from './picture'

// The sign of the premium plan: the app's tile turned inside out, with a crown's gold on its rim.
const premium = svg(
  100,
  100,
  `<defs>${linear('face', ['#fff', '#FFF1DC'], down)}${linear('rim', ['#FFE9A3', '#FFB627', '#F08A00'])}` +
    `${brand('g', 'gradientUnits="userSpaceOnUse" x1="3" y1="3" x2="21" y2="21"')}</defs>` +
    '<rect x="3" y="3" width="94" height="94" rx="25" fill="url(#rim)"/>' +
    '<rect x="10" y="10" width="80" height="80" rx="19" fill="url(#face)"/>' +
    at(16.5, 17, 2.75, `<g fill="url(#g)">${sign}</g>`),
)

/**
 * Drawn around 0 0, 96 × 42 with notches of radius 8, so that `ticket` can turn and scale it
 * around its middle.
 */
const ticketShape =
  'M-42-21h84a6 6 0 0 1 6 6v7a8 8 0 0 0 0 16v7a6 6 0 0 1-6 6h-84a6 6 0 0 1-6-6V8a8 8 0 0 0 0-16v-7a6 6 0 0 1 6-6Z'

/**
 * Fills with `url(#ticket)`, which the drawing around it has to define, as `promoBackground` does.
 */
function ticket(x: number, y: number, turn: number, size: number, text: string) {
  // The text becomes an outline in the slanted style that `letters` uses by default, and its width
  // is needed to centre it: 40 wide, it starts at -40 / 2 - 1 = -21.
  const { path, width } = letters(text, { size: 26, weight: 900 })
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">` +
    `<path d="${ticketShape}" fill="#000" opacity=".3" transform="translate(2 4)"/>` +
    `<path d="${ticketShape}" fill="url(#ticket)"/>` +
    '<rect x="-38" y="-16" width="76" height="32" rx="3" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="1.5"/>' +
    `<path transform="translate(${-width / 2 - 1} 9)" d="${path}" fill="#fff"/></g>`
  )
}

/**
 * Layers go from back to front: stage, glow, beams, tickets, paper scraps and sparkles. The stage
 * gradient ends at opacity 0, so the picture melts into whatever lies below it. The three beams
 * are one path from a shared point above the top edge, so that a single gradient fades them
 * together. The larger ticket is drawn second and overlaps the smaller one.
 */
const promoBackground = svg(
  375,
  440,
  `<defs>${linear('ticket', [coral, '#FF8A3D', amber])}` +
    linear(
      'stage',
      [
        [0, '#7A2455'],
        [0.35, '#4A2150', 0.95],
        [1, '#2A1B3C', 0],
      ],
      down,
    ) +
    radial('spot', [
      [0, '#FFB37A', 0.75],
      [0.5, '#FF6B7E', 0.25],
      [1, '#FF6B7E', 0],
    ]) +
    linear(
      'beam',
      [
        [0, '#fff', 0.22],
        [1, '#fff', 0],
      ],
      down,
    ) +
    '</defs><rect width="375" height="440" fill="url(#stage)"/>' +
    '<ellipse cx="300" cy="40" rx="190" ry="130" fill="url(#spot)"/>' +
    '<path d="M300-40L120 330h90Zm0 0L262 330h84Zm0 0l116 330h96Z" fill="url(#beam)"/>' +
    ticket(246, 30, -14, 0.66, 'FREE') +
    ticket(308, 40, 9, 0.88, 'FREE') +
    [
      [214, 20, 30, '#FFE88A'],
      [350, 14, 70, '#9BE7FF'],
      [232, 74, 10, '#FF9DB0'],
      [362, 104, 40, '#FFE88A'],
      [190, 52, 60, '#9BE7FF'],
      [300, 12, 20, '#fff'],
    ]
      .map(
        ([x, y, turn, fill]) =>
          `<rect x="-4" y="-2" width="8" height="4" rx="1" fill="${fill}" transform="translate(${x} ${y}) rotate(${turn})"/>`,
      )
      .join('') +
    sparkle(222, 46, 12) +
    sparkle(352, 30, 16),
)

/**
 * The watch is tilted by 10 degrees as a group, and the sparkle stays outside it and upright. The
 * coloured sector goes from straight up to 17.3 right and 10 below the centre, which at radius 20
 * is 120 degrees, a third of the dial.
 */
const stopwatch = svg(
  84,
  84,
  `<defs>${linear('rim', ['#FF6B72', '#E22F4B', '#A81238'])}${linear('face', ['#fff', '#E6E9F4'], down)}${brand('hand')}</defs>` +
    '<g transform="rotate(10 42 44)"><rect x="33" y="2" width="18" height="9" rx="3.5" fill="url(#rim)"/><rect x="38.5" y="9" width="7" height="8" fill="#A81238"/>' +
    '<rect x="62" y="13" width="13" height="9" rx="3" transform="rotate(42 68 17)" fill="url(#rim)"/>' +
    '<circle cx="42" cy="48" r="33" fill="url(#rim)"/><circle cx="42" cy="48" r="25.5" fill="url(#face)"/>' +
    '<path d="M42 48V28a20 20 0 0 1 17.3 30Z" fill="url(#hand)"/>' +
    '<path d="M42 26.5v4M42 65.5v4M20.5 48h4M59.5 48h4" stroke="#8A8FA6" stroke-width="2.5" stroke-linecap="round"/>' +
    '<circle cx="42" cy="48" r="4.5" fill="#2C2E3B"/></g>' +
    sparkle(12, 16, 16),
)

/**
 * These names end in .png or .webp, so the entries carry a scale beside the drawing instead of
 * being bare SVG strings.
 */
export const promoPictures: Pictures = {
  'images/subscription_dorv_ic.png': { svg: premium, scale: 1.68 },
  'images/free_promo_topic_background.webp': { svg: promoBackground, scale: 2 },
  'images/count_down_logo.png': { svg: stopwatch, scale: 1.5 },
  'images/close4.webp': {
    svg: svg(
      28,
      28,
      '<circle cx="14" cy="14" r="13.25" fill="#1B1D2A" fill-opacity=".75" stroke="#fff" stroke-width="1.5"/>' +
        '<path d="M9.5 9.5l9 9M18.5 9.5l-9 9" stroke="#fff" stroke-width="2" stroke-linecap="round"/>',
    ),
    scale: 3,
  },
}
