import type { App } from '../core/app'
import { page, type BoundPage } from '../navigation/pages'
import {
  errorLocation,
  forceUpdateLocation,
  loadingLocation,
  maintenanceLocation,
  privacyPolicyLocation,
  searchLocation,
  serviceTermsLocation,
  signupLocation,
  splashLocation,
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
    searchLocation,
    lazyView(async () => (await import('../features/search/SearchPage')).SearchPage),
  ),
  page(
    workDetailLocation,
    lazyView(async () => (await import('../features/work/WorkDetailPage')).WorkDetailPage),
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

/** Asks for what the home shows before there is a screen, if that is where the viewer will land. */
export async function preloadHomeContent(app: App): Promise<void> {
  const preferences = await app.preferences()
  // Without a country the back end would answer in another language than later.
  if (!preferences.flag('isSignUp') || !preferences.text('countryCode')) return
  const { preloadHome } = await import('../features/home/workList')
  await preloadHome(app)
}

/** Fetches the first page while the start-up decides to open it. */
export async function preloadFirstPage(app: App): Promise<void> {
  const preferences = await app.preferences()
  const isHome = preferences.flag('isSignUp')
  if (isHome) HubPage.preload()
  const first = isHome ? workListLocation : welcomeLocation
  pages.find(({ route }) => route === first)?.component.preload?.()
}

/** Then a tap finds its page on the phone, and a question its dialog. */
export function preloadOtherPages(): void {
  HubPage.preload()
  preloadAppDialog()
  for (const { component } of pages) component.preload?.()
}
