/*
 * Three text inputs that together edit one birthday. The text stays here just as it was typed,
 * while the parent receives numbers through onChange and passes back the birthday and its fault.
 * After a change the edited part is also checked by itself, which decides whether the focus moves
 * on.
 */
import { useId, useRef, useState } from 'react'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import type { CalendarDate } from '../../models/calendarDate'
import { classes } from '../../ui/classes'
import { checkBirthday, type TypedBirthday } from './birthday'
import styles from './BirthdayFields.module.css'

interface Props {
  birthday: TypedBirthday
  fault?: 'invalid' | 'tooYoung'
  onChange: (birthday: TypedBirthday) => void
}

/**
 * The order counts twice: the inputs are drawn in it, and `change` finds the next input by its
 * index.
 */
const parts: readonly (keyof CalendarDate)[] = ['year', 'month', 'day']

/** Year, month and day. The focus moves on when no more digits can follow. */
export function BirthdayFields({ birthday, fault, onChange }: Props) {
  const app = useApp()
  const texts = useTexts()
  const messageId = useId()
  const fields = useRef<HTMLDivElement>(null)
  // Kept apart from the numbers because those can't give the text back: "05" is reported as 5 and
  // "ab" as -1. The prop is read at the first render alone, so a later change from outside does
  // not show in the inputs.
  const [typed, setTyped] = useState(() => ({
    year: `${birthday.year ?? ''}`,
    month: `${birthday.month ?? ''}`,
    day: `${birthday.day ?? ''}`,
  }))
  const units = { year: texts.birth_year, month: texts.birth_month, day: texts.birth_day }

  function change(part: keyof CalendarDate, text: string) {
    const value = readNumber(text)
    setTyped({ ...typed, [part]: text })
    onChange({ ...birthday, [part]: value })
    const isWithoutFault = checkBirthday({ [part]: value }, app.clock.now()) !== 'invalid'
    // `typed` still holds the text before this change, so a year moves on only when it grows from
    // three digits to four, not when a full one is corrected. A month of "1" waits, as 10 to 12
    // may follow, while "2" moves on at once.
    const isFull = part === 'year' ? typed.year.length === 3 && text.length === 4 : text !== '1'
    // A cleared or invalid part keeps the focus. After the day there is no further input, and the
    // optional call does nothing.
    if (text && isFull && isWithoutFault)
      fields.current?.querySelectorAll('input')[parts.indexOf(part) + 1]?.focus()
  }

  return (
    <div>
      <div ref={fields} className={classes(styles.fields, fault && styles.wrong)}>
        {parts.map((part) => (
          <label key={part} className={styles.field}>
            <input
              className={styles.input}
              value={typed[part]}
              inputMode="numeric"
              autoComplete={`bday-${part}`}
              maxLength={part === 'year' ? 4 : 2}
              aria-invalid={fault !== undefined}
              aria-describedby={messageId}
              onChange={(event) => change(part, event.target.value)}
            />
            {units[part]}
          </label>
        ))}
      </div>
      <p id={messageId} className={styles.message} role="alert">
        {fault === 'invalid' && texts.invalid_birth_year_month_day + texts.please_fix_it}
        {fault === 'tooYoung' && texts.age_limit_validation}
      </p>
    </div>
  )
}

/** -1 stands for what is no number. */
function readNumber(text: string): number | undefined {
  // Undefined means not filled in yet, which the check can tell apart from a wrong entry.
  if (text === '') return undefined
  // \d matches ASCII digits alone, so full-width digits also give -1.
  return /^\d+$/.test(text) ? Number(text) : -1
}
