/*
 * Follows coins from the store's payment through the confirmation to the balance, while
 * connections break, apps end and viewers change. The tests share one pattern: a shopper with a
 * pack, a fault set on the service or the phone, a purchase, and then a look at the balance, the
 * open payments, the toasts or the revenue. The service keeps the balance and the payments, so a
 * second app on the same service and storage shows what outlives a restart. One pack adds 120
 * coins and 160 of revenue.
 */
import { expect, test, vi } from 'vitest'

import { createTestApp, type Failure } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { createViewer, signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { sleep } from '../../core/clock'
import { startRunState } from '../../core/runState'
import { workListLocation } from '../../navigation/routes'
import { go, stackAtom } from '../../navigation/stack'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { ConfirmPurchaseRemoteDatasource } from '../../net/sources/confirmPurchase'
import { UserRemoteDataSource } from '../../net/sources/user'
import { memoryStorage } from '../../platform/browser/storage'
import { StoreError } from '../../platform/store'
import { toastsAtom } from '../../ui/layers/toasts'
import { buyCoins, creditUnusedCoins } from './buyCoins'
import { coinBalance } from './coinBalance'
import { loadCoinPlans } from './coinPlans'
import { hasUnusedCoinsAtom } from './knownPayments'
import { sellCoins } from './sellCoins'
import { watchUncreditedPayments } from './uncreditedPayments'

/** The cheapest pack has 120 coins. */
async function createShopper() {
  // Shared with the apps made by startAgain, so that they find what the first one wrote down.
  const storage = memoryStorage()
  const phone = await createViewer({ storage })
  const { app, service } = phone
  const [plan] = await loadCoinPlans(app)
  return {
    ...phone,
    plan: plan!,
    buy: () => buyCoins(app, 'episodeUnlockSheet', plan!),
    async startAgain() {
      // A restart is a new app on the old storage and service. Watching has to begin before
      // settle, which gives the crediting of left-over payments time to finish.
      const next = createTestApp({ storage, service })
      watchUncreditedPayments(next.app)
      await settle()
      return next.app
    },
  }
}

/**
 * The journal holds each event's data as a JSON string. Other events than PURCHASE yield an empty
 * list, which flatMap drops, so an app without sales gives [].
 */
const revenueOf = ({ platform }: App) =>
  platform.journal
    .entries('videoMarketing')
    .flatMap(({ what, data }) => (what === 'PURCHASE' ? JSON.parse(data as string).revenue : []))

/**
 * Asks the service itself, so the result does not depend on what the app has cached.
 */
const coinsOf = async (app: App) => (await CoinRemoteDataSource.getCoinBalance(app)).totalCoin

// A 'cut' request does not get to the service, while a 'lost' one is carried out and its answer
// dropped. That is why lost receipts still end at 120 coins and cut orders at 0. The number before
// the coins is how many requests fail.
test.each<[what: string, at: string, answer: Failure['answer'], times: number, coins: number]>([
  ['the store is out of reach', '/store/payments', 'cut', 1, 0],
  ['the order never arrives', '/store/purchases', 'cut', 2, 0],
  ['the store fails', '/store/purchases', { status: 500 }, 2, 0],
  ['every receipt is lost', '/store/purchases', 'lost', 2, 120],
  ['the app ends while the store answers', '/store/purchases', 'hang', 1, 0],
  ['the confirmation never arrives', 'ConfirmPurchase', 'cut', 1, 120],
  ['the answer to it is lost', 'ConfirmPurchase', 'lost', 1, 120],
  ['the app ends before it', 'ConfirmPurchase', 'hang', 1, 120],
])('what is paid is credited once when %s', async (_, at, answer, times, coins) => {
  const { service, buy, startAgain } = await createShopper()
  service.controls.fail({ at, answer, times })
  const purchase = buy()
  // A purchase that hangs does not settle, so awaiting it would block the test. The list of
  // failures is empty once the fault has struck, and that is the moment at which the app ends.
  if (answer === 'hang') await vi.waitFor(() => expect(service.controls.failures).toEqual([]))
  else await purchase

  // The first restart credits what is open. The second must leave the balance alone: 240 would
  // mean that one payment was credited twice.
  expect(await coinsOf(await startAgain())).toBe(coins)
  const app = await startAgain()
  expect(await coinsOf(app)).toBe(coins)
  expect(await app.platform.store.openPayments()).toEqual([])
})

test('nobody pays again while paid coins are still to come', async () => {
  const { app, service, buy } = await createShopper()
  // Without a number of times the fault lasts until heal() is called, so the purchase and the
  // first attempt to credit both meet it.
  const heal = service.controls.fail({ at: 'ConfirmPurchase', answer: 'cut' })
  const unconfirmed = { kind: 'failed', error: { code: 'purchaseConfirmationFailed' } }
  expect(await buy()).toMatchObject(unconfirmed)
  // Refused before the store is asked for money. Had this call paid too, the balance after healing
  // would be 240 and not 120.
  expect(await buy()).toEqual({ kind: 'unusedCoins' })
  expect(await creditUnusedCoins(app)).toMatchObject(unconfirmed)
  heal()
  expect(await creditUnusedCoins(app)).toEqual({ kind: 'succeeded' })
  expect(await coinsOf(app)).toBe(120)
  expect(await buy()).toEqual({ kind: 'succeeded' })
  expect(await coinsOf(app)).toBe(240)
})

test('coins whose confirmation only got lost on its way back count as bought', async () => {
  const { app, service, buy } = await createShopper()
  // The service has credited the coins although the app hears nothing, so the purchase has to find
  // out by other means that it succeeded.
  service.controls.fail({ at: 'ConfirmPurchase', answer: 'lost' })
  expect(await buy()).toEqual({ kind: 'succeeded' })
  await settle()
  expect(app.store.get(coinBalance.atom).data?.totalCoin).toBe(120)

  // The 120 coins from before must not make this purchase look successful: its order does not
  // arrive, so it has to fail.
  service.controls.fail({ at: '/store/purchases', answer: 'cut' })
  expect(await buy()).toMatchObject({ kind: 'failed' })
})

test('after any failure, coins that another phone has credited are told and counted', async () => {
  const { app, service, buy } = await createShopper()
  // A status of 200 alone proves nothing: a page put in by a network is no confirmation, and the
  // payment stays open.
  const heal = service.controls.fail({
    at: 'ConfirmPurchase',
    answer: { status: 200, body: '<html>Wi-Fi</html>' },
  })
  expect(await buy()).toMatchObject({ kind: 'failed' })
  heal()
  const [payment] = await app.platform.store.openPayments()
  // Confirms past the app's own purchase code, as another phone would. This app still believes
  // that the coins are to come.
  const input = { storeTransactionIdentifier: payment!.transactionId }
  await ConfirmPurchaseRemoteDatasource.confirmPurchase(app, { input })
  expect(await creditUnusedCoins(app)).toEqual({ kind: 'succeeded' })
  await settle()
  expect(app.store.get(hasUnusedCoinsAtom)).toBe(false)
  expect(app.store.get(coinBalance.atom).data?.totalCoin).toBe(120)
})

test('a refused card is told as such once another phone has credited what was seen as paid', async () => {
  const { app, viewer, plan, buy } = await createShopper()
  const { product } = plan.storePackage
  // Paying at the store directly leaves a payment that the app has not confirmed, so the next
  // purchase is turned away.
  const { transactionId } = await app.platform.store.buy({ product })
  expect(await buy()).toEqual({ kind: 'unusedCoins' })
  const input = { storeTransactionIdentifier: transactionId }
  await ConfirmPurchaseRemoteDatasource.confirmPurchase(app, { input })
  // The earlier payment is settled by now, so this purchase gets as far as the card. Its failure
  // must be reported as one, even though the balance has just risen to 120 for another reason.
  viewer.paysBy = 'emptyCard'
  expect(await buy()).toMatchObject({ kind: 'failed' })
  await settle()
  expect(app.store.get(hasUnusedCoinsAtom)).toBe(false)
  expect(app.store.get(coinBalance.atom).data?.totalCoin).toBe(120)
})

// Each row names a request and an action that leads to it. The viewer changes right after that
// request is answered and before the app gets the answer.
test.each<
  [what: string, at: string, act: (shopper: Awaited<ReturnType<typeof createShopper>>) => unknown]
>([
  [
    'tells what is paid',
    '/store/payments',
    async ({ app, plan }) => {
      await app.platform.store.buy({ product: plan.storePackage.product })
      watchUncreditedPayments(app)
    },
  ],
  ['takes the money', '/store/purchases', ({ buy }) => buy()],
  [
    'has been paid',
    'ConfirmPurchase',
    ({ app, plan }) => sellCoins(app, { source: 'coinPurchasePage', plan }),
  ],
])('whoever signs in while the store %s gets no coins of the viewer before', async (...row) => {
  const [, at, act] = row
  const shopper = await createShopper()
  const { app, service } = shopper
  const { fetch } = service
  go(app, workListLocation())
  service.fetch = async (request) => {
    // A body can be read once, so the text is taken from a clone and the request itself stays
    // usable. The body is searched as well as the address, since 'ConfirmPurchase' may stand in
    // either.
    const question = request.url + (await request.clone().text())
    const answer = await fetch(request)
    if (!question.includes(at)) return answer
    // Put back before signing up, or the requests of signUp would pass through this wrapper too.
    service.fetch = fetch
    await signUp(app)
    return answer
  }
  await act(shopper)
  await settle()
  // Proves that the awaited request was made. Without this check, a row whose request is not sent
  // would pass with 0 coins as well.
  expect(service.fetch).toBe(fetch)
  expect(await coinsOf(app)).toBe(0)
  // Nor are they told of them.
  expect([app.store.get(toastsAtom), app.store.get(stackAtom).length]).toEqual([[], 1])
})

test('coins come by themselves, though an older question to the store is answered after they were paid', async () => {
  const { app, clock, service, buy, turnTo } = await createShopper()
  startRunState(app)
  watchUncreditedPayments(app)
  await settle()
  const { store } = app.platform
  // This one question is answered a second late with an empty list, which is out of date once the
  // purchase has been paid. It must not make the app forget the payment.
  vi.spyOn(store, 'openPayments').mockImplementationOnce(() => sleep(clock, 1_000).then(() => []))
  turnTo('paused')
  turnTo('resumed')
  // Fails a single confirmation: enough for the purchase to report a failure, while a later
  // attempt within the minute can succeed.
  service.controls.fail({ at: 'ConfirmPurchase', answer: { status: 502 }, times: 1 })
  expect(await buy()).toMatchObject({ kind: 'failed' })
  await clock.advance(60_000)
  expect(await coinsOf(app)).toBe(120)
})

test('whoever signs in gets the coins that they have paid elsewhere', async () => {
  const old = await createShopper()
  const { authentication, store } = old.app.platform
  const login = (await authentication.pickLogin('google'))!
  await authentication.link(login)
  // Paid on the old phone and left unconfirmed there, so the payment waits at the service under
  // the linked login.
  await store.buy({ product: old.plan.storePackage.product })
  // The service is the same but the storage is not, so the new phone can learn of the payment from
  // the store alone.
  const { app } = await createViewer({ service: old.service })
  watchUncreditedPayments(app)
  await settle()
  await app.platform.authentication.signInWith(login)
  await settle()
  expect(await coinsOf(app)).toBe(120)
})

test.each([
  ['it knows of them', 'lost'],
  ['they have come', 'cut'],
] as const)('coins count as revenue also when the app ends before %s', async (_, answer) => {
  const { app, clock, service, buy, startAgain } = await createShopper()
  const heal = service.controls.fail({ at: 'ConfirmPurchase', answer })
  // The store first tells of no open payments and then cannot be reached, so the app has no way to
  // make sure of the payment before it ends.
  const look = vi.spyOn(app.platform.store, 'openPayments').mockResolvedValueOnce([])
  look.mockRejectedValue(new StoreError('network', ''))
  const purchase = buy()
  await clock.advance(9000)
  expect(await purchase).toMatchObject({ kind: 'failed' })
  // Nothing is counted while the outcome is unknown. The first restart counts 160, and the second
  // must not count it again.
  expect(revenueOf(app)).toEqual([])
  heal()
  // The prices are known from the order.
  service.controls.fail({ at: '/store/offerings', answer: 'cut' })
  expect(revenueOf(await startAgain())).toEqual([160])
  expect(revenueOf(await startAgain())).toEqual([])
})

test.each([
  ['gets lost', () => Promise.reject(new StoreError('network', 'The answer was lost'))],
  ['never comes', () => new Promise<never>(() => {})],
])(
  'coins that are credited on the return to the app are bought, though the answer %s',
  async (...row) => {
    const { app, buy, turnTo } = await createShopper()
    startRunState(app)
    watchUncreditedPayments(app)
    const { store } = app.platform
    const pay = store.buy
    // The payment goes through, and the return to the app credits it during settle. Only then does
    // the purchase get its answer, or none, and it has to notice that its coins have already come.
    store.buy = async (order) => {
      await pay(order)
      turnTo('paused')
      turnTo('resumed')
      await settle()
      return row[1]()
    }
    expect(await buy()).toEqual({ kind: 'succeeded' })
    expect(await coinsOf(app)).toBe(120)
    // The return and the purchase both learn of the same coins, but the viewer is told once.
    expect(app.store.get(toastsAtom)).toHaveLength(1)
  },
)

test('coins are credited that are paid while others of their kind come from a shop', async () => {
  const { app, clock, viewer, buy, changeAtStore } = await createShopper()
  watchUncreditedPayments(app)
  // Leaves an order for the same pack unpaid, to be paid while the next purchase is under way.
  viewer.paysBy = 'cash'
  await buy()
  viewer.paysBy = 'card'
  const { store } = app.platform
  const pay = store.buy
  let confirm = () => {}
  // Holds the second order back until confirm() is called, so that the first one can be paid in
  // between.
  store.buy = async (order) => {
    await new Promise<void>((resolve) => (confirm = resolve))
    return pay(order)
  }
  const purchase = buy()
  await settle()
  await changeAtStore('payOrders')
  await store.openPayments()
  // Settles before confirm() has let the second payment through. That payment comes after the call
  // has ended and must be credited all the same: 120 and 120 make 240.
  await purchase
  confirm()
  await clock.advance(2500)
  expect(await coinsOf(app)).toBe(240)
})

test('coins that were paid as the connection dropped come by themselves, and end the talk of a failure', async () => {
  const { app, clock, controls, viewer, plan } = await createShopper()
  watchUncreditedPayments(app)
  go(app, workListLocation())
  const dialogs = () => app.store.get(stackAtom).filter(({ kind }) => kind === 'overlay').length
  // The getter runs when the way of paying is read. From then on the store's answers are lost, so
  // the connection drops in the middle of the payment and not before it.
  Object.defineProperty(viewer, 'paysBy', {
    get() {
      controls.fail({ at: '/store/*', answer: 'lost' })
      return 'card'
    },
  })
  // Not awaited, because the clock has to be moved on by hand while the sale runs.
  void sellCoins(app, { source: 'coinPurchasePage', plan })
  await clock.advance(9000)
  expect(dialogs()).toBe(1)
  controls.reset()
  // The store can be reached again but the confirmation still fails, so the dialog about the
  // failure has to stay. It goes once the coins are there.
  const heal = controls.fail({ at: 'ConfirmPurchase', answer: { status: 502 } })
  await clock.advance(10_000)
  expect(dialogs()).toBe(1)
  heal()
  await clock.advance(60_000)
  expect([await coinsOf(app), dialogs()]).toEqual([120, 0])
})

test('what the phone does not tell before a purchase holds up nobody, and costs nothing', async () => {
  const { app, clock, buy } = await createShopper()
  const { secureStore, store } = app.platform
  const silent = () => new Promise<never>(() => {})
  // Storage that does not answer may delay a purchase, here by 2 seconds at most, but must not
  // stop it.
  secureStore.readAll = silent
  const first = buy()
  await clock.advance(2000)
  expect(await first).toEqual({ kind: 'succeeded' })

  // Unlike the storage, the store's list of open payments is needed before paying. If it stays
  // silent, the purchase gives up with networkError.
  const question = vi.spyOn(store, 'openPayments').mockImplementation(silent)
  const second = buy()
  await clock.advance(12_000)
  expect(await second).toMatchObject({ kind: 'failed', error: { code: 'networkError' } })
  question.mockRestore()
  // With the real store back, an empty list shows that the second attempt took no money.
  expect(await store.openPayments()).toEqual([])
})

test('nobody pays for an account that was deleted on another phone', async () => {
  const { app, buy } = await createShopper()
  // Deletes the account at the service directly, so the app has not yet noticed when the purchase
  // begins.
  await UserRemoteDataSource.deleteUser(app)
  expect(await buy()).toMatchObject({ kind: 'failed', error: { code: 'userNotLoggedIn' } })
  expect(await app.platform.store.openPayments()).toEqual([])
})

test('a second purchase is dropped while one runs', async () => {
  const { app, buy } = await createShopper()
  // Both calls start before either has finished. The second is cancelled, not queued, so the
  // balance is 120 and not 240.
  const kinds = (await Promise.all([buy(), buy()])).map(({ kind }) => kind)
  expect(kinds).toEqual(['succeeded', 'cancelled'])
  expect(await coinsOf(app)).toBe(120)
})

test('what is paid later in a shop is credited by itself, told on return, and counts as revenue once', async () => {
  const { app, viewer, buy, changeAtStore, turnTo } = await createShopper()
  startRunState(app)
  watchUncreditedPayments(app)
  viewer.paysBy = 'cash'
  expect(await buy()).toEqual({ kind: 'pending' })
  expect(await coinsOf(app)).toBe(0)
  turnTo('paused')
  await changeAtStore('payOrders')
  // Paying in the shop happens outside the app; this question to the store brings the payment to
  // light while the app is paused.
  await app.platform.store.openPayments()
  await vi.waitFor(async () => expect(await coinsOf(app)).toBe(120))
  // The coins are there, but nobody is looking: the toast has to wait until the app is resumed.
  expect(app.store.get(toastsAtom)).toEqual([])
  turnTo('resumed')
  await settle()
  expect(app.store.get(toastsAtom)).toHaveLength(1)
  viewer.paysBy = 'card'
  await buy()
  await settle()
  // One entry for the pack paid in the shop and one for the pack paid by card. A third would mean
  // that the return had counted the first again.
  expect(revenueOf(app)).toEqual([160, 160])
})

test('coins that came while nobody was there are told and counted at the next start', async () => {
  const { app, viewer, buy, changeAtStore, turnTo, startAgain } = await createShopper()
  startRunState(app)
  watchUncreditedPayments(app)
  viewer.paysBy = 'cash'
  await buy()
  turnTo('paused')
  await changeAtStore('payOrders')
  await app.platform.store.openPayments()
  await vi.waitFor(async () => expect(await coinsOf(app)).toBe(120))
  // The app ends without having been resumed, so telling and counting are left to the next start.
  turnTo('detached')
  await settle()
  const next = await startAgain()
  // The revenue is read from the new app's journal, so the 160 was reported after the restart.
  expect([next.store.get(toastsAtom).length, revenueOf(next)]).toEqual([1, [160]])
})
