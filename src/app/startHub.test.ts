/*
 * Checks what the hub's steps achieve over time: recorded log-ins, credited payments and counts
 * that recover from a failure. Starting the hub returns before its steps are through, so the tests
 * let the work settle or move the clock before they look.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { createViewer, orderOf } from '../../testing/viewer'
import type { LoadableSource } from '../core/loadable'
import { startRunState } from '../core/runState'
import { coinBalance } from '../features/coins/coinBalance'
import { dailyBonus } from '../features/rewards/dailyBonus'
import { CoinRemoteDataSource } from '../net/sources/coin'
import { startHub } from './startHub'

test('the hub records a log-in when it opens and at each return to the app', async () => {
  const { app, service, turnTo } = createTestApp()
  let logins = 0
  const { fetch } = service
  Object.assign(service, {
    async fetch(request: Request) {
      // A request's body can be read only once, so a clone is read and the service still gets the
      // original whole.
      if ((await request.clone().text()).includes('"CreateLoginHistory"')) logins += 1
      return fetch(request)
    },
  })
  // In the app initialiseAll does this; without that start-up the test must do it itself before it
  // turns the state.
  startRunState(app)

  const leave = startHub(app)
  await settle()
  expect(logins).toBe(1)
  // Two returns, one from inactive and one from paused, add to the log-in at the opening: 1 + 2 =
  // 3.
  for (const state of ['inactive', 'resumed', 'paused', 'resumed'] as const) turnTo(state)
  await settle()
  expect(logins).toBe(3)
  leave()
  turnTo('paused')
  turnTo('resumed')
  await settle()
  expect(logins).toBe(3)
})

test('coins that were paid before the app ended come with the next, though the store is out of reach at first', async () => {
  const { app, clock, controls } = await createViewer()
  // Bought straight from the store port, so crediting the coins is left to the hub.
  await app.platform.store.buy(await orderOf(app, 'coins_120'))
  controls.fail({ at: '/store/payments', answer: 'cut', times: 1 })
  startHub(app)
  await clock.advance(10_000)
  expect((await CoinRemoteDataSource.getCoinBalance(app)).totalCoin).toBe(120)
})

test('coins and draws that could not be counted are counted once the back end answers', async () => {
  const { app, clock, controls } = await createViewer()
  const sources: LoadableSource<unknown>[] = [coinBalance, dailyBonus]
  const states = () => sources.map(({ atom }) => app.store.get(atom).state)
  controls.fail({ at: '/api/*', answer: 'cut' })
  await Promise.all(sources.map((source) => source.ensure(app)))
  startHub(app)
  expect(states()).toEqual(['error', 'error'])
  controls.reset()
  await clock.advance(2_000)
  expect(states()).toEqual(['data', 'data'])
})
