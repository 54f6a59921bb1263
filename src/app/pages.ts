import type { App } from '../core/app'
import { whenAtom } from '../core/whenAtom'
import { page, type BoundPage } from '../navigation/pages'
import type { Route } from '../navigation/route'
import {
  errorLocation,
  forceUpdateLocation,
  loadingLocation,
  maintenanceLocation,
  privacyPolicyLocation,
  serviceTermsLocation,
  signupLocation,
  splashLocation,
  tosLocation,
  welcomeLocation,
  workListLocation,
} from '../navigation/routes'
import { startPageAtom } from '../navigation/startPage'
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
  if (preferences.flag('isSignUp')) {
    HubPage.preload()
    return preloadPage(workListLocation)
  }
  preloadPage(welcomeLocation)
  // The way on is fetched while a new viewer reads the welcome.
  await whenAtom(app, startPageAtom, ({ state }) => state === 'data')
  HubPage.preload()
  preloadOtherPages()
}

/** Then a tap finds its page on the phone, and a question its dialog. */
export function preloadOtherPages(): void {
  preloadAppDialog()
  for (const { route } of pages) preloadPage(route)
}

function preloadPage(route: Route) {
  pages.find((bound) => bound.route === route)?.component.preload?.()
}
