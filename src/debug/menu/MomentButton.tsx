/*
 * Pairs a text button with an unseen date input, whose native picker the button opens. Picked
 * values go to the parent through onChange and come back as value.
 */
import { useRef } from 'react'

import { useApp } from '../../core/useApp'
import { formatDate } from '../../ui/texts/formatDate'
import { TextButton } from '../kit/controls'
import styles from '../kit/kit.module.css'

interface Props {
  label: string
  value: Date | undefined
  onChange: (value: Date | undefined) => void
}

/** Opens the browser's own picker of a day and a time. */
export function MomentButton({ label, value, onChange }: Props) {
  const { clock } = useApp()
  const input = useRef<HTMLInputElement>(null)
  const before = useRef({ text: '', value })

  function pick() {
    before.current = { text: input.current!.value, value }
    // Browsers allow showPicker only shortly after a user's gesture, so it is called directly in
    // the press, with no await before it.
    input.current!.showPicker()
  }
  /** The picker tells each step. Escape takes them back to what the input held. */
  function change(text: string) {
    // The input holds no seconds. If value was 12:34:56, Escape brings back the text for 12:34,
    // and the saved value is returned with its seconds; if value was undefined, it is undefined
    // again. Empty text is ignored. Other text has no zone, so Date reads it as local time.
    if (text) onChange(text === before.current.text ? before.current.value : new Date(text))
  }

  return (
    <>
      <TextButton label={label} onPressed={pick} />
      <input
        ref={input}
        type="datetime-local"
        className={styles.unseen}
        tabIndex={-1}
        aria-hidden
        min="2020-01-01T00:00"
        max="2030-01-01T23:59"
        value={minuteText(value ?? clock.now()).replace(' ', 'T')}
        onChange={({ target }) => change(target.value)}
      />
    </>
  )
}

/**
 * Cuts the seconds: '2024-05-06 07:08:09' becomes '2024-05-06 07:08'. With a T for the space, this
 * is what the date input takes.
 */
export const minuteText = (at: Date) =>
  formatDate(at, 'yyyy-MM-dd HH:mm:ss').slice(0, -':ss'.length)
