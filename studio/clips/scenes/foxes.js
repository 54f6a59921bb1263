/*
 * Paints four shots of a fox wedding that turns into a lawsuit: a procession over a hill, the
 * bride, a written complaint, and the bride again. The export pairs each length with a painter for
 * time `t`. The moving lights and the rain come from `falling`, which calls back with a position
 * for each piece. Helpers that change the alpha set it back to 1 themselves, since the painters go
 * on without a `save`.
 */
import { H, W, c, chance, ease, face, falling, glow, ground, mix, painted, shade } from '../film.js'
import { words } from '../lettering.js'

const brush = "'KouzanBrushFont'"

function sun(y, radius) {
  painted('waves', { colour: '#ffe2a0', alpha: 0.3, size: 46 })
  const light = c.createRadialGradient(W / 2, y, 0, W / 2, y, radius)
  light.addColorStop(0, '#fff7dc')
  light.addColorStop(1, '#ffd27a')
  c.fillStyle = light
  c.beginPath()
  c.arc(W / 2, y, radius, 0, 7)
  c.fill()
}

/** Rain in the sunshine. */
function drizzle(t) {
  c.strokeStyle = '#fff'
  c.lineWidth = 2
  falling(t, { count: 44, speed: 1500, drift: -60 }, (x, y, own) => {
    c.globalAlpha = 0.4 * own
    c.beginPath()
    c.moveTo(x, y)
    c.lineTo(x + 3, y - 56 * own)
    c.stroke()
  })
  c.globalAlpha = 1
}

function foxfire(t, count = 12) {
  falling(t, { count, speed: -90, sway: 50, seed: 5 }, (x, y, own, i) => {
    // A wide blue glow with a small pale one on top makes the flame; the index keeps the lights
    // from flickering together.
    glow(x, y, 46 * own, '#1f9fff', 0.7 + 0.3 * Math.sin(t * 6 + i))
    glow(x, y, 14 * own, '#c9f4ff', 0.9)
  })
}

/** A guest of the wedding as a shadow; x is the middle, `ground` where it stands. */
function guest(x, floor, size, step, bears) {
  c.save()
  // The absolute sine turns one swing into two hops of up to 7, and the floor is the lowest point.
  c.translate(x, floor - Math.abs(Math.sin(step)) * 7)
  c.scale(size, size)
  c.fillStyle = '#3a0710'
  c.beginPath()
  c.moveTo(-46, 0)
  c.quadraticCurveTo(-52, -130, -26, -176)
  c.lineTo(26, -176)
  c.quadraticCurveTo(52, -130, 46, 0)
  c.fill()
  c.beginPath()
  c.ellipse(0, -204, 33, 31, 0, 0, 7)
  c.fill()
  // Multiplying by -1 or 1 mirrors the ear, so both come from the same points.
  for (const side of [-1, 1]) {
    c.beginPath()
    c.moveTo(side * 2, -226)
    c.lineTo(side * 27, -270)
    c.lineTo(side * 32, -206)
    c.fill()
  }
  // The tail gives them away.
  c.beginPath()
  c.moveTo(30, -30)
  c.bezierCurveTo(120, -20, 128, -96, 92, -150)
  c.bezierCurveTo(84, -96, 66, -76, 30, -76)
  c.fill()
  c.fillStyle = '#ffe9b8'
  c.beginPath()
  c.moveTo(110, -112)
  c.quadraticCurveTo(108, -132, 92, -150)
  c.quadraticCurveTo(90, -126, 84, -108)
  c.fill()
  if (bears) {
    c.fillStyle = '#3a0710'
    c.fillRect(-86, -250, 6, 170)
    c.fillStyle = '#ffcf6a'
    c.beginPath()
    c.ellipse(-83, -176, 24, 34, 0, 0, 7)
    c.fill()
    glow(-83, -176, 110, '#ff9a3c', 0.7)
  }
  c.restore()
}

export default [
  [
    5.6,
    (t) => {
      ground(['#f7a23b', '#d8331f', '#5c0a12'])
      sun(470, 290)
      c.fillStyle = '#4a0710'
      c.beginPath()
      c.moveTo(0, 930)
      c.quadraticCurveTo(360, 830, W, 930)
      c.lineTo(W, H)
      c.lineTo(0, H)
      c.fill()
      for (let k = 0; k < 7; k++) {
        // Plain `t` without easing keeps the walk steady: the first guest goes from 820 to -420,
        // the others follow 170 apart.
        const x = mix(820, -420, t / 5.6) + k * 170
        const way = x / W
        // Follows the curve of the hill above: its control point lies 100 higher, which lifts the
        // middle by 50, and 200 * 0.5 * 0.5 is the same 50. Starting from 938 sets the feet 8
        // below the edge. Change the hill and this together.
        guest(x, 938 - 200 * way * (1 - way), 1.05 + 0.1 * chance(k), t * 5 + k, k % 2 === 0)
      }
      drizzle(t)
    },
  ],
  [
    5.4,
    (t) => {
      ground(['#f7a23b', '#d8331f', '#5c0a12'])
      sun(480, 330)
      foxfire(t)
      face('fox_bride', t, { y: 0.58, size: 1.2, speaks: [[0.6, 4.4]] })
      drizzle(t + 6)
    },
  ],
  [
    3.4,
    (t) => {
      ground(['#f1e4c6', '#e0cda0'])
      painted('paper', { strength: 18 })
      const write = (text, x, y, size, from, colour) =>
        [...text].forEach((letter, row) => {
          // A letter takes 0.1 to appear and the next starts after 0.12, so they come one by one.
          // The five-letter column starts at 0.9 and is done at 1.48.
          c.globalAlpha = ease(t, from + row * 0.12, from + row * 0.12 + 0.1)
          words(letter, { x, y: y + row * size * 0.94, size, font: brush, fill: colour })
        })
      write('訴状', 580, 250, 150, 0.1, '#1c100c')
      write('被告', 360, 250, 112, 0.5, '#1c100c')
      write('稲荷坂主水', 190, 250, 140, 0.9, '#b3121a')
      // The last letter may still be half transparent, and that alpha would otherwise carry over
      // to whatever is painted next.
      c.globalAlpha = 1
    },
  ],
  [
    3.6,
    (t) => {
      ground(['#3a0710', '#8d1416', '#1c0408'])
      foxfire(t + 8, 16)
      face('fox_bride', t + 0.5, { y: 0.64, size: 1.6, speaks: [[0.5, 1.7]] })
      shade('#140206', ease(t, 3, 3.6))
    },
  ],
]
