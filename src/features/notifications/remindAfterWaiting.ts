import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import { WAIT_TICKET_PERIOD } from '../watching/freeAccess'
import { readLocalPushPayload } from './localPushPayload'
import { areRemindersAllowed, scheduleReminder, type Words } from './scheduleReminder'

interface Season {
  readonly workId: string
  readonly seasonId: string
  readonly seasonName: string
}

/**
 * Call it when a season's waiting ticket has opened an episode. The viewer is told when there is a new
 * one: of several seasons at a time in one notification.
 */
export async function remindAfterWaiting(app: App, season: Season): Promise<void> {
  if (!(await areRemindersAllowed(app))) return
  const at = waitFreeReminderTime(app.clock.now())
  const scheduledAt = localTimeText(at)
  const others = await takePending(app, scheduledAt)
  await scheduleReminder(app, {
    type: 'waitFreeReset',
    id: Math.floor(Math.random() * (2 ** 31 - 1)),
    at,
    ...waitingWords(app, others, season.seasonName),
    details: {
      season_id: season.seasonId,
      season_name: season.seasonName,
      duplicate_scheduled_season_names: others,
      scheduled_at: scheduledAt,
      action: 'work_detail',
      // Spelt so in the notifications that wait on phones.
      actaction_param_work_id: season.workId,
    },
  })
}

export function waitingWords({ store }: App, others: readonly string[], last: string): Words {
  const texts = textsOf(store)
  const [title] = others
  return {
    title: texts.notification_title_wait_free,
    body:
      title === undefined
        ? texts.notification_description_wait_free({ title: last })
        : texts.notification_description_wait_free_multiple_seasons({
            title,
            workCount: others.length + 1,
          }),
  }
}

/** Cancels what is planned for the same time, and gives the names of its seasons. */
async function takePending({ platform }: App, scheduledAt: string): Promise<readonly string[]> {
  const { localNotifications } = platform
  const names: string[] = []
  for (const { id, payload } of await localNotifications.pending()) {
    const read = readLocalPushPayload(payload)
    if (!read || !('seasonName' in read) || read.scheduledAt !== scheduledAt) continue
    names.push(...read.duplicateScheduledSeasonNames, read.seasonName)
    await localNotifications.cancel(id)
  }
  return names
}

/** A full hour of the phone's own zone when the new ticket is there, and not at night. */
export function waitFreeReminderTime(now: Date): Date {
  const at = new Date(now.getTime() + WAIT_TICKET_PERIOD * 1000)
  at.setMilliseconds(0)
  if (at.getMinutes() > 0 || at.getSeconds() > 0) at.setHours(at.getHours() + 1, 0, 0)
  if (at.getHours() < 7) at.setHours(7)
  return at
}

/** Such as "2026-06-02 10:00:00.000+0900". */
export function localTimeText(at: Date): string {
  const offset = -at.getTimezoneOffset()
  const text = new Date(at.getTime() + offset * 60_000).toISOString().replace('T', ' ')
  if (offset === 0) return text
  const minutes = Math.abs(offset)
  const digits = [Math.floor(minutes / 60), minutes % 60].map((part) => `${part}`.padStart(2, '0'))
  return text.replace('Z', `${offset < 0 ? '-' : '+'}${digits.join('')}`)
}
