import { atom } from 'jotai'

import {
  bool,
  initially,
  int,
  optional,
  record,
  secret,
  text,
  type RecordOf,
} from '../models/record'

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

/** The viewer's account; null until the back end has told it. */
export const currentUserAtom = atom<UserModel | null>(null)
