/*
 * Checks that finished promos are dropped before the one with the soonest end is picked, and that
 * a tie goes to the later entry.
 */
import { expect, test } from 'vitest'

import type { FreePromo } from '../../models/freePromos'
import { runningPromos, soonestEndingPromo } from './soonestEndingPromo'

const now = new Date('2026-06-01T12:00:00Z')

test.each([
  ['none', {}, undefined],
  ['the one that ends next', { a: 20, b: 5, c: 30 }, 'b'],
  ['the last of those that end together', { a: 5, b: 5, c: 30 }, 'b'],
  ['a running one in the place of one that is over', { over: 0, earlier: -3, a: 20 }, 'a'],
])('%s is counted down', (_, hoursLeft, chosen) => {
  const promos = Object.entries(hoursLeft).map(([id, hours]) => {
    // An entry of 0 hours ends exactly at now, and the strict comparison in runningPromos already
    // counts that as over.
    const endCampaignAt = new Date(now.getTime() + hours * 3_600_000)
    return { id, userParticipation: { endCampaignAt } } as FreePromo
  })
  expect(soonestEndingPromo(runningPromos(promos, now))?.id).toBe(chosen)
})
