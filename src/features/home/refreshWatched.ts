import type { App } from '../../core/app'
import { detach } from '../../core/detach'
import { homeRefreshRequestAtom, watchedEpisodesChangedAtom } from '../../core/homeRefresh'
import { viewerAtom } from '../../core/viewer'
import { whenQuiet } from '../../ui/whenQuiet'
import { loadWatched } from './loadTopics'
import { itemsOf } from './sectionFromLoadedTopic'
import { workList } from './tabs'
import { topicsTab } from './topicsTab'

/** By then the viewer may have watched something on another phone. */
const OLD_AFTER_MS = 5 * 60 * 1000
const PATIENCE_MS = 20_000

/** When it was read last; null before the home was seen. */
const readAtAtom = viewerAtom<Date | null>(null)

/**
 * After something was played or unlocked, has left the history or a while has gone by, "Continue watching"
 * is read again, and the rest of the home stays as the viewer left it. Call it whenever the home comes into
 * view. A failure changes nothing; the next sight of the home tries again.
 */
export async function refreshWatched(app: App): Promise<void> {
  const { store } = app
  // All that the home shows is about to be read anew.
  if (store.get(homeRefreshRequestAtom)) return
  const now = app.clock.now()
  const readAt = store.get(readAtAtom) ?? now
  // Also when the phone's clock has gone back since.
  const isOld = Math.abs(now.getTime() - readAt.getTime()) > OLD_AFTER_MS
  const isDue = isOld || store.get(watchedEpisodesChangedAtom)
  store.set(readAtAtom, isDue ? now : readAt)
  if (!isDue) return
  store.set(watchedEpisodesChangedAtom, false)
  try {
    await readAgain(app)
  } catch (error) {
    store.set(watchedEpisodesChangedAtom, true)
    throw error
  }
}

/**
 * "Continue watching" comes to a new viewer's home while their first episode still covers it, and not
 * before their eyes, where it would push everything down. Returns the way to stop.
 */
export function followFirstWatched(app: App): () => void {
  const follow = () => {
    if (!app.store.get(watchedEpisodesChangedAtom) || tabsOf(app).listing.length > 0) return
    detach(app, 'Reading what was watched first', async () => {
      await whenQuiet(app, PATIENCE_MS)
      await refreshWatched(app)
    })
  }
  // A quick viewer is watching already.
  follow()
  return app.store.sub(watchedEpisodesChangedAtom, follow)
}

function tabsOf({ store }: App) {
  const tabs = (store.get(workList.atom).data?.tabBars ?? []).map(({ id }) => topicsTab(id))
  const loaded = tabs.filter((tab) => store.get(tab.atom).data)
  const listing = loaded.filter((tab) =>
    store.get(tab.atom).data!.sections.some(({ items }) => items.kind === 'episodeHistory'),
  )
  return { loaded, listing }
}

async function readAgain(app: App) {
  const { store } = app
  const { loaded, listing } = tabsOf(app)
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
