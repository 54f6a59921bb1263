/*
 * Checks that start-up fetches the account, makes it the current user and passes it to the given
 * steps. Both tests first create an account through a REST call on a test app. They then make
 * tracking services, the users endpoint or a step fail, to tell failures that stop the start from
 * those that are only recorded.
 */
import { expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { userLocationAtom } from '../core/country'
import { currentUserAtom } from '../core/currentUser'
import { RequestUserPostRequestBody } from '../models/api/users'
import { rest } from './rest'
import { startSignedInUser } from './signedInUser'

const createUser = rest({ method: 'POST', path: '/v1/users', body: RequestUserPostRequestBody })

async function signedUp() {
  const made = createTestApp()
  await made.app.platform.authentication.signInAnonymously()
  await createUser(made.app, { body: { avatarId: 'fox', name: 'Rin', sex: 4 } })
  made.app.store.set(userLocationAtom, { done: true })
  return made
}

test('the viewer is known everywhere before the first screen; a service that fails is recorded', async () => {
  const { app } = await signedUp()
  const { analytics, marketing, journal } = app.platform
  vi.spyOn(analytics, 'setUserId').mockRejectedValue(new Error('analytics is down'))
  // This promise never settles, so the test would hang if the start waited for the tracking
  // services.
  vi.spyOn(marketing, 'setUserId').mockReturnValue(new Promise(() => {}))
  const step = vi.fn(async () => {})
  await startSignedInUser(app, [step])
  // Identifying runs detached from the start, so its journal entries are awaited separately.
  await settle()

  const user = app.store.get(currentUserAtom)!
  expect(user).toMatchObject({ name: 'Rin', fcmTokenId: '' })
  expect(step).toHaveBeenCalledWith(app, user)
  expect(journal.entries()).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ port: 'attribution', what: 'setUserId', data: user.id }),
      expect.objectContaining({ port: 'crashReports', what: 'setUserId', data: user.id }),
      expect.objectContaining({
        what: 'record',
        data: expect.objectContaining({ error: new Error('analytics is down') }),
      }),
    ]),
  )
})

test('without the account, or when a step fails, the start fails', async () => {
  const { app, service } = await signedUp()
  const repair = service.controls.fail({ at: '/v1/users', answer: { status: 500 } })
  const step = vi.fn(async () => {
    throw new Error('no store')
  })
  // The fetch comes before everything else: when it is refused with 500, no user is stored and no
  // step runs.
  await expect(startSignedInUser(app, [step])).rejects.toMatchObject({ kind: 'ServerError' })
  expect(step).not.toHaveBeenCalled()
  expect(app.store.get(currentUserAtom)).toBeNull()
  // With the endpoint working again, the second start gets as far as the failing step.
  repair()
  await expect(startSignedInUser(app, [step])).rejects.toThrow('no store')
})
