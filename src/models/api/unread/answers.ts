import {
  bool,
  enumeration,
  instant,
  int,
  key,
  optional,
  record,
  secret,
  text,
  type RecordOf,
} from '../../record'
import { ResponseEpisodeV2PlaybackUserState } from '../episodes'

export const ResponseEpisodeV2MasterResponse = record('ResponseEpisodeV2MasterResponse', {
  digestVideoUrl: text,
  id: text,
  isFree: bool,
  isPortrait: bool,
  isPortraitVideo: bool,
  loadingImageUrl: text,
  name: text,
  number: int,
  price: int,
  releaseAt: instant,
  seasonId: text,
  seasonName: text,
  thumbnailUrl: text,
  videoLength: int,
  videoUrl: text,
  workId: text,
  workName: text,
  workProvider: text,
})
export type ResponseEpisodeV2MasterResponse = RecordOf<typeof ResponseEpisodeV2MasterResponse>

export const ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum = enumeration(
  'ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum',
  ['REQUIRES_PURCHASE'],
)
export type ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum = RecordOf<
  typeof ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum
>

export const ResponseEpisodeV2PlaybackPaymentRequiredResponse = record(
  'ResponseEpisodeV2PlaybackPaymentRequiredResponse',
  {
    error: ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum,
    message: text,
    userState: ResponseEpisodeV2PlaybackUserState,
  },
)
export type ResponseEpisodeV2PlaybackPaymentRequiredResponse = RecordOf<
  typeof ResponseEpisodeV2PlaybackPaymentRequiredResponse
>

export const ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum = enumeration(
  'ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum',
  ['NOT_RELEASED_YET'],
)
export type ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum = RecordOf<
  typeof ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum
>

export const ResponseEpisodeV2PlaybackNotReleasedResponse = record(
  'ResponseEpisodeV2PlaybackNotReleasedResponse',
  {
    error: ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum,
    message: text,
  },
)
export type ResponseEpisodeV2PlaybackNotReleasedResponse = RecordOf<
  typeof ResponseEpisodeV2PlaybackNotReleasedResponse
>

export const ResponseEpisodeV2ErrorResponseErrorEnum = enumeration(
  'ResponseEpisodeV2ErrorResponseErrorEnum',
  ['EPISODE_NOT_FOUND', 'NO_NEXT_EPISODE_IN_SEASON'],
)
export type ResponseEpisodeV2ErrorResponseErrorEnum = RecordOf<
  typeof ResponseEpisodeV2ErrorResponseErrorEnum
>

export const ResponseEpisodeV2ErrorResponse = record('ResponseEpisodeV2ErrorResponse', {
  error: ResponseEpisodeV2ErrorResponseErrorEnum,
  message: text,
})
export type ResponseEpisodeV2ErrorResponse = RecordOf<typeof ResponseEpisodeV2ErrorResponse>

export const ResponseFavoriteSeasonPostResponseBody = record(
  'ResponseFavoriteSeasonPostResponseBody',
  {
    id: optional(text),
    seasonId: optional(text),
    userId: optional(text),
  },
)
export type ResponseFavoriteSeasonPostResponseBody = RecordOf<
  typeof ResponseFavoriteSeasonPostResponseBody
>

export const ResponseDeleteMultipleResponse = record('ResponseDeleteMultipleResponse', {
  rowsAffected: optional(int),
})
export type ResponseDeleteMultipleResponse = RecordOf<typeof ResponseDeleteMultipleResponse>

export const ResponseUseTicketResponseBody = record('ResponseUseTicketResponseBody', {
  videoUrl: key('video_url', optional(text)),
})
export type ResponseUseTicketResponseBody = RecordOf<typeof ResponseUseTicketResponseBody>

export const ResponseUseCommercialResponseBody = record('ResponseUseCommercialResponseBody', {
  videoUrl: key('video_url', optional(text)),
})
export type ResponseUseCommercialResponseBody = RecordOf<typeof ResponseUseCommercialResponseBody>

export const ResponseUserResponseBody = record('ResponseUserResponseBody', {
  avatarId: optional(text),
  avatarUrl: optional(text),
  birthday: optional(text),
  deviceId: optional(text),
  fcmTokenId: optional(secret(text)),
  firebaseUserId: optional(text),
  hasNewsBadge: optional(bool),
  hasNotificationBadge: optional(bool),
  id: optional(text),
  invitationCode: optional(text),
  isBanned: optional(bool),
  isCampaignAndNewSeasonNotificationOn: optional(bool),
  isCommentReplyNotificationOn: optional(bool),
  isNewsNotificationOn: optional(bool),
  name: optional(text),
  sex: optional(int),
})
export type ResponseUserResponseBody = RecordOf<typeof ResponseUserResponseBody>

export const ResponseViewingEpisodeHistoryPutResponseBody = record(
  'ResponseViewingEpisodeHistoryPutResponseBody',
  {
    episodeId: optional(text),
    id: optional(text),
    lastViewingAt: optional(text),
    restartPoint: optional(int),
    userId: optional(text),
  },
)
export type ResponseViewingEpisodeHistoryPutResponseBody = RecordOf<
  typeof ResponseViewingEpisodeHistoryPutResponseBody
>

export const ResponseWorkV2ErrorResponseErrorEnum = enumeration(
  'ResponseWorkV2ErrorResponseErrorEnum',
  ['WORK_NOT_FOUND'],
)
export type ResponseWorkV2ErrorResponseErrorEnum = RecordOf<
  typeof ResponseWorkV2ErrorResponseErrorEnum
>

export const ResponseWorkV2ErrorResponse = record('ResponseWorkV2ErrorResponse', {
  error: ResponseWorkV2ErrorResponseErrorEnum,
  message: text,
})
export type ResponseWorkV2ErrorResponse = RecordOf<typeof ResponseWorkV2ErrorResponse>
