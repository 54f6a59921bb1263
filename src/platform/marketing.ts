export interface Marketing {
  setUserId(userId: string): Promise<void>
  setUserProfile(key: string, value: string | number | boolean | Date): Promise<void>
  track(event: string, properties?: Readonly<Record<string, string | number>>): Promise<void>
  /** Where the service's own push messages reach the phone. */
  setPushToken(token: string): Promise<void>
  /** Shows what the service's campaigns have for this moment, such as 'episodeUnlockSheet'. */
  showPopup(trigger: string): Promise<void>
  /** Links that a campaign message of the service asks to open. */
  onOpenLink(listener: (link: string) => void): () => void
}

/** The marketing service of a short-video platform, which measures its own campaigns. */
export interface VideoMarketing {
  start(options: {
    accessToken: string
    appId: string
    platformAppId: string
    debug: boolean
    trackPurchases: boolean
    enhancedPostbacks: boolean
  }): Promise<void>
  /** `customData` is JSON text. */
  track(event: string, customData?: string): Promise<void>
}
