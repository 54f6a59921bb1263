/*
 * Checks how the viewer's country is settled when the look-up fails, answers without a country or
 * hangs. Each test scripts the answer of one endpoint, runs the look-up, and then reads the atoms
 * or the stored code. Where the answer hangs, the call is left unawaited and the test clock is
 * moved by hand to the edge of the patience.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { countryIsJapanAtom, storedCountryCode, userLocationAtom } from '../core/country'
import { locateUser } from './locateUser'

const look = '/v1/users/location'

test('the country is found in spite of two failures, and remembered', async () => {
  const { app, service } = createTestApp({ country: 'KR' })
  // lookUp tries three times, so after two cut answers the third still brings KR.
  service.controls.fail({ at: look, answer: 'cut', times: 2 })
  await locateUser(app)
  expect(app.store.get(userLocationAtom)).toEqual({ done: true, countryCode: 'KR' })
  expect(app.store.get(countryIsJapanAtom)).toBe(false)
  expect(await storedCountryCode(app)).toBe('KR')
})

test('without an answer the app goes on as in Japan and stores nothing', async () => {
  const { app, service } = createTestApp({ country: 'KR' })
  service.controls.fail({ at: look, answer: { status: 200, body: { ipInfo: { country: '' } } } })
  await locateUser(app)
  // toEqual passes over undefined keys, so this matches the countryCode: undefined that goOnWith()
  // writes.
  expect(app.store.get(userLocationAtom)).toEqual({ done: true })
  expect(app.store.get(countryIsJapanAtom)).toBe(true)
  expect(await storedCountryCode(app)).toBeUndefined()
})

test('a known country stays when the look-up fails', async () => {
  const { app, service } = createTestApp({ country: 'JP' })
  service.controls.fail({ at: look, answer: 'cut' })
  const preferences = await app.preferences()
  // It differs from the service's JP, so the false below can come only from the stored code.
  await preferences.set('countryCode', 'KR')
  await locateUser(app)
  expect(app.store.get(countryIsJapanAtom)).toBe(false)
})

test('a hanging look-up holds up nobody whose country is known for more than 3 s', async () => {
  const { app, service, clock } = createTestApp({ country: 'JP' })
  service.controls.fail({ at: look, answer: 'hang' })
  const preferences = await app.preferences()
  await preferences.set('countryCode', 'KR')
  void locateUser(app)
  await clock.advance(2900)
  expect(app.store.get(userLocationAtom).done).toBe(false)
  await clock.advance(100)
  expect(app.store.get(userLocationAtom)).toEqual({ done: true, countryCode: 'KR' })
  expect(app.store.get(countryIsJapanAtom)).toBe(false)
})

test('a look-up after a failed start has its own time', async () => {
  const { app, service, clock } = createTestApp({ country: 'KR' })
  service.controls.fail({ at: look, answer: 'hang' })
  void locateUser(app)
  // The first call's 10 s end 1 s into the second call. Its timer then finds another waiting
  // object in the atom and changes nothing. The second call's own time ends at 9 + 10 = 19 s:
  // still waiting at 18.9 s, done 100 ms later.
  await clock.advance(9000)
  void locateUser(app)
  await clock.advance(9900)
  expect(app.store.get(userLocationAtom).done).toBe(false)
  await clock.advance(100)
  expect(app.store.get(userLocationAtom).done).toBe(true)
})
