/*
 * Turns what the Shaka player, or the loading of it, throws into the app's `VideoError`. An exact
 * code in `kinds` wins over its category, and what neither table knows becomes UNSPECIFIED.
 */
import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021.js'

import type { VideoError } from '../video'

type Kind = readonly [errorCode: number, errorCodeName: string]

const connectionLost: Kind = [2001, 'CONNECTION_LOST']
const connectionTimeout: Kind = [2002, 'CONNECTION_TIMEOUT']
const unspecified: Kind = [1000, 'UNSPECIFIED']

const kinds: Record<number, Kind> = {
  1001: [2004, 'BAD_HTTP_STATUS'],
  1002: connectionLost,
  1003: connectionTimeout,
  3016: [4003, 'DECODING_FAILED'],
  4032: [3004, 'MANIFEST_UNSUPPORTED'],
}

/**
 * Asked when the code has no entry of its own: 3016 gives DECODING_FAILED, while an unlisted code
 * of category 3 gives MEDIA_MALFORMED.
 */
const kindsOfCategory: Record<number, Kind> = {
  3: [3001, 'MEDIA_MALFORMED'],
  4: [3002, 'MANIFEST_MALFORMED'],
}

export function readVideoError(reason: unknown): VideoError {
  const { code, category, data } = reason as shaka.util.Error
  // What is no error of the player comes from loading the player itself.
  const [errorCode, errorCodeName] =
    code === undefined ? connectionLost : (kinds[code] ?? kindsOfCategory[category] ?? unspecified)
  // The player's own text quotes the answer, which may hold cookies.
  const exception = code === undefined ? String(reason) : `Player error ${code}`
  const error = { exception, errorCode, errorCodeName }
  // Category 1 is the network's: its `data` begins with the address, followed for a bad status by
  // the HTTP status.
  if (category !== 1) return error
  return {
    ...error,
    failingUrl: data[0],
    httpStatus: errorCodeName === 'BAD_HTTP_STATUS' ? data[1] : undefined,
  }
}
