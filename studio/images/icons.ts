/*
 * Builds the icons as complete SVG documents while the module loads and hands them on under their
 * file names. Shapes come from three sources: glyphs read from the installed icon package, paths
 * drawn here, and text turned into outlines by `letters`. Small helpers wrap them in a frame and
 * give them their paint, and the `icons` table puts the results under their names. Ids such as g
 * and m are used again and again, which works because an icon is a document of its own; two of
 * them placed inline in one document would clash.
 */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'

import { sign } from './brand'
import { letters } from './lettering'
import { at, brand, linear, page, type Pictures, svg } from './picture'

/**
 * An ES module has no `require` of its own. This one finds the package's files wherever they are
 * installed, whatever the working directory is.
 */
const require = createRequire(import.meta.url)
const red = '#FF4B4B'
/**
 * Fixes the gradient to the 24 unit grid, so that all parts of an icon share one sweep. Measured
 * by the box of the shape instead, each bar of a tab icon would run through the whole gradient by
 * itself, and a straight upright or level stroke, whose box has no area, would not be painted at
 * all.
 */
const across = 'gradientUnits="userSpaceOnUse" x1="3" y1="3" x2="21" y2="21"'

/**
 * The paint sits on the group and the shapes inherit it, so a shape that brings its own `fill` or
 * `stroke` keeps that one.
 */
function stroked(content: string, colour = '#fff', width = 2) {
  return (
    `<g fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" ` +
    `stroke-linejoin="round">${content}</g>`
  )
}

// The shapes of a glyph of the icon package, without its frame.
function glyph(name: string, kind: 'outline' | 'filled' = 'outline') {
  // A name that the package lacks throws here, and since the icons are built at load, the import
  // of this module fails with it.
  const file = require.resolve(`@tabler/icons/${kind}/${name}.svg`)
  // Takes just self-closed elements of these four kinds. The outer svg tag stays behind, and with
  // it the size, colour and stroke width it sets, which leaves those to the wrapper. A glyph drawn
  // with another element, such as an ellipse, would lose that part without an error.
  const shapes = readFileSync(file, 'utf8').match(/<(path|circle|rect|line)[^>]*\/>/g) ?? []
  // A shape with `stroke="none"` of its own would not take the wrapper's stroke, so it is left
  // out.
  return shapes.filter((shape) => !shape.includes('stroke="none"')).join('')
}

const box = (content: string) => svg(24, 24, content)
/**
 * A colour or width that is left out arrives as undefined, which makes `stroked` use its defaults
 * of white and 2.
 */
const line = (name: string, colour?: string, width?: number) =>
  box(stroked(glyph(name), colour, width))
/**
 * Filled glyphs are areas rather than lines, so they take a fill and no stroke.
 */
const solid = (name: string, fill = '#fff') => box(`<g fill="${fill}">${glyph(name, 'filled')}</g>`)
const shape = (path: string, fill = '#fff') => box(`<path fill="${fill}" d="${path}"/>`)
/**
 * The id in the definition and the one in `url(#g)` have to stay the same.
 */
const gradientLine = (name: string) =>
  box(`<defs>${brand('g', across)}</defs>${stroked(glyph(name), 'url(#g)')}`)

/**
 * Draws a text centred on x with its baseline at y. Outlines need no font where the icon is shown.
 */
function word(
  text: string,
  x: number,
  y: number,
  size: number,
  fill = '#fff',
  weight: 700 | 800 = 800,
) {
  const { path, width } = letters(text, { size, weight })
  // The outline starts at 0, so half its width is taken off: a text 9 wide around 12 starts at
  // 7.5. The plus sign turns the fixed decimals back into a number and so drops trailing zeros,
  // 7.5 rather than 7.50.
  return `<path fill="${fill}" d="${path}" transform="translate(${+(x - width / 2).toFixed(2)} ${y})"/>`
}

