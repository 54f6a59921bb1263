import type { App } from '../core/app'
import { hasPage } from './pages'
import type { Location } from './route'
import { push } from './stack'

/**
 * Opens a page whose result is not needed. False when the app has no page for it: then nothing
 * happened. Use `push` where the page's result counts.
 */
export function open(app: App, location: Location): boolean {
  if (!hasPage(app, location.route)) return false
  void push(app, location)
  return true
}
