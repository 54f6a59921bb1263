/*
 * Checks what several ways to open an episode answer, and that each holds for one viewer alone and
 * for just as long as it should. A case names an episode, a pricing group, an action, the answer
 * expected after it and the hours that this answer lasts. The action runs on a fresh backend whose
 * clock moves through the controls, so the same viewer can be asked again shortly before the end
 * and at it.
 */
import { expect, test } from 'vitest'

import { createAccounts } from '../accounts'
import { episodesById } from '../catalogue/catalogue'
import { createControls } from '../controls'
import { openData } from '../data/data'
import type { Account } from '../data/tables'
import type { Backend } from '../domain'
import { createMediaAccess } from '../mediaAccess'
import { markPurchased } from '../purchasedEpisodes'
import { promotionOf, takePart } from './freePromos'
import { playabilityOf } from './playability'
import { spendTicket, type Ticket } from './tickets'

/**
 * Noon in Tokyo, so an episode due tomorrow is 12 hours away, as the last case expects.
 */
const start = new Date('2026-06-01T03:00:00Z')

function ticket(kind: Ticket, episodeId: string) {
  return (viewer: Account) =>
    spendTicket(kind, viewer, episodesById.get(episodeId)!.season, episodeId, start)
}

function buy(episodeId: string) {
  return (viewer: Account) =>
    markPurchased(viewer, episodeId, { purchasedAt: start.toISOString(), coin: 60, freeCoin: 0 })
}

const join = (viewer: Account, backend: Backend) => {
  takePart(backend, viewer, promotionOf(episodesById.get('last-train-1-e1')!.season)!)
}

// Infinity stands for an answer that never runs out; with 0 hours the clock isn't moved at all.
test.each([
  ['it is free', 'rainy-husband-1-e5', 'A', () => {}, 'FREE', Infinity],
  ['it is free in the other group', 'rainy-husband-1-e5', 'B', () => {}, 'REQUIRES_PURCHASE', 0],
  ['it was bought', 'rainy-husband-1-e48', 'A', buy('rainy-husband-1-e48'), 'PURCHASED', Infinity],
  [
    'another was bought',
    'rainy-husband-1-e48',
    'A',
    buy('rainy-husband-1-e47'),
    'REQUIRES_PURCHASE',
    0,
  ],
  [
    'the viewer waited',
    'rainy-husband-1-e6',
    'A',
    ticket('wait', 'rainy-husband-1-e6'),
    'WAIT_FREE',
    72,
  ],
  [
    'an ad was watched',
    'rainy-husband-1-e6',
    'A',
    ticket('ad', 'rainy-husband-1-e6'),
    'COMMERCIAL_FREE',
    72,
  ],
  ['a promotion was joined', 'last-train-1-e24', 'A', join, 'FREE_PROMO', 24],
  ['the promotion is for others', 'rainy-husband-1-e6', 'A', join, 'REQUIRES_PURCHASE', 0],
  ['it is to come tomorrow', 'fox-magistrate-1-e29', 'A', () => {}, 'NOT_RELEASED_YET', 12],
] as const)('when %s, %s in group %s', (_, episodeId, group, open, expected, hours) => {
  const panel = createControls('JP')
  const data = openData()
  // Reads the control at each call, so a later change of clockAheadHours moves the time for the
  // rules at once.
  const now = () => new Date(start.getTime() + panel.controls.clockAheadHours * 3_600_000)
  const accounts = createAccounts(data)
  const mediaAccess = createMediaAccess(data, now)
  const backend: Backend = { data, accounts, panel, mediaAccess, now }

  return data.during(async () => {
    const [viewer, other] = ['one', 'other'].map((id) => accounts.open({ id }, start))
    const ask = (who = viewer!) => playabilityOf(backend, who, episodesById.get(episodeId)!, group)

    // Asked before the action, because the other viewer must still get this same answer after it.
    const before = ask()
    open(viewer!, backend)
    expect(ask()).toBe(expected)
    expect(ask(other)).toBe(before)
    if (hours === Infinity) {
      panel.controls.clockAheadHours = 10_000
      expect(ask()).toBe(expected)
    } else if (hours > 0) {
      // 36 seconds before the end. At the full hours it must be over: a ticket's opening counts
      // only while its end lies after now.
      panel.controls.clockAheadHours = hours - 0.01
      expect(ask()).toBe(expected)
      panel.controls.clockAheadHours = hours
      expect(ask()).toBe('REQUIRES_PURCHASE')
    }
  })
})
