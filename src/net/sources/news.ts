/*
 * Reads the announcements, as a list or one at a time, and marks them as read; both ways of
 * reading end in `toNewsEntry`, so an entry has the same form in either.
 */
import {
  ResponseNewsDetailGetResponseBody,
  ResponseNewsGetResponseBody,
} from '../../models/api/news'
import type { NewsEntry } from '../../models/news'
import { optional } from '../../models/record'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

export const NewsRemoteDataSource = dataSource('NewsRemoteDataSource', {
  getNews: rest({
    method: 'GET',
    path: '/v1/news',
    answer: optional(ResponseNewsGetResponseBody),
    // The filter must run before the mapping, since `toNewsEntry` requires an id. Entries with a
    // missing or empty id are dropped, and a reply without a list gives an empty one.
    result: (answer) => answer?.news?.filter(({ id }) => id).map(toNewsEntry) ?? [],
  }),

  getNewsDetail: rest({
    method: 'GET',
    path: '/v1/news/{newsId}',
    answer: ResponseNewsDetailGetResponseBody,
    result: toNewsEntry,
  }),

  /** Once is enough; again changes nothing. */
  postNewsIdRead: rest({ method: 'POST', path: '/v1/news/{newsId}/read' }),
})

function toNewsEntry({
  id,
  title = '',
  releaseAt = '',
  ...item
}: ResponseNewsDetailGetResponseBody): NewsEntry {
  return { ...item, id: present(id), title, releaseAt }
}
