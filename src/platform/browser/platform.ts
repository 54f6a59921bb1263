import { createJournal } from '../journal'
import type { Platform } from '../platform'
import { PlatformError } from '../platformError'
import { browserRewardedAds, type PrepareSpot } from './ads/rewardedAds'
import { browserApplicationLinks } from './applicationLinks'
import { browserAuthentication } from './authentication'
import { browserBadges } from './badges'
import { browserDevice } from './device'
import { browserHttp } from './http'
import { browserKeyValueStore } from './keyValueStore'
import { browserLifecycle } from './lifecycle'
import { browserLocalNotifications, journalledPushMessaging } from './notifications'
import { browserRemoteConfiguration } from './remoteConfiguration'
import { browserScreen } from './screen'
import { section } from './storage'
import { browserStore, type Checkout } from './store/store'
import * as telemetry from './telemetry'
import { browserWebView } from './webView'

export interface Surroundings {
  readonly storage: Storage
  readonly fetch: typeof globalThis.fetch
  /** Where the back end's identity service and remote settings answer. */
  readonly origin: string
  readonly linkDomain: string
  readonly packageName: string
  readonly version: string
  readonly buildNumber: string
  /** What stands in for the viewer where nothing can be drawn. */
  readonly checkout?: Checkout
  readonly prepareSpot?: PrepareSpot
}

const checkoutOnScreen: Checkout = async (order, pay) =>
  (await import('./store/sheet')).showCheckout(order, pay)
const spotOnScreen: PrepareSpot = async (url) => (await import('./ads/spot')).prepareSpot(url)

/** The phone as a browser can give it. */
export function createBrowserPlatform(surroundings: Surroundings): Platform {
  const { storage, fetch, origin } = surroundings
  const journal = createJournal()
  const kept = (name: string) => section(storage, name)
  const authentication = browserAuthentication(fetch, origin, kept('authentication'), () =>
    window.prompt('Google', 'viewer@example.com'),
  )
  const { checkout = checkoutOnScreen, prepareSpot = spotOnScreen } = surroundings
  return {
    journal,
    analytics: telemetry.journalledAnalytics(journal),
    applicationLinks: browserApplicationLinks(surroundings.linkDomain),
    attribution: telemetry.journalledAttribution(journal, kept('attribution')),
    authentication,
    badges: browserBadges(),
    crashReports: telemetry.journalledCrashReports(journal),
    device: browserDevice(kept('device'), surroundings),
    experiments: telemetry.storedExperiments(journal, kept('experiments')),
    http: browserHttp(fetch),
    lifecycle: browserLifecycle(),
    localNotifications: browserLocalNotifications(journal, kept('notifications')),
    marketing: telemetry.journalledMarketing(journal),
    performance: telemetry.journalledPerformance(journal),
    preferences: browserKeyValueStore(kept('preferences')),
    pushMessaging: journalledPushMessaging(journal, kept('push')),
    remoteConfiguration: browserRemoteConfiguration(fetch, origin, kept('remoteConfiguration')),
    rewardedAds: browserRewardedAds(fetch, origin, prepareSpot),
    screen: browserScreen(),
    secureStore: browserKeyValueStore(kept('secure')),
    store: browserStore(fetch, origin, kept('store'), authentication, checkout),
    videoMarketing: telemetry.journalledVideoMarketing(journal),
    webView: browserWebView(fetch),
    async readPackagedFile(path) {
      const { packagedFiles } = await import('./packagedFiles')
      const name = `/${path}`
      if (!(name in packagedFiles)) throw new PlatformError('NotFound', `No packaged file ${path}`)
      return packagedFiles[name]
    },
  }
}
