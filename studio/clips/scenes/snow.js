/*
 * Draws a snowy evening in two shots: a traveller shrinks towards a gate while its two lamps go
 * out one after the other, then a woman is seen close up in the same snow.
 */
import { c, ease, figure, glow, ground, mix, shade, snow } from '../film.js'

export default [
  [
    14,
    (t) => {
      ground(['#0c1936', '#3c5c8a', '#93a9c2'])
      c.fillStyle = '#2a4268'
      c.beginPath()
      // The first `lineTo` on an empty path only sets the starting point, so no `moveTo` is
      // needed.
      for (const [x, y] of [
        [0, 800],
        [0, 600],
        [150, 430],
        [300, 590],
        [470, 380],
        [620, 560],
        [720, 470],
        [720, 800],
      ])
        c.lineTo(x, y)
      c.fill()
      const dark = [ease(t, 8.5, 9), ease(t, 10.5, 11)]
      figure('empty_gate', { y: 0.53, size: 1.28 })
      const away = ease(t, 0, 12)
      figure('lone_traveller', {
        x: 0.5,
        y: mix(0.57, 0.5, away) + Math.abs(Math.sin(t * 3.4)) * 0.004 * (1 - away),
        size: mix(1.5, 0.62, away),
        turn: Math.sin(t * 3.4) * 0.008,
      })
      ;[198, 524].forEach((x, k) => glow(x, 486, 150, '#ff9a3c', 0.7 * (1 - dark[k])))
      // Each lamp that goes out adds 0.16 of darkness, 0.32 in the end.
      shade('#0a1630', 0.16 * (dark[0] + dark[1]))
      snow(t)
    },
  ],
  [
    6,
    (t) => {
      ground(['#2b3f63', '#8ea5c0', '#c9d5e2'])
      figure('snow_wife', { y: 0.56, size: 1.24 + t * 0.012 })
      snow(t + 20, 60)
    },
  ],
]
