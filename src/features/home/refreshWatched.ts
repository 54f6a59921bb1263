import type { App } from '../../core/app'
import { watchedEpisodesChangedAtom } from '../../core/homeRefresh'
import { loadWatched } from './loadTopics'
import { itemsOf } from './sectionFromLoadedTopic'
import { topicsTab } from './topicsTab'
import { workList } from './tabs'

/**
 * After something was played or unlocked, or has left the history, "Continue watching" is read again, and
 * the rest of the home stays as the viewer left it. A failure changes nothing; the next sight of the home
 * tries again.
 */
export async function refreshWatched(app: App): Promise<void> {
  const { store } = app
  if (!store.get(watchedEpisodesChangedAtom)) return
  store.set(watchedEpisodesChangedAtom, false)
  try {
    await readAgain(app)
  } catch (error) {
    store.set(watchedEpisodesChangedAtom, true)
    throw error
  }
}

async function readAgain(app: App) {
  const { store } = app
  const tabs = (store.get(workList.atom).data?.tabBars ?? []).map(({ id }) => topicsTab(id))
  const loaded = tabs.filter((tab) => store.get(tab.atom).data)
  const listing = loaded.filter((tab) =>
    store.get(tab.atom).data!.sections.some(({ items }) => items.kind === 'episodeHistory'),
  )
  // A new viewer has no such section yet, and only the tab knows its place.
  if (listing.length === 0) return loaded[0]?.refresh(app)
  const items = itemsOf(await loadWatched(app))
  for (const tab of listing) {
    const { state, data } = store.get(tab.atom)
    if (state !== 'data') continue
    const sections = data.sections.flatMap((section) => {
      if (section.items.kind !== 'episodeHistory') return section
      // The viewer may have taken everything out of their history.
      return items.value.length > 0 ? { ...section, items } : []
    })
    tab.set(app, { ...data, sections })
  }
}
