import {
  compareCalendarDates,
  readCalendarDate,
  type CalendarDate,
} from '../../models/calendarDate'
import { localTime } from '../../models/instant'

/** What the viewer has typed so far. */
export type TypedBirthday = Partial<CalendarDate>

const earliest = { year: 1900, month: 1, day: 1 }
const leastAge = 15

/** A fault in one part shows while the others are still missing. */
export function checkBirthday(
  typed: TypedBirthday,
  now: Date,
): 'incomplete' | 'invalid' | 'tooYoung' | 'valid' {
  const { year, month, day } = typed
  const today = dayOf(now)
  const isPossible =
    (year === undefined || year <= today.year) &&
    (month === undefined || (month >= 1 && month <= 12)) &&
    (day === undefined || (day >= 1 && day <= 31))
  if (!isPossible) return 'invalid'
  if (!isWhole(typed)) return 'incomplete'
  const exists = typed.day <= daysIn(typed.year, typed.month)
  const isPast =
    compareCalendarDates(typed, earliest) > 0 && compareCalendarDates(typed, today) <= 0
  if (!exists || !isPast) return 'invalid'
  return isOldEnough(typed, now) ? 'valid' : 'tooYoung'
}

export const isOldEnough = (birthday: CalendarDate, now: Date): boolean =>
  ageOn(dayOf(now), birthday) >= leastAge

/** The day on this phone. */
export const dayOf = (now: Date): CalendarDate => ({
  year: now.getFullYear(),
  month: now.getMonth() + 1,
  day: now.getDate(),
})

export const daysIn = (year: number, month: number): number =>
  new Date(Date.UTC(year, month, 0)).getUTCDate()

export function isWhole(typed: TypedBirthday): typed is CalendarDate {
  return typed.year !== undefined && typed.month !== undefined && typed.day !== undefined
}

function ageOn(today: CalendarDate, birthday: CalendarDate): number {
  const isStillToCome = compareCalendarDates(today, { ...birthday, year: today.year }) < 0
  return today.year - birthday.year - (isStillToCome ? 1 : 0)
}

/** The day that the text names, wherever it was written; undefined when it names none. */
export const readBirthday = (text: string): CalendarDate | undefined =>
  readCalendarDate(text.slice(0, 'yyyy-MM-dd'.length))

/** The day's beginning on this phone, with the offset of that day. */
export const birthdayText = ({ year, month, day }: CalendarDate): string =>
  localTime(new Date(year, month - 1, day))
