import {
  RequestRecommendFeedViewsPostRequestBody,
  ResponseRecommendFeedPoolResponse,
  type ResponseRecommendFeedPoolItem,
  type ResponseRecommendFeedRanking,
} from '../../src/models/api/feed'
import { type Account, partOf } from '../accounts'
import { genres } from '../catalogue/genres'
import type { Language, Season } from '../catalogue/types'
import { answer, type Backend, type Caller, type Domain } from '../domain'
import { clipOf, inLanguage } from '../catalogue/catalogue'
import { videoFolder } from '../media'
import { badInput, notFound } from '../refusal'
import { type FeedEntry, feedOrder, hasFeedEntry } from '../rules/feed'
import { bestRankingOf } from '../rules/rankings'
import { daysSinceRelease } from '../rules/release'
import { videoUrl } from './episodes'

/** A feed may stay open on a phone for days. */
const grantMs = 7 * 24 * 60 * 60 * 1000
const longestPage = 50

/** Since when the viewer has seen each entry of this pass through the feed. */
const viewsOf = (viewer: Account) =>
  partOf<Record<string, string>>(viewer, 'recommendFeedViews', () => ({}))

export const recommendFeed = (backend: Backend): Domain => ({
  rest: {
    /** The cursor counts in the whole order: clips that are reported meanwhile don't shift the rest. */
    'GET /v1/recommend-feed'(call) {
      const viewer = call.viewer()
      const seed = wholeNumber('seed', call.query('seed'))
      const cursor = wholeNumber('cursor', call.query('cursor') ?? '0')
      const pageSize = wholeNumber('perPage', call.query('perPage') ?? '10')
      if (pageSize < 1 || pageSize > longestPage) throw badInput('perPage is out of range')
      const views = viewsOf(viewer)
      const rest = feedOrder(`${viewer.id} ${seed}`)
        .map((entry, place) => ({ entry, place }))
        .filter(({ entry, place }) => place >= cursor && !Object.hasOwn(views, entry.id))
      return answer(ResponseRecommendFeedPoolResponse, {
        data: rest.slice(0, pageSize).map(({ entry }) => itemOf(backend, entry, call)),
        meta: { nextCursor: rest[pageSize]?.place, pageSize },
      })
    },

    async 'POST /v1/recommend-feed/views'({ body, viewer }) {
      const { creativeId } = await body(RequestRecommendFeedViewsPostRequestBody)
      if (!hasFeedEntry(creativeId)) throw notFound('clip')
      viewsOf(viewer())[creativeId] ??= backend.now().toISOString()
    },

    'DELETE /v1/recommend-feed/views'({ viewer }) {
      const views = viewsOf(viewer())
      for (const id of Object.keys(views)) delete views[id]
    },
  },
})

function wholeNumber(name: string, text = ''): number {
  if (!/^\d{1,15}$/.test(text)) throw badInput(`${name} is no whole number`)
  return Number(text)
}

function itemOf(
  backend: Backend,
  { id, season, episode }: FeedEntry,
  caller: Caller,
): ResponseRecommendFeedPoolItem {
  const { language, media } = caller
  const until = new Date(backend.now().getTime() + grantMs)
  const [policy, signature, key] = backend.mediaAccess.cookies(videoFolder(episode.id), until)
  return {
    id,
    media: {
      cookies: {
        cloudfrontKeyPairId: key,
        cloudfrontPolicy: policy,
        cloudfrontSignature: signature,
      },
      loadingImageUrl: media(clipOf(episode).stills[0]!),
      seasonSnsVideoUrl: videoUrl(episode.id, caller),
      variant: 'B',
    },
    season: {
      daysSincePublished: daysSinceRelease(backend, season),
      description: inLanguage(season.description, language),
      episodeCount: season.episodes.length,
      episodeOneId: season.episodes[0]!.id,
      id: season.id,
      logoImageUrl: media(season.logo),
      name: inLanguage(season.name, language),
      ranking: rankingOf(season, language, backend.now()),
      workId: season.workId,
    },
  }
}

function rankingOf(
  { id }: Season,
  language: Language,
  now: Date,
): ResponseRecommendFeedRanking | undefined {
  const best = bestRankingOf(id, now)
  if (!best) return undefined
  const { label } = genres.find(({ name }) => name === best.genre)!
  return {
    genreDisplayName: inLanguage(label, language),
    genreName: best.genre,
    periodType: best.period,
    rank: best.rank,
  }
}
