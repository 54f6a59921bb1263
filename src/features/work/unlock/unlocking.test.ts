/*
 * Runs the ways to unlock an episode against a simulated service, store and clock, and checks what
 * the viewer is left with: the state of playback, the coins, the toasts and the overlays. The
 * tests start from comeTo, wait for the offer where there is one, and hand its episode to an
 * unlock function. Failures are planted by path before the call they should hit. The clock is
 * moved by hand, so a call that waits for time is started first and awaited after the advance.
 */
import { describe, expect, test, vi } from 'vitest'

import { drawPictures } from '../../../../testing/drawPictures'
import { openWork } from '../../../../testing/openWork'
import { createTestApp, type Failure } from '../../../../testing/testApp'
import { createTestClock, settle } from '../../../../testing/testClock'
import { buyCoins as giveCoins, createViewer, orderOf } from '../../../../testing/viewer'
import { watchCalls } from '../../../../testing/watchCalls'
import type { App } from '../../../core/app'
import { sleep } from '../../../core/clock'
import { purchasing } from '../../../core/purchasing'
import { startRunState } from '../../../core/runState'
import { subscriptionStatusAtom } from '../../../core/subscriber'
import { coinSaleRequests } from '../../../navigation/links'
import { myPageLocation } from '../../../navigation/routes'
import { markPlace, openOverlay, pop, push, stackAtom } from '../../../navigation/stack'
import { CoinRemoteDataSource } from '../../../net/sources/coin'
import type { AdListener } from '../../../platform/rewardedAds'
import { toastsAtom } from '../../../ui/layers/toasts'
import { coinBalance } from '../../coins/coinBalance'
import { loadCoinPlans } from '../../coins/coinPlans'
import { coinSalesAtom, watchCoinSales } from '../../coins/coinSale'
import { watchUncreditedPayments } from '../../coins/uncreditedPayments'
import { isAppealDue } from '../../subscription/appealHistory'
import { isAutoPurchaseOn, setAutoPurchase } from '../../watching/autoPurchaseSetting'
import { appealForPaidOnly } from './appealForPaidOnly'
import { opensAnyway } from './openEpisode'
import { topUp } from './topUp'
import { unlockByAd } from './unlockByAd'
import { unlockByWaiting } from './unlockByWaiting'
import { unlockingOf } from './unlocking'
import { unlockWithCoins } from './unlockWithCoins'

/** The viewer has coins and opens a work at a locked episode. */
async function comeTo(
  workId: string,
  number: number,
  pack: string | null = 'coins_370',
  options?: Parameters<typeof createViewer>[0],
) {
  // The default pack, coins_370, gives the 400 coins from which the tests count; null gives none.
  const phone = await createViewer(options)
  startRunState(phone.app)
  const { app, service } = phone
  if (pack) await giveCoins(app, pack)
  app.store.set(subscriptionStatusAtom, { lastSync: 'notSubscribed', known: null })
  const idOf = (episode: number) => `${workId}-1-e${episode}`
  const page = openWork(app, { workId, episodeId: idOf(number) })
  const unlocking = unlockingOf(app, page)
  const { offerAtom } = unlocking
  return {
    ...phone,
    unlocking,
    page,
    seasonId: `${workId}-1`,
    goTo: (episode: number) => page.playback.choose(idOf(episode)),
    /** What the locked episode offers, once it does. */
    async offer(episode: number) {
      // Waits for the number as well, so that the offer of the episode just left is not taken for
      // the new one.
      await vi.waitFor(() => expect(app.store.get(offerAtom)?.episode.number).toBe(episode))
      return app.store.get(offerAtom)!
    },
    plays: (episode: number) =>
      vi.waitFor(() => {
        // Both checks are needed: the episode before may be loaded still, and the new one may be
        // current but locked.
        expect(app.store.get(page.playback.atom).kind).toBe('loaded')
        expect(app.store.get(page.currentIdAtom)).toBe(idOf(episode))
      }),
    // Asks the service instead of the app's own balance, so a test that cuts '/v2/coin-balance'
    // has to heal it before calling this.
    coins: async () => (await CoinRemoteDataSource.getCoinBalance(app)).totalCoin,
    cut: (at: string, answer: Failure['answer'] = 'cut') =>
      service.controls.fail({ at, answer, times: 1 }),
  }
}

