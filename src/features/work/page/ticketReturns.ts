import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { startOfNextJapanDay } from '../../../core/japanTime'
import type { LoadableState } from '../../../core/loadable'
import type { DetailSeason, DetailWork } from '../../../models/works'
import { toBackEndTime, toPhoneTime, UNSURE_MS } from '../../../net/backEndClock'
import type { PageContext } from './pageContext'

const SECOND_MS = 1000
const MINUTE_MS = 60 * SECOND_MS

/**
 * Reads the work again at each moment when a ticket comes back: nobody should pay for what is free by then.
 * Gives the time at which its tickets were read, from which they count down.
 */
export function followTickets(
  { app, life }: Pick<PageContext, 'app' | 'life'>,
  work: LoadableState<DetailWork, []>,
): Atom<Date> {
  const { store, clock } = app
  const readAtAtom = atom(clock.now())
  let cancel = () => {}

  function plan() {
    const { state, data } = store.get(work.atom)
    if (!data || state === 'loading') return
    if (state === 'data') store.set(readAtAtom, clock.now())
    const readAt = store.get(readAtAtom)
    const returns = data.seasons.flatMap((season) => ticketReturns(app, season, readAt))
    cancel()
    if (returns.length === 0) return
    const wait = Math.min(...returns) - clock.now().getTime()
    const shortest = state === 'error' ? 10 * SECOND_MS : SECOND_MS
    cancel = clock.after(Math.max(wait, shortest), () => void work.refresh(app))
  }

  life.atEnd(store.sub(work.atom, plan), () => cancel())
  return readAtAtom
}

/** The waiting ticket comes back some hours after its use, those for ads at midnight in Japan. */
function ticketReturns(
  app: App,
  { episodes, ticket, seasonCommercialTicket }: DetailSeason,
  readAt: Date,
): number[] {
  const isWaitedFor = ticket.availableCounts === 0 && episodes.some((one) => one.isWaitFree)
  // Some tickets are neither there nor on their way.
  const wait = ticket.recoverySeconds > 0 ? ticket.recoverySeconds * SECOND_MS : MINUTE_MS
  const { availableCounts, maxCount } = seasonCommercialTicket
  return [
    ...(isWaitedFor ? [readAt.getTime() + wait] : []),
    ...(availableCounts < maxCount ? [nextMidnight(app, readAt)] : []),
  ]
}

/** When midnight has struck for the back end, too, whose clock is not known to the second. */
function nextMidnight(app: App, moment: Date): number {
  const earliest = new Date(toBackEndTime(app, moment).getTime() - UNSURE_MS)
  return toPhoneTime(app, startOfNextJapanDay(earliest)).getTime() + UNSURE_MS
}
