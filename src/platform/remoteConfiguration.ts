export interface RemoteConfiguration {
  configure(settings: { fetchTimeoutMs: number; minimumFetchIntervalMs: number }): Promise<void>
  setDefaults(defaults: Readonly<Record<string, string | boolean>>): Promise<void>
  fetchAndActivate(): Promise<void>
  text(key: string): string
  flag(key: string): boolean
  /** All that it holds, once it is ready. */
  inspect(): Promise<RemoteConfigurationReport>
}

export interface RemoteConfigurationReport {
  readonly parameters: readonly RemoteParameter[]
  readonly fetchStatus: 'noFetchYet' | 'success' | 'failure' | 'throttle'
  /** Of the last fetch that succeeded. */
  readonly fetchedAt?: Date
}

export interface RemoteParameter {
  readonly key: string
  readonly text: string
  /** `default`: from the app itself; `static`: from nowhere. */
  readonly source: 'static' | 'default' | 'remote'
}
