/*
 * Loads what the search screen shows: the ranking and the service's sections, kept for the viewer,
 * and the results, kept for one page. A section load first asks for the viewer's display type id
 * and then reads the sections that belong to it.
 */
import type { App } from '../../core/app'
import { reportError } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { perPage } from '../../navigation/perPage'
import { DisplayTypeRemoteDataSource } from '../../net/sources/displayType'
import { SearchRemoteDataSource } from '../../net/sources/search'
import { SeasonRemoteDataSource } from '../../net/sources/season'
import { track } from '../../net/track'
import { getDisplayTypes } from './displayTypes'

/** What viewers look for most. */
export const searchRankings = loadable(
  (app) => SeasonRemoteDataSource.getSeasonSearchRankings(app),
  {
    ofViewer: true,
  },
)

/** The service's own sections below it. */
export const searchSections = loadable(
  async (app) => {
    // Stands outside the `try`: a failure here fails the load without the report below.
    const id = await DisplayTypeRemoteDataSource.getUserDisplayTypeId(app, { screenName: 'search' })
    try {
      return id ? getDisplayTypes(app, id) : []
    } catch (error) {
      reportError(app, error, { reason: 'The sections of the search', fatal: false })
      throw error
    }
  },
  { ofViewer: true },
)

/** What an open search page has found; idle while it shows its start view. */
export const searchPage = perPage(() => {
  const results = loadable((app: App, keyword: string) =>
    SearchRemoteDataSource.search(app, keyword),
  )
  return {
    results,
    async search(app: App, keyword: string): Promise<void> {
      // A blank keyword is neither tracked nor sent. Trimming serves this test alone; " cat" is
      // searched as typed.
      if (keyword.trim() === '') return results.reset(app)
      track.event(app, 'search', { searchTerm: keyword })
      await results.load(app, keyword)
    },
  }
})
