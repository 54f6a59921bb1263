import { bool, enumeration, instant, int, key, optional, record, secret, text } from '../../record'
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

export const ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum = enumeration(
  'ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum',
  ['REQUIRES_PURCHASE'],
)

export const ResponseEpisodeV2PlaybackPaymentRequiredResponse = record(
  'ResponseEpisodeV2PlaybackPaymentRequiredResponse',
  {
    error: ResponseEpisodeV2PlaybackPaymentRequiredResponseErrorEnum,
    message: text,
    userState: ResponseEpisodeV2PlaybackUserState,
  },
)

export const ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum = enumeration(
  'ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum',
  ['NOT_RELEASED_YET'],
)

export const ResponseEpisodeV2PlaybackNotReleasedResponse = record(
  'ResponseEpisodeV2PlaybackNotReleasedResponse',
  {
    error: ResponseEpisodeV2PlaybackNotReleasedResponseErrorEnum,
    message: text,
  },
)

export const ResponseEpisodeV2ErrorResponseErrorEnum = enumeration(
  'ResponseEpisodeV2ErrorResponseErrorEnum',
  ['EPISODE_NOT_FOUND', 'NO_NEXT_EPISODE_IN_SEASON'],
)

export const ResponseEpisodeV2ErrorResponse = record('ResponseEpisodeV2ErrorResponse', {
  error: ResponseEpisodeV2ErrorResponseErrorEnum,
  message: text,
})

export const ResponseFavoriteSeasonPostResponseBody = record(
  'ResponseFavoriteSeasonPostResponseBody',
  {
    id: optional(text),
    seasonId: optional(text),
    userId: optional(text),
  },
)

export const ResponseDeleteMultipleResponse = record('ResponseDeleteMultipleResponse', {
  rowsAffected: optional(int),
})

export const ResponseUseTicketResponseBody = record('ResponseUseTicketResponseBody', {
  videoUrl: key('video_url', optional(text)),
})

export const ResponseUseCommercialResponseBody = record('ResponseUseCommercialResponseBody', {
  videoUrl: key('video_url', optional(text)),
})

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

export const ResponseWorkV2ErrorResponseErrorEnum = enumeration(
  'ResponseWorkV2ErrorResponseErrorEnum',
  ['WORK_NOT_FOUND'],
)

export const ResponseWorkV2ErrorResponse = record('ResponseWorkV2ErrorResponse', {
  error: ResponseWorkV2ErrorResponseErrorEnum,
  message: text,
})
