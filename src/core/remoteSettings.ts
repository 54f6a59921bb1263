import { atom, useAtomValue } from 'jotai'

import type { App } from './app'
import { useApp } from './useApp'

const defaults = {
  show_daily_bonus_entry: false,
  app_version_in_review: '',
  banner_display_type_master: '',
  display_type_master: '',
  tile_display_type_master: '',
  remote_endpoints: '[]',
  ads_preload_enabled: false,
} as const

type Defaults = typeof defaults
export type RemoteSetting = keyof Defaults

/** How often values have arrived. */
const arrivalsAtom = atom(0)

export async function setUpRemoteSettings({ platform, store }: App): Promise<void> {
  const { remoteConfiguration } = platform
  await remoteConfiguration.configure({ fetchTimeoutMs: 60_000, minimumFetchIntervalMs: 300_000 })
  await remoteConfiguration.setDefaults(defaults)
  await remoteConfiguration.fetchAndActivate()
  store.set(arrivalsAtom, (count) => count + 1)
}

/** A value that the service can change without a release. */
export function remoteSetting<K extends RemoteSetting>(
  app: App,
  key: K,
): Defaults[K] extends boolean ? boolean : string {
  return read(app, key) as Defaults[K] extends boolean ? boolean : string
}

/** Screens ask while they draw: a service that throws must not take them away. */
function read({ platform: { remoteConfiguration } }: App, key: RemoteSetting): boolean | string {
  try {
    return typeof defaults[key] === 'boolean'
      ? remoteConfiguration.flag(key)
      : remoteConfiguration.text(key)
  } catch {
    return defaults[key]
  }
}

/** The same for a screen, which changes when the values arrive. */
export function useRemoteSetting<K extends RemoteSetting>(key: K) {
  useAtomValue(arrivalsAtom)
  return remoteSetting(useApp(), key)
}
