import { useAtomValue } from 'jotai'
import { useEffect } from 'react'

import { perApp } from '../../core/app'
import { hasAppEvent } from '../../core/appEvents'
import { useApp } from '../../core/useApp'
import { track } from '../../net/track'
import { ErrorView } from '../../ui/states/ErrorView'
import { TabPager } from '../../ui/controls/TabPager'
import { HomeHeaderButtons } from './HomeHeaderButtons'
import styles from './HomePage.module.css'
import { TopicsSkeleton } from './TopicsSkeleton'
import { TopicsTab } from './TopicsTab'
import {
  hasSectionsAtom,
  loadTabs,
  refreshTabsIfRequested,
  reportFirstTab,
  selectTab,
  workListAtom,
} from './workList'

/** The first screen of the hub: the service's tabs, each with its sections. */
export function HomePage() {
  const app = useApp()
  const { state, error, tabBars, activeTabIndex } = useAtomValue(workListAtom)
  const hasSections = useAtomValue(hasSectionsAtom)

  // All this runs again each time the home comes back into view.
  useEffect(() => {
    endLaunch(app)
    track.screen(app, 'workList')
    refreshTabsIfRequested(app)
  }, [app])

  // After the trace has begun: the sections may have come before the page.
  useEffect(() => {
    if (hasSections) track.stopTrace(app, 'displayFirstTopicsOnHome')
  }, [app, hasSections])

  useEffect(() => {
    if (state === 'idle') void loadTabs(app)
  }, [app, state])

  const hasTabs = Boolean(tabBars?.length)
  useEffect(() => {
    if (hasTabs) reportFirstTab(app)
  }, [app, hasTabs])

  if (tabBars?.length)
    return (
      <TabPager
        tabs={tabBars}
        active={activeTabIndex}
        onSelect={(index) => selectTab(app, index)}
        buttons={<HomeHeaderButtons />}
        renderPage={({ id }, isActive) => (
          <TopicsTab tabId={id} isActive={isActive} isAlone={tabBars.length === 1} />
        )}
      />
    )
  if (state === 'error' || state === 'data')
    return <ErrorView error={error} onRetry={() => loadTabs(app)} />
  return (
    <div className={styles.loading}>
      <TopicsSkeleton />
    </div>
  )
}

/** Once a process: what comes later is no launch. */
const endLaunch = perApp((app) => {
  if (hasAppEvent(app, 'accountCreated')) {
    track.attribution(app, 'registrationBkt')
    track.discardTrace(app, 'appLaunchToHome')
  } else track.stopTrace(app, 'appLaunchToHome')
  track.startTrace(app, 'displayFirstTopicsOnHome')
})
