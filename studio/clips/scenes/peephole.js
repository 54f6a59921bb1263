/*
 * Tells of a missing flat: the camera passes the doors of a corridor, a girl is seen through a
 * peephole, and door 404 then appears in the gap. Corridor and door are shared by the outer shots,
 * with corridor drawn first because it paints the whole background. Doors stand 400 apart in both,
 * which makes the gap match.
 */
import { H, W, c, ease, face, glow, ground, mix, shade } from '../film.js'
import { words } from '../lettering.js'

/** A door of the estate, with its number. */
function door(x, number, light = 0) {
  c.fillStyle = '#3c5a58'
  c.fillRect(x, 330, 330, 700)
  c.fillStyle = '#2c4644'
  c.fillRect(x + 22, 352, 286, 678)
  c.fillStyle = '#0a0f10'
  c.beginPath()
  c.arc(x + 165, 560, 15, 0, 7)
  c.fill()
  if (light) glow(x + 165, 560, 120, '#ffb45a', light)
  c.fillStyle = '#b9c4c0'
  c.fillRect(x + 268, 690, 16, 90)
  c.fillStyle = '#e8e4d4'
  c.fillRect(x + 90, 420, 150, 76)
  words(number, { x: x + 165, y: 462, size: 68, font: "'Bebas Neue'", fill: '#20302e' })
}

function corridor(t) {
  ground(['#101818', '#2a3a38', '#0a1010'])
  c.fillStyle = '#1a2624'
  c.fillRect(0, 1030, W, H)
  for (const x of [120, 600]) glow(x, 180, 260, '#cfe8d8', 0.3 + 0.04 * Math.sin(t * 40 + x))
}

export default [
  [
    5,
    (t) => {
      corridor(t)
      // At the full 1130, door 403 stands at -260 and 405 at 140, so the pan ends on the two side
      // by side with no 404.
      const way = mix(0, 1130, ease(t, 0.4, 4))
      ;['401', '402', '403', '405'].forEach((number, index) => door(70 + index * 400 - way, number))
    },
  ],
  [
    5.6,
    (t) => {
      ground(['#000', '#000'])
      c.save()
      c.beginPath()
      c.arc(W / 2, 600, 340, 0, 7)
      c.clip()
      ground(['#1c2a28', '#4a2a1c', '#140c0a'])
      glow(W / 2, 560, 420, '#ff9a4a', 0.4)
      face('peephole_girl', t, { y: 0.5, size: 0.98, speaks: [[0.6, 4.4]] })
      const glass = c.createRadialGradient(W / 2, 600, 190, W / 2, 600, 340)
      glass.addColorStop(0, 'rgba(0,0,0,0)')
      glass.addColorStop(0.8, 'rgba(0,0,0,.55)')
      glass.addColorStop(1, 'rgba(0,0,0,.96)')
      c.fillStyle = glass
      c.fillRect(0, 0, W, H)
      // The clip must end here, or most of the rim at radius 344 would be cut off by the circle of
      // 340.
      c.restore()
      c.strokeStyle = '#6a5236'
      c.lineWidth = 9
      c.beginPath()
      c.arc(W / 2, 600, 344, 0, 7)
      c.stroke()
    },
  ],
  [
    4.4,
    (t) => {
      corridor(t)
      door(-205, '403')
      door(595, '405')
      // The black frame from 1.3 to 1.45 hides the start of the door's arrival; its peephole
      // lights up later, from 2.2.
      const there = ease(t, 1.4, 1.5)
      c.globalAlpha = there
      if (there) door(195, '404', ease(t, 2.2, 3))
      // Alpha goes back to 1 so the shade is not weakened.
      c.globalAlpha = 1
      shade('#000', t > 1.3 && t < 1.45 ? 1 : ease(t, 3.8, 4.4))
    },
  ],
]
