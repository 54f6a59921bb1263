/*
 * Keeps a date of its own while the wheels turn and hands it over when the button is pressed.
 * Closing the sheet in another way therefore leaves the caller's birthday as it was.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import type { CalendarDate } from '../../models/calendarDate'
import { PrimaryButton } from '../../ui/controls/Button'
import { dayOf } from './birthday'
import styles from './BirthdayPicker.module.css'
import { DateWheels } from './DateWheels'

interface Props {
  /** Where the wheels stand at first. */
  initial?: CalendarDate
  onChosen: (birthday: CalendarDate) => void
}

/** The content of the sheet in which a viewer picks their birthday. */
export function BirthdayPicker({ initial = { year: 2000, month: 1, day: 1 }, onChosen }: Props) {
  const app = useApp()
  const texts = useTexts().signup
  const [date, setDate] = useState(initial)
  // Taken once on opening, so the last day on offer does not shift if midnight passes while the
  // sheet is open.
  const [today] = useState(() => dayOf(app.clock.now()))
  return (
    <div className={styles.picker}>
      <DateWheels date={date} firstYear={1900} last={today} onChange={setDate} />
      <PrimaryButton expanded label={texts.birthday_save} onPressed={() => onChosen(date)} />
    </div>
  )
}
