import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { createTestClock } from '../../../testing/testClock'
import { HOUR_MS } from '../../core/clock'
import type { PremiumAppealDialogType } from '../../navigation/routes'
import { isAppealDue, recordAppeal } from './appealHistory'
import { setSubscription } from './syncSubscription'

const noon = new Date(2026, 5, 1, 12)

async function createStranger(now = noon) {
  const phone = createTestApp({ clock: createTestClock(now) })
  setSubscription(phone.app, null)
  return phone
}

test.each<[type: PremiumAppealDialogType, shownAfter: number[], hours: number, isDue: boolean]>([
  ['paidOnlyEpisode', [], 0, true],
  ['paidOnlyEpisode', [0], 11, false],
  ['paidOnlyEpisode', [0], 13, true],
  ['seasonCompleted', [0, 24, 48], 72, true],
  ['cmFreeExhausted', [0, 48], 72, false],
  ['cmFreeExhausted', [0, 48], 7 * 24 - 1, false],
  ['cmFreeExhausted', [0, 48], 7 * 24, true],
  ['cmFreeExhausted', [0, 48, 7 * 24], 8 * 24, false],
])('%s, shown after %j hours, is due after %i: %s', async (type, shownAfter, hours, isDue) => {
  const { app, clock } = await createStranger()
  let passed = 0
  for (const at of shownAfter) {
    await clock.advance((at - passed) * HOUR_MS)
    passed = at
    await recordAppeal(app, type)
  }
  await clock.advance((hours - passed) * HOUR_MS)
  expect(await isAppealDue(app, type)).toBe(isDue)
})

test.each([
  ['{}', true],
  ['[', true],
  [JSON.stringify([noon, 7]), true],
  [JSON.stringify(['yesterday', noon]), false],
])('with the history %s an appeal is due: %s', async (stored, isDue) => {
  const { app } = await createStranger()
  const preferences = await app.preferences()
  await preferences.set('premium_appeal_dialog_shown_at_season_completed', stored)
  expect(await isAppealDue(app, 'seasonCompleted')).toBe(isDue)
})

test('a subscriber is not invited, nor anybody while it is not known who is one', async () => {
  const { app } = createTestApp()
  expect(await isAppealDue(app, 'seasonCompleted')).toBe(false)
  setSubscription(app, {})
  expect(await isAppealDue(app, 'seasonCompleted')).toBe(false)
})
