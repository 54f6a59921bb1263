/*
 * Plays a small pillow advertisement: sheep jump a fence and are counted, one lands on a falling
 * pillow and sleeps, then the product name appears over drifting clouds. The first two shots share
 * night and meadow, while the last has its own pale sky. Sheep, pillow and cloud draw from their
 * arguments alone, so each shot steers them through position, size and pose worked out from t.
 */
import { H, W, c, chance, crescent, ease, glow, ground, mix, stars } from '../film.js'
import { pop, words } from '../lettering.js'

const font = "'Zen Maru Gothic'"

function cloud(x, y, size, colour) {
  c.fillStyle = colour
  // All five circles form one path filled once, so a translucent colour does not darken where they
  // overlap. The moveTo before each arc keeps lines from joining them.
  c.beginPath()
  for (const [left, up, radius] of [
    [-1.1, 0.1, 0.5],
    [-0.5, -0.3, 0.66],
    [0.3, -0.4, 0.74],
    [1, 0, 0.56],
    [0.1, 0.2, 0.6],
  ]) {
    c.moveTo(x + (left + radius) * size, y + up * size)
    c.arc(x + left * size, y + up * size, radius * size, 0, 7)
  }
  c.fill()
}

/** `asleep` lays it down; x and y are the middle of its fleece. */
function sheep(x, y, size, { turn = 0, asleep = false, step = 0 } = {}) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(size, size)
  c.strokeStyle = '#3a3358'
  c.lineWidth = 15
  c.lineCap = 'round'
  if (!asleep)
    for (const [leg, way] of [
      [-48, 1],
      [-22, -1],
      [24, 1],
      [48, -1],
    ]) {
      c.beginPath()
      c.moveTo(leg, 40)
      // The sign in way makes neighbouring legs swing in opposite directions.
      c.lineTo(leg + Math.sin(step) * 26 * way, 92)
      c.stroke()
    }
  c.fillStyle = '#fff'
  c.beginPath()
  // Thirteen tufts sit on an ellipse; the rectangle added below fills the hollow they leave in the
  // middle.
  for (let k = 0; k < 13; k++) {
    const a = (k / 13) * Math.PI * 2
    c.moveTo(Math.cos(a) * 68 + 34, Math.sin(a) * 38)
    c.arc(Math.cos(a) * 68, Math.sin(a) * 38, 34, 0, 7)
  }
  c.rect(-70, -40, 140, 80)
  c.fill()
  c.fillStyle = '#3a3358'
  c.beginPath()
  c.ellipse(104, asleep ? 14 : -18, 31, 41, asleep ? 1.1 : 0.25, 0, 7)
  c.fill()
  c.beginPath()
  c.ellipse(76, asleep ? -8 : -38, 10, 24, 1.2, 0, 7)
  c.fill()
  // Both styles turn white because the sleeping eye is a stroked curve and the open one a filled
  // dot.
  c.strokeStyle = c.fillStyle = '#fff'
  c.lineWidth = 4
  c.beginPath()
  if (asleep) c.arc(106, 12, 8, 0.2, 2.9)
  else c.arc(112, -26, 6, 0, 7)
  if (asleep) c.stroke()
  else c.fill()
  c.fillStyle = '#fff'
  c.beginPath()
  c.arc(88, asleep ? -14 : -52, 19, 0, 7)
  c.fill()
  c.restore()
}

/** `press` from 0 to 1 is how deep something lies in it. */
function pillow(x, y, size, press) {
  c.save()
  c.translate(x, y)
  c.scale(size, size)
  const fabric = c.createLinearGradient(0, -110, 0, 110)
  fabric.addColorStop(0, '#ffffff')
  fabric.addColorStop(1, '#d9ccf5')
  c.fillStyle = fabric
  c.beginPath()
  c.moveTo(-262, -78)
  // Press lowers the middle of the top edge from -118 to -26. Both top curves use the same height
  // there, so the dent stays smooth.
  c.bezierCurveTo(-130, -118, -90, -118 + press * 92, 0, -118 + press * 92)
  c.bezierCurveTo(90, -118 + press * 92, 130, -118, 262, -78)
  c.bezierCurveTo(238, -20, 238, 30, 262, 92)
  c.bezierCurveTo(120, 122, -120, 122, -262, 92)
  c.bezierCurveTo(-238, 30, -238, -20, -262, -78)
  c.fill()
  c.strokeStyle = '#b9a6e6'
  c.lineWidth = 4
  c.stroke()
  c.font = `42px ${font}`
  c.fillStyle = '#a68fdc'
  c.textAlign = 'center'
  c.fillText('mokumo', 0, 72)
  c.restore()
}

function night(t) {
  ground(['#4a3f86', '#8b74c0', '#f0b8cf'])
  stars(t, 60)
  glow(540, 250, 300, '#fff3c4', 0.35)
  crescent(c, 540, 250, 92, '#fff3c4')
}

