import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { activeSubscriptionAtom } from '../../core/subscriber'
import { subscriptionDetailLocation, workListLocation } from '../../navigation/routes'
import { go, pop, push } from '../../navigation/stack'
import { choosePlan } from './choosePlan'
import { plansOf } from './plans'

test.each([
  ['buys it', false, 'weekly'],
  ['who then leaves the page pays nothing', true, undefined],
])('a viewer who taps a plan %s', async (_, leaves, bought) => {
  const { app, clock } = await createViewer()
  go(app, workListLocation())
  void push(app, subscriptionDetailLocation())
  const { current } = await app.platform.store.offerings()
  const plan = plansOf(current!).find(({ packageType }) => packageType === 'weekly')!
  choosePlan(app, { plan, source: 'subscriptionPage' })
  if (leaves) pop(app)
  await clock.advance(1000)
  const held = app.store.get(activeSubscriptionAtom)
  expect(held?.paidSubscription?.packageType).toBe(bought)
})
