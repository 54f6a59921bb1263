/*
 * Plans one notification ahead of a promotion's end, at the first of two marks still to come, or
 * none when both have passed.
 */
import type { App } from '../../core/app'
import { HOUR_MS } from '../../core/clock'
import { textsOf } from '../../i18n/locale'
import { hashRecord } from '../../models/hash'
import { text } from '../../models/record'
import { scheduleReminder } from './scheduleReminder'

/** Tells the viewer once, 12 or 6 hours ahead, that a free promotion ends. */
export async function remindOfPromotion(
  app: App,
  promotion: { readonly id: string; readonly endAt: Date; readonly seasonId?: string },
): Promise<void> {
  const { notification_12h, notification_6h } = textsOf(app.store).free_promo_topic
  const choices = [
    { hours: 12, title: notification_12h },
    { hours: 6, title: notification_6h },
  ].map(({ hours, title }) => ({
    at: new Date(promotion.endAt.getTime() - hours * HOUR_MS),
    title,
  }))
  // The earlier mark stands first and wins while it is ahead: with 20 hours left, the 12-hour one.
  const next = choices.find(({ at }) => at > app.clock.now())
  if (!next) return
  // The id comes from the promotion's, so repeated calls meet the same notification.
  await scheduleReminder(app, {
    ...next,
    type: 'freePromoReminder',
    id: hashRecord(text, promotion.id),
    details: { season_id: promotion.seasonId ?? null },
    keepsPending: true,
  })
}
