/*
 * Cuts between an astronaut near a sun, a controller watching a signal, and a small light drifting
 * away in space. Sun and signal are redrawn from t on each frame and keep no state. Signal
 * strength links the last two shots: the line goes flat in one and revives in the other.
 */
import { W, bokeh, c, ease, figure, glow, ground, mix, stars } from '../film.js'

function sun(x, y, radius, t) {
  glow(x, y, radius * 2.3, '#ff6a12', 0.55)
  const fire = c.createRadialGradient(x, y, 0, x, y, radius)
  for (const [at, colour] of [
    [0, '#fffbe2'],
    [0.5, '#ffd65c'],
    [0.85, '#ff8a1e'],
    [1, '#e04a08'],
  ])
    fire.addColorStop(at, colour)
  c.fillStyle = fire
  c.beginPath()
  // The ripple changes the radius by at most 0.7 percent, and whole multiples of a make the rim
  // meet itself.
  for (let a = 0; a < 6.3; a += 0.02) {
    const r = radius * (1 + 0.004 * Math.sin(a * 9 + t) + 0.003 * Math.sin(a * 17 - t * 1.7))
    c.lineTo(x + Math.cos(a) * r, y + Math.sin(a) * r)
  }
  c.fill()
}

function signal(t, strength) {
  c.strokeStyle = '#7fe0ff'
  c.lineWidth = 4
  c.beginPath()
  // The slower sine swells and pinches the faster one, up to 60 either way; strength 0 leaves a
  // flat line at 1060.
  for (let x = 0; x <= W; x += 6)
    c.lineTo(x, 1060 + Math.sin(x * 0.045 + t * 8) * Math.sin(x * 0.011 + t * 2.2) * 60 * strength)
  c.stroke()
}

export default [
  [
    8,
    (t) => {
      ground(['#02030a', '#060916', '#0a0714'])
      stars(t)
      sun(110, 420, 300 + t * 3, t)
      figure('astronaut', {
        x: 0.6,
        y: 0.6 + Math.sin(t * 0.7) * 0.008,
        size: 1.08,
        turn: Math.sin(t * 0.5) * 0.02,
      })
    },
  ],
  [
    7,
    (t) => {
      ground(['#060a18', '#10203a', '#050812'])
      bokeh(t, { colours: ['#4aa8ff', '#ffb14a'], top: 0.1, bottom: 0.5, size: 22 })
      figure('controller', { x: 0.5, y: 0.6, size: 1.4 + t * 0.008 })
      signal(t, 1 - ease(t, 2.5, 4))
    },
  ],
  [
    9,
    (t) => {
      ground(['#02030a', '#060916', '#02030a'])
      stars(t)
      // The shrinking radius, 230 to 130, makes the sun recede.
      sun(mix(360, 330, t / 9), 380, mix(230, 130, ease(t, 0, 9)), t)
      signal(t, ease(t, 3, 5))
      glow(mix(250, 520, t / 9), mix(880, 820, t / 9), 60, '#9fd8ff', 0.9)
    },
  ],
]
