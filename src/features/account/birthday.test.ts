/*
 * Checks the verdicts on typed birthdays against a fixed day, and the way birthdays are written
 * and read in several time zones.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { birthdayText, checkBirthday, readBirthday } from './birthday'

// A zone set by one test must not reach the next.
afterEach(() => {
  vi.unstubAllEnvs()
})

/**
 * Noon on 15 June 2026, since months count from 0 here.
 */
const now = new Date(2026, 5, 15, 12)

// The limits lie a day apart: born on 15 June 2011 a viewer turns 15 today, born on the 16th they
// are still 14. 1 January 1900 is itself excluded.
test.each([
  ['incomplete', {}],
  ['incomplete', { year: 199, month: 12 }],
  ['invalid', { year: 2027 }],
  ['invalid', { month: 13 }],
  ['invalid', { day: 0 }],
  ['invalid', { year: 2001, month: 2, day: 29 }],
  ['valid', { year: 2000, month: 2, day: 29 }],
  ['invalid', { year: 1990, month: 4, day: 31 }],
  ['invalid', { year: 1900, month: 1, day: 1 }],
  ['valid', { year: 1900, month: 1, day: 2 }],
  ['invalid', { year: -1, month: 1, day: 2 }],
  ['invalid', { year: 2026, month: 6, day: 16 }],
  ['valid', { year: 2011, month: 6, day: 15 }],
  ['tooYoung', { year: 2011, month: 6, day: 16 }],
])('%s: %j', (state, typed) => {
  expect(checkBirthday(typed, now)).toBe(state)
})

test.each([
  ['Asia/Tokyo', { year: 1990, month: 5, day: 7 }, '1990-05-07T00:00:00+09:00'],
  // Summer time, which Korea no longer has
  ['Asia/Seoul', { year: 1987, month: 6, day: 15 }, '1987-06-15T00:00:00+10:00'],
  ['America/St_Johns', { year: 1990, month: 1, day: 31 }, '1990-01-31T00:00:00-03:30'],
  // A day that began at one
  ['America/Sao_Paulo', { year: 1990, month: 10, day: 21 }, '1990-10-21T01:00:00-02:00'],
])('a birthday in %s begins with the offset of that day', (zone, day, text) => {
  vi.stubEnv('TZ', zone)
  expect(birthdayText(day)).toBe(text)
})

test('a birthday from Japan is the same day on a phone anywhere', () => {
  // There this instant is still 6 May, 08:00, so going through a `Date` would give the wrong day.
  vi.stubEnv('TZ', 'America/Los_Angeles')
  expect(readBirthday('1990-05-07T00:00:00+09:00')).toEqual({ year: 1990, month: 5, day: 7 })
})
