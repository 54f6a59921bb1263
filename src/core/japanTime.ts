import { DAY_MS, HOUR_MS } from './clock'

/** Japan has no daylight-saving time. */
const OFFSET_MS = 9 * HOUR_MS

/** The calendar fields of an instant in Japan, whatever the phone's zone. */
export interface JapanTime {
  readonly year: number
  /** 1 to 12. */
  readonly month: number
  readonly day: number
  readonly hour: number
  readonly minute: number
}

export function toJapanTime(instant: Date): JapanTime {
  const shifted = new Date(instant.getTime() + OFFSET_MS)
  return {
    year: shifted.getUTCFullYear(),
    month: shifted.getUTCMonth() + 1,
    day: shifted.getUTCDate(),
    hour: shifted.getUTCHours(),
    minute: shifted.getUTCMinutes(),
  }
}

/** Such as "2026-06-01T12:00:00.000+09:00". */
export function toJapanTimeText(instant: Date): string {
  return new Date(instant.getTime() + OFFSET_MS).toISOString().replace('Z', '+09:00')
}

/** Days past the end of a month roll over into the next one. */
export function japanDateTime(
  year: number,
  month: number,
  day: number,
  hour = 0,
  minute = 0,
): Date {
  return new Date(Date.UTC(year, month - 1, day, hour, minute) - OFFSET_MS)
}

/** The first moment after the reference at which clocks in Japan show the given time. */
export function nextJapanTimeAt(reference: Date, hour: number, minute = 0): Date {
  const { year, month, day } = toJapanTime(reference)
  const candidate = japanDateTime(year, month, day, hour, minute)
  return reference < candidate ? candidate : new Date(candidate.getTime() + DAY_MS)
}

export function startOfNextJapanDay(instant: Date): Date {
  const { year, month, day } = toJapanTime(instant)
  return japanDateTime(year, month, day + 1)
}
