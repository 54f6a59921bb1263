/*
 * Shows a lunchbox being opened, the mother's note, a calendar running through the days and the
 * emptied box with a reply. The exported shots go through footed with a colour. Table, wood and
 * note supply the parts, and each shot layers them back to front, so a lid or note has to be drawn
 * after what it covers.
 */
import { H, W, c, ease, figure, footed, ground, lively, mix, shade } from '../film.js'
import { words } from '../lettering.js'

const hand = "'Yomogi'"

function wood(x, y, width, height, colours = ['#a9703c', '#8a5527']) {
  const board = c.createLinearGradient(x, y, x, y + height)
  // The index serves as the gradient offset, so a board takes two colours at most; a third would
  // ask for offset 2, which addColorStop rejects.
  colours.forEach((colour, index) => board.addColorStop(index, colour))
  c.fillStyle = board
  c.fillRect(x, y, width, height)
  c.strokeStyle = 'rgba(70,36,12,.22)'
  c.lineWidth = 3
  for (let k = 1; k < 7; k++) {
    c.beginPath()
    c.moveTo(x, y + (k * height) / 7)
    c.bezierCurveTo(
      x + width * 0.3,
      y + (k * height) / 7 - 16,
      x + width * 0.6,
      y + (k * height) / 7 + 18,
      x + width,
      y + (k * height) / 7,
    )
    c.stroke()
  }
}

/** What mother wrote, letter by letter. */
function note(t, lines, { x, y, size = 1.35, turn = -0.05 }) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(size, size)
  c.shadowColor = 'rgba(90,60,30,.35)'
  c.shadowBlur = 26
  c.fillStyle = '#fffdf6'
  c.fillRect(-230, -170, 460, 340)
  // With the blur back at 0, only the sheet casts a soft shadow, not the writing.
  c.shadowBlur = 0
  // This is a budget of letters, nine per unit of time, that each row draws on in turn. At t = 1
  // the first note has 9: four for the first row, five for the second, none for the third.
  let shown = Math.floor(t * 9)
  lines.forEach((line, row) => {
    // The floor of 0 matters because a negative end would make slice count from the back and show
    // letters too early.
    const text = [...line].slice(0, Math.max(0, shown)).join('')
    shown -= line.length
    words(text, { x: 0, y: -70 + row * 84, size: 58, font: hand, fill: '#4b4038' })
  })
  c.restore()
}

function table(t, filter = lively) {
  figure('lunchbox', { y: 0.5, size: 1.42, filter })
  c.fillStyle = `rgba(255,236,190,${0.12 + 0.03 * Math.sin(t)})`
  c.fillRect(0, 0, W, H)
}

export default footed('#3a2212', [
  [
    5,
    (t) => {
      table(t)
      // The lid waits until 1.2, then lifts and tilts out of the top by 2.8.
      const away = ease(t, 1.2, 2.8)
      c.save()
      c.translate(0, -1100 * away)
      c.rotate(-0.12 * away)
      c.shadowColor = 'rgba(60,34,14,.5)'
      c.shadowBlur = 40
      wood(22, 268, 676, 520)
      c.restore()
    },
  ],
  [
    4,
    (t) => {
      table(t, 'blur(9px) brightness(.9)')
      note(t, ['ちゃんと', '食べるのよ', '母'], { x: 360, y: 560 })
    },
  ],
  [
    3.4,
    (t) => {
      ground(['#f3e6cf', '#d8b98c'])
      // Rounding keeps whole days while easing slows the count near 1 and 49.
      const day = Math.round(mix(1, 49, ease(t, 0.2, 2.9)))
      // A calendar from which a page a day is torn.
      c.fillStyle = '#fffdf6'
      c.fillRect(110, 260, 500, 680)
      c.fillStyle = '#c23a2a'
      c.fillRect(110, 260, 500, 96)
      c.fillStyle = '#f3e6cf'
      for (const x of [210, 360, 510]) {
        c.beginPath()
        c.arc(x, 308, 17, 0, 7)
        c.fill()
      }
      words(`${day}`, { y: 600, size: 400, font: "'Bebas Neue'", fill: '#5a3418' })
      words('日目', { y: 850, size: 90, font: "'Shippori Mincho'", fill: '#5a3418' })
    },
  ],
  [
    4.6,
    (t) => {
      ground(['#dcd2c1', '#bfb09a'])
      wood(40, 360, 640, 480)
      wood(66, 386, 280, 428, ['#6f4320', '#8a5a30'])
      wood(374, 386, 280, 428, ['#6f4320', '#8a5a30'])
      if (t > 0.9)
        note(t - 0.9, ['今度は、', 'あなたたちが'], { x: 360, y: 600, size: 0.98, turn: 0.04 })
      shade('#fff6e4', ease(t, 3.9, 4.6))
    },
  ],
])
