import type { App } from '../core/app'
import { page, type BoundPage } from '../navigation/pages'
import {
  errorLocation,
  favoriteLocation,
  forceUpdateLocation,
  loadingLocation,
  maintenanceLocation,
  mySubscriptionLocation,
  paymentMethodLocation,
  privacyPolicyLocation,
  searchLocation,
  serviceTermsLocation,
  signupLocation,
  splashLocation,
  subscriptionDetailLocation,
  subscriptionFaqLocation,
  tosLocation,
  welcomeLocation,
  workDetailLocation,
  workListLocation,
} from '../navigation/routes'
import { lazyView } from '../ui/lazyView'
import { preloadAppDialog } from '../ui/layers/showAppDialog'
import { LoadingPage, SplashPage } from './SplashPage'
import { StartErrorPage } from './StartErrorPage'

export const HubPage = lazyView(async () => (await import('./HubPage')).HubPage)
export const HubSteps = lazyView(async () => (await import('./HubSteps')).HubSteps)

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
  page(
    welcomeLocation,
    lazyView(async () => (await import('../features/account/WelcomePage')).WelcomePage),
  ),
  page(
    signupLocation,
    lazyView(async () => (await import('../features/account/SignupPage')).SignupPage),
  ),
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
    workListLocation,
    lazyView(async () => (await import('../features/home/HomePage')).HomePage),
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
    workDetailLocation,
    lazyView(async () => (await import('../features/work/WorkDetailPage')).WorkDetailPage),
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
  page(paymentMethodLocation, ServiceWebPage),
  page(subscriptionFaqLocation, ServiceWebPage),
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
  const preferences = await app.preferences()
  if (!preferences.flag('isSignUp')) {
    const { preloadWelcome } = await import('../features/account/WelcomePage')
    return preloadWelcome(app)
  }
  HubPage.preload()
  const [{ preloadHome }] = await Promise.all([
    import('../features/home/workList'),
    import('../features/home/HomePage'),
  ])
  // Without a country the back end would answer in another language than later.
  if (preferences.text('countryCode')) await preloadHome(app)
}

/** Then a tap finds its page on the phone, and a question its dialog. */
export function preloadOtherPages(): void {
  HubPage.preload()
  HubSteps.preload()
  preloadAppDialog()
  for (const { component } of pages) component.preload?.()
}
