/*
 * Stores how far the viewer got in one episode and reads back the points for all their episodes,
 * as a map so that a screen can look one up by its id.
 */
import {
  RequestViewingEpisodeHistoryRequestBody,
  ResponseUserEpisodeRestartPointGetResponseBody,
} from '../../models/api/viewingHistory'
import type { EpisodeRestartPoint } from '../../models/episodes'
import { readInstant } from '../../models/instant'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

/** What the back end remembers of the viewer's episodes, for all their phones. */
export const RestartPointRemoteDataSource = dataSource('RestartPointRemoteDataSource', {
  saveViewingHistory: rest({
    method: 'PUT',
    path: '/v1/viewing-episode-histories/{episodeId}',
    body: RequestViewingEpisodeHistoryRequestBody,
    outlivesApp: true,
  }),

  fetchViewingHistories: rest({
    method: 'GET',
    path: '/v1/users/episode-restart-points',
    answer: ResponseUserEpisodeRestartPointGetResponseBody,
    // A reply without `items` gives an empty map. If an episode came twice, the later entry would
    // win, as a map keeps the last value set for a key.
    result: ({ items = [] }): ReadonlyMap<string, EpisodeRestartPoint> =>
      new Map(
        items.map(({ episodeId, restartPoint, lastViewingAt }) => [
          episodeId,
          { restartPoint, lastViewingAt: readInstant(lastViewingAt) },
        ]),
      ),
  }),
})
