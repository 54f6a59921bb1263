import { toJapanTime } from '../../core/japanTime'

const always = (id: number) => () => id
const eachDay = (first: number) => (at: Date) => first + toJapanTime(at).day

/**
 * What the app reminds its viewer of. The names, keys and ids stand in notifications that wait on
 * phones already: they can't be changed.
 */
export const reminderKinds = {
  /** "Wait for free" is charged again. */
  waitFreeReset: { payloadKey: 'local_push_notification_wait_free' },
  /** A free promotion ends soon. */
  freePromoReminder: { payloadKey: 'local_push_notification_free_promo' },
  /** The daily bonus can be drawn again. */
  dailyBonusReset: {
    payloadKey: 'local_push_notification_daily_bonus_reset',
    id: always(10_100),
    texts: 'daily_bonus_reset',
    action: 'deeplink',
  },
  /** Episodes can be unlocked by ads again. */
  cmFreeReset: {
    payloadKey: 'local_push_notification_cm_free_reset',
    id: always(10_200),
    texts: 'cm_free_reset',
  },
  /** Nothing was drawn yet today. */
  dailyBonusRemindMorning: {
    payloadKey: 'local_push_notification_daily_bonus_reminder',
    id: eachDay(10_300),
    texts: 'daily_bonus_reminder',
    action: 'deeplink',
  },
  /** No episode was unlocked by an ad yet today. */
  cmFreeRemind: {
    payloadKey: 'local_push_notification_cm_free_reminder',
    id: eachDay(10_400),
    texts: 'cm_free_reminder',
  },
} as const

export type LocalPushType = keyof typeof reminderKinds

/** Those that say the same to everybody. */
export type CommonReminder = Exclude<LocalPushType, 'waitFreeReset' | 'freePromoReminder'>
