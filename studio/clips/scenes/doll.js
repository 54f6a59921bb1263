/*
 * Paints three shots of a doll whose cheek cracks, is mended with gold, and whose eyes then open.
 * The crack pattern has a fixed seed, so the dark and the golden lines lie exactly on each other
 * and only a circular clip decides how much of them shows. The offsets 6 and 11 given to the
 * backdrop are the lengths of the shots before, which lets it run on across the cuts.
 */
import { H, W, bokeh, c, ease, figure, glow, lively, ground, mix, painted, shade } from '../film.js'

const pose = { y: 0.56, size: 1.3, filter: lively }
/**
 * In canvas pixels, and right only for the figure as `pose` places it; moving or scaling the doll
 * means moving this as well.
 */
const at = { x: 306, y: 640 }

/** Cracks that spread from her cheek; afterwards they are filled with gold. */
function cracks(reach, colour) {
  c.save()
  c.beginPath()
  // A negative radius makes `arc` throw, hence the floor of 0.
  c.arc(at.x, at.y, Math.max(0, reach), 0, 7)
  c.clip()
  painted('cracks', { ...at, reach: 215, branches: 8, colour, seed: 4 })
  c.restore()
}

function workshop(t) {
  ground(['#1c0a0c', '#4a1014', '#120608'])
  bokeh(t, { colours: ['#ff9a4a', '#c4321c'], top: 0.05, bottom: 0.5, count: 14 })
  glow(120, 300, 480, '#ffb45a', 0.26 + 0.03 * Math.sin(t * 9))
}

export default [
  [
    6,
    (t) => {
      workshop(t)
      figure('doll', pose)
      cracks(mix(0, 240, ease(t, 1.6, 3.2)), '#1a0d0a')
    },
  ],
  [
    5,
    (t) => {
      workshop(t + 6)
      c.save()
      // Nearer, while the needle follows the cracks.
      c.translate(W / 2, H / 2)
      c.scale(1.5, 1.5)
      // With the two lines above, this brings the point (356, 620) to the centre of the canvas at
      // 1.5 times its size.
      c.translate(-at.x - 50, -at.y + 20)
      figure('doll', pose)
      cracks(240, '#1a0d0a')
      const mended = mix(0, 240, ease(t, 0.4, 4))
      cracks(mended, '#ffcf5a')
      if (t < 4.2) {
        const turn = t * 2.4
        // The needle circles at 0.7 of the mended radius: from the cheek itself at first to 168
        // away once the gold is complete at 4.
        const [x, y] = [at.x + Math.cos(turn) * mended * 0.7, at.y + Math.sin(turn) * mended * 0.7]
        glow(x, y, 70, '#ffe28a', 0.9)
        c.strokeStyle = '#e8edf2'
        c.lineWidth = 5
        c.beginPath()
        c.moveTo(x, y)
        c.lineTo(x + 170, y - 210)
        c.stroke()
      }
      c.restore()
    },
  ],
  [
    5,
    (t) => {
      workshop(t + 11)
      figure(t < 1.9 ? 'doll.blink' : 'doll', pose)
      cracks(240, '#ffcf5a')
      // Black for the first 0.2, then clear at once; the slow fade comes only at the end.
      shade('#000', t < 0.2 ? 1 : ease(t, 4.3, 5))
    },
  ],
]
