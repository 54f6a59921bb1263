/*
 * Tells of a divorce turned takeover: an anniversary cake whose candles go out, the wife speaking
 * with her husband blurred behind, a share chart climbing to 51 percent, and her close-up. Office
 * is the backdrop of the second and fourth shots and is painted first. In the chart shot one eased
 * share drives both line and number, so they finish together.
 */
import { H, W, bokeh, c, ease, face, figure, glow, ground, mix, painted, shade } from '../film.js'
import { pop, words } from '../lettering.js'

const serif = "'Shippori Mincho'"

function office() {
  ground(['#1d2440', '#7d2b52', '#c94a6c'])
  painted('skyline', {
    base: 0.8,
    tall: 0.62,
    colour: '#141a2e',
    lights: '#ffc98a',
    lit: 0.3,
    step: 84,
  })
}

export default [
  [
    4,
    (t) => {
      ground(['#2a1620', '#5c2436', '#1c0c14'])
      glow(360, 640, 520, '#ffb26a', 0.45 + 0.04 * Math.sin(t * 9))
      // The cake of the tenth anniversary.
      c.fillStyle = '#1c0c14'
      c.fillRect(0, 940, W, H)
      c.fillStyle = '#f7ede6'
      // Both tiers go into one path and overlap from 740 to 760, so no gap shows.
      c.beginPath()
      c.roundRect(160, 740, 400, 190, 22)
      c.roundRect(220, 600, 280, 160, 20)
      c.fill()
      c.fillStyle = '#e0506e'
      for (let x = 180; x < 550; x += 52) {
        c.beginPath()
        c.arc(x, 752, 17, 0, 7)
        c.fill()
      }
      words('10', { y: 690, size: 110, font: "'Bebas Neue'", fill: '#c23a58' })
      // At 2.5 flames give way to smoke, which rises 90 and drifts 20 per unit of time while
      // fading, and the room darkens within 0.3.
      const blown = t > 2.5
      for (const x of [290, 360, 430]) {
        c.fillStyle = '#ffd7a0'
        c.fillRect(x - 6, 520, 12, 82)
        if (!blown) glow(x, 500 + Math.sin(t * 12 + x) * 3, 46, '#ffb03a', 1)
        else
          glow(
            x + (t - 2.5) * 20,
            500 - (t - 2.5) * 90,
            40,
            '#8a8090',
            0.4 * (1 - ease(t, 2.5, 3.8)),
          )
      }
      shade('#0a0408', blown ? 0.45 * ease(t, 2.5, 2.8) : 0)
    },
  ],
  [
    4.6,
    (t) => {
      office()
      figure('husband', { x: 0.2, y: 0.56, size: 0.92, filter: 'blur(5px) brightness(.55)' })
      face('divorcee', t, { x: 0.58, y: 0.6, size: 1.22, speaks: [[0.5, 3.6]] })
    },
  ],
  [
    4.4,
    (t) => {
      ground(['#0e1226', '#241a3a', '#0a0c1a'])
      c.strokeStyle = '#2c3358'
      c.lineWidth = 2
      for (let k = 0; k < 8; k++) {
        c.beginPath()
        c.moveTo(0, 440 + k * 80)
        c.lineTo(W, 440 + k * 80)
        c.stroke()
      }
      const share = ease(t, 0.3, 2.8)
      // Heights are measured downwards, so smaller means higher: 0.86 lands near 912 and 0.1 at
      // 486.
      const points = [0.86, 0.8, 0.84, 0.66, 0.7, 0.52, 0.56, 0.34, 0.38, 0.1]
      c.beginPath()
      points.forEach((height, index) => {
        const at = index / (points.length - 1)
        // Points appear whole, one after another; at share 0.5 the first five of ten are joined.
        if (at <= share) c.lineTo(40 + at * 640, 430 + height * 560)
      })
      c.strokeStyle = '#ff3f78'
      c.lineWidth = 12
      c.lineJoin = 'round'
      c.stroke()
      // At 0.99 the value is 50.49, so the number turns yellow almost exactly as it rounds up to
      // 51.
      words(`${Math.round(mix(0, 51, share))}%`, {
        y: 230,
        size: 250,
        font: "'Bebas Neue'",
        fill: share > 0.99 ? '#ffe14a' : '#fff',
        scale: share > 0.99 ? pop(t, 2.8, 0.35) : 1,
      })
      words('筆頭株主', { y: 390, size: 76, font: serif, scale: pop(t, 3.1) })
    },
  ],
  [
    4,
    (t) => {
      office()
      bokeh(t, { colours: ['#ff8ab0', '#ffc98a'], top: 0.05, bottom: 0.4, count: 14 })
      // Face gets a clock 0.6 ahead, which puts the speaking span of 1 to 2.4 at 0.4 to 1.8 of
      // this shot.
      face('divorcee', t + 0.6, { x: 0.46, y: 0.66, size: 1.56, speaks: [[1, 2.4]] })
      shade('#0a0408', ease(t, 3.4, 4))
    },
  ],
]
