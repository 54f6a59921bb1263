/*
 * Runs account deletion against a test service while stores fail, calls are cut or answers get
 * lost. The tests share a pattern: make a viewer with something in each store, break one thing,
 * delete, then look at the shown page and the keys left in storage. Ending the app is played by
 * building another one over the same storage or a copy of it. Time moves by the test clock, so a
 * wait in the code ends only when a test advances it.
 */
import { describe, expect, test, vi } from 'vitest'

import { retryStart, startPhone } from '../../../testing/startPhone'
import { createTestApp, type TestApp } from '../../../testing/testApp'
import { copyOf, createViewer, signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { sleep } from '../../core/clock'
import { accountDeletionLocation, accountRegisterLocation } from '../../navigation/routes'
import { push, topPage } from '../../navigation/stack'
import { UserRemoteDataSource } from '../../net/sources/user'
import { memoryStorage } from '../../platform/browser/storage'
import { agreedTosVersion } from './accountMarks'
import { deleteAccount } from './deleteAccount'
import { linkLogin } from './linkLogin'
import { signUp as signUpByTap } from './signUp'

const shownPage = (app: App) => topPage(app)?.location.text

/**
 * Each try moves the test clock on by 250 ms before it looks, so waits inside the app run out
 * while this polls.
 */
const comesTo = ({ app, clock }: TestApp, page: string) =>
  vi.waitFor(
    async () => {
      await clock.advance(250)
      expect(shownPage(app)).toBe(page)
    },
    { timeout: 10_000 },
  )

/**
 * Puts a secret and a reminder for tomorrow on the phone and opens the deletion page. `kept` reads
 * the storage anew on each call, so it can be compared before and after.
 */
async function viewerWithSecrets() {
  const storage = memoryStorage()
  const phone = await createViewer({ storage })
  const { secureStore, localNotifications } = phone.app.platform
  await secureStore.write('secret', 'text')
  const at = new Date(Date.now() + 86_400_000)
  await localNotifications.schedule({ id: 1, title: 'Come back', payload: '', at })
  void push(phone.app, accountDeletionLocation())
  const kept = () =>
    storage.keys().filter((key) => /preferences|secure|notifications|session/.test(key))
  return { ...phone, storage, kept }
}

/**
 * The two ways to fail differ in time: a rejection ends a step at once, while a promise that never
 * settles is ended only by the patience of `inTime`.
 */
const broken = {
  fails: async () => {
    throw new Error('Broken')
  },
  'keeps silent': () => new Promise<never>(() => {}),
}

describe.each(Object.entries(broken))('a deletion while a service %s', (_, answer) => {
  test.each([
    ['localNotifications', 'pending', 'notifications'],
    ['secureStore', 'clear', 'secure'],
    ['preferences', 'clear', 'preferences'],
    ['authentication', 'signOut', 'session'],
  ] as const)('wipes all but what %s.%s would', async (port, method, left) => {
    const { app, clock, service, storage, kept } = await viewerWithSecrets()
    // Used on the restarted app too, so the next start meets the same broken service.
    const breakIt = ({ platform }: App) => Object.assign(platform[port], { [method]: answer })
    breakIt(app)
    const deleting = deleteAccount(app)
    await vi.waitFor(() => expect(shownPage(app)).toBe('/account-deletion-completed'))
    // `leave` shows the completion page first and then sleeps 500 ms, so this copy holds a phone
    // on which the deletion is confirmed but the wiping has not begun.
    const halfDone = copyOf(storage)
    // Enough for the 500 ms before the wipe and the 3000 ms that one silent step may take.
    await clock.advance(5000)
    await deleting
    // Only the keys of the broken store may be left: one failed step must not stop the others.
    expect(kept().filter((key) => !key.includes(left))).toEqual([])

    // As if the app had been ended there.
    const next = createTestApp({ service, storage: halfDone })
    breakIt(next.app)
    void retryStart(next.app)
    await comesTo(next, '/welcome')
  })
})

test('what a phone could not wipe goes with the next start', async () => {
  const { app, clock, service, storage } = await viewerWithSecrets()
  // Only this app's `clear` is broken; the one started below gets its own platform over the same
  // storage.
  Object.assign(app.platform.preferences, { clear: broken.fails })
  const deleting = deleteAccount(app)
  await clock.advance(1000)
  await deleting
  const { app: restarted } = await startPhone({ service, storage })
  expect(await agreedTosVersion.read(restarted)).toBeUndefined()
})

test('a sign-out that comes late leaves whoever has signed up since', async () => {
  const { app, service, storage } = await viewerWithSecrets()
  void deleteAccount(app)
  await vi.waitFor(() => expect(shownPage(app)).toBe('/account-deletion-completed'))
  const next = createTestApp({ service, storage: copyOf(storage) })
  const { authentication } = next.app.platform
  const { signOut } = authentication
  // 12 seconds is longer than the 3 that `wipePhone` waits, so the start goes on to the welcome
  // page, but within the 30 of `askSignIn`, so the sign-out is still running when the next viewer
  // signs up.
  authentication.signOut = () => sleep(next.clock, 12_000).then(signOut)
  void retryStart(next.app)
  await comesTo(next, '/welcome')
  void signUpByTap(next.app, { gender: 'noSet' })
  await comesTo(next, '/workList')
  // Lets the late sign-out finish before the check that the new viewer is still signed in.
  await next.clock.advance(20_000)
  expect(await UserRemoteDataSource.isLoggedIn(next.app)).toBe(true)
})

test('a sign-in service that knows nobody for a moment costs no account that was not deleted', async () => {
  const { app, service, storage, controls, kept } = await viewerWithSecrets()
  const before = kept()
  // The refusal leaves `isDeletingAccount` set, so the next start has a deletion to look into.
  controls.fail({ at: '/v1/users/me', answer: { status: 400 }, times: 1 })
  await expect(deleteAccount(app)).rejects.toThrow()

  const next = createTestApp({ service, storage })
  const { authentication } = next.app.platform
  // With no user, `finishDeletion` goes by `isAccountDeleted`, which was never written here, so it
  // must wipe nothing.
  const isUnknown = vi.spyOn(authentication, 'currentUser').mockResolvedValue(null)
  await retryStart(next.app)
  // More keys than before are allowed, since the deletion has written its mark.
  expect(kept()).toEqual(expect.arrayContaining(before))
  isUnknown.mockRestore()
  const { app: restarted } = await startPhone({ service, storage })
  expect(shownPage(restarted)).toBe('/workList')
})

test.each([
  ['cut', '/workList'],
  ['lost', '/welcome'],
] as const)(
  'a deletion whose call is %s while the phone loses its connection leads to %s',
  async (answer, page) => {
    const { app, clock, service, storage, controls } = await viewerWithSecrets()
    controls.fail({ at: '/v1/users/me', answer, times: 1 })
    // Without `times` this failure lasts until `reconnect` is called, so the app can't learn
    // whether the account is gone and the deletion rejects.
    const reconnect = controls.fail({ at: '/v1/users/firebaseUserId', answer: 'cut' })
    await expect(deleteAccount(app)).rejects.toMatchObject({ kind: 'NoConnection' })
    expect(shownPage(app)).toBe('/account-deletion')

    // The app is ended, and started without a connection at first.
    const restarted = await startPhone({ service, storage: copyOf(storage) })
    expect(shownPage(restarted.app)).toBe('/error')
    reconnect()
    await retryStart(restarted.app)
    expect(shownPage(restarted.app)).toBe(page)

    // The app goes on.
    await clock.advance(20_000)
    // 20 seconds cover two rounds of `askAgain`, which asks every 10. A 'lost' answer means the
    // account was deleted, so the first app leaves too; after a 'cut' call it still exists, and
    // the page stays.
    const isGone = answer === 'lost'
    expect(shownPage(app)).toBe(isGone ? '/account-deletion-completed' : '/account-deletion')
  },
)

// Unlike above, the question whether the account is deleted gets through, so the lost answer
// counts as success.
test('a deletion of which only the answer is lost is none that failed', async () => {
  const { app, clock, controls } = await viewerWithSecrets()
  controls.fail({ at: '/v1/users/me', answer: 'lost', times: 1 })
  const deleting = deleteAccount(app)
  await vi.waitFor(() => expect(shownPage(app)).toBe('/account-deletion-completed'))
  await clock.advance(1000)
  await deleting
})

// A status of 200 alone proves no deletion: the body is not the back end's, so the call must
// reject and the stores stay as they were.
test('a page of a proxy deletes nothing', async () => {
  const { app, kept, controls } = await viewerWithSecrets()
  const before = kept()
  const answer = { status: 200, body: '<h1>Welcome to our Wi-Fi</h1>' }
  controls.fail({ at: '/v1/users/me', answer, times: 1 })
  await expect(deleteAccount(app)).rejects.toThrow()
  expect(kept()).toEqual(expect.arrayContaining(before))
})

test('a refusal deletes nothing, and a deleted account frees its login', async () => {
  const { app, clock, service, controls } = await viewerWithSecrets()
  // `linkLogin` takes the id of a page, so the register page is opened first and its id read from
  // the top of the stack.
  const link = (phone: App) => {
    void push(phone, accountRegisterLocation())
    return linkLogin(phone, 'google', topPage(phone)!.id)
  }
  await link(app)
  // Fails once, so the second deletion below goes through.
  controls.fail({ at: '/v1/users/me', answer: { status: 401 }, times: 1 })
  await expect(deleteAccount(app)).rejects.toMatchObject({ kind: 'Unauthorized' })
  expect(await UserRemoteDataSource.isLoggedIn(app)).toBe(true)
  const deleting = deleteAccount(app)
  await clock.advance(1000)
  await deleting

  // Another phone on the same service links the same login, which reaches the home only if the
  // deletion has freed it.
  const { app: other } = await startPhone({ service })
  await signUp(other)
  await link(other)
  expect(shownPage(other)).toBe('/workList')
})
