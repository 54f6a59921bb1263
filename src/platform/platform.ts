/*
 * Gathers the ports into one object type, through which code can reach the phone and the vendors'
 * services without importing an implementation. The imports are of types alone, so they vanish
 * when compiled and load no module. Every member is required and readonly: an implementation has
 * to supply each port, and none can be replaced through this type.
 */
import type { Analytics } from './analytics'
import type { ApplicationLinks } from './applicationLinks'
import type { Attribution } from './attribution'
import type { Authentication } from './authentication'
import type { Badges } from './badges'
import type { Clipboard } from './clipboard'
import type { Connection } from './connection'
import type { CrashReports } from './crashReports'
import type { Device } from './device'
import type { Experiments } from './experiments'
import type { Http } from './http'
import type { Journal } from './journal'
import type { KeyValueStore } from './keyValueStore'
import type { PackagedLicence } from './licences'
import type { Lifecycle } from './lifecycle'
import type { LocalNotifications } from './localNotifications'
import type { Marketing, VideoMarketing } from './marketing'
import type { OfferWall } from './offerWall'
import type { PerformanceMonitor } from './performance'
import type { PushMessaging } from './pushMessaging'
import type { Release } from './release'
import type { RemoteConfiguration } from './remoteConfiguration'
import type { Review } from './review'
import type { RewardedAds } from './rewardedAds'
import type { Screen } from './screen'
import type { Share } from './share'
import type { Store } from './store'
import type { Video } from './video'
import type { WebView } from './webView'

/** All that the app asks of the phone and of its vendors' services. */
export interface Platform {
  readonly analytics: Analytics
  readonly applicationLinks: ApplicationLinks
  readonly attribution: Attribution
  readonly authentication: Authentication
  readonly badges: Badges
  /**
   * Without its import this name would still resolve, to the DOM's own `Clipboard`; the same goes
   * for `Screen`.
   */
  readonly clipboard: Clipboard
  readonly connection: Connection
  readonly crashReports: CrashReports
  readonly device: Device
  readonly experiments: Experiments
  /**
   * Its `HttpFailure` is no `PlatformError`, so a catch that looks for the latter misses it; a
   * `StoreError` is one.
   */
  readonly http: Http
  readonly inAppReview: Review
  readonly lifecycle: Lifecycle
  readonly localNotifications: LocalNotifications
  readonly marketing: Marketing
  readonly offerWall: OfferWall
  readonly performance: PerformanceMonitor
  /**
   * Of the same type as `secureStore`: the compiler doesn't notice when the two are mixed up.
   */
  readonly preferences: KeyValueStore
  readonly pushMessaging: PushMessaging
  readonly release: Release
  readonly remoteConfiguration: RemoteConfiguration
  readonly rewardedAds: RewardedAds
  readonly screen: Screen
  readonly secureStore: KeyValueStore
  readonly share: Share
  readonly store: Store
  readonly video: Video
  readonly videoMarketing: VideoMarketing
  readonly webView: WebView
  /**
   * Required even where no service is simulated. One from `createJournal` keeps 1000 entries by
   * default: the 1001st pushes out the first.
   */
  readonly journal: Journal
  /** The content of a YAML file that is packaged with the app, such as 'assets/feature/feature.yaml'. */
  readPackagedFile(path: string): Promise<unknown>
  /** Of all that others made and that is packaged with the app. */
  readLicences(): Promise<readonly PackagedLicence[]>
}
