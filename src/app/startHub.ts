import type { App } from '../core/app'
import { sleep } from '../core/clock'
import { currentUserAtom } from '../core/currentUser'
import { detach } from '../core/detach'
import { onReturn } from '../core/runState'
import { loadUntilThere } from '../core/tryAgain'
import { reportLogin } from '../features/account/reportLogin'
import { preloadRewardedAds } from '../features/ads/rewardedAds'
import { coinBalance } from '../features/coins/coinBalance'
import { watchUncreditedPayments } from '../features/coins/uncreditedPayments'
import { recommendFeed } from '../features/feed/recommendFeed'
import { followFirstWatched } from '../features/home/refreshWatched'
import { startReminders } from '../features/notifications/startReminders'
import { followFreePromos } from '../features/promotions/freePromos'
import { dailyBonus } from '../features/rewards/dailyBonus'
import { followDailyBonus } from '../features/rewards/followDailyBonus'
import { preloadDailyBonusDialog } from '../features/rewards/showDailyBonusDialog'
import { preloadVendorOffers } from '../features/rewards/vendorOffers'
import { followAttribution } from '../features/store/syncAttributionIds'
import { subscriptionPlans } from '../features/subscription/plans'
import { followRenewals } from '../features/subscription/renewalFailure'
import { followStore } from '../features/subscription/syncSubscription'
import { hubIsInJapan } from '../navigation/hubCountry'
import { refreshUser } from '../net/signedInUser'
import { LoginHistoryRemoteDataSource } from '../net/sources/loginHistory'
import { whenQuiet } from '../ui/whenQuiet'

interface HubStep {
  readonly name: string
  /** May return a function that ends it when the hub is left. */
  run(app: App): unknown
}

/**
 * What begins with the hub, in this order. No step waits for another, and none can fail the others.
 */
const hubSteps: readonly HubStep[] = [
  { name: 'Reading the viewer', run: readUser },
  { name: 'Starting the reminders', run: startReminders },
  { name: 'Looking at the subscription', run: followStore },
  { name: 'Naming the viewer to the store', run: followAttribution },
  { name: 'Looking for failed renewals', run: followRenewals },
  { name: 'Counting the coins', run: (app) => loadUntilThere(app, coinBalance) },
  { name: 'Crediting what was paid', run: watchUncreditedPayments },
  { name: 'Recording the log-ins', run: recordLogins },
  { name: 'Reporting the login', run: reportLogin },
  { name: 'Getting the daily bonus ready', run: preloadDailyBonusDialog },
  { name: 'Counting the draws of the day', run: (app) => loadUntilThere(app, dailyBonus) },
  { name: 'Following the daily bonus', run: followDailyBonus },
  { name: 'Counting down the promotions', run: followFreePromos },
  { name: 'Following what is watched first', run: followFirstWatched },
  { name: 'Getting ready what may be needed', run: prepareOthers },
]

/** Runs the steps; the returned function ends those that go on. */
export function startHub(app: App): () => void {
  const ends: (() => void)[] = []
  for (const { name, run } of hubSteps) {
    detach(app, name, () => {
      const result = run(app)
      if (typeof result === 'function') ends.push(result as () => void)
      return result
    })
  }
  return () => ends.forEach((end) => end())
}

const CALM_MS = 5_000
const PATIENCE_MS = 60_000

/** Gets ready what may be needed later, one after another, and only while the viewer waits for nothing. */
function prepareOthers(app: App): () => void {
  const others = [
    () => subscriptionPlans.ensure(app),
    () => hubIsInJapan(app) && recommendFeed.ensure(app),
    () => preloadVendorOffers(app),
    () => preloadRewardedAds(app),
  ]
  const left = new AbortController()
  detach(app, 'Getting ready what may be needed', async () => {
    await sleep(app.clock, CALM_MS)
    for (const prepare of others) {
      await whenQuiet(app, PATIENCE_MS)
      if (left.signal.aborted) return
      void prepare()
    }
  })
  return () => left.abort()
}

async function readUser(app: App) {
  if (app.store.get(currentUserAtom)) return
  // The home works without it, and the call itself has reported the failure.
  await refreshUser(app).catch(() => {})
}

/** Records a log-in now, and at each return to the app. */
function recordLogins(app: App) {
  const record = () =>
    detach(app, 'Recording a log-in', LoginHistoryRemoteDataSource.createLoginHistory(app))
  record()
  return onReturn(app, record)
}
