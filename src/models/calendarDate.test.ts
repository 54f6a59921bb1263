/*
 * Checks how days are read, written and ordered. A text without a zone keeps its own day wherever
 * the test runs, but 23:30 at -02:00 is 01:30 UTC, so that row gives the next day.
 */
import { expect, test } from 'vitest'

import { calendarDateText, compareCalendarDates, readCalendarDate } from './calendarDate'

test.each([
  ['2024-05-01', '2024-05-01'],
  ['2024-05-01T23:30', '2024-05-01'],
  ['2024-05-01T23:30:00-02:00', '2024-05-02'],
  ['0987-03-05', '987-03-05'],
])('the day of %s is %s', (iso, day) => {
  expect(calendarDateText(readCalendarDate(iso)!)).toBe(day)
})

test('days order by year, month and day', () => {
  const days = ['2024-05-02', '2024-05-01', '2023-12-31', '2024-04-30'].map((iso) =>
    readCalendarDate(iso)!,
  )
  expect(days.sort(compareCalendarDates).map(calendarDateText)).toEqual([
    '2023-12-31',
    '2024-04-30',
    '2024-05-01',
    '2024-05-02',
  ])
})
