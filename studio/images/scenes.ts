/*
 * Composes the larger illustrations from shared props, labels and sparkles, and collects them in
 * `scenePictures` under their output paths. Drawings without text are constants; those with words
 * are functions of a locale, which `perLocale` calls for each language. Markup is painted in the
 * order it is joined, so a later part covers an earlier one. `defs` brings the gradients that the
 * props refer to.
 */
import { sign } from './brand'
import { sparkle } from './coins'
import { heart } from './icons'
import { advert, blue, clock, freeLabel, green } from './labels'
import { at, coral, down, linear, page, type Picture, type Pictures, radial, svg } from './picture'
import { clapper, glow, phone, poster, posterWall, propDefs } from './props'
import { type Locale, perLocale, words } from './words'

const defs = (more = '') => `<defs>${propDefs}${more}</defs>`
const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`

/**
 * The question mark's dot is a stroke only 0.01 long, which the round caps of `line` turn into a
 * disc.
 */
const notFound = svg(
  120,
  120,
  defs() +
    glow(60, 66, 118, 104) +
    `<g transform="rotate(-12 40 60)">${at(18, 30, 1.05, poster('ink'))}</g>` +
    `<g transform="rotate(9 76 60)">${at(54, 24, 1.05, poster('rose'))}</g>` +
    '<circle cx="64" cy="66" r="26" fill="#1B1D2A" fill-opacity=".72"/>' +
    '<circle cx="64" cy="66" r="26" fill="none" stroke="url(#p-warm)" stroke-width="7"/>' +
    line('M84 86l17 17', '#F4F5FA', 10) +
    line('M54 62c0-6 4.5-9.5 10-9.5s10 3.5 10 9c0 6.5-8.5 6.5-10 12M64 80.5v.01', '#fff', 5) +
    sparkle(20, 24, 12) +
    sparkle(106, 28, 9, '#FFC98F'),
)

/**
 * The order makes the envelope: back, sheet, then front. The front is notched down to about y =
 * 100, so the sheet, which ends at 114, seems tucked inside.
 */
const news = svg(
  160,
  160,
  defs() +
    glow(80, 88, 156, 130) +
    '<path d="M30 66l50-36 50 36v62a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10Z" fill="#34374B"/>' +
    '<rect x="42" y="40" width="76" height="74" rx="8" fill="#F4F5FA"/>' +
    at(54, 50, 0.9, `<g fill="url(#p-warm)">${sign}</g>`) +
    line('M84 56h22M84 66h14M54 82h52M54 92h38', '#B9BCCB', 5) +
    '<path d="M30 68l43 32a12 12 0 0 0 14 0l43-32v60a10 10 0 0 1-10 10H40a10 10 0 0 1-10-10Z" fill="url(#p-card)"/>' +
    line('M33 134l34-32M127 134l-34-32', '#2C2E3B', 2.5) +
    sparkle(24, 44, 14) +
    sparkle(138, 34, 20, '#FFC98F') +
    sparkle(146, 62, 9),
)

/**
 * The mask fades the phone out towards the bottom, where it would otherwise be cut off hard:
 * placed at y = 4 and 160 tall, it runs to 164 in a picture of 120.
 */
const device = svg(
  120,
  120,
  defs(
    linear(
      'fade',
      [
        [0.6, '#fff'],
        [1, '#fff', 0],
      ],
      down,
    ),
  ) +
    '<mask id="m"><rect width="120" height="120" fill="url(#fade)"/></mask><g mask="url(#m)">' +
    at(
      21,
      4,
      1,
      phone(
        78,
        160,
        `<rect width="70" height="150" fill="url(#p-night)" opacity=".55"/>${posterWall(70.2, 40, 2)}`,
      ),
    ) +
    '</g>',
)

/**
 * The arrow is drawn twice, first as a dark copy moved 5 down, which serves as its shadow.
 */
const forceUpdate = svg(
  200,
  180,
  defs(linear('up', ['#FFC933', '#FF8A3D', coral], down)) +
    glow(100, 94, 196, 160) +
    at(58, 8, 1, phone(84, 164, `<g opacity=".35">${posterWall(75.6, 18, 3)}</g>`)) +
    '<path d="M100 44l34 36c2.5 2.7.6 7-3 7h-13v33a8 8 0 0 1-8 8H90a8 8 0 0 1-8-8V87H69c-3.6 0-5.5-4.3-3-7Z" transform="translate(0 5)" fill="#0E0F18" opacity=".35"/>' +
    '<path d="M97 41.3a4 4 0 0 1 6 0L134 76c2.5 2.7.6 7-3 7h-13v33a8 8 0 0 1-8 8H90a8 8 0 0 1-8-8V83H69c-3.6 0-5.5-4.3-3-7Z" fill="url(#up)"/>' +
    '<rect x="82" y="132" width="36" height="9" rx="4.5" fill="url(#up)" opacity=".8"/><rect x="88" y="147" width="24" height="7" rx="3.5" fill="url(#up)" opacity=".45"/>' +
    sparkle(36, 52, 18) +
    sparkle(164, 40, 24, '#FFC98F') +
    sparkle(172, 118, 12) +
    sparkle(28, 124, 10, '#FFC98F'),
)

/**
 * The wrench lies along the x axis with its jaw about the origin, so a rotation turns it about the
 * jaw and `translate` says where the jaw goes.
 */
const wrench =
  'M-13.9-5.5A15 15 0 0 1 13-7.5H58a7.5 7.5 0 0 1 0 15H13A15 15 0 0 1-13.9 5.5H-3L0 0l-3-5.5Z'

const maintain = svg(
  200,
  180,
  defs(linear('steel', ['#F4F5FA', '#B4B8CA']) + linear('cone', ['#FF8A5A', '#F0562F'])) +
    glow(100, 100, 198, 150) +
    '<ellipse cx="100" cy="160" rx="84" ry="7" fill="#0E0F18" opacity=".45"/>' +
    at(34, 46, 1.32, clapper(17)) +
    at(82, 97, 1.7, `<g fill="#fff" opacity=".16">${sign}</g>`) +
    `<path d="${wrench}" transform="translate(136 106) rotate(42)" fill="#0E0F18" opacity=".4"/>` +
    `<path d="${wrench}" transform="translate(134 102) rotate(42)" fill="url(#steel)"/>` +
    '<path d="M30 108.5c1-3.5 6-3.5 7 0L50 150H17Z" fill="url(#cone)"/><path d="M26.6 121h13.7l3.2 10.5H23.3Z" fill="#fff"/><rect x="9" y="148" width="50" height="10" rx="4" fill="url(#cone)"/>' +
    sparkle(168, 40, 20, '#FFC98F') +
    sparkle(184, 66, 10) +
    sparkle(22, 60, 13),
)

const devices: Record<Locale, [old: string, fresh: string, link: string]> = {
  ja: ['以前のスマホ', '新しいスマホ', 'アカウント連携'],
  en: ['Previous device', 'New device', 'Account Link'],
  ko: ['이전 스마트폰', '새 스마트폰', '계정 연동'],
  zh: ['先前的手機', '新手機', '帳戶綁定'],
}

/**
 * Moving the content by 8.4 and scaling it by 0.7 brings its point 12, 12 to the circle's centre,
 * as suits icons drawn on a 24 unit grid.
 */
const badge = (x: number, y: number, content: string) =>
  `<circle cx="${x}" cy="${y}" r="15" fill="#2C2E3B" stroke="#5A5E78" stroke-width="1.5"/>${at(x - 8.4, y - 8.4, 0.7, content)}`
const liked = `<path fill="${coral}" d="${heart}"/>`
const watched = line('M12 7v5.5l3.5 2M4 6v4h4M4.3 10a8.5 8.5 0 1 1-.5 4', '#fff', 2)

/**
 * The phones are 78 wide and stand at 32 and 233, which puts their middles at 71 and 272, where
 * the captions are centred. Their clip ids differ because both are in one document. Only the old
 * phone passes through the grey filter.
 */
const accountTransfer = (locale: Locale): Picture => {
  const [old, fresh, link] = devices[locale]
  return {
    svg: svg(
      343,
      196,
      defs(
        radial('s', [
          [0, '#FF9137', 0.42],
          [1, '#FF9137', 0],
        ]) +
          '<filter id="grey" color-interpolation-filters="sRGB"><feColorMatrix type="saturate" values=".15"/></filter>',
      ) +
        `<ellipse cx="272" cy="84" rx="70" ry="84" fill="url(#s)"/>` +
        `<g opacity=".75" filter="url(#grey)">${at(32, 12, 1, phone(78, 146, posterWall(70.2, 16, 3), 'old'))}</g>` +
        at(233, 12, 1, phone(78, 146, posterWall(70.2, 16, 3), 'new')) +
        '<path d="M124 92h84" stroke="#5A5E78" stroke-width="3" stroke-linecap="round" stroke-dasharray="1 8"/>' +
        badge(141, 92, watched) +
        badge(177, 92, liked) +
        '<path d="M203 82.5c0-1.8 2-2.8 3.4-1.7l12 9.5c1.1.9 1.1 2.5 0 3.4l-12 9.5c-1.4 1.1-3.4.1-3.4-1.7Z" fill="url(#p-warm)"/>' +
        `<rect x="121.5" y="42" width="100" height="24" rx="12" fill="url(#p-warm)"/>` +
        words(locale, link, 171.5, 58.3, { size: 12, fill: '#fff' }) +
        words(locale, old, 71, 184, { size: 13, fill: '#A9ACBA' }) +
        words(locale, fresh, 272, 184, { size: 13, fill: '#fff' }),
    ),
    scale: 2.5,
  }
}

const episode = (locale: Locale, number: number) =>
  ({ ja: `第${number}話`, en: `Episode ${number}`, ko: `제${number}화`, zh: `第${number}集` })[
    locale
  ]

/**
 * What tells the two kinds of label apart. `lookFor` and `opens` take it first and return a
 * function of the locale, the form that `perLocale` expects.
 */
type Way = { sign: string; colours: string[] }
const byAd: Way = { sign: advert, colours: blue }
const byWaiting: Way = { sign: clock, colours: green }

const panelFrame = '<rect width="286" height="187" rx="12" fill="#1B1D2A"/>'

// An episode list in which the label is found through a lens.
const lookFor =
  (way: Way) =>
  (locale: Locale): Picture => {
    // Rows are 49 high at a step of 55, so they start at 14, 69 and 124, and the last ends at 173
    // within the panel's 187. The index also keeps the clip ids apart.
    const row = (index: number, mood: 'night' | 'dusk' | 'rose') => {
      const y = 14 + index * 55
      // A scale of 1.45 makes the poster 58 × 87; moved up by 14, it shows a band 33 high through
      // the clip. The clip rounds the corners, hence the radius of 0.
      const thumbnail = `<g transform="translate(22 ${y + 8})"><clipPath id="t${index}"><rect width="58" height="33" rx="4"/></clipPath><g clip-path="url(#t${index})">${at(0, -14, 1.45, poster(mood, 0))}</g></g>`
      return (
        `<rect x="14" y="${y}" width="258" height="49" rx="8" fill="#2C2E3B"/>${thumbnail}` +
        words(locale, episode(locale, index + 8), 92, y + 21, {
          size: 11,
          fill: '#fff',
          anchor: 'start',
        }) +
        `<rect x="92" y="${y + 30}" width="${54 - index * 9}" height="5" rx="2.5" fill="#5A5E78"/>` +
        at(232, y + 12, 0.9, freeLabel(locale, way.sign, way.colours))
      )
    }
    // The lens is centred at y = 93.5, the middle of the second row, 69 + 49 / 2. It does not
    // magnify what lies under it: an opaque disc hides the rows, and the label is drawn again on
    // top at 2.25 instead of 0.9.
    return {
      svg: svg(
        286,
        187,
        `${defs()}${panelFrame}${row(0, 'night')}${row(1, 'dusk')}${row(2, 'rose')}` +
          `<circle cx="202" cy="93.5" r="50" fill="${page}" opacity=".55"/>` +
          line('M167 129l-15 17', '#F4F5FA', 11) +
          `<circle cx="202" cy="93.5" r="46" fill="#23263A" stroke="#F4F5FA" stroke-width="6"/>` +
          at(166, 62, 2.25, freeLabel(locale, way.sign, way.colours)) +
          sparkle(160, 44, 14),
      ),
      scale: 2.5,
    }
  }

// The label between a locked and an open episode.
const opens =
  (way: Way) =>
  (locale: Locale): Picture => {
    const lock = (open: boolean) =>
      `<rect x="-13" y="-4" width="26" height="20" rx="5" fill="#fff"/>` +
      line(open ? 'M-7-5v-6a7 7 0 0 1 13.5-2.5' : 'M-7-5v-5a7 7 0 0 1 14 0v5', '#fff', 4)
    // At 1.78 a poster measures 71.2 × 106.8, the size of the veil laid over it in the page's
    // colour. The veil is dense for the locked tile and faint for the open one; `content` comes
    // after it and stays bright.
    const tile = (x: number, mood: 'ink' | 'rose', content: string) =>
      `${at(x, 40, 1.78, poster(mood))}<rect x="${x}" y="40" width="71.2" height="106.8" rx="7" fill="${page}" opacity="${mood === 'ink' ? 0.6 : 0.1}"/>${content}`
    return {
      svg: svg(
        286,
        187,
        defs() +
          panelFrame +
          tile(20, 'ink', at(55.6, 92, 1, lock(false))) +
          tile(
            195,
            'rose',
            `<circle cx="230.6" cy="93" r="19" fill="${page}" opacity=".6"/>${at(218, 81, 1, '<path fill="#fff" d="M7.7 5.7c0-1.4 1.6-2.2 2.7-1.3l8 6c.9.7.9 2 0 2.7l-8 6c-1.1.9-2.7.1-2.7-1.3Z"/>')}`,
          ) +
          at(113, 66, 1.9, freeLabel(locale, way.sign, way.colours)) +
          `<path d="M180 88c0-1 1.2-1.6 2-1l6 5c.6.5.6 1.4 0 1.9l-6 5c-.8.7-2 .1-2-.9Z" fill="#fff"/>` +
          words(locale, episode(locale, 12), 143, 168, { size: 13, fill: '#fff' }),
      ),
      scale: 2,
    }
  }

/**
 * The ending has to fit the value: `render` writes a plain string unchanged, which suits `.svg`,
 * and encodes a scaled drawing as WebP or PNG.
 */
export const scenePictures: Pictures = {
  'images/not_found.png': { svg: notFound, scale: 2.5 },
  'images/news.svg': news,
  'images/device_image.svg': device,
  'images/force_update.webp': { svg: forceUpdate, scale: 2.5 },
  'images/maintain.webp': { svg: maintain, scale: 2.5 },
  ...perLocale('account_inherit', accountTransfer),
  ...perLocale('tips_free_after_ad_a_pattern', lookFor(byAd)),
  ...perLocale('tips_free_after_ad_b_pattern', opens(byAd)),
  ...perLocale('tips_free_after_wait_a_pattern', lookFor(byWaiting)),
  ...perLocale('tips_free_after_wait_b_pattern', opens(byWaiting)),
}
