/*
 * Checks where a navigation ends up and which page the app starts with. `redirect` gets its facts
 * as plain values here, so no app is needed; the start page comes from `chooseStartPage`, whose
 * answer `startLocation` turns into a location.
 */
import { expect, test } from 'vitest'

import { redirect } from './redirect'
import {
  forceUpdateLocation,
  maintenanceLocation,
  rankingLocation,
  workDetailLocation,
  workListLocation,
} from './routes'
import { chooseStartPage, startLocation } from './startPage'

const work = workDetailLocation({ workId: '1' })

test.each([
  ['active', true, work, '/workdetail/1'],
  ['active', false, rankingLocation({ genre: 'romance' }), '/workList'],
  ['maintenance', true, work, '/maintenance'],
  ['maintenance', true, forceUpdateLocation(), '/maintenance'],
  ['forceUpdate', true, maintenanceLocation(), '/force-update'],
  ['forceUpdate', true, rankingLocation(), '/force-update'],
] as const)('while %s, rankings %s: %o leads to %s', (status, rankings, wanted, reached) => {
  // Rankings only matter in the 'active' rows: in the others the status decides first, even when
  // the page wanted is that of the other status.
  const facts = { status, hasRankings: () => rankings }
  expect(redirect(wanted, facts).text).toBe(reached)
})

test('two requests for the same ranking differ', () => {
  const ask = () =>
    redirect(rankingLocation({ genre: 'romance', period: 'day' }), {
      status: 'active',
      hasRankings: () => true,
    }) as ReturnType<typeof workListLocation>
  // The same genre and period are asked for twice, so only the key can tell the two apart.
  const [first, second] = [ask().args.ranking, ask().args.ranking]
  expect(first).toMatchObject({ genre: 'romance', period: 'day' })
  expect(first?.key).not.toBe(second?.key)
})

test.each([
  [{ signedUp: false, agreedTosVersionCode: 1 }, '/welcome'],
  [{ signedUp: true, agreedTosVersionCode: undefined }, '/tos'],
  [{ signedUp: true, agreedTosVersionCode: -1 }, '/tos'],
  [{ signedUp: true, agreedTosVersionCode: 0 }, '/tos'],
  [{ signedUp: true, agreedTosVersionCode: 1 }, '/workList'],
  [{ signedUp: true, agreedTosVersionCode: 2 }, '/workList'],
])('%o starts at %s', (viewer, reached) => {
  // Signing up comes before the terms, and an agreed version below 1, or none, still leads to
  // them.
  expect(startLocation({ state: 'data', data: chooseStartPage(viewer) }).text).toBe(reached)
})
