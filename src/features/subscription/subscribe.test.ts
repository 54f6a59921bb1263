/*
 * Buys plans in a test app and checks what the viewer is told, what the app holds and what runs at
 * the store. `createCustomer` joins a viewer, their storage and a test service, and its `buy`
 * takes a plan from the store's offerings through `purchaseSubscription`. Failures and the way of
 * paying are set on that service, and time passes only as the test clock is moved. An order whose
 * result stays open is settled by a later look at the store, so those tests call `followStore` or
 * `syncSubscription` as well.
 */
import { describe, expect, test, vi } from 'vitest'

import { createTestApp, type Failure, type TestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { createViewer, signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { activeSubscriptionAtom } from '../../core/subscriber'
import type { SubscriptionPackageType } from '../../models/subscription'
import { UserRemoteDataSource } from '../../net/sources/user'
import { memoryStorage } from '../../platform/browser/storage'
import { StoreError } from '../../platform/store'
import { toastsAtom } from '../../ui/layers/toasts'
import { firstPhase, plansOf, subscriptionPlans, type SubscriptionPlan } from './plans'
import { purchaseSubscription } from './subscribe'
import { followStore, syncSubscription } from './syncSubscription'

/**
 * Null stands alike for a status not known yet, for no subscription and for one without a paid
 * plan.
 */
const planOf = ({ store }: App) =>
  store.get(activeSubscriptionAtom)?.paidSubscription?.packageType ?? null

/**
 * Storage and service are kept at hand, so that a second app can start from what the first one
 * left behind.
 */
async function createCustomer() {
  const storage = memoryStorage()
  const phone = await createViewer({ storage })
  const { app, service } = phone
  const { store } = app.platform
  return {
    ...phone,
    async buy(
      packageType: SubscriptionPackageType,
      isChange = false,
      changed: Partial<SubscriptionPlan['product']> = {},
    ) {
      const plans = plansOf((await store.offerings()).current!)
      const plan = plans.find((one) => one.packageType === packageType)!
      // `changed` replaces fields of the product alone; the plan's `offerOption` stays as the
      // store gave it.
      const product = { ...plan.product, ...changed }
      const source = 'subscriptionPage'
      return purchaseSubscription(app, { plan: { ...plan, product }, source, isChange })
    },
    running: async () => (await store.customer()).activeSubscriptions,
    // The new app shares storage and service but not the state in memory, so its plan is what the
    // store tells, not what the purchase wrote.
    async planAfterRestart() {
      const next = createTestApp({ storage, service })
      await syncSubscription(next.app)
      return planOf(next.app)
    },
  }
}

/**
 * With `lost` the store carries the purchase out and only its answer is missing; with `cut` the
 * request never gets there. The expected plans below differ for that reason.
 */
const lost: Failure = { at: '/store/purchases', answer: 'lost', times: 2 }
const neverSent: Failure = { at: '/store/purchases', answer: 'cut', times: 2 }

type Payment = TestApp['viewer']['paysBy']

// `plans` holds the plan in the running app, then the one after a restart. In the last row they
// are null and weekly: the payment went through, but the app could not ask for the customer and
// must not claim a success.
test.each<[what: string, paysBy: Payment, failures: Failure[], result: object, plans: unknown[]]>([
  ['that is paid', 'card', [], { kind: 'succeeded' }, ['weekly', 'weekly']],
  ['that is declined', null, [], { kind: 'cancelled' }, [null, null]],
  ['to be paid in a shop', 'cash', [], { kind: 'pending' }, [null, null]],
  [
    'by an empty card',
    'emptyCard',
    [],
    { kind: 'failed', error: { code: 'storeUnavailable' } },
    [null, null],
  ],
  [
    'that never reaches the store',
    'card',
    [neverSent],
    { kind: 'failed', error: { code: 'networkError' } },
    [null, null],
  ],
  ['whose answers get lost', 'card', [lost], { kind: 'succeeded' }, ['weekly', 'weekly']],
  [
    'after which the connection is gone',
    'card',
    [lost, { at: '/store/customer', answer: 'cut', times: 5 }],
    { kind: 'failed', error: { code: 'networkError' } },
    [null, 'weekly'],
  ],
])('a purchase %s is told as it is', async (_, paysBy, failures, result, plans) => {
  const { app, controls, clock, viewer, buy, planAfterRestart } = await createCustomer()
  viewer.paysBy = paysBy
  // Awaited only after the clock has moved, so that whatever waits on that clock inside the
  // purchase can end.
  const purchase = buy('weekly')
  failures.forEach(controls.fail)
  await clock.advance(9000)
  expect(await purchase).toMatchObject(result)
  expect([planOf(app), await planAfterRestart()]).toEqual(plans)
})

// Without a change the month plan is ordered for cash and paid later; with one it replaces a
// weekly plan, but the answers get lost. Either way the order stays noted until a look at the
// store finds it running.
test.each([
  ['paid later in a shop', false, 'You subscribed to the Month plan.'],
  ['of which nothing was heard', true, 'Your plan is now the Month plan.'],
])('a plan %s is told and counted once it runs', async (_, isChange, told) => {
  const { app, controls, clock, viewer, buy, changeAtStore } = await createCustomer()
  followStore(app)
  if (isChange) await buy('weekly')
  const toldOf = () => app.store.get(toastsAtom).map(({ content }) => content)
  const count = () => app.platform.journal.entries('videoMarketing').length
  // The plans are fetched anew here, since a first price goes away once the viewer has subscribed.
  async function hasFirstPrice() {
    await subscriptionPlans.refresh(app)
    const plans = app.store.get(subscriptionPlans.atom).data!
    return plans.some(({ offerOption }) => firstPhase(offerOption))
  }
  const before = count()
  // In the case of a change the weekly plan has used up the first price already.
  expect(await hasFirstPrice()).toBe(!isChange)
  let paysBy: Payment = isChange ? 'card' : 'cash'
  // The failure is set when the way of paying is read, so the requests before the payment still
  // get their answers.
  Object.defineProperty(viewer, 'paysBy', {
    get() {
      if (isChange) controls.fail({ at: '/store/*', answer: 'lost' })
      return paysBy
    },
  })
  const order = buy('monthly', isChange)
  await clock.advance(9000)
  await order
  // While the result is open, nothing may be counted or told.
  expect([count() - before, toldOf()]).toEqual([0, []])

  controls.reset()
  const { store } = app.platform
  if (!isChange) {
    // They look at it again and leave, and it is paid while they order another.
    paysBy = null
    // Declined, so this second order drops its own note; the note of the order still to be paid
    // has to outlive it.
    await buy('monthly')
    // Within the purchase of the weekly plan the month plan gets paid and is noticed. The purchase
    // then ends as pending, which keeps its own note, and yet the message has to name the month
    // plan.
    vi.spyOn(store, 'buy').mockImplementationOnce(async () => {
      await changeAtStore('payOrders')
      await store.openPayments()
      await settle()
      throw new StoreError('paymentPending', 'Another plan is ordered, too')
    })
    await buy('weekly')
  }
  await store.openPayments()
  await clock.advance(2500)
  // Exactly one, although the store was opened for payments more than once in the first case.
  expect(count() - before).toBe(1)
  expect(toldOf()).toMatchObject([{ props: { title: told } }])
  expect(await hasFirstPrice()).toBe(false)
})

// The second tap is no change, so `purchaseSubscription` looks for an existing plan first, finds
// the one paid for and orders nothing.
test('who taps again after a lost answer has the plan, and is told and counted once', async () => {
  const { app, controls, clock, viewer, buy } = await createCustomer()
  followStore(app)
  Object.defineProperty(viewer, 'paysBy', {
    get() {
      controls.fail({ at: '/store/*', answer: 'lost' })
      return 'card'
    },
  })
  const first = buy('weekly')
  await clock.advance(9000)
  expect(await first).toMatchObject({ kind: 'failed' })
  controls.reset()
  expect(await buy('weekly')).toEqual({ kind: 'alreadySubscribed' })
  // `useExisting` writes the plan without a customer, which drops the shared look. This call
  // therefore asks the store again, and that look settles the noted order.
  await syncSubscription(app)
  await settle()
  expect(app.store.get(toastsAtom)).toEqual([])
  const counted = app.platform.journal.entries('videoMarketing').map(({ what }) => what)
  expect(counted.filter((what) => what === 'SUBSCRIBE')).toHaveLength(1)
})

// `changeTo` names the running plan in the order, so the store swaps the two; a change that fails
// before the store leaves the old plan running.
describe('a change of plan never leaves two', () => {
  const [weekly, monthly] = ['dorv_premium_weekly', 'dorv_premium_monthly']

  test.each<[what: string, paysBy: Payment, failures: Failure[], held: string]>([
    ['paid', 'card', [], monthly!],
    ['declined', null, [], weekly!],
    ['not sent', 'card', [neverSent], weekly!],
    ['of which nothing is heard', 'card', [lost], monthly!],
  ])('when it is %s', async (_, paysBy, failures, held) => {
    const { controls, viewer, buy, running } = await createCustomer()
    // Bought before the failures are set, so that they hit only the change.
    await buy('weekly')
    viewer.paysBy = paysBy
    failures.forEach(controls.fail)
    await buy('monthly', true)
    expect(await running()).toEqual([held])
  })

  // Without options there is no base plan to pick, but the order still names the plan that it
  // replaces.
  test('when the new one has no options', async () => {
    const { buy, running } = await createCustomer()
    await buy('weekly')
    expect(await buy('monthly', true, { options: undefined })).toEqual({ kind: 'succeeded' })
    expect(await running()).toEqual([monthly])
  })

  // A change skips the look for an existing plan at the start. The store's `alreadyOwned` error
  // leads to it instead, and the result is the same as for a plan found beforehand.
  test('when it was made on another phone already', async () => {
    const { app, buy, running } = await createCustomer()
    await buy('monthly')
    expect(await buy('monthly', true)).toEqual({ kind: 'alreadySubscribed' })
    expect([planOf(app), await running()]).toEqual(['monthly', [monthly]])
  })
})

test('nobody pays for a plan while the store keeps silent, nor for a deleted account', async () => {
  const { app, clock, buy, running } = await createCustomer()
  const { store } = app.platform
  // A promise that never settles plays the silent store; the purchase has to give up by itself
  // within the ten seconds below.
  const restore = vi.spyOn(store, 'restore').mockReturnValue(new Promise(() => {}))
  const purchase = buy('weekly')
  await clock.advance(10_000)
  expect(await purchase).toMatchObject({ kind: 'failed', error: { code: 'networkError' } })
  restore.mockRestore()
  // The account is checked before anything is ordered, so the second attempt fails without a
  // payment too.
  await UserRemoteDataSource.deleteUser(app)
  expect(await buy('weekly')).toMatchObject({ kind: 'failed', error: { code: 'userNotLoggedIn' } })
  expect(await running()).toEqual([])
})

// The status belongs to the viewer and is empty after signing up, while the store still knows the
// plan. Buying weekly therefore brings the month plan to the new account.
test('a viewer who subscribed on this phone before does not pay again with a new account', async () => {
  const { app, buy, running } = await createCustomer()
  await buy('monthly')
  await signUp(app)
  expect(planOf(app)).toBeNull()
  expect(await buy('weekly')).toEqual({ kind: 'alreadySubscribed' })
  expect([planOf(app), await running()]).toEqual(['monthly', ['dorv_premium_monthly']])
})
