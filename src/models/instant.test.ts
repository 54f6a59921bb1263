/*
 * Writes one instant in three zones, one of them west of UTC with a half hour; its 900
 * milliseconds are cut, not rounded.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { localTime } from './instant'

afterEach(() => {
  vi.unstubAllEnvs()
})

test.each([
  ['UTC', '2026-06-01T23:30:05+00:00'],
  ['Asia/Kathmandu', '2026-06-02T05:15:05+05:45'],
  ['Pacific/Marquesas', '2026-06-01T14:00:05-09:30'],
])('in %s the time is written as %s', (zone, text) => {
  vi.stubEnv('TZ', zone)
  expect(localTime(new Date('2026-06-01T23:30:05.900Z'))).toBe(text)
})
