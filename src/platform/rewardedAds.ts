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
   * Plays it over the app, once. Resolves when it has gone: to true for a viewer who watched to the end.
   * Rejects as `load` does when it can't be shown.
   */
  show(onShown: () => void): Promise<boolean>
}
