/*
 * Checks how values are written as text and when two count as equal, mostly on one record that
 * gathers the awkward fields: an absent one, secrets, a list of union cases and an object with a
 * class.
 */
import { expect, test } from 'vitest'

import { dataText, union } from './data'
import { equal } from './equal'
import {
  enumeration,
  int,
  list,
  mapOf,
  num,
  optional,
  raw,
  record,
  secret,
  text,
  type RecordOf,
} from './record'

const Size = enumeration('PlayerSizeType', ['inline', 'full'])
const Access = union('Access', { free: {}, ad: { availableCount: int, maxCount: int } })
type Access = RecordOf<typeof Access>
const Page = record('Page', {
  title: optional(text),
  offset: num,
  size: Size,
  rows: list(Access),
  headers: secret(mapOf(text)),
  cookies: secret(list(text)),
  player: raw<Player>(),
})

/**
 * Its prototype is its own, so `equal` goes by identity: two players with the same url differ.
 */
class Player {
  constructor(readonly url: string) {}
  toString() {
    return 'Player'
  }
}

const rows: Access[] = [{ kind: 'free' }, { kind: 'ad', availableCount: 1, maxCount: 3 }]
/**
 * The fields stand in reverse of the declared order and `title` is left out, so the expected text
 * can owe its order to `Page` alone.
 */
const page: RecordOf<typeof Page> = {
  player: new Player('a'),
  cookies: [],
  headers: { Cookie: 'c' },
  rows,
  size: 'full',
  offset: 0,
}

test('the text of a value names its type and every field in declared order', () => {
  expect(dataText(Page, page)).toBe(
    'Page(title: null, offset: 0.0, size: PlayerSizeType.full, ' +
      'rows: [Access.free(), Access.ad(availableCount: 1, maxCount: 3)], ' +
      'headers: *****, cookies: [], player: Player)',
  )
  // An empty secret is written as it is, like `cookies` above; the stars stand for content.
  expect(dataText(Page, { ...page, headers: {} })).toContain('headers: {}')
  expect(dataText(record('HomePopupState', {}), {})).toBe('HomePopupState()')
})

// Pairs of absent and null run both ways round, since a walk over the keys of one side alone would
// miss a key that the other adds.
test.each<[string, unknown, unknown, boolean]>([
  ['built apart', page, { ...page, rows: structuredClone(rows), title: undefined }, true],
  ['in another order', { ids: ['a', 'b'] }, { ids: ['b', 'a'] }, false],
  ['of another length', { ids: ['a'] }, { ids: ['a', 'b'] }, false],
  ['of another case', rows[0], { kind: 'none' }, false],
  ['absent beside null', { id: 'a' }, { id: 'a', variant: null }, false],
  ['null beside absent', { id: 'a', variant: null }, { id: 'a' }, false],
  ['absent beside empty', { list: undefined }, { list: [] }, false],
  ['both zero', { offset: 0 }, { offset: -0 }, true],
  ['both no number', { offset: NaN }, { offset: NaN }, true],
  ['at the same time', new Date(5), new Date(5), true],
  ['at another time', new Date(5), new Date(6), false],
  ['of another player', page, { ...page, player: new Player('a') }, false],
  ['a list and an object', [], {}, false],
])('values %s', (_, a, b, same) => {
  expect(equal(a, b)).toBe(same)
})
