/*
 * Declares the places of the app with `route` and works out where the page of a work begins. Each
 * constant is both the function that builds a location and the identity of its route: `redirect`,
 * `openWork` and the map of pages compare or look up the constant itself, so a second declaration
 * with the same path would be a different route. The type arguments fix what a caller passes and
 * what the page gives back, while `path` and `query` decide what shows in the location's text.
 */
import type { Avatar } from '../models/user'
import { route } from './route'

/** The result of a page that sells something. */
export type PageResult = 'subscriptionChanged' | 'targetCoinReached'

/**
 * The type below is derived from this list, so a value added here is known to both at once.
 */
export const premiumAppealDialogTypes = [
  'paidOnlyEpisode',
  'seasonCompleted',
  'cmFreeExhausted',
] as const
export type PremiumAppealDialogType = (typeof premiumAppealDialogTypes)[number]

/** Asks the home for its ranking; two requests for the same one differ in their key. */
export interface RankingNavigationRequest {
  /**
   * `redirect` fills it from a counter, as '1', '2' and so on.
   */
  readonly key: string
  readonly genre?: string
  readonly period?: string
}

/**
 * Handed over whole as the `entry` of a page, and so never part of a location's text.
 */
export interface WebPageEntry {
  readonly title: string
  readonly url: string
}

// The tabs of the hub

export const workListLocation = route<{ ranking?: RankingNavigationRequest }>({
  path: '/workList',
  tab: true,
})
/**
 * A tab is also instant unless told otherwise, as `route` takes `instant` from `tab`.
 */
export const recommendFeedLocation = route({ path: '/recommendFeed', tab: true })
export const favoriteLocation = route({ path: '/favorite', tab: true })
export const myPageLocation = route({ path: '/mypage', tab: true })

/** Leads to the home, with its ranking open where the service has rankings. */
export const rankingLocation = route<{ genre?: string; period?: string }>({
  path: '/ranking',
  query: ['genre', 'period'],
})

// Start-up and status

export const splashLocation = route({ path: '/', instant: true })
/**
 * Not a tab, so `instant` has to be given here; without it the page would slide.
 */
export const welcomeLocation = route({ path: '/welcome', instant: true })
export const tosLocation = route({ path: '/tos', instant: true })
export const loadingLocation = route({ path: '/loading', instant: true })
export const errorLocation = route({ path: '/error', instant: true })
export const forceUpdateLocation = route({ path: '/force-update', instant: true })
export const maintenanceLocation = route({ path: '/maintenance', instant: true })

// Works

export const workDetailLocation = route<WorkDetailArguments>({
  path: '/workdetail/:workId',
  query: ['seasonId', 'episodeId', 'restartPoint', 'source'],
  pageName: 'workDetailPage',
})
export const searchLocation = route({ path: '/search' })
export const freePromoEventLocation = route<{ freePromoId: string }>({
  path: '/free-promo-event',
  query: ['freePromoId'],
})
/**
 * The id is escaped when it is filled in: 'a/b' gives '/creator-detail/a%2Fb'.
 */
export const creatorDetailLocation = route<{ creatorId: string }>({
  path: '/creator-detail/:creatorId',
})
/**
 * The address is escaped into the query, so a `?` or `&` of its own does not break up the text.
 */
export const eventPageLocation = route<{ url: string }>({ path: '/event-page', query: ['url'] })

// Account

export const signupLocation = route({ path: '/signup' })
export const accountInheritDescriptionLocation = route({ path: '/account-inherit-description' })
export const accountInheritSelectLocation = route({ path: '/account-inherit-select' })
export const accountRegisterLocation = route({ path: '/account-register' })
export const accountSettingLocation = route({ path: '/account-setting' })
export const accountDeletionLocation = route({ path: '/account-deletion' })
export const accountDeletionCompletedLocation = route({ path: '/account-deletion-completed' })
/** The result is true when the profile was changed. */
export const editProfileLocation = route<object, true>({ path: '/edit-profile' })
/** The result is the chosen avatar. */
export const avatarListLocation = route<{ current: Avatar }, Avatar>({ path: '/avatar-list' })
export const userIdLocation = route({ path: '/user-id' })
/**
 * The ids are in neither path nor query: the text is the same for every work, and the page gets
 * them from its arguments alone.
 */
export const identityVerificationLocation = route<{
  workId: string
  seasonId?: string
  episodeId?: string
}>({ path: '/identity-verification', pageName: 'identityWebViewScreen' })

