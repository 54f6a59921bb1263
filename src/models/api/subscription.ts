import { enumeration, record, text, type RecordOf } from '../record'

export const RequestRestoreSubscriptionHistoryCreateRequestEventEnum = enumeration(
  'RequestRestoreSubscriptionHistoryCreateRequestEventEnum',
  ['start', 'end'],
)
export type RequestRestoreSubscriptionHistoryCreateRequestEventEnum = RecordOf<
  typeof RequestRestoreSubscriptionHistoryCreateRequestEventEnum
>

export const RequestRestoreSubscriptionHistoryCreateRequest = record(
  'RequestRestoreSubscriptionHistoryCreateRequest',
  {
    event: RequestRestoreSubscriptionHistoryCreateRequestEventEnum,
    eventAt: text,
  },
)
