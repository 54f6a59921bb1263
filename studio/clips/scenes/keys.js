/*
 * Paints three shots of a house with seven doors: a ring of keys, a hooded bride, and a corridor
 * whose last door opens. The export pairs each length with a painter for time `t`. Doors and keys
 * are drawn around a local origin, the foot of a door or the point a key hangs from, and the
 * caller's transforms place them. The corridor is painted from the far end forwards.
 */
import { H, W, c, chance, ease, face, falling, glow, ground, mix, shade } from '../film.js'
import { words } from '../lettering.js'

const numbers = '一二三四五六七'

/** A door of the house, as high as `size` says; `open` lets the red light out. */
function door(x, floor, size, number, open = 0) {
  c.save()
  c.translate(x, floor)
  c.scale(size, size)
  c.fillStyle = '#1c0a0a'
  c.fillRect(-112, -456, 224, 456)
  c.fillStyle = '#ff2a1a'
  c.fillRect(-96, -440, 192, 440)
  // The light goes in before the leaf, so the leaf hides part of the glow; a closed door has none.
  if (open) glow(-60, -220, 420, '#ff2a1a', open * 0.8)
  // The leaf narrows as it opens, from 192 to 86.4, and the shift below keeps its right edge at
  // 96. From there on x is counted from the leaf's left edge, which the panels and the number rely
  // on.
  const width = 192 * (1 - open * 0.55)
  c.translate(96 - width, 0)
  c.fillStyle = '#3a1512'
  c.fillRect(0, -440, width, 440)
  c.strokeStyle = '#6b2a1e'
  c.lineWidth = 6
  c.strokeRect(width * 0.14, -404, width * 0.72, 160)
  c.strokeRect(width * 0.14, -214, width * 0.72, 170)
  c.fillStyle = '#d9a83c'
  c.beginPath()
  c.arc(width * 0.9, -222, 10, 0, 7)
  c.fill()
  words(number, { x: width / 2, y: -324, size: 82, font: "'Shippori Mincho'", fill: '#d9a83c' })
  c.restore()
}

function key(turn, index) {
  c.save()
  // Turns around the caller's origin and not the key's own middle, so the keys spread like a fan.
  c.rotate(turn)
  c.strokeStyle = c.fillStyle = ['#d9a83c', '#b98a2e', '#e8c268'][index % 3]
  c.lineWidth = 15
  c.beginPath()
  c.arc(0, 190, 44, 0, 7)
  c.stroke()
  c.fillRect(-9, 232, 18, 250)
  c.fillRect(0, 430, 52, 17)
  // The remainder gives three bit lengths, 30, 42 and 54, in step with the three colours.
  c.fillRect(0, 398, 30 + 12 * (index % 3), 15)
  c.restore()
}

const petals = (t) =>
  falling(t, { count: 22, speed: 130, sway: 70 }, (x, y, own, i) => {
    c.save()
    c.translate(x, y)
    c.rotate(t * own + i)
    // Squashed after the turn, so each petal keeps its flat shape along its own axis.
    c.scale(1, 0.5)
    c.fillStyle = i % 2 ? '#e01822' : '#8d060c'
    c.beginPath()
    c.arc(0, 0, 13 * own, 0, 7)
    c.fill()
    c.restore()
  })

export default [
  [
    4.6,
    (t) => {
      ground(['#0a0405', '#3a0a0c', '#0a0405'])
      glow(360, 560, 640, '#c4141c', 0.4)
      c.save()
      c.translate(360, 230)
      c.scale(1.18, 1.18)
      c.strokeStyle = '#d9a83c'
      c.lineWidth = 16
      c.beginPath()
      c.arc(0, 60, 92, 0, 7)
      c.stroke()
      // A swing that dies away: at most 0.16 radians, and at 4.6 its reach is down to about a
      // third.
      const swing = Math.sin(t * 2.6) * 0.16 * Math.exp(-t * 0.25)
      for (let k = 0; k < 7; k++) key((k - 3) * 0.2 + swing * (1 + 0.3 * chance(k)), k)
      c.restore()
      petals(t)
    },
  ],
  [
    5,
    (t) => {
      ground(['#140304', '#6b0a10', '#1c0405'])
      glow(360, 400, 560, '#ff2a1a', 0.3)
      face('hooded_bride', t, { y: 0.55, size: 1.2 })
      petals(t + 5)
    },
  ],
  [
    5.4,
    (t) => {
      ground(['#080304', '#220a0a', '#140606'])
      // One walks down the corridor; the last door is ajar.
      const near = mix(1, 1.5, ease(t, 0, 5))
      c.save()
      // Moves there and back around the scale, so the point 560 down the middle stays still while
      // the rest grows past it.
      c.translate(W / 2, 560)
      c.scale(near, near)
      c.translate(-W / 2, -560)
      c.fillStyle = '#2e0d0c'
      c.beginPath()
      c.moveTo(250, 700)
      c.lineTo(470, 700)
      c.lineTo(W + 300, H + 300)
      c.lineTo(-300, H + 300)
      c.fill()
      for (let k = 0; k < 3; k++) {
        const size = [0.56, 0.94, 1.7][k]
        const away = [196, 330, 610][k]
        const floor = 700 + [30, 150, 420][k]
        // Odd numbers hang on the left and even ones on the right: k = 0 gives 五 and 六 at the far
        // end, k = 2 gives 一 and 二 in front.
        door(W / 2 - away, floor, size, numbers[4 - k * 2])
        door(W / 2 + away, floor, size, numbers[5 - k * 2])
      }
      // The only door given an `open` value; the others keep the default of 0.
      door(W / 2, 704, 0.62, '七', ease(t, 2.2, 4.4))
      c.restore()
      shade('#000', ease(t, 4.8, 5.4))
    },
  ],
]
