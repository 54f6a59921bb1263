/*
 * Lets a viewer open an episode by spending a ticket, either for waiting or for an advertisement,
 * and counts the advertisement tickets left per season. Both POST routes share one function, which
 * checks the episode, its release and its offers before anything is spent, and then answers with
 * the video's address.
 */
import { episodesById, seasonsById } from '../catalogue/catalogue'
import type { Season } from '../catalogue/types'
import type { Backend, Call, Domain } from '../domain'
import { badInput, notFound, Refusal } from '../refusal'
import { isPlayable, playabilityOf } from '../rules/playability'
import { pricingGroupOf } from '../rules/pricing'
import { adTicketsLeft, spendTicket, type Ticket } from '../rules/tickets'
import { videoUrl } from './episodes'

/** Opens episodes for those who wait or watch an advertisement. */
export const tickets = (backend: Backend): Domain => {
  const { now } = backend

  /** What is open already stays as it is and costs nothing. */
  function open(ticket: Ticket, call: Call) {
    const viewer = call.viewer()
    const found = episodesById.get(call.param('episodeId'))
    if (!found) throw notFound('episode')
    const { episode, season } = found
    // Only the advertisement route names a season, so only there can season and episode contradict
    // each other.
    if (ticket === 'ad' && season.id !== call.param('seasonId')) throw notFound('episode')
    const group = pricingGroupOf(call.query('variant'))
    const playability = playabilityOf(backend, viewer, found, group)
    // Has to come before the ticket is spent: no ticket opens an episode ahead of its release.
    if (playability === 'NOT_RELEASED_YET')
      throw new Refusal(400, playability, 'This episode is not released yet.')
    if (!isPlayable(playability)) {
      // Offers differ by pricing group, so the same ticket may open an episode in one group and be
      // refused in the other.
      const { isWaitFree, isCommercialFree } = episode.offers[group]
      if (!(ticket === 'wait' ? isWaitFree : isCommercialFree))
        throw badInput('No such ticket opens this episode.')
      spendTicket(ticket, viewer, season, episode.id, now())
    }
    return { video_url: videoUrl(episode.id, call) }
  }

  return {
    rest: {
      'POST /v1/episodes/:episodeId/use-free-ticket': (call) => open('wait', call),

      'POST /v1/seasons/:seasonId/episodes/:episodeId/use-commercial': (call) => open('ad', call),

      'GET /v1/seasons/available-commercial-count'({ query, viewer }) {
        const account = viewer()
        const seasonId = query('seasonId')
        // An unknown season id yields a list holding undefined, which the filter below removes.
        // The answer then has no counts and no maxCount, rather than an error.
        const asked =
          seasonId === undefined ? [...seasonsById.values()] : [seasonsById.get(seasonId)]
        const seasons = asked.filter((season): season is Season => !!season && hasAds(season))
        return {
          availableCountBySeason: Object.fromEntries(
            seasons.map((season) => [season.id, adTicketsLeft(account, season, now())]),
          ),
          maxCount: seasons[0]?.adsPerDay,
        }
      },
    },
  }
}

/**
 * An offer in either group is enough, whichever group the viewer is in.
 */
const hasAds = ({ episodes }: Season) =>
  episodes.some(({ offers }) => offers.A.isCommercialFree || offers.B.isCommercialFree)
