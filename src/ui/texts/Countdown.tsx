import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react'

import { useApp } from '../../core/useApp'
import { countDown, secondsUntil, timeLeft, type TimeLeft } from './timeLeft'

interface Props {
  end: Date
  children: (left: TimeLeft) => ReactNode
  /** Called when it reaches 0, not for an end that had passed before. */
  onEnd?: () => void
}

/**
 * The time that is left, running:
 *
 *     <Countdown end={expiresAt} onEnd={reload}>
 *       {({ hours, minutes }) => texts.using_ticket_label.remaining_time({ hours, minutes })}
 *     </Countdown>
 */
export function Countdown({ end, children, onEnd }: Props) {
  const app = useApp()
  const [left, setLeft] = useState(() => secondsUntil(app, end))
  const isRunning = useRef(false)
  const moment = end.getTime()

  const update = useEffectEvent((seconds: number) => {
    const hasEnded = isRunning.current && seconds === 0
    isRunning.current = seconds > 0
    setLeft(seconds)
    if (hasEnded) onEnd?.()
  })
  useEffect(() => countDown(app, new Date(moment), (seconds) => update(seconds)), [app, moment])

  return children(timeLeft(left))
}
