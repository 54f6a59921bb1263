import { ResponseDisplayTypeIDResponse } from '../../src/models/api/home'
import { ResponseSearchBody } from '../../src/models/api/search'
import { answer, type Backend, type Domain } from '../domain'
import { inLanguage, worksById } from '../catalogue/catalogue'
import { displayTypeOf } from '../remoteConfiguration'
import { releaseOf } from '../rules/release'
import { findSeasons } from '../rules/search'

/** The search, and which sections of the remote configuration stand below it. */
export const search = (backend: Backend): Domain => ({
  rest: {
    'GET /v1/search': ({ query, language, media }) =>
      answer(ResponseSearchBody, {
        seasons: findSeasons(query('keyword') ?? '').map((season) => ({
          isPortrait: true,
          name: inLanguage(season.name, language),
          number: season.number,
          releaseAt: releaseOf(backend, season).toISOString(),
          seasonId: season.id,
          thumbnailUrl: media(season.poster),
          viewingCount: season.views.all,
          workId: season.workId,
          workName: inLanguage(worksById.get(season.workId)!.name, language),
        })),
      }),

    'GET /v1/users/display-type-id/:screenName': ({ param }) =>
      answer(ResponseDisplayTypeIDResponse, { displayTypeID: displayTypeOf(param('screenName')) }),
  },
})
