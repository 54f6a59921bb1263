/*
 * Shows a film being made: the rainy street as a set with lamps, microphone and crew, then the
 * clapperboard, then the actor's face in close-up. The street painter serves the first two shots
 * at different sizes. The camera's marks come last in each shot, so they lie over everything else,
 * as in a viewfinder. Figures and faces are placed by shares of the picture, the canvas shapes by
 * pixels.
 */
import {
  H,
  W,
  bokeh,
  c,
  chance,
  ease,
  face,
  figure,
  glow,
  ground,
  lively,
  mix,
  rain,
  shade,
} from '../film.js'

/** A street between two walls of the studio; the rain falls nowhere else. */
function set(t, size) {
  // The larger the set, the thinner the walls: size 0.44 leaves 0.3 of the width on each side, 0.6
  // leaves 0.22. They are painted after the rain and cover what falls beside the street.
  const wall = W * (0.52 - size / 2)
  ground(['#0c1424', '#22385c', '#0a1120'])
  figure('rainy_couple', { y: 0.6, size, filter: lively })
  rain(t, 0.5, 150)
  c.fillStyle = '#0a0e18'
  c.fillRect(0, 0, wall, H)
  c.fillRect(W - wall, 0, wall, H)
  c.fillStyle = '#3a4a66'
  for (const x of [wall - 8, W - wall]) c.fillRect(x, 0, 8, H)
  for (const x of [0.15, 0.85]) glow(W * x, 130, 460, '#4a74b0', 0.5)
}

function lamp(x, lean) {
  c.save()
  c.translate(x, 130)
  c.strokeStyle = '#05070b'
  c.lineWidth = 10
  c.beginPath()
  c.moveTo(0, 0)
  c.lineTo(0, H)
  c.stroke()
  // The stand is drawn before the turn and stays upright; only the head leans. The glow follows
  // `restore` because it takes picture coordinates.
  c.rotate(lean)
  c.fillStyle = '#0a0d14'
  c.fillRect(-82, -62, 164, 124)
  c.fillStyle = '#eaf4ff'
  c.fillRect(-70, -50, 140, 100)
  c.restore()
  glow(x, 130, 260, '#bcd8ff', 0.5)
}

/** Somebody of the crew, seen from behind. */
function crew(x, size, t) {
  // Adding `x` to the angle keeps two people from swaying in step.
  const y = H - 150 * size + Math.sin(t * 0.9 + x) * 4
  c.fillStyle = '#030407'
  c.beginPath()
  c.arc(x, y, 52 * size, 0, 7)
  c.fill()
  c.beginPath()
  c.ellipse(x, y + 190 * size, 128 * size, 140 * size, 0, 0, 7)
  c.fill()
  c.strokeStyle = '#030407'
  c.lineWidth = 13 * size
  c.beginPath()
  c.arc(x, y, 60 * size, Math.PI * 1.05, Math.PI * 1.95)
  c.stroke()
}

function microphone(t) {
  const x = W * 0.5 + Math.sin(t * 0.7) * 14
  c.strokeStyle = '#05070b'
  c.lineWidth = 9
  c.beginPath()
  // The far end of the boom stays fixed at the picture's edge while the near end follows the
  // microphone.
  c.moveTo(W, 20)
  c.lineTo(x + 60, 86)
  c.stroke()
  c.fillStyle = '#1b2029'
  c.beginPath()
  c.roundRect(x - 70, 64, 150, 44, 22)
  c.fill()
}

/** What the one behind the camera sees around the picture. */
function finder(t) {
  c.strokeStyle = 'rgb(255 255 255 / 70%)'
  c.lineWidth = 4
  // The two signs point from each corner into the picture, so one path draws all four brackets.
  for (const [x, y, right, down] of [
    [48, 44, 1, 1],
    [W - 48, 44, -1, 1],
    [48, H - 44, 1, -1],
    [W - 48, H - 44, -1, -1],
  ]) {
    c.beginPath()
    c.moveTo(x + 64 * right, y)
    c.lineTo(x, y)
    c.lineTo(x, y + 48 * down)
    c.stroke()
  }
  // The red recording light is on for the first 0.55 of each second.
  if (t % 1 > 0.55) return
  c.fillStyle = '#ff4438'
  c.beginPath()
  c.arc(90, 84, 13, 0, 7)
  c.fill()
}

/** The board falls shut at 1.5 s. */
function clapper(t) {
  const open = 0.42 * (1 - ease(t, 1.3, 1.5))
  c.save()
  // The board comes up from 500 pixels below during the first 0.6 s and drops out again between
  // 2.1 and 2.7 s.
  c.translate(W * 0.3, H * 0.36 + 500 * (1 - ease(t, 0, 0.6)) + 700 * ease(t, 2.1, 2.7))
  c.fillStyle = '#14171d'
  c.fillRect(0, 0, 520, 330)
  c.strokeStyle = '#e9edf2'
  c.lineWidth = 4
  for (const y of [120, 220]) c.strokeRect(20, y - 90, 480, 90)
  // A box 0.1 wide comes out as a plain upright line, which divides the lower row.
  for (const x of [190, 350]) c.strokeRect(x, 220, 0.1, 90)
  // The lower stick stays on the board; the upper one turns about the board's top left corner, by
  // 0.42 radians when open.
  for (const [lean, y] of [
    [0, -52],
    [-open, -104],
  ]) {
    c.save()
    c.rotate(lean)
    c.beginPath()
    c.rect(0, y, 520, 50)
    // The stripes run past the stick and are cut to it. The inner `save` and `restore` drop this
    // clip, or the second stick would be cut by the first.
    c.clip()
    c.fillStyle = '#e9edf2'
    c.fillRect(0, -110, 520, 110)
    c.fillStyle = '#14171d'
    for (let x = -60; x < 560; x += 104) {
      c.beginPath()
      c.moveTo(x, 0)
      c.lineTo(x + 52, 0)
      c.lineTo(x + 108, -110)
      c.lineTo(x + 56, -110)
      c.fill()
    }
    c.restore()
  }
  c.restore()
}

export default [
  [
    5,
    (t) => {
      set(t, mix(0.44, 0.5, ease(t, 0, 5)))
      lamp(W * 0.15, 0.3)
      lamp(W * 0.85, -0.3)
      microphone(t)
      crew(W * 0.27, 1.1, t)
      crew(W * 0.7, 0.9, t + 2)
      finder(t)
    },
  ],
  [
    3,
    (t) => {
      // The blur is switched off again before the board is drawn, so that only the set behind it
      // is out of focus.
      c.filter = 'blur(7px)'
      set(t, 0.6)
      c.filter = 'none'
      clapper(t)
      // A white flash as the board shuts: half strength at 1.5 s, gone at 1.75 s. The last factor
      // keeps it away before the clap, when the fade has not begun.
      shade('#fff', 0.5 * (1 - ease(t, 1.5, 1.75)) * (t > 1.5 ? 1 : 0))
      finder(t)
    },
  ],
  [
    6,
    (t) => {
      ground(['#2b3444', '#56657c', '#232a38'])
      bokeh(t, { colours: ['#ffd9a0', '#bfe0ff'], count: 30, top: 0.05, bottom: 0.8, size: 70 })
      for (let k = 0; k < 5; k++) glow(W * (0.62 + k * 0.08), 640, 120, '#4a78b8', 0.3 * chance(k))
      face('stranger', t, {
        x: 0.36,
        y: 0.68,
        size: 0.56,
        speaks: [
          [0.6, 2.8],
          [3.4, 5.4],
        ],
      })
      finder(t)
    },
  ],
]
