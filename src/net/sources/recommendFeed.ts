import {
  RequestRecommendFeedViewsPostRequestBody,
  ResponseRecommendFeedPoolResponse,
} from '../../models/api/feed'
import { int, optional } from '../../models/record'
import { dataSource } from '../dataSource'
import { rest } from '../rest'

export const RecommendFeedRemoteDataSource = dataSource('RecommendFeedRemoteDataSource', {
  /** The clips that the viewer hasn't seen, page by page, in the order that the seed fixes. */
  getRecommendFeeds: rest({
    method: 'GET',
    path: '/v1/recommend-feed',
    query: { variant: 'B', seed: int, cursor: optional(int), perPage: 10 },
    answer: ResponseRecommendFeedPoolResponse,
  }),

  /** A clip counts as seen from now on. */
  updateFeedViewStatus: rest({
    method: 'POST',
    path: '/v1/recommend-feed/views',
    body: RequestRecommendFeedViewsPostRequestBody,
  }),

  /** No clip counts as seen any more. */
  resetFeedRecycle: rest({
    method: 'DELETE',
    path: '/v1/recommend-feed/views',
    query: { variant: 'B' },
  }),
})
