/*
 * Reads the list of favourite seasons and deletes several of them in one request.
 */
import {
  RequestDeleteMultipleFavoriteSeasonsRequest,
  ResponseFavoriteSeasonsGetResponseBody,
} from '../../models/api/favourites'
import type { SeasonSummary } from '../../models/seasonSummary'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

/** The viewer's favourites as a whole; single ones are changed by `SeasonRemoteDataSource`. */
export const SeasonFavoriteRemoteDataSource = dataSource('SeasonFavoriteRemoteDataSource', {
  getFavoriteSeasons: rest({
    method: 'GET',
    path: '/v1/main-favorite-seasons',
    answer: ResponseFavoriteSeasonsGetResponseBody,
    // An entry without either id is left out, as nothing could open it, while a missing name or
    // picture becomes an empty string. The list itself goes through `present`, so its absence
    // isn't passed off as having no favourites.
    result: ({ seasons }) =>
      present(seasons).flatMap(
        ({ seasonId, workId, seasonName = '', thumbnailUrl = '' }): SeasonSummary[] =>
          seasonId && workId ? [{ seasonId, workId, seasonName, thumbnailUrl }] : [],
      ),
  }),

  deleteFavoriteSeasons: rest({
    method: 'DELETE',
    path: '/v1/favorite-seasons',
    body: RequestDeleteMultipleFavoriteSeasonsRequest,
  }),
})
