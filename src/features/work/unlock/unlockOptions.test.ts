/*
 * Checks the pure rules of unlockOptions and autoPurchaseOutcome with tables of cases.
 */
import { expect, test } from 'vitest'

import { autoPurchaseOutcome, unlockOptions } from './unlockOptions'

/**
 * A row names just what differs from this episode.
 */
const paid = { price: 80, hasWaitTicket: false, adTickets: 0 }

// The options are compared as one string of kinds, so their order counts too.
test.each<[string, Partial<typeof paid>, isPremium: boolean, options: string]>([
  ['only paid', {}, false, 'premium coinPurchase freeCoins'],
  ['with ads left', { adTickets: 3 }, false, 'premium coinPurchase rewardedAd'],
  ['with a waiting ticket', { hasWaitTicket: true, adTickets: 3 }, false, 'waitFree'],
  ['without a price', { price: 0, adTickets: 1 }, false, 'rewardedAd'],
  ['closed to a subscriber', {}, true, 'coinPurchase freeCoins'],
])('an episode %s offers its ways in order', (_, facts, isPremium, options) => {
  const offered = unlockOptions({ ...paid, ...facts }, isPremium)
  expect(offered.map(({ kind }) => kind).join(' ')).toBe(options)
})

// With a price of 80, 80 coins are just enough and 79 are one short. An ad ticket or a waiting
// ticket prevents the purchase even when it is armed and affordable.
test.each<[Partial<typeof paid>, coins: number, isArmed: boolean, outcome: string]>([
  [{}, 80, true, 'buys'],
  [{}, 79, true, 'notEnoughCoin'],
  [{}, 80, false, 'off'],
  [{ adTickets: 1 }, 80, true, 'commercial'],
  [{ hasWaitTicket: true }, 80, true, 'off'],
])('the automatic purchase of %o with %i coins, armed %s: %s', (facts, coins, isArmed, outcome) => {
  expect(autoPurchaseOutcome({ ...paid, ...facts }, coins, isArmed)).toBe(outcome)
})
