import { expect, test } from 'vitest'

import type { VideoError } from '../../../platform/video'
import { playbackErrorReport } from './playbackError'
import { redactText, redactUrl } from './redaction'

const context = { episodeId: 'e1', quality: 'auto', position: 1.5, workId: 'w1' }
const report = (failure: Partial<VideoError>) =>
  playbackErrorReport(
    { exception: 'HTTP 503', errorCode: 2004, errorCodeName: 'BAD_HTTP_STATUS', ...failure },
    context,
  )

test('a report tells where and why, and nothing that opens the video', () => {
  const failingUrl = 'https://me:secret@cdn.test:8080/e1/0-1.m4s?Signature=abc#x'
  expect(report({ httpStatus: 503, failingUrl })).toMatchObject({
    fingerprint:
      'workDetailPage|e1|android|BAD_HTTP_STATUS|https://cdn.test:8080/e1/0-1.m4s|503|2004',
    isFatal: false,
    lines: [
      'screenName=workDetailPage',
      'platform=android',
      'reason=badHttpStatus',
      'playerErrorCodeName=BAD_HTTP_STATUS',
      'exception=HTTP 503',
      'workId=w1',
      'episodeId=e1',
      'quality=VideoQuality.auto',
      'positionMs=1500',
      'playerErrorCode=2004',
      'httpStatus=503',
      'failingUrl=https://cdn.test:8080/e1/0-1.m4s',
      'failedResourceType=segment',
    ],
  })
})

test('a missing file is told once whatever the player calls it, a lost connection never', () => {
  const missing = { httpStatus: 404, failingUrl: '/e1/manifest.mpd?a=1' }
  const [one, other] = [report(missing), report({ ...missing, errorCode: 1, errorCodeName: 'X Y' })]
  expect(one).toMatchObject({ isFatal: true, fingerprint: other!.fingerprint })
  expect(String(one!.error)).toBe('VideoPlaybackHttpNotFoundError')
  expect(String(report({ errorCode: 4003, httpStatus: 200 })!.error)).toBe(
    'VideoPlaybackError(decoderError)',
  )
  expect(report({ errorCode: 2001 })).toBeUndefined()
})

test.each([undefined, 'X Y'])(
  'a failure with the name %s is told as "unknown"',
  (errorCodeName) => {
    expect(report({ errorCodeName })!.lines).toContain('playerErrorCodeName=unknown')
  },
)

test.each([
  ['GET https://a.test/x.m3u8?k=1 failed', 'GET https://a.test/x.m3u8 failed'],
  ['see https://a.test/%zz now', 'see [redacted-url] now'],
  ['got /api/x?token=1&b=2 back', 'got /api/x back'],
  ['with ?token=abc&b=2', 'with ?token=<redacted>&b=<redacted>'],
  ['Cookie: a=1; b=2\nmore', 'Cookie: <redacted>'],
  ['x'.repeat(600), `${'x'.repeat(500)}...`],
  [' \n\t', undefined],
])('%j is told as %j', (text, expected) => {
  expect(redactText(text)).toBe(expected)
})

test('addresses that are no plain web addresses are not told', () => {
  const addresses = ['ftp://a.test/x', '//a.test/x', 'x/y', 'https://a.test/%00', '']
  expect(addresses.map(redactUrl)).toEqual(addresses.map(() => undefined))
})
