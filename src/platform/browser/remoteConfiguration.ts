/*
 * Fetches named values from the back end, keeps the last set in the given section and answers
 * reads from there, with defaults in memory behind it. Reads never wait for the network: while a
 * fetch runs or after it fails, they give what an earlier one stored.
 */
import { PlatformError } from '../platformError'
import type { RemoteConfiguration, RemoteConfigurationReport } from '../remoteConfiguration'
import type { Section } from './storage'

type Values = Readonly<Record<string, string | boolean>>

export function browserRemoteConfiguration(
  fetch: typeof globalThis.fetch,
  origin: string,
  kept: Section,
): RemoteConfiguration {
  let limits = { fetchTimeoutMs: 60_000, minimumFetchIntervalMs: 0 }
  let defaults: Values = {}
  let failure: RemoteConfigurationReport['fetchStatus'] | undefined
  // A remote false or empty text still wins over its default; only a missing or null value falls
  // through.
  const read = (key: string) => kept.get<Values>('active')?.[key] ?? defaults[key]
  return {
    async configure(settings) {
      limits = settings
    },
    async setDefaults(values) {
      defaults = values
    },
    async fetchAndActivate() {
      const fetchedAt = kept.get<number>('fetchedAt') ?? 0
      const age = Date.now() - fetchedAt
      // Below zero when the phone's clock has gone back since.
      if (age >= 0 && age < limits.minimumFetchIntervalMs) return
      // Set ahead of the request, so that a timeout or an unreadable body leaves it standing, too.
      failure = 'failure'
      const response = await fetch(`${origin}/remote-configuration`, {
        signal: AbortSignal.timeout(limits.fetchTimeoutMs),
      })
      if (response.status === 429) failure = 'throttle'
      if (!response.ok)
        throw new PlatformError('FetchFailed', `Remote settings: ${response.status}`)
      kept.set('active', await response.json())
      // Written last, so a failed try doesn't start the interval anew. With an interval of 60 000,
      // a call after 59 999 ms is skipped and one after 60 000 fetches.
      kept.set('fetchedAt', Date.now())
      failure = undefined
    },
    text: (key) => String(read(key) ?? ''),
    flag: (key) => ['true', '1'].includes(String(read(key))),
    async inspect() {
      const remote = kept.get<Values>('active') ?? {}
      const fetchedAt = kept.get<number>('fetchedAt')
      return {
        parameters: Object.entries({ ...defaults, ...remote }).map(([key, value]) => ({
          key,
          text: String(value),
          source: key in remote ? 'remote' : 'default',
        })),
        fetchStatus: failure ?? (fetchedAt ? 'success' : 'noFetchYet'),
        fetchedAt: fetchedAt ? new Date(fetchedAt) : undefined,
      }
    },
  }
}
