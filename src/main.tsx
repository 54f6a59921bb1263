import { createRoot } from 'react-dom/client'

import { AppRoot } from './app/AppRoot'
import { launch } from './app/launch'
import { pages, preloadFirstPage, preloadHomeContent } from './app/pages'
import { start } from './app/start'
import { createApp } from './core/app'
import { AppProvider } from './core/AppProvider'
import { detach } from './core/detach'
import { createEnvironment } from './core/environment'
import { reportUncaughtErrors } from './core/uncaughtErrors'
import { bindPages } from './navigation/pages'
import { loadingLocation } from './navigation/routes'
import { go } from './navigation/stack'
import { followViewer } from './core/viewer'
import { createBrowserPlatform } from './platform/browser/platform'
import { pageStorage } from './platform/browser/storage'

const environment = createEnvironment(BUILD_SETTINGS, location.origin)
const platform = createBrowserPlatform({
  ...environment,
  origin: location.origin,
  fetch: window.fetch.bind(window),
  storage: pageStorage(),
})
const app = createApp(platform, environment)
reportUncaughtErrors(app)
followViewer(app)

bindPages(app, pages)
go(app, loadingLocation())
detach(app, 'Fetching the first page', preloadFirstPage(app))
detach(app, 'Asking for the home', preloadHomeContent(app))
detach(app, 'Starting', start(app))
await launch(app)

createRoot(document.getElementById('root')!).render(
  <AppProvider app={app}>
    <AppRoot />
  </AppProvider>,
)
