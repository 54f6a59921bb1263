/*
 * Checks when signing in asks the browser for lasting storage, with a stubbed `navigator` and the
 * platform of a test app.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'

afterEach(() => vi.unstubAllGlobals())

test('the browser is asked once for each guest to keep the account, and holds up nobody', async () => {
  const persist = vi.fn()
  vi.stubGlobal('navigator', { storage: { persist } })
  const { authentication } = createTestApp().app.platform
  // This answer never comes, as with a viewer who ignores the question; signing in must not wait
  // for it.
  persist.mockReturnValueOnce(new Promise(() => {}))
  await authentication.signInAnonymously()
  expect(persist).toHaveBeenCalledOnce()
  const login = await authentication.pickLogin('google')
  await authentication.link(login!)
  expect(await authentication.idToken()).not.toBeNull()
  await authentication.signOut()
  await authentication.signInWith(login!)
  expect(persist).toHaveBeenCalledOnce()

  // A refusal must not make signing in fail.
  persist.mockRejectedValueOnce(new TypeError('Not in a private window'))
  await authentication.signInAnonymously()
  expect(persist).toHaveBeenCalledTimes(2)
})
