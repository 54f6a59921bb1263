/*
 * Checks by count what the entry says and how the dialog looks to three kinds of viewer.
 */
import { expect, test } from 'vitest'

import { dailyBonusDialogLook, dailyBonusEntryOf } from './dailyBonus'

// Six draws left can't be: 5 - 6 makes -1 drawn, and no look is found.
test.each([
  [5, 'ad 0/5', 'daily_bonus_0 enabled'],
  [2, 'ad 3/5', 'daily_bonus_3 enabled'],
  [1, 'playGacha 4/5', 'daily_bonus_4 enabled'],
  [0, 'disable 5/5', 'daily_bonus_5 disabled'],
  [6, 'ad -1/5', undefined],
])('%i draws left: %s', (count, entry, look) => {
  const { status, progress } = dailyBonusEntryOf(count)
  expect(`${status} ${progress}`).toBe(entry)
  const lookOf = (viewer: { isPremium: boolean; isInJapan: boolean }) => {
    const found = dailyBonusDialogLook(count, viewer)
    return found && `${found.picture} ${found.button}`
  }
  expect(lookOf({ isPremium: false, isInJapan: false })).toBe(look)
  expect(lookOf({ isPremium: true, isInJapan: true })).toBe(look)
  // Without draws, this viewer alone gets the picture that leads to the offers.
  expect(lookOf({ isPremium: false, isInJapan: true })).toBe(
    count === 0 ? 'daily_bonus_extra hide' : look,
  )
})
