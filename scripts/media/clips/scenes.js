// The clips, shot by shot.

import {
  H,
  W,
  bokeh,
  c,
  chance,
  ease,
  embers,
  figure,
  glow,
  ground,
  load,
  mix,
  rain,
  shade,
  shoot,
  snow,
  town,
} from './film.js'

/** A train that stands from 4 to 7 and then leaves; `x` is its first carriage's front. */
function train(x, top) {
  // Four carriages of 1000 pixels follow one another at steps of 1010, which leaves a gap of 10.
  // One that lies wholly outside the picture is skipped before its windows are drawn.
  const height = 330
  for (let k = 0; k < 4; k++) {
    const left = x + k * 1010
    if (left > W || left + 1000 < 0) continue
    c.fillStyle = '#1b2740'
    c.fillRect(left, top, 1000, height)
    c.fillStyle = '#c23b2e'
    c.fillRect(left, top + height - 96, 1000, 16)
    for (let w = 0; w < 6; w++) {
      const light = c.createLinearGradient(0, top + 40, 0, top + 210)
      light.addColorStop(0, '#fff1c9')
      light.addColorStop(1, '#f0b765')
      c.fillStyle = light
      c.fillRect(left + 30 + w * 162, top + 44, 128, 150)
      // The seed is made of carriage and window, not of time, so a passenger keeps his window
      // while the train moves. Carriage 0 uses 0 to 5 and carriage 1 uses 7 to 12, so no two
      // windows share a seed.
      if (chance(k * 7 + w) < 0.5) {
        c.fillStyle = 'rgba(40,24,20,.75)'
        c.beginPath()
        // An end angle of 7 is more than a full turn of about 6.28, so the arc closes into a
        // circle; the ellipses further down do the same.
        c.arc(left + 92 + w * 162, top + 120, 24, 0, 7)
        c.fill()
        c.fillRect(left + 58 + w * 162, top + 146, 68, 48)
      }
    }
  }
}

/**
 * Paints from back to front: sky, town, track bed, the man opposite, the train, then the near
 * platform. `opposite` is the man's opacity, and 0 leaves him out. The train comes after him
 * because it runs between him and the viewer.
 */
function station(t, leaving, opposite) {
  ground(['#0a1026', '#1d2b52', '#0b1124'])
  town(0.42, { tall: 0.24, colour: '#0d1532' })
  c.fillStyle = '#2a3350'
  c.fillRect(0, H * 0.455, W, 26)
  c.fillStyle = '#10162c'
  c.fillRect(0, H * 0.475, W, H * 0.2)
  for (const x of [90, 630]) glow(x, 330, 240, '#ffdf9a', 0.5)
  if (opposite)
    figure('train_man', {
      x: 0.72,
      y: 0.375,
      size: 0.27,
      alpha: opposite,
      flip: true,
      filter: 'brightness(1.6)',
    })
  // Stops at -1500, where the first carriage is already out on the left and the second spans -490
  // to 510, so the picture is filled with train while it stands.
  const arrive = mix(900, -1500, ease(t, 1, 5))
  // Leaving starts from the same -1500, so the cut between the shots doesn't show. The square
  // makes the train gather speed, and the comparison counts as 0 or 1 to hold it still until 0.4;
  // without it the square would already shift the train before then. The last carriage is out of
  // the picture once x is below -4030, at about 3.3 seconds.
  train(leaving ? mix(-1500, -9000, ((t - 0.4) / 5) ** 2 * (t > 0.4)) : arrive, H * 0.315)
  c.fillStyle = '#39415a'
  c.fillRect(0, H * 0.66, W, H)
  c.fillStyle = '#e5b52e'
  c.fillRect(0, H * 0.69, W, 22)
}

/**
 * Draws what is left of the letter: `burnt` runs from 0, the whole sheet, to 1, a last scrap round
 * its middle. The sheet and its writing are clipped to the burning outline, then the outline
 * itself is stroked as char and embers.
 */
