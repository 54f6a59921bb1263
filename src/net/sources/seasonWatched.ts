/*
 * Reads the seasons that the viewer has watched, page by page, and hides chosen ones.
 * `getWatchedSeasons` awaits the pricing variant, asks for a page and gets it back already
 * reshaped by `getPage`. The reply nests the names and ids of a season inside its current episode;
 * the result lifts them to the season. The `id` of an entry is what `hideWatchedSeasons` expects
 * later, so it has to survive the reshaping.
 */
import type { App } from '../../core/app'
import { bool, int, list, optional, record, text } from '../../models/record'
import { SeasonTicket } from '../../models/tickets'
import {
  BulkActionResult,
  PaginationInfo,
  type SeasonsWatchedResponse,
} from '../../models/watchedSeasons'
import { dataSource } from '../dataSource'
import { experimentVariant } from '../experiments'
import { graphql } from '../graphql'

/**
 * The size decides where pages begin: at 20, page 2 starts with the 21st entry, and at 10 it would
 * start with the 11th. It must stay the same while a list is being paged through, or entries are
 * repeated or skipped.
 */
const PAGE_SIZE = 20

/**
 * The document and the `answer` record describe the same fields and have to change together. A
 * field that stands in the record alone is never sent, and one in the document alone is fetched
 * for nothing.
 */
const getPage = graphql({
  document: /* GraphQL */ `
    query allWatchedSeasons($input: allWatchedSeasonsInput!, $variant: BillingVariant) {
      allWatchedSeasons(input: $input, variant: $variant) {
        watchedSeasons {
          id
          season {
            landscapeThumbnailUrl
            ticket {
              availableCounts
              recoverySeconds
              __typename
            }
            episodeCount
            completedEpisodeCount
            __typename
          }
          currentEpisode {
            id
            number
            name
            workId
            workName
            seasonId
            seasonName
            isWaitFree
            isCommercialFree
            thumbnailUrl
            videoLength
            restartPoint
            seasonWaitFreeTicketExpiresAt
            __typename
          }
          lastWatchedAt
          __typename
        }
        pagination {
          currentPage
          pageSize
          totalItems
          totalPages
          __typename
        }
        __typename
      }
      __typename
    }
  `,
  variables: {
    input: record({ page: int, pageSize: int }),
    variant: text,
  },
  answer: record({
    allWatchedSeasons: record({
      watchedSeasons: list(
        record({
          id: text,
          season: record({
            landscapeThumbnailUrl: text,
            ticket: SeasonTicket,
            episodeCount: int,
            completedEpisodeCount: int,
          }),
          currentEpisode: record({
            id: text,
            number: int,
            name: optional(text),
            workId: text,
            workName: text,
            seasonId: text,
            seasonName: text,
            isWaitFree: bool,
            isCommercialFree: bool,
            thumbnailUrl: text,
            videoLength: int,
            restartPoint: int,
            seasonWaitFreeTicketExpiresAt: optional(text),
          }),
          lastWatchedAt: text,
        }),
      ),
      pagination: PaginationInfo,
    }),
  }),
  result: ({ allWatchedSeasons: { watchedSeasons, pagination } }): SeasonsWatchedResponse => ({
    seasonsWatched: watchedSeasons.map(({ id, season, currentEpisode, lastWatchedAt }) => {
      // `counts` holds the ticket and the two episode counts. It is a rest pattern, so a field
      // added to `season` in the record above ends up in the result without further work here.
      const { landscapeThumbnailUrl, ...counts } = season
      // What remains in `episode` is about the episode itself, its own `id` and `thumbnailUrl`
      // included. These don't clash with those of the entry, since they stay nested under
      // `currentEpisode`.
      const { workId, workName, seasonId, seasonName, ...episode } = currentEpisode
      // Three ids meet here: `id` is that of the watch record, `seasonId` that of the season, and
      // `currentEpisode.id` that of the episode. The time of watching belongs to the record in the
      // reply but moves into the episode as `lastViewingAt`.
      return {
        id,
        seasonId,
        seasonName,
        seasonThumbnailUrl: landscapeThumbnailUrl,
        workId,
        workName,
        ...counts,
        currentEpisode: { ...episode, lastViewingAt: lastWatchedAt },
      }
    }),
    paginationInfo: pagination,
  }),
})

/** What the viewer watched, season by season. */
export const SeasonWatchedRemoteDataSource = dataSource('SeasonWatchedRemoteDataSource', {
  /** Pages begin at 1. */
  async getWatchedSeasons(app: App, { page }: { page: number }): Promise<SeasonsWatchedResponse> {
    const variant = await experimentVariant(app, 'episodePricing')
    // `page` is sent as given, so a caller that counts from 0 must add 1 first.
    const input = { page, pageSize: PAGE_SIZE }
    return getPage(app, { input, variant })
  },

  /** Takes the ids of the records, not those of the seasons. */
  hideWatchedSeasons: graphql({
    document: /* GraphQL */ `
      mutation hideWatchedSeasons($ids: [ID!]!) {
        hideWatchedSeasons(ids: $ids) {
          affectedCount
          __typename
        }
        __typename
      }
    `,
    variables: { ids: list(text) },
    answer: record({ hideWatchedSeasons: BulkActionResult }),
    // Unwraps the reply, so the caller gets the result of the action without the name of the
    // mutation around it.
    result: ({ hideWatchedSeasons }) => hideWatchedSeasons,
  }),
})
