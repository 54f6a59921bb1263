/*
 * Searches for seasons by keyword, with the pricing variant awaited first because it is part of
 * the query.
 */
import type { App } from '../../core/app'
import { ResponseSearchBody } from '../../models/api/search'
import { makeRecord, text } from '../../models/record'
import { SeasonSummary } from '../../models/seasonSummary'
import { dataSource } from '../dataSource'
import { experimentVariant } from '../experiments'
import { rest } from '../rest'

const search = rest({
  method: 'GET',
  path: '/v1/search',
  query: { keyword: text, variant: text },
  answer: ResponseSearchBody,
  // Keeps the order of the reply, which is the order of fit. `name` is renamed to the `seasonName`
  // of a summary, and a reply without `seasons` counts as no match.
  result: ({ seasons = [] }) =>
    seasons.map(({ seasonId, workId, name: seasonName, thumbnailUrl }) =>
      makeRecord(SeasonSummary, { seasonId, workId, seasonName, thumbnailUrl }),
    ),
})

export const SearchRemoteDataSource = dataSource('SearchRemoteDataSource', {
  /** The seasons that fit the keyword, the best first. */
  async search(app: App, keyword: string): Promise<readonly SeasonSummary[]> {
    const variant = await experimentVariant(app, 'episodePricing')
    return search(app, { keyword, variant })
  },
})
