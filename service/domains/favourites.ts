/*
 * Holds, per viewer, a record from season id to the ISO time it was marked, and serves the calls
 * that list, add and remove marks. The handlers change the record from partOf in place, so the
 * listing and favouriteOf see what earlier writes left there. No shared total is updated: a
 * viewer's own mark is added to the season's number on each reading.
 */
import { list, record, text } from '../../src/models/record'
import { partOf } from '../accounts'
import { belonging, seasonsById } from '../catalogue/catalogue'
import type { Season } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend, Domain } from '../domain'
import { notFound } from '../refusal'

/** Since when each season is a favourite of the viewer. */
const favouritesOf = (viewer: Account): Record<string, string> =>
  partOf<Record<string, string>>(viewer, 'favourites', () => ({}))

/** The viewer's mark, and how many have the season among their favourites with them. */
export function favouriteOf(viewer: Account, { id, favourites: others }: Season) {
  // The season's own number leaves this viewer out: with 120 there, they see 121 while it is
  // marked and 120 once it is not.
  const isFavorite = Object.hasOwn(favouritesOf(viewer), id)
  return { isFavorite, seasonFavoriteCount: others + (isFavorite ? 1 : 0) }
}

export const favourites = ({ now }: Backend): Domain => ({
  rest: {
    'GET /v1/main-favorite-seasons'({ viewer, language, media }) {
      const account = viewer()
      return {
        seasons: Object.entries(favouritesOf(account))
          .toReversed()
          .flatMap(([seasonId, createdAt]) => {
            // A mark whose season is not in the catalogue is skipped in the answer but stays in
            // the record.
            const season = seasonsById.get(seasonId)
            if (!season) return []
            return {
              createdAt,
              id: `${account.id}-${seasonId}`,
              ...belonging(season, language),
              seasonNumber: season.number,
              thumbnailUrl: media(season.poster),
              userId: account.id,
            }
          }),
      }
    },

    async 'POST /v1/favorite-seasons'({ body, viewer }) {
      const { seasonId } = await body(record({ seasonId: text }))
      const account = viewer()
      if (!seasonsById.has(seasonId)) throw notFound('season')
      // A repeated request keeps the first time, so the season neither moves in the list nor gets
      // a new createdAt.
      favouritesOf(account)[seasonId] ??= now().toISOString()
      return {
        id: `${account.id}-${seasonId}`,
        seasonId,
        userId: account.id,
      }
    },

    'DELETE /v1/favorite-seasons/seasons/:seasonId'({ param, viewer }) {
      delete favouritesOf(viewer())[param('seasonId')]
    },

    async 'DELETE /v1/favorite-seasons'({ body, viewer }) {
      const { seasonIds } = await body(record({ seasonIds: list(text) }))
      const known = favouritesOf(viewer())
      // The set counts a repeated id once and unmarked ids not at all: a, a, x with only a marked
      // gives rowsAffected 1.
      const removed = new Set(seasonIds.filter((id) => Object.hasOwn(known, id)))
      for (const id of removed) delete known[id]
      return { rowsAffected: removed.size }
    },
  },
})
