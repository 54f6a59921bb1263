import {
  bool,
  enumeration,
  int,
  key,
  list,
  optional,
  record,
  secret,
  text,
  type RecordOf,
} from '../../record'
import { ResponseCaption } from '../feed'

export const ResponseNextEpisode = record('ResponseNextEpisode', {
  id: optional(text),
})
export type ResponseNextEpisode = RecordOf<typeof ResponseNextEpisode>

export const ResponseEpisodeGetResponseBody = record('ResponseEpisodeGetResponseBody', {
  caption: optional(ResponseCaption),
  commercialTime: optional(text),
  createdAt: optional(text),
  id: optional(text),
  isCommercialFree: optional(bool),
  isFree: optional(bool),
  isFreePromo: optional(bool),
  isPortrait: optional(bool),
  isPurchased: optional(bool),
  isWaitFree: optional(bool),
  name: optional(text),
  nextEpisode: optional(ResponseNextEpisode),
  nextEpisodeDetail: optional(ResponseNextEpisode),
  number: optional(int),
  price: optional(int),
  releaseAt: optional(text),
  restartPoint: optional(int),
  seasonCommercialTime: optional(text),
  seasonFreeTicketTime: optional(text),
  seasonId: optional(text),
  seasonName: optional(text),
  seasonThumbnailUrl: optional(text),
  thumbnailUrl: optional(text),
  ticketTime: optional(text),
  titleHashtag: optional(text),
  updatedAt: optional(text),
  videoLength: optional(int),
  videoUrl: optional(text),
  videoUrlV2: text,
  viewingCount: optional(int),
  workId: optional(text),
  workProvider: optional(text),
})
export type ResponseEpisodeGetResponseBody = RecordOf<typeof ResponseEpisodeGetResponseBody>

export const ResponseGetCoinHistoryMethodEnum = enumeration('ResponseGetCoinHistoryMethodEnum', {
  purchase: 'purchase',
  inviter: 'inviter',
  invitee: 'invitee',
  offerWall: 'offer_wall',
  dailyBonus: 'daily_bonus',
})
export type ResponseGetCoinHistoryMethodEnum = RecordOf<typeof ResponseGetCoinHistoryMethodEnum>

export const ResponseGetCoinHistory = record('ResponseGetCoinHistory', {
  coin: optional(int),
  createdAt: optional(text),
  freeCoin: optional(int),
  id: optional(text),
  method: optional(ResponseGetCoinHistoryMethodEnum),
})
export type ResponseGetCoinHistory = RecordOf<typeof ResponseGetCoinHistory>

export const ResponseGetCoinHistoryGetResponseBody = record(
  'ResponseGetCoinHistoryGetResponseBody',
  {
    getCoinHistory: optional(list(ResponseGetCoinHistory)),
  },
)
export type ResponseGetCoinHistoryGetResponseBody = RecordOf<
  typeof ResponseGetCoinHistoryGetResponseBody
>

export const ResponseHoldingCoinGetResponseBody = record('ResponseHoldingCoinGetResponseBody', {
  holdingCoin: optional(int),
  holdingFreeCoin: optional(int),
})
export type ResponseHoldingCoinGetResponseBody = RecordOf<typeof ResponseHoldingCoinGetResponseBody>

export const ResponseCommercialCount = record('ResponseCommercialCount', {
  availableCounts: key('available_counts', optional(int)),
})
export type ResponseCommercialCount = RecordOf<typeof ResponseCommercialCount>

export const ResponseSeasonRecommendationVideoClipSeason = record(
  'ResponseSeasonRecommendationVideoClipSeason',
  {
    id: text,
    name: text,
    number: int,
    seasonVideoClipId: key('season_video_clip_id', text),
    seasonVideoClipUrl: key('season_video_clip_url', text),
    thumbnailUrl: key('thumbnail_url', text),
    totalEpisodeFreeCount: key('total_episode_free_count', int),
    workId: key('work_id', text),
  },
)
export type ResponseSeasonRecommendationVideoClipSeason = RecordOf<
  typeof ResponseSeasonRecommendationVideoClipSeason
>

export const ResponseSeasonRecommendationVideoClip = record(
  'ResponseSeasonRecommendationVideoClip',
  {
    priority: int,
    season: ResponseSeasonRecommendationVideoClipSeason,
  },
)
export type ResponseSeasonRecommendationVideoClip = RecordOf<
  typeof ResponseSeasonRecommendationVideoClip
>

export const ResponseSeasonRecommendationVideoClipsGetResponseBody = record(
  'ResponseSeasonRecommendationVideoClipsGetResponseBody',
  {
    seasonRecommendationVideoClips: key(
      'season_recommendation_video_clips',
      optional(list(ResponseSeasonRecommendationVideoClip)),
    ),
  },
)
export type ResponseSeasonRecommendationVideoClipsGetResponseBody = RecordOf<
  typeof ResponseSeasonRecommendationVideoClipsGetResponseBody
>

export const RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum = enumeration(
  'RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)
export type RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum = RecordOf<
  typeof RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum
>

export const RequestUpdateUserLoginHistoryRequestBody = record(
  'RequestUpdateUserLoginHistoryRequestBody',
  {
    targetSegment: RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum,
  },
)
export type RequestUpdateUserLoginHistoryRequestBody = RecordOf<
  typeof RequestUpdateUserLoginHistoryRequestBody
>

export const ResponseUpdateUserLoginHistoryResponseBody = record(
  'ResponseUpdateUserLoginHistoryResponseBody',
  {
    id: optional(text),
  },
)
export type ResponseUpdateUserLoginHistoryResponseBody = RecordOf<
  typeof ResponseUpdateUserLoginHistoryResponseBody
>

export const RequestUserPatchLiveActivityTokenRequestBody = record(
  'RequestUserPatchLiveActivityTokenRequestBody',
  {
    liveActivityToken: secret(text),
  },
)
export type RequestUserPatchLiveActivityTokenRequestBody = RecordOf<
  typeof RequestUserPatchLiveActivityTokenRequestBody
>
