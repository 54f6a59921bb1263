// @vitest-environment happy-dom
import { act, cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { AppProvider } from '../../core/AppProvider'
import { setUpRemoteSettings } from '../../core/remoteSettings'
import { bindPages, page } from '../../navigation/pages'
import { PageStack } from '../../navigation/PageStack'
import { purchaseCoinLocation } from '../../navigation/routes'
import { push } from '../../navigation/stack'
import { CoinPurchasePage } from './CoinPurchasePage'

afterEach(cleanup)

test('whoever opens the page again finds the packs and the draws of now', async () => {
  const { app, clock, controls } = await createViewer()
  await setUpRemoteSettings(app)
  bindPages(app, [page(purchaseCoinLocation, CoinPurchasePage)])
  void push(app, purchaseCoinLocation({}))
  async function visit() {
    await clock.advance(10_000)
    render(
      <AppProvider app={app}>
        <PageStack hub={() => null} notFound={() => null} />
      </AppProvider>,
    )
    await act(() => clock.advance(0))
    const promised = ['30 Coins for Free!', 'See you tomorrow!', '+2 Coins']
    const found = promised.filter((text) => screen.queryByText(text))
    cleanup()
    return found
  }
  const answer = (at: string, body: object) =>
    controls.fail({ at, answer: { status: 200, body }, times: 1 })

  answer('GetDailyBonusStatus', { data: { dailyBonusStatus: { availableCount: 0 } } })
  expect(await visit()).toEqual(['30 Coins for Free!', 'See you tomorrow!'])
  answer('/v1/billing-items', { billingItems: [{ id: 'coins_370', coin: 370 }] })
  expect(await visit()).toEqual(['+2 Coins'])
  controls.fail({ at: 'GetDailyBonusStatus', answer: 'cut' })
  expect(await visit()).toEqual(['30 Coins for Free!'])
})
