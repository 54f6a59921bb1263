/*
 * Shows the tab that the hub's location names, and keeps those opened earlier mounted but not
 * visible. A tap goes through the stack, which changes the location; from that the current tab and
 * the list of opened ones are worked out anew. Each opened tab gets a page object of its own,
 * derived from the hub's, so its content can use it like any page.
 */
import { useAtomValue } from 'jotai'
import { createElement, useMemo, useRef, useState } from 'react'

import { currentUserAtom } from '../core/currentUser'
import { useApp } from '../core/useApp'
import { useTexts } from '../i18n/locale'
import { PageFrame } from '../navigation/PageFrame'
import { usePageComponent } from '../navigation/pages'
import type { Location } from '../navigation/route'
import { go } from '../navigation/stack'
import { usePage, type Page } from '../navigation/usePage'
import styles from './HubPage.module.css'
import { HubTabBar } from './HubTabBar'
import { tabsOf, type HubTab } from './hubTabs'
import { NotFoundPage } from './NotFoundPage'
import { LateSpinner, Unfetched } from './UnfetchedPage'

/** The main tabs side by side, each kept as the viewer left it, above their bar. */
export function HubPage() {
  const app = useApp()
  const hub = usePage()
  // Worked out once per mount. The tab objects stay the same from then on, which the comparison in
  // `select` relies on.
  const [tabs] = useState(() => tabsOf(app))
  // Undefined while the location's route belongs to none of the tabs; then no button is marked.
  const current = tabs.find(({ route }) => route === hub.location?.route)
  const opened = useOpenedTabs(hub.location)
  const user = useAtomValue(currentUserAtom)
  const texts = useTexts()

  function select(tab: HubTab) {
    if (tab === current) tab.onTappedAgain?.(app)
    else go(app, tab.route())
  }

  return (
    <div className={styles.hub}>
      <main>
        {opened.map((location) => (
          <TabView
            key={location.route.path}
            hub={hub}
            location={location}
            label={tabs.find(({ route }) => route === location.route)?.label(texts)}
            current={location.route === hub.location?.route}
          />
        ))}
      </main>
      <HubTabBar
        tabs={tabs}
        current={current}
        hasBadge={Boolean(user?.hasNewsBadge || user?.hasNotificationBadge)}
        onSelect={select}
      />
    </div>
  )
}

/** The last location of each tab that was opened so far. */
function useOpenedTabs(location: Location | undefined): readonly Location[] {
  // Starts empty and grows as tabs are visited, so a tab costs nothing before its first visit.
  const [opened, setOpened] = useState<readonly Location[]>([])
  if (!location || opened.includes(location)) return opened
  // In a steady order: an element that moves in the document loses its scroll position.
  const at = opened.findIndex(({ route }) => route === location.route)
  // With [home, library], a new library location replaces the one at index 1, while a first visit
  // to my page is added as the third. `with` copies the list, so the state is not changed in
  // place.
  const next = at === -1 ? [...opened, location] : opened.with(at, location)
  // Set while rendering, so React renders again at once. That pass finds the location in the list
  // and returns early, which ends the loop.
  setOpened(next)
  return next
}

const loading = (
  <Unfetched>
    <LateSpinner />
  </Unfetched>
)

interface TabViewProps {
  hub: Page
  location: Location
  label: string | undefined
  current: boolean
}

function TabView({ hub, location, label, current }: TabViewProps) {
  const { route, args } = location
  const scroller = useRef<HTMLDivElement>(null)
  // Without a component for the route, NotFoundPage is drawn in its place within the tab.
  const component = usePageComponent(route)
  // A tab behind another one counts as covered even when the hub itself is in front.
  const covered = hub.covered || !current
  // The spread comes first, so the tab's own name, location, cover state and scroller win over the
  // hub's.
  const page = useMemo(
    () => ({ ...hub, name: route.pageName, location, covered, scroller }),
    [hub, route, location, covered],
  )
  return (
    <PageFrame page={page} label={label} visible={current} loading={loading}>
      {createElement(component ?? NotFoundPage, args as object)}
    </PageFrame>
  )
}
