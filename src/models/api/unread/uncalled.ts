import { bool, enumeration, int, key, list, optional, record, secret, text } from '../../record'
import { ResponseCaption } from '../feed'

export const ResponseNextEpisode = record('ResponseNextEpisode', {
  id: optional(text),
})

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

export const ResponseGetCoinHistoryMethodEnum = enumeration('ResponseGetCoinHistoryMethodEnum', {
  purchase: 'purchase',
  inviter: 'inviter',
  invitee: 'invitee',
  offerWall: 'offer_wall',
  dailyBonus: 'daily_bonus',
})

export const ResponseGetCoinHistory = record('ResponseGetCoinHistory', {
  coin: optional(int),
  createdAt: optional(text),
  freeCoin: optional(int),
  id: optional(text),
  method: optional(ResponseGetCoinHistoryMethodEnum),
})

export const ResponseGetCoinHistoryGetResponseBody = record(
  'ResponseGetCoinHistoryGetResponseBody',
  {
    getCoinHistory: optional(list(ResponseGetCoinHistory)),
  },
)

export const ResponseHoldingCoinGetResponseBody = record('ResponseHoldingCoinGetResponseBody', {
  holdingCoin: optional(int),
  holdingFreeCoin: optional(int),
})

export const ResponseCommercialCount = record('ResponseCommercialCount', {
  availableCounts: key('available_counts', optional(int)),
})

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

export const ResponseSeasonRecommendationVideoClip = record(
  'ResponseSeasonRecommendationVideoClip',
  {
    priority: int,
    season: ResponseSeasonRecommendationVideoClipSeason,
  },
)

export const ResponseSeasonRecommendationVideoClipsGetResponseBody = record(
  'ResponseSeasonRecommendationVideoClipsGetResponseBody',
  {
    seasonRecommendationVideoClips: key(
      'season_recommendation_video_clips',
      optional(list(ResponseSeasonRecommendationVideoClip)),
    ),
  },
)

export const RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum = enumeration(
  'RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum',
  { new_: 'new', active: 'active', returning: 'returning', semiNew: 'semiNew' },
)

export const RequestUpdateUserLoginHistoryRequestBody = record(
  'RequestUpdateUserLoginHistoryRequestBody',
  {
    targetSegment: RequestUpdateUserLoginHistoryRequestBodyTargetSegmentEnum,
  },
)

export const ResponseUpdateUserLoginHistoryResponseBody = record(
  'ResponseUpdateUserLoginHistoryResponseBody',
  {
    id: optional(text),
  },
)

export const RequestUserPatchLiveActivityTokenRequestBody = record(
  'RequestUserPatchLiveActivityTokenRequestBody',
  {
    liveActivityToken: secret(text),
  },
)
