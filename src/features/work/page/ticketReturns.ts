import { atom, type Atom } from 'jotai'

import type { App } from '../../../core/app'
import { startOfNextJapanDay } from '../../../core/japanTime'
import type { LoadableState } from '../../../core/loadable'
import type { DetailSeason, DetailWork } from '../../../models/works'
import { toBackEndTime, toPhoneTime, UNSURE_MS } from '../../../net/backEndClock'

const SECOND = 1000
const MINUTE = 60 * SECOND

/**
 * Reads the work again at each moment when a ticket comes back: nobody should pay for what is free by then.
 * `readAtAtom` has the time at which its tickets were read, from which they count down.
 */
export function followTickets(
  app: App,
  work: LoadableState<DetailWork, []>,
): { readonly readAtAtom: Atom<Date>; stop(): void } {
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
    const shortest = state === 'error' ? 10 * SECOND : SECOND
    cancel = clock.after(Math.max(wait, shortest), () => void work.refresh(app))
  }

  const unsubscribe = store.sub(work.atom, plan)
  return {
    readAtAtom,
    stop() {
      unsubscribe()
      cancel()
    },
  }
}

/** One comes back some hours after its use, and those for advertisements at midnight in Japan. */
function ticketReturns(
  app: App,
  { episodes, ticket, seasonCommercialTicket }: DetailSeason,
  readAt: Date,
): number[] {
  const isWaitedFor = ticket.availableCounts === 0 && episodes.some((one) => one.isWaitFree)
  // Some are neither there nor on their way.
  const wait = ticket.recoverySeconds > 0 ? ticket.recoverySeconds * SECOND : MINUTE
  const { availableCounts, maxCount } = seasonCommercialTicket
  return [
    ...(isWaitedFor ? [readAt.getTime() + wait] : []),
    ...(availableCounts < maxCount ? [nextMidnight(app, readAt)] : []),
  ]
}

/** By then it has struck for the back end, too, whose clock is not known to the second. */
function nextMidnight(app: App, moment: Date): number {
  const earliest = new Date(toBackEndTime(app, moment).getTime() - UNSURE_MS)
  return toPhoneTime(app, startOfNextJapanDay(earliest)).getTime() + UNSURE_MS
}
