/*
 * Signs viewers up while the connection breaks, the app is ended or several windows act at once,
 * and asks that one account comes out of it. `behindCuts` wraps a test service so that chosen
 * requests or answers are lost, and notes the accounts that were really created. Apps that share a
 * service see the same back end; those that also share a storage stand for restarts or windows of
 * one device.
 */
import { expect, test } from 'vitest'

import { createTestApp, type TestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { buyCoins } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { appEventsAtom } from '../../core/appEvents'
import { currentUserAtom } from '../../core/currentUser'
import { chooseStartPage, startPageAtom } from '../../navigation/startPage'
import { CoinRemoteDataSource } from '../../net/sources/coin'
import { UserRemoteDataSource } from '../../net/sources/user'
import { memoryStorage } from '../../platform/browser/storage'
import { toastsAtom } from '../../ui/layers/toasts'
import { signUp } from './signUp'

/**
 * A cut 'request' never reaches the service, while a cut 'answer' is lost after the service has
 * done its work.
 */
type Cut = `${'request' | 'answer'} ${'GET' | 'HEAD' | 'POST'} /${string}`

/** A back end behind a connection that is cut at these places, once each and in this order. */
function behindCuts(...cuts: Cut[]) {
  const { service } = createTestApp({ country: 'KR' })
  const accounts = new Set<string>()
  const meets = (part: 'request' | 'answer', { method, url }: Request) => {
    // Only the first remaining cut is compared, so a later one waits until those before it have
    // happened. With no cuts left nothing matches.
    if (cuts[0] !== `${part} ${method} ${new URL(url).pathname}`) return
    cuts.shift()
    throw new TypeError('The connection was cut')
  }
  const cutOff: TestApp['service'] = {
    ...service,
    async fetch(request) {
      meets('request', request)
      const answer = await service.fetch(request)
      // Noted before the answer can be cut, so an account counts even if the app never hears of
      // it. The clone leaves the body of the original answer unread for the app.
      if (answer.ok && request.method === 'POST' && request.url.endsWith('/v1/users'))
        accounts.add((await answer.clone().json()).id)
      meets('answer', request)
      return answer
    },
  }
  return { service: cutOff, accounts }
}

const profile = { gender: 'female', birthday: { year: 1994, month: 2, day: 14 } } as const

/**
 * Counts the journal entries that contain the text anywhere, which shows whether an event was told
 * twice.
 */
const toldOf = (app: App, what: string) =>
  app.platform.journal.entries().filter((entry) => JSON.stringify(entry).includes(what)).length

// Vitest spreads each row into arguments, hence the extra array around every list of cuts.
test.each<Cut[][]>([
  [['request POST /identity/anonymous']],
  [['answer POST /identity/anonymous']],
  [['answer POST /identity/token']],
  [['request GET /api/v1/avatars']],
  [['request POST /api/v1/users']],
  [['answer POST /api/v1/users']],
  [['answer POST /api/v1/users', 'request HEAD /api/v1/users/firebaseUserId']],
  [['answer POST /api/v1/users', 'answer GET /api/v1/users']],
])('cut off at %j, the viewer is told, tries again and has one account', async (cuts) => {
  const { service, accounts } = behindCuts(...cuts)
  const { app } = createTestApp({ service })
  // One failing attempt for each cut. `behindCuts` shifts its own copy of the list, so this one
  // keeps its length.
  for (const [tries] of cuts.entries()) {
    await signUp(app, profile)
    // Each failed attempt adds one toast and leaves the home closed.
    expect(app.store.get(toastsAtom)).toHaveLength(tries + 1)
    expect(app.store.get(startPageAtom).data).toBeUndefined()
  }

  await signUp(app, profile)
  await settle()
  const user = app.store.get(currentUserAtom)
  // Compares every id ever created with the one in use: a second account left behind by an earlier
  // attempt would show up here.
  expect([...accounts]).toEqual([user?.id])
  expect(user).toMatchObject({ sex: 2, name: expect.stringMatching(/^[a-zA-Z]{8}$/) })
  expect(app.store.get(startPageAtom).data).toBe('home')
  expect(app.store.get(appEventsAtom)).toEqual(['accountCreated'])
  expect([toldOf(app, 'sign_up'), toldOf(app, 'REGISTRATION')]).toEqual([1, 1])
})

test('an app that is ended before it hears of the account starts at the home, or finds it later', async () => {
  const { service, accounts } = behindCuts('answer POST /api/v1/users')
  const storage = memoryStorage()
  // This app is dropped after its failure; what it leaves behind is the session and the agreed
  // terms in the storage.
  await signUp(createTestApp({ service, storage }).app, profile)

  const { app } = createTestApp({ service, storage })
  const signedUp = await UserRemoteDataSource.isLoggedIn(app)
  const agreedTosVersionCode = (await app.preferences()).number('agreedTosVersionCode')
  // It takes both: the account that the back end has, and the terms version stored before the
  // account was requested.
  expect(chooseStartPage({ signedUp, agreedTosVersionCode })).toBe('home')

  // The check may have come before the account was there.
  await signUp(app, profile)
  expect([...accounts]).toEqual([app.store.get(currentUserAtom)?.id])
})

test('a tap in a window that still welcomes the viewer finds the account of the other window', async () => {
  const storage = memoryStorage()
  const { app, service } = createTestApp({ storage })
  const { app: other } = createTestApp({ service, storage })
  await signUp(other, profile)
  await buyCoins(other)
  // This app started before the account existed and still knows no user; it finds the account
  // because both windows share one stored session.
  await signUp(app, profile)
  expect(app.store.get(currentUserAtom)?.id).toBe(other.store.get(currentUserAtom)?.id)
  expect((await CoinRemoteDataSource.getCoinBalance(app)).totalCoin).toBe(400)
})

test('two quick taps create one account, also in two windows', async () => {
  // Nothing is cut here; the wrapper only serves to count the accounts.
  const { service, accounts } = behindCuts()
  const storage = memoryStorage()
  const { app } = createTestApp({ service, storage })
  const { app: other } = createTestApp({ service, storage })
  // The first two taps meet in one app, the third comes from another app on the same storage.
  await Promise.all([signUp(app, profile), signUp(app, profile), signUp(other, profile)])
  expect(accounts.size).toBe(1)
  expect(app.store.get(appEventsAtom)).toEqual(['accountCreated'])
})

test('without a single avatar, or a sign-in service that works, sign-up fails as usual', async () => {
  const { app, service } = createTestApp()
  service.controls.fail({ at: '/identity/anonymous', answer: { status: 500 }, times: 1 })
  await signUp(app, profile)
  await settle()
  // The call succeeds but brings an empty list, so the failure arises in the app, when
  // `openAccount` needs the id of an avatar.
  const avatars = { status: 200, body: { avatars: [] } }
  service.controls.fail({ at: '/v1/avatars', answer: avatars, times: 1 })
  await signUp(app, profile)
  expect(app.store.get(toastsAtom)).toHaveLength(2)
  await signUp(app, profile)
  expect(app.store.get(startPageAtom).data).toBe('home')
})
