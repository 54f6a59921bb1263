import { Slider } from '@base-ui/react/slider'
import { useInsertionEffect, useRef, type PointerEvent as ReactPointerEvent } from 'react'

import { classes } from '../classes'
import { keepSwipes } from '../keepSwipes'
import styles from './SeekBar.module.css'

/** How far an arrow key moves it. */
const KEY_STEP = 0.05

interface Props {
  /** What screen readers call it. */
  label: string
  /** What they say of the value, such as "1:20 of 2:00"; per cent when absent. */
  valueText?: string
  /** 0 to 1. */
  value: number
  onChange: (value: number) => void
  onChangeStart?: () => void
  /** With the last value that `onChange` was given, which the owner may not have drawn yet. */
  onChangeEnd?: (value: number) => void
  /** Draws no thumb until it is touched. */
  plain?: boolean
  /** Thicker, for a whole screen. */
  large?: boolean
  className?: string
}

/** A thin slider for the position in a video. */
export function SeekBar({
  label,
  valueText,
  value,
  onChange,
  onChangeStart,
  onChangeEnd,
  plain,
  large,
  className,
}: Props) {
  const dragging = useRef(false)
  const latest = useRef({ value, onChangeEnd })
  useInsertionEffect(() => {
    latest.current.onChangeEnd = onChangeEnd
  })

  function change(next: number) {
    latest.current.value = next
    onChange(next)
  }

  function start({ pointerId }: ReactPointerEvent) {
    if (dragging.current) return
    dragging.current = true
    latest.current.value = value
    onChangeStart?.()
    const ends = ['pointerup', 'pointercancel'] as const
    const end = (event: PointerEvent) => {
      // Another finger may tap meanwhile.
      if (event.pointerId !== pointerId) return
      dragging.current = false
      for (const name of ends) window.removeEventListener(name, end)
      latest.current.onChangeEnd?.(latest.current.value)
    }
    for (const name of ends) window.addEventListener(name, end)
  }

  return (
    <Slider.Root
      className={classes(styles.bar, plain && styles.plain, large && styles.large, className)}
      min={0}
      max={1}
      step={0.001}
      largeStep={0.1}
      value={Number.isFinite(value) ? Math.min(Math.max(value, 0), 1) : 0}
      onValueChange={(next) => {
        if (dragging.current) return change(next)
        // The keyboard moves it, in steps made for the finger.
        const isTiny = Math.abs(next - value) < KEY_STEP
        const moved = isTiny ? value + Math.sign(next - value) * KEY_STEP : next
        const place = Math.min(Math.max(moved, 0), 1)
        onChangeStart?.()
        onChange(place)
        onChangeEnd?.(place)
      }}
    >
      <Slider.Control
        ref={keepSwipes}
        data-takes-press
        className={styles.control}
        onPointerDown={start}
      >
        <Slider.Track className={styles.track}>
          <Slider.Indicator className={styles.played} />
          <Slider.Thumb
            className={styles.thumb}
            aria-label={label}
            getAriaValueText={() => valueText ?? `${Math.round(value * 100)} %`}
          />
        </Slider.Track>
      </Slider.Control>
    </Slider.Root>
  )
}
