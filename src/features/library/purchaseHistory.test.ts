/*
 * Checks the expiry text of a coin entry, and that balance, coins and purchases load as one. The
 * second test spends real steps on the simulated back end and then lets requests fail.
 */
import { expect, test } from 'vitest'

import { buyCoins, createViewer } from '../../../testing/viewer'
import { en } from '../../i18n/en'
import { readTable } from '../../i18n/texts'
import type { CoinHistory } from '../../models/coins'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { coinExpiryInfoFor, purchaseHistory } from './purchaseHistory'

const { purchase_history: texts } = readTable(en)
/**
 * Months count from 0, so 8 is September, as in the expected text.
 */
const expirationAt = new Date(2026, 8, 1, 9, 30)

// Purchased coins give no expiry info, even when marked as expired.
test.each([
  [{ method: 'purchase', isExpired: true, expirationAt }, undefined],
  [{ method: 'dailyBonus', isExpired: true, expirationAt: null }, '有効期限切れ'],
  [{ method: 'dailyBonus', isExpired: false, expirationAt }, '有効期限 2026/09/01 09:30'],
  // From a campaign that this version doesn't know.
  [{ method: undefined, isExpired: false, expirationAt: null }, 'a bonus without an end'],
] as const)('coins with %j: %s', (history, expected) => {
  const info = coinExpiryInfoFor(history as unknown as CoinHistory, texts)
  // Keeps two results apart: no info stays undefined, while info without a label becomes the
  // placeholder text.
  expect(info && (info.label ?? 'a bonus without an end')).toBe(expected)
})

test('coins and purchases are there together or not at all, and stay when a later look fails', async () => {
  const { app, controls } = await createViewer()
  await buyCoins(app)
  const body = { episodeId: 'rainy-husband-1-e48', coin: 60 }
  await CoinRemoteDataSource.purchaseEpisode(app, { body })
  const state = () => app.store.get(purchaseHistory.atom)

  // One failing request out of several is enough: the state is an error without partial data.
  controls.fail({ at: '/v2/coin-balance', answer: { status: 500 }, times: 1 })
  await purchaseHistory.ensure(app)
  expect(state()).toMatchObject({ state: 'error', data: undefined })
  await purchaseHistory.retry(app)
  // 30 and 370 coins came in and 60 were spent, which leaves 340; 30 of the 60 were free ones.
  const data = {
    coinBalance: { totalCoin: 340 },
    coinHistories: { items: [{ totalCoin: 30 }, { totalCoin: 370 }] },
    purchasedEpisodeHistories: [{ episodeNumber: 48, totalCoin: 60, freeCoin: 30 }],
  }
  expect(state()).toMatchObject({ state: 'data', data })
  // Without times the failure goes on, yet the data read before stays beside the error.
  controls.fail({ at: '/v2/*', answer: 'cut' })
  await purchaseHistory.retry(app)
  expect(state()).toMatchObject({ state: 'error', data })
})