const overlays = ({ store }: App) => store.get(stackAtom).filter(({ kind }) => kind === 'overlay')

const toastOf = (text: string) =>
  expect.objectContaining({
    props: expect.objectContaining({ title: expect.stringContaining(text) }),
  })

// The last column is the balance after the round that succeeds. Coins pay 60 of the 400 and leave
// 340, while a ticket and an ad leave all 400.
test.each([
  ['Coins', 'rainy-husband', 43, unlockWithCoins, '/v1/episodes/purchased', 340],
  ['A waiting ticket', 'rainy-husband', 30, unlockByWaiting, '/v1/episodes/*', 400],
  ['An ad', 'moon-inn', 6, unlockByAd, '/v1/seasons/*', 400],
] as const)('%s open an episode once, whatever gets lost', async (...row) => {
  const [, workId, number, unlock, at, coins] = row
  const work = await comeTo(workId, number)
  const { app, page, viewer } = work
  const { episode } = await work.offer(number)
  const failure = { content: toastOf('Failed') }

  // Both answers stand for a call that did not reach its goal: a broken connection, and a page
  // that replies with status 200 but is not the service. Each has to end in one toast, with
  // nothing paid.
  for (const answer of ['cut', { status: 200, body: '<h1>Log in to our Wi-Fi</h1>' }] as const) {
    work.cut(at, answer)
    await unlock(app, page, episode)
    // An ad that was watched still counts.
    viewer.watchesAds = false
  }
  expect(app.store.get(toastsAtom)).toMatchObject([failure, failure])
  expect(await work.coins()).toBe(400)

  // Here the service does its work and the answer is lost, while two calls run at once. The
  // episode must still play, and its price be taken a single time.
  work.cut(at, 'lost')
  await Promise.all([unlock(app, page, episode), unlock(app, page, episode)])
  await work.plays(number)
  expect(await work.coins()).toBe(coins)
})

test('whoever buys coins for an episode pays once, whatever is known of them afterwards', async () => {
  const work = await comeTo('rainy-husband', 43, null)
  const { app, page, service } = work
  const { episode } = await work.offer(43)
  const [pack] = await loadCoinPlans(app)
  const buyPack = () => topUp(app, page, episode, pack!)
  const cutBalance = () => service.controls.fail({ at: '/v2/coin-balance', answer: 'cut' })
  // With the balance unreadable, topUp can't tell whether coins are needed, and it has to sell
  // nothing: the balance is still 0 afterwards.
  let heal = cutBalance()
  await buyPack()
  heal()
  expect(await work.coins()).toBe(0)

  // The getter runs when the viewer is asked to pay. The balance can thus be read up to the
  // payment and is cut from then on; healing first keeps repeated reads from piling up cuts.
  Object.defineProperty(work.viewer, 'paysBy', {
    get() {
      heal()
      heal = cutBalance()
      return 'card'
    },
  })
  // The pack is paid for, but the new balance can't be read, so the episode stays locked although
  // the toast confirms the coins.
  await buyPack()
  expect(app.store.get(page.playback.atom).kind).toBe('locked')
  const toasts = app.store.get(toastsAtom).map(({ content }) => content)
  expect(toasts).toContainEqual(toastOf('Coins purchased'))
  heal()
  // This call finds the 120 coins of the pack and sells no other. The episode costs 60, so 60 are
  // left; a second pack would have left 180.
  await buyPack()
  await work.plays(43)
  expect(await work.coins()).toBe(60)
})

// The acts take place between the payment and its late credit. The pack holds 120 coins: 60 remain
// where the episode was bought with them, and 120 where the viewer had left.
test.each<
  [
    what: string,
    act: (work: Awaited<ReturnType<typeof comeTo>>) => unknown,
    kind: string,
    coins: number,
  ]
