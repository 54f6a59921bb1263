/*
 * Paints four shots about things kept in glass bottles on the shared canvas `c`. The default
 * export lists pairs of a length and a function that paints the frame at time `t`, counted in the
 * same unit as the length. Each frame is worked out from `t` and fixed seeds, with no state kept
 * here in between, and what is painted later covers what came before.
 */
import { H, W, bokeh, c, chance, ease, face, glow, ground, mix, rain, shade } from '../film.js'
import { words } from '../lettering.js'

const dots = "'DotGothic16'"
const colours = ['#5ff5e6', '#ff4fa0', '#ffb13b', '#8f7bff']

/** Something kept in a glass; `full` is how much of it is left. */
function bottle(x, y, size, colour, full, tag) {
  c.save()
  c.translate(x, y)
  c.scale(size, size)
  glow(0, -60, 130, colour, 0.5 * full)
  c.fillStyle = 'rgba(190,225,255,.14)'
  c.strokeStyle = 'rgba(210,235,255,.5)'
  c.lineWidth = 3
  c.beginPath()
  c.roundRect(-38, -126, 76, 126, 14)
  c.fill()
  c.stroke()
  c.fillStyle = colour
  c.globalAlpha = 0.9
  c.beginPath()
  // The level is measured up from 8 above the base: at `full` 0.5 the liquid is 50 high and its
  // top sits at -58.
  c.roundRect(-31, -8 - 100 * full, 62, 100 * full, 9)
  c.fill()
  c.globalAlpha = 1
  c.fillStyle = '#6b4630'
  c.fillRect(-22, -150, 44, 26)
  if (tag) {
    c.fillStyle = '#f2ead6'
    c.fillRect(-27, -70, 54, 46)
    words(tag, { x: 0, y: -46, size: 36, font: dots, fill: '#1c1030' })
  }
  c.restore()
}

const town = (t) => {
  ground(['#08041a', '#241050', '#06303a'])
  bokeh(t, { colours: ['#ff2d8a', '#1fd4ff', '#ffb13b'], top: 0.05, bottom: 0.62, count: 26 })
}

function sign(text, y, t, colour = '#ff4fa0', size = 110) {
  // Flooring holds one draw for a twelfth of a unit, so the tube flickers in steps: t = 1.0 and t
  // = 1.05 both give 12.
  const isLit = !(chance(Math.floor(t * 12)) < 0.1)
  c.save()
  c.shadowColor = colour
  c.shadowBlur = isLit ? 46 : 0
  words(text, { y, size, font: dots, fill: isLit ? '#fff' : '#6a4a70', outlines: [[2, colour]] })
  c.restore()
}

export default [
  [
    4.6,
    (t) => {
      ground(['#0a0520', '#1a0c3c', '#0a0520'])
      sign('質 記憶', 200, t)
      const slide = t * 14
      for (let row = 0; row < 4; row++) {
        const y = 500 + row * 215
        c.fillStyle = '#3a2250'
        c.fillRect(0, y, W, 14)
        for (let k = 0; k < 8; k++) {
          // Rows are 9 apart and k stops at 7, so no two bottles share a seed; t is left out, or
          // the colours would change while the shelves slide.
          const seed = row * 9 + k
          const own = row === 1 && k === 3
          bottle(
            -40 + k * 118 - slide * (row % 2 ? 1 : -1) * 0.6,
            y,
            1 + 0.1 * chance(seed),
            own ? '#ffffff' : colours[seed % 4],
            own ? 0.9 + 0.08 * Math.sin(t * 5) : 0.25 + 0.6 * chance(seed * 3),
            own ? '零' : '',
          )
        }
      }
      shade('#05020f', 0.4 * (1 - ease(t, 0, 0.8)))
    },
  ],
  [
    5.2,
    (t) => {
      town(t)
      face('pawnbroker', t, { y: 0.58, size: 1.2, speaks: [[0.5, 4.3]] })
      rain(t, 0.2, 40)
    },
  ],
  [
    3.6,
    (t) => {
      ground(['#04101c', '#062b36', '#04101c'])
      words('初恋', { y: 330, size: 150, font: dots, fill: '#5ff5e6' })
      const price = Math.floor(mix(0, 80_000, ease(t, 0.5, 2)))
      words(`¥${price.toLocaleString('en')}`, {
        y: 540,
        size: 150,
        font: "'Bebas Neue'",
        fill: '#fff',
      })
      // Drains from 1 to 0.08 while the price climbs. Both start at 0.5, but the price is done at
      // 2 and the bottle at 2.6.
      bottle(360, 1010, 2.4, '#ff4fa0', 1 - 0.92 * ease(t, 0.5, 2.6))
      c.fillStyle = 'rgba(0,0,0,.22)'
      for (let y = 0; y < H; y += 8) c.fillRect(0, y, W, 3)
    },
  ],
  [
    3.6,
    (t) => {
      town(t + 9)
      face('pawnbroker', t + 0.4, { y: 0.72, size: 1.75, speaks: [[1, 2.4]] })
      shade('#05020f', ease(t, 3, 3.6))
    },
  ],
]
