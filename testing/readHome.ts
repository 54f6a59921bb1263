/*
 * Walks the home page tab by tab and topic by topic, and yields each topic with its items. The
 * content type of a topic picks the call in `loads` that fetches them. Requests run one after
 * another and only as the consumer asks for more, so whoever stops early also saves the remaining
 * calls.
 */
import type { App } from '../src/core/app'
import type { Topic, TopicContentType, TopicsTab } from '../src/models/topics'
import { FreePromoRemoteDataSource } from '../src/net/sources/freePromo'
import { SeasonRemoteDataSource } from '../src/net/sources/season'
import { TabRemoteDataSource } from '../src/net/sources/tab'
import { TopicRemoteDataSource } from '../src/net/sources/topic'

/** How the client gets the items of a section. */
const loads: Record<TopicContentType, (app: App, topicId: string) => Promise<unknown>> = {
  banner: (app, topicId) => TopicRemoteDataSource.getBanners(app, { topicId }),
  episodeHistory: (app) => TopicRemoteDataSource.getEpisodeHistories(app),
  image: (app, topicId) => TopicRemoteDataSource.getImages(app, { topicId }),
  ranking: (app) => TopicRemoteDataSource.getRankingList(app),
  season: (app, topicId) => TopicRemoteDataSource.getSeasons(app, { input: { topicId } }),
  // This call takes no topic: it gets the promos of all topics, and those of other topics, or of
  // none, are dropped here.
  async segmentSeasonFreePromo(app, topicId) {
    const promos = await FreePromoRemoteDataSource.getFreePromos(app)
    return promos.filter(({ topic }) => topic?.topicId === topicId)
  },
  topTrendingSearch: (app) => SeasonRemoteDataSource.getSeasonSearchRankings(app),
  video: (app, topicId) => TopicRemoteDataSource.getVideos(app, { topicId }),
  work: (app, topicId) => TopicRemoteDataSource.getWorks(app, { input: { topicId } }),
}

export const allContents = Object.keys(loads)

/** Reads the sections of every tab, or of the first ones, by the client's own calls. */
export async function* readHome(
  app: App,
  variant: 'A' | 'B',
  tabCount = Infinity,
): AsyncGenerator<{ tab: TopicsTab; topic: Topic; items: unknown }> {
  const tabs = await TabRemoteDataSource.getTabs(app)
  // `slice(0, Infinity)` keeps every tab, and a count of 2 the first two.
  for (const tab of tabs.slice(0, tabCount))
    for (const topic of await TopicRemoteDataSource.getTabTopics(app, { id: tab.id, variant }))
      yield { tab, topic, items: await loads[topic.topicContentType](app, topic.topicId) }
}