function paper(burnt, t) {
  // Distance from the middle to the fire at an angle. The factors 7, 13 and 29 are whole numbers,
  // so the ragged line meets itself after a full turn. Time enters the finest ripple alone: the
  // edge flickers but keeps its shape as it shrinks.
  const edge = (angle) => {
    const rough =
      Math.sin(angle * 7) * 0.06 +
      Math.sin(angle * 13 + 1) * 0.04 +
      Math.sin(angle * 29 + t) * 0.015
    return mix(940, 190, burnt) * (1 + rough)
  }
  // Stretches the edge into an upright oval about (276, 690). Unburnt, it lies outside even the
  // far corners of the sheet, so no fire shows at first; fully burnt it is roughly 104 pixels to
  // each side and 237 up and down.
  const outline = () => {
    c.beginPath()
    for (let a = 0; a < 6.3; a += 0.04)
      c.lineTo(276 + Math.cos(a) * edge(a) * 0.55, 690 + Math.sin(a) * edge(a) * 1.25)
    c.closePath()
  }
  c.save()
  c.beginPath()
  c.rect(70, 190, 580, 900)
  // Clips add up: with the next one, drawing is confined to where sheet and outline overlap. The
  // restore at the end lifts both.
  c.clip()
  outline()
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
  lines.forEach((line, column) =>
    [...line].forEach((letter, row) =>
      c.fillText(letter, 560 - column * 78, 300 + row * 80 + (column === 4 ? 230 : 0)),
    ),
  )
  outline()
  // The clip cuts off the outer half of these strokes, so 44, 13 and 4 show as bands of 22, 6.5
  // and 2 pixels inside the edge. They go from widest to narrowest, or the dark one would cover
  // the glowing ones.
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

/**
 * `far` warms the sky towards evening as the ship gets away; the time moves clouds and glints. The
 * horizon lies at y 600, which the heights given to `ferry` rely on.
 */
function sea(t, far) {
  ground(['#2b86cf', '#9fd8f2', '#fdf0cf'])
  shade('#ff9c5a', far * 0.35)
  c.fillStyle = '#fff'
  for (let k = 0; k < 6; k++) {
    c.globalAlpha = 0.8
    c.beginPath()
    c.ellipse(
      ((k * 170 + t * 7) % 900) - 90,
      300 + chance(k) * 130,
      110,
      30 + 24 * chance(k * 3),
      0,
      0,
      7,
    )
    c.fill()
  }
  // The opacity belongs to the shared canvas, so it has to be put back or the water would be drawn
  // as faintly as the clouds.
  c.globalAlpha = 1
  const water = c.createLinearGradient(0, 600, 0, H)
  water.addColorStop(0, '#4fb0d2')
  water.addColorStop(1, '#0a4479')
  c.fillStyle = water
  c.fillRect(0, 600, W, H)
  c.fillStyle = '#fff'
  for (let i = 0; i < 60; i++) {
    // The power crowds the glints towards the horizon, where they are also smaller: at depth 0 one
    // is 18 by 1.5 pixels at y 606, at depth 1 it is 88 by 5.5 at y 1266.
    const depth = chance(i * 3.3) ** 1.7
    c.globalAlpha = 0.25 + 0.3 * Math.sin(t * 1.6 + i * 2)
    c.fillRect(
      W * chance(i) + Math.sin(t * 0.7 + i) * 12,
      606 + depth * 660,
      18 + depth * 70,
      1.5 + depth * 4,
    )
  }
  c.globalAlpha = 1
}

/**
 * Drawn round a point low on the hull, so that scaling shrinks the ship towards the water rather
 * than towards its own middle. `x` and `y` place that point.
 */
function ferry(x, y, size) {
  c.save()
  c.translate(x, y)
  c.scale(size, size)
  c.fillStyle = '#fff'
  c.beginPath()
  c.moveTo(-150, -42)
  c.lineTo(160, -42)
  c.lineTo(122, 14)
  c.lineTo(-124, 14)
  c.fill()
  c.fillRect(-96, -88, 190, 48)
  c.fillRect(-56, -124, 96, 38)
  c.fillStyle = '#d43d2c'
  c.fillRect(-138, -20, 280, 10)
  c.fillRect(-10, -168, 32, 46)
  c.fillStyle = '#2b5c86'
  for (let k = 0; k < 7; k++) c.fillRect(-84 + k * 25, -74, 14, 18)
  c.restore()
}

/**
 * `open` goes from 0 to 1, `number` is the text of the floor display, and `flicker` is the
 * strength of the light, which dims both the attendant and the display.
 */
function doors(open, number, flicker) {
  ground(['#1a0f05', '#4a3212', '#140b04'])
  // Each leaf is 270 wide and slides by at most 250, so a strip of 20 pixels still shows at either
  // side when the lift is fully open.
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
    // The left leaf starts at 90 and the right one at 360, meeting in the middle of the opening.
    // Wide open they stand at -160 and 610.
    const left = side < 0 ? 90 - gap : 360 + gap
    // The gradient is laid from the leaf's own edge, so the sheen travels with the brass instead
    // of staying put on the screen.
    const brass = c.createLinearGradient(left, 0, left + 270, 0)
    for (const [at, colour] of [
      [0, '#6b5020'],
      [0.3, '#d8b765'],
      [0.55, '#7c5f2a'],
      [0.9, '#c9a552'],
      [1, '#4a3614'],
    ])
      brass.addColorStop(at, colour)
    // Clipping to the opening lets a leaf vanish behind the frame; otherwise it would slide across
    // the wall.
    c.save()
    c.beginPath()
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
  // Back to the usual alignment, because the canvas is shared and `paper` places its letters by
  // their left edges.
  c.textAlign = 'left'
}

const floors = ['1', 'B1', 'B2', 'B3', 'B4', 'B5', 'B6', 'B7']

/**
 * A lit window with someone in it. The figure is clipped to the panes, while the middle bar comes
 * after the restore so that it stands in front of the figure.
 */
function room(x, y, width, height, name, flip, warm, t) {
  c.fillStyle = '#241a30'
  c.fillRect(x - 14, y - 14, width + 28, height + 28)
  c.save()
  c.beginPath()
  c.rect(x, y, width, height)
  c.clip()
  const light = c.createLinearGradient(x, y, x, y + height)
  light.addColorStop(0, warm)
  light.addColorStop(1, '#a4552a')
  c.fillStyle = light
  c.fillRect(x, y, width, height)
  // Figures take their place and size as fractions of the picture, hence the divisions by `W` and
  // `H`. The sine lets the person sway by 2 pixels.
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

/**
 * The nose points to the right at a `turn` of 0, so a flight to the left needs half a turn added.
 * The second triangle is the shaded wing beneath.
 */
function plane(x, y, turn, size) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(size, size)
  c.fillStyle = '#fff'
  c.beginPath()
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

/**
 * The ring spins upright, topples between 3.6 and 6.4 and has stopped rattling by 6.9, which
 * leaves it lying still for the rest of its 7.5 seconds. `fall` drives it all, from 0 upright to 1
 * flat.
 */
function spinningRing(t) {
  ground(['#120b0d', '#3a1d1f', '#140a0b'])
  glow(360, 560, 620, '#7a3a2a', 0.5)
  const fall = ease(t, 3.6, 6.4)
  // Multiplied by `fall` and by what is left of the rattle, so it is 0 both while the ring stands
  // and once it has come to rest. In between the tilt stays within 0.16 radians.
  const wobble = Math.sin(t * mix(9, 34, fall)) * (1 - ease(t, 5.9, 6.9)) * fall * 0.16
  const open = mix(Math.abs(Math.cos(t * 6.5)), 0.3, fall)
  const tall = mix(1, 0.3, fall)
  const y = mix(700, 838, fall)
  c.save()
  c.translate(360, y)
  c.rotate(wobble)
  c.scale(1.45, 1.45)
  c.fillStyle = 'rgba(0,0,0,.45)'
  c.beginPath()
  c.ellipse(0, mix(178, 24, fall), 190, 24, 0, 0, 7)
  c.fill()
  for (const [width, colour] of [
    [40, '#8a5a1c'],
    [30, '#e6b552'],
    [10, '#fff2c4'],
  ]) {
    c.strokeStyle = colour
    c.lineWidth = width
    c.beginPath()
    // Upright, the width follows the spin while the height stays 168; the floor of 0.06 keeps a
    // ring seen edge-on about 10 pixels from its middle. Lying down it widens to 168 and flattens
    // to 50, a circle seen at a slant.
    c.ellipse(0, 0, 168 * mix(Math.max(0.06, open), 1, fall), 168 * tall, 0, 0, 7)
    c.stroke()
  }
  c.restore()
  // The glint is placed on the canvas itself, after the restore. It swings with the spin and
  // settles over the middle as `fall` nears 1.
  glow(
    360 + Math.cos(t * 6.5) * 120 * (1 - fall),
    y - 150 * tall,
    90,
    '#fff3c0',
    0.55 + 0.4 * Math.sin(t * 13),
  )
}

/**
 * The sway takes its phase from `x`, so neighbours don't swing together. A `letter` is optional
 * and is written inside the turned, scaled frame, so it moves with the paper.
 */
function lantern(x, y, size, t, letter) {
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

/**
 * Places and sizes depend on the index alone and stay fixed; time changes just the opacity. The
 * fourth power keeps most stars close to 2 pixels and lets a few come near 4.
 */
function stars(t, count = 130) {
  c.fillStyle = '#fff'
  for (let i = 0; i < count; i++) {
    c.globalAlpha = 0.3 + 0.5 * chance(i) + 0.2 * Math.sin(t * 1.4 + i)
    c.fillRect(
      W * chance(i * 1.9),
      H * chance(i * 4.7),
      2 + 2 * chance(i * 8) ** 4,
      2 + 2 * chance(i * 8) ** 4,
    )
  }
  c.globalAlpha = 1
}

function sun(x, y, radius, t) {
  glow(x, y, radius * 2.3, '#ff6a12', 0.55)
  const fire = c.createRadialGradient(x, y, 0, x, y, radius)
  for (const [at, colour] of [
    [0, '#fffbe2'],
    [0.5, '#ffd65c'],
    [0.85, '#ff8a1e'],
    [1, '#e04a08'],
  ])
    fire.addColorStop(at, colour)
  c.fillStyle = fire
  c.beginPath()
  for (let a = 0; a < 6.3; a += 0.02) {
    // The rim ripples by at most 0.7 per cent, about 2 pixels at a radius of 300. Whole factors of
    // the angle make it close without a step.
    const r = radius * (1 + 0.004 * Math.sin(a * 9 + t) + 0.003 * Math.sin(a * 17 - t * 1.7))
    c.lineTo(x + Math.cos(a) * r, y + Math.sin(a) * r)
  }
  c.fill()
}

/**
 * A quick wave multiplied by a slow one gives bursts that run along the line. `strength` scales
 * the swing, at most 60 pixels; at 0 a flat line remains.
 */
function signal(t, strength) {
  c.strokeStyle = '#7fe0ff'
  c.lineWidth = 4
  c.beginPath()
  for (let x = 0; x <= W; x += 6)
    c.lineTo(x, 1060 + Math.sin(x * 0.045 + t * 8) * Math.sin(x * 0.011 + t * 2.2) * 60 * strength)
  c.stroke()
}

/**
 * Each clip is a list of shots, given as their length in seconds and a function that paints one
 * moment. The time passed to it starts at 0 in each shot. Nothing moves by itself between frames:
 * a picture follows from `t` alone, so layers are painted afresh from back to front. The names are
 * also those of the scores in sound.ts.
 */
const scenes = {
  platform: [
    [
      7,
      (t) => {
        station(t, false, 0)
        figure('waiting', { x: 0.38, y: 0.74 - t * 0.002, size: 1.02 + t * 0.006 })
        rain(t)
      },
    ],
    [
      5,
      (t) => {
        ground(['#16203c', '#2c3c66', '#10172c'])
        bokeh(t, { colours: ['#ffcf8a', '#8fb4ff'], top: 0.1, bottom: 0.5 })
        figure('missed', { x: 0.5, y: 0.56, size: 1.16 + t * 0.012 })
        for (let k = 0; k < 3; k++) {
          // Three bands of light 420 apart share a loop of 1260, from -300 to 960, so they jump
          // back while outside the picture. The growing rate is multiplied by the whole time, so
          // the real speed rises from 120 to 1680 pixels a second, not to 900.
          const x = ((k * 420 + t * mix(120, 900, t / 5)) % 1260) - 300
          const light = c.createLinearGradient(x, 0, x + 240, 0)
          light.addColorStop(0, 'transparent')
          light.addColorStop(0.5, 'rgba(255,206,130,.34)')
          light.addColorStop(1, 'transparent')
          c.fillStyle = light
          c.fillRect(x, 0, 240, H)
        }
        rain(t, 0.2, 40)
      },
    ],
    [
      12,
      (t) => {
        // The man opposite appears from 5 to 7, well after the last carriage has gone by.
        station(t, true, ease(t, 5, 7))
        figure('waiting', { x: 0.38, y: 0.73, size: 1.06 })
        rain(t, 0.35 * (1 - ease(t, 6, 10)))
      },
    ],
  ],

  letter: [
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
        // The burning ends at 8.4 of 9 seconds, so the remaining scrap can be read for a moment.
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
  ],

  ferry: [
    [
      9,
      (t) => {
        // Distance in this shot ends at 0.4 for the sea, which is where the last shot of the clip
        // takes it up.
        const far = ease(t, 0, 9)
        sea(t, far * 0.4)
        ferry(mix(470, 560, far), mix(720, 640, far), mix(1.5, 0.62, far))
        const snapped = ease(t, 3, 5.5)
        ;['#ff5a5a', '#ffd84a', '#6ad08a', '#fff'].forEach((colour, k) => {
          // Four paper streamers from hand to ship. As `snapped` goes to 1 their far ends drop
          // from y 680 to 1190 and their middles sag; then they fade out between 6.5 and 8.5.
          c.strokeStyle = colour
          c.lineWidth = 5
          c.globalAlpha = 1 - ease(t, 6.5, 8.5)
          c.beginPath()
          c.moveTo(300 + k * 24, 980)
          c.quadraticCurveTo(
            430,
            780 + snapped * 330 + k * 18,
            mix(430 + k * 20, 390 + k * 30, snapped),
            mix(680, 1190, snapped),
          )
          c.stroke()
        })
        c.globalAlpha = 1
        figure('islander', { x: 0.4, y: 0.72, size: 0.92 })
      },
    ],
    [
      5,
      (t) => {
        ground(['#5fb4e4', '#d7f0f4', '#fbe7c2'])
        bokeh(t, { colours: ['#fff'], top: 0.4, bottom: 0.9, size: 30 })
        figure('summer_face', { y: 0.56, size: 1.2 + t * 0.01, x: 0.52 })
      },
    ],
    [
      8,
      (t) => {
        const far = 0.4 + 0.6 * ease(t, 0, 8)
        // Adding 9, the length of the first shot, carries clouds and glints on from where they
        // were.
        sea(t + 9, far)
        ferry(mix(560, 500, t / 8), 622, mix(0.6, 0.14, ease(t, 0, 8)))
        figure('islander', { x: 0.4, y: 0.72, size: 0.92 })
        shade('#ff8a4a', 0.1 * far)
      },
    ],
  ],

  lift: [
    [
      9,
      (t) => {
        // A new floor every 1.15 seconds: B7, the last entry, comes at 8.05, and the limit of 7
        // keeps the index within `floors`.
        const floor = Math.min(7, Math.floor(t / 1.15))
        // From B4 on the light gets a new strength nine times a second, since the rounded-down
        // seed holds for a ninth. Below 0.25 `doors` darkens the number, and the shade below
        // deepens at the same limit.
        const flicker = floor > 3 ? chance(Math.floor(t * 9)) : 1
        doors(0, floors[floor], flicker)
        shade('#000', (floor / 7) * 0.35 + (flicker < 0.25 ? 0.2 : 0))
      },
    ],
    [
      6,
      (t) => {
        c.save()
        // Moves the middle to the origin, scales and moves it back, so the view closes in on the
        // middle of the doors rather than on the top left corner.
        c.translate(360, 640)
        c.scale(1 + t * 0.03, 1 + t * 0.03)
        c.translate(-360, -640)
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
  ],

  snow: [
    [
      14,
      (t) => {
        ground(['#0c1936', '#3c5c8a', '#93a9c2'])
        c.fillStyle = '#2a4268'
        c.beginPath()
        for (const [x, y] of [
          [0, 800],
          [0, 600],
          [150, 430],
          [300, 590],
          [470, 380],
          [620, 560],
          [720, 470],
          [720, 800],
        ])
          c.lineTo(x, y)
        c.fill()
        // How far each of the two gate lanterns has gone out: the left from 8.5 to 9, the right
        // from 10.5 to 11. Each also darkens the scene by 0.16.
        const dark = [ease(t, 8.5, 9), ease(t, 10.5, 11)]
        figure('empty_gate', { y: 0.53, size: 1.28 })
        const away = ease(t, 0, 12)
        // The traveller shrinks from 1.5 to 0.62 and rises a little, which reads as walking away.
        // The bobbing of the steps fades with distance.
        figure('lone_traveller', {
          x: 0.5,
          y: mix(0.57, 0.5, away) + Math.abs(Math.sin(t * 3.4)) * 0.004 * (1 - away),
          size: mix(1.5, 0.62, away),
          turn: Math.sin(t * 3.4) * 0.008,
        })
        ;[198, 524].forEach((x, k) => glow(x, 486, 150, '#ff9a3c', 0.7 * (1 - dark[k])))
        shade('#0a1630', 0.16 * (dark[0] + dark[1]))
        snow(t)
      },
    ],
    [
      6,
      (t) => {
        ground(['#2b3f63', '#8ea5c0', '#c9d5e2'])
        figure('snow_wife', { y: 0.56, size: 1.24 + t * 0.012 })
        snow(t + 20, 60)
      },
    ],
  ],

  office: [
    [
      8,
      (t) => {
        ground(['#060a1a', '#142044', '#0a0f22'])
        const out = ease(t, 0, 7)
        town(1.05, {
          tall: 0.85,
          step: 190,
          colour: '#0b1128',
          // Each window has its own fixed limit and goes dark when `out` passes it. Number 108 is
          // exempt and is left alone for the last second. It counts in the order of `town`, so
          // check which window it is after changing `step` or `tall`.
          lit: (index) => chance(index * 3.7) > out || index === 108,
        })
        glow(560, 180, 160, '#dfe8ff', 0.5)
      },
    ],
    [
      7,
      (t) => {
        ground(['#0a1226', '#18294e', '#0a1020'])
        bokeh(t, { colours: ['#ffb86a', '#6a9cff'], top: 0.1, bottom: 0.55 })
        figure('night_worker', { y: 0.56, size: 1.14 + t * 0.01 })
        // After 2 seconds the light blinks about 1.4 times a second, on while the sine is
        // positive.
        const ringing = t > 2 && Math.sin(t * 9) > 0
        glow(90, 1160, 300, '#ff3a2a', ringing ? 0.75 : 0.12)
      },
    ],
    [
      6,
      (t) => {
        ground(['#0a1130', '#1c2c66', '#0c1330'])
        bokeh(t, { colours: ['#ffcf8a', '#8fb8ff'], top: 0.1, bottom: 0.6 })
        figure('call_handler', { y: 0.57, size: 1.18 + t * 0.01 })
      },
    ],
  ],

  windows: [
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
        // The paper plane crosses from 3 to 7 and returns from 9.5 to 13. It is drawn for 0.2
        // seconds longer, so it rests briefly before it is gone. The sine lifts the path into an
        // arc, as 3.1 is nearly half a turn.
        const go = ease(t, 3, 7)
        const back = ease(t, 9.5, 13)
        if (t > 3 && t < 7.2)
          plane(
            mix(240, 520, go),
            mix(470, 690, go) - Math.sin(go * 3.1) * 190,
            mix(-0.7, 0.8, go),
            0.9,
          )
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
  ],

  ring: [
    [
      4,
      (t) => {
        ground(['#3a2018', '#a8734c', '#2a140e'])
        bokeh(t, { colours: ['#ffe0a8'], top: 0, bottom: 0.7 })
        figure('bridegroom', { y: 0.56, size: 1.16 + t * 0.012 })
      },
    ],
    [7.5, (t) => spinningRing(t)],
    [
      3.5,
      (t) => {
        ground(['#3a2018', '#8a5a3a', '#1a0d09'])
        // The 3.5 in the dimming is the length of this shot; the two have to change together, as
        // do similar divisions in other shots.
        figure('bridegroom', {
          y: 0.58,
          size: 1.42 + t * 0.02,
          filter: `brightness(${mix(1, 0.4, t / 3.5)})`,
        })
      },
    ],
  ],

  lanterns: [
    [
      14,
      (t) => {
        ground(['#070a26', '#1f2462', '#3a2a5c'])
        stars(t)
        figure('moon_inn', { y: mix(0.62, 0.54, ease(t, 0, 14)), size: mix(1.0, 1.22, t / 14) })
        for (let i = 0; i < 13; i++) {
          // One number sets both size and speed, so near lanterns are larger and rise faster. Each
          // climbs 1600 pixels from 200 below the picture and then starts again.
          const depth = 0.25 + 0.75 * chance(i * 2.9)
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
  ],

  orbit: [
    [
      8,
      (t) => {
        ground(['#02030a', '#060916', '#0a0714'])
        stars(t)
        sun(110, 420, 300 + t * 3, t)
        figure('astronaut', {
          x: 0.6,
          y: 0.6 + Math.sin(t * 0.7) * 0.008,
          size: 1.08,
          turn: Math.sin(t * 0.5) * 0.02,
        })
      },
    ],
    [
      7,
      (t) => {
        ground(['#060a18', '#10203a', '#050812'])
        bokeh(t, { colours: ['#4aa8ff', '#ffb14a'], top: 0.1, bottom: 0.5, size: 22 })
        figure('controller', { x: 0.5, y: 0.6, size: 1.4 + t * 0.008 })
        // The signal dies to a flat line between 2.5 and 4; in the next shot it comes back from 3
        // to 5.
        signal(t, 1 - ease(t, 2.5, 4))
      },
    ],
    [
      9,
      (t) => {
        ground(['#02030a', '#060916', '#02030a'])
        stars(t)
        sun(mix(360, 330, t / 9), 380, mix(230, 130, ease(t, 0, 9)), t)
        signal(t, ease(t, 3, 5))
        glow(mix(250, 520, t / 9), mix(880, 820, t / 9), 60, '#9fd8ff', 0.9)
      },
    ],
  ],
}

// Names in a module aren't global, so what the page is to be driven with is hung on `window`.
// `frame` hands over all shots of a clip, and `shoot` gets the time along with them.
window.load = load
window.frame = (clip, t) => shoot(scenes[clip], t)
