export interface PackageInfo {
  readonly packageName: string
  readonly version: string
  readonly buildNumber: string
}

export interface Device {
  /** Stays the same until the app is removed; empty when the phone gives none. */
  deviceId(): Promise<string>
  packageInfo(): Promise<PackageInfo>
  /** The advertising id, or empty when the viewer has switched it off. */
  advertisingId(): Promise<string>
  timeZone(): Promise<string>
  /** Language tags in the viewer's order, such as 'ja-JP'. */
  languages(): readonly string[]
  /** Returns the way to stop listening. */
  onLanguagesChanged(listener: () => void): () => void
  /** Called each time the viewer shakes the phone. Returns the way to stop listening. */
  onShake(listener: () => void): () => void
  /** How the phone is connected; empty for any other way. */
  networkType(): Promise<'mobile' | 'wifi' | ''>
  readonly model: string
  readonly osVersion: string
  /** A tablet is at least 600 logical pixels wide, however it is held. */
  readonly type: 'phone' | 'tablet'
}