// The tab bar's icons follow the sign: a slim bar and a solid shape beside it.
const tabs = {
  recommendation:
    '<rect x="1.5" y="7" width="2.6" height="10" rx="1.3"/><rect x="19.9" y="7" width="2.6" height="10" rx="1.3"/>' +
    '<path fill-rule="evenodd" d="M8.6 3h6.8A2.6 2.6 0 0 1 18 5.6v12.8a2.6 2.6 0 0 1-2.6 2.6H8.6' +
    'A2.6 2.6 0 0 1 6 18.4V5.6A2.6 2.6 0 0 1 8.6 3ZM10.3 9v6c0 .8.8 1.2 1.4.8l4-2.9c.6-.4.6-1.3 0-1.7' +
    'l-4-2.9c-.6-.5-1.4-.1-1.4.7Z"/>',
  tab_library:
    '<rect x="3" y="3" width="3.4" height="18" rx="1.5"/>' +
    '<path d="M10.5 3h8A2.5 2.5 0 0 1 21 5.5v13.7c0 1.5-1.7 2.3-2.8 1.3l-2.9-2.6c-.5-.4-1.2-.4-1.7 0' +
    'l-2.8 2.6c-1.1 1-2.8.2-2.8-1.3V5.5A2.5 2.5 0 0 1 10.5 3Z"/>',
  my_page:
    '<circle cx="12" cy="7.4" r="4.4"/>' +
    '<path d="M12 13.4c4.8 0 8.4 2.5 8.4 5.3 0 1.5-1.2 2.3-2.7 2.3H6.3c-1.5 0-2.7-.8-2.7-2.3 0-2.8 3.6-5.3 8.4-5.3Z"/>',
  tab_footer_ranking:
    '<rect x="2.5" y="11" width="5.4" height="10" rx="1.6"/><rect x="9.3" y="3" width="5.4" height="18" rx="1.6"/>' +
    '<rect x="16.1" y="7.5" width="5.4" height="13.5" rx="1.6"/>',
}
/**
 * The plain and the gradient icon take their shapes from the same entry, so a changed shape
 * changes both and they can't drift apart.
 */
const tab = (name: keyof typeof tabs) => box(`<g fill="#fff">${tabs[name]}</g>`)
const activeTab = (name: keyof typeof tabs) =>
  box(`<defs>${brand('g', across)}</defs><g fill="url(#g)">${tabs[name]}</g>`)

/**
 * Runs from about 6.7 to 19.8 across, with its weight right of the middle of the grid.
 * `icon_play_rounded` uses the same path, enlarged.
 */
const play =
  'M6.7 4.7C6.7 3.3 8.1 2.5 9.3 3C14.3 5 17.9 7.6 19.5 10.7C19.9 11.6 19.9 12.4 19.5 13.3' +
  'C17.9 16.4 14.3 19 9.3 21C8.1 21.5 6.7 20.7 6.7 19.3Z'

/**
 * The matrix turns x into 24 - x, so the arrow's start at 20.5 lands on 3.5. The digit stands
 * outside the mirrored group, or it would be read backwards.
 */
const fiveSeconds = (mirrored: boolean) =>
  box(
    `<g${mirrored ? ' transform="matrix(-1 0 0 1 24 0)"' : ''}>` +
      `${stroked('<path d="M20.5 13A8.5 8.5 0 1 1 12 4.5h1.8M11.3 1.7l2.9 2.8-2.9 2.8"/>', '#fff', 1.8)}</g>` +
      word('5', 11.9, 16.7, 10.5),
  )

/**
 * The path points to the right, and mirroring makes the one that points left.
 */
const seek = (mirrored: boolean) =>
  box(
    `<path fill="#fff"${mirrored ? ' transform="matrix(-1 0 0 1 24 0)"' : ''} ` +
      'd="M2 6.7c0-1.4 1.6-2.2 2.7-1.3l6.5 5.3c.8.7.8 1.9 0 2.6l-6.5 5.3C3.6 19.5 2 18.7 2 17.3Z' +
      'M12.6 6.7c0-1.4 1.6-2.2 2.7-1.3l6.5 5.3c.8.7.8 1.9 0 2.6l-6.5 5.3c-1.1.9-2.7.1-2.7-1.3Z"/>',
  )

/**
 * Longer texts are set smaller to fit the box: '1x' has two characters and gets 16, '1.3x' has
 * four and gets 13.5.
 */
