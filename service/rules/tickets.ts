import { partOf } from '../accounts'
import type { Season } from '../catalogue/types'
import type { Account } from '../data/tables'
import { hour } from '../durations'
import { Refusal } from '../refusal'
import { tokyoDay } from './release'

/**
 * Two kinds of tickets open an episode for a while: each season has one that comes back some hours
 * after its use, and some a day for those who watch an advertisement.
 */
export type Ticket = 'wait' | 'ad'

interface Opening {
  readonly by: Ticket
  readonly until: string
}

const openHours = 72

const ticketsOf = (viewer: Account) =>
  partOf(viewer, 'tickets', () => ({
    /** When the waiting ticket was last used, by season. */
    waitUsedAt: {} as Record<string, string>,
    /** By season, for the day of the last use. */
    adsUsed: {} as Record<string, { day: number; count: number }>,
    /** By episode. */
    openings: {} as Record<string, Opening>,
  }))

/** What opened the episode, while it is open. */
export function openingOf(viewer: Account, episodeId: string, now: Date): Opening | undefined {
  const opening = ticketsOf(viewer).openings[episodeId]
  return opening && Date.parse(opening.until) > now.getTime() ? opening : undefined
}

export function waitTicketOf(viewer: Account, season: Season, now: Date) {
  const usedAt = Date.parse(ticketsOf(viewer).waitUsedAt[season.id] ?? '')
  const secondsSince = Math.floor((now.getTime() - usedAt) / 1000)
  // A use that lies ahead is one from before the clock was set back.
  const isAway = secondsSince >= 0 && secondsSince < season.waitSeconds
  return {
    availableCounts: isAway ? 0 : 1,
    recoverySeconds: isAway ? season.waitSeconds - secondsSince : 0,
  }
}

/** How many ad tickets of the season are left today. */
export function adTicketsLeft(viewer: Account, season: Season, now: Date): number {
  const used = ticketsOf(viewer).adsUsed[season.id]
  return season.adsPerDay - (used?.day === tokyoDay(now) ? used.count : 0)
}

/** Spends a ticket of the season and opens the episode; refuses when there is none. */
export function spendTicket(
  ticket: Ticket,
  viewer: Account,
  season: Season,
  episodeId: string,
  now: Date,
): void {
  const { waitUsedAt, adsUsed, openings } = ticketsOf(viewer)
  const left =
    ticket === 'wait'
      ? waitTicketOf(viewer, season, now).availableCounts
      : adTicketsLeft(viewer, season, now)
  if (left < 1) throw new Refusal(409, 'NO_TICKET_LEFT', 'There is no such ticket left for now.')
  if (ticket === 'wait') waitUsedAt[season.id] = now.toISOString()
  else adsUsed[season.id] = { day: tokyoDay(now), count: season.adsPerDay - left + 1 }
  const until = new Date(now.getTime() + openHours * hour).toISOString()
  openings[episodeId] = { by: ticket, until }
}
