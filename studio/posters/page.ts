/*
 * Wraps finished layers in a complete HTML page with fonts, base styles and the script that paints
 * the effects. The paths and the script are built once, when the module loads. In the browser the
 * script waits for the fonts, gives each canvas its laid-out size and paints it with a seed from
 * its position. The mark on the body comes last, so if one effect throws, it is never set.
 */
import { fileURLToPath } from 'node:url'

import { lively } from './parts'

/**
 * Ends in a slash, so names such as effects.js are appended directly. It is absolute, so the page
 * works from wherever it is saved.
 */
const here = fileURLToPath(new URL('.', import.meta.url))
/**
 * Leads from studio/posters up to studio/node_modules.
 */
const fonts = `${here}../node_modules/@fontsource`
/**
 * Each entry is a package and a stylesheet: kiwi-maru/500 loads 500.css, that weight alone. A
 * design with a new font or weight needs its entry here.
 */
const faces = [
  'abril-fatface/index', 'amatic-sc/700', 'anton/index', 'barlow-condensed/500',
  'barlow-condensed/800', 'bebas-neue/index', 'berkshire-swash/index', 'big-shoulders-display/900',
  'bodoni-moda/700', 'bowlby-one/index', 'bungee/index', 'carter-one/index', 'chewy/index',
  'cinzel-decorative/900', 'cinzel/700', 'cormorant-garamond/500-italic',
  'covered-by-your-grace/index', 'dela-gothic-one/index', 'dotgothic16/index',
  'east-sea-dokdo/index', 'elsie-swash-caps/900', 'federo/index', 'fredoka/700', 'gloock/index',
  'gochi-hand/index', 'griffy/index', 'im-fell-double-pica/index', 'im-fell-english-sc/index',
  'kaisei-opti/700', 'kaushan-script/index', 'kiwi-maru/500', 'knewave/index', 'lilita-one/index',
  'limelight/index', 'love-ya-like-a-sister/index', 'luckiest-guy/index', 'marcellus/index',
  'mochiy-pop-one/index', 'nothing-you-could-do/index', 'oswald/500', 'pirata-one/index',
  'racing-sans-one/index', 'rubik-glitch/index', 'shippori-mincho/800', 'special-elite/index',
  'titan-one/index', 'unbounded/400', 'yeseva-one/index', 'yomogi/index', 'young-serif/index',
  'yuji-boku/index', 'yusei-magic/index', 'zen-kurenaido/index', 'zen-maru-gothic/900',
  'zen-old-mincho/900',
] // prettier-ignore

const noise = `url("data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"><filter id="n"><feTurbulence type="fractalNoise" baseFrequency=".9" numOctaves="2"/><feColorMatrix values="0 0 0 0 .5 0 0 0 0 .5 0 0 0 0 .5 0 0 0 1.4 -.3"/></filter><rect width="300" height="300" filter="url(#n)"/></svg>',
)}")`

/** Paints each <canvas data-effect="NAME" data-options="{...}">. */
const script = `import { paint } from 'file://${here}effects.js'
await document.fonts.ready
for (const [index, canvas] of document.querySelectorAll('canvas[data-effect]').entries()) {
  canvas.width = canvas.clientWidth
  canvas.height = canvas.clientHeight
  const { effect, options = '{}' } = canvas.dataset
  paint(canvas, effect, { seed: index + 1, ...JSON.parse(options) })
}
document.body.dataset.painted = 'yes'`

/** A page that shows the layers and says on `body` when they are painted. */
export function page(layers: string, width: number, height: number): string {
  // The outline copies are absolute and take no room; only the top copy, set back to relative,
  // gives a title its size. The layers go in unescaped, so they must already be valid HTML.
  return `<!doctype html><meta charset="utf-8">
${faces.map((face) => `<link rel="stylesheet" href="file://${fonts}/${face}.css">`).join('\n')}
<style>
  * { margin: 0; box-sizing: border-box }
  body { width: ${width}px; height: ${height}px; overflow: hidden; position: relative }
  .layer, img { position: absolute; inset: 0; width: 100%; height: 100% }
  img { filter: ${lively} }
  .grain { background: ${noise}; mix-blend-mode: overlay }
  .title { position: absolute; white-space: nowrap; line-height: 1.12 }
  .title .copy { position: absolute; inset: 0; padding: inherit; paint-order: stroke; stroke-linejoin: round }
  .title .top { position: relative; padding: 0 }
  .title small { font-size: .7em }
</style>
<body>${layers}<script type="module">${script}</script>`
}
