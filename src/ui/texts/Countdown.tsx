import { useEffect, useState, type ReactNode } from 'react'

import { useApp } from '../../core/useApp'
import { countDown, secondsUntil, timeLeft, type TimeLeft } from './timeLeft'

interface Props {
  end: Date
  children: (left: TimeLeft) => ReactNode
}

/**
 * The time that is left, running:
 *
 *     <Countdown end={expiresAt}>
 *       {({ hours, minutes }) => texts.using_ticket_label.remaining_time({ hours, minutes })}
 *     </Countdown>
 */
export function Countdown({ end, children }: Props) {
  const app = useApp()
  const [left, setLeft] = useState(() => secondsUntil(app, end))
  const moment = end.getTime()

  useEffect(() => countDown(app, new Date(moment), setLeft), [app, moment])

  return children(timeLeft(left))
}
