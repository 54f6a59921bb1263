import { expect, test } from 'vitest'

import type { Declaration } from '../declaration'
import { equal } from '../equal'
import { makeRecord, readRecord, recordText, writeRecord, type Kind } from '../record'

const files = import.meta.glob<Record<string, Kind<object>>>(['./**/*.ts', '!./**/*.test.ts'], {
  eager: true,
})
const declared = Object.values(files).flatMap((file) => Object.entries(file))
const records = declared.filter(([, kind]) => kind.type === 'record')

test('every record and enumeration is declared once, under its own name', () => {
  const names = declared.map(([name, kind]) => [name, kind.name])
  expect(names).not.toEqual([])
  expect(names.filter(([name, declaredName]) => name !== declaredName)).toEqual([])
  expect(new Set(names.map(([name]) => name)).size).toBe(names.length)
})

test.each(records)('%s reads what it writes, and names what it misses', (name, kind) => {
  const json = sampleJson(kind) as object
  const value = readRecord(kind, Object.fromEntries(Object.entries(json).reverse()))
  const written = writeRecord(kind, value) as object
  expect(written).toEqual(json)
  expect(Object.keys(written)).toEqual(Object.keys(json))
  expect(equal(readRecord(kind, written), value)).toBe(true)
  expect(recordText(kind, value)).not.toContain('hidden')

  const failure = failureOfNothing(kind)
  if (failure) expect(() => readRecord(kind, {})).toThrow(`'${name}' failed due to: ${failure}`)
  else expect(readRecord(kind, {})).toEqual(makeRecord(kind, {}))
})

function fieldsOf(kind: Declaration) {
  return Object.entries(kind.shape!().fields)
}

function sampleJson(kind: Declaration): unknown {
  switch (kind.type) {
    case 'text':
      return kind.secret ? 'hidden' : 'shown'
    case 'int':
      return 3
    case 'num':
      return 0.5
    case 'bool':
      return false
    case 'instant':
      return '2024-05-01T00:30:00.000Z'
    case 'enumeration':
      return [...kind.members!.toWire.values()].at(-1)
    case 'list':
      return [sampleJson({ ...kind.element!, secret: kind.secret })]
    case 'map':
      return { constructor: sampleJson(kind.element!) }
    default:
      return Object.fromEntries(
        fieldsOf(kind).map(([name, field]) => [field.key ?? name, sampleJson(field)]),
      )
  }
}

/** The error of a record made of nothing, told by its declaration alone. */
function failureOfNothing(kind: Declaration): string | undefined {
  const required = fieldsOf(kind).filter(([, field]) => field.presence === 'required')
  for (const [name, field] of required) {
    const inner = field.type === 'record' && failureOfNothing(field)
    if (inner)
      return `Tried to build class "${kind.name}" but nested builder for field "${name}" threw: ${inner}`
  }
  const scalar = required.find(([, field]) => !['record', 'list', 'map'].includes(field.type))
  return (
    scalar &&
    `Tried to construct class "${kind.name}" with null for non-nullable field "${scalar[0]}".`
  )
}
