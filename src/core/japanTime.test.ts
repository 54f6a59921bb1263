/*
 * Checks that times and days are reckoned by the clock of Japan, nine hours ahead of UTC.
 */
import { expect, test } from 'vitest'

import { japanDateTime, nextJapanTimeAt, startOfNextJapanDay } from './japanTime'

// 22:00 UTC is exactly seven there, and that moment already gives the next day's.
test.each([
  ['2026-05-05T21:59:00Z', '2026-05-05T22:00:00Z'],
  ['2026-05-05T22:00:00Z', '2026-05-06T22:00:00Z'],
])('after %s it is seven in Japan at %s', (reference, expected) => {
  expect(nextJapanTimeAt(new Date(reference), 7)).toEqual(new Date(expected))
})

test('days begin at midnight in Japan and roll over at the end of a month', () => {
  expect(startOfNextJapanDay(new Date('2026-01-31T10:00:00Z'))).toEqual(japanDateTime(2026, 2, 1))
  // 23:30 UTC is 08:30 on 2 March in Japan, so the 3rd comes next.
  expect(startOfNextJapanDay(new Date('2026-03-01T23:30:00Z'))).toEqual(japanDateTime(2026, 3, 3))
})
