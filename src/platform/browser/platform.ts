/*
 * Puts together the browser's version of each port that the app uses. The ports share one journal,
 * and those that keep something each get a section of the same storage under their own name. What
 * a vendor would draw over the app is loaded only when needed, and callers can replace it through
 * `Surroundings`. The order of creation matters in places: notifications read the address before
 * the links do, and authentication needs the lifecycle first.
 */
import { createJournal } from '../journal'
import type { Platform } from '../platform'
import { PlatformError } from '../platformError'
import { browserRewardedAds, type PrepareSpot } from './ads/rewardedAds'
import { browserApplicationLinks } from './applicationLinks'
import { browserAuthentication, type ChooseAccount } from './authentication'
import { browserBadges } from './badges'
import { browserClipboard } from './clipboard'
import { browserConnection } from './connection'
import { browserDevice } from './device'
import { browserHttp } from './http'
import { browserKeyValueStore } from './keyValueStore'
import { browserLifecycle } from './lifecycle'
import { browserLocalNotifications, browserPushMessaging } from './notifications'
import { browserOfferWall, type ShowOffers } from './offerWall/offerWall'
import { browserRelease, startNewest } from './release'
import { browserRemoteConfiguration } from './remoteConfiguration'
import { browserScreen } from './screen'
import { browserShare } from './share'
import { section, type TextStorage } from './storage'
import { browserStore, type Checkout } from './store/store'
import * as telemetry from './telemetry'
import { browserVideo } from './video'
import { browserWebView } from './webView'

export interface Surroundings {
  readonly storage: TextStorage
  readonly fetch: typeof globalThis.fetch
  /** Where the back end's identity service and remote settings answer. */
  readonly origin: string
  readonly linkDomain: string
  readonly packageName: string
  readonly version: string
  readonly buildNumber: string
  /** What stands in for the viewer where nothing can be drawn. */
  readonly checkout?: Checkout
  /**
   * Like the other optional members, this replaces a layer on the screen, whose code is then not
   * loaded for it.
   */
  readonly prepareSpot?: PrepareSpot
  readonly showOffers?: ShowOffers
  readonly chooseAccount?: ChooseAccount
}

/** What the vendors draw over the app. */
const layers = {
  // These are functions, so that no code is fetched until one is called. `browserRelease` gets the
  // same list.
  sheet: () => import('./store/sheet'),
  spot: () => import('./ads/spot'),
  chooser: () => import('./accountChooser'),
  offers: () => import('./offerWall/showOffers'),
}

/** A layer without its code fails like a call. If a new release has taken the code away, that one starts. */
async function fetched<T>(load: () => Promise<T>): Promise<T> {
  // The caller gets the first error in any case, even if starting the new release fails too: that
  // second error would hide why the layer is missing.
  return load().catch(async (error: unknown) => {
    await startNewest().catch(() => {})
    throw error
  })
}

const checkoutOnScreen: Checkout = async (order, pay) =>
  (await fetched(layers.sheet)).showCheckout(order, pay)
const chooserOnScreen: ChooseAccount = async (from, signIn) =>
  (await fetched(layers.chooser)).chooseAccountOnScreen(from, signIn)
const offersOnScreen: ShowOffers = async (offers, complete) =>
  (await fetched(layers.offers)).showOffers(offers, complete)
/** A film may play while an ad is got ready: only one that is to be shown may start a new release. */
const spotOnScreen: PrepareSpot = async (url) => {
  // This calls the layer directly and not through `fetched`, which might start a new release in
  // the middle of a film.
  const code = await layers.spot().catch(() => undefined)
  if (code) return code.prepareSpot(url)
  // Without the code, loading still succeeds, and the second try waits until the ad is shown. By
  // then `fetched` may be used, and if the code is still missing, `show` rejects.
  return async (listener) => {
    const show = await (await fetched(layers.spot)).prepareSpot(url)
    return show(listener)
  }
}

/** The phone as a browser can give it. */
export function createBrowserPlatform(surroundings: Surroundings): Platform {
  // This `fetch` hides the global one, so the requests below go through what the caller handed in.
  const { storage, fetch, origin } = surroundings
  /** For what is asked anew after a silence: a browser holds a question back while the same one is open. */
  const ask: typeof fetch = (input, init) => fetch(input, { cache: 'no-store', ...init })
  // All ports write to this one journal, which is also part of the platform, so their entries can
  // be read together.
  const journal = createJournal()
  // The name keeps the ports apart: two under the same name would overwrite each other's keys.
  const kept = (name: string) => section(storage, name)
  // The defaults apply to each member that is left out, so a caller may replace just one of them.
  const {
    checkout = checkoutOnScreen,
    prepareSpot = spotOnScreen,
    showOffers = offersOnScreen,
    chooseAccount = chooserOnScreen,
  } = surroundings
  const lifecycle = browserLifecycle()
  // The offer wall and the store get this same object, so they act for the viewer who is signed in
  // here.
  const authentication = browserAuthentication(
    fetch,
    origin,
    kept('authentication'),
    chooseAccount,
    lifecycle.restart,
  )
  // Before the links, which take the whole address for one.
  const localNotifications = browserLocalNotifications(journal, kept('notifications'))
  return {
    journal,
    analytics: telemetry.journalledAnalytics(journal, kept('analytics')),
    applicationLinks: browserApplicationLinks(surroundings.linkDomain),
    attribution: telemetry.journalledAttribution(journal, kept('attribution')),
    authentication,
    badges: browserBadges(),
    clipboard: browserClipboard(),
    connection: browserConnection(),
    crashReports: telemetry.journalledCrashReports(journal),
    device: browserDevice(kept('device'), surroundings),
    experiments: telemetry.storedExperiments(journal, kept('experiments')),
    http: browserHttp(fetch, origin),
    inAppReview: telemetry.journalledReview(journal),
    lifecycle,
    localNotifications,
    marketing: telemetry.journalledMarketing(journal),
    offerWall: browserOfferWall(ask, origin, authentication, showOffers),
    performance: telemetry.journalledPerformance(journal),
    preferences: browserKeyValueStore(kept('preferences')),
    pushMessaging: browserPushMessaging(journal, kept('push')),
    release: browserRelease(Object.values(layers)),
    remoteConfiguration: browserRemoteConfiguration(ask, origin, kept('remoteConfiguration')),
    rewardedAds: browserRewardedAds(ask, origin, prepareSpot),
    screen: browserScreen(),
    secureStore: browserKeyValueStore(kept('secure')),
    share: browserShare(fetch),
    store: browserStore(ask, origin, kept('store'), authentication, journal, checkout),
    video: browserVideo(),
    videoMarketing: telemetry.journalledVideoMarketing(journal),
    webView: browserWebView(fetch),
    async readPackagedFile(path) {
      // Loaded at the first read, which keeps the contents of the files out of the code that
      // starts the app.
      const { packagedFiles } = await import('./packagedFiles')
      // The keys begin with a slash, the paths asked for don't: "assets/feature/a.yaml" is looked
      // up as "/assets/feature/a.yaml".
      const name = `/${path}`
      // Checked first, since an unknown path would otherwise give `undefined` instead of an error.
      if (!(name in packagedFiles)) throw new PlatformError('NotFound', `No packaged file ${path}`)
      return packagedFiles[name]
    },
    async readLicences() {
      const response = await fetch(`${origin}/licences.json`)
      // A failed connection rejects in `fetch` itself; this is for an answer with an error status.
      if (!response.ok) throw new PlatformError('NotFound', 'No licences are packaged')
      return response.json()
    },
  }
}
