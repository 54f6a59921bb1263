import { createStore } from 'jotai'

import type { Platform } from '../platform/platform'
import { systemClock, type Clock } from './clock'
import type { EnvironmentConfig } from './environment'
import { createLogger, type Logger } from './logger'
import { preferenceLoader, type PreferenceStore } from './preferences'

export type Store = ReturnType<typeof createStore>

/**
 * The one container of the process: pass it to every action, as in `openWork(app, { workId })`.
 * State lives in atoms beside the functions that change it, and their values in `store`.
 */
export interface App {
  readonly platform: Platform
  readonly environment: EnvironmentConfig
  readonly clock: Clock
  readonly logger: Logger
  readonly store: Store
  preferences(): Promise<PreferenceStore>
}

export function createApp(
  platform: Platform,
  environment: EnvironmentConfig,
  { clock = systemClock, logger = createLogger(clock) }: { clock?: Clock; logger?: Logger } = {},
): App {
  return {
    platform,
    environment,
    clock,
    logger,
    store: createStore(),
    preferences: preferenceLoader(platform.preferences, clock),
  }
}

/**
 * A value of which each App has one, made when it is first asked for, such as a client that waits
 * for the device id: `const restClient = perApp((app) => createRestClient(app))`.
 */
export function perApp<T>(make: (app: App) => T): { (app: App): T; renew(app: App): void } {
  const made = new WeakMap<App, { value: T }>()
  function get(app: App): T {
    let entry = made.get(app)
    if (!entry) {
      entry = { value: make(app) }
      made.set(app, entry)
    }
    return entry.value
  }
  return Object.assign(get, { renew: (app: App) => void made.delete(app) })
}
