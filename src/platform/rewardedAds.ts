/** The ad service's code for having no ad to show. */
export const NO_AD = '3'

/** Films of advertisers for which the app gives something. */
export interface RewardedAds {
  /**
   * Fetches an ad of this unit, so that it can begin at once. Rejects with a PlatformError whose code is
   * the number of the ad service, such as NO_AD.
   */
  load(unitId: string): Promise<RewardedAd>
  /** Opens the service's own screen about the ads of this app; rejects when it can't. */
  openInspector(): Promise<void>
}

export interface RewardedAd {
  /**
   * Plays it over the app, once, and keeps all taps from what lies below. Resolves when it has gone. Rejects
   * as `load` does when it can't be shown.
   */
  show(listener: AdListener): Promise<void>
}

export interface AdListener {
  /** It covers the screen. Its film may still wait for the viewer. */
  onShown(): void
  /** The viewer has watched to the end. */
  onEarned(): void
}
