import type { App } from '../../core/app'
import type { FreePromo } from '../../models/freePromos'
import type { Topic, TopicDisplayType, TopicRanking } from '../../models/topics'
import { experimentAssignments } from '../../net/experiments'
import { rankingFromSearchRanking, SeasonRemoteDataSource } from '../../net/sources/season'
import { TopicRemoteDataSource } from '../../net/sources/topic'
import { loadFreePromos } from '../promotions/freePromos'
import { noteHistory } from '../watching/latestHistory'
import { withLatestRestartPoint } from '../watching/restartPoints'
import type { LoadedTopic, TopicContent } from './sectionFromLoadedTopic'

/** The viewer's group in the experiment with the home's topics. */
export type TopicsVariant = 'A' | 'B'

export async function topicsAssignment(app: App): Promise<TopicsVariant> {
  try {
    const { topicsContent } = await experimentAssignments(app)
    return topicsContent.kind === 'assigned' && topicsContent.value === 'patternB' ? 'B' : 'A'
  } catch (error) {
    const message = '[Statsig] Failed to load topics assignment; falling back to pattern A'
    app.logger.warning(message, error)
    return 'A'
  }
}

/**
 * So many topics are fetched side by side: three fill the screen, and one of them is empty for a new
 * viewer. The others follow one after another.
 */
const FIRST_TOPICS = 4

/** The topics of a tab with their content, in the tab's order. The first failure ends them. */
export async function* watchTopicSections(
  app: App,
  variant: TopicsVariant,
  tabId: string,
): AsyncGenerator<LoadedTopic> {
  const topics = await TopicRemoteDataSource.getTabTopics(app, { id: tabId, variant })
  const shared: SharedContent = {
    freePromos: once(() => loadFreePromos(app)),
    rankings: once(() => TopicRemoteDataSource.getRankingList(app)),
  }
  const load = (topic: Topic) => loadTopic(app, topic, shared)
  const first = topics.slice(0, FIRST_TOPICS).map(load)
  // The loop below throws their failures; after the first one it no longer awaits the others.
  for (const loading of first) loading.catch(() => {})
  for (const [index, topic] of topics.entries()) {
    const loaded = await (first[index] ?? load(topic))
    if (loaded) yield loaded
  }
}

/** What several topics of a tab may show. */
interface SharedContent {
  freePromos(): Promise<readonly FreePromo[]>
  rankings(): Promise<readonly TopicRanking[]>
}

function once<T extends object>(load: () => T): () => T {
  let loaded: T | undefined
  return () => (loaded ??= load())
}

/** Undefined for a topic that can't be shown the way it is meant to be. */
async function loadTopic(
  app: App,
  topic: Topic,
  shared: SharedContent,
): Promise<LoadedTopic | undefined> {
  const { topicId, title, backgroundImageUrl, isShowRanking } = topic
  const content = await loadContent(app, topic, shared)
  return content && { topicId, title, backgroundImageUrl, isShowRanking, content }
}

const tileDisplays: readonly TopicDisplayType[] = [
  'panel',
  'tile',
  'slide',
  'slideLarge',
  'tileTwoColumns',
]

async function loadContent(
  app: App,
  { topicId, topicDisplayType: displayType, topicContentType: kind }: Topic,
  shared: SharedContent,
): Promise<TopicContent | undefined> {
  switch (kind) {
    case 'work': {
      if (!tileDisplays.includes(displayType)) return undefined
      const works = await TopicRemoteDataSource.getWorks(app, { input: { topicId } })
      return { kind, displayType, works }
    }
    case 'season': {
      if (!tileDisplays.includes(displayType)) return undefined
      const seasons = await TopicRemoteDataSource.getSeasons(app, { input: { topicId } })
      return { kind, displayType, seasons }
    }
    case 'episodeHistory':
      return displayType === 'episodeHistory' ? loadWatched(app) : undefined
    case 'banner':
      if (displayType !== 'banner') return undefined
      return { kind, banners: await TopicRemoteDataSource.getBanners(app, { topicId }) }
    case 'ranking':
      if (displayType !== 'ranking' && displayType !== 'rankingTile') return undefined
      return { kind, displayType, rankings: await shared.rankings() }
    case 'image':
      if (displayType !== 'image') return undefined
      return { kind, images: await TopicRemoteDataSource.getImages(app, { topicId }) }
    case 'topTrendingSearch': {
      const rankings = await SeasonRemoteDataSource.getSeasonSearchRankings(app)
      return { kind, rankings: rankings.map(rankingFromSearchRanking) }
    }
    case 'segmentSeasonFreePromo': {
      const promo = (await shared.freePromos()).find(({ topic }) => topic?.topicId === topicId)
      return promo && { kind: 'freePromo', promo }
    }
    case 'video':
      return { kind, videos: await TopicRemoteDataSource.getVideos(app, { topicId }) }
  }
}

/** The seasons with which the viewer can go on. */
export async function loadWatched(app: App): Promise<TopicContent> {
  const histories = await TopicRemoteDataSource.getEpisodeHistories(app)
  const readAt = app.clock.now()
  noteHistory(app, histories)
  const latest = histories.map((history) => withLatestRestartPoint(app, history))
  return { kind: 'episodeHistory', readAt, histories: await Promise.all(latest) }
}
