import type { App } from './app'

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

export async function setUpRemoteSettings({ platform }: App): Promise<void> {
  const { remoteConfiguration } = platform
  await remoteConfiguration.configure({ fetchTimeoutMs: 60_000, minimumFetchIntervalMs: 300_000 })
  await remoteConfiguration.setDefaults(defaults)
  await remoteConfiguration.fetchAndActivate()
}

/** A value that the service can change without a release. */
export function remoteSetting<K extends RemoteSetting>(
  app: App,
  key: K,
): Defaults[K] extends boolean ? boolean : string {
  const { remoteConfiguration } = app.platform
  const value =
    typeof defaults[key] === 'boolean'
      ? remoteConfiguration.flag(key)
      : remoteConfiguration.text(key)
  return value as Defaults[K] extends boolean ? boolean : string
}
