/*
 * Paints a lift going down, opening its doors and giving way to a last figure. The first two shots
 * share doors, which takes how far the doors are open, the number on the sign and a flicker value;
 * the third uses a plain ground and figure. Flicker comes from chance fed with stepped time, so a
 * value holds for a fraction of a second.
 */
import { c, chance, ease, figure, ground, shade } from '../film.js'

function doors(open, number, flicker) {
  ground(['#1a0f05', '#4a3212', '#140b04'])
  // Fully open, the left panel moves from 90 to -160 and the right from 360 to 610, leaving 20 of
  // each inside the frame.
  const gap = open * 250
  const inside = c.createRadialGradient(360, 640, 40, 360, 640, 620)
  inside.addColorStop(0, '#f0d9a0')
  inside.addColorStop(1, '#2a1606')
  c.fillStyle = inside
  c.fillRect(90, 240, 540, 940)
  c.save()
  c.beginPath()
  c.rect(90, 240, 540, 940)
  c.clip()
  if (open > 0.01)
    figure('lift_attendant', { y: 0.58, size: 0.98, filter: `brightness(${0.75 + 0.3 * flicker})` })
  c.restore()
  for (const side of [-1, 1]) {
    const left = side < 0 ? 90 - gap : 360 + gap
    const brass = c.createLinearGradient(left, 0, left + 270, 0)
    for (const [at, colour] of [
      [0, '#6b5020'],
      [0.3, '#d8b765'],
      [0.55, '#7c5f2a'],
      [0.9, '#c9a552'],
      [1, '#4a3614'],
    ])
      brass.addColorStop(at, colour)
    c.save()
    c.beginPath()
    // Clipping to the opening makes a sliding panel vanish at the frame's edge.
    c.rect(90, 240, 540, 940)
    c.clip()
    c.fillStyle = brass
    c.fillRect(left, 240, 270, 940)
    c.strokeStyle = 'rgba(50,34,10,.7)'
    c.lineWidth = 5
    c.strokeRect(left + 30, 290, 210, 840)
    for (const y of [500, 900]) {
      c.beginPath()
      c.moveTo(left + 135, y - 160)
      c.lineTo(left + 220, y)
      c.lineTo(left + 135, y + 160)
      c.lineTo(left + 50, y)
      c.closePath()
      c.stroke()
    }
    c.restore()
  }
  c.fillStyle = '#0d0703'
  c.fillRect(240, 84, 240, 120)
  c.strokeStyle = '#c9a552'
  c.lineWidth = 6
  c.strokeRect(240, 84, 240, 120)
  c.fillStyle = flicker > 0.25 ? '#ff4a26' : '#5c1409'
  c.font = "112px 'Bebas Neue'"
  c.textAlign = 'center'
  c.fillText(number, 360, 184)
  c.textAlign = 'left'
}

const floors = ['1', 'B1', 'B2', 'B3', 'B4', 'B5', 'B6', 'B7']

export default [
  [
    9,
    (t) => {
      // Each floor lasts 1.15, so B7 comes at 8.05 and the cap holds it to the end.
      const floor = Math.min(7, Math.floor(t / 1.15))
      const flicker = floor > 3 ? chance(Math.floor(t * 9)) : 1
      doors(0, floors[floor], flicker)
      shade('#000', (floor / 7) * 0.35 + (flicker < 0.25 ? 0.2 : 0))
    },
  ],
  [
    6,
    (t) => {
      c.save()
      c.translate(360, 640)
      c.scale(1 + t * 0.03, 1 + t * 0.03)
      c.translate(-360, -640)
      // The comparison counts as 1 or 0, so flicker is 0.5 or 1: the figure dims but the number
      // stays lit.
      doors(ease(t, 0.3, 4), 'B7', 1 - 0.5 * (chance(Math.floor(t * 8)) < 0.2))
      c.restore()
    },
  ],
  [
    3,
    (t) => {
      ground(['#07100c', '#12241c', '#040806'])
      figure('nameless', { y: 0.6, size: 1.5 + t * 0.1, filter: 'contrast(1.1)' })
      shade('#000', t > 2.5 || chance(Math.floor(t * 9) + 2) < 0.18 ? 0.9 : 0)
    },
  ],
]
