/*
 * Runs choosePlan against the store of a test viewer and looks at what comes of it: the
 * subscription held, the dimming and the toasts. choosePlan is not awaited, so the tests move the
 * clock on before they look.
 */
import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { startRunState } from '../../core/runState'
import { activeSubscriptionAtom } from '../../core/subscriber'
import { subscriptionDetailLocation, workListLocation } from '../../navigation/routes'
import { go, pop, push } from '../../navigation/stack'
import { dimmingAtom } from '../../ui/layers/dimming'
import { toastsAtom } from '../../ui/layers/toasts'
import { choosePlan } from './choosePlan'
import { plansOf } from './plans'
import { followStore } from './syncSubscription'

test.each([
  ['buys it', null, 'weekly'],
  ['who then leaves the page pays nothing', 'leaves', undefined],
  ['who turns out to need none pays nothing', 'needs none', undefined],
])('a viewer who taps a plan %s', async (_, but, bought) => {
  const { app, clock } = await createViewer()
  go(app, workListLocation())
  void push(app, subscriptionDetailLocation())
  const { current } = await app.platform.store.offerings()
  const plan = plansOf(current!).find(({ packageType }) => packageType === 'weekly')!
  // True in the third case alone, where the viewer stays on the page and still nothing is bought.
  const isNeedless = async () => but === 'needs none'
  choosePlan(app, { plan, source: 'subscriptionPage' }, { isNeedless })
  // Happens before the clock moves, thus between the tap and the purchase.
  if (but === 'leaves') pop(app)
  await clock.advance(1000)
  const held = app.store.get(activeSubscriptionAtom)
  expect(held?.paidSubscription?.packageType).toBe(bought)
})

test('a plan that is found on the return to the app ends the wait for the store, and is told once', async () => {
  const { app, clock, turnTo } = await createViewer()
  startRunState(app)
  followStore(app)
  go(app, workListLocation())
  const { store } = app.platform
  const pay = store.buy
  // The payment goes through but the call never settles, so the app has to learn of the plan in
  // another way.
  store.buy = async (order) => {
    await pay(order)
    return new Promise(() => {})
  }
  const [plan] = plansOf((await store.offerings()).current!)
  choosePlan(app, { plan: plan!, source: 'subscriptionPage' })
  await clock.advance(1000)
  expect(app.store.get(dimmingAtom)).not.toBeNull()
  // Leaving and coming back is what ends the wait; the check just before shows that the screen was
  // still dimmed a second after the tap.
  turnTo('paused')
  turnTo('resumed')
  await clock.advance(1000)
  expect(app.store.get(dimmingAtom)).toBeNull()
  expect(app.store.get(toastsAtom)).toHaveLength(1)
})
