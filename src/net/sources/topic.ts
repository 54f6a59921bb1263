/*
 * Fetches what fills the topics of the home, partly by REST and partly by GraphQL, and turns the
 * answers into the app's own models. Each call describes its answer, and its `result` then
 * renames, flattens or drops fields, so that callers don't see the spelling of the back end.
 * Viewing histories take the longest way: the experiment's variant is looked up, the histories are
 * fetched with it, those without ids are dropped, and one for each season is kept.
 */
import type { App } from '../../core/app'
import {
  ResponseTopicBannersGetResponseBody,
  ResponseTopicImagesGetResponseBody,
  ResponseTopicsGetResponseBody,
  ResponseTopicVideosGetResponseBody,
} from '../../models/api/home'
import {
  ResponseMainViewingEpisodeHistoryGetResponseBody,
  type ResponseMainViewingEpisodeHistory,
} from '../../models/api/viewingHistory'
import { BestRanking } from '../../models/bestRanking'
import { readInstant } from '../../models/instant'
import { int, key, list, makeRecord, optional, record, text } from '../../models/record'
import {
  TopicBanner,
  topicFromResponse,
  TopicImage,
  TopicSeason,
  type TopicBannerInputCategory,
  type TopicEpisodeHistory,
  type TopicRanking,
  type TopicVideo,
  type TopicWork,
} from '../../models/topics'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { experimentVariant } from '../experiments'
import { graphql } from '../graphql'
import { rest } from '../rest'

const TopicInput = record({ topicId: text })

/**
 * A code without an entry gives undefined. A banner that comes without a category is looked up as
 * 0, which has no entry here, so it gets undefined too.
 */
const bannerCategories: { readonly [code: number]: TopicBannerInputCategory } = {
  1: 'news',
  2: 'url',
  3: 'season',
}

const getSeasonRankings = graphql({
  document: /* GraphQL */ `
    query GetRankingList($input: SeasonRankingInput!) {
      seasonRankings(input: $input) {
        workId
        season {
          id
          number
          name
          landscapeThumbnailUrl
          seasonFavoriteCount
          __typename
        }
        rank
        __typename
      }
      __typename
    }
  `,
  variables: { input: record({ type: text, limit: int }) },
  answer: record({
    seasonRankings: list(
      record({
        workId: text,
        season: record({
          seasonId: key('id', text),
          seasonNumber: key('number', int),
          seasonName: key('name', text),
          thumbnailUrl: key('landscapeThumbnailUrl', text),
          seasonFavoriteCount: int,
        }),
        rank: int,
      }),
    ),
  }),
  // Flattens each entry: `{ workId, season: { seasonId, … }, rank: 1 }` becomes one object with
  // `workId`, `seasonId` and `rank` side by side. The two halves share no field name, so neither
  // overwrites the other.
  result: ({ seasonRankings }) =>
    seasonRankings.map(({ season, ...ranking }): TopicRanking => ({ ...season, ...ranking })),
})

const getViewingHistories = rest({
  method: 'GET',
  path: '/v1/main-viewing-episodes-histories',
  query: { variant: text },
  answer: ResponseMainViewingEpisodeHistoryGetResponseBody,
  // `flatMap` lets an empty array vanish, so a history for which `toEpisodeHistory` gives
  // undefined leaves no gap in the list.
  result: ({ viewingEpisodesHistories }) =>
    present(viewingEpisodesHistories).flatMap((history) => toEpisodeHistory(history) ?? []),
})

/** Undefined for one that could not be opened. Whatever else the answer lacks is empty. */
function toEpisodeHistory({
  episodeId: id,
  workId,
  seasonId,
  seasonTicket,
  ...history
}: ResponseMainViewingEpisodeHistory): TopicEpisodeHistory | undefined {
  // An empty id counts as a missing one, since all three are needed to open the episode.
  if (!id || !workId || !seasonId) return undefined
  // The spread has to come first, so that the defaults below it win over fields that are null or
  // undefined. `??` keeps a real 0 or empty text. A history without a ticket stays without one,
  // rather than getting a ticket with zero counts.
  return {
    ...history,
    id,
    workId,
    seasonId,
    name: history.episodeName ?? '',
    number: history.episodeNumber ?? 0,
    restartPoint: history.restartPoint ?? 0,
    videoLength: history.videoLength ?? 0,
    workName: history.workName ?? '',
    seasonName: history.seasonName ?? '',
    seasonThumbnailUrl: history.seasonThumbnailUrl ?? '',
    lastViewingAt: history.lastViewingAt ?? '',
    ticket: seasonTicket && {
      availableCounts: seasonTicket.availableCounts ?? 0,
      recoverySeconds: seasonTicket.recoverySeconds ?? 0,
    },
  }
}

