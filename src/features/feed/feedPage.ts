/*
 * Fetches one page of the clip feed and reshapes the back end's answer into items that can be
 * shown and played. The caller's pass goes into the request; its answer gives the clips and the
 * cursor that leads further in the same pass. Each clip's video source gets its request headers
 * here, so a page is handed over only when all its clips are ready to load. Nothing is kept
 * between calls: seed and cursor stay with the caller.
 */
import type { App } from '../../core/app'
import type {
  ResponseRecommendFeedPoolItem,
  ResponseRecommendFeedRanking,
} from '../../models/api/feed'
import type { BestRanking } from '../../models/bestRanking'
import { RecommendFeedRemoteDataSource } from '../../net/sources/recommendFeed'
import type { VideoSource } from '../../platform/video'
import { videoHeaders } from '../video/videoHeaders'

/** A clip and the season that it advertises. */
export interface RecommendFeedItem {
  readonly id: string
  readonly season: {
    readonly id: string
    readonly workId: string
    readonly name: string
    readonly description: string
    readonly logoImageUrl: string
    readonly totalEpisodeCount: number
    readonly bestRanking?: BestRanking
    readonly daysSincePublished?: number
  }
  readonly video: VideoSource
  /** Shown until the video has its first frame. */
  readonly loadingImageUrl: string
}

/** One way through the clips: the seed fixes their order. */
export interface FeedPass {
  readonly seed: number
  /** Undefined for its first page. */
  readonly cursor?: number
}

export interface FeedPage {
  readonly items: readonly RecommendFeedItem[]
  /** Undefined on the last page of the pass. */
  readonly nextCursor?: number
}

/**
 * The items are awaited together, so one clip whose headers can't be made fails the whole page.
 * Their order is that of the answer.
 */
export async function fetchFeedPage(app: App, pass: FeedPass): Promise<FeedPage> {
  const { data, meta } = await RecommendFeedRemoteDataSource.getRecommendFeeds(app, pass)
  return {
    items: await Promise.all(data.map((item) => readItem(app, item))),
    nextCursor: meta.nextCursor,
  }
}

async function readItem(
  app: App,
  { id, season, media }: ResponseRecommendFeedPoolItem,
): Promise<RecommendFeedItem> {
  // Missing cookies, or missing parts of them, end up as empty strings, so videoHeaders gets three
  // strings in this order in any case.
  const { cloudfrontKeyPairId, cloudfrontPolicy, cloudfrontSignature } = media.cookies ?? {}
  const cookies = [cloudfrontKeyPairId, cloudfrontPolicy, cloudfrontSignature]
  return {
    id,
    season: {
      id: season.id,
      workId: season.workId,
      name: season.name,
      description: season.description,
      logoImageUrl: season.logoImageUrl,
      totalEpisodeCount: season.episodeCount,
      bestRanking: season.ranking && readRanking(season.ranking),
      daysSincePublished: season.daysSincePublished,
    },
    video: {
      url: media.seasonSnsVideoUrl ?? '',
      headers: await videoHeaders(
        app,
        cookies.map((cookie) => cookie ?? ''),
      ),
    },
    loadingImageUrl: media.loadingImageUrl,
  }
}

function readRanking({
  genreName,
  genreDisplayName,
  periodType,
  rank,
}: ResponseRecommendFeedRanking): BestRanking {
  // Whatever isn't 'all' counts as 'day', a period that is unknown here included.
  return { genreName, genreDisplayName, periodType: periodType === 'all' ? 'all' : 'day', rank }
}
