/*
 * Drives the app's own store and data sources against a service made for the test, and reads the
 * outcome back the way the app would. The coin tests break the path from order to confirmation at
 * different points and then count the balance. The plan tests move the service's clock and change
 * things at the store, so that renewals, unpaid periods and replacements show up in what the
 * customer call answers. Viewers made on one service share its data, which lets several phones and
 * accounts compete.
 */
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

import { afterEach, beforeEach, describe, expect, test } from 'vitest'

import type { App } from '../../src/core/app'
import { CoinRemoteDataSource } from '../../src/net/sources/coin'
import { ConfirmPurchaseRemoteDatasource } from '../../src/net/sources/confirmPurchase'
import { UserRemoteDataSource } from '../../src/net/sources/user'
import { memoryStorage } from '../../src/platform/browser/storage'
import type { StoreOrder } from '../../src/platform/store'
import { afterPowerCut } from '../../testing/afterPowerCut'
import { createTestApp } from '../../testing/testApp'
import { createViewer, orderOf, signUp } from '../../testing/viewer'
import type { Failure } from '../controls'
import { hour } from '../durations'
import { createService } from '../service'

/**
 * What is in `more` goes over the prepared order, so a test can set `replaces` or `option` by
 * itself.
 */
const buy = async (app: App, productId = 'coins_370', more: Partial<StoreOrder> = {}) =>
  app.platform.store.buy({ ...(await orderOf(app, productId)), ...more })

const confirm = (app: App, storeTransactionIdentifier: string) =>
  ConfirmPurchaseRemoteDatasource.confirmPurchase(app, { input: { storeTransactionIdentifier } })

const coinsOf = async (app: App) => (await CoinRemoteDataSource.getCoinBalance(app)).totalCoin

/** What the app does at its start and before it buys anything. */
async function settle(app: App) {
  // Payments that are still to be made stay open; confirming them would credit nothing.
  for (const { transactionId, isPaid } of await app.platform.store.openPayments())
    if (isPaid) await confirm(app, transactionId)
}

describe('coins', () => {
  let folder: string
  beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'dorv-'))
  })
  afterEach(() => rmSync(folder, { recursive: true }))

  // The last column is the balance after the restart. An order that was cut off both times has
  // cost nothing and brings 0. One whose answers were lost did reach the store, so its payment is
  // found again and brings the 400 coins of this pack.
  test.each<[what: string, failure: Failure, coins: number]>([
    ['the order never arrives', { at: '/store/purchases', answer: 'cut', times: 2 }, 0],
    ['the store fails', { at: '/store/purchases', answer: { status: 500 }, times: 2 }, 0],
    ['one receipt is lost', { at: '/store/purchases', answer: 'lost', times: 1 }, 400],
    ['all receipts are lost', { at: '/store/purchases', answer: 'lost', times: 2 }, 400],
    ['the confirmation never arrives', { at: 'ConfirmPurchase', answer: 'cut', times: 1 }, 400],
    ['its answer is lost', { at: 'ConfirmPurchase', answer: 'lost', times: 1 }, 400],
  ])('are credited once for each payment when %s', async (_, failure, coins) => {
    const database = join(folder, 'service.sqlite')
    const storage = memoryStorage()
    const { app, service } = await createViewer({ service: createService({ database }), storage })
    service.controls.fail(failure)
    // In some rows the purchase or its confirmation is rejected. That is swallowed here, because
    // what counts is the state found after the restart.
    await buy(app)
      .then(({ transactionId }) => confirm(app, transactionId))
      .catch(() => {})

    // Both the phone and the back end lose their power.
    const found = createService({ database: afterPowerCut(database) })
    // The phone keeps its storage and the back end starts from the database, so what was bought
    // has to be found from these two alone.
    const next = createTestApp({ service: found, storage })
    await settle(next.app)
    // Settling a second time would show a payment that is credited twice: 800 in place of 400.
    await settle(next.app)
    expect(await coinsOf(next.app)).toBe(coins)
    expect(await next.app.platform.store.openPayments()).toEqual([])
  })

  test('go to whoever confirms the payment first, and to nobody else', async () => {
    const { app, service } = await createViewer()
    const other = await createViewer({ service })
    const { transactionId } = await buy(app)
    // The other viewer asks first and gets the coins. The buyer is also told true, as the payment
    // is settled, but gets none. The third id was never ordered; as every plain object has a
    // property of that name, it also shows that ids aren't mistaken for inherited properties.
    const answers = await Promise.all([
      confirm(other.app, transactionId),
      confirm(app, transactionId),
      confirm(app, 'constructor'),
    ])
    expect(answers).toEqual([true, true, false])
    expect([await coinsOf(app), await coinsOf(other.app)]).toEqual([0, 400])
  })

  test('of one pack are not paid twice, by two taps or on two phones', async () => {
    const storage = memoryStorage()
    const { app, service } = await createViewer({ storage })
    const secondPhone = createTestApp({ service, storage })
    // With the storage shared, the second phone acts for the same viewer. Of three purchases at
    // once one may succeed, and the balance below must be 400, not 800 or 1200.
    const outcomes = await Promise.allSettled([buy(app), buy(app), buy(secondPhone.app)])
    expect(outcomes.filter(({ status }) => status === 'fulfilled')).toHaveLength(1)
    await settle(app)
    expect(await coinsOf(app)).toBe(400)
  })

  test('that are paid in a shop come once they are paid', async () => {
    const { app, viewer, changeAtStore } = await createViewer()
    const { store } = app.platform
    let settled = 0
    store.onPendingSettled(() => settled++)
    viewer.paysBy = 'cash'
    // The second order meets the first one unpaid and is refused with the same code, so a single
    // payment is open afterwards.
    for (let order = 0; order < 2; order++)
      await expect(buy(app)).rejects.toMatchObject({ code: 'paymentPending' })
    const [payment, ...others] = await store.openPayments()
    expect([payment!.isPaid, others, settled]).toEqual([false, [], 0])
    // Confirming before the money is there answers false and must not use the payment up: the same
    // one is credited below.
    expect(await confirm(app, payment!.transactionId)).toBe(false)

    await changeAtStore('payOrders')
    await settle(app)
    expect([settled, await coinsOf(app)]).toEqual([1, 400])
  })

  test('that are still to be paid in a shop go with the account', async () => {
    const { app, viewer, changeAtStore } = await createViewer()
    viewer.paysBy = 'cash'
    await expect(buy(app)).rejects.toMatchObject({ code: 'paymentPending' })
    await UserRemoteDataSource.deleteUser(app)
    // Coins ordered for an account that is gone are dropped by payOrder when the money comes, so
    // no payment stays open.
    await changeAtStore('payOrders')
    expect(await app.platform.store.openPayments()).toEqual([])
  })
})