/** What the home's topics show: one call for each kind of content. */
export const TopicRemoteDataSource = dataSource('TopicRemoteDataSource', {
  /** Those topics of a tab that this version of the app can show, in their order. */
  getTabTopics: rest({
    method: 'GET',
    path: '/v1/tabs/{id}/topics',
    query: { variant: text },
    answer: ResponseTopicsGetResponseBody,
    // A topic for which `topicFromResponse` gives nothing is left out, and the others keep their
    // order.
    result: ({ topics }) => present(topics).flatMap((topic) => topicFromResponse(topic) ?? []),
  }),

  getWorks: graphql({
    document: /* GraphQL */ `
      query GetTopicWorks($input: TopicWorksInput!) {
        topicWorks(input: $input) {
          id
          name
          seasons(includeMaking: true) {
            episodeCount
            __typename
          }
          thumbnailUrl
          mainSeasonID
          isKorea19
          bestSeasonRanking {
            seasonId
            genreName
            genreDisplayName
            periodType
            rank
            __typename
          }
          __typename
        }
        __typename
      }
    `,
    variables: { input: TopicInput },
    answer: record({
      topicWorks: list(
        record({
          id: text,
          name: text,
          seasons: list(record({ episodeCount: int })),
          thumbnailUrl: text,
          mainSeasonId: key('mainSeasonID', text),
          bestRanking: key('bestSeasonRanking', optional(BestRanking)),
        }),
      ),
    }),
    // The seasons serve only for the sum and are not passed on: seasons of 12 and 8 episodes give
    // a `totalEpisodeCount` of 20, and a work without seasons gives 0.
    result: ({ topicWorks }) =>
      topicWorks.map(({ seasons, ...work }): TopicWork => ({
        ...work,
        totalEpisodeCount: seasons.reduce((sum, { episodeCount }) => sum + episodeCount, 0),
      })),
  }),

  getSeasons: graphql({
    document: /* GraphQL */ `
      query GetTopicSeasons($input: TopicSeasonsInput!) {
        topicSeasons(input: $input) {
          id
          workId
          number
          name
          landscapeThumbnailUrl
          episodeCount
          bestRanking {
            genreName
            genreDisplayName
            periodType
            rank
            __typename
          }
          __typename
        }
        __typename
      }
    `,
    variables: { input: TopicInput },
    answer: record({ topicSeasons: list(TopicSeason) }),
    result: ({ topicSeasons }) => topicSeasons,
  }),

  // The kind of ranking and the limit of ten are fixed here, so callers need to pass only the app.
  async getRankingList(app: App): Promise<readonly TopicRanking[]> {
    return getSeasonRankings(app, { input: { type: 'SEASON_VIEWING_RANKING', limit: 10 } })
  },

  getVideos: rest({
    method: 'GET',
    path: '/v1/topics/{topicId}/videos/list-up',
    answer: ResponseTopicVideosGetResponseBody,
    result: ({ topicVideos }) =>
      topicVideos.map(({ topicID, workID, seasonID, ...video }): TopicVideo => ({
        ...video,
        topicId: topicID,
        workId: workID,
        seasonId: seasonID,
      })),
  }),

  getImages: rest({
    method: 'GET',
    path: '/v1/topics/{topicId}/images/list-up',
    answer: ResponseTopicImagesGetResponseBody,
    // `topicID` is taken out of the rest before the record is made, so only the spelling `topicId`
    // reaches `makeRecord`.
    result: ({ topicImages }) =>
      present(topicImages).map(({ topicID, ...image }) =>
        makeRecord(TopicImage, { ...image, topicId: topicID }),
      ),
  }),

  getBanners: rest({
    method: 'GET',
    path: '/v1/topics/{topicId}/banners/list-up',
    answer: ResponseTopicBannersGetResponseBody,
    // An answer without the list means no banners. The default stands in for undefined only, not
    // for null.
    result: ({ topicBanners = [] }) =>
      topicBanners.map(({ inputCategory, newsID, seasonID, topicID, workID, ...banner }) =>
        makeRecord(TopicBanner, {
          ...banner,
          inputCategory: bannerCategories[inputCategory ?? 0],
          newsId: newsID,
          seasonId: seasonID,
          topicId: topicID,
          workId: workID,
        }),
      ),
  }),

  /** With which episode the viewer goes on, season by season, the last watched first. */
  async getEpisodeHistories(app: App): Promise<readonly TopicEpisodeHistory[]> {
    // The variant is a parameter of the request that follows, so the two calls can't run side by
    // side.
    const variant = await experimentVariant(app, 'episodePricing')
    return latestOfSeasons(await getViewingHistories(app, { variant }))
  },
})

/** The latest history of each season. Of two from the same moment the first one stays. */
function latestOfSeasons(
  histories: readonly TopicEpisodeHistory[],
): readonly TopicEpisodeHistory[] {
  // `toSorted` returns a new array and leaves the caller's untouched. It is stable, which is what
  // keeps the first of two equal moments in front.
  const latestFirst = histories.toSorted((a, b) => watchedAt(b) - watchedAt(a))
  const seasons = new Set<string>()
  // `add` returns the set, which is truthy, so one expression both remembers a season and keeps
  // its first entry. This relies on the sort above: with season A at 12:00, B at 11:00 and A at
  // 10:00, the last one is dropped.
  return latestFirst.filter(({ seasonId }) => !seasons.has(seasonId) && seasons.add(seasonId))
}

/**
 * A history without a readable time counts as 1970 and so falls behind those with a recent one. A
 * fallback to undefined would make the subtraction NaN and spoil the sorting.
 */
function watchedAt({ lastViewingAt }: TopicEpisodeHistory) {
  return readInstant(lastViewingAt)?.getTime() ?? 0
}
