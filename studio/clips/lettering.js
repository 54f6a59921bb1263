// Words that are part of a picture.

import { c, ease } from './film.js'

/** Letters with outlines from the inside out; x and y are the middle of the line. */
export function words(
  text,
  {
    x = 360,
    y,
    size,
    font = "'Dela Gothic One'",
    fill = '#fff',
    outlines = [],
    turn = 0,
    scale = 1,
  },
) {
  c.save()
  c.translate(x, y)
  c.rotate(turn)
  c.scale(scale, scale)
  c.font = `${size}px ${font}`
  c.textAlign = 'center'
  c.textBaseline = 'middle'
  c.lineJoin = 'round'
  let width = outlines.reduce((sum, [line]) => sum + line, 0)
  for (const [line, colour] of outlines.toReversed()) {
    c.strokeStyle = colour
    c.lineWidth = width * 2
    c.strokeText(text, 0, 0)
    width -= line
  }
  c.fillStyle = fill
  c.fillText(text, 0, 0)
  c.restore()
}

/** From 0 past 1 and back to 1, for things that jump into the picture at a time. */
export const pop = (t, at, length = 0.45) => {
  const share = Math.min(1, Math.max(0, (t - at) / length))
  return share === 0 ? 0 : 1 + 2.7 * (share - 1) ** 3 + 1.7 * (share - 1) ** 2
}

/** Words that jump in one letter after the other. */
export function jumping(text, t, at, { x = 360, size, spacing = 1, ...style }) {
  const letters = [...text]
  letters.forEach((letter, index) => {
    const scale = pop(t, at + index * 0.09)
    if (scale > 0.01)
      words(letter, {
        ...style,
        size,
        scale,
        x: x + (index - (letters.length - 1) / 2) * size * spacing,
        turn: (index % 2 ? 0.06 : -0.06) * ease(t, at, at + 0.5),
      })
  })
}