// Both a pack and a plan are tried, since purchase refuses them on separate paths. Each path has
// to throw before it writes anything.
test.each([
  [null, 'cancelled'],
  ['emptyCard', 'storeProblem'],
] as const)('a purchase paid by %s fails as %s and leaves nothing', async (paysBy, code) => {
  const { app, viewer } = await createViewer()
  viewer.paysBy = paysBy
  await expect(buy(app)).rejects.toMatchObject({ code })
  await expect(buy(app, 'dorv_premium_weekly')).rejects.toMatchObject({ code })
  expect(await app.platform.store.openPayments()).toEqual([])
  expect((await app.platform.store.customer()).entitlements).toEqual({})
})

describe('a plan', () => {
  const weekly = 'dorv_premium_weekly'
  const monthly = 'dorv_premium_monthly'
  // In UTC this is still 30 January, 23:00. The start thus tests both the end of a month and that
  // months are counted by the Tokyo calendar.
  const start = new Date('2026-01-31T08:00:00+09:00')
  // Moves the time on by nine hours and then cuts off the date: 2026-02-27T23:00Z gives
  // 2026-02-28.
  const dayInTokyo = (time: string) =>
    new Date(Date.parse(time) + 9 * hour).toISOString().slice(0, 10)

  // The service's own time stands still at `start`; what moves it is the control that `after`
  // sets.
  async function subscriber(plan = weekly) {
    const test = await createViewer({ service: createService({ now: () => start }) })
    await buy(test.app, plan)
    const { store } = test.app.platform
    return {
      ...test,
      store,
      // Days count from `start`, not from the previous call: after(2) and then after(8) is day 8,
      // not day 10.
      async after(days: number) {
        test.service.controls.clockAheadHours = days * 24
        const { entitlements, activeSubscriptions, expiresAt, billingIssueAt } =
          await store.customer()
        // The entitlement has to be listed even when the plan is over, or this would fail before
        // `isActive` could be read as false.
        const { isActive } = entitlements.premium!
        return {
          isActive,
          isUnpaid: Object.values(billingIssueAt).some(Boolean),
          ends: activeSubscriptions.map((id) => dayInTokyo(expiresAt[id]!)),
        }
      },
    }
  }

  test('renews itself until it is cancelled, and then runs to its end', async () => {
    const { after, changeAtStore } = await subscriber(monthly)
    expect(await after(0)).toEqual({ isActive: true, isUnpaid: false, ends: ['2026-02-28'] })
    // Day 29 is 1 March, so one renewal has happened. It counts from 28 February and therefore
    // ends on 28 March, not on the 31st.
    expect(await after(29)).toEqual({ isActive: true, isUnpaid: false, ends: ['2026-03-28'] })
    await changeAtStore('cancel')
    // Day 55 is 27 March, a day before the end, and day 57 is 29 March, a day after it.
    expect((await after(55)).isActive).toBe(true)
    expect(await after(57)).toEqual({ isActive: false, isUnpaid: false, ends: [] })
  })

  test('that is not paid runs a few days more, or goes on when it is', async () => {
    const { after, changeAtStore } = await subscriber()
    await changeAtStore('failPayment')
    // An unpaid plan has three days from the failure: 31 January becomes 3 February.
    expect(await after(2)).toEqual({ isActive: true, isUnpaid: true, ends: ['2026-02-03'] })
    await changeAtStore('pay')
    // The payment was made on day 2, which is 2 February, and the new week runs from there to 9
    // February.
    expect(await after(8)).toEqual({ isActive: true, isUnpaid: false, ends: ['2026-02-09'] })
    await changeAtStore('failPayment')
    // The days of grace are over by day 12, and an open billing issue keeps the plan from renewing
    // itself.
    expect(await after(12)).toEqual({ isActive: false, isUnpaid: true, ends: [] })
  })

  test('takes the place of the one before: nobody has two', async () => {
    const { app, store } = await subscriber()
    const plans = async () => (await store.customer()).activeSubscriptions
    // The first two name no plan to be replaced, and the third names one that isn't running. All
    // must leave the weekly plan alone.
    for (const [plan, replaces] of [
      [weekly, undefined],
      [monthly, undefined],
      [monthly, monthly],
    ] as const)
      await expect(buy(app, plan, { replaces })).rejects.toMatchObject({ code: 'alreadyOwned' })
    expect(await plans()).toEqual([weekly])
    await buy(app, monthly, { replaces: weekly })
    expect(await plans()).toEqual([monthly])
    // The same store account pays, whoever has signed in to the app.
    await signUp(app)
    // The new viewer holds nothing, but heldPlans also matches by buyer and finds the monthly
    // plan.
    await expect(buy(app, weekly)).rejects.toMatchObject({ code: 'alreadyOwned' })
  })

  test('has a first price for newcomers only', async () => {
    const { app, after, changeAtStore } = await subscriber()
    const optionsNow = async () => (await orderOf(app, weekly)).product.options!.length
    expect(await optionsNow()).toBe(1)
    // Ending the plan doesn't make a newcomer again, as isNewcomer counts ended subscriptions too.
    // The offer is therefore refused below although no plan is in the way.
    await changeAtStore('end')
    expect((await after(0)).isActive).toBe(false)
    const stranger = await createViewer()
    const { product } = await orderOf(stranger.app, weekly)
    const [, offer] = product.options!
    // Micros are millionths of the currency unit, hence the factor.
    expect(offer!.introPhase!.priceMicros).toBeLessThan(product.price * 1_000_000)
    await expect(buy(app, weekly, { option: offer })).rejects.toMatchObject({ code: 'unknown' })
    await buy(stranger.app, weekly, { option: offer })
  })

  test('follows the phone to another account by restoring, and opens every episode there', async () => {
    const { app, service, store } = await subscriber()
    const playback = async () => {
      const { http, authentication } = app.platform
      const answer = await http.send({
        method: 'GET',
        url: `${app.environment.apiBaseUrl}/v2/episodes/moon-inn-1-e24/playback?variant=A`,
        headers: [['authorization', `Bearer ${await authentication.idToken()}`]],
      })
      return (JSON.parse(await answer.text()) as { playabilityReason?: string }).playabilityReason
    }
    expect(await playback()).toBe('SUBSCRIBED')
    // The plan stays with the former viewer until restore hands it to whoever is signed in now.
    await signUp(app)
    expect((await store.customer()).entitlements).toEqual({})
    expect(await playback()).toBeUndefined()
    expect((await store.restore()).activeSubscriptions).toEqual([weekly])
    expect(await playback()).toBe('SUBSCRIBED')
    const { app: elsewhere } = await createViewer({ service })
    // This viewer comes with another store account, so there is nothing to restore.
    expect((await elsewhere.platform.store.restore()).activeSubscriptions).toEqual([])
  })
})
