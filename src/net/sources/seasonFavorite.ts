import {
  RequestDeleteMultipleFavoriteSeasonsRequest,
  ResponseFavoriteSeasonsGetResponseBody,
} from '../../models/api/favourites'
import { makeRecord } from '../../models/record'
import { SeasonSummary } from '../../models/seasonSummary'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

/** The viewer's favourites as a whole; single ones are changed by `SeasonRemoteDataSource`. */
export const SeasonFavoriteRemoteDataSource = dataSource('SeasonFavoriteRemoteDataSource', {
  getFavoriteSeasons: rest({
    method: 'GET',
    path: '/v1/main-favorite-seasons',
    answer: ResponseFavoriteSeasonsGetResponseBody,
    result: ({ seasons }) =>
      present(seasons).map(({ seasonId, workId, seasonName, thumbnailUrl }) =>
        makeRecord(SeasonSummary, { seasonId, workId, seasonName, thumbnailUrl }),
      ),
  }),

  deleteFavoriteSeasons: rest({
    method: 'DELETE',
    path: '/v1/favorite-seasons',
    body: RequestDeleteMultipleFavoriteSeasonsRequest,
  }),
})
