/*
 * Plays the move of an account between phones on one test back end: one app links a login, and
 * another takes the account over with it. A new storage stands for a new phone, the same or a
 * copied storage for a restart. The tables break one request at a time and ask that the phone
 * stays usable and that the next attempt completes the move. The remaining tests look at what must
 * not cross from one viewer to the other: tokens, refused logins, reminders and accounts
 * themselves.
 */
import { expect, test, vi } from 'vitest'

import { retryStart, startPhone } from '../../../testing/startPhone'
import { createTestApp } from '../../../testing/testApp'
import { createTestClock } from '../../../testing/testClock'
import { buyCoins, copyOf, createViewer, signUp, watchEpisode } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { HOUR_MS } from '../../core/clock'
import { currentUserAtom } from '../../core/currentUser'
import { accountInheritSelectLocation, accountRegisterLocation } from '../../navigation/routes'
import { push, topPage } from '../../navigation/stack'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { UserRemoteDataSource } from '../../net/sources/user'
import type { SignInProvider } from '../../platform/authentication'
import { memoryStorage } from '../../platform/browser/storage'
import { toastsAtom } from '../../ui/layers/toasts'
import { coinBalance } from '../coins/coinBalance'
import { remindAfterWaiting } from '../notifications/remindAfterWaiting'
import { startReminders } from '../notifications/startReminders'
import { followFreePromos, loadFreePromos } from '../promotions/freePromos'
import { followStore } from '../subscription/syncSubscription'
import { isAutoPurchaseOn, setAutoPurchase } from '../watching/autoPurchaseSetting'
import { readRestartPoint, writeRestartPoint } from '../watching/restartPoints'
import { deleteAccount } from './deleteAccount'
import { linkLogin } from './linkLogin'
import { linkedLoginAtom, reportLogin } from './reportLogin'
import { signUp as signUpByTap } from './signUp'
import { takeOver } from './takeOver'

const shownPage = (app: App) => topPage(app)?.location.text
/**
 * Asks the back end rather than the cached balance, so the number tells which account the app is
 * really signed in to.
 */
const coinsOf = async (app: App) => (await CoinRemoteDataSource.getCoinBalance(app)).totalCoin

const lastToast = (app: App) => JSON.stringify(app.store.get(toastsAtom).at(-1))

/** From the page where the viewer does it. */
function link(app: App, provider: SignInProvider = 'google') {
  // Each call opens a page of its own, because a successful link closes the page whose id it was
  // given.
  void push(app, accountRegisterLocation())
  return linkLogin(app, provider, topPage(app)!.id)
}

function inherit(app: App, provider: SignInProvider = 'google') {
  void push(app, accountInheritSelectLocation())
  // Whether there is an account to give up is read from the store at the moment of the tap.
  const hasAccount = app.store.get(currentUserAtom) !== null
  return takeOver(app, provider, { hasAccount, pageId: topPage(app)!.id })
}

/** A viewer with 400 coins whose account can be found by their login. */
async function linkedViewer() {
  const phone = await createViewer()
  await buyCoins(phone.app)
  // The 400 coins and the position 13 are the marks by which later tests recognise this account on
  // another phone.
  await watchEpisode(phone.app, 'moon-inn-1-e2', 13)
  await link(phone.app)
  return phone
}

// With 'lost' the back end has already acted when the app sees a failure, so the second tap
// repeats something that is done and must still succeed.
test.each([
  ['/identity/google', 'cut'],
  ['/identity/google/link', 'cut'],
  ['/identity/google/link', 'lost'],
  ['/v1/users/providers', 'cut'],
  ['/v1/users/providers', 'lost'],
] as const)(
  'a link that breaks at %s (%s) is no success, and the next tap ends it',
  async (at, answer) => {
    const { app, service, controls } = await createViewer()
    await buyCoins(app)
    controls.fail({ at, answer, times: 1 })
    await link(app)
    expect(lastToast(app)).toContain('Failed to link account')
    await link(app)
    expect(lastToast(app)).toContain('Successfully linked')

    // The toast alone would prove little: a phone with an empty storage has to find the 400 coins
    // through the login.
    const { app: newPhone } = await startPhone({ service })
    await inherit(newPhone)
    expect(await coinsOf(newPhone)).toBe(400)
  },
)

