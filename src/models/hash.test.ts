/*
 * Pins exact hashes, so a change to the mixing shows at once. In the first list -1 and 0x1fffffff
 * agree because their low 29 bits are the same.
 */
import { expect, test } from 'vitest'

import { hashRecord } from './hash'
import { bool, int, record } from './record'

test('a hash folds every field, in declared order', () => {
  const One = record('One', { a: int })
  const Two = record('Two', { a: int, b: int })
  const Flags = record('Flags', { a: bool, b: bool })
  expect([0, 1, 2, -1, 0x1fffffff].map((a) => hashRecord(One, { a }))).toEqual([
    0, 307143837, 77449531, 97342612, 97342612,
  ])
  // The same two numbers swapped must differ: position counts.
  expect(hashRecord(Two, { a: 1, b: 2 })).toBe(93096440)
  expect(hashRecord(Two, { a: 2, b: 1 })).toBe(405401106)
  expect(hashRecord(Flags, { a: true, b: false })).toBe(422122158)
  expect(hashRecord(Flags, { a: false, b: true })).toBe(198408770)
})
