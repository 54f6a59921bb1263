/*
 * Draws a food taster's story on brush-painted paper: three bowls, one of them giving off purple
 * fumes, then his face, the verdict of poison, and his delight. Paper and red sun are laid down
 * first and the figure goes over them. Brush lettering runs downwards and comes in letter by
 * letter, timed from the start of its own shot.
 */
import { H, W, c, ease, face, falling, ground, mix, painted, shade } from '../film.js'
import { steam } from '../goods.js'
import { words } from '../lettering.js'

const brush = "'KouzanBrushFont'"

function sheet() {
  ground(['#eadfc6', '#eadfc6'])
  painted('paper', { strength: 14 })
}

function sun(x, y, radius) {
  // The inner circle sits 60 pixels higher than the outer one, so the bright spot lies above the
  // middle.
  const light = c.createRadialGradient(x, y - 60, 0, x, y, radius)
  light.addColorStop(0, '#d8402c')
  light.addColorStop(1, '#b3241b')
  c.fillStyle = light
  c.beginPath()
  c.arc(x, y, radius, 0, 7)
  c.fill()
}

/** A lacquered bowl; what is in it has the colour of `soup`. */
function bowl(x, y, size, soup) {
  c.save()
  c.translate(x, y)
  // From here on the bowl is drawn in its own units, 220 wide, with the middle of the rim at 0, 0.
  c.scale(size, size)
  c.fillStyle = '#140b0b'
  c.fillRect(-42, 92, 84, 26)
  c.beginPath()
  c.moveTo(-110, 0)
  c.bezierCurveTo(-104, 128, 104, 128, 110, 0)
  c.fill()
  c.strokeStyle = '#c99a3c'
  c.lineWidth = 5
  c.beginPath()
  c.moveTo(-100, 34)
  c.quadraticCurveTo(0, 74, 100, 34)
  c.stroke()
  c.fillStyle = '#8d1612'
  c.beginPath()
  c.ellipse(0, 0, 110, 30, 0, 0, 7)
  c.fill()
  c.fillStyle = soup
  c.beginPath()
  // Smaller than the red ellipse and 6 lower, so that a red rim stays visible around the soup.
  c.ellipse(0, 6, 94, 22, 0, 0, 7)
  c.fill()
  c.restore()
}

/** Words from top to bottom, written with the brush. */
function column(text, t, { x, y, size, at = 0, colour = '#1a1210' }) {
  ;[...text].forEach((letter, row) => {
    // Letters start 0.13 s apart and take 0.12 s each, so one is done before the next begins: with
    // `at` 1.2 the third starts at 1.46 s.
    c.globalAlpha = ease(t, at + row * 0.13, at + row * 0.13 + 0.12)
    words(letter, { x, y: y + row * size * 0.96, size, font: brush, fill: colour })
  })
  c.globalAlpha = 1
}

const blossom = (t) =>
  falling(t, { count: 16, speed: 120, drift: 40, sway: 60 }, (x, y, own, i) => {
    c.save()
    c.translate(x, y)
    c.rotate(t + i)
    c.scale(1, 0.6)
    // One petal in three is the darker pink.
    c.fillStyle = i % 3 ? '#f7c9d2' : '#e88fa2'
    c.beginPath()
    c.arc(0, 0, 12 * own, 0, 7)
    c.fill()
    c.restore()
  })

export default [
  [
    5,
    (t) => {
      sheet()
      sun(360, 420, 250)
      c.fillStyle = '#3a1a14'
      c.fillRect(0, 930, W, H)
      c.fillStyle = '#b3241b'
      c.fillRect(40, 900, W - 80, 46)
      const soups = ['#d9a050', '#7a4fb0', '#c9b27a']
      ;[150, 360, 570].forEach((x, k) => {
        bowl(x, 790, 0.86, soups[k])
        // The middle bowl, whose soup is purple, gets no ordinary steam; the fumes below rise from
        // it instead.
        if (k !== 1) steam(t + k, { x, y: 780, width: 110, height: 180, alpha: 0.5 })
      })
      for (let k = 0; k < 6; k++) {
        // Six puffs follow each other a sixth of a cycle apart, each living 2.5 s. Their strength
        // follows half a sine wave, 0 at both ends, so the jump back to the bowl is not seen.
        const life = (t * 0.4 + k / 6) % 1
        const [x, y, size] = [360 + Math.sin(life * 7 + k) * 26, 770 - life * 280, 40 + 60 * life]
        const puff = c.createRadialGradient(x, y, 0, x, y, size)
        puff.addColorStop(0, `rgba(112,60,176,${0.7 * Math.sin(life * Math.PI)})`)
        puff.addColorStop(1, 'rgba(112,60,176,0)')
        c.fillStyle = puff
        c.fillRect(x - size, y - size, size * 2, size * 2)
      }
      column('八人目', t, { x: 610, y: 180, size: 112, at: 1.2 })
    },
  ],
  [
    4.2,
    (t) => {
      sheet()
      sun(390, 470, 310)
      face('taster', t, { y: 0.6, size: 1.22, speaks: [[0.5, 2.2]] })
    },
  ],
  [
    2.2,
    (t) => {
      ground(['#3a0d0a', '#7d160f'])
      column('毒です', t, { x: 360, y: 320, size: 260, colour: '#f6ead0' })
    },
  ],
  [
    5.6,
    (t) => {
      sheet()
      sun(390, 560, mix(340, 380, t / 5.6))
      face('taster', t + 0.9, { x: 0.57, y: 0.7, size: 1.56, speaks: [[0.6, 2]] })
      blossom(t)
      if (t > 2.4) column('美味', t, { x: 84, y: 150, size: 116, at: 2.4, colour: '#b3121a' })
      // Fades to the colour of the paper itself, so the picture seems to empty into a blank sheet.
      shade('#eadfc6', ease(t, 5, 5.6))
    },
  ],
]
