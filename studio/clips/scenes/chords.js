/*
 * Paints three shots: a winged newcomer falls onto a roof, an angel's song knocks birds out of the
 * sky, and three chords set strings swinging. The list of lengths and painters goes through
 * `footed` with a dark blue before it is exported. Movements are formulas of `t` with no state
 * kept here, so moments that belong together, such as the landing and its sound or a chord and its
 * strings, are tied only by equal numbers and have to be changed together.
 */
import {
  H,
  W,
  c,
  chance,
  ease,
  face,
  falling,
  footed,
  glow,
  ground,
  mix,
  painted,
  shade,
} from '../film.js'
import { pop, words } from '../lettering.js'

const sky = () => {
  ground(['#3f93e0', '#9fd6f7', '#eaf7ff'])
  painted('clouds', { alpha: 0.34, top: 0.3, bottom: 1, count: 46, size: [70, 220] })
}

function feather(x, y, size, turn) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(size, size)
  c.fillStyle = '#fff'
  c.beginPath()
  c.moveTo(0, -40)
  c.bezierCurveTo(20, -20, 16, 24, 0, 46)
  c.bezierCurveTo(-16, 24, -20, -20, 0, -40)
  c.fill()
  c.strokeStyle = '#b9d3ee'
  c.lineWidth = 2
  c.beginPath()
  c.moveTo(0, -30)
  c.lineTo(0, 60)
  c.stroke()
  c.restore()
}

const feathers = (t, count = 14) =>
  falling(t, { count, speed: 120, sway: 90 }, (x, y, own, i) =>
    feather(x, y, 0.5 + 0.6 * own, Math.sin(t * 1.4 + i) * 0.9),
  )

/** A small bird; hit by the song it falls on its back. */
function bird(x, y, flap, fallen) {
  c.save()
  c.translate(x, y)
  c.rotate(fallen * Math.PI)
  c.fillStyle = '#24476e'
  c.beginPath()
  c.ellipse(0, 0, 36, 20, -0.2, 0, 7)
  c.arc(32, -14, 15, 0, 7)
  c.fill()
  c.fillStyle = '#ffb13b'
  c.beginPath()
  c.moveTo(45, -19)
  c.lineTo(62, -12)
  c.lineTo(45, -8)
  c.fill()
  c.fillStyle = '#3d6a9c'
  c.beginPath()
  // `flap` runs from -1 to 1 and sets both tilt and height. The extra 4 keeps the wing visible as
  // it passes through 0, and at either end it is 16 high.
  c.ellipse(-6, -8, 30, 12 * Math.abs(flap) + 4, -0.9 * flap, 0, 7)
  c.fill()
  c.restore()
}

function note(x, y, size, turn, colour) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(size, size)
  c.fillStyle = colour
  c.strokeStyle = '#fff'
  c.lineWidth = 10
  // All outlines come before all fills. Done part by part, the white edge of the stem or flag
  // would cut across the colour of the part before it.
  for (const paint of ['stroke', 'fill']) {
    c.beginPath()
    c.ellipse(-14, 40, 24, 18, -0.3, 0, 7)
    c[paint]()
    c.beginPath()
    c.rect(2, -46, 10, 88)
    c[paint]()
    c.beginPath()
    c.moveTo(2, -46)
    c.quadraticCurveTo(44, -36, 44, 8)
    c.quadraticCurveTo(34, -18, 2, -22)
    c[paint]()
  }
  c.restore()
}

