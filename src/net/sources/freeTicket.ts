import { ResponseSeasonCommercialAvailabilitySummary } from '../../models/api/tickets'
import { optional, text } from '../../models/record'
import type { SeasonCommercialFreeCounts } from '../../models/tickets'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

export const EpisodeFreeTicketRemoteDataSource = dataSource('EpisodeFreeTicketRemoteDataSource', {
  /** Of one season, or of all. */
  getSeasonActiveCommercialFreeTicketCount: rest({
    method: 'GET',
    path: '/v1/seasons/available-commercial-count',
    query: { seasonId: optional(text) },
    answer: optional(ResponseSeasonCommercialAvailabilitySummary),
    result: (summary): SeasonCommercialFreeCounts => ({
      countsBySeason: summary?.availableCountBySeason ?? {},
      maxCount: summary?.maxCount,
    }),
  }),
})
