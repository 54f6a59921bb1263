/*
 * Turns the payload of a tapped notification into a destination and goes there. The payload is
 * tried as a back end message first and as one of the app's own reminders second. Links are handed
 * to `handleLink`, other destinations to `openFromOutside`, and without a route nothing more is
 * opened.
 */
import type { App } from '../../core/app'
import { decodeJson } from '../../core/decodeJson'
import { usableId, type DeepLinkDestination } from '../../navigation/deepLinkDestination'
import { handleLink, openFromOutside } from '../../navigation/links'
import { logLocalPush, readLocalPushPayload } from './localPushPayload'

/** Opens what a tapped notification speaks of, as soon as the hub is there. */
export async function openNotification(app: App, payload: string): Promise<void> {
  // Logged before routing, so that a tap without a destination can be counted too.
  logLocalPush(app, 'localPushOpened', payload)
  const route = routeOfNotification(payload)
  if (route?.kind === 'link') await handleLink(app, route.link)
  else if (route) openFromOutside(app, route)
}

type NotificationRoute = DeepLinkDestination | { readonly kind: 'link'; readonly link: string }

/** Undefined for a notification that only opens the app. */
export function routeOfNotification(payload: string): NotificationRoute | undefined {
  // A reminder gets past the first reader because its record keeps the work under another key than
  // `work_id`.
  return routeOfPush(payload) ?? routeOfReminder(payload)
}

/** Of a message that the back end has sent. */
function routeOfPush(payload: string): NotificationRoute | undefined {
  // `Object` turns null and undefined into an empty object, which can be destructured without
  // throwing.
  const { news_type, app_link, work_id }: Record<string, unknown> = Object(decodeJson(payload))
  if (news_type === 'new_episode_push_news' && typeof app_link === 'string')
    return { kind: 'link', link: app_link }
  // A message with a `news_type` never falls back to its work, not even a new episode whose link
  // is missing.
  return news_type === undefined ? workDetail(work_id) : undefined
}

function routeOfReminder(payload: string): NotificationRoute | undefined {
  const reminder = readLocalPushPayload(payload)
  switch (reminder?.payloadKeyName) {
    case 'local_push_notification_wait_free':
      // Both checks are needed: the action says that the tap leads to a work, and `workId` exists
      // on the wait-free record only.
      return reminder.action === 'work_detail' && 'workId' in reminder
        ? workDetail(reminder.workId)
        : undefined
    case 'local_push_notification_cm_free_reset':
    case 'local_push_notification_cm_free_reminder':
      // Unlike its neighbours, this doesn't look at the action.
      return { kind: 'workList' }
    case 'local_push_notification_daily_bonus_reset':
    case 'local_push_notification_daily_bonus_reminder':
      return reminder.action === 'deeplink'
        ? { kind: 'dailyBonus', fromLiveActivity: false }
        : undefined
    default:
      return undefined
  }
}

function workDetail(id: unknown): NotificationRoute | undefined {
  // An id must be text: '12' is passed to `usableId`, while the number 12 gives no route.
  const workId = typeof id === 'string' ? usableId(id) : undefined
  return workId === undefined ? undefined : { kind: 'workDetail', workId }
}