test('a login that could not be reported is found after the next start', async () => {
  const storage = memoryStorage()
  const { app, service, controls } = await createViewer({ storage })
  // Without `times` the failure lasts until `stop` is called, so the report cannot get through
  // before the restart.
  const stop = controls.fail({ at: '/v1/users/providers', answer: 'cut' })
  await link(app)
  stop()
  const restarted = await startPhone({ service, storage })
  // The login was linked before its report failed, so the restarted app still knows it and can
  // report it without another choice by the viewer.
  await reportLogin(restarted.app)
  const { app: newPhone } = await startPhone({ service })
  await inherit(newPhone)
  expect(shownPage(newPhone)).toBe('/workList')
})

/**
 * The places at which a takeover is broken, used for a phone without an account and for one that
 * has its own.
 */
const calls = [
  ['/identity/google', 'cut'],
  ['/v1/users/google.com/*', 'cut'],
  ['/v1/users/account-inheritance/*', 'cut'],
  ['/v1/users/account-inheritance/*', 'lost'],
  ['/identity/google/sign-in', 'cut'],
  ['/identity/google/sign-in', 'lost'],
  ['/identity/token', 'cut'],
  ['/v1/users', 'cut'],
  ['/v1/users/episode-restart-points', 'cut'],
] as const

test.each(calls)(
  'a new phone that is cut off at %s (%s) gets the account in the end',
  async (at, answer) => {
    const { service, controls } = await linkedViewer()
    const storage = memoryStorage()
    const { app } = await startPhone({ service, storage })
    controls.fail({ at, answer, times: 1 })
    await inherit(app)

    // As if the app had been ended there
    const { app: restarted } = await startPhone({ service, storage: copyOf(storage) })
    // Either page is right here, depending on whether the break came before or after the phone had
    // changed over; an error page is not.
    expect(['/welcome', '/workList']).toContain(shownPage(restarted))

    // The same app goes on in the way its page offers: an error page retries the start, the list
    // means that it is done, and anything else needs another tap.
    if (shownPage(app) === '/error') await retryStart(app)
    else if (shownPage(app) !== '/workList') await inherit(app)
    expect(shownPage(app)).toBe('/workList')
    expect(await coinsOf(app)).toBe(400)
    const { app: later } = await startPhone({ service, storage })
    expect(shownPage(later)).toBe('/workList')
    // The position was saved on the old phone, so it shows that the viewing history has come along
    // and not just the coins.
    expect((await readRestartPoint(later, 'moon-inn-1-e2'))?.restartPoint).toBe(13)
  },
)

test.each(calls)(
  'a phone with an account that is cut off at %s (%s) has one that works',
  async (at, answer) => {
    const { service, controls } = await linkedViewer()
    const storage = memoryStorage()
    const { app } = await startPhone({ service, storage })
    await signUp(app)
    // 120 coins against the other account's 400, so the balance tells the two apart.
    await buyCoins(app, 'coins_120')
    // This position and the setting below belong to the account that will be given up; neither may
    // be left on the phone afterwards.
    await writeRestartPoint(app, 'rainy-husband-1-e1', { restartPoint: 9 })
    await setAutoPurchase(app, 'rainy-husband-1', true)
    // Fills the cached balance, so that the check for an empty one further down means something.
    await coinBalance.read(app)
    // Taken before the takeover, this copy keeps the former account's session, with which the end
    // of the test looks for that account.
    const before = copyOf(storage)

    controls.fail({ at, answer, times: 1 })
    await inherit(app)
    const { app: restarted } = await startPhone({ service, storage: copyOf(storage) })
    expect(shownPage(restarted)).toBe('/workList')
    // After the break the phone has either the old account or the new one, and both are in working
    // order.
    expect([120, 400]).toContain(await coinsOf(restarted))

    // The page does not tell whether the takeover is done, since a phone with its own account may
    // show the list either way; the coins do.
    if (shownPage(app) === '/error') await retryStart(app)
    else if ((await coinsOf(app)) !== 400) await inherit(app)
    expect([await coinsOf(app), app.store.get(currentUserAtom)?.name]).toEqual([400, 'Mika'])
    // The balance read earlier was the former account's and must not be shown for the new one.
    expect(app.store.get(coinBalance.atom).data).toBeUndefined()
    const { app: later } = await startPhone({ service, storage })
    expect(await isAutoPurchaseOn(later, 'rainy-husband-1')).toBe(false)
    expect(await readRestartPoint(later, 'rainy-husband-1-e1')).toBeUndefined()
    expect((await readRestartPoint(later, 'moon-inn-1-e2'))?.restartPoint).toBe(13)

    // The account that was given up is gone.
    const { app: former } = await startPhone({ service, storage: before })
    // The old session still exists in the copy, but the back end no longer has a user for it.
    expect(await UserRemoteDataSource.isLoggedIn(former)).toBe(false)
  },
)

