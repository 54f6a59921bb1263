import {
  RequestDeleteMultipleFavoriteSeasonsRequest,
  RequestFavoriteSeasonRequestBody,
  ResponseFavoriteSeasonsGetResponseBody,
} from '../../src/models/api/favourites'
import {
  ResponseDeleteMultipleResponse,
  ResponseFavoriteSeasonPostResponseBody,
} from '../../src/models/api/unread/answers'
import { type Account, partOf } from '../accounts'
import type { Season } from '../catalogue/types'
import { answer, type Backend, type Domain } from '../domain'
import { inLanguage, seasonsById, worksById } from '../catalogue/catalogue'
import { notFound } from '../refusal'

/** Since when each season is a favourite of the viewer. */
export const favouritesOf = (viewer: Account): Record<string, string> =>
  partOf<Record<string, string>>(viewer, 'favourites', () => ({}))

/** The viewer's mark, and how many have the season among their favourites with them. */
export function favouriteOf(viewer: Account, { id, favourites: others }: Season) {
  const isFavorite = Object.hasOwn(favouritesOf(viewer), id)
  return { isFavorite, seasonFavoriteCount: others + (isFavorite ? 1 : 0) }
}

export const favourites = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/main-favorite-seasons'({ viewer, language, media }) {
      const account = viewer()
      return answer(ResponseFavoriteSeasonsGetResponseBody, {
        seasons: Object.entries(favouritesOf(account))
          .toReversed()
          .flatMap(([seasonId, createdAt]) => {
            const season = seasonsById.get(seasonId)
            if (!season) return []
            const { number, name, poster, workId } = season
            return {
              createdAt,
              id: `${account.id}-${seasonId}`,
              seasonId,
              seasonName: inLanguage(name, language),
              seasonNumber: number,
              thumbnailUrl: media(poster),
              userId: account.id,
              workId,
              workName: inLanguage(worksById.get(workId)!.name, language),
            }
          }),
      })
    },

    async 'POST /v1/favorite-seasons'({ body, viewer }) {
      const { seasonId } = await body(RequestFavoriteSeasonRequestBody)
      const account = viewer()
      if (!seasonsById.has(seasonId)) throw notFound('season')
      favouritesOf(account)[seasonId] ??= now().toISOString()
      return answer(ResponseFavoriteSeasonPostResponseBody, {
        id: `${account.id}-${seasonId}`,
        seasonId,
        userId: account.id,
      })
    },

    'DELETE /v1/favorite-seasons/seasons/:seasonId'({ param, viewer }) {
      delete favouritesOf(viewer())[param('seasonId')]
    },

    async 'DELETE /v1/favorite-seasons'({ body, viewer }) {
      const { seasonIds } = await body(RequestDeleteMultipleFavoriteSeasonsRequest)
      const known = favouritesOf(viewer())
      const removed = new Set(seasonIds.filter((id) => Object.hasOwn(known, id)))
      for (const id of removed) delete known[id]
      return answer(ResponseDeleteMultipleResponse, { rowsAffected: removed.size })
    },
  },
})
