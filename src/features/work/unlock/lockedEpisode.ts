import { atom, type Atom } from 'jotai'

import { seasonOfEpisode } from '../../watching/episodeOrder'
import type { WorkPage } from '../page/workPage'

/** The episode in front of which the viewer stands, with all that decides how to open it. */
export interface LockedEpisode {
  readonly id: string
  readonly number: number
  readonly name: string
  /** In coins. */
  readonly price: number
  readonly thumbnailUrl: string
  readonly seasonId: string
  readonly seasonName: string
  readonly workId: string
  readonly workName: string
  readonly isLastOfSeason: boolean
  /** Neither waiting nor an advertisement ever opens it. */
  readonly isPaidOnly: boolean
  /** Whether the season's waiting ticket opens it now. */
  readonly hasWaitTicket: boolean
  /** How many advertisements could still open it today. */
  readonly adTickets: number
  /** The season has a ticket that the back end denied when it was last asked for the episode. */
  readonly hasNewTicket: boolean
}

/** Null while the page's episode plays, and until the page has loaded its list of episodes. */
export function lockedEpisodeAtom({
  route,
  playback,
  currentIdAtom,
  details: { work },
}: WorkPage): Atom<LockedEpisode | null> {
  return atom((get) => {
    const id = get(currentIdAtom)
    const { data } = get(work.atom)
    const phase = get(playback.atom)
    if (phase.kind !== 'locked' || id === undefined || !data) return null
    const season = seasonOfEpisode(data.seasons, id)
    const episode = season?.episodes.find((candidate) => candidate.id === id)
    if (!season || !episode) return null
    const { number, name = '', price, thumbnailUrl } = episode
    const hasWaitTicket = episode.isWaitFree && season.ticket.availableCounts > 0
    const adTickets = episode.isCommercialFree ? season.seasonCommercialTicket.availableCounts : 0
    // The season may have tickets that don't open this episode for this viewer.
    const mayWait = phase.tickets?.isWaitFreeTicketAvailable !== false
    const mayWatchAd = phase.tickets?.isCommercialFreeTicketAvailable !== false
    return {
      id,
      number,
      name,
      price,
      thumbnailUrl,
      seasonId: season.id,
      seasonName: season.name,
      workId: route.workId,
      workName: data.name,
      isLastOfSeason: season.episodes.at(-1) === episode,
      isPaidOnly: price > 0 && !episode.isWaitFree && !episode.isCommercialFree,
      hasWaitTicket: hasWaitTicket && mayWait,
      adTickets: mayWatchAd ? adTickets : 0,
      hasNewTicket: (hasWaitTicket && !mayWait) || (adTickets > 0 && !mayWatchAd),
    }
  })
}
