import { chromium, type Browser } from 'playwright-core'

/** `npm test` says in DORV_CHROMIUM where the browser is. */
export function launchBrowser(): Promise<Browser> {
  return chromium.launch({ executablePath: process.env.DORV_CHROMIUM ?? '/usr/bin/chromium' })
}
