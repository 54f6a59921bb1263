import { bool, int, list, optional, record, secret, text, type RecordOf } from '../../../record'

export const RequestNewsAdminPushNotificationRequestBody = record(
  'RequestNewsAdminPushNotificationRequestBody',
  {
    newsId: text,
    title: text,
  },
)
export type RequestNewsAdminPushNotificationRequestBody = RecordOf<
  typeof RequestNewsAdminPushNotificationRequestBody
>

export const ResponseNotificationHistoryAdmin = record('ResponseNotificationHistoryAdmin', {
  body: optional(text),
  campaignID: optional(text),
  campaignTitle: optional(text),
  createdAt: optional(text),
  episodeID: optional(text),
  episodeName: optional(text),
  id: optional(text),
  newsID: optional(text),
  newsTitle: optional(text),
  seasonID: optional(text),
  seasonName: optional(text),
  title: optional(text),
})
export type ResponseNotificationHistoryAdmin = RecordOf<typeof ResponseNotificationHistoryAdmin>

export const ResponseNotificationHistoriesAdminGetResponseBody = record(
  'ResponseNotificationHistoriesAdminGetResponseBody',
  {
    count: optional(int),
    notificationHistories: optional(list(ResponseNotificationHistoryAdmin)),
  },
)
export type ResponseNotificationHistoriesAdminGetResponseBody = RecordOf<
  typeof ResponseNotificationHistoriesAdminGetResponseBody
>

export const ResponseUnnotifiedItemAdmin = record('ResponseUnnotifiedItemAdmin', {
  campaignID: optional(text),
  campaignTitle: optional(text),
  episodeID: optional(text),
  episodeName: optional(text),
  newsID: optional(text),
  newsTitle: optional(text),
  seasonID: optional(text),
  seasonName: optional(text),
})
export type ResponseUnnotifiedItemAdmin = RecordOf<typeof ResponseUnnotifiedItemAdmin>

export const ResponseUnnotifiedItemsAdminGetResponseBody = record(
  'ResponseUnnotifiedItemsAdminGetResponseBody',
  {
    unnotifiedItems: optional(list(ResponseUnnotifiedItemAdmin)),
  },
)
export type ResponseUnnotifiedItemsAdminGetResponseBody = RecordOf<
  typeof ResponseUnnotifiedItemsAdminGetResponseBody
>

export const RequestUserNotificationRequestBody = record('RequestUserNotificationRequestBody', {
  id: text,
  notificationType: text,
})
export type RequestUserNotificationRequestBody = RecordOf<typeof RequestUserNotificationRequestBody>

export const ResponseUserNotificationResponseBody = record('ResponseUserNotificationResponseBody', {
  error: optional(text),
  notificationType: optional(text),
  success: optional(bool),
})
export type ResponseUserNotificationResponseBody = RecordOf<
  typeof ResponseUserNotificationResponseBody
>

export const RequestUserNotificationTestRequestBody = record(
  'RequestUserNotificationTestRequestBody',
  {
    body: text,
    dataId: optional(text),
    dataType: optional(text),
    title: text,
    tokens: secret(list(text)),
  },
)
export type RequestUserNotificationTestRequestBody = RecordOf<
  typeof RequestUserNotificationTestRequestBody
>

export const ResponseUserNotificationTestResponseBody = record(
  'ResponseUserNotificationTestResponseBody',
  {
    failureCount: optional(int),
    success: optional(bool),
    successCount: optional(int),
  },
)
export type ResponseUserNotificationTestResponseBody = RecordOf<
  typeof ResponseUserNotificationTestResponseBody
>
