/*
 * Plans local notifications on the phone and writes the payload that each one carries.
 * scheduleReminder puts every request into the app's queue, and schedule then checks the
 * permission, looks for a pending notification with the same id, and plans or replaces it.
 * commonReminder prepares such a request from the reminderKinds table for the kinds with shared
 * texts.
 */
import { perApp, type App } from '../../core/app'
import { queue } from '../../core/queue'
import { textsOf } from '../../i18n/locale'
import { snakeCase } from '../../net/eventNames'
import type { LocalNotification } from '../../platform/localNotifications'
import { logLocalPush } from './localPushPayload'
import { reminderKinds, type CommonReminder, type LocalPushType } from './reminderKinds'

export interface Reminder extends Omit<LocalNotification, 'payload'> {
  readonly type: LocalPushType
  /** What its payload holds beside its kind. */
  readonly details?: Readonly<Record<string, unknown>>
  /** One that is pending under the id stays as it is. */
  readonly keepsPending?: boolean
}

export type Words = Pick<LocalNotification, 'title' | 'body'>

type CommonTexts = (typeof reminderKinds)[CommonReminder]['texts']

export function commonWords({ store }: App, name: CommonTexts): Words {
  const texts = textsOf(store).notification
  // The name "x" leads to the texts "x_title" and "x_body", so both must exist for each shared
  // name.
  return { title: texts[`${name}_title`], body: texts[`${name}_body`] }
}

export function commonReminder(
  app: App,
  type: CommonReminder,
  at: Date,
): Pick<Reminder, 'type' | 'id' | 'at' | 'title' | 'body' | 'details'> {
  const kind = reminderKinds[type]
  return {
    type,
    at,
    id: kind.id(at),
    ...commonWords(app, kind.texts),
    details: 'action' in kind ? { action: kind.action } : {},
  }
}

export async function areRemindersAllowed({ platform }: App): Promise<boolean> {
  return ['authorized', 'provisional'].includes(await platform.pushMessaging.permission())
}

/** One after the other: two that are planned at once under one id count as one. */
const inTurn = perApp(() => queue())

/** Does nothing when the viewer has not allowed notifications. */
export function scheduleReminder(app: App, reminder: Reminder): Promise<void> {
  return inTurn(app)(() => schedule(app, reminder))
}

async function schedule(app: App, reminder: Reminder) {
  if (!(await areRemindersAllowed(app))) return
  const { type, details, keepsPending, ...notification } = reminder
  const { localNotifications } = app.platform
  // Reading the list and planning must not be mixed with another call: two calls that both found
  // nothing pending would each log the same id as newly planned.
  const pending = (await localNotifications.pending()).find(({ id }) => id === notification.id)
  if (pending && keepsPending) return
  // A notification that is planned again keeps its old payload, and with it its notificationUuid,
  // so new details don't reach it. In a fresh payload the details come last and would replace a
  // field of the same name.
  const payload =
    pending?.payload ??
    JSON.stringify({
      payload_key_name: reminderKinds[type].payloadKey,
      notificationUuid: crypto.randomUUID(),
      type: snakeCase(type),
      ...details,
    })
  await localNotifications.schedule({ ...notification, payload })
  if (!pending) logLocalPush(app, 'localPushScheduled', payload)
}
