/*
 * Draws a soda commercial as a list of shots, each a length in seconds and a function that paints
 * the picture at `t` seconds into the shot. A shot works from back to front: ground, rays and
 * bubbles first, then the cans or the drinker, and the lettering last. The cans come from one
 * label painter that takes a flavour row, so a colour change there reaches both can shots.
 * Everything paints on the shared context `c`, so a changed `globalAlpha` has to be put back to 1
 * before the next thing is drawn.
 */
import { H, W, c, chance, ease, figure, ground, mix, rays } from '../film.js'
import { label, tin } from '../goods.js'
import { jumping, pop, words } from '../lettering.js'

/**
 * Each row is strong colour, pale colour and name. The order matters: the first shot takes row 0,
 * and in the last shot the row number also decides place and size.
 */
const flavours = [
  ['#7ccf2a', '#e9f7a8', 'わさび'],
  ['#ff6f9c', '#ffe3ec', 'うめ'],
  ['#2fb4e8', '#dff6ff', 'しお'],
]

const drink = ([colour, pale, name]) =>
  label(1100, 600, (l, width, height) => {
    l.fillStyle = colour
    l.fillRect(0, 0, width, height)
    l.fillStyle = pale
    for (let k = 0; k < 46; k++) {
      l.globalAlpha = 0.35 + 0.5 * chance(k)
      l.beginPath()
      // Squaring the draw crowds the bubbles towards the bottom: 0.5 gives 1 - 0.25, three
      // quarters of the way down. The end angle 7 is just over a full turn, so the circle closes.
      l.arc(
        width * chance(k * 3.1),
        height * (1 - chance(k * 1.7) ** 2),
        5 + 22 * chance(k * 5),
        0,
        7,
      )
      l.fill()
    }
    l.globalAlpha = 1
    // The mark stands at both ends as well as in the middle, so the two halves cut off at the
    // edges meet as one where the label closes round the can.
    for (const x of [0, width / 2, width]) {
      l.fillStyle = '#fff'
      l.beginPath()
      l.arc(x, 210, 126, 0, 7)
      l.fill()
      l.fillStyle = colour
      l.font = "76px 'Mochiy Pop One'"
      l.fillText('シュワ', x, 204)
      l.fillText('ビ', x, 284)
      l.fillStyle = '#fff'
      l.font = "64px 'Mochiy Pop One'"
      l.fillText(name, x, 440)
      l.font = "44px 'Bebas Neue'"
      l.fillText('SHUWABI SODA', x, 520)
    }
  })

function bubbles(t, count = 18) {
  c.strokeStyle = '#fff'
  for (let k = 0; k < count; k++) {
    const size = 6 + 30 * chance(k * 2.3) ** 2
    // A bubble rises at 160 to 420 pixels a second and starts again below the picture after 1480;
    // the second `chance` spreads the starting heights.
    const y = H + 60 - ((t * (160 + 260 * chance(k)) + chance(k * 7) * 1500) % 1480)
    c.globalAlpha = 0.85
    c.lineWidth = 2 + size * 0.12
    c.beginPath()
    c.arc(W * chance(k * 4.7) + Math.sin(t * 3 + k) * 9, y, size, 0, 7)
    c.stroke()
  }
  c.globalAlpha = 1
}

export default [
  [
    4,
    (t) => {
      ground(['#d9f26a', '#8fdc3a'])
      rays(0.1, { x: 360, y: 700, colour: '#eefb9c' })
      bubbles(t)
      tin(drink(flavours[0]), {
        x: 360,
        y: mix(1750, 760, pop(t, 0.1, 0.9)),
        height: 800,
        turn: (1 - ease(t, 0, 3.4)) * 2,
        tilt: Math.sin(t * 2.4) * 0.05,
      })
      jumping('シュワッ', t, 1.3, {
        y: 190,
        size: 164,
        font: "'Mochiy Pop One'",
        outlines: [[14, '#1f8a3a']],
      })
    },
  ],
  [
    3.5,
    (t) => {
      ground(['#ff8fb4', '#ff5f8f'])
      rays(0.1, { x: 360, y: 660, colour: '#ffb3cb', count: 22 })
      // The shock comes at 1 s as a fast shake of 7 pixels that dies out by 2.4 s. It is divided
      // by `W` below because `figure` takes its place as a share of the picture.
      const jolt = t > 1 ? Math.sin(t * 60) * 7 * (1 - ease(t, 1, 2.4)) : 0
      figure('soda_drinker', { x: 0.5 + jolt / W, y: 0.62, size: 1.16 })
      for (const side of [-1, 1])
        for (let k = 0; k < 6; k++) {
          // Puffs leave both sides 0.12 s apart and live 1.3 s: the last, k = 5, starts at 1.6 s
          // and is gone at 2.9 s, before the shot ends.
          const life = t - 1 - k * 0.12
          if (life < 0 || life > 1.3) continue
          c.globalAlpha = 1 - life / 1.3
          c.fillStyle = '#fff'
          c.beginPath()
          c.arc(360 + side * (215 + life * 210), 610 - life * 150, 26 + life * 60, 0, 7)
          c.fill()
          c.globalAlpha = 1
        }
      jumping('ツーン！', t, 1, {
        y: 200,
        size: 168,
        font: "'Mochiy Pop One'",
        fill: '#d9f26a',
        outlines: [[14, '#1f6a2a']],
      })
    },
  ],
  [
    5.5,
    (t) => {
      ground(['#eafcff', '#8fe0f5', '#36b6e2'])
      rays(0.1, { x: 360, y: 820, colour: '#ffffff', alpha: 0.4 })
      bubbles(t + 3)
      // The side cans are painted first so that the middle one stands in front. `place` also sets
      // the delay, so the middle can still arrives first, at 0.15 s, and the others at 0.37 and
      // 0.59 s.
      for (const [place, x, tilt] of [
        [1, 126, -0.14],
        [2, 594, 0.14],
        [0, 360, 0],
      ])
        tin(drink(flavours[place]), {
          x,
          y: mix(1900, place ? 880 : 850, pop(t, 0.15 + place * 0.22, 0.7)),
          height: place ? 540 : 640,
          turn: (1 - ease(t, 0, 2.2)) * (place ? 0.6 : -1),
          tilt,
        })
      words('SHUWABI', {
        y: 200,
        size: 124,
        font: "'Mochiy Pop One'",
        fill: '#7ccf2a',
        outlines: [
          [10, '#fff'],
          [7, '#1f6a2a'],
        ],
        scale: pop(t, 1.2),
      })
      words('鼻まで、夏。', {
        y: 348,
        size: 74,
        font: "'Mochiy Pop One'",
        fill: '#0b5c86',
        outlines: [[9, '#fff']],
        scale: pop(t, 2),
      })
    },
  ],
]
