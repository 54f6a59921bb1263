import type { App } from '../core/app'
import { storedCountryCode } from '../core/country'
import { whenAtom } from '../core/whenAtom'
import { hasSignedUp } from '../features/account/accountMarks'
import { preloadWelcomePictures } from '../features/account/welcomePictures'
import { page, type BoundPage } from '../navigation/pages'
import {
  accountDeletionCompletedLocation,
  accountDeletionLocation,
  accountInheritDescriptionLocation,
  accountInheritSelectLocation,
  accountRegisterLocation,
  accountSettingLocation,
  announceDetailLocation,
  announceListLocation,
  avatarListLocation,
  creatorDetailLocation,
  editProfileLocation,
  errorLocation,
  eventPageLocation,
  faqLocation,
  favoriteLocation,
  forceUpdateLocation,
  freePromoEventLocation,
  identityVerificationLocation,
  licenseLocation,
  loadingLocation,
  maintenanceLocation,
  myPageLocation,
  mySubscriptionLocation,
  newsLocation,
  offerWallLocation,
  paymentMethodLocation,
  privacyPolicyLocation,
  purchaseCoinLocation,
  purchaseHistoryLocation,
  recommendFeedLocation,
  searchLocation,
  serviceTermsLocation,
  signupLocation,
  specificCommercialTransactionsLocation,
  splashLocation,
  subscriptionDetailLocation,
  subscriptionFaqLocation,
  tosLocation,
  userIdLocation,
  welcomeLocation,
  workDetailLocation,
  workListLocation,
} from '../navigation/routes'
import { startPageAtom } from '../navigation/startPage'
import { lazyView } from '../ui/lazyView'
import { preloadAppDialog } from '../ui/layers/showAppDialog'
import { BottomSheet } from '../ui/layers/showBottomSheet'
import { SidePanel } from '../ui/layers/showSidePanel'
import { LoadingPage } from './LoadingPage'
import { SplashPage } from './SplashPage'
import { StartErrorPage } from './StartErrorPage'

export const HubPage = lazyView(async () => (await import('./HubPage')).HubPage)
const HomePage = lazyView(async () => (await import('../features/home/HomePage')).HomePage)
const WelcomePage = lazyView(
  async () => (await import('../features/account/WelcomePage')).WelcomePage,
)
const SignupPage = lazyView(async () => (await import('../features/account/SignupPage')).SignupPage)

const ServiceWebPage = lazyView(
  async () => (await import('../features/links/ServiceWebPage')).ServiceWebPage,
)

/**
 * Which page a route opens. What leads to a route that is missing here is not shown. Every page but
 * the first is a chunk of its own:
 *
 *     page(searchLocation, lazyView(async () => (await import('…/SearchPage')).SearchPage)),
 */
