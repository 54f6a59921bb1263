/**
 * Holds the vocabulary of analytics: the names that code may use for events, parameters, screens
 * and traces, and how they are written when sent. Names are in camel case here, and `snakeCase`
 * turns them into the form that the uploads send. The marketing events are the exception, with a
 * fixed text for each key. The unions exist for the compiler alone, so a name that reaches the
 * code as plain text is not checked at run time.
 */
export type DorvAnalyticsEventName =
  | 'abTestAssignment'
  | 'adid'
  | 'adjustDeferredDeeplinkReceived'
  | 'dailyBonusLiveActivityPopupActivation'
  | 'dailyBonusLiveActivityPopupInteraction'
  | 'episodeTransitionBlockToastShown'
  | 'episodeView'
  | 'imageTopicsSelectItem'
  | 'liveActivityPermissionStatus'
  | 'localPushOpened'
  | 'localPushScheduled'
  | 'lockedEpisodeTap'
  | 'pipUsage'
  | 'premiumAppealDialogSubscriptionPurchase'
  | 'purchase'
  | 'pushNotificationOptInConversion'
  | 'pushPermissionAppealActivation'
  | 'pushPermissionAppealResult'
  | 'pushPermissionStatus'
  | 'rankingItemInteraction'
  | 'recommendTabCreativeViewProgress'
  | 'recommendTabCtaTap'
  | 'rewardedAdLoadCompleted'
  | 'rewardedAdLoadFailed'
  | 'rewardedAdLoaded'
  | 'screenView'
  | 'search'
  | 'selectContent'
  | 'selectItem'
  | 'sessionStart'
  | 'signUp'
  | 'subscriptionPurchase'
  | 'tapFullScreenFromWorkDetail'
  | 'tapPremiumAppealDialog'
  | 'tapPurchaseDiscountSaleConfirmDialog'
  | 'tapWorkDetailFromFullScreenCancellation'
  | 'tapWorkDetailFromFullScreenEpisode'
  | 'usedFreeAfterWait'
  | 'viewDiscountSaleConfirmDialog'
  | 'viewItem'
  | 'viewPremiumAppealDialog'
  | 'viewedFreeAfterWait'

/**
 * These names are the keys of `EventParameters` and the entries of the event log's lists, so a
 * name removed here stops both from compiling where it is used. The back end receives them in
 * snake case, `itemListId` as item_list_id, while the event log receives only the values.
 */
export type DorvAnalyticsEventParamName =
  | 'abtestPattern'
  | 'adid'
  | 'contentType'
  | 'creativeId'
  | 'currency'
  | 'deeplinkUri'
  | 'deviceOs'
  | 'duration'
  | 'episodeId'
  | 'errorCode'
  | 'experimentKey'
  | 'itemId'
  | 'itemListId'
  | 'itemName'
  | 'itemUrl'
  | 'language'
  | 'measures'
  | 'plan'
  | 'platform'
  | 'position'
  | 'premiumAppealDialogType'
  | 'previousScreen'
  | 'previousSeasonId'
  | 'pushNotificationType'
  | 'pushNotificationUuid'
  | 'rankingGenre'
  | 'rankingPeriod'
  | 'revenue'
  | 'screen'
  | 'searchTerm'
  | 'seasonId'
  | 'tappedSettings'
  | 'userId'
  | 'variant'
  | 'viewPercentage'
  | 'viewingMethod'
  | 'workId'

/**
 * Absent and null mean the same to both channels: the back end gets no item, the event log gets
 * NULL. An empty text differs, as the back end still gets an item for it.
 */
export type EventParameters = {
  readonly [N in DorvAnalyticsEventParamName]?: string | number | null
}

/**
 * The event log compares its `screen` parameter with names in snake case, so `workDetail` has to
 * pass through `snakeCase` before it counts there.
 */
export type ScreenName =
  | 'accountSetting'
  | 'episodePlayer'
  | 'freePromoEvent'
  | 'library'
  | 'myPage'
  | 'offerWall'
  | 'purchaseCoin'
  | 'purchaseHistory'
  | 'recommendFeed'
  | 'search'
  | 'signup'
  | 'webContents'
  | 'welcome'
  | 'workDetail'
  | 'workList'

/**
 * A union of its own, so `uploadEvent` does not accept `pfBkt`; `sessionStart` stands in both.
 */
export type AttributionEventName =
  | 'sessionStart'
  | 'welcomeBkt'
  | 'registrationBkt'
  | 'pfBkt'
  | 'monthlySubscription'
  | 'firstMonthlySubscription'
  | 'weeklySubscription'
  | 'firstWeeklySubscription'

export type PerformanceTrace =
  | 'appLaunchToHome'
  | 'displayFirstTopicsOnHome'
  | 'playFirstEpisodeOnWorkDetail'
  | 'playFirstVideoOnRecommendFeed'
  | 'playNextVideoOnRecommendFeed'
  | 'setupRemoteConfig'
  | 'setupUserLocation'

/**
 * The texts cannot be derived from the keys: `purchaseSubscription` stands for "[Done]
 * Subscription successful".
 */
export const marketingEvents = {
  startViewing: '[Done] Start viewing',
  watched90PercentOfEpisode: '[Done] Watched 90 percent of episode',
  watched100PercentOfEpisode: '[Done] Watched 100 percent of episode',
  usedWaitFreeTicket: '[Done] Used wait free ticket',
  usedCommercialFreeTicket: '[Done] Used commercial free ticket',
  startViewingLastEpisode: '[Done] Start viewing last episode',
  tapHomeScreenThumbnail: '[Tap] Home Screen thumbnail',
  tapRankingScreenThumbnail: '[Tap] Ranking Screen thumbnail',
  tapSearchScreenThumbnail: '[Tap] Search Screen thumbnail',
  purchaseCoins: '[Done] Purchase coins',
  purchaseEpisode: '[Done] Purchase episode',
  purchaseSubscription: '[Done] Subscription successful',
  showMyPage: '[Show] My Page',
  hideMyPage: '[Hide] My Page',
  backToHomeFromWorkDetail: '[Screen] Home (After Watching) ',
  tapDailyBonusWatchCommercialButton: '[Tap] Daily bonus watch commercial button',
  showPaidOnlyEpisodeUnlockSheet: '[Show] Paid only episode unlock sheet',
  showPurchaseCoinSheet: '[Show] Purchase coin sheet',
  closeCoinPurchaseScreen: '[Close] Coin purchase screen',
  readyForReproPopup: '[Ready] Ready for Repro popup',
  getTopicVariants: '[Done] Get topic variant',
} as const

export type MarketingEventName = keyof typeof marketingEvents

/** The name on the wire: `workDetail` is sent as work_detail. */
export function snakeCase(name: string): string {
  // A capital gets its underscore only right after a small letter, so a run of capitals is not
  // split: `itemURL` would become item_uRL. Names already in snake case pass unchanged.
  return name.replace(/(?<=[a-z])[A-Z]/g, (letter) => `_${letter.toLowerCase()}`)
}
