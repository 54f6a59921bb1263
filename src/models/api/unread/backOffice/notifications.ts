/*
 * Declares the schemas for sending push notifications, testing them, and listing what has and
 * hasn't been notified. Requests require their main fields, while every response field is
 * optional.
 */
import { bool, int, list, optional, record, secret, text } from '../../../record'

export const RequestNewsAdminPushNotificationRequestBody = record(
  'RequestNewsAdminPushNotificationRequestBody',
  {
    newsId: text,
    title: text,
  },
)

/**
 * One flat record serves campaigns, episodes, news and seasons. No field states the kind, so a
 * reader must infer it from which id is present.
 */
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

export const ResponseNotificationHistoriesAdminGetResponseBody = record(
  'ResponseNotificationHistoriesAdminGetResponseBody',
  {
    count: optional(int),
    notificationHistories: optional(list(ResponseNotificationHistoryAdmin)),
  },
)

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

export const ResponseUnnotifiedItemsAdminGetResponseBody = record(
  'ResponseUnnotifiedItemsAdminGetResponseBody',
  {
    unnotifiedItems: optional(list(ResponseUnnotifiedItemAdmin)),
  },
)

/**
 * The target is a generic id, so its meaning depends on notificationType, which is free text.
 */
export const RequestUserNotificationRequestBody = record('RequestUserNotificationRequestBody', {
  id: text,
  notificationType: text,
})

export const ResponseUserNotificationResponseBody = record('ResponseUserNotificationResponseBody', {
  error: optional(text),
  notificationType: optional(text),
  success: optional(bool),
})

/**
 * tokens is a required list and the one field wrapped in secret; keep that wrapper when editing.
 * dataId and dataType are optional separately.
 */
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

/**
 * Counts failures and successes separately, so a batch can be partly successful.
 */
export const ResponseUserNotificationTestResponseBody = record(
  'ResponseUserNotificationTestResponseBody',
  {
    failureCount: optional(int),
    success: optional(bool),
    successCount: optional(int),
  },
)
