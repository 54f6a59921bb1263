// @vitest-environment happy-dom
import { act, cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createViewer, orderOf } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { AppProvider } from '../../core/AppProvider'
import { setUpRemoteSettings } from '../../core/remoteSettings'
import { bindPages, page } from '../../navigation/pages'
import { PageStack } from '../../navigation/PageStack'
import { purchaseCoinLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { watchUncreditedPayments } from '../coins/uncreditedPayments'
import { CoinPurchasePage } from './CoinPurchasePage'

// Without this, queries on the screen would also find what an earlier test rendered.
afterEach(cleanup)

/**
 * Can be called repeatedly with one app, as long as the tree rendered before has been unmounted.
 */
function open(app: App) {
  bindPages(app, [page(purchaseCoinLocation, CoinPurchasePage)])
  go(app, purchaseCoinLocation({}))
  render(
    <AppProvider app={app}>
      <PageStack hub={() => null} notFound={() => null} />
    </AppProvider>,
  )
}

test('whoever opens the page again finds the packs and the draws of now', async () => {
  const { app, clock, controls } = await createViewer()
  await setUpRemoteSettings(app)
  // One visit: some time passes, the page opens, its loads settle within act, and the promises
  // that can be read are returned in the order of the list. The cleanup leaves the screen empty
  // for the next visit.
  async function visit() {
    await clock.advance(10_000)
    open(app)
    await act(() => clock.advance(0))
    const promised = ['30 Coins for Free!', 'See you tomorrow!', '+2 Coins']
    const found = promised.filter((text) => screen.queryByText(text))
    cleanup()
    return found
  }
  // Despite the name of the control this is a successful answer. It serves one request, after
  // which the usual one returns.
  const answer = (at: string, body: object) =>
    controls.fail({ at, answer: { status: 200, body }, times: 1 })

  answer('GetDailyBonusStatus', { data: { dailyBonusStatus: { availableCount: 0 } } })
  expect(await visit()).toEqual(['30 Coins for Free!', 'See you tomorrow!'])
  // The only pack on offer is now coins_370, and the text about 30 free coins is gone with the
  // others. The draws are back, since their canned answer was used up by the first visit.
  answer('/v1/billing-items', { billingItems: [{ id: 'coins_370', coin: 370 }] })
  expect(await visit()).toEqual(['+2 Coins'])
  // The packs are the usual ones again, while the cut status shows neither text about the draws.
  controls.fail({ at: 'GetDailyBonusStatus', answer: 'cut' })
  expect(await visit()).toEqual(['30 Coins for Free!'])
})

test('the draws of the day, unknown without a connection, come back with it', async () => {
  const { app, clock, controls, reconnect } = await createViewer()
  await setUpRemoteSettings(app)
  const heal = controls.fail({ at: 'GetDailyBonusStatus', answer: 'cut' })
  open(app)
  await act(() => clock.advance(0))
  expect(screen.queryByText('+2 Coins')).toBeNull()
  // The fault is lifted before the connection returns, so that the load which follows can succeed.
  heal()
  reconnect()
  await act(() => clock.advance(0))
  screen.getByText('+2 Coins')
})

test('coins that were paid and are still to come are there at once when the page opens', async () => {
  const { app, clock } = await createViewer()
  watchUncreditedPayments(app)
  await clock.advance(1_000)
  // Bought straight from the platform's store and not through the page, so the payment is there
  // before the page opens.
  await app.platform.store.buy(await orderOf(app, 'coins_120'))
  open(app)
  // No time passes here: the coins must come from the page's own look for payments, not from a
  // later round.
  await act(() => clock.advance(0))
  expect((await CoinRemoteDataSource.getCoinBalance(app)).totalCoin).toBe(120)
})
