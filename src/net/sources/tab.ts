/*
 * Fetches the tabs of the home and hands them on in the order of the answer. Each tab keeps its
 * fields, except that `tabType` becomes `contentType`, the name that `TopicsTab` uses.
 */
import { ResponseTabsGetResponseBody } from '../../models/api/home'
import type { TopicsTab } from '../../models/topics'
import { dataSource } from '../dataSource'
import { present } from '../exceptions'
import { rest } from '../rest'

export const TabRemoteDataSource = dataSource('TabRemoteDataSource', {
  /** The tabs of the home, in the order in which they stand. */
  getTabs: rest({
    method: 'GET',
    path: '/v1/tabs',
    query: { supportedTabTypes: 'topics,ranking' },
    answer: ResponseTabsGetResponseBody,
    result: ({ tabs }) =>
      present(tabs).map(({ tabType, ...tab }): TopicsTab => ({
        ...tab,
        contentType: tabType,
      })),
  }),
})
