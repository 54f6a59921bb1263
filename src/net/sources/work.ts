/*
 * Fetches a work in two ways: in full for its page, by one GraphQL query, and in brief for the
 * player, by two REST calls at once. The full way also separates what belongs to the viewer: the
 * points at which watched episodes go on are collected in a map of their own, while the seasons
 * and episodes go into the work. Times at which tickets end are converted to the phone's clock on
 * the way.
 */
import type { App } from '../../core/app'
import { ResponseWorkV2Response, ResponseWorkV2SeasonsResponse } from '../../models/api/works'
import type { EpisodeRestartPoint } from '../../models/episodes'
import { readInstant } from '../../models/instant'
import { int, key, list, optional, readRecord, record, text } from '../../models/record'
import {
  detailEpisodeFields,
  detailSeasonFields,
  SeasonType,
  type DetailWork,
  type PlaybackWork,
} from '../../models/works'
import { toPhoneTime } from '../backEndClock'
import { dataSource } from '../dataSource'
import { experimentVariant } from '../experiments'
import { graphql } from '../graphql'
import { rest } from '../rest'

const getWorkV2 = rest({ method: 'GET', path: '/v2/works/{id}', answer: ResponseWorkV2Response })

const getWorkSeasonsV2 = rest({
  method: 'GET',
  path: '/v2/works/{id}/seasons',
  answer: ResponseWorkV2SeasonsResponse,
})

/**
 * `id` and `variant` are the variables of the query, whereas `source` travels as a header and may
 * be left out. Callers still pass all three in one object.
 */
const getWork = graphql({
  document: /* GraphQL */ `
    query GetWork($id: ID!, $variant: BillingVariant) {
      work(id: $id, variant: $variant) {
        id
        name
        isKorea19
        segmentSeasonFreePromoId
        isCaptionDefault
        commercialTicket {
          maxCount
          availableCounts
          __typename
        }
        seasons(includeMaking: true) {
          id
          workId
          number
          name
          daysSincePublished
          bestRanking {
            genreName
            genreDisplayName
            periodType
            rank
            __typename
          }
          ticket {
            availableCounts
            recoverySeconds
            __typename
          }
          landscapeThumbnailUrl
          description
          introImageUrl
          ogpImageUrl
          isClipEnabled
          isPortraitVideo
          providerLinkUrl
          providerDescription
          isFavorite
          creditInfo
          seasonFavoriteCount
          segmentSeasonFreePromoId
          recommendedSeasons {
            id
            workId
            thumbnailUrl
            __typename
          }
          creators {
            id
            name
            role
            iconImageUrl
            __typename
          }
          type
          episodes {
            id
            name
            number
            thumbnailUrl
            loadingImageUrl
            isFree
            isWaitFree
            isCommercialFree
            isPurchased
            seasonWaitFreeTicketExpiresAt
            commercialFreeTicketExpiresAt
            seasonCommercialExpiresAt
            isPortraitVideo
            videoLength
            lastViewingAt
            restartPoint
            price
            digestVideoUrl
            __typename
          }
          seasonCommercialTicket {
            maxCount
            availableCounts
            __typename
          }
          __typename
        }
        __typename
      }
      __typename
    }
  `,
  variables: { id: text, variant: text },
  headers: { source: key('X-Dorv-Traffic-Source', optional(text)) },
  answer: record({
    work: record({
      name: text,
      seasons: list(
        record({
          ...detailSeasonFields,
          episodes: list(
            record({
              ...detailEpisodeFields,
              seasonWaitFreeTicketExpiresAt: optional(text),
              seasonCommercialExpiresAt: optional(text),
              lastViewingAt: optional(text),
              restartPoint: int,
            }),
          ),
          segmentSeasonFreePromoId: optional(text),
        }),
      ),
    }),
  }),
  result: ({ work }, app): WorkOfViewer => {
    // Gives undefined for an end that is missing or can't be read; the default turns a missing one
    // into empty text for `readInstant`. The app is needed because the end comes in the back end's
    // time and is to be compared with the phone's.
    const readEnd = (text = '') => {
      const end = readInstant(text)
      return end && toPhoneTime(app, end)
    }
    // Filled as a side effect of the mapping below. `map` runs at once, so the map is complete by
    // the time it is returned.
    const restartPoints = new Map<string, EpisodeRestartPoint>()
    // A missing promotion id becomes empty text here, so the season that is passed on has a string
    // in any case.
    const seasons = work.seasons.map(({ episodes, segmentSeasonFreePromoId = '', ...season }) => ({
      ...season,
      segmentSeasonFreePromoId,
      episodes: episodes.map(({ lastViewingAt = '', restartPoint, ...episode }) => {
        // `lastViewingAt` and `restartPoint` are taken out of the episode and live on only in the
        // map. Unlike the ends of tickets, the time of viewing is not converted to the phone's
        // clock.
        const viewedAt = readInstant(lastViewingAt)
        // What decides is the time, not the point: an episode watched at some time with a
        // `restartPoint` of 0 is entered, one without a readable time is not, whatever its point.
        // Look-ups in the map must therefore allow for a missing episode.
        if (viewedAt) restartPoints.set(episode.id, { restartPoint, lastViewingAt: viewedAt })
        return {
          ...episode,
          seasonWaitFreeTicketExpiresAt: readEnd(episode.seasonWaitFreeTicketExpiresAt),
          seasonCommercialExpiresAt: readEnd(episode.seasonCommercialExpiresAt),
        }
      }),
    }))
    return { work: { name: work.name, seasons }, restartPoints }
  },
})

/**
 * The answer of the full query, split into what describes the work and what the viewer has done
 * with it.
 */
interface WorkOfViewer {
  readonly work: DetailWork
  /** Of the episodes that the viewer has watched, on whichever phone. */
  readonly restartPoints: ReadonlyMap<string, EpisodeRestartPoint>
}

export const WorkRemoteDataSource = dataSource('WorkRemoteDataSource', {
  /** All that the page of a work shows. `source` is the screen from which the viewer came. */
  async getWork(
    app: App,
    { workId: id, source }: { workId: string; source?: string },
  ): Promise<WorkOfViewer> {
    // The query takes the variant as an argument, so it has to be known before the request is
    // made.
    const variant = await experimentVariant(app, 'episodePricing')
    return getWork(app, { id, variant, source })
  },

  /** The little that the player needs, which is there sooner. */
  async getWorkForPlayback(app: App, workId: string): Promise<PlaybackWork> {
    // Neither call needs the other's answer, so they run together and the wait is that of the
    // slower one. If either fails, the whole call fails, and no half-filled work is returned.
    const [{ id, isKorea19 }, { seasons }] = await Promise.all([
      getWorkV2(app, { id: workId }),
      getWorkSeasonsV2(app, { id: workId }),
    ])
    // The fields of a season are picked one by one, so others in the answer don't reach the
    // player. The episodes are passed on as they came, while the season's type goes through
    // `readRecord`.
    return {
      id,
      isKorea19,
      seasons: seasons.map((season) => ({
        id: season.id,
        name: season.name,
        number: season.number,
        thumbnailUrl: season.thumbnailUrl,
        type: readRecord(SeasonType, season.type),
        episodes: season.episodes,
      })),
    }
  },
})
