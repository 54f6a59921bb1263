import { atom } from 'jotai'

import { perApp, type App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { currentUserAtom } from '../../core/currentUser'
import { detach } from '../../core/detach'
import { loadable } from '../../core/loadable'
import { requests } from '../../core/requests'
import { whenAtom } from '../../core/whenAtom'
import type { TopicsTab } from '../../models/topics'
import { TabRemoteDataSource } from '../../net/sources/tab'
import { track } from '../../net/track'
import { forgetTopicsTab, refreshTopicsTab, showTopicsTab, topicsTabAtom } from './topicsTabState'

const tabs = loadable((app: App) => TabRemoteDataSource.getTabs(app))

/** The tabs of the home as far as they are known, and the one that is shown. */
export const workListAtom = atom((get) => {
  const { state, data, error } = get(tabs.atom)
  // Elsewhere the ranking tab shows topics.
  const tabBars = data?.filter(
    ({ contentType }) => contentType === 'topics' || !get(countryIsJapanAtom),
  )
  const activeId = get(activeTabIdAtom)
  const found = tabBars?.findIndex(({ id }) => id === activeId) ?? -1
  return { state, error, tabBars, activeTabIndex: Math.max(found, 0) }
})

const activeTabIdAtom = atom<string | null>(null)

/** Whether there is something to see on the shown tab. */
export const hasSectionsAtom = atom((get) => {
  const { tabBars, activeTabIndex } = get(workListAtom)
  const tab = tabBars?.[activeTabIndex]
  return tab !== undefined && get(topicsTabAtom(tab.id)).sections.length > 0
})

/** Set it when something changed what the home shows; the tabs are fetched anew when it is seen. */
export const homeTabsRefreshRequestedAtom = atom(false)

/** The shown tab is to go back to its top. */
export const scrollToTopRequests = requests<null>()

/** Fetches the tabs for the first time, or again after a failure. */
export async function loadTabs(app: App): Promise<void> {
  if (app.store.get(tabs.atom).state !== 'loading') await tabs.load(app)
}

/** Begins to load the home while the app still starts. Of a failure nobody hears before it stands. */
export async function preloadHome(app: App): Promise<void> {
  await loadTabs(app)
  if (app.store.get(tabs.atom).state === 'error') return tabs.reset(app)
  // What a tab shows depends on the viewer's group.
  await whenAtom(app, currentUserAtom, Boolean)
  const tab = shownTab(app)
  if (tab) await showTopicsTab(app, tab.id)
}

/** The first tab counts as chosen once the viewer sees it. */
export const reportFirstTab = perApp((app) => logTabSelectItem(app, shownTab(app)))

/** The tab that was shown stays, if it is still there. Fails without a change. */
export async function reloadTabs(app: App): Promise<void> {
  if (app.store.get(tabs.atom).state !== 'data') return
  const before = shownTab(app)
  tabs.set(app, await TabRemoteDataSource.getTabs(app))
  const { tabBars = [] } = app.store.get(workListAtom)
  const shown = shownTab(app)
  for (const { id } of [...tabBars, ...(before ? [before] : [])])
    if (id !== shown?.id) forgetTopicsTab(app, id)
  if (shown) await refreshTopicsTab(app, shown.id)
}

export function refreshTabsIfRequested(app: App): void {
  if (!app.store.get(homeTabsRefreshRequestedAtom)) return
  app.store.set(homeTabsRefreshRequestedAtom, false)
  detach(app, 'Refreshing the tabs of the home', reloadTabs(app))
}

export function selectTab(app: App, index: number): void {
  const { tabBars, activeTabIndex } = app.store.get(workListAtom)
  const tab = tabBars?.[index]
  if (!tab || index === activeTabIndex) return
  logTabSelectItem(app, tab)
  app.store.set(activeTabIdAtom, tab.id)
}

/** What a tap on the home's own button does while the home is shown. */
export function reselectHome(app: App): void {
  const tab = shownTab(app)
  if (!tab) return
  scrollToTopRequests.add(app, null)
  detach(app, 'Refreshing the home', refreshTopicsTab(app, tab.id))
}

function shownTab(app: App): TopicsTab | undefined {
  const { tabBars, activeTabIndex } = app.store.get(workListAtom)
  return tabBars?.[activeTabIndex]
}

function logTabSelectItem(app: App, tab: TopicsTab | undefined) {
  if (tab) track.selectItem(app, 'tabList', tab.id, tab.name)
}
