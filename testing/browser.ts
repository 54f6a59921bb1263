import { existsSync } from 'node:fs'
import { setTimeout as sleep } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'

import { chromium, type BrowserContext } from 'playwright-core'

/** `npm test` says in DORV_CHROMIUM where the browser is. */
function findChromium(): string {
  const path = process.env.DORV_CHROMIUM ?? '/usr/bin/chromium'
  if (existsSync(path)) return path
  throw new Error('There is no Chromium here. To install one: npx playwright-core install chromium')
}

export async function launchBrowser() {
  const browser = await chromium.launch({ executablePath: findChromium() })
  browser.on('context', waitAsPeopleDo)
  return browser
}

/** What has just opened takes no tap for a moment: people need longer to see it, tests would be too quick. */
function waitAsPeopleDo(context: BrowserContext) {
  context.on('page', (page) =>
    page.addLocatorHandler(page.locator('[data-resting]').first(), async () => {}),
  )
}

export interface Phone {
  readonly context: BrowserContext
  /**
   * The browser's own Back. `page.goBack()` is no substitute: it also finds the steps of history that
   * a browser skips because no touch came before them.
   */
  goBack(): Promise<void>
  /** In between nothing looks at the page: the browser would take that for a touch. */
  goBackTwice(): Promise<void>
}

export async function launchPhone(): Promise<Phone> {
  const extension = fileURLToPath(new URL('backButton', import.meta.url))
  const context = await chromium.launchPersistentContext('', {
    executablePath: findChromium(),
    ignoreDefaultArgs: ['--disable-extensions'],
    args: [`--disable-extensions-except=${extension}`, `--load-extension=${extension}`],
    viewport: { width: 390, height: 844 },
  })
  waitAsPeopleDo(context)
  const button = context.serviceWorkers()[0] ?? (await context.waitForEvent('serviceworker'))
  const goBack = () =>
    button.evaluate(() => (self as unknown as { goBack(): Promise<void> }).goBack())
  return {
    context,
    goBack,
    async goBackTwice() {
      for (const _ of [1, 2]) {
        await goBack()
        await sleep(500)
      }
    },
  }
}
