import { atom, type PrimitiveAtom } from 'jotai'
import { startTransition } from 'react'

import type { App } from '../../core/app'
import { track } from '../../net/track'
import { topicsAssignment, watchTopicSections } from './loadTopics'
import { sectionFromLoadedTopic } from './sectionFromLoadedTopic'
import type { TopicSection } from './topicSection'

export interface TopicsTabState {
  readonly progress: 'waiting' | 'loading' | 'done' | 'failed'
  readonly sections: readonly TopicSection[]
  /** More sections are on their way below the shown ones. */
  readonly shouldShowBottomLoading: boolean
  readonly error?: unknown
}

const empty: TopicsTabState = {
  progress: 'waiting',
  sections: [],
  shouldShowBottomLoading: false,
}

const tabs = new Map<string, PrimitiveAtom<TopicsTabState>>()

/** What one tab of the home shows. */
export function topicsTabAtom(tabId: string): PrimitiveAtom<TopicsTabState> {
  let tab = tabs.get(tabId)
  if (!tab) tabs.set(tabId, (tab = atom(empty)))
  return tab
}

/** Loads the tab when it comes into view for the first time, or again after a failure. */
export async function showTopicsTab(app: App, tabId: string): Promise<void> {
  const { progress } = app.store.get(topicsTabAtom(tabId))
  if (progress === 'waiting' || progress === 'failed') await load(app, tabId)
}

/** Empties the tab and loads it again, unless it is loading already. */
export async function refreshTopicsTab(app: App, tabId: string): Promise<void> {
  if (app.store.get(topicsTabAtom(tabId)).progress !== 'loading') await load(app, tabId)
}

/** Lets a tab that is out of view load again when it is next shown. */
export function forgetTopicsTab(app: App, tabId: string): void {
  const tab = topicsTabAtom(tabId)
  if (app.store.get(tab).progress !== 'loading') app.store.set(tab, empty)
}

/** So many sections are shown as they come; the others follow together, below what is being read. */
const FIRST_SECTIONS = 3

async function load(app: App, tabId: string) {
  const tab = topicsTabAtom(tabId)
  app.store.set(tab, { ...empty, progress: 'loading' })
  try {
    const sections: TopicSection[] = []
    for await (const topic of topicsOf(app, tabId)) {
      const section = sectionFromLoadedTopic(topic)
      if (section.items.value.length === 0) continue
      sections.push(section)
      if (sections.length <= FIRST_SECTIONS)
        app.store.set(tab, {
          progress: 'loading',
          sections: [...sections],
          shouldShowBottomLoading: sections.length > 1,
        })
    }
    // Drawing many sections takes a while: the finger goes first.
    startTransition(() => app.store.set(tab, { ...empty, progress: 'done', sections }))
  } catch (error) {
    app.store.set(tab, { ...empty, progress: 'failed', error })
  }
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
