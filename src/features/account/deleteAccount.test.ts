import { expect, test } from 'vitest'

import { startPhone } from '../../../testing/startPhone'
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
    Array.from({ length: storage.length }, (_, index) => storage.key(index)!).filter((key) =>
      /preferences|secure|notifications|session/.test(key),
    )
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
  'a deletion whose call is %s can be repeated, and a restart leads to %s',
  async (answer, page) => {
    const { app, clock, service, storage, controls } = await viewerWithSecrets()
    controls.fail({ at: '/v1/users/me', answer, times: 1 })
    await expect(deleteAccount(app)).rejects.toMatchObject({ kind: 'NoConnection' })
    expect(shownPage(app)).toBe('/account-deletion')

    const { app: restarted } = await startPhone({ service, storage: copyOf(storage) })
    expect(shownPage(restarted)).toBe(page)

    const deleting = deleteAccount(app)
    await clock.advance(1000)
    await deleting
    expect(shownPage(app)).toBe('/account-deletion-completed')
  },
)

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
