import { expect, test, vi } from 'vitest'

import { retryStart, startPhone } from '../../../testing/startPhone'
import { copyOf, createViewer, signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { accountDeletionLocation, accountRegisterLocation } from '../../navigation/routes'
import { push, topPage } from '../../navigation/stack'
import { UserRemoteDataSource } from '../../net/sources/user'
import { memoryStorage } from '../../platform/browser/storage'
import { deleteAccount } from './deleteAccount'
import { linkLogin } from './linkLogin'

const shownPage = (app: App) => topPage(app)?.location.text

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

const failing = async () => {
  throw new Error('Broken')
}

test.each([
  ['nothing', {}],
  ['the sign-out', { authentication: { signOut: failing } }],
  ['the secure store', { secureStore: { clear: failing } }],
  ['the reminders', { localNotifications: { pending: failing } }],
])('once the account is deleted, the phone is wiped though %s fails', async (_, broken) => {
  const { app, clock, kept } = await viewerWithSecrets()
  for (const [port, methods] of Object.entries(broken))
    Object.assign(app.platform[port as 'authentication'], methods)
  const deleting = deleteAccount(app)
  await clock.advance(1000)
  await deleting
  expect(shownPage(app)).toBe('/account-deletion-completed')
  expect(kept()).toHaveLength(Object.keys(broken).length)
  expect(kept().join()).not.toContain('preferences')
})

test.each([
  ['cut', '/workList'],
  ['lost', '/welcome'],
] as const)(
  'a deletion whose call is %s while the phone loses its connection leads to %s',
  async (answer, page) => {
    const { app, clock, service, storage, controls } = await viewerWithSecrets()
    controls.fail({ at: '/v1/users/me', answer, times: 1 })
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
    const isGone = answer === 'lost'
    expect(shownPage(app)).toBe(isGone ? '/account-deletion-completed' : '/account-deletion')
  },
)

test('a deletion of which only the answer is lost is none that failed', async () => {
  const { app, clock, controls } = await viewerWithSecrets()
  controls.fail({ at: '/v1/users/me', answer: 'lost', times: 1 })
  const deleting = deleteAccount(app)
  await vi.waitFor(() => expect(shownPage(app)).toBe('/account-deletion-completed'))
  await clock.advance(1000)
  await deleting
})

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
  const link = (phone: App) => {
    void push(phone, accountRegisterLocation())
    return linkLogin(phone, 'google', topPage(phone)!.id)
  }
  await link(app)
  controls.fail({ at: '/v1/users/me', answer: { status: 401 }, times: 1 })
  await expect(deleteAccount(app)).rejects.toMatchObject({ kind: 'Unauthorized' })
  expect(await UserRemoteDataSource.isLoggedIn(app)).toBe(true)
  const deleting = deleteAccount(app)
  await clock.advance(1000)
  await deleting

  const { app: other } = await startPhone({ service })
  await signUp(other)
  await link(other)
  expect(shownPage(other)).toBe('/workList')
})
