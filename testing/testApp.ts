import { readFile } from 'node:fs/promises'

import { parse } from 'yaml'

import { createService, type Service } from '../service/service'
import { createApp, type App } from '../src/core/app'
import { createEnvironment } from '../src/core/environment'
import { createLogger, type LogRecord } from '../src/core/logger'
import { readSettings } from '../src/core/settings'
import { followViewer } from '../src/core/viewer'
import { en } from '../src/i18n/en'
import { showTexts } from '../src/i18n/locale'
import { readTable } from '../src/i18n/texts'
import { createBrowserPlatform } from '../src/platform/browser/platform'
import { memoryStorage, type TextStorage } from '../src/platform/browser/storage'
import type { PayBy } from '../src/platform/browser/store/store'
import type { AppLifecycle } from '../src/platform/lifecycle'
import type { Platform } from '../src/platform/platform'
import { countRequest, createTestClock, type TestClock } from './testClock'
import { createTestVideo, type TestVideo } from './testVideo'

export type { Failure } from '../service/controls'

const origin = 'http://dorv.test'
const english = readTable(en)

export interface TestApp {
  readonly app: App
  readonly service: Service
  readonly clock: TestClock
  readonly logged: readonly LogRecord[]
  readonly video: TestVideo
  /** How the viewer answers the vendors' own screens; change it between two steps. */
  readonly viewer: {
    /** Null for somebody who closes the store's sheet. */
    paysBy: PayBy | null
    watchesAds: boolean
    /** The Google account that they choose; null for somebody who closes the chooser. */
    account: string | null
  }
  /** The viewer leaves the app or comes back; it hears of that from `startRunState` on. */
  turnTo(state: AppLifecycle): void
  /** The phone has found a network again. */
  reconnect(): void
  /** What the buttons of the store's own page do, such as 'payOrders', 'cancel' or 'failPayment'. */
  changeAtStore(change: string): Promise<void>
}

/**
 * A real App over the real local back end, in one process. `platform` replaces single ports, such as
 * one that fails; `storage` and `service` of an earlier one start the app again on the same phone.
 */
export function createTestApp({
  country = 'JP',
  environment = 'local',
  languages = ['en-US'],
  now,
  service = createService({ country, now }),
  storage = memoryStorage(),
  clock = createTestClock(),
  platform = {},
}: {
  country?: string
  environment?: string
  languages?: readonly string[]
  /** The back end's clock; the true time when left out. */
  now?: () => Date
  service?: Service
  storage?: TextStorage
  clock?: TestClock
  platform?: Partial<Platform>
} = {}): TestApp {
  const settings = readSettings({ DORV_ENVIRONMENT: environment })
  const fetch: typeof globalThis.fetch = async (input, init) => {
    const url = new URL(input instanceof Request ? input.url : input, origin)
    const { latencyMs, failures } = service.controls
    const isHeldUp = latencyMs > 0 || failures.some(({ answer }) => answer === 'hang')
    const answer = service.fetch(new Request(url, init))
    return isHeldUp ? answer : countRequest(answer)
  }
  const viewer: TestApp['viewer'] = {
    paysBy: 'card',
    watchesAds: true,
    account: 'mika@example.com',
  }
  const browser = createBrowserPlatform({
    ...settings,
    origin,
    fetch,
    storage,
    checkout: async (_, pay) => viewer.paysBy && pay(viewer.paysBy),
    prepareSpot: async () => async (listener) => {
      listener.onShown()
      if (viewer.watchesAds) listener.onEarned()
    },
    async showOffers(offers, complete) {
      for (const offer of offers) await complete(offer)
    },
    chooseAccount: async (_, signIn) => (viewer.account ? signIn(viewer.account) : null),
  })
  const video = createTestVideo(clock)
  let turnTo: TestApp['turnTo'] = () => {}
  const reconnections = new Set<() => void>()
  const phone: Partial<Platform> = {
    video,
    device: { ...browser.device, languages: () => languages },
    lifecycle: {
      current: () => 'resumed',
      onChange(listener) {
        turnTo = listener
        return () => {}
      },
      restart: () => {},
    },
    connection: {
      isOnline: () => true,
      onRestored(listener) {
        reconnections.add(listener)
        return () => reconnections.delete(listener)
      },
    },
    screen: {
      lockOrientation: async () => {},
      setImmersive: async () => {},
      onImmersiveEnd: () => () => {},
      keepAwake: async () => {},
      vibrate: () => {},
    },
    readPackagedFile: async (path) =>
      parse(await readFile(new URL(`../${path}`, import.meta.url), 'utf8')),
    badges: { isSupported: async () => false, remove: async () => {} },
  }
  const logged: LogRecord[] = []
  const app = createApp(
    { ...browser, ...phone, ...platform },
    createEnvironment(settings, origin),
    {
      clock,
      logger: createLogger(clock, (record) => logged.push(record)),
    },
  )
  showTexts(app.store, 'en', english)
  followViewer(app)
  return {
    app,
    service,
    clock,
    logged,
    video,
    viewer,
    turnTo: (state) => turnTo(state),
    reconnect: () => reconnections.forEach((tell) => tell()),
    async changeAtStore(change) {
      const account = JSON.parse(storage.getItem('dorv/store/account')!) as string
      const init = { method: 'POST', headers: { 'store-account': account } }
      const { status } = await fetch(`${origin}/store/account/${change}`, init)
      if (status !== 303) throw new Error(`The store has no change "${change}"`)
    },
  }
}
