/*
 * Draws a commercial for cup noodles: a three-minute countdown over the closed cup, the noodles
 * being lifted out, someone eating, and the name. The cup is built from back to front and leaves a
 * gap between its soup and its front wall, where a caller can paint what rises out of it. Steam is
 * drawn after the cup and lettering after the steam. Times are in seconds from the start of each
 * shot.
 */
import { H, W, bokeh, c, crescent, ease, figure, glow, ground, mix, rays, town } from '../film.js'
import { label, steam, wrap } from '../goods.js'
import { pop, words } from '../lettering.js'

const red = '#e0261b'
const paper = () =>
  label(1500, 560, (l, width, height) => {
    l.fillStyle = red
    l.fillRect(0, 0, width, height)
    l.fillStyle = '#ffd23e'
    l.fillRect(0, 26, width, 16)
    l.fillRect(0, height - 52, width, 16)
    // The moon and name are repeated at both ends, so that the halves join when the paper goes
    // round the cup.
    for (const x of [0, width / 2, width]) {
      l.fillStyle = '#14183a'
      l.beginPath()
      l.arc(x, 285, 190, 0, 7)
      l.fill()
      crescent(l, x + 96, 180, 44, '#ffd23e')
      l.fillStyle = '#fff'
      l.font = "170px 'Dela Gothic One'"
      l.fillText('夜', x - 62, 296)
      l.fillText('麺', x + 42, 418)
    }
  })

/** x and y are the middle of its rim; the lid is peeled from 0 to 1. */
function cup(x, y, width, { open = 0, turn = 0, between = () => {} } = {}) {
  const height = width * 1.08
  const rim = width * 0.075
  c.fillStyle = '#f7efdf'
  c.beginPath()
  c.ellipse(x, y, width * 0.53, rim * 1.1, 0, 0, 7)
  c.fill()
  c.fillStyle = '#8a3d12'
  c.beginPath()
  c.ellipse(x, y + 4, width * 0.475, rim * 0.85, 0, 0, 7)
  c.fill()
  // Called after the soup and before the wall, so that what it paints stands in the cup and is
  // hidden by the front.
  between()
  wrap(paper(), { x, y, width, height, turn, foot: 0.74 })
  c.strokeStyle = '#f7efdf'
  c.lineWidth = width * 0.035
  c.beginPath()
  // Only the lower half of the ellipse, the near edge; a full ring would cross in front of the
  // noodles.
  c.ellipse(x, y, width * 0.515, rim, 0, 0, Math.PI)
  c.stroke()
  // A fully peeled lid is not drawn at all.
  if (open >= 1) return
  // Peeling raises, narrows and tilts the lid together: at 0.5 on a cup 470 wide, `lift` is about
  // 129, and the middle goes up by half of that.
  const lift = open * width * 0.55
  const lid = c.createLinearGradient(x - width / 2, y, x + width / 2, y - lift)
  lid.addColorStop(0, '#ffd23e')
  lid.addColorStop(1, '#fff3b8')
  c.fillStyle = lid
  c.beginPath()
  c.ellipse(
    x - lift * 0.2,
    y - lift * 0.5,
    width * (0.53 - open * 0.1),
    rim * 1.1 + lift * 0.25,
    -open * 0.8,
    0,
    7,
  )
  c.fill()
}

/** What the chopsticks lift out of the bowl, without the bowl. */
function noodles(x, y, size, lifted) {
  c.save()
  c.beginPath()
  // Everything lower than 6 pixels under the rim is cut off, which hides the bowl in the picture.
  c.rect(0, 0, W, y + 6)
  c.clip()
  figure('noodle_bowl', {
    x: x / W,
    y: (y + 20 - lifted) / H,
    size,
    filter: 'saturate(1.3) brightness(1.25)',
  })
  c.restore()
}

export default [
  [
    5,
    (t) => {
      ground(['#0c1030', '#20265c', '#0a0d24'])
      town(0.62, { tall: 0.46, colour: '#0a0e2a', step: 110 })
      c.fillStyle = '#3a2418'
      c.fillRect(0, 1010, W, 300)
      c.fillStyle = '#59382a'
      c.fillRect(0, 1010, W, 12)
      glow(360, 800, 460, '#ff7a2a', 0.3)
      cup(360, 660, 380)
      steam(t, { x: 360, y: 650, width: 300, height: 330 })
      // The three minutes run down between 0.4 and 4.4 s. Halfway 90 seconds are left, shown as
      // 1:30; the padding makes 5 seconds read 0:05.
      const left = Math.max(0, Math.round(mix(180, 0, ease(t, 0.4, 4.4))))
      words(`${Math.floor(left / 60)}:${String(left % 60).padStart(2, '0')}`, {
        y: 240,
        size: 250,
        font: "'Bebas Neue'",
        fill: left ? '#ffd23e' : '#fff',
        scale: left ? 1 : pop(t, 4.35, 0.4),
      })
    },
  ],
  [
    3,
    (t) => {
      ground(['#ff8a1f', '#e0261b'])
      rays(0.1, { x: 360, y: 760, colour: '#ffb43a' })
      const lift = ease(t, 0.5, 2)
      cup(360, 820, 470, {
        open: ease(t, 0, 0.5),
        // Negative lifts put the picture lower: its middle rises from 1306 to 910. It is left out
        // until 0.45 s, when the lid is almost off.
        between: () => t > 0.45 && noodles(360, 826, 1.75, mix(-460, -64, lift)),
      })
      steam(t + 3, { x: 360, y: 800, width: 460, height: 640, alpha: 0.5 })
    },
  ],
  [
    2.5,
    (t) => {
      ground(['#5c1410', '#d24a1c', '#3a0c0a'])
      bokeh(t, { colours: ['#ffcf6a', '#ff8a3a'], top: 0.05, bottom: 0.6 })
      // The eyes close at 1.2 s, just after the noodles have come up.
      figure(t < 1.2 ? 'late_eater' : 'late_eater.blink', {
        y: 0.47 - 0.004 * Math.sin(t * 6),
        size: 1.36,
      })
      cup(360, 1040, 400, {
        open: 1,
        between: () => noodles(360, 1046, 1.05, mix(-190, -20, ease(t, 0.2, 1.1))),
      })
      steam(t + 5, { x: 360, y: 1060, width: 420, height: 620, alpha: 0.16 })
    },
  ],
  [
    3.5,
    (t) => {
      ground(['#14183a', '#2a2f70'])
      rays(0.1, { x: 360, y: 850, colour: '#343a86', count: 20 })
      cup(360, 730, 400, { turn: (1 - ease(t, 0, 1.6)) * 1.5 })
      steam(t, { x: 360, y: 720, width: 300, height: 260 })
      words('YORUMEN', {
        y: 170,
        size: 190,
        font: "'Bebas Neue'",
        fill: '#ffd23e',
        scale: pop(t, 0.3),
      })
      words('三分だけ、定時。', { y: 330, size: 72, scale: pop(t, 1.1) })
    },
  ],
]