test('a token that comes too late for the former viewer leads nobody into their account', async () => {
  const storage = memoryStorage()
  const { app: before, service } = await createViewer({ storage })
  await buyCoins(before)
  // A second app on the storage of the first, so its session is at first that of the viewer with
  // coins.
  const { app } = createTestApp({ service, storage })
  const { fetch } = service
  let letThrough: (() => void) | undefined
  service.fetch = async (request) => {
    // Holds back the first token request only: once `letThrough` is set, later ones pass,
    // otherwise the sign-up below would hang as well.
    if (!letThrough && request.url.endsWith('/identity/token'))
      await new Promise<void>((resolve) => (letThrough = resolve))
    return fetch(request)
  }
  // Asked for while the former viewer is still signed in, and left waiting at the gate.
  const late = app.platform.authentication.idToken()
  await signUp(app)
  letThrough!()
  // The answer arrives after the viewer has changed, so it must yield no token. The balance of 0
  // below shows that the new viewer did not slip into the account with 400 coins.
  expect(await late).toBeNull()
  expect(await coinsOf(app)).toBe(0)
})

test('after a deletion on another phone nobody sees a login that finds nothing', async () => {
  const { app, service } = await createViewer()
  await link(app)
  const { app: other, clock } = await startPhone({ service })
  await inherit(other)
  // Not awaited at once: the deletion waits on the test clock, which has to be moved first.
  const deleting = deleteAccount(other)
  await clock.advance(1000)
  await deleting

  // The account is gone, so the back end refuses the report. `reportLogin` remembers the refused
  // login before it throws again, and `linkedLoginAtom` then hides it.
  await expect(reportLogin(app)).rejects.toThrow()
  expect(app.store.get(linkedLoginAtom)).toBeUndefined()

  // The app's own sign-up, not the test helper: it leaves the old session with its linked login
  // and begins a new anonymous one.
  await signUpByTap(app, { gender: 'noSet' })
  expect(app.store.get(linkedLoginAtom)).toBeUndefined()
  // The same login was refused before; now that it belongs to a living account, the successful
  // report clears that mark.
  await link(app)
  expect(app.store.get(linkedLoginAtom)?.email).toBe('mika@example.com')
})

test('an Apple ID leads to the account too, and what proves it is not kept', async () => {
  const storage = memoryStorage()
  const { app, service } = await createViewer({ storage })
  await buyCoins(app)
  await link(app, 'apple')
  const { user } = JSON.parse(storage.getItem('dorv/authentication/session')!)
  // An exact comparison: a token or nonce kept beside these three fields would make it fail.
  expect(user.logins).toEqual([
    { providerId: 'apple.com', userId: expect.any(String), email: 'mika@example.com' },
  ])

  const { app: newPhone } = await startPhone({ service })
  // The account was linked with Apple alone, so the Google login of the same person leads nowhere.
  await inherit(newPhone)
  expect(lastToast(newPhone)).toContain('Account not connected to any user')
  const { authentication } = newPhone.platform
  // A genuine login in which only the nonce is changed; the sign-in service has to notice that it
  // no longer fits.
  const stolen = { ...(await authentication.pickLogin('apple'))!, nonce: 'guessed' }
  await expect(authentication.signInWith(stolen)).rejects.toThrow()
  await inherit(newPhone, 'apple')
  expect(await coinsOf(newPhone)).toBe(400)
})

