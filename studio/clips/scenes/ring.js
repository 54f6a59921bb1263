/*
 * Frames a spinning ring that topples and settles between two shots of a bridegroom, the second
 * darkening as it grows. In the ring shot one value, fall, leads from upright spin to lying flat
 * and drives height, shape, shadow and glint together.
 */
import { bokeh, c, ease, figure, glow, ground, mix } from '../film.js'

function spinningRing(t) {
  ground(['#120b0d', '#3a1d1f', '#140a0b'])
  glow(360, 560, 620, '#7a3a2a', 0.5)
  const fall = ease(t, 3.6, 6.4)
  // The factors keep the wobble at 0 before the fall and again from 6.9.
  const wobble = Math.sin(t * mix(9, 34, fall)) * (1 - ease(t, 5.9, 6.9)) * fall * 0.16
  const open = mix(Math.abs(Math.cos(t * 6.5)), 0.3, fall)
  const tall = mix(1, 0.3, fall)
  const y = mix(700, 838, fall)
  c.save()
  c.translate(360, y)
  c.rotate(wobble)
  c.scale(1.45, 1.45)
  c.fillStyle = 'rgba(0,0,0,.45)'
  c.beginPath()
  c.ellipse(0, mix(178, 24, fall), 190, 24, 0, 0, 7)
  c.fill()
  for (const [width, colour] of [
    [40, '#8a5a1c'],
    [30, '#e6b552'],
    [10, '#fff2c4'],
  ]) {
    c.strokeStyle = colour
    c.lineWidth = width
    c.beginPath()
    // Upright, the width follows the spin but never drops below 0.06 of 168, so the edge-on ring
    // stays visible. Flat, it is 168 by about 50.
    c.ellipse(0, 0, 168 * mix(Math.max(0.06, open), 1, fall), 168 * tall, 0, 0, 7)
    c.stroke()
  }
  c.restore()
  glow(
    360 + Math.cos(t * 6.5) * 120 * (1 - fall),
    y - 150 * tall,
    90,
    '#fff3c0',
    0.55 + 0.4 * Math.sin(t * 13),
  )
}

export default [
  [
    4,
    (t) => {
      ground(['#3a2018', '#a8734c', '#2a140e'])
      bokeh(t, { colours: ['#ffe0a8'], top: 0, bottom: 0.7 })
      figure('bridegroom', { y: 0.56, size: 1.16 + t * 0.012 })
    },
  ],
  [7.5, (t) => spinningRing(t)],
  [
    3.5,
    (t) => {
      ground(['#3a2018', '#8a5a3a', '#1a0d09'])
      figure('bridegroom', {
        y: 0.58,
        size: 1.42 + t * 0.02,
        filter: `brightness(${mix(1, 0.4, t / 3.5)})`,
      })
    },
  ],
]
