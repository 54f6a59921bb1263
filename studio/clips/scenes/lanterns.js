/*
 * Paints two night shots of rising paper lanterns: a crowd of them around an inn, then a large one
 * with a letter climbing in front of small ones. The export pairs each length with a painter for
 * time `t`, and the positions follow from `t` and the index alone.
 */
import { H, W, c, chance, ease, figure, glow, ground, mix, stars } from '../film.js'

function lantern(x, y, size, t, letter) {
  // Painted before the transform, so the radius has to be multiplied by the size here.
  glow(x, y, 150 * size, '#ff8a2a', 0.55)
  c.save()
  c.translate(x, y)
  c.rotate(Math.sin(t + x) * 0.05)
  c.scale(size, size)
  const paperLight = c.createLinearGradient(0, -60, 0, 60)
  paperLight.addColorStop(0, '#ffb75e')
  paperLight.addColorStop(1, '#fff0b8')
  c.fillStyle = paperLight
  c.beginPath()
  c.moveTo(-40, -56)
  c.lineTo(40, -56)
  c.lineTo(32, 58)
  c.lineTo(-32, 58)
  c.fill()
  c.fillStyle = '#7c3410'
  c.fillRect(-42, -60, 84, 7)
  c.fillRect(-33, 56, 66, 6)
  if (letter) {
    c.font = "54px 'KouzanBrushFont'"
    c.textAlign = 'center'
    c.fillText(letter, 0, 20)
    c.textAlign = 'left'
  }
  c.restore()
}

export default [
  [
    14,
    (t) => {
      ground(['#070a26', '#1f2462', '#3a2a5c'])
      stars(t)
      figure('moon_inn', { y: mix(0.62, 0.54, ease(t, 0, 14)), size: mix(1.0, 1.22, t / 14) })
      for (let i = 0; i < 13; i++) {
        // One value sets both speed and size, so large lanterns rise faster and seem nearer: 0.5
        // means 45 per unit of t and a size of 0.4.
        const depth = 0.25 + 0.75 * chance(i * 2.9)
        // The climb wraps after 1600, from 200 below the bottom edge, and the random start keeps
        // the lanterns from rising in one line.
        const y = H + 200 - ((t * 90 * depth + chance(i) * 1500) % 1600)
        lantern(W * chance(i * 6.1) + Math.sin(t * 0.6 + i) * 14, y, depth * 0.8, t)
      }
    },
  ],
  [
    8,
    (t) => {
      ground(['#0a0e30', '#272a6a', '#14102e'])
      stars(t, 90)
      for (let i = 0; i < 7; i++)
        lantern(W * chance(i * 3.3), H * 1.05 - ((t * 70 + chance(i * 2) * 1300) % 1500), 0.4, t)
      lantern(360 + Math.sin(t * 0.7) * 20, mix(980, 420, ease(t, 0, 8)), 2.6, t, '母')
    },
  ],
]
