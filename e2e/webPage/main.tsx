/*
 * Puts the app's screen for web pages on a stack of three small pages, to be tried in a browser.
 * Help shows `first.html` from the folder of this page; a message over the channel `bridge` closes
 * it, whatever it says, and it may move on to addresses that begin with 'http'. Language, bindings
 * and the first location must be set before React draws.
 */
import '../../src/ui/base.css'
import { createRoot } from 'react-dom/client'

import { createApp } from '../../src/core/app'
import { AppProvider } from '../../src/core/AppProvider'
import type { EnvironmentConfig } from '../../src/core/environment'
import { useApp } from '../../src/core/useApp'
import { changeLocale } from '../../src/i18n/locale'
import { bindPages, page } from '../../src/navigation/pages'
import { PageStack } from '../../src/navigation/PageStack'
import { route } from '../../src/navigation/route'
import { go, push } from '../../src/navigation/stack'
import { usePage } from '../../src/navigation/usePage'
import { browserWebView } from '../../src/platform/browser/webView'
import type { Platform } from '../../src/platform/platform'
import { WebPageScreen } from '../../src/ui/screen/WebPageScreen'

const home = route({ path: '/' })
const help = route({ path: '/help' })
const search = route({ path: '/search' })

function Home() {
  const app = useApp()
  return (
    <>
      <h1>Home</h1>
      <button onClick={() => push(app, help())}>Help</button>
      <button onClick={() => push(app, search())}>Search</button>
    </>
  )
}

function Help() {
  const { close } = usePage()
  return (
    <WebPageScreen
      url={new URL('first.html', location.href).href}
      channel="bridge"
      onMessage={() => close()}
      mayNavigate={(url) => url.startsWith('http')}
    />
  )
}

/**
 * A browser's `fetch` throws when called on another object than its window, hence the `bind`. The
 * platform has this one member; the cast hides that the others are undefined.
 */
const platform = { webView: browserWebView(window.fetch.bind(window)) } as Platform
const app = createApp(platform, { frontEndOrigin: location.origin } as EnvironmentConfig)
await changeLocale(app.store, 'en')
bindPages(app, [page(home, Home), page(help, Help), page(search, () => <h1>Search</h1>)])
go(app, home())
createRoot(document.getElementById('root')!).render(
  <AppProvider app={app}>
    <PageStack />
  </AppProvider>,
)
