/*
 * Draws a staircase at night on which steps are counted. Twelve numbers appear over empty stairs,
 * the picture goes black, and then the stairs return with a thirteenth in red. Both views go
 * through the same darkened painter, and the second begins at the zoom of 1.44 where the first one
 * ended.
 */
import { H, W, c, chance, ease, figure, mix, painted, shade } from '../film.js'
import { words } from '../lettering.js'

const numbers = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二']

/** The lamp upstairs fails now and then. */
const lamp = (t) => (chance(Math.floor(t * 11)) < 0.12 ? 0.55 : 1)

/** Below `foot`, as a share of the picture's height, the light doesn't reach. */
function house(name, t, near, foot = 2) {
  c.fillStyle = '#020303'
  c.fillRect(0, 0, W, H)
  figure(name, { y: 0.5, size: near, filter: `brightness(${1.5 * lamp(t)}) contrast(1.1)` })
  const dark = c.createRadialGradient(W / 2, 560, 160, W / 2, 640, 800)
  dark.addColorStop(0, 'rgba(0,0,0,0)')
  dark.addColorStop(1, 'rgba(0,0,0,.92)')
  c.fillStyle = dark
  c.fillRect(0, 0, W, H)
  const depth = c.createLinearGradient(0, 0, 0, H)
  // Carries `foot` from the picture to the screen, as the zoom spreads from the middle: 0.655 at
  // 1.44 gives about 0.72. The default 2 lands below the screen, and the stops are capped at 1
  // because the canvas throws on more.
  const edge = 0.5 + (foot - 0.5) * near
  depth.addColorStop(0, '#000')
  depth.addColorStop(0.12, '#000')
  depth.addColorStop(0.24, 'rgba(0,0,0,0)')
  depth.addColorStop(Math.min(1, edge - 0.1), 'rgba(0,0,0,0)')
  depth.addColorStop(Math.min(1, edge), foot < 1 ? '#000' : 'rgba(0,0,0,0)')
  c.fillStyle = depth
  c.fillRect(0, 0, W, H)
}

export default [
  [
    7.8,
    (t) => {
      house('empty_stairs', t, mix(1.3, 1.44, t / 7.8))
      // One number each 0.56 s from 0.6 s on: at 2 s the quotient is 2.5, so 三 is half faded.
      // After 十二, at 7.32 s, nothing more is counted.
      const step = Math.floor((t - 0.6) / 0.56)
      if (step < 0 || step > 11) return
      const within = (t - 0.6) / 0.56 - step
      c.globalAlpha = 1 - within * 0.7
      words(numbers[step], { y: 400, size: 150, font: "'Shippori Mincho'", fill: '#dfe8e0' })
      c.globalAlpha = 1
    },
  ],
  [
    1.4,
    () => {
      c.fillStyle = '#000'
      c.fillRect(0, 0, W, H)
    },
  ],
  [
    4.8,
    (t) => {
      house('stairs', t + 3, mix(1.44, 2.3, ease(t, 1.4, 4.6) ** 2), 0.655)
      c.globalAlpha = ease(t, 0.5, 0.9) * (1 - ease(t, 2.2, 2.8))
      words('十三', { y: 400, size: 170, font: "'Shippori Mincho'", fill: '#d4141a' })
      c.globalAlpha = 1
      painted('scratches', { count: 26 }, { alpha: 0.5 })
      shade('#000', t > 4.4 ? 1 : 0)
    },
  ],
]