const speed = (text: string) => box(word(text, 12, 16.6, text.length > 2 ? 13.5 : 16))

/**
 * Used in two ways: `subtitles_off` strokes the lines in white, while `subtitles_on` strokes them
 * in black inside a mask, which cuts them out of the white plate.
 */
const captionLines = 'M6 11h5M14 11h4M6 15h3M12 15h6'
const captionFrame = '<rect x="2.5" y="5" width="19" height="14" rx="3"/>'

/**
 * The colour may also be a reference such as `url(#g)`. The caller then has to pass the definition
 * in `defs`, as `ic_player_on` does.
 */
const autoPurchase = (colour: string, defs = '') =>
  box(
    defs +
      stroked(glyph('refresh'), colour) +
      `<path fill="${colour}" d="M10.1 9.4c0-.6.6-.9 1.1-.6l3.7 2.5c.5.3.5 1 0 1.4l-3.7 2.5c-.5.3-1.1 0-1.1-.6Z"/>`,
  )

const tick = 'M7 12.4l3.4 3.4L17 9'
/**
 * The mark comes after the circle, because later elements are painted on top.
 */
const disc = (fill: string, mark: string, width = 2.2) =>
  `<circle cx="12" cy="12" r="10" fill="${fill}"/>${stroked(mark, '#fff', width)}`
/**
 * Here the gradient has no box of its own and runs across the disc. A width that is left out falls
 * through to the 2.2 of `disc`.
 */
const gradientDisc = (mark: string, width?: number) =>
  box(`<defs>${brand('g')}</defs>${disc('url(#g)', mark, width)}`)
const cross = '<path d="M8.5 8.5l7 7M15.5 8.5l-7 7"/>'

/**
 * The open ends of the path get round caps from `stroked`, so the line reaches 1.3 units past its
 * points.
 */
const chevron = (path: string) => box(stroked(`<path d="${path}"/>`, '#fff', 2.6))
// Narrow, because it also stands in a box of 5 × 8.
const arrow = (path: string) => svg(10, 16, stroked(`<path d="${path}"/>`, '#fff', 1.7))

/**
 * A closed outline, so it can be filled for `favorite_on` and stroked for `favorite_off`.
 */
export const heart =
  'M12 20.8c-.5 0-1-.2-1.4-.5C5.4 16.1 2 13 2 8.9 2 5.7 4.4 3.3 7.4 3.3c1.8 0 3.4.8 4.6 2.2' +
  ' 1.2-1.4 2.8-2.2 4.6-2.2 3 0 5.4 2.4 5.4 5.6 0 4.1-3.4 7.2-8.6 11.4-.4.3-.9.5-1.4.5Z'

/**
 * `ranking_down` flips this with a matrix that turns y into 24 - y, which keeps it inside the box.
 */
const up = 'M10.3 6.7c.8-1.2 2.6-1.2 3.4 0l5 7.6c.9 1.4-.1 3.2-1.7 3.2H7c-1.6 0-2.6-1.8-1.7-3.2Z'

/**
 * The first two colours make the crown's gradient from top to bottom, the third is for the number
 * on it. `topRank` relies on this order.
 */
const metals: Record<number, [light: string, dark: string, ink: string]> = {
  1: ['#FFE680', '#F5A300', '#7A4300'],
  2: ['#F4F7FB', '#A4AEBE', '#434C5C'],
  3: ['#FFC79A', '#C26B2E', '#5E2B0B'],
}

const crown =
  'M19 20.5H5c-.6 0-1-.4-1.1-.9L1.7 8.4c-.2-1 .9-1.7 1.7-1.1l4 3L11 4.6c.5-.8 1.5-.8 2 0l3.6 5.7' +
  ' 4-3c.8-.6 1.9.1 1.7 1.1l-2.2 11.2c-.1.5-.5.9-1.1.9Z'

/**
 * Cutting the tuple after two entries keeps the ink out of the gradient: rank 2 runs from #F4F7FB
 * to #A4AEBE and has its digit in #434C5C.
 */