>([
  ['open the episode for which they were bought', () => {}, 'loaded', 60],
  ['open it also after a tap for them that failed', ({ app }) => pop(app, 'primary'), 'loaded', 60],
  [
    'are kept by a viewer who has gone elsewhere',
    ({ app }) => push(app, myPageLocation()),
    'locked',
    120,
  ],
  [
    'cost the next viewer nothing',
    async ({ app, service, controls }) => {
      // A second viewer of the same service gets coins and a login, and this phone then signs in
      // with that login. The 400 coins expected are the second viewer's own, untouched by the
      // purchase that the first one began.
      controls.reset()
      const other = await createViewer({ service })
      await giveCoins(other.app)
      const login = (await other.app.platform.authentication.pickLogin('google'))!
      await other.app.platform.authentication.link(login)
      await app.platform.authentication.signInWith(login)
    },
    'locked',
    400,
  ],
])('coins that come late %s', async (...row) => {
  const [, act, kind, coins] = row
  const work = await comeTo('rainy-husband', 43, null)
  const { app, clock, page, controls } = work
  watchUncreditedPayments(app)
  const { episode } = await work.offer(43)
  const [pack] = await loadCoinPlans(app)
  controls.fail({ at: 'ConfirmPurchase', answer: { status: 502 }, times: 2 })
  // Not awaited, since the two failed confirmations keep it pending and the act has to happen
  // meanwhile.
  void topUp(app, page, episode, pack!)
  await settle()
  void act(work)
  await clock.advance(10_000)
  expect(overlays(app)).toEqual([])
  expect([app.store.get(page.playback.atom).kind, await work.coins()]).toEqual([kind, coins])
})

test('what is open already is never offered for money', async () => {
  const work = await comeTo('rainy-husband', 43, 'coins_120')
  const { app, page } = work
  // Goes straight to the data source, past unlockWithCoins, so the page does not learn that the
  // episode is open.
  const buyOnOtherPhone = (number: number) =>
    CoinRemoteDataSource.purchaseEpisode(app, {
      body: { episodeId: `rainy-husband-1-e${number}`, coin: 60 },
    })
  const first = await work.offer(43)
  await buyOnOtherPhone(43)
  // The gateway has lost the answer to a call that did its work.
  work.cut('/v1/episodes/purchased', { status: 502 })
  // The service finds the episode open already, and its answer is lost besides. The result is
  // still 'bought', and the 60 coins that are left stay for the next step.
  expect(await unlockWithCoins(app, page, first.episode)).toBe('bought')
  await work.plays(43)
  // The episode plays by now, so a second call does nothing and returns undefined.
  expect(await unlockWithCoins(app, page, first.episode)).toBeUndefined()

  await work.goTo(44)
  const second = await work.offer(44)
  await buyOnOtherPhone(44)
  // The purchase elsewhere took the last 60 coins, so the balance is too low for the price. The
  // check with isOpen then makes this 'openAlready' instead of 'notEnoughCoins'.
  expect(await unlockWithCoins(app, page, second.episode)).toBe('openAlready')
  await work.plays(44)
  await work.goTo(45)
  const third = await work.offer(45)
  expect(await unlockWithCoins(app, page, third.episode)).toBe('notEnoughCoins')
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  const [pack] = await loadCoinPlans(app)
  // The subscription just bought opens the third episode, so topUp finds coins needless and sells
  // no pack. The balance of 0 at the end shows that none was credited.
  await topUp(app, page, third.episode, pack!)
  await work.plays(45)
  expect(await work.coins()).toBe(0)
})

// The number says how many reads of the episode are cut after the purchase. With 4 the truth is
// found in time for 'bought'; with 6 the viewer is told of a failure, and the episode has to play
// later all the same.
test.each([
  ['several answers in a row are lost', 4, 'bought'],
  ['the connection is gone for longer', 6, 'failed'],
])('an episode that was bought plays by itself, though %s', async (_, times, told) => {
  const work = await comeTo('rainy-husband', 43)
  const { episode } = await work.offer(43)
  work.cut('/v1/episodes/purchased', 'lost')
  work.controls.fail({ at: '/v2/episodes/*', answer: 'cut', times })
  const purchase = unlockWithCoins(work.app, work.page, episode)
  await work.clock.advance(9000)
  expect(await purchase).toBe(told)
  await work.clock.advance(3000)
  await work.plays(43)
  // The app's own balance is right even in the row that reports 'failed', because unlockWithCoins
  // counts the coins anew whether the purchase succeeds or throws.
  expect(work.app.store.get(coinBalance.atom).data?.totalCoin).toBe(340)
})

