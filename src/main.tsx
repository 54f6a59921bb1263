/*
 * Starts the app in the browser: it builds the platform and the app object, installs the page-wide
 * helpers, puts up the loading location and only then draws. Fetching the first page and `start`
 * are set going before `draw` waits for `launch`, so their work overlaps. Nothing is rendered
 * until `launch` is done.
 */
import { createRoot } from 'react-dom/client'

import { AppRoot } from './app/AppRoot'
import { launch } from './app/launch'
import { pages, preloadFirstPage } from './app/pages'
import { start } from './app/start'
import { createApp } from './core/app'
import { AppProvider } from './core/AppProvider'
import { sleep } from './core/clock'
import { detach } from './core/detach'
import { createEnvironment } from './core/environment'
import { reportUncaughtErrors } from './core/uncaughtErrors'
import { followViewer } from './core/viewer'
import { hasSignedUp } from './features/account/accountMarks'
import { bindPages } from './navigation/pages'
import { loadingLocation } from './navigation/routes'
import { go } from './navigation/stack'
import { holdEvents } from './net/eventUploads'
import { ignoreHeldKeys } from './platform/browser/heldKeys'
import { createBrowserPlatform } from './platform/browser/platform'
import { tellScrollEnds } from './platform/browser/scrollEnd'
import { pageStorage } from './platform/browser/storage'
import { answerTapsBesideGlides } from './platform/browser/tapsBesideGlides'
import { keepPhrasesWhole } from './ui/texts/keepPhrasesWhole'
import { whenQuiet } from './ui/whenQuiet'

const environment = createEnvironment(BUILD_SETTINGS, location.origin)
/**
 * `fetch` is bound because browsers refuse it when it is called as a method of another object.
 */
const platform = createBrowserPlatform({
  ...environment,
  origin: location.origin,
  fetch: window.fetch.bind(window),
  storage: pageStorage(),
})
const app = createApp(platform, environment)
reportUncaughtErrors(app)
tellScrollEnds()
ignoreHeldKeys(window)
answerTapsBesideGlides()
keepPhrasesWhole()
followViewer(app)
// The first screen goes before what is told of it.
holdEvents(app, whenQuiet(app, 3_000))

bindPages(app, pages)
go(app, loadingLocation())
detach(app, 'Fetching the first page', preloadFirstPage(app))
/**
 * Kept as a promise, so that `draw` can wait for it, though for 300 ms at most. A sign-up mark
 * that can't be read counts as not signed up and takes that wait too.
 */
const started = start(app)

async function draw() {
  await launch(app)
  // The welcome comes so soon that the launch screen gives way to it at once.
  if (!(await hasSignedUp.read(app).catch(() => false)))
    await Promise.race([started, sleep(app.clock, 300)])

  // The page's HTML must contain an element with the id "root".
  createRoot(document.getElementById('root')!).render(
    <AppProvider app={app}>
      <AppRoot />
    </AppProvider>,
  )
}
// Nothing works without it: the page has to hear of its failure.
draw().catch(window.reportError)

// The import is dynamic, so the tools are loaded only where the flag is set, and after the wait
// for quiet.
if (HAS_DEBUG_TOOLS)
  detach(app, 'Starting the tools for testers', async () => {
    await whenQuiet(app, 5_000)
    const { startDebugTools } = await import('./debug/tools')
    startDebugTools(app)
  })