const topRank = (rank: 1 | 2 | 3) =>
  box(
    `<defs>${linear('m', metals[rank]!.slice(0, 2), 'x2="0" y2="1"')}</defs>` +
      `<path fill="url(#m)" d="${crown}"/>` +
      word(String(rank), 11.8, 18.6, 10.5, metals[rank]![2]),
  )

/**
 * The same disc and text size serve one and two digits, since `word` centres by the measured
 * width.
 */
const lowerRank = (rank: number) =>
  box(`<circle cx="12" cy="12" r="10" fill="#5A5D6E"/>${word(String(rank), 11.8, 16.2, 12)}`)

/**
 * Half of the ring's stroke of 1 lies outside the radius, so the radius has to be at least half a
 * unit under half the size: 17.5 in a box of 36 reaches the edge exactly. The content is not
 * centred here. Callers do that, as `sound` does: a 24 unit glyph at 0.8 is 19.2 wide, and (36 -
 * 19.2) / 2 gives its offset of 8.4.
 */
const ringed = (size: number, radius: number, content: string, fill = page, opacity = 0.6) =>
  svg(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${radius}" fill="${fill}" fill-opacity="${opacity}" ` +
      `stroke="#fff" stroke-opacity=".35"/>${content}`,
  )

/**
 * Four stroked arcs of radius 8.3 whose ends overlap a little, so no gap shows between the
 * colours. The blue one comes last and goes on as the bar to the middle.
 */
const googleG =
  `<g fill="none" stroke-width="4"><path stroke="#EA4335" d="M18.2 6.3A8.3 8.3 0 0 0 4.6 8.2"/>` +
  `<path stroke="#FBBC05" d="M4.65 8.1a8.3 8.3 0 0 0 0 7.8"/>` +
  `<path stroke="#34A853" d="M4.6 15.8a8.3 8.3 0 0 0 12.8 2.5"/>` +
  `<path stroke="#4285F4" d="M17.3 18.4A8.3 8.3 0 0 0 20.3 12H12"/></g>`

/**
 * The keys become file names, so renaming one renames its picture. Some names show the same glyph,
 * such as `volume` and `icon_unmute`, but they are separate entries and have to be changed one by
 * one.
 */
