/*
 * Shows the home as a pager of tabs once the work list has loaded, and sets off what arriving
 * there calls for: ending the launch, reporting the screen and refreshing what may be out of date.
 * The page's effects depend on their order, because the first starts a trace that the last one
 * stops. Below it, the tabs hold back floating entries, moving buttons and popups until the home
 * is quiet or the launch steps are done. Tabs and their selection live in the store, so the
 * components keep only the quiet flag themselves.
 */
import { useAtomValue } from 'jotai'
import { Suspense, useEffect, useState } from 'react'

import { perApp } from '../../core/app'
import { appEventsAtom, hasAppEvent } from '../../core/appEvents'
import { detach } from '../../core/detach'
import { homeRefreshRequestAtom } from '../../core/homeRefresh'
import { onReturn } from '../../core/runState'
import { useApp } from '../../core/useApp'
import type { TopicsTab } from '../../models/topics'
import type { RankingNavigationRequest } from '../../navigation/routes'
import { track } from '../../net/track'
import { TabPager } from '../../ui/controls/TabPager'
import { FloatingButtonContext } from '../../ui/layers/FloatingPlace'
import { lazyView } from '../../ui/lazyView'
import { ErrorView } from '../../ui/states/ErrorView'
import { LoadedView } from '../../ui/states/LoadedView'
import { whenQuiet } from '../../ui/whenQuiet'
import { RankingSkeleton } from '../ranking/RankingSkeleton'
import { isBalloonDueAtom } from '../rewards/CoinRewardBalloon'
import { appealAfterSeason } from './appealAfterSeason'
import { HomeFloatingEntry } from './HomeFloatingEntry'
import { HomeHeaderButtons, RoundSearchButton } from './HomeHeaderButtons'
import styles from './HomePage.module.css'
import { refreshWatched } from './refreshWatched'
import {
  hasSectionsAtom,
  openRanking,
  refreshTabsIfRequested,
  reportFirstTab,
  selectTab,
  workList,
  type WorkList,
} from './tabs'
import { TopicsSkeleton } from './TopicsSkeleton'
import { TopicsTabView } from './TopicsTabView'

/** What floats and what moves comes when the home itself is there. */
const PATIENCE_MS = 15_000

/**
 * Loaded apart from the home. Tabs preloads it once things are quiet; a viewer who is quicker sees
 * its skeleton meanwhile.
 */
const RankingView = lazyView(async () => (await import('../ranking/RankingView')).RankingView)
const HomePopups = lazyView(async () => (await import('../promotions/HomePopups')).HomePopups)

/** The first screen of the hub: the service's tabs, each with its sections. */
export function HomePage({ ranking }: { ranking?: RankingNavigationRequest }) {
  const app = useApp()
  const hasSections = useAtomValue(hasSectionsAtom)
  const refreshRequest = useAtomValue(homeRefreshRequestAtom)

  // All this runs again each time the home comes back into view.
  useEffect(() => {
    // Has to stay in the first effect: React runs a component's effects in the order they are
    // written, and this starts the trace that the last one stops.
    endLaunch(app)
    track.screen(app, 'workList')
    detach(app, 'Appealing after a season', appealAfterSeason(app))
    const refresh = () => detach(app, 'Refreshing what was watched', refreshWatched(app))
    refresh()
    // Also refreshes when the app itself is returned to, and hands React the function that ends
    // this when the effect is cleaned up.
    return onReturn(app, refresh)
  }, [app])

  // A plan may begin or end while the home is in view.
  useEffect(() => {
    if (refreshRequest) detach(app, 'Refreshing the tabs of the home', refreshTabsIfRequested(app))
  }, [app, refreshRequest])

  // Runs again for each new request object, so a home that is already open can be led to another
  // ranking.
  useEffect(() => {
    if (ranking) detach(app, 'Opening a ranking', openRanking(app, ranking))
  }, [app, ranking])

  // After the trace has begun: the sections may have come before the page.
  useEffect(() => {
    if (hasSections) track.stopTrace(app, 'displayFirstTopicsOnHome')
  }, [app, hasSections])

  const skeleton = (
    <div className={styles.loading}>
      <TopicsSkeleton />
    </div>
  )
  // A list without tabs has loaded without an error, so LoadedView would show it; it is turned
  // into an error with a retry here.
  return (
    <LoadedView source={workList} skeleton={skeleton}>
      {(list) =>
        list.tabBars.length > 0 ? (
          <Tabs {...list} />
        ) : (
          <ErrorView error={undefined} onRetry={() => workList.retry(app)} />
        )
      }
    </LoadedView>
  )
}

function Tabs({ tabBars, activeTabIndex }: WorkList) {
  const app = useApp()
  const isAlone = tabBars.length === 1
  // Read from the atom and not once, so the popups appear as soon as the event is added while the
  // home is in view.
  const isLaunchDone = useAtomValue(appEventsAtom).includes('permissionStepDone')
  const [isQuiet, setIsQuiet] = useState(false)
  useEffect(() => reportFirstTab(app), [app])
  useEffect(() => {
    // One moment releases both the floating entry and the header's way to coins. The flag never
    // goes back while the tabs are mounted, so neither is withdrawn by later activity.
    void whenQuiet(app, PATIENCE_MS).then(() => {
      setIsQuiet(true)
      void RankingView.preload()
    })
  }, [app])
  return (
    <div className={styles.home}>
      <FloatingButtonContext value={isQuiet && <HomeFloatingEntry />}>
        <TabPager
          tabs={tabBars}
          active={activeTabIndex}
          onSelect={(index) => {
            selectTab(app, index)
            // Turning to a tab also puts the coin balloon away, just as pressing its button does.
            app.store.set(isBalloonDueAtom, false)
          }}
          buttons={<HomeHeaderButtons hasTurn={isQuiet} />}
          renderPage={(tab, isActive) => <TabPage {...tab} isActive={isActive} isAlone={isAlone} />}
        />
      </FloatingButtonContext>
      {isAlone && <RoundSearchButton />}
      <Suspense>{isLaunchDone && <HomePopups />}</Suspense>
    </div>
  )
}

function TabPage({
  id,
  contentType,
  isActive,
  isAlone,
}: TopicsTab & { isActive: boolean; isAlone: boolean }) {
  // The tab's type picks the view. Ranking takes no tab id, and needs its own Suspense so that
  // loading its code replaces just this page and not the whole pager.
  switch (contentType) {
    case 'topics':
      return <TopicsTabView tabId={id} isActive={isActive} isAlone={isAlone} />
    case 'ranking':
      return (
        <Suspense fallback={<RankingSkeleton />}>
          <RankingView isInView={isActive} />
        </Suspense>
      )
  }
}

/** Once a process: what comes later is no launch. */
const endLaunch = perApp((app) => {
  // When an account was created, the arrival counts as a registration, and the time since launch
  // is thrown away instead of being recorded.
  if (hasAppEvent(app, 'accountCreated')) {
    track.attribution(app, 'registrationBkt')
    track.discardTrace(app, 'appLaunchToHome')
  } else track.stopTrace(app, 'appLaunchToHome')
  // Started in both cases: the wait for the first sections is measured for new accounts, too.
  track.startTrace(app, 'displayFirstTopicsOnHome')
})
