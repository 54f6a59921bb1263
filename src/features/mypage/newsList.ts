import type { App } from '../../core/app'
import { currentUserAtom } from '../../core/currentUser'
import { detach } from '../../core/detach'
import { loadable, type LoadableState } from '../../core/loadable'
import type { NewsEntry } from '../../models/news'
import { open } from '../../navigation/open'
import { perPage } from '../../navigation/perPage'
import { announceDetailLocation } from '../../navigation/routes'
import { NewsRemoteDataSource } from '../../net/sources/news'

type NewsList = LoadableState<readonly NewsEntry[], []>

/** The announcements as one opening of their page shows them. */
export const newsList = perPage(createNewsList)

export function createNewsList(): NewsList {
  return loadable(async (app) => {
    const news = await NewsRemoteDataSource.getNews(app)
    clearBadge(app, news)
    return news
  })
}

export const isRead = ({ readAt }: NewsEntry): boolean => Boolean(readAt)

export function openNewsItem(app: App, list: NewsList, item: NewsEntry): void {
  detach(app, 'Marking an announcement as read', markNewsRead(app, list, item))
  open(app, announceDetailLocation({ newsId: item.id }))
}

/** Also on the viewer's other phones. One that can't be marked stays unread. */
export async function markNewsRead(
  app: App,
  list: NewsList,
  { id, readAt }: NewsEntry,
): Promise<void> {
  if (readAt) return
  await NewsRemoteDataSource.postNewsIdRead(app, { newsId: id })
  const { data = [] } = app.store.get(list.atom)
  const now = app.clock.now().toISOString()
  const news = data.map((item) => (item.id === id ? { ...item, readAt: now } : item))
  list.set(app, news)
  clearBadge(app, news)
}

/** Takes the mark off my page, if nothing is left to read. */
function clearBadge(app: App, news: readonly NewsEntry[]): void {
  if (!news.every(isRead)) return
  app.store.set(
    currentUserAtom,
    (user) => user && { ...user, hasNewsBadge: false, hasNotificationBadge: false },
  )
}
