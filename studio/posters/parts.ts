/** The pieces of a poster, as HTML. A poster is 600 × 850, a banner 1120 × 630. */

export interface Letters {
  /** Each line by itself; the small kana between words are set smaller. */
  lines: string[]
  font: string
  weight?: number
  /** A CSS colour or gradient. */
  fill: string
  /** Outlines from the inside out. */
  strokes?: [width: number, colour: string][]
  shadow?: string
  spacing?: string
  /** What the logo changes: it is small, and stands on moving pictures, where dark lettering is lost. */
  logo?: Partial<Letters>
}

/** Stands for the folder of the rendered figures until the page is written. */
export const FIGURES = '@figures'

export const fill = (css: string) => `<div class="layer" style="background:${css}"></div>`

export const box = (css: string, inside = '') =>
  `<div style="position:absolute;${css}">${inside}</div>`

/** A rendered figure, by default as large as the poster. */
export const art = (name: string, css = '') =>
  `<img src="file://${FIGURES}/${name}.png" style="${css}">`

/** Layers seen only within the outline of a figure. */
export const within = (name: string, place: string, inside: string) =>
  `<div class="layer" style="-webkit-mask:url(file://${FIGURES}/${name}.png) no-repeat;${place}">${inside}</div>`

export const effect = (name: string, options: object = {}, css = '') =>
  `<canvas class="layer" data-effect="${name}" data-options='${JSON.stringify(options)}' style="${css}"></canvas>`

export const words = (text: string, css: string) =>
  `<div style="position:absolute;white-space:nowrap;${css}">${text}</div>`

/** A wash that makes room for lettering. */
export const fade = (colour: string, from = 50, to = 88, angle = 180) =>
  fill(`linear-gradient(${angle}deg, transparent ${from}%, ${colour} ${to}%)`)

export const grain = (opacity = 0.14) =>
  `<div class="layer grain" style="opacity:${opacity}"></div>`

const particles = /([のはをにがへとでも、](?![ぁ-ん]))/g

/** The title as on a real poster: outlines below, the fill on top. */
export function title(letters: Letters, css: string): string {
  const rows = letters.lines
    .map(
      (line) =>
        `<div>${line.includes('<') ? line : line.replace(particles, '<small>$1</small>')}</div>`,
    )
    .join('')
  const outlines = (letters.strokes ?? [])
    .toReversed()
    .map(
      ([width, colour], index) =>
        `<div class="copy" style="color:${colour};-webkit-text-stroke:${width * 2}px ${colour};` +
        `${index === 0 && letters.shadow ? `filter:drop-shadow(${letters.shadow})` : ''}">${rows}</div>`,
    )
    .join('')
  const gradient = letters.fill.includes('gradient')
  const paint = gradient
    ? `background:${letters.fill};-webkit-background-clip:text;color:transparent`
    : `color:${letters.fill}`
  const glow = !letters.strokes && letters.shadow ? `filter:drop-shadow(${letters.shadow})` : ''
  return (
    `<div class="title" style="font-family:${letters.font};font-weight:${letters.weight ?? 400};` +
    `letter-spacing:${letters.spacing ?? '0'};${css}">${outlines}` +
    `<div class="copy top" style="${paint};${glow}">${rows}</div></div>`
  )
}

export const upright = 'writing-mode:vertical-rl;'

/** An SVG filter that maps dark to light onto colours; use it as `filter:url(#ID)`. */
export function tones(id: string, ...colours: string[]): string {
  const channel = (at: number) =>
    colours
      .map((colour) => (parseInt(colour.slice(1 + at * 2, 3 + at * 2), 16) / 255).toFixed(3))
      .join(' ')
  return (
    `<svg width="0" height="0" style="position:absolute"><filter id="${id}" color-interpolation-filters="sRGB">` +
    '<feColorMatrix values=".35 .5 .15 0 0 .35 .5 .15 0 0 .35 .5 .15 0 0 0 0 0 1 0"/><feComponentTransfer>' +
    ['R', 'G', 'B']
      .map((name, at) => `<feFunc${name} type="table" tableValues="${channel(at)}"/>`)
      .join('') +
    '</feComponentTransfer></filter></svg>'
  )
}

/** Rendered colours are a little pale; so pictures are set with these. */
export const lively = 'saturate(1.28) contrast(1.06) brightness(1.07)'

/** A figure cut out with a white edge, as a filter. */
export const sticker = (width = 7, colour = '#fff') =>
  [
    lively,
    ...[
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ].map(([x = 0, y = 0]) => `drop-shadow(${x * width}px ${y * width}px 0 ${colour})`),
  ].join(' ')