export const pages: readonly BoundPage[] = [
  page(splashLocation, SplashPage),
  page(loadingLocation, LoadingPage),
  page(welcomeLocation, WelcomePage),
  page(signupLocation, SignupPage),
  page(
    tosLocation,
    lazyView(async () => (await import('../features/account/RevisedTermsPage')).RevisedTermsPage),
  ),
  page(
    serviceTermsLocation,
    lazyView(async () => (await import('../features/account/ServiceTermsPage')).ServiceTermsPage),
  ),
  page(
    privacyPolicyLocation,
    lazyView(async () => (await import('../features/account/PrivacyPolicyPage')).PrivacyPolicyPage),
  ),
  page(
    accountInheritDescriptionLocation,
    lazyView(
      async () =>
        (await import('../features/account/AccountInheritDescriptionPage'))
          .AccountInheritDescriptionPage,
    ),
  ),
  page(
    accountInheritSelectLocation,
    lazyView(
      async () =>
        (await import('../features/account/AccountInheritSelectPage')).AccountInheritSelectPage,
    ),
  ),
  page(
    accountSettingLocation,
    lazyView(
      async () => (await import('../features/account/AccountSettingPage')).AccountSettingPage,
    ),
  ),
  page(
    accountRegisterLocation,
    lazyView(
      async () => (await import('../features/account/AccountRegisterPage')).AccountRegisterPage,
    ),
  ),
  page(
    accountDeletionLocation,
    lazyView(
      async () => (await import('../features/account/AccountDeletionPage')).AccountDeletionPage,
    ),
  ),
  page(
    accountDeletionCompletedLocation,
    lazyView(
      async () =>
        (await import('../features/account/AccountDeletionCompletedPage'))
          .AccountDeletionCompletedPage,
    ),
  ),
  page(
    editProfileLocation,
    lazyView(async () => (await import('../features/account/EditProfilePage')).EditProfilePage),
  ),
  page(
    avatarListLocation,
    lazyView(async () => (await import('../features/account/AvatarListPage')).AvatarListPage),
  ),
  page(
    identityVerificationLocation,
    lazyView(
      async () =>
        (await import('../features/account/IdentityVerificationPage')).IdentityVerificationPage,
    ),
  ),
  page(workListLocation, HomePage),
  page(
    recommendFeedLocation,
    lazyView(async () => (await import('../features/feed/RecommendFeedPage')).RecommendFeedPage),
  ),
  page(
    favoriteLocation,
    lazyView(async () => (await import('../features/library/LibraryPage')).LibraryPage),
  ),
  page(
    searchLocation,
    lazyView(async () => (await import('../features/search/SearchPage')).SearchPage),
  ),
  page(
    freePromoEventLocation,
    lazyView(
      async () => (await import('../features/promotions/FreePromoEventPage')).FreePromoEventPage,
    ),
  ),
  page(
    workDetailLocation,
    lazyView(async () => (await import('../features/work/views/WorkDetailPage')).WorkDetailPage),
  ),
  page(
    purchaseHistoryLocation,
    lazyView(
      async () => (await import('../features/library/PurchaseHistoryPage')).PurchaseHistoryPage,
    ),
  ),
  page(
    subscriptionDetailLocation,
    lazyView(
      async () =>
        (await import('../features/subscription/SubscriptionDetailPage')).SubscriptionDetailPage,
    ),
  ),
  page(
    mySubscriptionLocation,
    lazyView(
      async () => (await import('../features/subscription/MySubscriptionPage')).MySubscriptionPage,
    ),
  ),
  page(
    purchaseCoinLocation,
    lazyView(async () => (await import('../features/rewards/CoinPurchasePage')).CoinPurchasePage),
  ),
  page(
    offerWallLocation,
    lazyView(async () => (await import('../features/rewards/OfferWallPage')).OfferWallPage),
  ),
  page(paymentMethodLocation, ServiceWebPage),
  page(subscriptionFaqLocation, ServiceWebPage),
  page(
    eventPageLocation,
    lazyView(async () => (await import('../features/links/WebContentsPage')).WebContentsPage),
  ),
  page(
    creatorDetailLocation,
    lazyView(
      async () => (await import('../features/work/views/CreatorDetailPage')).CreatorDetailPage,
    ),
  ),
  page(
    myPageLocation,
    lazyView(async () => (await import('../features/mypage/MyPage')).MyPage),
  ),
  page(
    announceListLocation,
    lazyView(async () => (await import('../features/mypage/AnnounceListPage')).AnnounceListPage),
  ),
  page(
    announceDetailLocation,
    lazyView(
      async () => (await import('../features/mypage/AnnounceDetailPage')).AnnounceDetailPage,
    ),
  ),
  page(
    newsLocation,
    lazyView(async () => (await import('../features/mypage/NewsPage')).NewsPage),
  ),
  page(
    faqLocation,
    lazyView(async () => (await import('../features/mypage/HelpPage')).HelpPage),
  ),
  page(
    specificCommercialTransactionsLocation,
    lazyView(
      async () =>
        (await import('../features/mypage/CommercialTransactionsPage')).CommercialTransactionsPage,
    ),
  ),
  page(
    userIdLocation,
    lazyView(async () => (await import('../features/mypage/UserIdPage')).UserIdPage),
  ),
  page(
    licenseLocation,
    lazyView(async () => (await import('../features/mypage/LicensePage')).LicensePage),
  ),
  // In the first chunk: it has to show without a connection.
  page(errorLocation, StartErrorPage),
  page(
    forceUpdateLocation,
    lazyView(async () => (await import('./ForceUpdatePage')).ForceUpdatePage),
  ),
  page(
    maintenanceLocation,
    lazyView(async () => (await import('./MaintenancePage')).MaintenancePage),
  ),
]

/** Fetches the first page and what it shows while the start-up still decides to open it. */
export async function preloadFirstPage(app: App): Promise<void> {
  if (!(await hasSignedUp.read(app))) {
    void WelcomePage.preload()
    // Earlier they would hold up the answers for which the start waits.
    await whenAtom(app, startPageAtom, ({ data }) => data === 'welcome')
    void SignupPage.preload()
    preloadWelcomePictures(app)
    // Drawing the home takes a slow phone a while: its answers are on their way meanwhile.
    await whenAtom(app, startPageAtom, ({ data }) => data === 'home')
  }
  HubPage.preload()
  HomePage.preload()
  const { preloadHome } = await import('../features/home/tabs')
  // Without a country the back end would answer in another language than later.
  if (await storedCountryCode(app)) await preloadHome(app)
}

/** With them on the phone a tap finds its page, and a question its dialog. */
export const preloadOthers: readonly (() => Promise<void>)[] = [
  HubPage.preload,
  preloadAppDialog,
  BottomSheet.preload,
  SidePanel.preload,
  ...pages.flatMap(({ component }) => component.preload ?? []),
]
