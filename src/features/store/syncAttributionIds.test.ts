/*
 * Follows what the store is told over three syncs in a row: with both ids, with one that never
 * comes, and after signing out. The entries add up, so the last count of 2 proves that the third
 * sync told nothing.
 */
import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { syncAttributionIds } from './syncAttributionIds'

test('the store hears of the ids that come in time, and only for a signed-in viewer', async () => {
  const { app, clock } = await createViewer()
  const { attribution, authentication, journal } = app.platform
  const told = () => journal.entries('store').map(({ data }) => data)
  const id = expect.any(String)
  await syncAttributionIds(app)
  expect(told()).toEqual([{ firebaseAppInstanceID: id, adjustID: id }])

  attribution.deviceId = () => new Promise(() => {})
  const late = syncAttributionIds(app)
  // Matches the patience of `syncAttributionIds`; the sync waits for the missing id until then.
  await clock.advance(2000)
  await late
  expect(told().at(-1)).toEqual({ firebaseAppInstanceID: id })

  await authentication.signOut()
  const unknown = syncAttributionIds(app)
  await clock.advance(2000)
  await unknown
  expect(told()).toHaveLength(2)
})
