import { readInstant } from './instant'

/** A day without a time; months count from 1. */
export interface CalendarDate {
  readonly year: number
  readonly month: number
  readonly day: number
}

/** The day of an ISO 8601 text: its own, or the one in UTC when the text names a zone. */
export function readCalendarDate(iso: string): CalendarDate | undefined {
  const date = readInstant(iso)
  if (!date) return undefined
  return /[T ].*([zZ]|[+-]\d\d(:?\d\d)?)$/.test(iso)
    ? { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, day: date.getUTCDate() }
    : { year: date.getFullYear(), month: date.getMonth() + 1, day: date.getDate() }
}

/** As in "2024-05-07"; the year is not padded. */
export function calendarDateText({ year, month, day }: CalendarDate): string {
  return [year, ...[month, day].map((part) => String(part).padStart(2, '0'))].join('-')
}

export function compareCalendarDates(a: CalendarDate, b: CalendarDate): number {
  return a.year - b.year || a.month - b.month || a.day - b.day
}