test('nobody pays who leaves at once, and no way waits for an ad that has not begun', async () => {
  const work = await comeTo('moon-inn', 6)
  const { app, page, clock } = work
  const { episode } = await work.offer(6)
  const after = sleep(clock, 500)
  // The viewer is there for the tap and gone when `after` ends 500 ms later. The place is checked
  // after that wait, so the purchase ends as undefined with all 400 coins kept.
  const purchase = unlockWithCoins(app, page, episode, { after, isStillThere: () => false })
  await clock.advance(500)
  expect([await purchase, await work.coins()]).toEqual([undefined, 400])

  // The request for the ad hangs, so that attempt has not begun to spend anything. It must not
  // block the purchase with coins for the same episode.
  work.cut('/ads/*', 'hang')
  void unlockByAd(app, page, episode)
  expect(await unlockWithCoins(app, page, episode)).toBe('bought')
  await work.plays(6)
})

test('who leaves an episode while it is bought, and comes back to it, sees it play', async () => {
  const work = await comeTo('rainy-husband', 43)
  const { app, page, service } = work
  const { episode } = await work.offer(43)
  const { fetch } = service
  let letThrough: (() => void) | undefined
  // Holds the purchase back until the test lets it through, which leaves time to close the page
  // and open another one on the same episode.
  service.fetch = async (request) => {
    if (request.url.endsWith('/purchased'))
      await new Promise<void>((resolve) => (letThrough = resolve))
    return fetch(request)
  }
  const purchase = unlockWithCoins(app, page, episode)
  await vi.waitFor(() => expect(letThrough).toBeDefined())
  page.playback.leave()
  pop(app)
  const next = openWork(app, { workId: 'rainy-husband', episodeId: episode.id })
  const { offerAtom } = unlockingOf(app, next)
  // The new page has to meet the episode while it is locked. Otherwise it could have loaded an
  // open one by itself, and the test would prove nothing about the purchase begun on the old page.
  await vi.waitFor(() => expect(app.store.get(offerAtom)).not.toBeNull())
  letThrough!()
  await purchase
  await vi.waitFor(() => expect(app.store.get(next.playback.atom).kind).toBe('loaded'))
})

test('a ticket of the season that does not open the episode for this viewer is not offered', async () => {
  const work = await comeTo('rainy-husband', 1)
  await work.plays(1)
  // The season has a waiting ticket, with which other tests open this very episode. The refusal
  // says that it does not count for this viewer, and coins are offered only when no waiting ticket
  // is.
  const userState = { isWaitFreeTicketAvailable: false, isCommercialFreeTicketAvailable: true }
  const answer = { status: 402, body: { error: 'REQUIRES_PURCHASE', userState } }
  work.controls.fail({ at: '/v2/episodes/rainy-husband-1-e30/playback', answer })
  await work.goTo(30)
  expect((await work.offer(30)).options).toContainEqual({ kind: 'coinPurchase', price: 60 })
})

test('an ad that begins after its time keeps no film still', async () => {
  let begin = () => {}
  const show = ({ onShown }: AdListener) => {
    begin = onShown
    // The ad never settles, so what ends the wait of unlockByAd is time, not the ad.
    return new Promise<void>(() => {})
  }
  const rewardedAds = { load: async () => ({ show }), openInspector: async () => {} }
  const work = await comeTo('moon-inn', 6, 'coins_370', { platform: { rewardedAds } })
  const { app, page, clock } = work
  const { episode } = await work.offer(6)
  const watched = unlockByAd(app, page, episode)
  await clock.advance(10_000)
  await watched
  // The ad reports itself shown after unlockByAd has returned. Nobody is left to release a hold,
  // so the film is merely paused, and the purchase that follows can start it.
  begin()
  await unlockWithCoins(app, page, episode)
  await work.plays(6)
  expect(page.video.state().isPlaying).toBe(true)
})

