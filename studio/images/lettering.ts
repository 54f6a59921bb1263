/*
 * Turns a text into one SVG path by reading glyph outlines straight from a WOFF file. `letters`
 * opens a font once per style, and for a character the opened font looks up the glyph index, reads
 * its contours and writes them as lines and quadratic curves at the current pen position.
 * Coordinates are flipped while the glyph is read, since fonts count y upwards and SVG downwards.
 */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { inflateSync } from 'node:zlib'

// SVG files can't bring a font along, so Latin lettering is drawn as outlines. They are read from
// the TrueType tables of the amount font.
type Glyph = { advance: number; path: string }
type Point = { x: number; y: number; onCurve: boolean }

const require = createRequire(import.meta.url)

function readTables(file: string) {
  const bytes = readFileSync(file)
  const tables = new Map<string, Buffer>()
  // The directory starts after the 44 byte header and has 20 bytes per table: tag, start, packed
  // length, full length and checksum.
  for (let entry = 44, left = bytes.readUInt16BE(12); left > 0; entry += 20, left--) {
    const start = bytes.readUInt32BE(entry + 4)
    const packed = bytes.subarray(start, start + bytes.readUInt32BE(entry + 8))
    // Equal lengths mean that the table is stored as it is, and inflating it would throw.
    const whole = packed.length === bytes.readUInt32BE(entry + 12)
    tables.set(bytes.toString('latin1', entry, entry + 4), whole ? packed : inflateSync(packed))
  }
  return (tag: string) => tables.get(tag)!
}

function glyphIndex(cmap: Buffer, code: number) {
  let table = 0
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    // Looks for a subtable of format 4, which maps ranges of characters. If there are several, the
    // last one counts.
    const offset = cmap.readUInt32BE(8 + i * 8)
    if (cmap.readUInt16BE(offset) === 4) table = offset
  }
  const double = cmap.readUInt16BE(table + 6)
  for (let at = table + 14; ; at += 2) {
    // Ranges are sorted by their last character, so the first one that doesn't end before the code
    // is the one to check.
    if (cmap.readUInt16BE(at) < code) continue
    const first = cmap.readUInt16BE(at + double + 2)
    if (first > code) throw new Error(`No letter for ${String.fromCharCode(code)}`)
    const range = at + double * 3 + 2
    const offset = cmap.readUInt16BE(range)
    const delta = cmap.readUInt16BE(at + double * 2 + 2)
    // An offset counts from the place where it is stored. Without one the code itself is shifted
    // by delta.
    const index = offset ? cmap.readUInt16BE(range + offset + (code - first) * 2) : code
    // Delta is read unsigned, so the sum has to wrap at 16 bits: -29 is stored as 65507, and 65 +
    // 65507 wraps to 36.
    return (index + delta) & 0xffff
  }
}

// Some letters are put together from others that are only moved.
function readParts(glyph: Buffer, outline: (index: number) => Point[][]) {
  const parts: Point[][] = []
  // Bit 32 says that another part follows; starting with it set lets the first part in.
  for (let at = 10, flags = 32; flags & 32;) {
    flags = glyph.readUInt16BE(at)
    const words = flags & 1
    const x = words ? glyph.readInt16BE(at + 4) : glyph.readInt8(at + 4)
    const y = words ? glyph.readInt16BE(at + 6) : glyph.readInt8(at + 5)
    for (const ring of outline(glyph.readUInt16BE(at + 2))) {
      // y is subtracted because the part's points are already flipped.
      parts.push(ring.map((point) => ({ ...point, x: point.x + x, y: point.y - y })))
    }
    at += words ? 8 : 6
  }
  return parts
}

