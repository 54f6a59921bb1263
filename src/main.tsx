import { createRoot } from 'react-dom/client'

import { AppRoot } from './app/AppRoot'
import { preloadHomeContent } from './app/pages'
import { launch } from './app/launch'
import { createApp } from './core/app'
import { AppProvider } from './core/AppProvider'
import { detach } from './core/detach'
import { createEnvironment } from './core/environment'
import { readSettings } from './core/settings'
import { reportUncaughtErrors } from './core/uncaughtErrors'
import { followViewer } from './core/viewer'
import { createBrowserPlatform } from './platform/browser/platform'
import { pageStorage } from './platform/browser/storage'

const environment = createEnvironment(readSettings(import.meta.env), location.origin)
const platform = createBrowserPlatform({
  ...environment,
  origin: location.origin,
  fetch: window.fetch.bind(window),
  storage: pageStorage(),
})
const app = createApp(platform, environment)
reportUncaughtErrors(app)
followViewer(app)

detach(app, 'Asking for the home', preloadHomeContent(app))
await launch(app)

createRoot(document.getElementById('root')!).render(
  <AppProvider app={app}>
    <AppRoot />
  </AppProvider>,
)
