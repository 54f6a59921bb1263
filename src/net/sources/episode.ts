/*
 * Asks the back end about episodes and sorts its replies into answers and failures. A request
 * built with `take` gets the raw reply, so it can turn an error status with a known code into a
 * plain result before the error is thrown. `refusalOf` recognises such codes for both playback and
 * the next episode. Playback and details first await the pricing variant, as it is part of their
 * query. Replies that carry media are checked for cookies, which travel on in the result beside
 * the data.
 */
import type { App } from '../../core/app'
import {
  ResponseEpisodeV2CaptionsResponse,
  ResponseEpisodeV2DefaultCaptionResponse,
  ResponseEpisodeV2NextResponse,
  ResponseEpisodeV2PlaybackResponse,
} from '../../models/api/episodes'
import {
  EpisodeDetailV2,
  EpisodeUserState,
  PlayabilityReason,
  type EpisodeCaptions,
  type EpisodeDefaultCaption,
  type EpisodeNextResult,
  type EpisodePlayback,
} from '../../models/episodes'
import { enumeration, key, optional, readRecord, record, text } from '../../models/record'
import { dataSource } from '../dataSource'
import { NoDataException } from '../exceptions'
import { experimentVariant } from '../experiments'
import { rest, type RestAnswer } from '../rest'

const getPlayback = rest({
  method: 'GET',
  path: '/v2/episodes/{episodeId}/playback',
  query: { variant: text },
  headers: { entitlementIds: key('Entitlement-IDs', optional(text)) },
  take: playbackOf,
})

const getMaster = rest({
  method: 'GET',
  path: '/v2/episodes/{episodeId}',
  query: { variant: text },
  answer: EpisodeDetailV2,
})

/** Whether and how an episode may play. That one is locked, missing or still to come is no error. */
export const EpisodeV2RemoteDataSource = dataSource('EpisodeV2RemoteDataSource', {
  async getPlayback(
    app: App,
    { episodeId, entitlementIds }: { episodeId: string; entitlementIds?: string },
  ): Promise<EpisodePlayback> {
    // Inside the method, `getPlayback` means the constant above and not the method itself, so this
    // is no recursion. Renaming either one has to keep that in mind.
    const variant = await experimentVariant(app, 'episodePricing')
    return getPlayback(app, { episodeId, entitlementIds, variant })
  },

  async getMaster(app: App, { episodeId }: { episodeId: string }): Promise<EpisodeDetailV2> {
    const variant = await experimentVariant(app, 'episodePricing')
    return getMaster(app, { episodeId, variant })
  },

  getNext: rest({
    method: 'GET',
    path: '/v2/episodes/{episodeId}/next',
    // The refusal is looked at before `error`, because the reply for the last episode of a season
    // carries both. Another known code, such as NOT_RELEASED_YET, falls through and throws the
    // error of the request.
    take(answer): EpisodeNextResult {
      const refusal = refusalOf(answer)
      if (refusal?.error === 'NO_NEXT_EPISODE_IN_SEASON') return { kind: 'noNextInSeason' }
      if (answer.error) throw answer.error
      return { kind: 'found', id: answer.read(ResponseEpisodeV2NextResponse).id }
    },
  }),

  getCaptions: rest({
    method: 'GET',
    path: '/v2/episodes/{episodeId}/captions',
    take({ error, read, setCookies: cookies }): EpisodeCaptions {
      if (error) throw error
      const captions = read(ResponseEpisodeV2CaptionsResponse)
      // Captions without cookies count as a reply with its data missing, though the body itself
      // could be read.
      if (cookies.length === 0) throw new NoDataException()
      return { ...captions, captionId: captions.captionId ?? '', cookies }
    },
  }),

  getDefaultCaption: rest({
    method: 'GET',
    path: '/v2/episodes/{episodeId}/captions/default',
    query: { languageCode: key('language_code', text) },
    take({ error, read, setCookies: cookies }): EpisodeDefaultCaption {
      if (error) throw error
      const { caption, isDefaultOn } = read(ResponseEpisodeV2DefaultCaptionResponse)
      // No caption and `isDefaultOn` false is a full answer and needs no cookies. With
      // `isDefaultOn` true a missing caption throws below, and a caption that is there needs
      // cookies whatever the flag says.
      if (!caption && !isDefaultOn) return { isDefaultOn, cookies: [] }
      if (!caption || cookies.length === 0) throw new NoDataException()
      return { isDefaultOn, caption, cookies }
    },
  }),
})

const videoCookies = ['CloudFront-Policy', 'CloudFront-Signature', 'CloudFront-Key-Pair-Id']

function playbackOf(answer: RestAnswer): EpisodePlayback {
  if (answer.error) return refusedPlayback(answer)
  const { videoUrl, expiresAt, playabilityReason, userState } = answer.read(
    ResponseEpisodeV2PlaybackResponse,
  )
  const cookies = answer.setCookies
  // The equals sign belongs to the match: "CloudFront-Policy=abc" counts, while a longer name that
  // merely begins the same way doesn't. All three names must be found; further cookies do no harm
  // and are passed on too.
  const isComplete = videoCookies.every((name) =>
    cookies.some((cookie) => cookie.startsWith(`${name}=`)),
  )
  if (!isComplete) throw new NoDataException()
  return {
    result: { kind: 'playable', videoUrl, cookies, expiresAt },
    playabilityReason: readRecord(PlayabilityReason, playabilityReason),
    userState,
  }
}

function refusedPlayback(answer: RestAnswer): EpisodePlayback {
  const refusal = refusalOf(answer)
  // An unrecognised body or another status keeps the error of the request, so a 403 with a known
  // code stays a ClientError. The error is there because `playbackOf` comes here only when it is
  // set.
  if (!refusal || ![400, 402, 404].includes(answer.status)) throw answer.error!
  const { message, userState } = refusal
  // Status and code are matched as a pair. A 400 with EPISODE_NOT_FOUND passes the check above,
  // fits no case and ends in NoDataException.
  switch (`${answer.status} ${refusal.error}`) {
    case '400 NOT_RELEASED_YET':
      return { result: { kind: 'notReleased', message } }
    case '402 REQUIRES_PURCHASE':
      if (!userState) throw new NoDataException()
      return { result: { kind: 'locked', message }, userState }
    case '404 EPISODE_NOT_FOUND':
      return { result: { kind: 'notFound' } }
    default:
      throw new NoDataException()
  }
}

const errorCodes = [
  'NO_NEXT_EPISODE_IN_SEASON',
  'REQUIRES_PURCHASE',
  'NOT_RELEASED_YET',
  'EPISODE_NOT_FOUND',
] as const

/**
 * `userState` is optional here because the codes share this shape; `refusedPlayback` insists on it
 * for a purchase.
 */
const Refusal = record('EpisodeV2ErrorBody', {
  error: enumeration('EpisodeV2ErrorCode', errorCodes),
  message: optional(text),
  userState: optional(EpisodeUserState),
})

/** Undefined for a failure that is no answer to the question, such as that of a gateway. */
function refusalOf({ error, json }: RestAnswer) {
  const code = (json as { error?: unknown } | undefined)?.error
  // The code is compared before the body is read as a `Refusal`. A body with a foreign code thus
  // gives undefined, and the caller still has the first error to throw.
  return error && errorCodes.some((known) => known === code) ? readRecord(Refusal, json) : undefined
}
