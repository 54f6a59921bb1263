/*
 * Checks how the app's idea of a subscription follows the store: through failures, purchases made
 * meanwhile, a change of viewer, a return to the app and a restore. Each test starts from a weekly
 * plan that the store knows and the app does not. Looks are then started by hand or by
 * `followStore`, and the status atom shows what they wrote. Repeated looks need the test clock to
 * move, while `settle` is enough for work already under way.
 */
import { expect, test } from 'vitest'

import { settle } from '../../../testing/testClock'
import { createViewer, orderOf, signUp } from '../../../testing/viewer'
import { watchCalls } from '../../../testing/watchCalls'
import { onReturn, startRunState } from '../../core/runState'
import { subscriptionStatusAtom } from '../../core/subscriber'
import { pop } from '../../navigation/stack'
import { openSubscriptionFaq } from './helpPages'
import { subscriptionPlans } from './plans'
import { followRenewals } from './renewalFailure'
import { restoreSubscription } from './restore'
import { followStore, setSubscription, syncSubscription } from './syncSubscription'

/**
 * Buys at the platform's store directly, past `purchaseSubscription`, so nothing is written to the
 * status until the app looks.
 */
async function createSubscriber() {
  const phone = await createViewer()
  const { app } = phone
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  return { ...phone, status: () => app.store.get(subscriptionStatusAtom) }
}

const weekly = {
  lastSync: 'synced',
  known: { paidSubscription: { packageType: 'weekly', price: '¥780', store: 'playStore' } },
}

// An error replaces `lastSync` and keeps `known`: undefined after the first failure, the weekly
// plan after the second. Only an answer from the store, as at the end, may turn it into null.
test('a failed look at the store leaves a subscriber a subscriber, and is repeated', async () => {
  const { app, clock, service, status, changeAtStore } = await createSubscriber()
  // Returns the function that takes the failure back.
  const fail = () => service.controls.fail({ at: '/store/*', answer: 'cut' })
  let heal = fail()
  followStore(app)
  await settle()
  expect(status()).toMatchObject({ lastSync: 'error', known: undefined })
  heal()
  await clock.advance(2000)
  expect(status()).toMatchObject(weekly)
  heal = fail()
  await syncSubscription(app)
  expect(status()).toMatchObject({ ...weekly, lastSync: 'error' })
  heal()
  await changeAtStore('end')
  await clock.advance(2000)
  expect(status()).toEqual({ lastSync: 'notSubscribed', known: null })
})

// `setSubscription` without a customer forgets the running look, which then is no longer wanted
// and writes nothing. Signing up makes the second look just as stale, and the new viewer's status
// stays empty.
test('what was bought is not undone by a look that began before, nor seen by the next viewer', async () => {
  const { app, status } = await createSubscriber()
  const look = syncSubscription(app)
  setSubscription(app, { promotionalAccess: { entitlementId: 'e', productIdentifier: 'p' } })
  await look
  expect(status().known).toMatchObject({ promotionalAccess: { entitlementId: 'e' } })
  const late = syncSubscription(app)
  await signUp(app)
  await late
  expect(status()).toEqual({})
})

test('whoever comes back to the app makes one question to the store, however many want to know', async () => {
  const { app, clock, service, status, turnTo, changeAtStore } = await createSubscriber()
  startRunState(app)
  const calls = watchCalls(service)
  onReturn(app, () => void subscriptionPlans.refresh(app))
  // `splice(0)` empties the list, so each call tells only of the requests since the one before.
  const asked = () => calls.splice(0).filter((call) => /customer|offerings/.test(call))
  followStore(app)
  followRenewals(app)
  await clock.advance(5000)
  await subscriptionPlans.ensure(app)
  expect(asked()).toEqual(['GET /store/customer', 'GET /store/offerings'])
  // Leaving the app makes `followStore` drop its last answer; otherwise the return could be served
  // with the plan that ends meanwhile.
  turnTo('paused')
  await changeAtStore('end')
  turnTo('resumed')
  await clock.advance(1000)
  expect(asked()).toEqual(['GET /store/customer'])
  expect(status().known).toBeNull()
})

// The clock stands still here, so the news must come from closing the page and not from a repeated
// look.
test('a plan that is ended on a web page within the app is known to end as soon as that closes', async () => {
  const { app, status, changeAtStore } = await createSubscriber()
  await syncSubscription(app)
  openSubscriptionFaq(app)
  await changeAtStore('cancel')
  pop(app)
  await settle()
  expect(status().known?.paidSubscription?.isEnding).toBe(true)
})

// `failingReport` counts from 0: the first report goes out before the restore, the second after
// it. Only the first can prevent it, and then the status stays unknown.
test.each<[what: string, failingReport: number | undefined, result: string, isKnown: boolean]>([
  ['brings back what the store knows', undefined, 'restored', true],
  ['is not tried without a first report', 0, 'failed', false],
  ['holds without the last report', 1, 'restored', true],
])('restoring %s', async (_, failingReport, result, isKnown) => {
  const { app, service, status } = await createSubscriber()
  const reports: unknown[] = []
  const { fetch } = service
  Object.assign(service, {
    async fetch(request: Request) {
      if (!request.url.endsWith('/v1/restore-subscription-histories')) return fetch(request)
      // A body can be read only once, so a clone is read and the request itself can still be
      // passed on.
      reports.push(await request.clone().json())
      // The report was just added, so its index is the length less one: 0 for the first. Undefined
      // matches none.
      const isFailing = reports.length - 1 === failingReport
      return isFailing ? Response.json({}, { status: 500 }) : fetch(request)
    },
  })
  expect((await restoreSubscription(app)).kind).toBe(result)
  expect(status().known !== undefined).toBe(isKnown)
  // After a failed first report no second one may follow, hence a single entry.
  expect(reports).toMatchObject(
    [{ event: 'start' }, { event: 'end' }].slice(0, failingReport === 0 ? 1 : 2),
  )
})
