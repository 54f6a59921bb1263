/*
 * Returns SVG markup as plain strings for larger drawings to embed. The small drawings nest:
 * figures go into a poster, posters into a wall, and a wall can be the content of a phone. Many
 * fills refer to gradients by fixed ids, so the drawing that holds them must also hold `propDefs`,
 * or they find no paint.
 */
import { at, down, linear, radial } from './picture'

// Things that several illustrations share. Put `propDefs` in once.
export const propDefs =
  linear('p-case', ['#7C809C', '#4A4E66', '#343748']) +
  linear('p-screen', ['#2B2E45', '#191B29'], down) +
  linear('p-card', ['#474B64', '#34374B'], down) +
  linear('p-warm', ['#FF7575', '#FFA800']) +
  linear('p-night', ['#3B3F8F', '#B0567F', '#FF9A6B'], down) +
  linear('p-dusk', ['#17527A', '#3AA6A0', '#F3D08B'], down) +
  linear('p-rose', ['#7A2150', '#E0526B', '#FFC0A1'], down) +
  linear('p-ink', ['#20233A', '#4D3B78', '#C77BC4'], down) +
  radial('p-glow', [
    [0, '#FF9137', 0.5],
    [0.6, '#FF9137', 0.14],
    [1, '#FF9137', 0],
  ])

export type Mood = 'night' | 'dusk' | 'rose' | 'ink'

/**
 * The outline stands on y = 0, and the translation by 60 puts that foot on the poster's lower
 * edge. Scale and lean act before it, so a figure grows and tilts about its foot.
 */
const person = (x: number, size: number, lean = 0) =>
  `<g transform="translate(${x} 60) rotate(${lean}) scale(${size})">` +
  '<path d="M-13 0c0-9 5-13 9.5-14.5-3-2-4.5-5.5-4.5-9 0-5.5 3.5-9 8-9s8 3.5 8 9c0 3.5-1.5 7-4.5 9C8-13 13-9 13 0Z"/></g>'

const figures: Record<Mood, string> = {
  night: person(14, 1.05, 4) + person(29, 0.92, -5),
  dusk: person(20, 1.25),
  rose: person(12, 0.85, 8) + person(27, 1.12, -3),
  ink: person(25, 1.2, -4),
}

// A drama poster of 40 × 60 units: a sky, a light and the people in front of it.
export function poster(mood: Mood, radius = 4) {
  const light = { night: [28, 17, 7], dusk: [12, 20, 9], rose: [22, 16, 11], ink: [11, 14, 5] }[
    mood
  ]
  // The radius is part of the id because it changes the clip shape. Posters that repeat an id have
  // the same shape, so either definition cuts them alike.
  const clip = `c-${mood}-${radius}`
  return (
    `<clipPath id="${clip}"><rect width="40" height="60" rx="${radius}"/></clipPath><g clip-path="url(#${clip})">` +
    `<rect width="40" height="60" fill="url(#p-${mood})"/>` +
    `<circle cx="${light[0]}" cy="${light[1]}" r="${light[2]}" fill="#fff" opacity=".55"/>` +
    `<g fill="#15172A" opacity=".82">${figures[mood]}</g>` +
    '<path d="M0 44h40v16H0Z" fill="#15172A" opacity=".35"/>' +
    '<path d="M6 50h22M6 54.5h14" stroke="#fff" stroke-width="2.2" stroke-linecap="round" opacity=".9"/></g>'
  )
}

// A phone of any size; `content` is drawn on its screen, from the screen's upper left corner.
export function phone(width: number, height: number, content: string, id = 'phone') {
  // The rim comes off on both sides: a width of 78 gives a rim of 3.9 and a screen 70.2 wide, the
  // width to hand to `posterWall` for its content.
  const rim = width * 0.05
  const radius = width * 0.17
  const [w, h] = [width - rim * 2, height - rim * 2]
  return (
    `<clipPath id="${id}"><rect width="${w}" height="${h}" rx="${radius - rim}"/></clipPath>` +
    `<rect width="${width}" height="${height}" rx="${radius}" fill="url(#p-case)"/>` +
    `<g transform="translate(${rim} ${rim})" clip-path="url(#${id})"><rect width="${w}" height="${h}" fill="url(#p-screen)"/>` +
    `${content}</g>` +
    `<rect x="${width * 0.36}" y="${rim * 1.9}" width="${width * 0.28}" height="${width * 0.065}" rx="${width * 0.033}" fill="#0E0F18"/>`
  )
}

// Two columns of posters, as the home shows them; `width` is that of the screen.
export function posterWall(width: number, top: number, rows: number) {
  const moods: Mood[] = ['night', 'dusk', 'rose', 'ink', 'dusk', 'night']
  // Three gaps of 5 leave the rest to two posters of 40 units: a width of 70.2 gives a scale of
  // 0.69, columns at 5 and 37.6, and 5 left over.
  const size = (width - 15) / 2 / 40
  return Array.from({ length: rows * 2 }, (_, i) =>
    at(
      5 + (i % 2) * (40 * size + 5),
      top + Math.floor(i / 2) * (60 * size + 5),
      size,
      poster(moods[i % 6]!),
    ),
  ).join('')
}

export const glow = (x: number, y: number, width: number, height: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="url(#p-glow)"/>`

// A clapperboard, 100 × 84; `open` is the angle of its arm.
export function clapper(open: number) {
  const stripes = (colour: string) =>
    `<path fill="${colour}" d="M10 0h13L13 16H0Zm27 0h13L40 16H27Zm27 0h13L67 16H54Zm27 0h13L94 16H81Z"/>`
  const arm = '<clipPath id="arm"><rect width="100" height="16" rx="4"/></clipPath>'
  // Placed twice, flat on the board and again as the arm. The arm's angle is negated because a
  // positive SVG rotation is clockwise and would press its free end down.
  const bar = `<g clip-path="url(#arm)"><rect width="100" height="16" fill="#F4F5FA"/>${stripes('#23263A')}</g>`
  return (
    `${arm}<rect y="20" width="100" height="64" rx="9" fill="url(#p-card)"/>` +
    `<g transform="translate(0 20)">${bar}</g>` +
    `<g transform="rotate(${-open} 4 18) translate(0 2)">${bar}</g>` +
    '<circle cx="6" cy="19" r="4" fill="url(#p-warm)"/>'
  )
}
