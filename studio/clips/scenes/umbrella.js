/*
 * Tells of rain that gives way to sun: a couple in the street, a window with a paper doll, and a
 * bright face that fades to white. The window takes the weather as one number, so the glass, the
 * sunlight and the rain change together. The shots are handed to `footed` with a dark blue instead
 * of being exported as a bare list.
 */
import {
  H,
  W,
  bokeh,
  c,
  ease,
  face,
  figure,
  footed,
  glow,
  ground,
  lively,
  mix,
  painted,
  rain,
  shade,
} from '../film.js'

/** A window; the weather outside goes from rain, 0, to sunshine, 1. */
function pane(t, clear) {
  ground(['#5c7a94', '#8fa9bd', '#54707f'])
  // The sunny sky is laid over the grey one with `clear` as its strength, so at 0.5 the two are
  // mixed evenly.
  c.globalAlpha = clear
  ground(['#8fd0f7', '#fdf3cf', '#ffdf9a'])
  c.globalAlpha = 1
  glow(560, 300, 520, '#fff3c0', clear)
  painted('drops', { count: 220, size: [2, 13] }, { alpha: mix(0.95, 0.6, clear) })
  rain(t, 0.4 * (1 - clear))
  c.fillStyle = '#f3eee6'
  // The frame and the wall below the sill come last, to cover the drops and rain that run past the
  // glass.
  for (const [x, y, width, height] of [
    [0, 0, 34, H],
    [W - 34, 0, 34, H],
    [W / 2 - 13, 0, 26, H],
    [0, 0, W, 34],
    [0, 1010, W, H],
  ])
    c.fillRect(x, y, width, height)
  c.fillStyle = '#d9d0c2'
  c.fillRect(0, 1010, W, 12)
}

/** The paper doll that asks for fine weather; here it hangs head down, for rain. */
function charm(t) {
  c.save()
  // The thread turns about its upper end, at 34, just where the top bar of the window frame stops.
  c.translate(212, 34)
  c.rotate(Math.sin(t * 1.6) * 0.07)
  c.strokeStyle = '#a33'
  c.lineWidth = 4
  c.beginPath()
  c.moveTo(0, 0)
  c.lineTo(0, 190)
  c.stroke()
  c.fillStyle = '#fff'
  c.beginPath()
  c.moveTo(-74, 190)
  c.quadraticCurveTo(0, 160, 74, 190)
  c.lineTo(26, 330)
  c.lineTo(-26, 330)
  c.fill()
  c.beginPath()
  c.arc(0, 380, 62, 0, 7)
  c.fill()
  c.strokeStyle = '#c23a2e'
  c.lineWidth = 9
  c.beginPath()
  c.moveTo(-30, 326)
  c.lineTo(30, 326)
  c.stroke()
  c.fillStyle = '#333'
  for (const x of [-22, 22]) {
    c.beginPath()
    c.arc(x, 384, 7, 0, 7)
    c.fill()
  }
  c.strokeStyle = '#333'
  c.lineWidth = 5
  c.beginPath()
  // The arc runs over the top and looks like a frown here, but it is a smile once the doll is
  // turned the right way up.
  c.arc(0, 362, 17, Math.PI, 0)
  c.stroke()
  c.restore()
}

export default footed('#1a2a3a', [
  [
    5.6,
    (t) => {
      ground(['#22384e', '#4a6a84', '#1a2c40'])
      bokeh(t, { colours: ['#bfe0ff', '#ffd9a0'], top: 0.1, bottom: 0.7 })
      figure('rainy_couple', { y: 0.5, size: 1.28 + t * 0.006, filter: lively })
      rain(t, 0.45, 90)
    },
  ],
  [
    5,
    (t) => {
      pane(t, ease(t, 1.4, 4))
      charm(t)
    },
  ],
  [
    5.4,
    (t) => {
      ground(['#a8dcf7', '#fdf6dc', '#ffe3a8'])
      glow(600, 180, 620, '#fff', 0.8)
      face('stranger', t, { y: 0.58, size: 1.24, speaks: [[1, 2.6]] })
      shade('#fff', ease(t, 4.6, 5.4))
    },
  ],
])
