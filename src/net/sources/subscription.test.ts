/*
 * Checks that `localTime` writes a moment as the clock reads at a given offset, cutting the 900
 * milliseconds off.
 */
import { expect, test } from 'vitest'

import { localTime } from './subscription'

test.each([
  [0, '2026-06-01T23:30:05+00:00'],
  [345, '2026-06-02T05:15:05+05:45'],
  [-210, '2026-06-01T20:00:05-03:30'],
])('%i minutes east of UTC the time is written as %s', (minutesEast, text) => {
  expect(localTime(new Date('2026-06-01T23:30:05.900Z'), minutesEast)).toBe(text)
})
