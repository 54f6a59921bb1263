import type { App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import {
  nextJapanTimeAt,
  startOfNextJapanDay,
  toJapanTime,
  toJapanTimeText,
} from '../../core/japanTime'
import { isPremiumAtom } from '../../core/subscriber'
import { reminderFacts } from './reminderFacts'
import { reminderKinds } from './reminderKinds'
import { commonReminder, scheduleReminder } from './scheduleReminder'

/** Call it when the viewer has drawn for the daily bonus: today's morning reminder is then needless. */
export async function remindAfterDraw(app: App): Promise<void> {
  const now = app.clock.now()
  const { id } = reminderKinds.dailyBonusRemindMorning
  await Promise.all([
    toJapanTime(now).hour < 14 && app.platform.localNotifications.cancel(id(now)),
    reminderFacts.hasDrawn.write(app, true),
    reminderFacts.lastDrawAt.write(app, now.toISOString()),
  ])
}

/**
 * Call it when an ad has opened an episode. Tonight's reminder is then needless, and at midnight there
 * are new unlocks to tell of.
 */
export async function remindAfterAdUnlock(app: App, seasonId: string): Promise<void> {
  const now = app.clock.now()
  await reminderFacts.lastAdUnlockAt.write(app, toJapanTimeText(now))
  if (!app.store.get(countryIsJapanAtom) || app.store.get(isPremiumAtom)) return
  const reset = commonReminder(app, 'cmFreeReset', startOfNextJapanDay(now))
  await Promise.all([
    scheduleReminder(app, { ...reset, details: { season_id: seasonId }, keepsPending: true }),
    isBeforeEvening(now) &&
      app.platform.localNotifications.cancel(reminderKinds.cmFreeRemind.id(now)),
  ])
}

const isBeforeEvening = (now: Date) => nextJapanTimeAt(now, 20, 30) < startOfNextJapanDay(now)
