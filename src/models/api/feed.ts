import { int, key, list, optional, record, secret, text, type RecordOf } from '../record'

export const ResponseCaptionLocalization = record('ResponseCaptionLocalization', {
  displayText: text,
  languageCode: text,
  url: text,
})

export const ResponseCaption = record('ResponseCaption', {
  captionLocalizations: list(ResponseCaptionLocalization),
  id: text,
  name: text,
})

export const ResponseCloudFrontAccessCookies = record('ResponseCloudFrontAccessCookies', {
  cloudfrontKeyPairId: key('cloudfront_key_pair_id', secret(text)),
  cloudfrontPolicy: key('cloudfront_policy', secret(text)),
  cloudfrontSignature: key('cloudfront_signature', secret(text)),
})

export const ResponseRecommendFeedMedia = record('ResponseRecommendFeedMedia', {
  caption: optional(ResponseCaption),
  captionCookies: key('caption_cookies', optional(ResponseCloudFrontAccessCookies)),
  cookies: optional(ResponseCloudFrontAccessCookies),
  episodeVideoUrl: key('episode_video_url', optional(text)),
  loadingImageUrl: key('loading_image_url', text),
  seasonSnsVideoUrl: key('season_sns_video_url', optional(text)),
  variant: text,
})

export const ResponseRecommendFeedRanking = record('ResponseRecommendFeedRanking', {
  genreDisplayName: key('genre_display_name', text),
  genreName: key('genre_name', text),
  periodType: key('period_type', text),
  rank: int,
})
export type ResponseRecommendFeedRanking = RecordOf<typeof ResponseRecommendFeedRanking>

export const ResponseRecommendFeedSeason = record('ResponseRecommendFeedSeason', {
  daysSincePublished: key('days_since_published', optional(int)),
  description: text,
  episodeCount: key('episode_count', int),
  episodeOneId: key('episode_one_id', text),
  id: text,
  logoImageUrl: key('logo_image_url', text),
  name: text,
  ranking: optional(ResponseRecommendFeedRanking),
  workId: key('work_id', text),
})

export const ResponseRecommendFeedPoolItem = record('ResponseRecommendFeedPoolItem', {
  id: text,
  media: ResponseRecommendFeedMedia,
  season: ResponseRecommendFeedSeason,
})
export type ResponseRecommendFeedPoolItem = RecordOf<typeof ResponseRecommendFeedPoolItem>

export const ResponseRecommendFeedPoolMeta = record('ResponseRecommendFeedPoolMeta', {
  nextCursor: key('next_cursor', optional(int)),
  pageSize: key('page_size', int),
})

export const ResponseRecommendFeedPoolResponse = record('ResponseRecommendFeedPoolResponse', {
  data: list(ResponseRecommendFeedPoolItem),
  meta: ResponseRecommendFeedPoolMeta,
})

export const RequestRecommendFeedViewsPostRequestBody = record(
  'RequestRecommendFeedViewsPostRequestBody',
  {
    creativeId: key('creative_id', text),
  },
)
