import {
  RequestViewingEpisodeHistoryRequestBody,
  ResponseMainViewingEpisodeHistoryGetResponseBody,
  ResponseUserEpisodeRestartPointGetResponseBody,
  ResponseViewingEpisodeHistoryPutResponseBody,
} from '../../src/models/api/viewingHistory'
import { type Account, partOf } from '../accounts'
import { answer, type Backend, type Domain } from '../domain'
import { episodesById, inLanguage } from '../library'
import { badInput, notFound } from '../refusal'

/** By episode id. */
type Viewings = Record<string, { restartPoint: number; lastViewingAt: string }>

const viewingsOf = (viewer: Account) => partOf<Viewings>(viewer, 'viewings', () => ({}))

/** What the viewer watched, and where each episode goes on. */
export const viewingHistory = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/users/episode-restart-points': ({ viewer }) =>
      answer(ResponseUserEpisodeRestartPointGetResponseBody, {
        items: Object.entries(viewingsOf(viewer())).map(([episodeId, viewing]) => ({
          episodeId,
          isHidden: false,
          lastViewingAt: viewing.lastViewingAt,
          restartPoint: viewing.restartPoint,
          updatedAt: viewing.lastViewingAt,
        })),
        syncedAt: now().toISOString(),
      }),

    async 'PUT /v1/viewing-episode-histories/:episodeId'({ body, param, viewer }) {
      const account = viewer()
      const episodeId = param('episodeId')
      if (!episodesById.has(episodeId)) throw notFound('episode')
      const { restartPoint = 0 } = await body(RequestViewingEpisodeHistoryRequestBody)
      if (restartPoint < 0) throw badInput('restartPoint must not be negative')
      const viewing = { restartPoint, lastViewingAt: now().toISOString() }
      viewingsOf(account)[episodeId] = viewing
      return answer(ResponseViewingEpisodeHistoryPutResponseBody, {
        ...viewing,
        episodeId,
        id: `${account.id}-${episodeId}`,
        userId: account.id,
      })
    },

    'GET /v1/main-viewing-episodes-histories': ({ viewer, language, media }) => {
      const account = viewer()
      return answer(ResponseMainViewingEpisodeHistoryGetResponseBody, {
        viewingEpisodesHistories: Object.entries(viewingsOf(account)).flatMap(([id, viewing]) => {
          const found = episodesById.get(id)
          if (!found) return []
          const { episode, season, work } = found
          return {
            ...viewing,
            episodeId: id,
            episodeName: inLanguage(episode.name, language),
            episodeNumber: episode.number,
            id: `${account.id}-${id}`,
            isCommercialFree: episode.access === 'ad',
            isFree: episode.access === 'free',
            isPortrait: true,
            isWaitFree: episode.access === 'wait',
            price: episode.price,
            seasonCommercialCount: { availableCount: season.adsPerDay, maxCount: season.adsPerDay },
            seasonId: season.id,
            seasonName: inLanguage(season.name, language),
            seasonThumbnailUrl: media(season.poster),
            seasonTicket: { availableCounts: 1, recoverySeconds: 0 },
            thumbnailUrl: media(episode.thumbnail),
            userId: account.id,
            videoLength: episode.videoLength,
            workId: work.id,
            workName: inLanguage(work.name, language),
          }
        }),
      })
    },
  },
})