test('an ad that is closed early opens nothing', async () => {
  const work = await comeTo('moon-inn', 6)
  work.viewer.watchesAds = false
  const { episode, options } = await work.offer(6)
  expect(options).toContainEqual({ kind: 'rewardedAd', remainingCount: 3 })
  // An ad that is not earned ends the attempt before the ticket is asked for, so the episode stays
  // locked.
  await unlockByAd(work.app, work.page, episode)
  expect(work.app.store.get(work.page.playback.atom).kind).toBe('locked')
})

test.each<[where: string, wait: (work: Awaited<ReturnType<typeof comeTo>>) => unknown]>([
  [
    'away',
    ({ turnTo }) => {
      turnTo('paused')
      turnTo('resumed')
    },
  ],
  ['in front of the episode', ({ clock }) => clock.advance(2 * 60 * 1000)],
])('a ticket that comes back while the viewer is %s takes the place of coins', async (_, wait) => {
  const work = await comeTo('rainy-husband', 30)
  await unlockByWaiting(work.app, work.page, (await work.offer(30)).episode)
  // The ticket is back at 23 hours. One minute less, 1/60 of an hour, still leaves the next
  // episode offered for coins.
  work.controls.clockAheadHours = 23 - 1 / 60
  await work.goTo(31)
  expect((await work.offer(31)).options).toContainEqual({ kind: 'coinPurchase', price: 60 })
  // From here on the service has the ticket, and the page has to notice it without a change of
  // episode: in one row as the app resumes, in the other as two minutes pass.
  work.controls.clockAheadHours = 23
  await wait(work)
  await vi.waitFor(async () =>
    expect((await work.offer(31)).options).toEqual([{ kind: 'waitFree' }]),
  )
})

test('ads open episodes again after midnight in Japan, also where the phone is a little ahead', async () => {
  // 14:59 UTC is 23:59 in Japan, one minute before the tickets for ads are renewed.
  const clock = createTestClock(new Date('2026-06-01T14:59:00Z'))
  const now = () => new Date(clock.now().getTime() - 50)
  const work = await comeTo('moon-inn', 6, null, { clock, now })
  // These three use up the ads of the day, which is why the ninth episode offers 'freeCoins'
  // instead.
  for (const number of [6, 7, 8]) {
    await unlockByAd(work.app, work.page, (await work.offer(number)).episode)
    await work.goTo(number + 1)
  }
  expect((await work.offer(9)).options).toContainEqual({ kind: 'freeCoins' })
  // Two minutes lead to 00:01 in Japan, and the same episode has to offer three ads again without
  // being opened anew.
  await clock.advance(2 * 60 * 1000)
  expect((await work.offer(9)).options).toContainEqual({ kind: 'rewardedAd', remainingCount: 3 })
})