function readContours(glyph: Buffer) {
  const count = glyph.readInt16BE(0)
  const ends = Array.from({ length: count }, (_, i) => glyph.readUInt16BE(10 + i * 2))
  const total = (ends.at(-1) ?? -1) + 1
  let at = 10 + count * 2
  // Skips the hinting instructions, whose length stands before them.
  at += 2 + glyph.readUInt16BE(at)
  const flags: number[] = []
  while (flags.length < total) {
    const flag = glyph[at++]!
    // Bit 8 means that the next byte tells how many more times the flag is repeated.
    const repeat = flag & 8 ? glyph[at++]! : 0
    for (let i = 0; i <= repeat; i++) flags.push(flag)
  }
  // x and y are stored as steps from the point before. A short step is one byte with its sign in
  // the `same` bit; otherwise that bit means no step at all. Both calls move the shared `at`, so x
  // must be read before y.
  const axis = (short: number, same: number) => {
    let value = 0
    return flags.map((flag) => {
      if (flag & short) value += flag & same ? glyph[at++]! : -glyph[at++]!
      else if (!(flag & same)) {
        value += glyph.readInt16BE(at)
        at += 2
      }
      return value
    })
  }
  const xs = axis(2, 16)
  const ys = axis(4, 32)
  const points = flags.map((flag, i): Point => ({ x: xs[i]!, y: -ys[i]!, onCurve: !!(flag & 1) }))
  return ends.map((end, i) => points.slice(i ? ends[i - 1]! + 1 : 0, end + 1))
}

function drawContour(points: Point[], scale: number, left: number) {
  const digits = scale > 0.02 ? 1 : 2
  const write = ({ x, y }: { x: number; y: number }) =>
    `${+(x * scale + left).toFixed(digits)} ${+(y * scale).toFixed(digits)}`
  const middle = (a: Point, b: Point) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 })
  const start = points.findIndex((point) => point.onCurve)
  // Starts at a point on the curve and repeats it at the end, so a control point has a successor.
  // The contour needs at least one such point.
  const ring = [...points.slice(start), ...points.slice(0, start), points[start]!]
  let path = `M${write(ring[0]!)}`
  for (let i = 1; i < ring.length; i++) {
    const point = ring[i]!
    if (point.onCurve) {
      path += `L${write(point)}`
      continue
    }
    const next = ring[i + 1]!
    // Between two control points the font leaves out the point on the curve, which is their
    // middle: 0 0 and 10 4 meet at 5 2.
    path += `Q${write(point)} ${write(next.onCurve ? next : middle(point, next))}`
    if (next.onCurve) i++
  }
  return `${path}Z`
}

function openFont(style: string) {
  const table = readTables(
    require.resolve(`@fontsource/barlow-condensed/files/barlow-condensed-latin-${style}.woff`),
  )
  const [head, cmap, loca, glyf] = [table('head'), table('cmap'), table('loca'), table('glyf')]
  const [hhea, hmtx] = [table('hhea'), table('hmtx')]
  const unitsPerEm = head.readUInt16BE(18)
  const longOffsets = head.readInt16BE(50) === 1
  // Short offsets are stored halved.
  const offset = (index: number) =>
    longOffsets ? loca.readUInt32BE(index * 4) : loca.readUInt16BE(index * 2) * 2
  const outline = (index: number): Point[][] => {
    const glyph = glyf.subarray(offset(index), offset(index + 1))
    // A space has no outline but still an advance.
    if (!glyph.length) return []
    return glyph.readInt16BE(0) < 0 ? readParts(glyph, outline) : readContours(glyph)
  }
  return (letter: string, size: number, left: number): Glyph => {
    const index = glyphIndex(cmap, letter.charCodeAt(0))
    const scale = size / unitsPerEm
    // Glyphs past the last full entry share its advance.
    const advance = hmtx.readUInt16BE(Math.min(index, hhea.readUInt16BE(34) - 1) * 4) * scale
    const rings = outline(index).map((ring) => drawContour(ring, scale, left))
    return { advance, path: rings.join('') }
  }
}

/**
 * Keeps opened fonts, so a style is read and inflated once.
 */
const fonts = new Map<string, ReturnType<typeof openFont>>()

type Style = { size: number; weight?: 600 | 700 | 800 | 900; italic?: boolean; spacing?: number }

// The outline of a text whose baseline starts at 0 0, and its width.
export function letters(text: string, { size, weight = 800, italic = true, spacing = 0 }: Style) {
  const style = `${weight}-${italic ? 'italic' : 'normal'}`
  const font = fonts.get(style) ?? openFont(style)
  fonts.set(style, font)
  let width = 0
  let path = ''
  for (const letter of text) {
    const glyph = font(letter, size, width)
    path += glyph.path
    width += glyph.advance + spacing
  }
  // Takes off the spacing after the last letter, which would push centred text aside.
  return { path, width: width - spacing }
}
