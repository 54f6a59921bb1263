import { isVideoConnectionLost, type VideoError } from '../../../platform/video'
import { redactText, redactUrl } from './redaction'

export type VideoPlaybackErrorReason =
  | 'timeout'
  | 'networkConnectionFailed'
  | 'networkTimeout'
  | 'badHttpStatus'
  | 'fileNotFound'
  | 'malformedMedia'
  | 'unsupportedMedia'
  | 'decoderError'
  | 'unknown'

const reasons: Readonly<Record<number, VideoPlaybackErrorReason>> = {
  1003: 'timeout',
  2001: 'networkConnectionFailed',
  2002: 'networkTimeout',
  2004: 'badHttpStatus',
  2005: 'fileNotFound',
  3001: 'malformedMedia',
  3002: 'malformedMedia',
  3003: 'unsupportedMedia',
  3004: 'unsupportedMedia',
  4001: 'decoderError',
  4002: 'decoderError',
  4003: 'decoderError',
  4004: 'decoderError',
  4005: 'decoderError',
}

/** Where a video failed. */
export interface PlaybackErrorContext {
  readonly workId?: string
  readonly seasonId?: string
  readonly episodeId?: string
  readonly episodeNumber?: number
  readonly quality: string
  /** In seconds. */
  readonly position?: number
  readonly duration?: number
  readonly masterUrl?: string
  readonly dataSourceUrl?: string
}

export class VideoPlaybackError extends Error {
  override readonly name = 'VideoPlaybackError'

  constructor(readonly reason: VideoPlaybackErrorReason) {
    super(reason)
  }

  override toString(): string {
    return `${this.name}(${this.reason})`
  }
}

export class VideoPlaybackHttpNotFoundError extends Error {
  override readonly name = 'VideoPlaybackHttpNotFoundError'

  override toString(): string {
    return this.name
  }
}

export interface PlaybackErrorReport {
  /** The same for each repetition of the failure. */
  readonly fingerprint: string
  readonly error: Error
  readonly isFatal: boolean
  /** Free of whatever could open a video or an account. */
  readonly lines: readonly string[]
}

/** Undefined for a lost connection, which is nobody's fault. */
export function playbackErrorReport(
  failure: VideoError,
  context: PlaybackErrorContext,
): PlaybackErrorReport | undefined {
  // Players of phones tell more than the type asks for, and hand over some numbers as texts.
  const told = failure as unknown as Readonly<Record<string, unknown>>
  const details = new Map(
    Object.entries(readers).flatMap(([name, read]) => {
      const value = read(told[name])
      if (value === undefined) return []
      const own = [name, value] as const
      return name === 'failingUrl' ? [own, ['failedResourceType', resourceType(`${value}`)]] : [own]
    }),
  )
  const httpStatus = details.get('httpStatus')
  const errorCode = readInteger(told.errorCode)
  if (httpStatus === undefined && isVideoConnectionLost(failure)) return undefined

  const reason = httpStatus === undefined ? (reasons[errorCode ?? 0] ?? 'unknown') : 'badHttpStatus'
  const name = readText(told.errorCodeName) ?? ''
  const errorCodeName = /^[\w.-]{1,100}$/.test(name) ? name : 'unknown'
  const { episodeId = 'unknown_episode', dataSourceUrl, masterUrl } = context
  const url =
    details.get('failingUrl') ?? redactUrl(dataSourceUrl) ?? redactUrl(masterUrl) ?? 'unknown_url'
  const isNotFound = httpStatus === 404
  const cause = isNotFound
    ? [url, httpStatus]
    : [errorCodeName, url, httpStatus ?? 'unknown_http_status', errorCode ?? 'unknown_error_code']
  const fingerprint = ['workDetailPage', episodeId, 'android', ...cause].join('|')

  const information = {
    screenName: 'workDetailPage',
    platform: 'android',
    reason,
    playerErrorCodeName: errorCodeName,
    exception: readText(told.exception) ?? 'unknown exception',
    ...whereabouts(context),
    playerErrorCode: errorCode,
    ...Object.fromEntries(details),
  }
  return {
    fingerprint,
    error: isNotFound ? new VideoPlaybackHttpNotFoundError() : new VideoPlaybackError(reason),
    isFatal: isNotFound,
    lines: Object.entries(information).flatMap(([key, value]) =>
      value === undefined ? [] : [`${key}=${value}`],
    ),
  }
}

function whereabouts(context: PlaybackErrorContext) {
  const { workId, seasonId, episodeId, episodeNumber, quality, position, duration } = context
  const milliseconds = (seconds: number | undefined) => seconds && Math.floor(seconds * 1000)
  return {
    workId,
    seasonId,
    episodeId,
    episodeNumber,
    quality: `VideoQuality.${quality}`,
    dataSourceType: context.dataSourceUrl && 'network',
    positionMs: milliseconds(position),
    durationMs: milliseconds(duration),
    masterUrl: redactUrl(context.masterUrl),
    dataSourceUrl: redactUrl(context.dataSourceUrl),
  }
}

const resources = [
  [/\.m3u8$/, 'playlist'],
  [/\.key$/, 'key'],
  [/\.(aac|m4a|m4s|m4v|mp4|ts)$/, 'segment'],
] as const

function resourceType(url: string) {
  return resources.find(([ending]) => ending.test(url.toLowerCase()))?.[1] ?? 'unknown'
}

type Reader = (value: unknown) => string | number | boolean | undefined

/** In the order in which a report names them. */
const readers: Readonly<Record<string, Reader>> = {
  httpStatus(value) {
    const status = readInteger(value)
    return status !== undefined && status >= 300 && status <= 599 ? status : undefined
  },
  httpResponseMessage: readText,
  failingUrl: readUrl,
  errorLogStatusCode: readInteger,
  errorLogDomain: readText,
  errorLogComment: readText,
  waitingReason: readText,
  timeControlStatus: readText,
  playbackLikelyToKeepUp: readFlag,
  playbackBufferEmpty: readFlag,
  playbackBufferFull: readFlag,
  bufferedAheadMs: readCount,
  lastAccessedUrl: readUrl,
  accessLogNumberOfStalls: readCount,
  accessLogNumberOfMediaRequests: readCount,
  accessLogObservedBitrate: readAmount,
  accessLogIndicatedBitrate: readAmount,
  cdnRequestId: readText,
  cdnCacheStatus: readText,
  responseAgeSeconds: readCount,
}

function readNumber(value: unknown, longestText: number): number | undefined {
  const isText = typeof value === 'string' && value.length <= longestText && value.trim() !== ''
  const number = isText ? Number(value) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined
}

function readInteger(value: unknown) {
  const number = readNumber(value, 20)
  return Number.isInteger(number) ? number : undefined
}

function readCount(value: unknown) {
  const number = readInteger(value)
  return number !== undefined && number >= 0 ? number : undefined
}

function readAmount(value: unknown) {
  const number = readNumber(value, 32)
  return number !== undefined && number >= 0 ? number : undefined
}

function readText(value: unknown) {
  return typeof value === 'string' ? redactText(value) : undefined
}

function readUrl(value: unknown) {
  return typeof value === 'string' ? redactUrl(value.trim()) : undefined
}

function readFlag(value: unknown) {
  if (typeof value === 'boolean') return value
  const known = new Map([
    ['0', false],
    ['false', false],
    ['1', true],
    ['true', true],
  ])
  return known.get(String(value))
}
