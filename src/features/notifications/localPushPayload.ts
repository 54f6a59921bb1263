/*
 * Reads the JSON that the app's own notifications carry and counts their scheduling and opening. A
 * payload is read as one of two records, chosen by its key name, and whatever can't be read
 * becomes undefined instead of an error. Logging builds on that reading and leaves out what it
 * can't identify or name.
 */
import type { App } from '../../core/app'
import {
  enumeration,
  key,
  list,
  optional,
  readRecord,
  record,
  text,
  type RecordOf,
} from '../../models/record'
import { snakeCase } from '../../net/eventNames'
import { track } from '../../net/track'
import { reminderKinds, type LocalPushType } from './reminderKinds'

/**
 * Shared by both records, so a field added here is read from every kind of payload.
 */
const fields = {
  payloadKeyName: key(
    'payload_key_name',
    enumeration('LocalPushPayloadKey', [
      ...Object.values(reminderKinds).map(({ payloadKey }) => payloadKey),
      // Older versions have planned such ones.
      'local_push_notification_ad_free',
    ]),
  ),
  notificationUuid: optional(text),
  type: optional(text),
  seasonId: key('season_id', optional(text)),
  action: optional(text),
}

const CommonPayload = record('CommonPayload', fields)

/**
 * Season name and duplicates are required here, so a payload with the wait-free key but without
 * them doesn't fall back to the common record.
 */
const WaitFreePayload = record('WaitFreePayload', {
  ...fields,
  seasonName: key('season_name', text),
  duplicateScheduledSeasonNames: key('duplicate_scheduled_season_names', list(text)),
  scheduledAt: key('scheduled_at', optional(text)),
  workId: key('actaction_param_work_id', optional(text)),
})

/** What a notification of the app's own says about itself. */
export type LocalPushPayload = RecordOf<typeof CommonPayload> | RecordOf<typeof WaitFreePayload>

/** Undefined for the payload of anything else, and for a damaged one. */
export function readLocalPushPayload(payload: string): LocalPushPayload | undefined {
  try {
    // The text 'null' parses without error, but reading a property of null throws; the catch
    // covers that as well as broken JSON.
    const json = JSON.parse(payload)
    const isWaitFree = json.payload_key_name === reminderKinds.waitFreeReset.payloadKey
    return readRecord<LocalPushPayload>(isWaitFree ? WaitFreePayload : CommonPayload, json)
  } catch {
    return undefined
  }
}

/**
 * In snake case, to be comparable with the types in payloads and in `defaultTypes`.
 */
const types = (Object.keys(reminderKinds) as LocalPushType[]).map(snakeCase)

/** What a payload without a type is counted as; the others are not counted. */
const defaultTypes: { readonly [K in LocalPushPayload['payloadKeyName']]?: string } = {
  local_push_notification_wait_free: 'wait_free_reset',
  local_push_notification_ad_free: 'cm_free_reset',
  local_push_notification_free_promo: 'free_promo_reminder',
}

export function logLocalPush(
  app: App,
  event: 'localPushScheduled' | 'localPushOpened',
  payload: string,
): void {
  const read = readLocalPushPayload(payload)
  // Covers an unreadable payload as well as one without an id to count it by.
  if (!read?.notificationUuid) return
  // A wait-free payload without a type is counted as 'wait_free_reset'; a type that it does carry
  // wins over the default.
  const pushNotificationType = read.type ?? defaultTypes[read.payloadKeyName] ?? ''
  // The type in a payload is free text, so only names derived from `reminderKinds` get into the
  // events.
  if (!types.includes(pushNotificationType)) return
  // The work is reported when scheduling only. The `in` check is needed because the common record
  // has no `workId`.
  track.event(app, event, {
    pushNotificationUuid: read.notificationUuid,
    pushNotificationType,
    seasonId: read.seasonId,
    workId: event === 'localPushScheduled' && 'workId' in read ? read.workId : undefined,
  })
}
