import type { App } from '../../core/app'
import { loadable } from '../../core/loadable'
import { perKey } from '../../core/perKey'
import { track } from '../../net/track'
import { topicsAssignment, watchTopicSections } from './loadTopics'
import { sectionFromLoadedTopic } from './sectionFromLoadedTopic'
import type { TopicSection } from './topicSection'

export interface TopicsTabContent {
  readonly sections: readonly TopicSection[]
  /** More sections are on their way below the shown ones. */
  readonly shouldShowBottomLoading: boolean
}

/** What one tab of the home shows. */
export const topicsTab = perKey((tabId: string) =>
  loadable((app) => sectionsOf(app, tabId), { ofViewer: true }),
)

/** So many sections are shown as they come; the others follow together, below what is being read. */
const FIRST_SECTIONS = 3

async function* sectionsOf(app: App, tabId: string): AsyncGenerator<TopicsTabContent> {
  const sections: TopicSection[] = []
  for await (const topic of topicsOf(app, tabId)) {
    const section = sectionFromLoadedTopic(topic)
    if (section.items.value.length === 0) continue
    sections.push(section)
    if (sections.length <= FIRST_SECTIONS)
      yield { sections: [...sections], shouldShowBottomLoading: sections.length > 1 }
  }
  yield { sections, shouldShowBottomLoading: false }
}

/** Marketing hears of the variant once something of it has come. */
async function* topicsOf(app: App, tabId: string) {
  const variant = await topicsAssignment(app)
  let isTold = false
  const tell = () => {
    if (!isTold) track.marketing(app, 'getTopicVariants', { variant })
    isTold = true
  }
  for await (const topic of watchTopicSections(app, variant, tabId)) {
    tell()
    yield topic
  }
  tell()
}
