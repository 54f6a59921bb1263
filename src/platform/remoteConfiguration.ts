export interface RemoteConfiguration {
  configure(settings: { fetchTimeoutMs: number; minimumFetchIntervalMs: number }): Promise<void>
  setDefaults(defaults: Readonly<Record<string, string | boolean>>): Promise<void>
  fetchAndActivate(): Promise<void>
  text(key: string): string
  flag(key: string): boolean
}
