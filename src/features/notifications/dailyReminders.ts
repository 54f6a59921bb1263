import { atom } from 'jotai'

import { perApp, type App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { detach } from '../../core/detach'
import { toJapanTimeText } from '../../core/japanTime'
import { queue } from '../../core/queue'
import { cancelAllReminders } from '../../core/reminders'
import { activeSubscriptionAtom, isPremiumAtom } from '../../core/subscriber'
import { viewerAtom } from '../../core/viewer'
import { localeAtom } from '../../i18n/locale'
import { readInstant } from '../../models/instant'
import { planReminders, type ReminderFacts } from './planReminders'
import { reminderFacts } from './reminderFacts'
import { areRemindersAllowed, commonReminder, scheduleReminder } from './scheduleReminder'
import { translateReminders } from './translateReminders'

/** Undefined while nobody knows. */
const isSubscribedAtom = atom((get) => {
  const subscription = get(activeSubscriptionAtom)
  return subscription === undefined ? undefined : subscription !== null
})

/** Whether the viewer's week was planned in this run of the app. */
const isPlannedAtom = viewerAtom(false)

/**
 * Plans the coming week once in each run of the app, as soon as it is known that the viewer doesn't
 * subscribe, and again for another viewer. A subscriber needs no reminders: those that are pending go, now
 * and whenever somebody becomes one.
 */
export const followSubscription = perApp((app) => {
  const inTurn = queue()
  const run = (what: string, work: (app: App) => Promise<void>) =>
    detach(app, what, () => inTurn(() => work(app)))
  const { store } = app
  const follow = () => {
    const isSubscribed = store.get(isSubscribedAtom)
    if (isSubscribed) run('Cancelling all reminders', cancelAllReminders)
    if (isSubscribed !== false || store.get(isPlannedAtom)) return
    store.set(isPlannedAtom, true)
    run('Planning the reminders', (of) => planWeek(of))
  }
  const translate = () => run('Translating the reminders', translateReminders)
  translate()
  follow()
  const stops = [store.sub(isSubscribedAtom, follow), store.sub(localeAtom, translate)]
  return () => stops.forEach((stop) => stop())
})

/** Plans anew what the viewer is reminded of in the week after this moment. */
export async function planWeek(app: App, now = app.clock.now()): Promise<void> {
  const planned = planReminders(now, await readFacts(app))
  await Promise.all(
    planned.map(async ({ type, at, decision }) => {
      if (decision === 'keepExisting') return
      const reminder = commonReminder(app, type, at)
      if (decision === 'cancel') return app.platform.localNotifications.cancel(reminder.id)
      const isReset = type === 'dailyBonusReset'
      const daily = isReset && decision === 'schedule'
      await scheduleReminder(app, { ...reminder, daily, keepsPending: isReset })
    }),
  )
  // Whoever allows notifications later gets the reminders of a first start then.
  const { firstStartDate } = reminderFacts
  if ((await firstStartDate.read(app)) || !(await areRemindersAllowed(app))) return
  await firstStartDate.write(app, toJapanTimeText(now).slice(0, 'yyyy-MM-dd'.length))
}

async function readFacts(app: App): Promise<ReminderFacts> {
  const { store } = app
  const { firstStartDate, hasDrawn, lastDrawAt, lastAdUnlockAt } = reminderFacts
  return {
    isEligible: store.get(countryIsJapanAtom) && !store.get(isPremiumAtom),
    isFirstStart: (await firstStartDate.read(app)) === undefined,
    hasDrawn: (await hasDrawn.read(app)) ?? false,
    lastDrawAt: readInstant(await lastDrawAt.read(app)),
    lastAdUnlockAt: readInstant(await lastAdUnlockAt.read(app)),
  }
}
