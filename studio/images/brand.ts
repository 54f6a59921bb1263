/*
 * Holds the shapes of the brand and makes the icons and logos from them. The sign and the wordmark
 * are bare paths without colour of their own, so each picture wraps them in a group that sets the
 * fill. `appTile` puts the sign on a gradient square, and the coins reuse the sign as their stamp.
 */
import { amber, at, brand, coral, linear, type Pictures, radial, svg } from './picture'

// The sign: a portrait screen and a play mark that together make a D. It fills 18 of 24 units.
export const sign =
  '<rect x="3" y="3" width="4.6" height="18" rx="1.9"/>' +
  '<path d="M9.1 4.7C9.1 3.3 10.5 2.5 11.7 3C16.7 5 19.9 7.6 21 10.7' +
  'C21.3 11.6 21.3 12.4 21 13.3C19.9 16.4 16.7 19 11.7 21C10.5 21.5 9.1 20.7 9.1 19.3Z"/>'

/**
 * Kept apart from the other letters so that it can have its own fill. Both sets are drawn in one
 * field of 160 × 82: this letter ends at 39 and the next begins at 42.5, so neither needs moving.
 */
const letterD =
  '<rect x="2" y="2" width="11.5" height="78" rx="4.5"/>' +
  '<path d="M16.5 8.5C16.5 3.5 21.1.9 25.3 3.4C34 8.8 39 23 39 41' +
  'C39 59 34 73.2 25.3 78.6C21.1 81.1 16.5 78.5 16.5 73.5Z"/>'

const lettersORV =
  '<path d="M59.5 6C59.5 3 57 1.2 54.3 2.5C47 6 42.5 21 42.5 41C42.5 61 47 76 54.3 79.5' +
  'C57 80.8 59.5 79 59.5 76Z"/>' +
  '<path d="M63 6C63 3 65.5 1.2 68.2 2.5C75.5 6 80 21 80 41C80 61 75.5 76 68.2 79.5' +
  'C65.5 80.8 63 79 63 76Z"/>' +
  '<rect x="84" y="2" width="11.5" height="78" rx="4.5"/>' +
  '<path d="M99 7C99 3 102.5 1 106 2.7C113.5 6.3 118 14 118 23.5C118 33 113.5 40.7 106 44.3' +
  'C102.5 46 99 44 99 40Z"/>' +
  '<path d="M99 54C99 49.5 104.3 48 106.2 52L117.8 74C119.4 77.3 117.6 80 114.5 80H107.5' +
  'C105.3 80 103.8 79 103 77L99.6 67.5C99.2 66.5 99 65.5 99 64.4Z"/>' +
  '<path d="M117.8 7C117 4.3 118.8 2 121.6 2H129.5C131.6 2 133.2 3.2 133.7 5.2L144.3 47.5' +
  'C144.7 49 144.7 50.5 144.3 52L138.5 75.8C137 81.5 132.8 81.5 131.4 76Z"/>' +
  '<path d="M148.5 5.2C149 3.2 150.5 2 152.5 2H155.7C158.4 2 160.1 4.3 159.4 6.9L149.6 41.5' +
  'C148.7 44.7 145.5 44.6 144.7 41.5L142.5 32.6C142.2 31.4 142.2 30.3 142.5 29.1Z"/>'

export const wordmark = (first: string, rest: string) =>
  `<g fill="${first}">${letterD}</g><g fill="${rest}">${lettersORV}</g>`

// The tile fills 100 × 100 units; `radius` 0 leaves the cut to the phone.
export function appTile(radius: number, signScale = 3.1) {
  // The middle of the sign is near 12.15 in its own units, so this puts it at the middle of the
  // tile for any scale: 12.3 at 3.1 and 19.6 at 2.5. The dark copy goes first and a little lower,
  // as a shadow.
  const inset = 50 - 12.15 * signScale
  return (
    `<defs>${linear('tile', [coral, '#FF8F3D', amber])}` +
    radial(
      'gleam',
      [
        [0, '#fff', 0.18],
        [1, '#fff', 0],
      ],
      'cx=".2" cy="0" r=".9"',
    ) +
    linear('leaf', ['#fff', '#FFE9D2'], 'x2="0" y2="1"') +
    `</defs><rect width="100" height="100" rx="${radius}" fill="url(#tile)"/>` +
    `<rect width="100" height="100" rx="${radius}" fill="url(#gleam)"/>` +
    at(
      inset + signScale * 0.2,
      inset + signScale * 0.65,
      signScale,
      `<g fill="#8A2B1B" opacity=".28">${sign}</g>`,
    ) +
    at(inset, inset + signScale * 0.15, signScale, `<g fill="url(#leaf)">${sign}</g>`)
  )
}

const icon = svg(100, 100, appTile(22))
/**
 * Phones cut a maskable icon to a shape of their own, so the tile fills the square and the smaller
 * sign leaves room around it.
 */
const wholeTile = (scale: number) => svg(100, 100, appTile(0, scale))

/**
 * Scales fit the drawing to the size wanted: 100 units at 5.12 make 512. In the sign with a
 * gradient, userSpaceOnUse spreads one gradient over bar and play mark together; otherwise it
 * would start anew in each shape.
 */
export const brandPictures: Pictures = {
  'icon.svg': icon,
  'icons/icon-192.png': { svg: icon, scale: 1.92 },
  'icons/icon-512.png': { svg: icon, scale: 5.12 },
  'icons/icon-maskable-512.png': { svg: wholeTile(2.5), scale: 5.12 },
  // Phones show its outline alone, in their status bar.
  'icons/notification.png': { svg: svg(24, 24, `<g fill="#fff">${sign}</g>`), scale: 4 },
  'images/dorv_logo.png': {
    svg: svg(160, 82, `<defs>${brand('d')}</defs>${wordmark('url(#d)', '#fff')}`),
    scale: 3,
  },
  'images/dorv_ic.svg': svg(24, 24, `<g fill="#fff">${sign}</g>`),
  'images/dorv_ic_gradient.svg': svg(
    24,
    24,
    `<defs>${brand('g', 'gradientUnits="userSpaceOnUse" x1="3" y1="3" x2="21" y2="21"')}</defs>` +
      `<g fill="url(#g)">${sign}</g>`,
  ),
  'images/dorv_placeholder.svg': svg(160, 82, `<g opacity=".3">${wordmark('#fff', '#fff')}</g>`),
  'images/dorv.svg': svg(160, 82, wordmark('#fff', '#fff')),
  'images/android_app_icon.png': { svg: icon, scale: 1.44 },
}
