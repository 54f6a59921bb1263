/*
 * Paints a farewell in three shots: a ferry leaves and its streamers tear, a summer face comes
 * close, and the ferry shrinks towards the horizon. The export pairs each length with a painter
 * for time `t`. The last shot carries on from the first: its sea starts at `t` 9, the first one's
 * length, its tint at the 0.4 reached there, and the ship at nearly the same place and size.
 */
import { H, W, bokeh, c, chance, ease, figure, ground, mix, shade } from '../film.js'

function sea(t, far) {
  ground(['#2b86cf', '#9fd8f2', '#fdf0cf'])
  // Tints the sky only, since clouds and water are painted over it afterwards.
  shade('#ff9c5a', far * 0.35)
  c.fillStyle = '#fff'
  for (let k = 0; k < 6; k++) {
    c.globalAlpha = 0.8
    c.beginPath()
    c.ellipse(
      ((k * 170 + t * 7) % 900) - 90,
      300 + chance(k) * 130,
      110,
      30 + 24 * chance(k * 3),
      0,
      0,
      7,
    )
    c.fill()
  }
  c.globalAlpha = 1
  const water = c.createLinearGradient(0, 600, 0, H)
  water.addColorStop(0, '#4fb0d2')
  water.addColorStop(1, '#0a4479')
  c.fillStyle = water
  c.fillRect(0, 600, W, H)
  c.fillStyle = '#fff'
  for (let i = 0; i < 60; i++) {
    // The power crowds the glints near the horizon, where they are small. A depth of 0.5 gives one
    // at 936, 53 wide and 3.5 high.
    const depth = chance(i * 3.3) ** 1.7
    c.globalAlpha = 0.25 + 0.3 * Math.sin(t * 1.6 + i * 2)
    c.fillRect(
      W * chance(i) + Math.sin(t * 0.7 + i) * 12,
      606 + depth * 660,
      18 + depth * 70,
      1.5 + depth * 4,
    )
  }
  c.globalAlpha = 1
}

function ferry(x, y, size) {
  c.save()
  c.translate(x, y)
  c.scale(size, size)
  c.fillStyle = '#fff'
  c.beginPath()
  c.moveTo(-150, -42)
  c.lineTo(160, -42)
  c.lineTo(122, 14)
  c.lineTo(-124, 14)
  c.fill()
  c.fillRect(-96, -88, 190, 48)
  c.fillRect(-56, -124, 96, 38)
  c.fillStyle = '#d43d2c'
  c.fillRect(-138, -20, 280, 10)
  c.fillRect(-10, -168, 32, 46)
  c.fillStyle = '#2b5c86'
  for (let k = 0; k < 7; k++) c.fillRect(-84 + k * 25, -74, 14, 18)
  c.restore()
}

export default [
  [
    9,
    (t) => {
      const far = ease(t, 0, 9)
      sea(t, far * 0.4)
      ferry(mix(470, 560, far), mix(720, 640, far), mix(1.5, 0.62, far))
      // One value drives the tear: the free ends drop from 680 to 1190 and the middles sag with
      // them, while the ends at 980 stay put. The fade from 6.5 to 8.5 is over before the shot
      // ends.
      const snapped = ease(t, 3, 5.5)
      ;['#ff5a5a', '#ffd84a', '#6ad08a', '#fff'].forEach((colour, k) => {
        c.strokeStyle = colour
        c.lineWidth = 5
        c.globalAlpha = 1 - ease(t, 6.5, 8.5)
        c.beginPath()
        c.moveTo(300 + k * 24, 980)
        c.quadraticCurveTo(
          430,
          780 + snapped * 330 + k * 18,
          mix(430 + k * 20, 390 + k * 30, snapped),
          mix(680, 1190, snapped),
        )
        c.stroke()
      })
      // Without this the figure would be painted with the streamers' fading alpha.
      c.globalAlpha = 1
      figure('islander', { x: 0.4, y: 0.72, size: 0.92 })
    },
  ],
  [
    5,
    (t) => {
      ground(['#5fb4e4', '#d7f0f4', '#fbe7c2'])
      bokeh(t, { colours: ['#fff'], top: 0.4, bottom: 0.9, size: 30 })
      figure('summer_face', { y: 0.56, size: 1.2 + t * 0.01, x: 0.52 })
    },
  ],
  [
    8,
    (t) => {
      const far = 0.4 + 0.6 * ease(t, 0, 8)
      sea(t + 9, far)
      ferry(mix(560, 500, t / 8), 622, mix(0.6, 0.14, ease(t, 0, 8)))
      figure('islander', { x: 0.4, y: 0.72, size: 0.92 })
      shade('#ff8a4a', 0.1 * far)
    },
  ],
]
