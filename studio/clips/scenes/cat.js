/*
 * Paints four shots in which a will is unrolled, a cat appears as a framed portrait, heirs bow
 * before it and its face fills the picture. The export pairs each length with a painter for time
 * `t`. The first three painters begin with the same wallpaper and lay their own things over it, so
 * the order of calls decides what stands in front. Clips are set between `save` and `restore`,
 * because a canvas clip can't be widened again in any other way.
 */
import { H, W, c, ease, face, glow, ground, mix, painted, shade } from '../film.js'
import { pop, words } from '../lettering.js'

const serif = "'Shippori Mincho'"
const gold = '#f0c65c'

function salon() {
  ground(['#7d1530', '#4a0718', '#22030b'])
  c.save()
  c.strokeStyle = '#8f1c3a'
  c.lineWidth = 3
  for (let row = 0; row < 11; row++)
    for (let column = 0; column < 7; column++) {
      // Odd rows move by 60, half the spacing of 120, so the shapes interlock like bricks.
      const x = column * 120 + (row % 2) * 60
      const y = row * 124
      c.beginPath()
      c.moveTo(x, y - 52)
      c.bezierCurveTo(x + 46, y - 20, x + 34, y + 26, x, y + 52)
      c.bezierCurveTo(x - 34, y + 26, x - 46, y - 20, x, y - 52)
      c.stroke()
    }
  c.restore()
}

function frame(x, y, width, height) {
  // The rectangles are solid and go from the largest to the smallest, which leaves bands of 6, 14,
  // 6 and 8. The last one also covers the opening, so the picture has to be painted afterwards.
  for (const [grow, colour] of [
    [34, '#7c5410'],
    [28, '#d9a83c'],
    [14, '#f8e0a0'],
    [8, '#a8741d'],
  ]) {
    c.fillStyle = colour
    c.fillRect(x - grow, y - grow, width + grow * 2, height + grow * 2)
  }
}

/** One of the heirs who weren't; `bow` goes from 0 to 1. */
function relative(x, size, bow, colour) {
  c.save()
  c.translate(x, H + 40)
  c.scale(size, size)
  c.fillStyle = colour
  c.beginPath()
  c.ellipse(0, 20, 150, 230 - bow * 60, 0, 0, 7)
  c.fill()
  c.beginPath()
  // The head sinks from -262 to -150 and flattens from 84 to 62 as the body shrinks, which reads
  // as a bow seen from the front. The end angle 7 is more than a full turn, so the ellipse closes.
  c.ellipse(0, mix(-262, -150, bow), 66, mix(84, 62, bow), 0, 0, 7)
  c.fill()
  c.restore()
}

export default [
  [
    5,
    (t) => {
      salon()
      const open = ease(t, 0.2, 1.6)
      const height = 820 * open
      c.save()
      c.beginPath()
      // Only the clip grows; the sheet and its text are painted at full size each time, so the
      // writing is uncovered from the top and not stretched.
      c.rect(110, 200, 500, height)
      c.clip()
      c.fillStyle = '#f3e6c6'
      c.fillRect(110, 200, 500, 820)
      painted('paper', { strength: 20 }, { x: 110, y: 200, width: 500, height: 820 })
      words('遺言書', { y: 320, size: 92, font: serif, fill: '#2b1712' })
      words('遺産 三十億円は', { y: 520, size: 50, font: serif, fill: '#2b1712' })
      words('すべて', { y: 610, size: 50, font: serif, fill: '#2b1712' })
      c.restore()
      // The rods reach from 84 to 636, wider than the sheet, and so come after the `restore` that
      // lifts the clip. The lower one follows the edge: halfway open it lies at 610.
      for (const y of [200, 200 + height]) {
        c.fillStyle = '#a8741d'
        c.fillRect(84, y - 14, 552, 28)
        c.fillStyle = gold
        c.fillRect(84, y - 10, 552, 8)
      }
      // A paw for a seal.
      const size = pop(t, 3.2, 0.3)
      if (size > 0.01) {
        c.save()
        c.translate(360, 830)
        c.rotate(-0.16)
        c.scale(size, size)
        c.fillStyle = '#b3122e'
        c.beginPath()
        c.ellipse(0, 34, 62, 50, 0, 0, 7)
        for (const [x, y] of [
          [-74, -22],
          [-28, -62],
          [28, -62],
          [74, -22],
        ]) {
          // Starts a new subpath for each toe; without it a line from the previous pad would be
          // filled in too.
          c.moveTo(x + 24, y)
          c.ellipse(x, y, 24, 31, x / 200, 0, 7)
        }
        c.fill()
        c.restore()
      }
    },
  ],
  [
    4,
    (t) => {
      salon()
      glow(360, 520, 640, '#ffb84a', 0.5)
      frame(104, 180, 512, 830)
      c.save()
      c.beginPath()
      c.rect(104, 180, 512, 830)
      c.clip()
      ground(['#b3203e', '#5b0a1e'])
      glow(360, 480, 420, '#ff8a5a', 0.5)
      face('cat', t + 1, { y: 0.52, size: 0.86, filter: 'none' })
      c.restore()
      shade('#000', 1 - ease(t, 0, 0.35))
    },
  ],
  [
    3.5,
    (t) => {
      salon()
      glow(360, 420, 620, '#ffb84a', 0.5)
      face('cat', t, { y: 0.42, size: 0.72, filter: 'none' })
      c.fillStyle = '#a70f2b'
      c.beginPath()
      c.roundRect(120, 880, 480, 96, 48)
      c.fill()
      c.fillStyle = gold
      c.fillRect(150, 968, 420, 10)
      c.fillStyle = '#5b0a1e'
      c.fillRect(180, 978, 360, H)
      // The bows start at 0.9, 1 and 1.2, and the middle heir is painted last to stand in front of
      // the others.
      const bow = ease(t, 0.9, 1.3)
      relative(140, 1, bow, '#14040b')
      relative(590, 0.95, ease(t, 1, 1.4), '#14040b')
      relative(360, 1.08, ease(t, 1.2, 1.6), '#090206')
      // The marks vanish at 0.95, just after the first bow has begun.
      const size = t < 0.95 ? pop(t, 0.2, 0.3) : 0
      if (size > 0.01)
        for (const x of [140, 360, 590])
          words('!?', { x, y: x === 360 ? 830 : 900, size: 100, fill: '#ffe14a', scale: size })
    },
  ],
  [
    3.5,
    (t) => {
      ground(['#b3203e', '#3d0614'])
      face('cat', t + 0.8, { y: 0.62 - t * 0.002, size: 1.75, filter: 'none' })
      shade('#000', ease(t, 2.9, 3.5))
      c.strokeStyle = gold
      c.lineWidth = 8
      // Comes after the shade, so the gold border stays bright while the face goes dark.
      c.strokeRect(26, 26, W - 52, H - 52)
    },
  ],
]
