/** A vendor's list of offers that pay the viewer once they are completed. */
export interface OfferWall {
  isConnected(): Promise<boolean>
  /** Once a run of the app. All that fails does so with a PlatformError. */
  connect(key: string): Promise<void>
  /** Who is paid for whatever is loaded from now on. */
  setUserId(userId: string): Promise<void>
  /** Gets the offers of one place in the app ready, so that they show at once. */
  load(placement: string): Promise<OfferWallContent>
}

export interface OfferWallContent {
  /** Covers the app. Resolves when the viewer has closed it. */
  show(): Promise<void>
}
