/*
 * Declares the viewer's own account, with its notification settings and newest viewed items, and
 * the avatars.
 */
import { bool, initially, int, optional, record, secret, text, type RecordOf } from './record'

/**
 * fcmTokenId is an empty text in a new record. Once filled, it shows as "*****" in text forms;
 * while empty, it shows as it is.
 */
export const UserModel = record('UserModel', {
  avatarId: text,
  avatarUrl: text,
  deviceId: text,
  fcmTokenId: secret(initially('', text)),
  firebaseUserId: text,
  id: text,
  isBanned: bool,
  isNewsNotificationOn: bool,
  name: text,
  sex: int,
  isCampaignAndNewSeasonNotificationOn: bool,
  hasNewsBadge: bool,
  hasNotificationBadge: bool,
  invitationCode: text,
  birthday: optional(text),
  isCommentReplyNotificationOn: optional(bool),
  viewedNewestCampaignId: optional(text),
  viewedNewestNewsId: optional(text),
  viewedNewestSeasonId: optional(text),
})
export type UserModel = RecordOf<typeof UserModel>

export const Avatar = record('Avatar', { id: text, imageUrl: text })
export type Avatar = RecordOf<typeof Avatar>
