/*
 * Sends the same profile once as a change by an existing viewer and once as a sign-up by a
 * newcomer, and compares both statuses. Only a change is checked against other viewers' names,
 * which is why the last row expects 200 and 409.
 */
import { expect, test } from 'vitest'

import { createTestViewer } from '../../testing/serviceViewer'
import { createService } from '../service'

test.each<[what: string, profile: object, signUp: number, change: number]>([
  ['20 signs of many letters each', { name: '👨‍👩‍👧‍👦'.repeat(20) }, 200, 200],
  ['21 signs', { name: 'x'.repeat(21) }, 400, 400],
  ['a name that nobody can see', { name: '\u200b\u3164' }, 400, 400],
  ['a forbidden word, parted by something unseen', { name: 'ad\u200bmin' }, 400, 400],
  ['an unknown gender', { sex: 9 }, 400, 400],
  ['the name of another, parted by something unseen', { name: 'Ri\u00adn' }, 200, 409],
])('a profile with %s', async (_, profile, signUp, change) => {
  const service = createService()
  // The row's fields come last, so each case spoils one field of an otherwise valid profile.
  const whole = { avatarId: 'fox', name: 'Somebody', sex: 4, ...profile }
  const viewer = await createTestViewer(service)
  await createTestViewer(service)
  expect((await viewer.send('PATCH', '/v1/users', whole)).status).toBe(change)
  const newcomer = await createTestViewer(service, { hasAccount: false })
  expect((await newcomer.send('POST', '/v1/users', whole)).status).toBe(signUp)
})
