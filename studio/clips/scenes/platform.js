/*
 * Shows someone waiting in the rain as a train comes in, the one who missed it, and the platform
 * after it has gone, with a man appearing opposite. The outer shots share station, which stacks
 * sky, town, far side, man, train and near platform in that order, so the train can cover the man
 * and the platform hides the train's foot.
 */
import { H, W, bokeh, c, chance, ease, figure, glow, ground, mix, rain, town } from '../film.js'

/** A train that stands from 4 to 7 and then leaves; `x` is its first carriage's front. */
function train(x, top) {
  const height = 330
  for (let k = 0; k < 4; k++) {
    const left = x + k * 1010
    // Carriages wholly outside the frame are skipped.
    if (left > W || left + 1000 < 0) continue
    c.fillStyle = '#1b2740'
    c.fillRect(left, top, 1000, height)
    c.fillStyle = '#c23b2e'
    c.fillRect(left, top + height - 96, 1000, 16)
    for (let w = 0; w < 6; w++) {
      const light = c.createLinearGradient(0, top + 40, 0, top + 210)
      light.addColorStop(0, '#fff1c9')
      light.addColorStop(1, '#f0b765')
      c.fillStyle = light
      c.fillRect(left + 30 + w * 162, top + 44, 128, 150)
      // Seven times k plus w differs for each window, as w stops at 5. Passengers depend on that
      // seed and not on x, so they ride along with the train.
      if (chance(k * 7 + w) < 0.5) {
        c.fillStyle = 'rgba(40,24,20,.75)'
        c.beginPath()
        c.arc(left + 92 + w * 162, top + 120, 24, 0, 7)
        c.fill()
        c.fillRect(left + 58 + w * 162, top + 146, 68, 48)
      }
    }
  }
}

function station(t, leaving, opposite) {
  ground(['#0a1026', '#1d2b52', '#0b1124'])
  town(0.42, { tall: 0.24, colour: '#0d1532' })
  c.fillStyle = '#2a3350'
  c.fillRect(0, H * 0.455, W, 26)
  c.fillStyle = '#10162c'
  c.fillRect(0, H * 0.475, W, H * 0.2)
  for (const x of [90, 630]) glow(x, 330, 240, '#ffdf9a', 0.5)
  if (opposite)
    figure('train_man', {
      x: 0.72,
      y: 0.375,
      size: 0.27,
      alpha: opposite,
      flip: true,
      filter: 'brightness(1.6)',
    })
  const arrive = mix(900, -1500, ease(t, 1, 5))
  // Departure begins at -1500, where the arrival ended, and the square makes it gather speed. The
  // comparison acts as 0 before 0.4; without it the squared negative time would already shift the
  // train by 48 at t = 0.
  train(leaving ? mix(-1500, -9000, ((t - 0.4) / 5) ** 2 * (t > 0.4)) : arrive, H * 0.315)
  c.fillStyle = '#39415a'
  c.fillRect(0, H * 0.66, W, H)
  c.fillStyle = '#e5b52e'
  c.fillRect(0, H * 0.69, W, 22)
}

export default [
  [
    7,
    (t) => {
      station(t, false, 0)
      figure('waiting', { x: 0.38, y: 0.74 - t * 0.002, size: 1.02 + t * 0.006 })
      rain(t)
    },
  ],
  [
    5,
    (t) => {
      ground(['#16203c', '#2c3c66', '#10172c'])
      bokeh(t, { colours: ['#ffcf8a', '#8fb4ff'], top: 0.1, bottom: 0.5 })
      figure('missed', { x: 0.5, y: 0.56, size: 1.16 + t * 0.012 })
      for (let k = 0; k < 3; k++) {
        // Three bands 420 apart divide the wrap of 1260 evenly, so light keeps passing from -300
        // to 960, faster as t grows.
        const x = ((k * 420 + t * mix(120, 900, t / 5)) % 1260) - 300
        const light = c.createLinearGradient(x, 0, x + 240, 0)
        light.addColorStop(0, 'transparent')
        light.addColorStop(0.5, 'rgba(255,206,130,.34)')
        light.addColorStop(1, 'transparent')
        c.fillStyle = light
        c.fillRect(x, 0, 240, H)
      }
      rain(t, 0.2, 40)
    },
  ],
  [
    12,
    (t) => {
      // The man fades in from 5, well after the last carriage has left the frame at about 3.3.
      station(t, true, ease(t, 5, 7))
      figure('waiting', { x: 0.38, y: 0.73, size: 1.06 })
      rain(t, 0.35 * (1 - ease(t, 6, 10)))
    },
  ],
]
