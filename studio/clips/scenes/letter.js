/*
 * Draws three shots of a letter that burns before its reader. Each exported entry pairs a length
 * with a function that paints the frame for its time t, from ground and glow up to embers and any
 * closing shade. The page shrinks only in the middle shot, where paper takes eased progress as its
 * burnt share.
 */
import { c, ease, embers, figure, glow, ground, mix, shade } from '../film.js'

function paper(burnt, t) {
  const edge = (angle) => {
    // Whole multiples of the angle let the rim close without a jump. Only the last term moves with
    // t, so the large bites keep their place.
    const rough =
      Math.sin(angle * 7) * 0.06 +
      Math.sin(angle * 13 + 1) * 0.04 +
      Math.sin(angle * 29 + t) * 0.015
    return mix(940, 190, burnt) * (1 + rough)
  }
  const outline = () => {
    c.beginPath()
    for (let a = 0; a < 6.3; a += 0.04)
      c.lineTo(276 + Math.cos(a) * edge(a) * 0.55, 690 + Math.sin(a) * edge(a) * 1.25)
    c.closePath()
  }
  c.save()
  c.beginPath()
  c.rect(70, 190, 580, 900)
  c.clip()
  outline()
  // Clips intersect, so paper and ink show only where page and unburnt outline overlap.
  c.clip()
  c.fillStyle = '#f1e6cc'
  c.fillRect(70, 190, 580, 900)
  c.fillStyle = '#3a2d24'
  c.font = "64px 'KouzanBrushFontGyousyo'"
  const lines = [
    '拝啓',
    '桜が咲いたら',
    '迎えに行くと',
    '約束したのに',
    '春に会おう',
    'どうか笑って',
    'いてください',
  ]
  // Columns run right to left, 78 apart; the fifth starts at 530 instead of 300.
  lines.forEach((line, column) =>
    [...line].forEach((letter, row) =>
      c.fillText(letter, 560 - column * 78, 300 + row * 80 + (column === 4 ? 230 : 0)),
    ),
  )
  outline()
  // The clip hides the outer half of each stroke, so the 44 of char shows as 22.
  c.strokeStyle = '#1c0d06'
  c.lineWidth = 44
  c.stroke()
  c.strokeStyle = '#ff7a1a'
  c.lineWidth = 13
  c.stroke()
  c.strokeStyle = '#ffe59a'
  c.lineWidth = 4
  c.stroke()
  c.restore()
}

export default [
  [
    6,
    (t) => {
      ground(['#0b0710', '#2b1016', '#0a0508'])
      glow(360, 1180, 640, '#ff7a22', 0.4 + 0.08 * Math.sin(t * 11) + 0.05 * Math.sin(t * 17))
      figure('reader', {
        y: 0.55,
        size: 1.14 + t * 0.01,
        filter: `brightness(${1 + 0.06 * Math.sin(t * 11)})`,
      })
      embers(t, 14)
    },
  ],
  [
    9,
    (t) => {
      ground(['#0c0607', '#26100c', '#0b0505'])
      glow(360, 690, 560, '#ff6a14', 0.35 + 0.06 * Math.sin(t * 12))
      paper(ease(t, 0.6, 8.4), t)
      embers(t, 26)
    },
  ],
  [
    5,
    (t) => {
      ground(['#0b0710', '#1c1020', '#0a0508'])
      figure('reader', {
        y: 0.55,
        size: 1.3 + t * 0.01,
        filter: `brightness(${mix(1, 0.55, t / 5)})`,
      })
      embers(t, 12)
      shade('#000', ease(t, 3.6, 5))
    },
  ],
]
