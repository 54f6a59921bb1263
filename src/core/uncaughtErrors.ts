import type { App } from './app'
import { reportError } from './detach'

/** Errors that nothing caught, whether thrown or rejected. */
export function reportUncaughtErrors(app: App): void {
  addEventListener('error', ({ error, message }) => {
    reportError(app, error ?? message, { fatal: true })
  })
  addEventListener('unhandledrejection', ({ reason }) => {
    reportError(app, reason, { fatal: true })
  })
}
