/*
 * Paints four shots about a noodle shop: the front at night, a steaming bowl, the cook, and a loan
 * form that gets stamped as refused. The export pairs each length with a painter for time `t`.
 * Layers go from back to front, so steam, counter, curtain and lanterns depend on the order of the
 * calls. The later steam gets `t` with 4 or 8 added, so it doesn't start from the same state after
 * a cut.
 */
import { H, W, c, ease, face, figure, glow, ground, lively, mix, shade } from '../film.js'
import { steam } from '../goods.js'
import { words } from '../lettering.js'

/** The curtain over the door of the shop; it sways. */
function curtain(t, top, text) {
  c.fillStyle = '#4a2413'
  c.fillRect(0, top - 26, W, 26)
  // Each letter hangs on its own quarter of the width, so the curtain is filled by exactly four
  // letters; a fifth would land past the right edge.
  const width = W / 4
  ;[...text].forEach((letter, index) => {
    // Only the lower corners move by the full sway, up to 12. The letter, about halfway down,
    // moves by half of it, and the index delays each panel so that a wave runs along the cloth.
    const sway = Math.sin(t * 1.5 + index * 0.7) * 12
    c.fillStyle = index % 2 ? '#a31c14' : '#b52218'
    c.beginPath()
    c.moveTo(index * width + 4, top)
    c.lineTo((index + 1) * width - 4, top)
    c.lineTo((index + 1) * width - 4 + sway, top + 300)
    c.lineTo(index * width + 4 + sway, top + 300)
    c.fill()
    words(letter, {
      x: (index + 0.5) * width + sway * 0.5,
      y: top + 160,
      size: 118,
      font: "'Shippori Mincho'",
      fill: '#fbe9c8',
    })
  })
}

function lantern(x, y, t) {
  // x goes into the phase, so lanterns at different places don't pulse together.
  glow(x, y, 240, '#ff7a2a', 0.55 + 0.05 * Math.sin(t * 7 + x))
  c.fillStyle = '#d8321c'
  c.beginPath()
  c.ellipse(x, y, 62, 92, 0, 0, 7)
  c.fill()
  c.fillStyle = '#ffb05a'
  c.beginPath()
  c.ellipse(x, y, 34, 78, 0, 0, 7)
  c.fill()
  c.fillStyle = '#1c0d08'
  c.fillRect(x - 32, y - 100, 64, 16)
  c.fillRect(x - 32, y + 84, 64, 16)
  words('麺', { x, y, size: 62, font: "'Shippori Mincho'", fill: '#3a0d06' })
}

export default [
  [
    4.5,
    (t) => {
      ground(['#0d0f22', '#2a1420', '#120a10'])
      glow(360, 860, 620, '#ffb05a', 0.5)
      c.fillStyle = '#ffd79a'
      c.fillRect(70, 480, 580, 620)
      c.fillStyle = '#3a1c10'
      for (const x of [70, 355, 640]) c.fillRect(x, 480, 12, 620)
      steam(t, { x: 360, y: 1040, width: 420, height: 460, alpha: 0.5 })
      c.fillStyle = '#1a1016'
      // Covers whatever steam lies below 1100, so the vapour seems to rise from behind the
      // counter.
      c.fillRect(0, 1100, W, H)
      curtain(t, 330, '麺処湯川')
      lantern(80, 800, t)
      lantern(640, 800, t + 2)
    },
  ],
  [
    4,
    (t) => {
      ground(['#5c0d07', '#c2491a', '#7a2a10'])
      glow(360, 560, 640, '#ffcf7a', 0.4)
      figure('noodle_bowl', { y: 0.5 + 0.006 * Math.sin(t * 5), size: 1.42, filter: lively })
      steam(t + 4, { x: 330, y: 700, width: 460, height: 700, alpha: 0.3 })
    },
  ],
  [
    4.6,
    (t) => {
      ground(['#7a1c0c', '#d8702c', '#3a0f08'])
      glow(360, 420, 560, '#ffd79a', 0.36)
      face('cook', t, { y: 0.56, size: 1.26, speaks: [[1, 3.8]] })
      steam(t + 8, { x: 360, y: 1290, width: 640, height: 700, alpha: 0.14 })
    },
  ],
  [
    3.9,
    (t) => {
      ground(['#eadfc8', '#d8c7a4'])
      c.save()
      c.translate(360, 620)
      c.rotate(-0.03)
      c.fillStyle = '#fffdf6'
      c.fillRect(-270, -380, 540, 760)
      words('融資申込書', { x: 0, y: -290, size: 64, font: "'Shippori Mincho'", fill: '#2a2320' })
      c.strokeStyle = '#b9ac94'
      c.lineWidth = 2
      for (let y = -200; y < 340; y += 66) c.strokeRect(-220, y, 440, 66)
      words('麺処 湯川', { x: 0, y: -166, size: 38, font: "'Shippori Mincho'", fill: '#2a2320' })
      // The stamp comes down from three times its size to its own in a quarter of a unit. The
      // scale applies to the line width too, so the border starts out 36 thick.
      const size = mix(3, 1, ease(t, 0.7, 0.95))
      if (t > 0.7) {
        c.globalAlpha = ease(t, 0.7, 0.9)
        c.strokeStyle = '#d4141a'
        c.lineWidth = 12
        // The alpha is set before this `save`, so the inner `restore` undoes just the turn and the
        // scale; the outer one brings the alpha back before the picture is darkened.
        c.save()
        c.rotate(-0.2)
        c.scale(size, size)
        c.strokeRect(-170, 0, 340, 170)
        words('却下', { x: 0, y: 88, size: 130, font: "'Shippori Mincho'", fill: '#d4141a' })
        c.restore()
      }
      c.restore()
      shade('#1a0806', ease(t, 3.3, 3.9))
    },
  ],
]
