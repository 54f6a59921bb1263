/*
 * Follows a watchmaker who turns back time: a plate breaks and mends, he speaks before a clock
 * running backwards, and the hand is wound back three times. Clock and plate are pure functions of
 * their arguments, so reversing time only means feeding them falling values. Dust floats over the
 * clock in the last two shots.
 */
import { H, W, c, chance, ease, face, falling, glow, ground, mix, painted, shade } from '../film.js'
import { pop, words } from '../lettering.js'

const dusk = ['#2a0d5c', '#5a2ca0', '#1a0838']

/** The clock of the poster with hands that move; `minute` may run backwards. */
function clock(minute, { y = 0.4, radius = 330, alpha = 0.8 } = {}) {
  painted('clock', { y, radius, colour: '#ffe8b8', hands: false, alpha: 0.4 })
  c.save()
  c.translate(W / 2, H * y)
  c.fillStyle = '#ffe8b8'
  c.globalAlpha = alpha
  // The hour hand makes one turn in 720 minutes from a start of 10.2 hours. With minute 30 it
  // stands at 321 degrees and the minute hand at 180; negative minutes simply turn both back.
  for (const [turn, length, width] of [
    [10.2 / 12 + minute / 720, 0.5, 11],
    [minute / 60, 0.78, 7],
  ]) {
    c.save()
    c.rotate(turn * 2 * Math.PI)
    c.beginPath()
    c.moveTo(-width, 24)
    c.lineTo(0, -radius * length)
    c.lineTo(width, 24)
    c.fill()
    c.restore()
  }
  c.beginPath()
  c.arc(0, 0, 16, 0, 7)
  c.fill()
  c.restore()
}

const shards = 11

/** A plate; `apart` from 0, whole, to 1, shattered. */
function plate(x, y, apart) {
  for (let k = 0; k < shards; k++) {
    // Neighbouring shards compute the same shared edge. The remainder gives edge 11 the offset of
    // edge 0, one full turn on, so the plate closes.
    const [from, to] = [k, k + 1].map(
      (n) => ((n + 0.6 * chance(n % shards)) / shards) * 2 * Math.PI,
    )
    // A shard flies off along its own middle direction.
    const way = (from + to) / 2
    c.save()
    c.translate(
      x + Math.cos(way) * apart * (150 + 170 * chance(k * 3)),
      y + Math.sin(way) * apart * 90 + apart * 60 * chance(k),
    )
    c.rotate(apart * (chance(k * 5) - 0.5) * 4)
    for (const [radius, colour] of [
      [170, '#f4efe4'],
      [152, '#3f6fc4'],
      [144, '#fffdf8'],
      [86, '#3f6fc4'],
      [80, '#fffdf8'],
    ]) {
      c.fillStyle = colour
      c.beginPath()
      c.moveTo(0, 0)
      // While whole, each slice overlaps the next by 0.02 to hide the seams.
      c.arc(0, 0, radius, from, to + (apart ? 0 : 0.02))
      c.fill()
    }
    c.restore()
  }
}

const dust = (t) =>
  falling(t, { count: 26, speed: -50, sway: 30 }, (x, y, own, i) =>
    glow(x, y, 10 * own, i % 2 ? '#ffd9ff' : '#ffe9b0', 0.7),
  )

export default [
  [
    6,
    (t) => {
      ground(['#2b0f52', '#7a4bb8', '#3a1a6a'])
      glow(360, 200, 560, '#ffd9a0', 0.4)
      c.fillStyle = '#241038'
      c.fillRect(0, 930, W, H)
      c.fillStyle = '#4a2a66'
      c.fillRect(0, 930, W, 14)
      // It falls, breaks, and after a breath takes everything back.
      const back = ease(t, 2.9, 4.3)
      // The product opens the shards from 1 to 1.35 and closes them again as back rises from 2.9
      // to 4.3.
      const apart = ease(t, 1, 1.35) * (1 - back)
      // The plate reaches 860 at t = 1, just as it starts to break, and later rises by 560 to 300,
      // after most of the mending.
      const height = mix(250, 860, Math.min(1, t) ** 2) - 560 * ease(t, 4.1, 5.2)
      plate(360, height, apart)
      if (t > 2.4) {
        const strength = ease(t, 2.4, 2.9) * (1 - ease(t, 4.8, 5.4))
        c.globalAlpha = 0.7 * strength
        ground(['#c9a4ff', '#8f5fe0', '#e8c8ff'])
        c.globalAlpha = 1
        if (strength > 0.2) clock(30 - 50 * back, { alpha: strength })
        // The wash and clock have covered the plate, so it is drawn again on top.
        plate(360, height, apart)
        words('◀◀', { y: 130, size: 100, fill: '#ffe8b8', scale: strength })
      }
    },
  ],
  [
    5,
    (t) => {
      ground(dusk)
      clock(9 - t * 0.4, { alpha: 0.5 })
      dust(t)
      face('watchmaker', t, { y: 0.59, size: 1.24, speaks: [[0.5, 4]] })
    },
  ],
  [
    5,
    (t) => {
      ground(['#12052c', '#3a1a70', '#0c0320'])
      // Three tries of 1.2 each wind the hand from 6 to 1; the cap lets the last one rest there.
      const tries = Math.min(2, Math.floor(t / 1.2))
      const spin = ease(t - tries * 1.2, 0.1, 0.8)
      clock(6 - 5 * spin, { y: 0.42, radius: 330 })
      dust(t + 4)
      words('あと一分', {
        y: 130,
        size: 104,
        font: "'Kaisei Opti'",
        fill: '#ffc9d9',
        scale: pop(t, 3.1),
      })
      shade('#0c0320', ease(t, 4.4, 5))
    },
  ],
]