test('after it the phone reminds of what the new viewer has', async () => {
  const { app: first, service, controls } = await linkedViewer()
  const joinedAt = Date.now()
  // The first viewer's promotions are loaded now, six hours before the second phone starts, so
  // theirs will end earlier.
  await loadFreePromos(first)
  // The back end and the second phone's clock move ahead by the same six hours; if only one moved,
  // the hours counted below would be wrong.
  controls.clockAheadHours = 6
  const clock = createTestClock(new Date(joinedAt + 6 * HOUR_MS))
  const { app } = await startPhone({ service, clock })
  const { pushMessaging, localNotifications } = app.platform
  // Notifications count as permitted without a question to the viewer, so that reminders can be
  // planned.
  vi.spyOn(pushMessaging, 'permission').mockResolvedValue('authorized')
  vi.spyOn(pushMessaging, 'requestPermission').mockResolvedValue('authorized')
  await signUp(app)
  followStore(app)
  followFreePromos(app)
  await startReminders(app)
  await remindAfterWaiting(app, { workId: 'moon-inn', seasonId: 'moon-inn-1', seasonName: 'A' })
  /** As in ["free_promo 6"], with the hours from now. */
  const pending = async () =>
    (await localNotifications.pending())
      .map(({ payload, at }) => {
        const kind = JSON.parse(payload).payload_key_name.replace('local_push_notification_', '')
        // Rounded to whole hours, since the clock may have moved a little since a reminder was
        // planned.
        return `${kind} ${Math.round((at.getTime() - clock.now().getTime()) / HOUR_MS)}`
      })
      .filter((reminder) => /free_promo|wait_free|reset/.test(reminder))
      .map((reminder) => reminder.replace(/(reset|wait_free) .*/, '$1'))
      .toSorted()
  // Reminders are planned in the background, so the comparison is repeated until it holds. The
  // hours are cut off for all but the promotion.
  const reminders = (hours: number, ...others: string[]) =>
    vi.waitFor(async () =>
      expect(await pending()).toEqual(['daily_bonus_reset', `free_promo ${hours}`, ...others]),
    )
  // The new viewer has the full 12 hours, and a reminder for the season they wait for.
  await reminders(12, 'wait_free')
  await inherit(app)
  // The first viewer's promotion began six hours earlier, so 12 - 6 = 6 hours are left. The
  // reminder for the season has gone with the viewer who waited for it.
  await reminders(6)
})

test('a login belongs to one account, and only who owns it gets in', async () => {
  const { app, service, controls } = await linkedViewer()
  const own = app.store.get(currentUserAtom)!.id
  const other = await startPhone({ service })
  await signUp(other.app)
  // The login picked here already belongs to the first viewer, so linking it a second time is
  // refused.
  await link(other.app)
  expect(lastToast(other.app)).toContain('Other user using the account')

  // Asking for an account opens nothing.
  const body = { deviceId: 'phone', inheritedUserId: own }
  // Both calls name the first viewer's account directly, without the login that proves it, and the
  // balance below stays at 0.
  await UserRemoteDataSource.inheritAccountBeforeRegistration(other.app, { body })
  await UserRemoteDataSource.inheritAccountAfterRegistration(other.app, { body })
  expect(await coinsOf(other.app)).toBe(0)
  // A login that this viewer has not signed in with; the back end does not take the app's word for
  // it.
  const foreign = { providerName: 'google.com', providerSub: 'somebody' }
  await expect(
    UserRemoteDataSource.updateProvider(other.app, { body: foreign }),
  ).rejects.toMatchObject({ kind: 'ClientError' })

  other.viewer.account = 'nobody@example.com'
  await inherit(other.app)
  expect(lastToast(other.app)).toContain('Account not connected to any user')
  const toasts = other.app.store.get(toastsAtom).length
  // Stands for a viewer who leaves the choice of an account without picking one: that is no
  // failure, so the number of toasts stays the same.
  other.viewer.account = null
  await inherit(other.app)
  expect(other.app.store.get(toastsAtom)).toHaveLength(toasts)

  other.viewer.account = 'mika@example.com'
  controls.fail({ at: '/v1/users/account-inheritance/*', answer: { status: 500 }, times: 1 })
  // The back end fails only once, so a second tap that really ran would have succeeded. One more
  // toast and 0 coins show that it was ignored while the first was running.
  await Promise.all([inherit(other.app), inherit(other.app)])
  expect(other.app.store.get(toastsAtom)).toHaveLength(toasts + 1)
  expect(await coinsOf(other.app)).toBe(0)
})
