/*
 * Runs a sale link through payment, a lost confirmation and a retry, and counts what was paid and
 * credited.
 */
import { expect, test } from 'vitest'

import { settle } from '../../../testing/testClock'
import { createViewer } from '../../../testing/viewer'
import { watchCalls } from '../../../testing/watchCalls'
import { coinSaleRequests } from '../../navigation/links'
import { workListLocation } from '../../navigation/routes'
import { go, pop } from '../../navigation/stack'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { watchCoinSales } from './coinSale'

test('who takes a sale again while its coins are still to come pays once', async () => {
  const { app, service, controls } = await createViewer()
  const calls = watchCalls(service)
  go(app, workListLocation())
  watchCoinSales(app)
  async function follow() {
    const billingItemId = 'coins_sale_400'
    // Without `closeTap` the purchase starts at once, with no offer dialog before it.
    coinSaleRequests.add(app, { kind: 'coinSale', billingItemId, closeTap: false })
    await settle()
  }
  /** To the question whether to use what was paid. */
  async function answer(choice: 'primary' | 'secondary') {
    pop(app, choice)
    await settle()
  }
  const heal = controls.fail({ at: 'ConfirmPurchase', answer: 'cut' })
  await follow()
  // Declining ends the sale, which frees its id; until then the same link would be ignored.
  await answer('secondary')
  // This time the open payment is found, so the question comes back and nothing is bought.
  await follow()
  heal()
  await answer('primary')
  // The 400 coins of the sale and its bonus of 100.
  expect((await CoinRemoteDataSource.getCoinBalance(app)).totalCoin).toBe(500)
  expect(calls.filter((call) => call.includes('/store/purchases'))).toHaveLength(1)
})
