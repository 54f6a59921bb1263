/*
 * Serves an endless-looking feed of clips in pages and remembers which entries a viewer has
 * reported as seen. The order is computed anew for each request from the viewer and the seed, so
 * only the views are stored, on the viewer's account. Reading skips the reported entries,
 * reporting adds to them and clearing starts over. Each item carries its own time-limited cookies
 * for its video.
 */
import { record, text } from '../../src/models/record'
import { partOf } from '../accounts'
import { clipOf, inLanguage } from '../catalogue/catalogue'
import { genres } from '../catalogue/genres'
import type { Language, Season } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend, Caller, Domain } from '../domain'
import { day } from '../durations'
import { videoFolder } from '../media'
import { badInput, notFound } from '../refusal'
import { type FeedEntry, feedOrder, hasFeedEntry } from '../rules/feed'
import { bestRankingOf } from '../rules/rankings'
import { daysSinceRelease } from '../rules/release'
import { videoUrl } from './episodes'

/** A feed may stay open on a phone for days. */
const grantMs = 7 * day
const longestPage = 50

/** Since when the viewer has seen each entry of this pass through the feed. */
const viewsOf = (viewer: Account) =>
  partOf<Record<string, string>>(viewer, 'recommendFeedViews', () => ({}))

export const recommendFeed = (backend: Backend): Domain => ({
  rest: {
    /** The cursor counts in the whole order: clips that are reported meanwhile don't shift the rest. */
    'GET /v1/recommend-feed'(call) {
      const viewer = call.viewer()
      // The seed has no default, so a request without one is refused; cursor and perPage fall back
      // to 0 and 10.
      const seed = wholeNumber('seed', call.query('seed'))
      const cursor = wholeNumber('cursor', call.query('cursor') ?? '0')
      const pageSize = wholeNumber('perPage', call.query('perPage') ?? '10')
      if (pageSize < 1 || pageSize > longestPage) throw badInput('perPage is out of range')
      const views = viewsOf(viewer)
      // Places are numbered before the filter runs, and the cursor depends on that. The client
      // must keep the same seed through a pass, or its cursor points into another order.
      const rest = feedOrder(`${viewer.id} ${seed}`)
        .map((entry, place) => ({ entry, place }))
        .filter(({ entry, place }) => place >= cursor && !Object.hasOwn(views, entry.id))
      // The first entry beyond the page gives the next cursor, and none is sent when nothing is
      // left. With cursor 0, a page size of 10 and places 3 and 5 reported, the page ends at place
      // 11 and the next cursor is 12.
      return {
        data: rest.slice(0, pageSize).map(({ entry }) => itemOf(backend, entry, call)),
        meta: { next_cursor: rest[pageSize]?.place, page_size: pageSize },
      }
    },

    async 'POST /v1/recommend-feed/views'({ body, viewer }) {
      const { creative_id: id } = await body(record({ creative_id: text }))
      // Checked before writing, so that the views hold ids of real feed entries only.
      if (!hasFeedEntry(id)) throw notFound('clip')
      // A repeated report keeps the time of the first one.
      viewsOf(viewer())[id] ??= backend.now().toISOString()
    },

    'DELETE /v1/recommend-feed/views'({ viewer }) {
      const views = viewsOf(viewer())
      // Empties the stored object itself, key by key, instead of putting a new one in its place.
      for (const id of Object.keys(views)) delete views[id]
    },
  },
})

/**
 * A missing value counts as empty text and is refused, as are signs and decimals. Up to 15 digits
 * stay below 2^53, so Number keeps them exact.
 */
function wholeNumber(name: string, text = ''): number {
  if (!/^\d{1,15}$/.test(text)) throw badInput(`${name} is no whole number`)
  return Number(text)
}

function itemOf(backend: Backend, { id, season, episode }: FeedEntry, caller: Caller) {
  const { language, media } = caller
  const until = new Date(backend.now().getTime() + grantMs)
  // The grant covers the folder of this one episode, so each item needs cookies of its own.
  const [policy, signature, key] = backend.mediaAccess.cookies(videoFolder(episode.id), until)
  return {
    id,
    media: {
      cookies: {
        cloudfront_key_pair_id: key,
        cloudfront_policy: policy,
        cloudfront_signature: signature,
      },
      loading_image_url: media(clipOf(episode).loadingImage),
      season_sns_video_url: videoUrl(episode.id, caller),
      variant: 'B',
    },
    season: {
      days_since_published: daysSinceRelease(backend, season),
      description: inLanguage(season.description, language),
      episode_count: season.episodes.length,
      episode_one_id: season.episodes[0]!.id,
      id: season.id,
      logo_image_url: media(season.logo),
      name: inLanguage(season.name, language),
      ranking: rankingOf(season, language, backend.now()),
      work_id: season.workId,
    },
  }
}

function rankingOf({ id }: Season, language: Language, now: Date) {
  const best = bestRankingOf(id, now)
  if (!best) return undefined
  // Relies on the rankings naming only genres that are in the catalogue's list.
  const { label } = genres.find(({ name }) => name === best.genre)!
  return {
    genre_display_name: inLanguage(label, language),
    genre_name: best.genre,
    period_type: best.period,
    rank: best.rank,
  }
}
