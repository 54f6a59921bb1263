/*
 * Draws three night shots around a late call: a building going dark, a worker beside a flashing
 * red light, and the person handling calls.
 */
import { bokeh, chance, ease, figure, glow, ground, town } from '../film.js'

export default [
  [
    8,
    (t) => {
      ground(['#060a1a', '#142044', '#0a0f22'])
      const out = ease(t, 0, 7)
      town(1.05, {
        tall: 0.85,
        step: 190,
        colour: '#0b1128',
        // As out rises, a window darkens once it passes that window's chance value; window 108 is
        // exempt and stays lit.
        lit: (index) => chance(index * 3.7) > out || index === 108,
      })
      glow(560, 180, 160, '#dfe8ff', 0.5)
    },
  ],
  [
    7,
    (t) => {
      ground(['#0a1226', '#18294e', '#0a1020'])
      bokeh(t, { colours: ['#ffb86a', '#6a9cff'], top: 0.1, bottom: 0.55 })
      figure('night_worker', { y: 0.56, size: 1.14 + t * 0.01 })
      // The light blinks only after 2, following the sign of a sine.
      const ringing = t > 2 && Math.sin(t * 9) > 0
      glow(90, 1160, 300, '#ff3a2a', ringing ? 0.75 : 0.12)
    },
  ],
  [
    6,
    (t) => {
      ground(['#0a1130', '#1c2c66', '#0c1330'])
      bokeh(t, { colours: ['#ffcf8a', '#8fb8ff'], top: 0.1, bottom: 0.6 })
      figure('call_handler', { y: 0.57, size: 1.18 + t * 0.01 })
    },
  ],
]