const icons: Record<string, string> = {
  recommendation: tab('recommendation'),
  recommendation_gradient: activeTab('recommendation'),
  tab_library: tab('tab_library'),
  tab_library_gradient: activeTab('tab_library'),
  my_page: tab('my_page'),
  my_page_gradient: activeTab('my_page'),
  new_notification: svg(
    12,
    12,
    `<circle cx="6" cy="6" r="6" fill="${red}"/>${word('N', 5.9, 8.9, 8.5)}`,
  ),

  play_arrow: shape(play),
  pause: box(
    '<g fill="#fff"><rect x="5" y="3" width="5" height="18" rx="2"/><rect x="14" y="3" width="5" height="18" rx="2"/></g>',
  ),
  back: seek(true),
  skip: seek(false),
  forward_five_seconds: fiveSeconds(false),
  backward_five_seconds: fiveSeconds(true),
  playback_speed_x1: speed('1x'),
  playback_speed_x1_3: speed('1.3x'),
  playback_speed_x1_5: speed('1.5x'),
  quality_setting: line('badge-hd'),
  subtitles_on: box(
    `<defs><mask id="m"><rect width="24" height="24" fill="#fff"/>${stroked(`<path d="${captionLines}"/>`, '#000')}</mask></defs>` +
      `<rect x="1.5" y="4" width="21" height="16" rx="4" fill="#fff" mask="url(#m)"/>`,
  ),
  subtitles_off: box(stroked(`${captionFrame}<path d="${captionLines}"/>`)),
  subtitles_disable: box(
    `<g opacity=".4">${stroked('<path d="M8.5 5h10a3 3 0 0 1 3 3v8c0 .6-.2 1.1-.5 1.6M17 19H5.5a3 3 0 0 1-3-3V8c0-1.3.8-2.4 2-2.8M6 11h4M15 11h3M6 15h3M3 3l18 18"/>')}</g>`,
  ),
  caption_check: line('check', '#fff', 2.4),
  playlist_play: box(
    stroked('<path d="M3 5.5h16M3 11h9M3 16.5h7"/>') +
      '<path fill="#fff" d="M14.5 11.6c0-.9 1-1.4 1.7-.9l5 3.5c.6.4.6 1.3 0 1.7l-5 3.5c-.7.5-1.7 0-1.7-.9Z"/>',
  ),
  minimize: line('minimize'),
  full_screen: line('maximize'),
  ic_player: autoPurchase('#fff'),
  ic_player_on: autoPurchase('url(#g)', `<defs>${brand('g', across)}</defs>`),

  icon_mute: line('volume-off'),
  icon_unmute: line('volume'),
  sound: ringed(36, 17.5, at(8.4, 8.4, 0.8, stroked(glyph('volume')))),

  ranking_up: shape(up, '#FF6B5E'),
  ranking_down: box(`<path fill="#5AA9FF" transform="matrix(1 0 0 -1 0 24)" d="${up}"/>`),
  ranking_stay: box(
    '<rect x="5" y="10.3" width="14" height="3.4" rx="1.7" fill="#fff" fill-opacity=".7"/>',
  ),
  ranking_stay_40: box(
    '<rect x="5" y="10.3" width="14" height="3.4" rx="1.7" fill="#fff" fill-opacity=".4"/>',
  ),
  no_1: topRank(1),
  no_2: topRank(2),
  no_3: topRank(3),
  icon_rank_red: shape(crown, red),

  icon_complete: svg(
    60,
    60,
    `<defs>${brand('g')}</defs><circle cx="30" cy="30" r="30" fill="url(#g)" opacity=".18"/>` +
      `<circle cx="30" cy="30" r="23" fill="url(#g)"/>${stroked('<path d="M20 30.8l7 7L40.5 23.5"/>', '#fff', 4.5)}`,
  ),
  close2: ringed(40, 19, stroked('<path d="M14 14l12 12M26 14L14 26"/>', '#fff', 2.2)),
  success: gradientDisc(`<path d="${tick}"/>`),
  failed: box(disc(red, cross)),
  error_circle_ic: svg(
    40,
    40,
    `<circle cx="20" cy="20" r="20" fill="${red}" opacity=".18"/><circle cx="20" cy="20" r="15.5" fill="${red}"/>` +
      stroked('<path d="M20 12.5v8.5M20 27v.01"/>', '#fff', 3.2),
  ),
  subscription_discount: solid('rosette-discount'),
  over: chevron('M4.5 15.5L12 8l7.5 7.5'),
  under: chevron('M4.5 8.5L12 16l7.5-7.5'),

  favorite_on: box(
    `<defs>${linear('g', ['#FF5E7A', '#FF8A4C'], across)}</defs><path fill="url(#g)" d="${heart}"/>`,
  ),
  favorite_off: box(stroked(`<path d="${heart}"/>`, '#fff', 1.9)),
  share: line('share-2', '#fff', 2.1),
  free_promo_note: box(
    `<defs>${brand('g')}</defs><g transform="rotate(-12 12 12)"><path fill="url(#g)" fill-rule="evenodd" ` +
      'd="M3.5 5h17A2.5 2.5 0 0 1 23 7.5v1.7a2.9 2.9 0 0 0 0 5.6v1.7a2.5 2.5 0 0 1-2.5 2.5h-17A2.5 2.5 0 0 1 1 16.5' +
      'v-1.7a2.9 2.9 0 0 0 0-5.6V7.5A2.5 2.5 0 0 1 3.5 5Zm8.5 2.7-1.3 2.8-3 .4 2.2 2.1-.5 3 2.6-1.5 2.6 1.5-.5-3 2.2-2.1-3-.4Z"/></g>',
  ),
  check_on: gradientDisc(`<path d="${tick}"/>`),
  check_off: box(
    '<circle cx="12" cy="12" r="9.2" fill="#1B1D2A" fill-opacity=".45" stroke="#fff" stroke-width="1.6"/>',
  ),
  check_complete: gradientDisc(`<path d="${tick}"/>`, 3),
  clear2: line('x'),

  free_promo_label: svg(
    28,
    16,
    `<defs>${brand('g', 'x2="1" y2="0"')}</defs><rect width="28" height="16" rx="4" fill="url(#g)"/>${word('FREE', 13.8, 12, 12.5)}`,
  ),
  check: box(stroked('<path d="M3.5 12.8l5.7 5.7L20.5 6.5"/>', '#fff', 3.6)),
  icon_play_border_2: box(
    stroked('<circle cx="12" cy="12" r="9"/>', '#fff', 2) +
      '<path fill="#fff" d="M9.8 8.8c0-.8.9-1.3 1.6-.9l5 3.2c.7.4.7 1.4 0 1.8l-5 3.2c-.7.4-1.6-.1-1.6-.9Z"/>',
  ),
  icon_play_rounded: ringed(
    60,
    29,
    at(15.6, 15.6, 1.2, `<path fill="#fff" d="${play}"/>`),
    page,
    0.55,
  ),
  search: line('search', '#fff', 2.2),

  apple: solid('brand-apple'),
  google: box(googleG),
  edit: box(
    `<defs>${brand('g')}</defs><circle cx="12" cy="12" r="12" fill="url(#g)"/>${at(5, 5, 0.58, stroked(glyph('pencil'), '#fff', 2.6))}`,
  ),

  history: gradientLine('receipt'),
  icon_announce: gradientLine('bell'),
  right: arrow('M2.5 2.8L7.7 8l-5.2 5.2'),
  capture_off: line('camera-off'),
  warning: line('info-circle', '#fff', 1.9),
  close: line('x'),

  clear: solid('circle-x'),
  close3: line('x', page),
  count_down_bubble: svg(
    64,
    28,
    `<path fill="#fff" d="M12 0h40a12 12 0 0 1 0 24H36l-4 4-4-4H12a12 12 0 0 1 0-24Z"/>`,
  ),
  delete: line('trash'),
  dots: line('dots'),
  expansion: line('arrows-maximize'),
  hand: line('hand-finger'),
  hourglass: line('hourglass'),
  icon_views: line('eye'),
  left: arrow('M7.5 2.8L2.3 8l5.2 5.2'),
  light: line('bulb'),
  line: line('brand-line'),
  money_bag: gradientLine('moneybag'),
  more: line('dots-vertical'),
  mute: line('volume-off'),
  no_coin: box(
    stroked('<path d="M8 4.1a9 9 0 0 1 11.9 11.9M17.8 18.9A9 9 0 0 1 5.1 6.2M3 3l18 18"/>') +
      at(6.6, 6.6, 0.45, `<g fill="#fff">${sign}</g>`),
  ),
  no_ticket: line('ticket-off'),
  notification_active: line('bell-ringing'),
  notification_inactive: line('bell-off'),
  play_circle: line('player-play'),
  play_faster: line('player-track-next'),
  polygon: svg(12, 8, '<path fill="#fff" d="M0 0h12L7.2 7.2a1.5 1.5 0 0 1-2.4 0Z"/>'),
  question: line('help-circle'),
  replay: line('reload'),
  settings: line('settings'),
  tab_footer_drama: line('movie'),
  tab_footer_playlist: line('playlist'),
  tab_footer_ranking: tab('tab_footer_ranking'),
  tab_footer_ranking_gradient: activeTab('tab_footer_ranking'),
  trim: line('scissors'),
  twitter: solid('brand-twitter'),
  video_quality: line('badge-hd'),
  volume: line('volume'),
}
// Adds no_4 to no_10 beside the three crowns above. This has to run before the table is copied
// into `iconPictures`, or these ranks would be missing from it.
for (let rank = 4; rank <= 10; rank++) icons[`no_${rank}`] = lowerRank(rank)

/**
 * The values stay bare strings, without a scale, because the names end in .svg: `no_4` becomes
 * images/no_4.svg.
 */
export const iconPictures: Pictures = Object.fromEntries(
  Object.entries(icons).map(([name, content]) => [`images/${name}.svg`, content]),
)