// Coins, subscription and rewards

export const purchaseCoinLocation = route<{ targetCoin?: number }, PageResult>({
  path: '/purchase-coin',
  query: ['targetCoin'],
})
export const purchaseHistoryLocation = route({ path: '/purchase-history' })
/**
 * A flag that is false is left out of the text but stays in the arguments: `{
 * isAutoPopAfterPurchase: false }` reads just '/subscription-detail'.
 */
export const subscriptionDetailLocation = route<
  { isAutoPopAfterPurchase?: boolean; premiumAppealDialogType?: PremiumAppealDialogType },
  PageResult
>({
  path: '/subscription-detail',
  query: ['isAutoPopAfterPurchase', 'premiumAppealDialogType'],
})
export const mySubscriptionLocation = route({ path: '/my_subscription' })
/**
 * In the query the entry would turn into '[object Object]', so it travels in the arguments only.
 */
export const paymentMethodLocation = route<{ entry: WebPageEntry }>({ path: '/payment_method' })
export const subscriptionFaqLocation = route<{ entry: WebPageEntry }>({ path: '/subscription_faq' })
/**
 * None of these show in the text, so two locations with different entrypoints can't be told apart
 * by it.
 */
export const offerWallLocation = route<{
  isDeviceInJapan: boolean
  entrypoint: string
  directUrl?: string
}>({ path: '/offer-wall' })

// News, help and legal pages

export const newsLocation = route<{ newsId: string }>({ path: '/news/:newsId' })
export const announceListLocation = route({ path: '/announce-list' })
export const announceDetailLocation = route<{ newsId: string }>({
  path: '/announce-detail/:newsId',
})
export const faqLocation = route<{ entry: WebPageEntry }>({ path: '/faq' })
/** With an agree button the result is true once the viewer has agreed. */
export const serviceTermsLocation = route<{ shouldDisplayAgreeTosButton?: boolean }, true>({
  path: '/service-terms',
  query: ['shouldDisplayAgreeTosButton'],
})
export const privacyPolicyLocation = route({ path: '/privacy-policy' })
export const specificCommercialTransactionsLocation = route({
  path: '/specific-commercial-transactions',
})
export const licenseLocation = route({ path: '/license' })

// Tools for testers: marked as pure, they are not in a build that has no use for them

export const debugLocation = /* @__PURE__ */ route({ path: '/debug' })
export const buttonsPreviewLocation = /* @__PURE__ */ route({ path: '/buttons-preview' })
export const remoteEndpointSelectorLocation = /* @__PURE__ */ route({
  path: '/remote-endpoint-selector',
  instant: true,
})

export type TrafficSource = 'SearchResult' | 'SearchRanking'

/**
 * Any mix of the optional fields is allowed; `workDetailRoute` settles which of them count.
 */
export interface WorkDetailArguments {
  readonly workId: string
  readonly seasonId?: string
  readonly episodeId?: string
  /** In whole seconds. */
  readonly restartPoint?: number
  readonly source?: TrafficSource
}

/** Where the page of a work begins. */
export type WorkDetailRoute = { readonly workId: string; readonly source?: TrafficSource } & (
  | { readonly start: 'work' }
  | { readonly start: 'season'; readonly seasonId: string }
  | { readonly start: 'episode'; readonly episodeId: string }
  | { readonly start: 'episodeRecommend'; readonly seasonId: string; readonly restartPoint: number }
)

/**
 * Tries the most specific start first: a season with a restart point, then an episode, then a
 * season, then the work itself. The order matters, since callers may give several at once: with
 * episode 9 and season 7 but no restart point the page begins at episode 9, and the season is
 * dropped.
 */
export function workDetailRoute({
  workId,
  seasonId,
  episodeId,
  restartPoint,
  source,
}: WorkDetailArguments): WorkDetailRoute {
  // Goes into every result, so the source survives whichever start is chosen.
  const work = { workId, source }
  // Compared with undefined because 0 is a valid restart point; a plain truth test would send it
  // on to the episode. An `episodeId` given along with it is not passed on.
  if (restartPoint !== undefined && seasonId) {
    return { ...work, start: 'episodeRecommend', seasonId, restartPoint }
  }
  // A restart point without a season gets this far and is ignored: work 42 with 120 seconds and
  // nothing else begins as 'work'.
  if (episodeId) return { ...work, start: 'episode', episodeId }
  if (seasonId) return { ...work, start: 'season', seasonId }
  return { ...work, start: 'work' }
}
