/*
 * Serves the announcements together with the time at which the viewer read each. That time is a
 * stored mark or, for older items, the day the account was created. The check for unread news uses
 * the same rule as the answers, so the two agree.
 */
import { partOf } from '../accounts'
import { inLanguage } from '../catalogue/catalogue'
import { news as items } from '../catalogue/news'
import type { NewsItem } from '../catalogue/types'
import type { Account } from '../data/tables'
import type { Backend, Call, Domain } from '../domain'
import { notFound } from '../refusal'
import { releaseOf } from '../rules/release'

/** What is older is no news, also to somebody who has never seen it. */
const newsForDays = 30

const readTimes = (viewer: Account) =>
  partOf<Record<string, string>>(viewer, 'readNews', () => ({}))

/**
 * A stored mark wins over the age. An item released 30 days ago is still unread without a mark,
 * while one of 31 days counts as read since the account was created.
 */
const readAt = (viewer: Account, { id, releasedDaysAgo }: NewsItem): string | undefined =>
  readTimes(viewer)[id] ?? (releasedDaysAgo > newsForDays ? viewer.createdAt : undefined)

export const hasUnreadNews = (viewer: Account): boolean =>
  items.some((item) => readAt(viewer, item) === undefined)

/** What the service announces, and what of it each viewer has read. */
export const news = (backend: Backend): Domain => {
  const toAnswer = (item: NewsItem, { viewer, language, media }: Call) => ({
    body: inLanguage(item.body, language),
    id: item.id,
    readAt: readAt(viewer(), item),
    releaseAt: releaseOf(backend, item).toISOString(),
    thumbnailUrl: item.image && media(item.image),
    title: inLanguage(item.title, language),
  })

  function itemOf({ param }: Call): NewsItem {
    const item = items.find(({ id }) => id === param('newsId'))
    if (!item) throw notFound('news')
    return item
  }

  return {
    rest: {
      'GET /v1/news': (call) => ({ news: items.map((item) => toAnswer(item, call)) }),

      'GET /v1/news/:newsId': (call) => toAnswer(itemOf(call), call),

      'POST /v1/news/:newsId/read'(call) {
        // Looking up the item first refuses unknown ids before a mark is written.
        const { id } = itemOf(call)
        // Reading again keeps the first time.
        readTimes(call.viewer())[id] ??= backend.now().toISOString()
      },
    },
  }
}
