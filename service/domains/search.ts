/*
 * Answers a keyword search with seasons in the caller's language, and tells which display type
 * belongs to a screen name. A search without a keyword runs with empty text instead of being
 * refused.
 */
import { belonging } from '../catalogue/catalogue'
import type { Backend, Domain } from '../domain'
import { displayTypeOf } from '../remoteConfiguration'
import { releaseOf } from '../rules/release'
import { findSeasons } from '../rules/search'

/** The search, and which sections of the remote configuration stand below it. */
export const search = (backend: Backend): Domain => ({
  rest: {
    'GET /v1/search': ({ query, language, media }) => ({
      seasons: findSeasons(query('keyword') ?? '').map((season) => {
        // The season's name goes out under another key, so it is split off before the remaining
        // fields are spread.
        const { seasonName: name, ...ids } = belonging(season, language)
        return {
          ...ids,
          isPortrait: true,
          name,
          number: season.number,
          releaseAt: releaseOf(backend, season).toISOString(),
          thumbnailUrl: media(season.poster),
          viewingCount: season.views.all,
        }
      }),
    }),

    'GET /v1/users/display-type-id/:screenName': ({ param }) => ({
      displayTypeID: displayTypeOf(param('screenName')),
    }),
  },
})
