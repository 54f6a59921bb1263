// Tins and cups whose label runs round them.

import { c, mix } from './film.js'

/** A flat label; `draw(l, width, height)` paints it. Its middle faces the viewer at turn 0. */
export function label(width, height, draw) {
  const sheet = new OffscreenCanvas(width, height)
  const l = sheet.getContext('2d')
  l.textAlign = 'center'
  draw(l, width, height)
  return sheet
}

/** Wraps a label round a cylinder, or round a cup that is `foot` times as wide at its foot. */
export function wrap(sheet, { x, y, width, height, turn = 0, foot = 1, bend = 0.07 }) {
  const step = 3
  const depth = width * bend
  // Paints the label in upright strips, each one pixel wider than the step so that no gaps show
  // between them.
  for (let left = -width / 2; left < width / 2; left += step) {
    // The strip's middle from -1 to 1, clamped because the last strip may reach past the edge,
    // where asin gives NaN.
    const side = Math.min(1, Math.max(-1, (left + step / 2) / (width / 2)))
    // The place on the label as a share of its way round. At turn 0 the middle gives 0.5 and the
    // edges 0.25 and 0.75, so half the label shows.
    const around = Math.asin(side) / (2 * Math.PI) + turn + 0.5
    // Taking off the floor lets any turn, even a negative one, come round again; the 2 keeps the
    // source strip within the sheet.
    const from = (around - Math.floor(around)) * (sheet.width - 2)
    const drop = depth * Math.sqrt(1 - side * side)
    c.save()
    // The shear moves a strip's foot to `left * foot`: with 0.8, one that starts at -100 ends at
    // -80.
    c.transform(1, 0, (left * (foot - 1)) / height, 1, x + left, y + drop)
    c.drawImage(sheet, from, 0, 2, sheet.height, 0, 0, step + 1, height)
    c.restore()
  }
  const light = c.createLinearGradient(x - width / 2, 0, x + width / 2, 0)
  for (const [at, colour] of [
    [0, 'rgba(0,0,0,.5)'],
    [0.16, 'rgba(255,255,255,.1)'],
    [0.28, 'rgba(255,255,255,.5)'],
    [0.36, 'rgba(255,255,255,.04)'],
    [0.7, 'rgba(0,0,0,.06)'],
    [1, 'rgba(0,0,0,.55)'],
  ])
    light.addColorStop(at, colour)
  c.fillStyle = light
  c.beginPath()
  // Follows the front rim and then the curve of the foot, the same arcs as the strips, so the
  // shading covers just the label.
  c.ellipse(x, y, width / 2, depth, 0, Math.PI, 0, true)
  c.ellipse(x, y + height, (width / 2) * foot, depth * foot, 0, 0, Math.PI)
  c.fill()
}

const steel = (x, width) => {
  const shine = c.createLinearGradient(x - width / 2, 0, x + width / 2, 0)
  ;['#6d7580', '#f4f7fa', '#9aa3ad', '#dfe5ea', '#5d6570'].forEach((colour, index) =>
    shine.addColorStop(index / 4, colour),
  )
  return shine
}

/** A drink of 330 ml; x and y are its middle. */
export function tin(sheet, { x, y, height, turn = 0, tilt = 0 }) {
  const width = height * 0.53
  const neck = height * 0.055
  c.save()
  // With the origin in the middle, the tin tilts about its own centre and all below is measured
  // from there.
  c.translate(x, y)
  c.rotate(tilt)
  const top = -height / 2
  c.fillStyle = steel(0, width)
  c.beginPath()
  c.moveTo(-width / 2, top + neck)
  c.lineTo(-width * 0.42, top)
  c.lineTo(width * 0.42, top)
  c.lineTo(width / 2, top + neck)
  c.ellipse(0, height / 2 - neck, width / 2, width * 0.07, 0, 0, Math.PI)
  c.lineTo(-width * 0.42, height / 2)
  c.ellipse(0, height / 2, width * 0.42, width * 0.06, 0, Math.PI, 0, true)
  c.lineTo(width / 2, height / 2 - neck)
  c.fill()
  wrap(sheet, { x: 0, y: top + neck, width, height: height - neck * 2, turn })
  // The lid goes from wide to narrow, since each ellipse covers the middle of the last.
  for (const [size, colour] of [
    [0.42, '#e9eef2'],
    [0.385, '#9ba5b0'],
    [0.365, '#c9d1d9'],
  ]) {
    c.fillStyle = colour
    c.beginPath()
    c.ellipse(0, top, width * size, width * size * 0.17, 0, 0, 7)
    c.fill()
  }
  c.fillStyle = '#7d8792'
  c.beginPath()
  c.ellipse(width * 0.05, top, width * 0.12, width * 0.028, 0, 0, 7)
  c.fill()
  c.restore()
}

/** Steam over a warm thing: soft wisps that rise and fade. */
export function steam(t, { x, y, width, height, alpha = 0.35 }) {
  for (let k = 0; k < 9; k++) {
    // Nine wisps, evenly spread over a life of about 3.1 seconds. Their alpha is 0 at both ends of
    // it, so the jump back down isn't seen.
    const life = (t * 0.32 + k / 9) % 1
    const size = width * mix(0.14, 0.42, life)
    const left = x + width * 0.38 * Math.sin(k * 2.4 + life * 3)
    const up = y - height * life
    const puff = c.createRadialGradient(left, up, 0, left, up, size)
    puff.addColorStop(0, `rgba(255,250,240,${alpha * Math.sin(life * Math.PI)})`)
    puff.addColorStop(1, 'rgba(255,250,240,0)')
    c.fillStyle = puff
    c.fillRect(left - size, up - size, size * 2, size * 2)
  }
}
