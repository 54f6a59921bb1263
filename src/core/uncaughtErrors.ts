import type { App } from './app'
import { reportError } from './detach'

/** Both thrown errors and rejected promises. */
export function reportUncaughtErrors(app: App): void {
  addEventListener('error', ({ error, message }) => {
    reportError(app, error ?? message, { fatal: true })
  })
  addEventListener('unhandledrejection', ({ reason }) => {
    reportError(app, reason, { fatal: true })
  })
}
