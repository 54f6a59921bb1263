/*
 * Records how far a viewer got in each episode and lists it in two forms. Viewings are kept on the
 * account by episode id, hidden seasons beside them by season id. Writing a viewing updates both,
 * while the lists only read them and join them with the catalogue, the offers and the tickets.
 */
import { int, optional, record } from '../../src/models/record'
import { partOf } from '../accounts'
import { belonging, clipOf, episodesById, inLanguage } from '../catalogue/catalogue'
import type { Account } from '../data/tables'
import type { Backend, Domain } from '../domain'
import { badInput, notFound } from '../refusal'
import { pricingGroupOf } from '../rules/pricing'
import { adTicketsLeft, openingOf, waitTicketOf } from '../rules/tickets'

/**
 * One entry per episode: watching again overwrites the place and the time, and only the completion
 * carries over.
 */
interface Viewing {
  readonly restartPoint: number
  readonly lastViewingAt: string
  /** It was watched to its end once, wherever the viewer is in it now. */
  readonly isCompleted?: boolean
}

/** Who has seen so much of an episode has seen it. */
const COMPLETED = 0.9

/** By episode id. */
export const viewingsOf = (viewer: Account): Record<string, Viewing> =>
  partOf<Record<string, Viewing>>(viewer, 'viewings', () => ({}))

/** The seasons that the viewer took out of what they watched, until they watch them again. */
export const hiddenSeasonsOf = (viewer: Account): Record<string, true> =>
  partOf<Record<string, true>>(viewer, 'hiddenSeasons', () => ({}))

/** What the viewer watched, and where each episode goes on. */
export const viewingHistory = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/users/episode-restart-points'({ viewer }) {
      const account = viewer()
      const hidden = hiddenSeasonsOf(account)
      // Episodes of hidden seasons stay in this list and are only marked, unlike in the main
      // history below, which leaves them out.
      return {
        items: Object.entries(viewingsOf(account)).map(([episodeId, viewing]) => ({
          episode_id: episodeId,
          is_hidden: Object.hasOwn(hidden, episodesById.get(episodeId)?.season.id ?? ''),
          last_viewing_at: viewing.lastViewingAt,
          restart_point: viewing.restartPoint,
          updated_at: viewing.lastViewingAt,
        })),
        synced_at: now().toISOString(),
      }
    },

    async 'PUT /v1/viewing-episode-histories/:episodeId'({ body, param, viewer }) {
      const account = viewer()
      const episodeId = param('episodeId')
      const found = episodesById.get(episodeId)
      if (!found) throw notFound('episode')
      // A body without a restart point counts as 0, the beginning of the episode.
      const { restartPoint: given = 0 } = await body(record({ restartPoint: optional(int) }))
      if (given < 0) throw badInput('restartPoint must not be negative')
      // A point past the end is pulled back to the video's length, so no stored point lies outside
      // the episode.
      const restartPoint = Math.min(given, found.episode.videoLength)
      const viewings = viewingsOf(account)
      // Completion never goes back. With a length of 100, a point of 90 sets it; a later point of
      // 10 moves the place but leaves it set, because the earlier entry is asked first. The old
      // entry must therefore be read before it is replaced.
      const viewing = {
        restartPoint,
        lastViewingAt: now().toISOString(),
        isCompleted:
          viewings[episodeId]?.isCompleted || restartPoint >= COMPLETED * found.episode.videoLength,
      }
      viewings[episodeId] = viewing
      // Watching any episode of a hidden season brings the whole season back; for one that isn't
      // hidden this does nothing.
      delete hiddenSeasonsOf(account)[found.season.id]
      return {
        episodeId,
        lastViewingAt: viewing.lastViewingAt,
        restartPoint,
        id: `${account.id}-${episodeId}`,
        userId: account.id,
      }
    },

    'GET /v1/main-viewing-episodes-histories'({ viewer, language, media, query }) {
      const account = viewer()
      const hidden = hiddenSeasonsOf(account)
      // The pricing group decides which of the episode's offers are spread into each entry.
      const group = pricingGroupOf(query('variant'))
      return {
        viewingEpisodesHistories: Object.entries(viewingsOf(account)).flatMap(([id, viewing]) => {
          const found = episodesById.get(id)
          // An empty list makes flatMap drop the entry, both for episodes that are no longer in
          // the catalogue and for hidden seasons. The viewing itself stays stored.
          if (!found || Object.hasOwn(hidden, found.season.id)) return []
          const { episode, season } = found
          // An opening comes from an advertisement or from waiting, so at most one of
          // commercialTime and seasonFreeTicketTime is filled; without an opening both stay
          // undefined.
          const opening = openingOf(account, id, now())
          return {
            ...belonging(season, language),
            ...episode.offers[group],
            lastViewingAt: viewing.lastViewingAt,
            restartPoint: viewing.restartPoint,
            commercialTime: opening?.by === 'ad' ? opening.until : undefined,
            episodeId: id,
            episodeName: inLanguage(episode.name, language),
            episodeNumber: episode.number,
            id: `${account.id}-${id}`,
            isPortrait: clipOf(episode).isPortrait,
            seasonCommercialCount: {
              availableCount: adTicketsLeft(account, season, now()),
              maxCount: season.adsPerDay,
            },
            seasonFreeTicketTime: opening?.by === 'wait' ? opening.until : undefined,
            seasonThumbnailUrl: media(season.poster),
            seasonTicket: waitTicketOf(account, season, now()),
            thumbnailUrl: media(episode.thumbnail),
            userId: account.id,
            videoLength: episode.videoLength,
          }
        }),
      }
    },
  },
})
