/*
 * Collects a further set of pictures in `sparePictures`, in the same form of SVG and scale as the
 * scenes. Some are simple shapes drawn here, others place a prop from elsewhere on a canvas, and
 * the progress bars are added by a loop at the end, while the module loads.
 */
import { appTile } from './brand'
import { sparkle } from './coins'
import { gacha, gachaDefs } from './gacha'
import { letters } from './lettering'
import { at, brand, down, linear, type Pictures, radial, svg } from './picture'
import { clapper, glow, propDefs } from './props'

// Pictures that the text tables carry but no screen shows.
const icon = svg(100, 100, appTile(22))

/**
 * Each step adds 60 of the 240 units. The limits matter at both ends: 0 gives a bar of 8 and a
 * knob at 12, while 4 gives a bar of 240 and a knob at 228. With half its stroke the knob reaches
 * 11.5 from its centre, so 12 units keep it inside the picture.
 */
const progress = (used: number) =>
  svg(
    240,
    24,
    `<defs>${brand('p', 'x2="1" y2="0"')}</defs><rect y="8" width="240" height="8" rx="4" fill="#44475A"/>` +
      `<rect y="8" width="${Math.max(used * 60, 8)}" height="8" rx="4" fill="url(#p)"/>` +
      `<circle cx="${Math.min(Math.max(used * 60, 12), 228)}" cy="12" r="9.5" fill="#fff" stroke="url(#p)" stroke-width="4"/>`,
  )

const heart =
  'M50 88c-3 0-5.5-1-8-3C19 67 4 54 4 35 4 20 15 9 29 9c8 0 16 4 21 11C55 13 63 9 71 9c14 0 25 11 25 26 0 19-15 32-38 50-2.5 2-5 3-8 3Z'

const hand =
  'M38 92c-10 0-17-5-22-14L6 60c-2-4-1-8 2-10s7-1 10 2l8 8V16a8 8 0 0 1 16 0v26l30 6c8 2 12 8 11 16l-3 16c-2 8-8 12-16 12Z'

/**
 * The text becomes an outline, so rendering it needs no installed font.
 */
const title = (text: string, y: number) =>
  `<path transform="translate(1.5 ${y})" fill="#C9CCD8" d="${letters(text, { size: 16.5, weight: 900 }).path}"/>`

/**
 * The shoulders close with an arc of the disc's own radius, 50, so they follow its edge.
 */
const sitter =
  '<circle cx="50" cy="50" r="50" fill="#44475A"/><circle cx="50" cy="39" r="17" fill="#A9ACBA"/>' +
  '<path d="M50 61c20 0 33 11 35 24a50 50 0 0 1-70 0c2-13 15-24 35-24Z" fill="#A9ACBA"/>'

/**
 * At a scale of 1.44 the drawings of 100 units come out 144 pixels wide.
 */
export const sparePictures: Pictures = {
  'images/live_activity_app_icon.webp': { svg: icon, scale: 1 },
  'images/daily_bonus_inactive_text_b_pattern.png': {
    svg: svg(54, 32, title('DAILY', 14) + title('BONUS', 28.3)),
    scale: 4,
  },
  'images/dummy_user.png': { svg: svg(100, 100, sitter), scale: 1.44 },
  'images/favorite_radiant_3d.png': {
    svg: svg(
      100,
      100,
      `<defs>${radial(
        'h',
        [
          [0, '#FFB199'],
          [0.5, '#FF5E7A'],
          [1, '#D92A55'],
        ],
        'cx=".35" cy=".25" r=".9"',
      )}</defs>` +
        `<path d="${heart}" fill="url(#h)"/><path d="M15 34c0-8 5-14 13-15" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".8"/>`,
    ),
    scale: 1.44,
  },
  'images/hand_illust.png': {
    svg: svg(
      100,
      100,
      `<defs>${linear('s', ['#FFE3C8', '#FFC79A'], down)}</defs><path d="${hand}" fill="url(#s)" stroke="#8A4B22" stroke-width="3" stroke-linejoin="round"/>`,
    ),
    scale: 1.44,
  },
  'images/help_characters1.png': {
    svg: svg(
      120,
      120,
      `<defs>${gachaDefs}</defs>${at(27, 14, 1, gacha)}${sparkle(20, 30, 14)}${sparkle(104, 24, 18)}`,
    ),
    scale: 2,
  },
  'images/movie_screen_second.png': {
    svg: svg(
      140,
      120,
      `<defs>${propDefs}</defs>${glow(70, 64, 138, 110)}${at(20, 24, 1, clapper(16))}`,
    ),
    scale: 2,
  },
  'images/orange_ripple.png': {
    svg: svg(
      100,
      100,
      '<g fill="none" stroke="#FF9137"><circle cx="50" cy="50" r="20" stroke-width="3"/>' +
        '<circle cx="50" cy="50" r="33" stroke-width="2.5" opacity=".6"/><circle cx="50" cy="50" r="46" stroke-width="2" opacity=".3"/></g>',
    ),
    scale: 1.44,
  },
}
// Both ends count, so this adds five files, from 0 to 4.
for (let used = 0; used <= 4; used++) {
  sparePictures[`images/live_activity_progress_${used}.webp`] = { svg: progress(used), scale: 2 }
}
