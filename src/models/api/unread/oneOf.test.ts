import { expect, test } from 'vitest'

import { int, record, text, type Kind } from '../../record'
import { readAnyOf, readOneOf } from './oneOf'

const Named = record('Named', { name: text })
const Counted = record('Counted', { count: int })
const kinds: Kind<object>[] = [Named, Counted]

test('one kind takes the JSON, or the read fails', () => {
  expect(readOneOf(kinds, { count: 1 })).toEqual({ index: 1, value: { count: 1 } })
  expect(() => readOneOf(kinds, { name: 'a', count: 1 })).toThrow('found: Named, Counted')
  expect(() => readOneOf(kinds, {})).toThrow('any of the provided types: Named, Counted')
  expect(() => readOneOf([], {})).toThrow('Provide possible types')
})

test('every kind that takes the JSON gives a value', () => {
  const both = new Map([
    [0, { name: 'a' }],
    [1, { count: 1 }],
  ])
  expect(readAnyOf(kinds, { name: 'a', count: 1 })).toEqual(both)
  expect([...readAnyOf(kinds, { name: 'a' }).keys()]).toEqual([0])
})
