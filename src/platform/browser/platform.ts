import { createJournal } from '../journal'
import type { Platform } from '../platform'
import { PlatformError } from '../platformError'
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
}

/** The phone as a browser can give it. */
export function createBrowserPlatform(surroundings: Surroundings): Platform {
  const { storage, fetch, origin } = surroundings
  const journal = createJournal()
  const kept = (name: string) => section(storage, name)
  return {
    journal,
    analytics: telemetry.journalledAnalytics(journal),
    applicationLinks: browserApplicationLinks(surroundings.linkDomain),
    attribution: telemetry.journalledAttribution(journal, kept('attribution')),
    authentication: browserAuthentication(fetch, origin, kept('authentication'), () =>
      window.prompt('Google', 'viewer@example.com'),
    ),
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
    screen: browserScreen(),
    secureStore: browserKeyValueStore(kept('secure')),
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
