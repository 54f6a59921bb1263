const isoDate = /^([+-]?\d{4,6})-?(\d\d)-?(\d\d)/
const isoTime = /^[T ](\d\d)(?::?(\d\d)(?::?(\d\d)(?:[.,](\d+))?)?)?/
const isoZone = /^ ?(?:[zZ]|([+-])(\d\d)(?::?(\d\d))?)$/
/** As nearly all come, some of them by the thousand: the engine reads that many times faster. */
const commonForm = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(?:\.\d{3})?Z$/

/**
 * The time that an ISO 8601 text names; undefined when it is none, or absent. Without a zone that is
 * local time, also for a bare date, which `Date.parse` would take as UTC.
 */
export function readInstant(iso: string | null | undefined): Date | undefined {
  if (!iso) return undefined
  const common = commonForm.test(iso) ? Date.parse(iso) : NaN
  if (!Number.isNaN(common)) return new Date(common)
  const date = isoDate.exec(iso)
  if (!date) return undefined
  const afterDate = iso.slice(date[0].length)
  const time = isoTime.exec(afterDate)
  const afterTime = time ? afterDate.slice(time[0].length) : afterDate
  const zone = time && isoZone.exec(afterTime)
  if (afterTime !== '' && !zone) return undefined

  const [year, month, day] = numbers(date) as [number, number, number]
  const [hour = 0, minute = 0, second = 0] = time ? numbers(time) : []
  const millisecond = Number((time?.[4] ?? '').padEnd(3, '0').slice(0, 3))
  const result = new Date(0)
  if (zone) {
    const [hours, minutes] = [Number(zone[2] ?? 0), Number(zone[3] ?? 0)]
    const offset = (hours * 60 + minutes) * (zone[1] === '-' ? -1 : 1)
    result.setUTCFullYear(year, month - 1, day)
    result.setUTCHours(hour, minute - offset, second, millisecond)
  } else {
    result.setFullYear(year, month - 1, day)
    result.setHours(hour, minute, second, millisecond)
  }
  return result
}

const numbers = (match: RegExpExecArray) => match.slice(1, 4).map((part) => Number(part ?? 0))

/** The phone's own time with its distance from UTC: "2026-06-01T12:00:00+09:00". */
export function localTime(date: Date): string {
  const minutesEast = -date.getTimezoneOffset()
  const distance = Math.abs(minutesEast)
  const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()]
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()]
  const zone = [Math.floor(distance / 60), distance % 60]
  return `${padded(day, '-')}T${padded(time, ':')}${minutesEast < 0 ? '-' : '+'}${padded(zone, ':')}`
}

const padded = (parts: readonly number[], separator: string) =>
  parts.map((part) => String(part).padStart(2, '0')).join(separator)
