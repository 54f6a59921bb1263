import { readFile } from 'node:fs/promises'

import { parse } from 'yaml'

import { createService, type Service } from '../service/service'
import { createApp, type App } from '../src/core/app'
import { createEnvironment } from '../src/core/environment'
import { createLogger, type LogRecord } from '../src/core/logger'
import { readSettings } from '../src/core/settings'
import { followViewer } from '../src/core/viewer'
import { createBrowserPlatform } from '../src/platform/browser/platform'
import { memoryStorage } from '../src/platform/browser/storage'
import type { Platform } from '../src/platform/platform'
import { createTestClock, type TestClock } from './testClock'

const origin = 'http://dorv.test'

export interface TestApp {
  readonly app: App
  readonly service: Service
  readonly clock: TestClock
  readonly logged: readonly LogRecord[]
}

/**
 * A real App over the real local back end, in one process. `platform` replaces single ports, such as
 * one that fails; `storage` and `service` of an earlier one start the app again on the same phone.
 */
export function createTestApp({
  country = 'JP',
  environment = 'local',
  languages = ['en-US'],
  service = createService({ country }),
  storage = memoryStorage(),
  clock = createTestClock(),
  platform = {},
}: {
  country?: string
  environment?: string
  languages?: readonly string[]
  service?: Service
  storage?: Storage
  clock?: TestClock
  platform?: Partial<Platform>
} = {}): TestApp {
  const settings = readSettings({ DORV_ENVIRONMENT: environment })
  const fetch: typeof globalThis.fetch = async (input, init) => {
    const url = new URL(input instanceof Request ? input.url : input, origin)
    return service.fetch(new Request(url, init))
  }
  const browser = createBrowserPlatform({ ...settings, origin, fetch, storage })
  const phone: Partial<Platform> = {
    device: { ...browser.device, languages: () => languages },
    lifecycle: { current: () => 'resumed', onChange: () => () => {}, restart: () => {} },
    screen: {
      lockOrientation: async () => {},
      setImmersive: async () => {},
      keepAwake: async () => {},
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
  followViewer(app)
  return { app, service, clock, logged }
}
