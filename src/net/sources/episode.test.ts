/*
 * These tests fix which replies about an episode count as answers and which are thrown as
 * failures. A test builds a fresh viewer, makes one path reply in a chosen way through
 * `controls.fail`, and then calls the data source as the app would. The table deals with refused
 * or broken playback, and the two tests after it with a playable episode and with the next one in
 * a season.
 */
import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { EpisodeV2RemoteDataSource } from './episode'

const episodeId = 'moon-inn-1-e1'
const tickets = { isWaitFreeTicketAvailable: true, isCommercialFreeTicketAvailable: false }

// `toEqual` passes over keys whose value is undefined, so the locked row can leave out the
// `message` that `refusedPlayback` puts there as undefined.
test.each([
  [400, { error: 'NOT_RELEASED_YET', message: 'Soon' }, { kind: 'notReleased', message: 'Soon' }],
  [402, { error: 'REQUIRES_PURCHASE', userState: tickets }, { kind: 'locked' }],
  [404, { error: 'EPISODE_NOT_FOUND' }, { kind: 'notFound' }],
  // Only these pairs answer the question; all else is a failure.
  [402, { error: 'REQUIRES_PURCHASE' }, 'ParseError'],
  [400, { error: 'EPISODE_NOT_FOUND' }, 'ParseError'],
  [404, { error: 'NOT_RELEASED_YET' }, 'ParseError'],
  [403, { error: 'REQUIRES_PURCHASE', userState: tickets }, 'ClientError'],
  [404, '<h1>Nothing here</h1>', 'ClientError'],
  [500, {}, 'ServerError'],
  // A video without its cookies could not be played.
  [
    200,
    { expiresAt: '2030-01-01T00:00:00Z', playabilityReason: 'FREE', videoUrl: 'https://v' },
    'ParseError',
  ],
])('%s with %j is %j', async (status, body, expected) => {
  const { app, controls } = await createViewer()
  controls.fail({ at: `/v2/episodes/${episodeId}/playback`, answer: { status, body } })
  const answer = EpisodeV2RemoteDataSource.getPlayback(app, { episodeId })
  // A string in the table is the kind of the exception that must be thrown; an object is the
  // `result` that must come back.
  if (typeof expected === 'string') await expect(answer).rejects.toMatchObject({ kind: expected })
  else expect((await answer).result).toEqual(expected)
})

test('a playable episode comes with what opens its video', async () => {
  const { app } = await createViewer()
  const { result, playabilityReason } = await EpisodeV2RemoteDataSource.getPlayback(app, {
    episodeId,
  })
  expect(playabilityReason).toBe('free')
  expect(result).toMatchObject({ kind: 'playable', expiresAt: expect.any(Date) })
})

test('no next episode in a season is an answer, a failure is not', async () => {
  const { app, controls } = await createViewer()
  const getNext = () => EpisodeV2RemoteDataSource.getNext(app, { episodeId })
  expect(await getNext()).toEqual({ kind: 'found', id: 'moon-inn-1-e2' })
  const at = `/v2/episodes/${episodeId}/next`
  const body = { error: 'NO_NEXT_EPISODE_IN_SEASON' }
  // The status alone would make this a failure. The code in the body is what lets `getNext` return
  // a value.
  controls.fail({ at, answer: { status: 400, body }, times: 1 })
  expect(await getNext()).toEqual({ kind: 'noNextInSeason' })
  controls.fail({ at, answer: 'cut', times: 1 })
  await expect(getNext()).rejects.toMatchObject({ kind: 'NoConnection' })
})
