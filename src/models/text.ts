/*
 * Turns a value into text by following its declaration, either over several lines or in one. Each
 * form handles records itself and leaves lists, maps and plain values to textOf, handing it a
 * function for the items so that nested values keep the same form. Both check for secrets before
 * they format anything, at every level they reach.
 */
import { planOf, type Declaration, type Values } from './declaration'

/** The record's name, then a line for each field that is set. */
export function linesOf(kind: Declaration, value: unknown, indent = ''): string {
  if (isHidden(kind, value)) return '*****'
  // The indent is passed on unchanged, so a record in a list closes at the depth of the field that
  // holds the list.
  if (kind.type !== 'record')
    return textOf(kind, value, (element, item) => linesOf(element, item, indent))
  const { name, slots } = planOf(kind)
  const inner = `${indent}  `
  const lines = slots.map((slot) => {
    const held = (value as Values)[slot.name]
    // The loose comparison skips null and undefined, while false, 0 and '' still get their line.
    return held == null ? '' : `${inner}${slot.name}=${linesOf(slot.kind, held, inner)},\n`
  })
  return `${name} {\n${lines.join('')}${indent}}`
}

/** The record's name and all its fields in one line. */
export function lineOf(kind: Declaration, value: unknown): string {
  if (value == null) return 'null'
  if (isHidden(kind, value)) return '*****'
  switch (kind.type) {
    case 'num':
      // A whole number keeps a decimal: 2 gives "2.0", 2.5 gives "2.5". NaN and the infinities
      // aren't integers and go through String.
      return Number.isInteger(value) ? (value as number).toFixed(1) : String(value)
    case 'enumeration':
      return `${kind.name}.${value as string}`
    case 'record': {
      const { name, fields } = kind.shape!()
      return `${name}(${fieldsLine(fields, value)})`
    }
    default:
      return textOf(kind, value, lineOf)
  }
}

export function fieldsLine(fields: Readonly<Record<string, Declaration>>, value: unknown): string {
  // Absent fields are kept here and show as "null", unlike in linesOf.
  return Object.entries(fields)
    .map(([name, field]) => `${name}: ${lineOf(field, (value as Values)[name])}`)
    .join(', ')
}

function textOf(
  kind: Declaration,
  value: unknown,
  itemText: (element: Declaration, item: unknown) => string,
) {
  switch (kind.type) {
    case 'instant':
      return (value as Date).toISOString()
    case 'list':
      return `[${(value as unknown[]).map((item) => itemText(kind.element!, item)).join(', ')}]`
    case 'map': {
      const entries = Object.entries(value as Values)
      return `{${entries.map(([key, item]) => `${key}: ${itemText(kind.element!, item)}`).join(', ')}}`
    }
    default:
      return kind.describe(value)
  }
}

/** An empty secret shows, since it tells only that there is none. */
function isHidden({ secret, type }: Declaration, value: unknown) {
  const holder = type === 'list' || type === 'map'
  return secret && value !== '' && !(holder && Object.keys(value as object).length === 0)
}