/**
 * The nearer hill is drawn second, and the rectangle fills the ground below its widest line.
 */
function meadow(y) {
  c.fillStyle = '#6d5aa8'
  c.beginPath()
  c.ellipse(180, y + 230, 620, 270, 0, 0, 7)
  c.fill()
  c.fillStyle = '#5a4a95'
  c.beginPath()
  c.ellipse(560, y + 290, 640, 270, 0, 0, 7)
  c.fill()
  c.fillRect(0, y + 290, W, H)
}

export default [
  [
    6,
    (t) => {
      night(t)
      cloud(130, 420, 60, 'rgba(255,255,255,.25)')
      meadow(860)
      c.fillStyle = '#f4e8ff'
      for (const x of [285, 355, 425]) c.fillRect(x, 858, 20, 150)
      c.fillRect(262, 888, 206, 18)
      c.fillRect(262, 944, 206, 18)
      // Each one is slower than the one before.
      const starts = [0, 1.3, 2.8]
      starts.forEach((start, index) => {
        // Crossings take 1.7, 2.25 and 2.8, so the sheep finish at 1.7, 3.55 and 5.6, all before
        // the shot ends at 6. Outside 0 to 1 a sheep is not drawn.
        const share = (t - start) / (1.7 + index * 0.55)
        if (share < 0 || share > 1) return
        // The jump fills the share from 0.22 to 0.78. Halfway, at 0.5, the sine is 1, the sheep is
        // 290 up and its turn passes through level.
        const leap = Math.sin(Math.min(1, Math.max(0, (share - 0.22) / 0.56)) * Math.PI)
        sheep(mix(-140, W + 140, share), 920 - leap * 290, 1.05, {
          turn: mix(-0.35, 0.35, share) * leap,
          step: t * 14,
        })
      })
      // A sheep counts 0.8 after its start, so the number changes at 0.8, 2.1 and 3.6. Since
      // starts is in ascending order, count - 1 is the newest sheep, whose time restarts the pop.
      const count = starts.filter((start) => t > start + 0.8).length
      if (count)
        words(`${count}`, {
          x: 250,
          y: 300,
          size: 250,
          font,
          fill: '#fff',
          scale: pop(t, starts[count - 1] + 0.8, 0.4),
        })
    },
  ],
  [
    4,
    (t) => {
      // Adding the first shot's length of 6 carries the star clock on across the cut.
      night(t + 6)
      meadow(860)
      const fall = ease(t, 0, 1.1)
      // The pillow lands by 1.1, the sheep hops over from 0.9 to 2, and the dent deepens from 1.5
      // to 2.3 as it settles.
      const lie = ease(t, 1.5, 2.3)
      c.fillStyle = `rgba(50,34,92,${0.4 * fall})`
      c.beginPath()
      c.ellipse(360, 1022, 290 * fall, 26, 0, 0, 7)
      c.fill()
      pillow(360, mix(-200, 900, fall), 1.1, lie)
      sheep(
        mix(-160, 330, ease(t, 0.9, 2)),
        mix(860, 822, lie) - Math.sin(ease(t, 0.9, 2) * Math.PI) * 190,
        1.25,
        {
          asleep: t > 1.95,
          step: t * 12,
        },
      )
      for (let k = 0; k < 3; k++) {
        // Each Z starts 0.45 after the last. At t = 3 the first has life 0.44 and full size, the
        // second 0.16 and about half size, and the third is still negative and skipped.
        const life = (t - 2.3 - k * 0.45) / 1.6
        if (life > 0)
          words('Z', {
            x: 500 + k * 34 + Math.sin(t * 2 + k) * 10,
            y: 740 - k * 90 - life * 40,
            size: 60 + k * 26,
            font,
            fill: '#fff',
            scale: Math.min(1, life * 3),
          })
      }
    },
  ],
  [
    4,
    (t) => {
      ground(['#cdb8f2', '#f6d3e4', '#fff1e0'])
      for (let k = 0; k < 7; k++)
        cloud(
          ((chance(k * 3) * 900 + t * (14 + k * 5)) % 980) - 130,
          140 + k * 170,
          44 + 46 * chance(k),
          'rgba(255,255,255,.6)',
        )
      // Pillow and sheep use the same bob, so the sleeper never slides off its dent.
      pillow(360, 830 + Math.sin(t * 1.6) * 14, 1.15, 0.55)
      sheep(340, 752 + Math.sin(t * 1.6) * 14, 1.2, { asleep: true })
      words('mokumo', { y: 300, size: 172, font, fill: '#6d4fc0', scale: pop(t, 0.2, 0.6) })
      words('羊、出番なし。', { y: 452, size: 68, font, fill: '#8a5a9c', scale: pop(t, 1, 0.5) })
    },
  ],
]
