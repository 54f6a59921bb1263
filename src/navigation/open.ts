import type { App } from '../core/app'
import type { Location } from './route'
import { push } from './stack'

/** Opens a page whose result is not needed. Use `push` where it counts. */
export function open(app: App, location: Location): void {
  void push(app, location)
}
