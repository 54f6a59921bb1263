import { atom } from 'jotai'

import { perApp, type App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { currentUserAtom } from '../../core/currentUser'
import { detach } from '../../core/detach'
import { homeRefreshRequestAtom, watchedEpisodesChangedAtom } from '../../core/homeRefresh'
import { mapData, type LoadableSource } from '../../core/loadable'
import { requests } from '../../core/requests'
import { viewerAtom } from '../../core/viewer'
import { whenAtom } from '../../core/whenAtom'
import type { TopicsTab } from '../../models/topics'
import type { RankingNavigationRequest } from '../../navigation/routes'
import { track } from '../../net/track'
import { loadFreePromos } from '../promotions/freePromos'
import { homeTabs } from '../ranking/homeTabs'
import { topicsTab } from './topicsTab'

const activeTabIdAtom = viewerAtom<string | null>(null)

export interface WorkList {
  readonly tabBars: readonly TopicsTab[]
  readonly activeTabIndex: number
}

/** The tabs of the home, and the one that is shown. */
export const workList: LoadableSource<WorkList> = {
  ...homeTabs,
  atom: atom((get) =>
    mapData(get(homeTabs.atom), (all) => {
      // Elsewhere the ranking tab shows topics.
      const tabBars = get(countryIsJapanAtom)
        ? all
        : all.map((tab): TopicsTab => ({ ...tab, contentType: 'topics' }))
      const activeId = get(activeTabIdAtom)
      const found = tabBars.findIndex(({ id }) => id === activeId)
      return { tabBars, activeTabIndex: Math.max(found, 0) }
    }),
  ),
}

export const shownTabAtom = atom((get) => {
  const { data } = get(workList.atom)
  return data?.tabBars[data.activeTabIndex]
})

const shownTopicsAtom = atom((get) => {
  const tab = get(shownTabAtom)
  return tab?.contentType === 'topics' ? topicsTab(tab.id) : undefined
})

/** Whether there are topics to see on the shown tab. */
export const hasSectionsAtom = atom((get) => {
  const topics = get(shownTopicsAtom)
  return topics !== undefined && Boolean(get(topics.atom).data?.sections.length)
})

/** The shown tab is to go back to its top. */
export const scrollToTopRequests = requests<null>()

/** Loads the home while the app still starts. A failure is ignored: the home tries again. */
export async function preloadHome(app: App): Promise<void> {
  await homeTabs.ensure(app)
  if (app.store.get(homeTabs.atom).state === 'error') return homeTabs.reset(app)
  // What a tab shows depends on the viewer's group.
  await whenAtom(app, currentUserAtom, Boolean)
  await app.store.get(shownTopicsAtom)?.ensure(app)
}

/** The first tab counts as chosen once the viewer sees it. */
export const reportFirstTab = perApp((app) => logTabSelectItem(app, app.store.get(shownTabAtom)))

/**
 * Fetches the tabs anew if something has asked for it. The tab that was shown stays, if it is still
 * there, and the others load again when they are next seen. A failure changes nothing; the next sight of
 * the home tries again.
 */
export async function refreshTabsIfRequested(app: App): Promise<void> {
  const { store } = app
  const request = store.get(homeRefreshRequestAtom)
  if (!request) return
  const before = store.get(workList.atom).data?.tabBars ?? []
  await homeTabs.refresh(app)
  const { state, data } = store.get(workList.atom)
  // With a newer request there is another refresh, which does the rest.
  if (state !== 'data' || store.get(homeRefreshRequestAtom) !== request) return
  store.set(homeRefreshRequestAtom, null)
  const shown = store.get(shownTabAtom)
  const others = new Set([...before, ...data.tabBars].map(({ id }) => id))
  for (const id of others) if (id !== shown?.id) topicsTab(id).reset(app)
  detach(app, 'Refreshing the promotions', loadFreePromos(app))
  const topics = store.get(shownTopicsAtom)
  // "Continue watching" comes with them.
  store.set(watchedEpisodesChangedAtom, false)
  await topics?.refresh(app)
  if (topics && store.get(topics.atom).state === 'error')
    store.set(watchedEpisodesChangedAtom, true)
}

const lastRankingRequest = perApp(() => ({ key: '' }))

/** Turns to the ranking that a link, a badge or an arrow asks for, once for each request. */
export async function openRanking(app: App, request: RankingNavigationRequest): Promise<void> {
  const last = lastRankingRequest(app)
  if (last.key === request.key) return
  last.key = request.key
  const { data } = await whenAtom(app, workList.atom, (list) => list.data !== undefined)
  const index = data!.tabBars.findIndex(({ contentType }) => contentType === 'ranking')
  // A later request has its own way there.
  if (index === -1 || last.key !== request.key) return
  selectTab(app, index)
  const { showRanking } = await import('../ranking/rankings')
  await showRanking(app, request)
}

export function selectTab(app: App, index: number): void {
  const { data } = app.store.get(workList.atom)
  const tab = data?.tabBars[index]
  if (!tab || index === data?.activeTabIndex) return
  // A link may turn to another tab before the home is drawn.
  reportFirstTab(app)
  logTabSelectItem(app, tab)
  app.store.set(activeTabIdAtom, tab.id)
}

/** What a tap on the home's own button does while the home is shown. */
export function reselectHome(app: App): void {
  const tab = app.store.get(shownTabAtom)
  detach(app, 'Refreshing the promotions', loadFreePromos(app))
  if (tab?.contentType === 'ranking')
    return detach(app, 'Refreshing the rankings', async () =>
      (await import('../ranking/rankings')).reloadRankings(app),
    )
  const topics = app.store.get(shownTopicsAtom)
  if (!topics) return
  scrollToTopRequests.add(app, null)
  if (app.store.get(topics.atom).state !== 'loading')
    detach(app, 'Refreshing the home', topics.load(app))
}

function logTabSelectItem(app: App, tab: TopicsTab | undefined) {
  if (tab) track.selectItem(app, 'tabList', tab.id, tab.name)
}
