import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import { perKey } from '../../core/perKey'
import { track } from '../../net/track'
import { fetchPicture } from '../../ui/pictures/fetchPicture'
import { learnWorkNames } from '../watching/workNames'
import { topicsAssignment, watchTopicSections } from './loadTopics'
import { sectionFromLoadedTopic } from './sectionFromLoadedTopic'
import type { TopicSection } from './topicSection'

export interface TopicsTabContent {
  readonly sections: readonly TopicSection[]
  /** More sections are on their way below the shown ones. */
  readonly shouldShowBottomLoading: boolean
}

/** Tickets return and promotions end while the viewer is away. */
const FRESH_FOR_MS = 60 * 60 * 1000

/** What one tab of the home shows. */
export const topicsTab = perKey((tabId: string) =>
  loadable((app) => sectionsOf(app, tabId), { ofViewer: true, freshFor: FRESH_FOR_MS }),
)

/** The number of sections that are shown as they arrive; the others follow together, below them. */
const FIRST_SECTIONS = 3

async function* sectionsOf(app: App, tabId: string): AsyncGenerator<TopicsTabContent> {
  const sections: TopicSection[] = []
  for await (const topic of topicsOf(app, tabId)) {
    const section = sectionFromLoadedTopic(topic)
    if (section.items.value.length === 0) continue
    learnWorkNames(app, namesIn(section))
    sections.push(section)
    if (sections.length > FIRST_SECTIONS) continue
    fetchPictures(section)
    yield { sections: [...sections], shouldShowBottomLoading: sections.length > 1 }
  }
  yield { sections, shouldShowBottomLoading: false }
}

function* namesIn({ items }: TopicSection): Generator<[id: string, name: string]> {
  for (const { destination } of items.value) {
    if ('seasonName' in destination) yield [destination.seasonId, destination.seasonName]
    if ('workName' in destination) yield [destination.workId, destination.workName]
    else if ('seasonName' in destination) yield [destination.workId, destination.seasonName]
  }
}

/** A slow phone takes a while to draw a section: what it shows first is on its way meanwhile. */
function fetchPictures({ items: { kind, value } }: TopicSection) {
  for (const item of value.slice(0, kind === 'banner' ? 1 : 3))
    if ('thumbnailUrl' in item) fetchPicture(item.thumbnailUrl)
}

/** The variant is reported to marketing once, with the first topic. */
async function* topicsOf(app: App, tabId: string) {
  const variant = await topicsAssignment(app)
  let isReported = false
  const report = () => {
    if (!isReported) track.marketing(app, 'getTopicVariants', { variant })
    isReported = true
  }
  for await (const topic of watchTopicSections(app, variant, tabId)) {
    report()
    yield topic
  }
  report()
}
