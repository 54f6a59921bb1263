/*
 * Lists the seasons a viewer has watched, page by page, and lets the viewer hide some of them.
 * Both operations start from watchedSeasonsOf, which boils the stored viewings down to one entry
 * per season; the query then builds full records for the wanted page alone. Hiding marks seasons
 * in the viewer's own data, and the next listing leaves them out. The schema uses BillingVariant
 * and WaitTicket, which the work detail domain declares, so the two domains must be joined into
 * one schema.
 */
import { belonging, type EpisodeOfWork, episodesById, inLanguage } from '../catalogue/catalogue'
import type { PricingGroup } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend, Caller, Domain } from '../domain'
import { badInput } from '../refusal'
import { openingOf, waitTicketOf } from '../rules/tickets'
import { hiddenSeasonsOf, viewingsOf } from './viewingHistory'

interface AllWatchedSeasons {
  readonly input: { readonly page?: number | null; readonly pageSize?: number | null }
  /**
   * GraphQL fills in A when the argument is left out, but an explicit null still arrives as null,
   * so the resolver has to choose A once more.
   */
  readonly variant: PricingGroup | null
}

const defaultPageSize = 20
const longestPage = 100

/** What the viewer watched, season by season. */
export const watchedSeasons = ({ now }: Backend): Domain => ({
  schema: /* GraphQL */ `
    input allWatchedSeasonsInput {
      page: Int
      pageSize: Int
    }
    type WatchedEpisode {
      id: ID!
      number: Int!
      name: String
      workId: ID!
      workName: String!
      seasonId: ID!
      seasonName: String!
      isWaitFree: Boolean!
      isCommercialFree: Boolean!
      thumbnailUrl: String!
      videoLength: Int!
      restartPoint: Int!
      seasonWaitFreeTicketExpiresAt: String
    }
    type SeasonOfWatched {
      landscapeThumbnailUrl: String!
      ticket: WaitTicket!
      episodeCount: Int!
      completedEpisodeCount: Int!
    }
    type WatchedSeason {
      id: ID!
      season: SeasonOfWatched!
      currentEpisode: WatchedEpisode!
      lastWatchedAt: String!
    }
    type Pagination {
      currentPage: Int!
      pageSize: Int!
      totalItems: Int!
      totalPages: Int!
    }
    type WatchedSeasons {
      watchedSeasons: [WatchedSeason!]!
      pagination: Pagination!
    }
    type BulkActionResult {
      affectedCount: Int!
    }
    extend type Query {
      allWatchedSeasons(
        input: allWatchedSeasonsInput!
        variant: BillingVariant = A
      ): WatchedSeasons!
    }
    extend type Mutation {
      hideWatchedSeasons(ids: [ID!]!): BulkActionResult!
    }
  `,
  resolvers: {
    Query: {
      allWatchedSeasons(_: unknown, { input, variant }: AllWatchedSeasons, caller) {
        const currentPage = input.page ?? 1
        const pageSize = input.pageSize ?? defaultPageSize
        // A page below 1 would give slice a negative start, which it counts from the end of the
        // list. Page 3 of 20 runs from 40 up to, but not including, 60.
        if (currentPage < 1 || pageSize < 1 || pageSize > longestPage)
          throw badInput('Pages begin at 1 and have up to 100 seasons')
        const viewer = caller.viewer()
        const all = watchedSeasonsOf(viewer)
        // Totals cover the whole list, not the page: 45 seasons in pages of 20 make 3 pages. A
        // page past the last one is an empty list, and a viewer without seasons gets 0 pages.
        return {
          watchedSeasons: all
            .slice((currentPage - 1) * pageSize, currentPage * pageSize)
            .map((watched) => recordOf(watched, viewer, variant ?? 'A', now(), caller)),
          pagination: {
            currentPage,
            pageSize,
            totalItems: all.length,
            totalPages: Math.ceil(all.length / pageSize),
          },
        }
      },
    },
    Mutation: {
      hideWatchedSeasons(_: unknown, { ids }: { ids: readonly string[] }, caller) {
        const viewer = caller.viewer()
        // Matching against the caller's visible list means that unknown ids and seasons already
        // hidden change nothing and are not counted. An id given twice counts once.
        const hidden = watchedSeasonsOf(viewer).filter(({ id }) => ids.includes(id))
        for (const { season } of hidden) hiddenSeasonsOf(viewer)[season.id] = true
        return { affectedCount: hidden.length }
      },
    },
  },
})

interface Watched extends EpisodeOfWork {
  readonly id: string
  readonly lastWatchedAt: string
}

/** Each season with the episode that was watched last, the latest first. */
function watchedSeasonsOf(viewer: Account): readonly Watched[] {
  const hidden = hiddenSeasonsOf(viewer)
  const seasons = new Map<string, Watched>()
  const latestFirst = Object.entries(viewingsOf(viewer)).toSorted(
    ([, a], [, b]) => Date.parse(b.lastViewingAt) - Date.parse(a.lastViewingAt),
  )
  // The first episode met for a season wins, so the sort above decides which one is current: with
  // episode 3 watched at 10:00 and episode 5 at 12:00, the season shows 5. The map keeps insertion
  // order, which leaves the seasons latest first.
  for (const [episodeId, { lastViewingAt }] of latestFirst) {
    const found = episodesById.get(episodeId)
    const seasonId = found?.season.id
    // Viewings of episodes that the catalogue does not know are passed over. For hiding, the mere
    // presence of the key counts, not its value.
    if (!seasonId || seasons.has(seasonId) || Object.hasOwn(hidden, seasonId)) continue
    const id = `${viewer.id}-${seasonId}`
    seasons.set(seasonId, { ...found, id, lastWatchedAt: lastViewingAt })
  }
  return [...seasons.values()]
}

function recordOf(
  { id, lastWatchedAt, season, episode }: Watched,
  viewer: Account,
  group: PricingGroup,
  now: Date,
  { language, media }: Caller,
) {
  // The episode was picked from these same viewings, which is why its restartPoint is read below
  // without a fallback. The viewer must therefore be the one the entry was made for.
  const viewings = viewingsOf(viewer)
  const opening = openingOf(viewer, episode.id, now)
  return {
    id,
    lastWatchedAt,
    season: {
      landscapeThumbnailUrl: media(season.poster),
      ticket: waitTicketOf(viewer, season, now),
      episodeCount: season.episodes.length,
      completedEpisodeCount: season.episodes.filter((one) => viewings[one.id]?.isCompleted).length,
    },
    currentEpisode: {
      ...belonging(season, language),
      ...episode.offers[group],
      id: episode.id,
      number: episode.number,
      name: inLanguage(episode.name, language),
      thumbnailUrl: media(episode.thumbnail),
      videoLength: episode.videoLength,
      restartPoint: viewings[episode.id]!.restartPoint,
      seasonWaitFreeTicketExpiresAt: opening?.by === 'wait' ? opening.until : undefined,
    },
  }
}