export default footed('#12305c', [
  [
    4.4,
    (t) => {
      sky()
      // The new member of the club drops in.
      const fall = ease(t, 0.6, 2.6) ** 1.6
      c.save()
      c.translate(mix(560, 330, fall), mix(-260, 760, fall))
      // At 2.6, when the fall ends, the turn has reached 5.72, so holding 5.7 from then on shows
      // no jump.
      c.rotate(t < 2.6 ? t * 2.2 : 5.7)
      c.scale(0.62, 0.62)
      // Puts the canvas centre on the origin, so the turn and the scale above happen around the
      // middle of the picture and not its corner.
      c.translate(-W / 2, -H / 2)
      painted('wing', { x: W / 2 + 40, y: H / 2, size: 300, turn: -0.9 })
      c.restore()
      c.fillStyle = '#8b93a3'
      c.fillRect(0, 930, W, H)
      c.fillStyle = '#a9b1c0'
      c.fillRect(0, 930, W, 22)
      c.strokeStyle = '#dfe5ee'
      c.lineWidth = 8
      for (let x = 20; x < W; x += 64) {
        c.beginPath()
        c.moveTo(x, 760)
        c.lineTo(x, 930)
        c.stroke()
      }
      c.strokeRect(-10, 760, W + 20, 1)
      feathers(t, 10)
      if (t > 2.6) {
        const size = pop(t, 2.6, 0.35)
        words('ドサッ', {
          y: 480,
          size: 170,
          font: "'Mochiy Pop One'",
          fill: '#fff',
          outlines: [[12, '#2f7fd0']],
          turn: -0.12,
          scale: size,
        })
      }
    },
  ],
  [
    5,
    (t) => {
      sky()
      const sung = t - 1
      for (let k = 0; k < 5; k++) {
        // The birds are hit one after another, at 1.5, 1.95, 2.4, 2.85 and 3.3.
        const hit = 1.5 + k * 0.45
        // Stays 0 until the hit, then feeds a squared fall: half a unit later the bird is 225
        // lower, after a whole one 900.
        const drop = Math.max(0, t - hit)
        bird(
          90 + k * 140 + (t < hit ? Math.sin(t * 3 + k) * 20 : 0),
          180 + 90 * chance(k) + 900 * drop ** 2,
          Math.sin(t * 16 + k),
          ease(t, hit, hit + 0.25),
        )
      }
      painted('wing', { x: 560, y: 900, size: 420, turn: -1 })
      for (let k = 0; k < 6; k++) {
        // The notes share one cycle, a sixth apart: with `sung` at 1, note 3 gives 0.7 + 0.5 = 1.2
        // and so stands at 0.2 of its life.
        const life = (sung * 0.7 + k / 6) % 1
        // Before the song `sung` is negative, and `%` keeps the sign, so `life` would fall outside
        // 0 to 1.
        if (sung < 0 || t > 4.6) continue
        // Transparent at both ends of a life, which hides the jump back to the start.
        c.globalAlpha = Math.sin(life * Math.PI)
        note(
          360 + (k % 2 ? 1 : -1) * (150 + life * 240),
          760 - life * 560,
          0.8 + life * 0.6,
          Math.sin(t * 5 + k) * 0.6,
          ['#ffd23e', '#ff6b9a', '#5fd86b'][k % 3],
        )
        c.globalAlpha = 1
      }
      face('angel', t, { y: 0.62, size: 1.2, speaks: [[1, 4.2]] })
    },
  ],
  [
    4.6,
    (t) => {
      ground(['#152a5c', '#3f6fc4', '#0d1c40'])
      for (const [x, colour] of [
        [120, '#ff8ab0'],
        [360, '#ffe28a'],
        [600, '#8fe0ff'],
      ])
        glow(x, 60, 620, colour, 0.34 + 0.08 * Math.sin(t * 3 + x))
      ;['G', 'C', 'D'].forEach((chord, index) => {
        // Gives 0.4, 1.2 and 2, the same times the strings below look up; change both together.
        const at = 0.4 + index * 0.8
        words(chord, {
          x: 140 + index * 220,
          y: 380,
          size: 230,
          font: "'Mochiy Pop One'",
          fill: ['#ffd23e', '#ff8ab0', '#8fe0ff'][index],
          outlines: [[10, '#fff']],
          scale: pop(t, at),
        })
      })
      // Six strings that answer each chord.
      for (let string = 0; string < 6; string++) {
        // Takes the latest chord already struck. Before the first there is none, and 99 lies
        // beyond the shot, so the strings keep still. At t = 1.5 it finds 1.2, and the swing has
        // died down from 20 to about 10.
        const struck = [0.4, 1.2, 2].findLast((at) => t > at) ?? 99
        const swing = t > struck ? 20 * Math.exp(-(t - struck) * 2.2) : 0
        c.strokeStyle = '#ffe9b8'
        c.lineWidth = 9 - string
        c.beginPath()
        // The half sine over the width is 0 at both edges, so the ends of a string stay fixed. The
        // first `lineTo` on an empty path acts as a `moveTo`.
        for (let x = 0; x <= W; x += 12)
          c.lineTo(
            x,
            640 + string * 62 + swing * Math.sin((x / W) * Math.PI) * Math.sin(t * 70 + string),
          )
        c.stroke()
      }
      shade('#0d1c40', ease(t, 4, 4.6))
    },
  ],
])