test('a season whose ticket is neither there nor on its way is not asked for it all the time', async () => {
  const work = await comeTo('rainy-husband', 30)
  const { service, clock } = work
  const { fetch } = service
  service.fetch = async (request) => {
    const answer = await fetch(request)
    // Reading the text uses up the body, so a new response is built around the changed text, with
    // the status and headers of the old one.
    const text = await answer.text()
    const ticket = '"ticket":{"availableCounts":0,"recoverySeconds":0'
    return new Response(
      text.replace(/"ticket":{"availableCounts":1,"recoverySeconds":0/g, ticket),
      answer,
    )
  }
  await work.offer(30)
  // Makes the page read the work again, now with no ticket available and zero seconds until the
  // next. A page that took the zero for "due now" would ask again and again.
  await work.page.details.work.refresh(work.app)
  const calls = watchCalls(service)
  await clock.advance(30_000)
  expect(calls).not.toContain('GetWork')
})

test('nobody who opens an episode is told of the subscription meanwhile', async () => {
  let show = () => {}
  // The appeal waits for its pictures until `show` is called, which leaves a gap in which the
  // purchase can start.
  drawPictures(() => new Promise<void>((resolve) => (show = resolve)))
  const { app, page, unlocking, offer, plays } = await comeTo('rainy-husband', 43)
  const { episode } = await offer(43)
  const appeal = appealForPaidOnly(app, unlocking, episode)
  await settle()
  void unlockWithCoins(app, page, episode)
  show()
  await appeal
  expect(overlays(app)).toEqual([])
  await plays(43)
  // An appeal that gave way to the purchase does not count as shown, so it is still due.
  expect(await isAppealDue(app, 'paidOnlyEpisode')).toBe(true)
})

describe('the automatic purchase', () => {
  test('buys what is locked, and leaves the choice to the viewer when it fails', async () => {
    const work = await comeTo('rainy-husband', 43)
    await work.offer(43)
    await setAutoPurchase(work.app, work.seasonId, true)
    // The first automatic purchase fails: one toast, no coins spent, and the offer for episode 44
    // stands so that the viewer can choose.
    work.cut('/v1/episodes/purchased', 'cut')
    await work.goTo(44)
    await work.offer(44)
    expect([await work.coins(), work.app.store.get(toastsAtom).length]).toEqual([400, 1])
    await work.goTo(45)
    await work.plays(45)
    // Only episode 45 was paid for: 400 less 80 is 320.
    expect(await work.coins()).toBe(320)
  })

  test('ends with the coins', async () => {
    const work = await comeTo('rainy-husband', 43, 'coins_120')
    const { episode } = await work.offer(43)
    await setAutoPurchase(work.app, work.seasonId, true)
    await unlockWithCoins(work.app, work.page, episode)
    await work.plays(43)
    await work.goTo(44)
    // Of 120 coins, 60 went for episode 43, and the 60 left are too few for episode 44. The
    // automatic purchase then also switches itself off for the season.
    expect(await work.offer(44)).toMatchObject({ autoPurchase: 'notEnoughCoin' })
    expect(await isAutoPurchaseOn(work.app, work.seasonId)).toBe(false)
  })

  test('spends nothing while the store does not tell whether the viewer subscribes', async () => {
    const work = await comeTo('rainy-husband', 43)
    await work.offer(43)
    await setAutoPurchase(work.app, work.seasonId, true)
    // Forgets that the viewer does not subscribe, and the failure below keeps the app from finding
    // out. The offer has to come without an automatic purchase, as a subscriber might not need to
    // pay.
    work.app.store.set(subscriptionStatusAtom, {})
    work.controls.fail({ at: '/store/customer', answer: 'cut' })
    await work.goTo(44)
    await work.offer(44)
    expect(await work.coins()).toBe(400)
  })

  test('is not the first thing on a page that costs coins', async () => {
    const work = await comeTo('rainy-husband', 1)
    await work.plays(1)
    await setAutoPurchase(work.app, work.seasonId, true)
    await work.goTo(43)
    // Nothing on this page has cost coins before, so the purchase is not armed: the outcome is
    // 'off' although 400 coins would be enough, and the setting is switched off too.
    expect(await work.offer(43)).toMatchObject({ autoPurchase: 'off' })
    expect(await work.coins()).toBe(400)
    expect(await isAutoPurchaseOn(work.app, work.seasonId)).toBe(false)
  })
})

test('what a promotion opens is not offered for money', async () => {
  const work = await comeTo('last-train', 20, null)
  await work.plays(20)
  expect(work.app.store.get(work.unlocking.arrivals.atom)).toEqual([])
})

test('nobody pays or watches an ad for what a promotion opens, however late the phone hears of it', async () => {
  const { service } = createTestApp()
  const { fetch } = service
  let answer = () => {}
  const isAnswered = new Promise<void>((resolve) => (answer = resolve))
  // Keeps back the answer about the promotion until `answer` is called, while other requests pass.
  service.fetch = async (request) => {
    if (request.url.endsWith('/duration')) await isAnswered
    return fetch(request)
  }
  // Nothing waits for answers that are slow.
  service.controls.latencyMs = 1
  const work = await comeTo('last-train', 20, 'coins_370', { service })
  const { app, page, clock, viewer } = work
  await vi.waitFor(() => expect(app.store.get(page.playback.atom).kind).toBe('locked'))
  await clock.advance(2_000)
  const { episode } = await work.offer(20)
  const [pack] = await loadCoinPlans(app)
  // The spies count how often the viewer is asked to pay or to watch an ad; both have to stay at
  // 0.
  const pays = vi.spyOn(viewer, 'paysBy', 'get')
  const watches = vi.spyOn(viewer, 'watchesAds', 'get')
  drawPictures()
  const appeal = appealForPaidOnly(app, work.unlocking, episode)
  await clock.advance(5_000)
  expect(overlays(app)).toEqual([])
  const watched = unlockByAd(app, page, episode)
  await clock.advance(1_000)
  // The three ways wait for the same answer together. A price of 1000 is more than the 400 coins,
  // so topUp can't stop for having enough: only the promotion makes the pack needless.
  const ways = [
    watched,
    unlockWithCoins(app, page, episode),
    topUp(app, page, { ...episode, price: 1_000 }, pack!),
  ]
  await clock.advance(3_000)
  answer()
  await Promise.all([...ways, appeal])
  await work.plays(20)
  const counts = [pays, watches].map(({ mock }) => mock.calls.length)
  expect([await work.coins(), ...counts]).toEqual([400, 0, 0])
})

test('what a promotion does not open, though it runs, can be bought', async () => {
  const { service } = createTestApp()
  const userState = { isWaitFreeTicketAvailable: false, isCommercialFreeTicketAvailable: false }
  const answer = { status: 402, body: { error: 'REQUIRES_PURCHASE', userState } }
  service.controls.fail({ at: '/v2/episodes/last-train-1-e20/playback', answer })
  const { app, page, offer, unlocking } = await comeTo('last-train', 20, 'coins_370', { service })
  const { episode } = await offer(20)
  const { offerAtom } = unlocking
  const sheet = openOverlay(app, { name: 'sheet', render: () => null })
  // As the sheet does.
  app.store.sub(offerAtom, () => app.store.get(offerAtom) ?? sheet.close())
  // Marked while the sheet is open. If the offer went away during the purchase, the sheet would
  // close, the place would no longer be the same, and the result would be undefined instead of
  // 'bought'.
  const isStillThere = markPlace(app)
  expect(await unlockWithCoins(app, page, episode, { isStillThere })).toBe('bought')
})

/** The viewer stands in front of a locked episode, and nobody says whether a promotion opens it. */
async function comeToSilentPromotion(pack: string | null = 'coins_370') {
  const { service } = createTestApp()
  service.controls.fail({ at: '/v1/users/free-promo/*', answer: 'hang' })
  const work = await comeTo('poison-taster', 30, pack, { service })
  await vi.waitFor(() => expect(work.app.store.get(work.page.playback.atom).kind).toBe('locked'))
  // Two seconds are enough for the offer to come without the answer, which hangs for good.
  await work.clock.advance(2_000)
  return { ...work, episode: (await work.offer(30)).episode }
}

test.each<[what: string, unlock: (...args: Parameters<typeof unlockByWaiting>) => unknown]>([
  ['a ticket', unlockByWaiting],
  ['an ad', unlockByAd],
  [
    'coins',
    (app, page, episode) => unlockWithCoins(app, page, episode, { isStillThere: markPlace(app) }),
  ],
])(
  'who leaves before it is known whether a promotion opens the episode spends not %s',
  async (...row) => {
    const { app, page, clock, coins, episode, viewer } = await comeToSilentPromotion()
    const watches = vi.spyOn(viewer, 'watchesAds', 'get')
    // Stands for the sheet from which the viewer taps. Closing it with pop, while the promotion is
    // still unknown, is what counts as leaving.
    openOverlay(app, { name: 'sheet', render: () => null })
    const unlocked = row[1](app, page, episode)
    await settle()
    pop(app)
    await clock.advance(10_000)
    await unlocked
    expect([app.store.get(page.playback.atom).kind, await coins()]).toEqual(['locked', 400])
    expect(watches).not.toHaveBeenCalled()
  },
)

test('coins wait for the answer about a promotion that was asked for anew', async () => {
  const { service } = createTestApp()
  const { fetch } = service
  // One entry for each request about the promotion: calling it with true loses that request, with
  // false lets it through.
  const asked: ((isLost: boolean) => void)[] = []
  service.fetch = async (request) => {
    const isLost =
      request.url.endsWith('/duration') &&
      (await new Promise<boolean>((resolve) => void asked.push(resolve)))
    if (isLost) throw new TypeError('The connection is gone')
    return fetch(request)
  }
  // Nothing waits for answers that are slow.
  service.controls.latencyMs = 1
  const work = await comeTo('last-train', 20, 'coins_370', { service })
  const { app, page, clock } = work
  await vi.waitFor(() => expect(app.store.get(page.playback.atom).kind).toBe('locked'))
  await clock.advance(2_000)
  const { episode } = await work.offer(20)
  const first = opensAnyway(app, page)
  await clock.advance(9_500)
  asked[0]!(true)
  await vi.waitFor(() => expect(asked).toHaveLength(2))
  // Completes ten seconds since opensAnyway was called. It gives up with false then, although the
  // repeated question was sent only half a second before.
  await clock.advance(500)
  expect(await first).toBe(false)
  const bought = unlockWithCoins(app, page, episode)
  // Real time, not the test clock: it gives a purchase that does not wait for the second answer
  // the chance to go wrong before that answer comes.
  await new Promise((resolve) => setTimeout(resolve, 100))
  asked[1]!(false)
  await bought
  await work.plays(20)
  expect(await work.coins()).toBe(400)
})

test('nobody waits twice for promotions that keep silent', async () => {
  const { app, page, clock, episode, plays } = await comeToSilentPromotion(null)
  const [pack] = await loadCoinPlans(app)
  const bought = topUp(app, page, episode, pack!)
  // One advance of ten seconds has to do for the whole of topUp, which meets the silent promotion
  // before selling the pack and again before buying the episode.
  await clock.advance(10_000)
  await bought
  await plays(30)
})

test('no film plays below the sheet of the store, nor for whoever has left the app to pay', async () => {
  const { app, page, plays, turnTo } = await comeTo('rainy-husband', 1)
  let close = () => {}
  // Stays open like the sheet of the store until `close` is called.
  const payment = purchasing.run(app, () => new Promise<void>((resolve) => (close = resolve)))
  await plays(1)
  page.video.play()
  expect(page.video.state().isPlaying).toBe(false)
  // Two reasons now keep the film still, the payment and the app in the background. The end of the
  // payment alone must not start it; it plays once the app has resumed as well.
  turnTo('paused')
  close()
  await payment
  expect(page.video.state().isPlaying).toBe(false)
  turnTo('resumed')
  expect(page.video.state().isPlaying).toBe(true)
})

test('coins bought on sale open the episode in front of the viewer, unless a ticket does', async () => {
  const work = await comeTo('rainy-husband', 43, 'coins_120')
  const { app } = work
  await unlockWithCoins(app, work.page, (await work.offer(43)).episode)
  await work.goTo(44)
  await work.offer(44)
  watchCoinSales(app)
  const buyOnSale = () =>
    coinSaleRequests.add(app, {
      kind: 'coinSale',
      billingItemId: 'coins_sale_400',
      closeTap: false,
    })
  buyOnSale()
  await work.plays(44)
  // After episode 43, 60 coins are left. The sale adds 500 and episode 44 costs 80, which makes
  // 480.
  expect(await work.coins()).toBe(480)

  await work.goTo(30)
  await work.offer(30)
  buyOnSale()
  await vi.waitFor(() => expect(app.store.get(coinSalesAtom)).toBe(2))
  await settle()
  // Episode 30 can be opened by the waiting ticket, so the second sale only adds its 500 coins to
  // the 480 and spends none.
  expect(await work.coins()).toBe(980)
})

test('an episode opens by itself for somebody who has subscribed on another phone', async () => {
  const { app, goTo, plays } = await comeTo('rainy-husband', 5)
  await plays(5)
  // Bought directly in the store while the app still holds the viewer for not subscribed, so the
  // episode can only open if the app asks again.
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  await goTo(44)
  await plays(44)
})
