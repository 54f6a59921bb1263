import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { setTimeout as sleep } from 'node:timers/promises'
import { fileURLToPath } from 'node:url'

import { chromium, type BrowserContext } from 'playwright-core'

/**
 * DORV_CHROMIUM, or one that is installed. Google Chrome is none: it takes no extensions from the tests,
 * which need one for the button Back.
 */
export function findChromium(): string | undefined {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => [join(folder, 'chromium'), join(folder, 'chromium-browser')])
  const installed = [
    chromium.executablePath(),
    ...onPath,
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
  ]
  return process.env.DORV_CHROMIUM || installed.find((path) => existsSync(path))
}

function executablePath(): string {
  const path = findChromium()
  if (path) return path
  throw new Error('There is no Chromium here. To install one: npx playwright-core install chromium')
}

export async function launchBrowser() {
  const browser = await chromium.launch({ executablePath: executablePath() })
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
    executablePath: executablePath(),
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
