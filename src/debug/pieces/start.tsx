// The page of pieces by itself: `npm run dev`, then open /src/debug/pieces/index.html?locale=ja
import '../../ui/base.css'
import { createRoot } from 'react-dom/client'

import { createApp } from '../../core/app'
import { AppProvider } from '../../core/AppProvider'
import { detach } from '../../core/detach'
import { createEnvironment } from '../../core/environment'
import { changeLocale, chooseLocale } from '../../i18n/locale'
import { bindPages, page } from '../../navigation/pages'
import { PageStack } from '../../navigation/PageStack'
import { buttonsPreviewLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { createBrowserPlatform } from '../../platform/browser/platform'
import { memoryStorage } from '../../platform/browser/storage'
import { loadFonts } from '../../ui/fonts'
import { DimmingLayer } from '../../ui/layers/DimmingLayer'
import { ToastLayer } from '../../ui/layers/ToastLayer'
import { PiecesPage } from './PiecesPage'

/**
 * Kept before the platform is created, because the address bar is restored from it afterwards and
 * the locale is read from it.
 */
const address = location.href
const environment = createEnvironment(BUILD_SETTINGS, location.origin)
/**
 * The later properties win over those spread from the environment. fetch is bound because browsers
 * reject a call to it with a receiver other than the window, and the memory storage means that
 * nothing stored survives a reload.
 */
const platform = createBrowserPlatform({
  ...environment,
  origin: location.origin,
  fetch: window.fetch.bind(window),
  storage: memoryStorage(),
})
// The platform takes it for a launch link; here a reload should come back.
history.replaceState(history.state, '', address)
const app = createApp(platform, environment)
const locale = new URL(address).searchParams.get('locale')
// Pages are bound before go, so the location has a page to lead to. Here the buttons preview
// location shows PiecesPage.
bindPages(app, [page(buttonsPreviewLocation, PiecesPage)])
go(app, buttonsPreviewLocation())

detach(app, 'Drawing the pieces', async () => {
  // Awaited before the first render so that the texts are drawn in the chosen language from the
  // start. Without a locale in the address, 'en' is requested.
  await changeLocale(app.store, chooseLocale([locale ?? 'en']))
  createRoot(document.getElementById('root')!).render(
    <AppProvider app={app}>
      <PageStack />
      <DimmingLayer />
      <ToastLayer />
    </AppProvider>,
  )
  // Comes after the render call, so the page does not wait for its fonts.
  await loadFonts()
})
