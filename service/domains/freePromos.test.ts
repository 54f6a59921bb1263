/*
 * Takes one viewer, whose clock starts at noon in Tokyo, through a promotion: closed before
 * joining, open while it runs, closed after its hour and open again on the next day.
 */
import { expect, test } from 'vitest'

import { createTestViewer } from '../../testing/serviceViewer'
import { createService } from '../service'

test('a promotion runs from the first question on, and once over it stays so for the day', async () => {
  const service = createService({ now: () => new Date('2026-06-01T03:00:00Z') })
  const viewer = await createTestViewer(service)
  const list = async () => {
    const { body } = await viewer.send('POST', '/v1/users/free-promo/eligibility')
    return (body as { freePromos: { id: string }[] }).freePromos.map(({ id }) => id)
  }
  const ask = async (path: string) =>
    (await viewer.send('GET', `/v1/users/free-promo/one-night${path}`)).body
  const episode = async () =>
    (await viewer.send('GET', '/v2/episodes/last-train-1-e24/playback')).status

  expect(await episode()).toBe(402)
  service.controls.promotionSeconds = 3600
  const part = { participatedAt: '2026-06-01T03:00:00.000Z', durationSeconds: 3600 }
  expect(await ask('/duration')).toMatchObject(part)
  // Changing the control now must not touch the participation that already runs, which still
  // answers with 3600 seconds below.
  service.controls.promotionSeconds = 0
  expect(await episode()).toBe(200)
  expect(await list()).toEqual(['first-three-days', 'one-night'])
  expect(await ask('')).toMatchObject({ id: 'one-night', userParticipation: part })

  // One hour is exactly the end of the participation, and 11.9 hours is 23:54 in Tokyo, still the
  // same day.
  for (const hours of [1, 11.9]) {
    service.controls.clockAheadHours = hours
    expect(await episode()).toBe(402)
    expect(await list()).toEqual(['first-three-days'])
    expect([await ask(''), await ask('/duration')]).toEqual([undefined, undefined])
  }
  // 03:00 UTC plus 12 hours is midnight in Tokyo. The list is asked before the episode, because
  // asking is what joins.
  service.controls.clockAheadHours = 12
  expect(await list()).toEqual(['first-three-days', 'one-night'])
  expect(await episode()).toBe(200)
})
