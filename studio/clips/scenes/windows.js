/*
 * Draws two neighbours who send a paper plane back and forth between their lit windows, then each
 * of them close up. The long shot is layered from the sky through the houses to the rooms, with
 * the plane in front of all. Outward and return flights share one plane painter and differ in
 * their path, timing and angle.
 */
import { H, W, c, ease, figure, ground, mix, stars } from '../film.js'

function room(x, y, width, height, name, flip, warm, t) {
  c.fillStyle = '#241a30'
  c.fillRect(x - 14, y - 14, width + 28, height + 28)
  c.save()
  c.beginPath()
  c.rect(x, y, width, height)
  // Keeps the person inside the window. The clip must be lifted before the middle bar is drawn,
  // which belongs to the frame and crosses in front of the figure.
  c.clip()
  const light = c.createLinearGradient(x, y, x, y + height)
  light.addColorStop(0, warm)
  light.addColorStop(1, '#a4552a')
  c.fillStyle = light
  c.fillRect(x, y, width, height)
  figure(name, {
    x: (x + width / 2) / W,
    y: (y + height * 0.62 + Math.sin(t) * 2) / H,
    size: (width / W) * 1.22,
    flip,
  })
  c.restore()
  c.fillStyle = '#241a30'
  c.fillRect(x + width / 2 - 4, y, 8, height)
}

function plane(x, y, turn, size) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(size, size)
  c.fillStyle = '#fff'
  c.beginPath()
  // The nose points right at angle 0, so `turn` is the direction of flight.
  c.moveTo(70, 0)
  c.lineTo(-50, -34)
  c.lineTo(-26, 0)
  c.fill()
  c.fillStyle = '#c9d6ea'
  c.beginPath()
  c.moveTo(70, 0)
  c.lineTo(-26, 0)
  c.lineTo(-46, 26)
  c.fill()
  c.restore()
}

export default [
  [
    15,
    (t) => {
      ground(['#141a44', '#4a3a78', '#c5718a'])
      stars(t, 60)
      c.fillStyle = '#1c1530'
      c.fillRect(-10, 190, 320, H)
      c.fillRect(430, 330, 320, H)
      for (let k = 0; k < 5; k++) {
        c.fillStyle = k % 2 ? '#3a2c50' : '#ffcf8a33'
        c.fillRect(40, 760 + k * 130, 90, 84)
        c.fillRect(180, 760 + k * 130, 90, 84)
        c.fillRect(470, 1010 + k * 130, 90, 84)
        c.fillRect(600, 1010 + k * 130, 90, 84)
      }
      room(34, 290, 232, 330, 'neighbour', false, '#ffd894', t)
      room(466, 500, 232, 330, 'neighbour_girl', false, '#ffe3a6', t + 1)
      // The flight out lasts from 3 to 7 s, the way back from 9.5 to 13 s; the plane stays 0.2 s
      // longer at each landing.
      const go = ease(t, 3, 7)
      const back = ease(t, 9.5, 13)
      // 3.1 is nearly pi, so the arc adds almost nothing at either end. Halfway the straight line
      // is at 580 and the plane 190 higher, at 390.
      if (t > 3 && t < 7.2)
        plane(
          mix(240, 520, go),
          mix(470, 690, go) - Math.sin(go * 3.1) * 190,
          mix(-0.7, 0.8, go),
          0.9,
        )
      // The half turn added to the angle makes the nose point left for the way home.
      if (t > 9.5 && t < 13.2)
        plane(
          mix(500, 240, back),
          mix(690, 470, back) - Math.sin(back * 3.1) * 230,
          Math.PI + mix(0.8, -0.5, back),
          0.9,
        )
    },
  ],
  [
    5,
    (t) => {
      ground(['#e09a62', '#f6cf96', '#8f4a34'])
      figure('neighbour_girl', { y: 0.56, size: 1.2 + t * 0.012 })
    },
  ],
  [
    4,
    (t) => {
      ground(['#d88a50', '#f2bf7c', '#7c3f2a'])
      figure('neighbour', { y: 0.56, size: 1.2 + t * 0.012 })
    },
  ],
]
