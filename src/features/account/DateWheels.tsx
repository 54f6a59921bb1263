/*
 * Three scrolling columns serve as wheels for one date, which the parent holds. Scrolling is the
 * one way to a new value: a wheel works out the row it stands at and reports it, and the date is
 * then limited to a possible day before onChange. Clicks and arrow keys merely scroll, and the
 * value follows from the scroll events.
 */
import { useAtomValue } from 'jotai'
import { useLayoutEffect, useRef, type KeyboardEvent } from 'react'

import { localeAtom } from '../../i18n/locale'
import type { CalendarDate } from '../../models/calendarDate'
import { daysIn } from './birthday'
import styles from './DateWheels.module.css'

interface Props {
  date: CalendarDate
  firstYear: number
  /** No later day can be chosen. */
  last: CalendarDate
  onChange: (date: CalendarDate) => void
}

/** A date on three wheels that turn under the finger. */
export function DateWheels({ date, firstYear, last, onChange }: Props) {
  // Only the last year and its last month are cut short. With 15 June 2025 as `last`, 2025 has 6
  // months and its June 15 days.
  const monthsIn = (year: number) => (year === last.year ? last.month : 12)
  const daysOf = (year: number, month: number) =>
    year === last.year && month === last.month ? last.day : daysIn(year, month)

  function turn(part: Partial<CalendarDate>) {
    const { year, month, day } = { ...date, ...part }
    // The month is limited before the day, because the number of days depends on it. With 15 June
    // 2025 as `last`, turning 31 December 2024 to 2025 gives month 6 and then day 15.
    const nearest = Math.min(month, monthsIn(year))
    onChange({ year, month: nearest, day: Math.min(day, daysOf(year, nearest)) })
  }

  const { year, month, day } = date
  return (
    // A sheet around them would take their turns for its own.
    <div className={styles.wheels} data-base-ui-swipe-ignore="">
      <Wheel
        part="year"
        value={year}
        from={firstYear}
        to={last.year}
        onChange={(value) => turn({ year: value })}
      />
      <Wheel
        part="month"
        value={month}
        to={monthsIn(year)}
        onChange={(value) => turn({ month: value })}
      />
      <Wheel
        part="day"
        value={day}
        to={daysOf(year, month)}
        onChange={(value) => turn({ day: value })}
      />
    </div>
  )
}

/**
 * Fills in the parts a wheel does not show. January has 31 days and the 1st exists in every month,
 * so no value rolls over into another month while it is formatted.
 */
const anyDay: CalendarDate = { year: 2000, month: 1, day: 1 }

interface WheelProps {
  part: keyof CalendarDate
  value: number
  from?: number
  to: number
  onChange: (value: number) => void
}

/** When its values become fewer, the browser itself turns it back to the last of them. */
function Wheel({ part, value, from = 1, to, onChange }: WheelProps) {
  const wheel = useRef<HTMLDivElement>(null)
  // The height of the first row converts between scroll position and value, so all rows must be
  // equally high.
  const first = useRef<HTMLDivElement>(null)
  const locale = useAtomValue(localeAtom)
  const format = new Intl.DateTimeFormat(locale, { [part]: part === 'month' ? 'long' : 'numeric' })
  const textOf = (number: number) => {
    const { year, month, day }: CalendarDate = { ...anyDay, [part]: number }
    return format.format(new Date(year, month - 1, day))
  }

  // Kept from the first render, since the wheel is placed just once, before the browser paints.
  // Moving it at later changes of `value` would work against the finger. The year 2000 on a wheel
  // from 1900 starts at row 100.
  const start = useRef(value - from)
  useLayoutEffect(() => {
    wheel.current!.scrollTop = start.current * first.current!.offsetHeight
  }, [])

  function read() {
    // Rounds to the nearest row: with rows of 40 pixels, a position of 4030 gives 100.75, so row
    // 101, which is 2001 on a wheel from 1900.
    const turned = from + Math.round(wheel.current!.scrollTop / first.current!.offsetHeight)
    // Many scroll events fall on the same row, and those report nothing. A position beyond `to`,
    // possible while the list has just become shorter, is ignored as well.
    if (turned !== value && turned <= to) onChange(turned)
  }

  function turnTo(number: number) {
    // No limits are needed here: the browser stops at either end, so an arrow key on the first or
    // last value stays there.
    const top = (number - from) * first.current!.offsetHeight
    wheel.current!.scrollTo({ top, behavior: 'smooth' })
  }

  function onKeyDown(event: KeyboardEvent) {
    const step = { ArrowUp: -1, ArrowDown: 1 }[event.key]
    if (!step) return
    // Keeps the browser's own scrolling by arrow key from adding to the step. Other keys have
    // returned before this and keep their effect.
    event.preventDefault()
    turnTo(value + step)
  }

  return (
    <div
      ref={wheel}
      className={styles.wheel}
      role="spinbutton"
      tabIndex={0}
      aria-label={new Intl.DisplayNames(locale, { type: 'dateTimeField' }).of(part)}
      aria-valuenow={value}
      aria-valuetext={textOf(value)}
      onScroll={read}
      onKeyDown={onKeyDown}
    >
      {Array.from({ length: to - from + 1 }, (_, index) => from + index).map((number, index) => (
        <div
          key={number}
          ref={index === 0 ? first : undefined}
          className={styles.row}
          onClick={() => turnTo(number)}
        >
          {textOf(number)}
        </div>
      ))}
    </div>
  )
}
