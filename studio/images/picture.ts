// A picture is named by its file under assets/. Its ending says what the file becomes: an SVG is
// written as drawn, anything else is rendered from it.
export type Picture =
  | string
  | { svg: string; scale: number }
  | { frames: string[]; scale: number; delay: number | number[] }
export type Pictures = Record<string, Picture>

export const page = '#1B1D2A'
export const panel = '#2C2E3B'
export const accent = '#FF9137'
export const coral = '#FF7575'
export const amber = '#FFA800'

export function svg(width: number, height: number, content: string) {
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" ` +
    `viewBox="0 0 ${width} ${height}">${content.replace(/\s*\n\s*/g, '')}</svg>`
  )
}

type Stops = (string | [offset: number, colour: string, opacity?: number])[]

function stops(list: Stops) {
  return list
    .map((stop, index) => {
      const [offset, colour, opacity] =
        typeof stop === 'string' ? [index / (list.length - 1), stop] : stop
      const alpha = opacity === undefined ? '' : ` stop-opacity="${opacity}"`
      return `<stop offset="${offset}" stop-color="${colour}"${alpha}/>`
    })
    .join('')
}

// Without a box of its own the gradient runs over the shape that it fills, from corner to corner.
export function linear(id: string, list: Stops, box = 'x2="1" y2="1"') {
  return `<linearGradient id="${id}" ${box}>${stops(list)}</linearGradient>`
}

export function radial(id: string, list: Stops, box = '') {
  return `<radialGradient id="${id}" ${box}>${stops(list)}</radialGradient>`
}

export const down = 'x2="0" y2="1"'
export const brand = (id: string, box?: string) => linear(id, [coral, amber], box)

export function at(x: number, y: number, scale: number, content: string) {
  return `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`
}
