/*
 * Turns the parameters of an event into the values that the event log reads from the path of a
 * URL. The log gets no parameter names, so a value is known by its position alone, and a change of
 * order in a list changes what the log understands. Two events choose their list by a parameter,
 * the others look it up in the table. Parameters that no list names are dropped without notice.
 */
import type {
  DorvAnalyticsEventName,
  DorvAnalyticsEventParamName,
  EventParameters,
} from './eventNames'

type Names = readonly DorvAnalyticsEventParamName[]

/** Which parameters the event log wants of an event, in its order. All others want none. */
const segments: Partial<Record<DorvAnalyticsEventName, Names>> = {
  abTestAssignment: ['experimentKey', 'variant'],
  adjustDeferredDeeplinkReceived: ['deeplinkUri', 'platform'],
  episodeView: ['episodeId', 'plan', 'deviceOs', 'platform'],
  imageTopicsSelectItem: ['itemListId', 'itemId', 'position'],
  liveActivityPermissionStatus: ['itemName'],
  localPushOpened: ['pushNotificationUuid', 'pushNotificationType', 'seasonId'],
  localPushScheduled: ['pushNotificationUuid', 'pushNotificationType', 'seasonId', 'workId'],
  lockedEpisodeTap: ['seasonId', 'episodeId'],
  pipUsage: ['duration'],
  premiumAppealDialogSubscriptionPurchase: ['premiumAppealDialogType'],
  purchase: ['currency', 'revenue', 'contentType'],
  pushPermissionAppealResult: ['itemName'],
  pushPermissionStatus: ['itemName'],
  rankingItemInteraction: ['seasonId', 'rankingGenre', 'rankingPeriod'],
  recommendTabCreativeViewProgress: ['creativeId', 'viewPercentage'],
  recommendTabCtaTap: ['creativeId'],
  rewardedAdLoadCompleted: ['itemName'],
  rewardedAdLoadFailed: ['itemName', 'errorCode'],
  rewardedAdLoaded: ['itemName'],
  search: ['searchTerm'],
  selectItem: ['itemListId', 'itemId', 'itemName'],
  subscriptionPurchase: ['currency', 'revenue', 'contentType', 'plan'],
  tapPremiumAppealDialog: ['premiumAppealDialogType'],
  viewItem: ['itemId', 'itemUrl'],
  viewPremiumAppealDialog: ['premiumAppealDialogType'],
}

/**
 * Both lists hold names in snake case, so `workList` would match neither and give the screen
 * alone.
 */
const screensWithItem = ['work_list', 'episode_player']
const screensWithPrevious = [
  'recommend_feed',
  'work_detail',
  'search',
  'my_page',
  'purchase_coin',
  'account_setting',
  'offer_wall',
  'purchase_history',
]

export function eventLogSegments(
  event: DorvAnalyticsEventName,
  parameters: EventParameters,
): string[] {
  return namesFor(event, parameters).map((name) => {
    // `??` replaces only null and undefined, so a position of 0 is sent as 0.
    const value = String(parameters[name] ?? '')
    // NULL holds the place of a missing value, as the later ones would otherwise move up.
    return value === '' ? 'NULL' : encodeURIComponent(value)
  })
}

function namesFor(event: DorvAnalyticsEventName, { screen, contentType }: EventParameters): Names {
  if (event === 'screenView') {
    if (screensWithItem.includes(String(screen))) return ['screen', 'previousScreen', 'itemId']
    return screensWithPrevious.includes(String(screen)) ? ['screen', 'previousScreen'] : ['screen']
  }
  if (event === 'selectContent')
    return contentType === 'episode_player_play'
      ? ['contentType', 'itemId', 'viewingMethod']
      : ['contentType', 'itemId']
  // An event without an entry, such as `sessionStart`, gives an empty list and so no segments.
  return segments[event] ?? []
}
