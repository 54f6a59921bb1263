/*
 * Rewrites the pending local notifications in the present language. translateReminders has wordsOf
 * work out the words from each payload, and plans a notification again when its title or body
 * differs from them.
 */
import type { App } from '../../core/app'
import { textsOf } from '../../i18n/locale'
import type { LocalNotification } from '../../platform/localNotifications'
import { readLocalPushPayload } from './localPushPayload'
import { waitingWords } from './remindAfterWaiting'
import { reminderKinds } from './reminderKinds'
import { commonWords, type Words } from './scheduleReminder'

/** What was planned in another language says the same in the present one. */
export async function translateReminders(app: App): Promise<void> {
  const { localNotifications } = app.platform
  for (const pending of await localNotifications.pending()) {
    const words = wordsOf(app, pending)
    if (words && (words.title !== pending.title || words.body !== pending.body))
      await localNotifications.schedule({ ...pending, ...words })
  }
}

function wordsOf(app: App, { payload, title }: LocalNotification): Words | undefined {
  const read = readLocalPushPayload(payload)
  if (!read) return undefined
  if ('seasonName' in read)
    return waitingWords(app, read.duplicateScheduledSeasonNames, read.seasonName)
  // The payload doesn't tell the 12-hour reminder from the 6-hour one, so the old title decides:
  // one that contains "12" becomes notification_12h, any other notification_6h. The 12-hour text
  // therefore needs these digits in each language.
  if (read.payloadKeyName === reminderKinds.freePromoReminder.payloadKey) {
    const { notification_12h, notification_6h } = textsOf(app.store).free_promo_topic
    // Only its own words say how early it comes.
    return { title: title.includes('12') ? notification_12h : notification_6h }
  }
  const kind = Object.values(reminderKinds).find(
    ({ payloadKey }) => payloadKey === read.payloadKeyName,
  )
  // An unknown payload key, or a kind without shared texts, gives undefined, and the caller leaves
  // that notification alone.
  return kind && 'texts' in kind ? commonWords(app, kind.texts) : undefined
}
