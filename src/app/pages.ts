import type { ComponentType } from 'react'

import type { App } from '../core/app'
import { storedCountryCode } from '../core/country'
import { whenAtom } from '../core/whenAtom'
import { hasSignedUp } from '../features/account/accountMarks'
import { preloadWelcomePictures } from '../features/account/welcomePictures'
import { page, type BoundPage } from '../navigation/pages'
import type { Route } from '../navigation/route'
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
import { preloadAppDialog } from '../ui/layers/showAppDialog'
import { BottomSheet } from '../ui/layers/showBottomSheet'
import { SidePanel } from '../ui/layers/showSidePanel'
import { lazyView } from '../ui/lazyView'
import { LoadingPage } from './LoadingPage'
import { SplashPage } from './SplashPage'
import { StartErrorPage } from './StartErrorPage'

export const HubPage = lazyView(async () => (await import('./HubPage')).HubPage)
const HomePage = lazyView(async () => (await import('../features/home/HomePage')).HomePage)
const WelcomePage = lazyView(
  async () => (await import('../features/account/WelcomePage')).WelcomePage,
)
const SignupPage = lazyView(async () => (await import('../features/account/SignupPage')).SignupPage)

type LaterPages = typeof import('./laterPages')

/** The first screen goes without the list of the others' files, and without their icons. */
function later<Args extends object>(load: (all: LaterPages) => Promise<ComponentType<Args>>) {
  return lazyView(async () => load(await import('./laterPages')))
}

function laterPage<Args extends object, Result>(
  route: Route<Args, Result>,
  load: (all: LaterPages) => Promise<ComponentType<Args>>,
): BoundPage {
  return page(route, later(load))
}

const workPage = laterPage(workDetailLocation, (all) => all.WorkDetailPage())

/**
 * Which page a route opens. One that is missing here opens `NotFoundPage`. Every page but the first is a
 * chunk of its own, which laterPages.ts names. They are fetched in this order: tabs are one tap away.
 */
export const pages: readonly BoundPage[] = [
  page(workListLocation, HomePage),
  laterPage(recommendFeedLocation, (all) => all.RecommendFeedPage()),
  laterPage(favoriteLocation, (all) => all.LibraryPage()),
  laterPage(myPageLocation, (all) => all.MyPage()),
  page(splashLocation, SplashPage),
  page(loadingLocation, LoadingPage),
  page(welcomeLocation, WelcomePage),
  page(signupLocation, SignupPage),
  laterPage(tosLocation, (all) => all.RevisedTermsPage()),
  laterPage(serviceTermsLocation, (all) => all.ServiceTermsPage()),
  laterPage(privacyPolicyLocation, (all) => all.PrivacyPolicyPage()),
  laterPage(accountInheritDescriptionLocation, (all) => all.AccountInheritDescriptionPage()),
  laterPage(accountInheritSelectLocation, (all) => all.AccountInheritSelectPage()),
  laterPage(accountSettingLocation, (all) => all.AccountSettingPage()),
  laterPage(accountRegisterLocation, (all) => all.AccountRegisterPage()),
  laterPage(accountDeletionLocation, (all) => all.AccountDeletionPage()),
  laterPage(accountDeletionCompletedLocation, (all) => all.AccountDeletionCompletedPage()),
  laterPage(editProfileLocation, (all) => all.EditProfilePage()),
  laterPage(avatarListLocation, (all) => all.AvatarListPage()),
  laterPage(identityVerificationLocation, (all) => all.IdentityVerificationPage()),
  laterPage(searchLocation, (all) => all.SearchPage()),
  laterPage(freePromoEventLocation, (all) => all.FreePromoEventPage()),
  workPage,
  laterPage(purchaseHistoryLocation, (all) => all.PurchaseHistoryPage()),
  laterPage(subscriptionDetailLocation, (all) => all.SubscriptionDetailPage()),
  laterPage(mySubscriptionLocation, (all) => all.MySubscriptionPage()),
  laterPage(purchaseCoinLocation, (all) => all.CoinPurchasePage()),
  laterPage(offerWallLocation, (all) => all.OfferWallPage()),
  laterPage(paymentMethodLocation, (all) => all.ServiceWebPage()),
  laterPage(subscriptionFaqLocation, (all) => all.ServiceWebPage()),
  laterPage(eventPageLocation, (all) => all.WebContentsPage()),
  laterPage(creatorDetailLocation, (all) => all.CreatorDetailPage()),
  laterPage(announceListLocation, (all) => all.AnnounceListPage()),
  laterPage(announceDetailLocation, (all) => all.AnnounceDetailPage()),
  laterPage(newsLocation, (all) => all.NewsPage()),
  laterPage(faqLocation, (all) => all.HelpPage()),
  laterPage(specificCommercialTransactionsLocation, (all) => all.CommercialTransactionsPage()),
  laterPage(userIdLocation, (all) => all.UserIdPage()),
  laterPage(licenseLocation, (all) => all.LicensePage()),
  // In the first chunk: it has to show without a connection.
  page(errorLocation, StartErrorPage),
  laterPage(forceUpdateLocation, (all) => all.ForceUpdatePage()),
  laterPage(maintenanceLocation, (all) => all.MaintenancePage()),
]

/** Fetches the first page and what it shows while the start-up still decides to open it. */
export async function preloadFirstPage(app: App): Promise<void> {
  if (!(await hasSignedUp.read(app))) {
    void WelcomePage.preload()
    // Earlier they would hold up the answers for which the start waits.
    await whenAtom(app, startPageAtom, ({ data }) => data === 'welcome')
    void SignupPage.preload()
    void preloadLaterPages()
    preloadWelcomePictures(app)
    // Drawing the home takes a slow phone a while: its answers are on their way meanwhile.
    await whenAtom(app, startPageAtom, ({ data }) => data === 'home')
  }
  void HubPage.preload()
  void HomePage.preload()
  const { preloadHome } = await import('../features/home/tabs')
  // Without a country the back end would answer in another language than later.
  if (await storedCountryCode(app)) await preloadHome(app)
  // A quick tap waits for one file less.
  await preloadLaterPages()
}

async function preloadLaterPages() {
  await import('./laterPages').catch(() => {})
}

/** What most viewers open first. */
export const preloadWork = async (): Promise<void> => workPage.component.preload?.()

/** With them on the phone a tap finds its page, and a question its dialog. */
export const preloadOthers: readonly (() => Promise<void>)[] = [
  HubPage.preload,
  preloadAppDialog,
  BottomSheet.preload,
  SidePanel.preload,
  ...pages.flatMap(({ component }) => component.preload ?? []),
]
