/*
 * Paints four shots of a dragon's bill: an eye opens in the dark, an accountant speaks, a sum runs
 * up amid falling coins, and the dragon lord appears. The export pairs each length with a painter
 * for time `t`. The first two shots share the lair, and embers drift over the figures in every
 * shot but the one with the bill.
 */
import { H, W, c, chance, ease, embers, face, glow, ground, mix, painted, shade } from '../film.js'
import { pop, words } from '../lettering.js'

const font = "'Mochiy Pop One'"
const outlines = [
  [8, '#5a1503'],
  [10, '#fff'],
]

/** The dragon's eye behind everything; `open` goes from 0 to 1. */
function lair(open, size = 1, y = 430) {
  painted('scales', { size: 62, colours: ['#1c0906', '#6b200f'] })
  if (open > 0.01) {
    c.save()
    c.translate(W / 2, y)
    // Squeezes the eye around the height 430 and moves that height to `y`, so the lids meet in the
    // middle wherever the eye is put. The check above skips an eye that is all but shut.
    c.scale(size, size * open)
    c.translate(-W / 2, -430)
    painted('eye', { x: 0.5, y: 0.336, radius: 230 })
    c.restore()
    glow(W / 2, y, 560, '#ff7a1a', 0.3 * open)
  }
  // Clear within 200 of the eye and nearly black at the rim. It comes after the eye and also when
  // that is closed.
  const dark = c.createRadialGradient(W / 2, y, 200, W / 2, y + 130, 860)
  dark.addColorStop(0, 'rgba(12,3,2,0)')
  dark.addColorStop(1, 'rgba(12,3,2,.94)')
  c.fillStyle = dark
  c.fillRect(0, 0, W, H)
}

function coin(x, y, size, turn) {
  c.save()
  c.translate(x, y)
  c.rotate(turn * 0.4)
  // The cosine narrows the coin as it spins; the minimum of 0.12 leaves a sliver when it is seen
  // edge-on.
  c.scale(Math.max(0.12, Math.abs(Math.cos(turn))), 1)
  c.fillStyle = '#a8620c'
  c.beginPath()
  c.arc(3, 3, size, 0, 7)
  c.fill()
  c.fillStyle = '#ffcc44'
  c.beginPath()
  c.arc(0, 0, size, 0, 7)
  c.fill()
  c.strokeStyle = '#e08f1a'
  c.lineWidth = size * 0.14
  c.beginPath()
  c.arc(0, 0, size * 0.7, 0, 7)
  c.stroke()
  c.restore()
}

export default [
  [
    3.6,
    (t) => {
      // The comparison counts as 1 between 2 and 2.12, which leaves 0.1 of the opening: a blink.
      lair(ease(t, 0.7, 1.1) * (1 - 0.9 * (t > 2 && t < 2.12)), mix(1, 1.12, t / 3.6))
      embers(t, 24)
      words('数えろ。', { y: 740, size: 128, font, fill: '#ffd25e', outlines, scale: pop(t, 1.5) })
    },
  ],
  [
    5,
    (t) => {
      lair(1, 1.04, 230)
      face('accountant', t, { y: 0.66, size: 1.14, speaks: [[0.5, 3.9]] })
      embers(t + 9, 20)
    },
  ],
  [
    4.4,
    (t) => {
      ground(['#ffe9a8', '#ffc53a', '#c0700d'])
      for (let k = 0; k < 26; k++) {
        const fall = (t * (0.5 + chance(k) * 0.4) + chance(k * 3)) % 1
        // Runs from -80 to 80 below the bottom. The radius stays within 48 for a draw of up to 1,
        // so a coin is out of sight when it wraps.
        coin(W * chance(k * 1.9), fall * (H + 160) - 80, 22 + 26 * chance(k * 7), t * 5 + k)
      }
      c.fillStyle = '#fffaf0'
      c.fillRect(70, 330, 580, 560)
      c.fillStyle = '#d4141a'
      c.fillRect(70, 330, 580, 12)
      words('御請求書', { y: 430, size: 74, font: "'Shippori Mincho'", fill: '#3b1c02' })
      words('利息 三百年分', { y: 540, size: 46, font: "'Shippori Mincho'", fill: '#3b1c02' })
      // Squaring makes the sum gather pace: halfway through the easing it shows 24,500,000, and
      // from 2.8 on the full 98,000,000.
      const sum = Math.floor(98_000_000 * ease(t, 0.4, 2.8) ** 2)
      words(`金貨 ${sum.toLocaleString('en')} 枚`, {
        y: 680,
        size: 62,
        font: "'Bebas Neue', 'Shippori Mincho'",
        fill: '#d4141a',
      })
      words('勇者御一行 様', { y: 800, size: 42, font: "'Shippori Mincho'", fill: '#3b1c02' })
    },
  ],
  [
    4,
    (t) => {
      ground(['#ffdf9a', '#f08a3c', '#7d1512'])
      painted('rays', { y: 0.4, colour: '#fff3c4', alpha: 0.34, count: 26 })
      face('dragon_lord', t, { y: 0.6, size: 1.24, speaks: [[0.5, 2.4]] })
      embers(t + 3, 24)
      shade('#2a0505', ease(t, 3.4, 4))
    },
  ],
]
