/*
 * Spends the two kinds of free ticket and counts those that advertisements give. Both ways of
 * spending first await the pricing variant and then post it in the query, with the ids in the
 * path. They return nothing, so success shows in the promise being fulfilled.
 */
import type { App } from '../../core/app'
import { ResponseSeasonCommercialAvailabilitySummary } from '../../models/api/tickets'
import { optional, text } from '../../models/record'
import type { SeasonCommercialFreeCounts } from '../../models/tickets'
import { dataSource } from '../dataSource'
import { experimentVariant } from '../experiments'
import { rest } from '../rest'

const spendWaitTicket = rest({
  method: 'POST',
  path: '/v1/episodes/{episodeId}/use-free-ticket',
  query: { variant: text },
})

const spendAdTicket = rest({
  method: 'POST',
  path: '/v1/seasons/{seasonId}/episodes/{episodeId}/use-commercial',
  query: { variant: text },
})

/** Both tickets open an episode. For one that is open already they succeed and cost nothing. */
export const EpisodeFreeTicketRemoteDataSource = dataSource('EpisodeFreeTicketRemoteDataSource', {
  async useWaitFreeTicket(app: App, { episodeId }: { episodeId: string }): Promise<void> {
    // The variant is awaited before anything is posted. If that fails, the call rejects and no
    // ticket is spent.
    const variant = await experimentVariant(app, 'episodePricing')
    await spendWaitTicket(app, { episodeId, variant })
  },

  /** For a viewer who has watched an advertisement. */
  async useSeasonCommercialFreeTicket(
    app: App,
    { episodeId, seasonId }: { episodeId: string; seasonId: string },
  ): Promise<void> {
    const variant = await experimentVariant(app, 'episodePricing')
    await spendAdTicket(app, { episodeId, seasonId, variant })
  },

  /** Of one season, or of all. */
  getSeasonActiveCommercialFreeTicketCount: rest({
    method: 'GET',
    path: '/v1/seasons/available-commercial-count',
    query: { seasonId: optional(text) },
    answer: optional(ResponseSeasonCommercialAvailabilitySummary),
    // A reply without a summary gives an empty `countsBySeason`, so a season can be looked up
    // without a null check. `maxCount` stays undefined then, which keeps an unknown limit apart
    // from a limit of 0.
    result: (summary): SeasonCommercialFreeCounts => ({
      countsBySeason: summary?.availableCountBySeason ?? {},
      maxCount: summary?.maxCount,
    }),
  }),
})
