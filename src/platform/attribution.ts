export interface AttributionConfiguration {
  readonly appToken: string
  readonly environment: 'production' | 'sandbox'
  readonly externalDeviceId: string
  readonly onAttributionChanged: () => void
  readonly onDeferredLink: (link: string) => void
}

export interface AttributionEvent {
  readonly token: string
  readonly revenue?: { readonly amount: number; readonly currency: string }
  readonly parameters?: Readonly<Record<string, string>>
}

export interface Attribution {
  start(configuration: AttributionConfiguration): Promise<void>
  /** The attribution id of this installation, or null while there is none. */
  deviceId(): Promise<string | null>
  trackEvent(event: AttributionEvent): Promise<void>
  /** The long link behind a short one, or null when there is nothing to resolve. */
  resolveLink(link: string): Promise<string | null>
  setUserId(userId: string): Promise<void>
}
