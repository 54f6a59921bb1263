import type { App } from './app'
import { reportError } from './detach'

/** Both thrown errors and rejected promises. */
export function reportUncaughtErrors(app: App): void {
  addEventListener('error', ({ error, message }) => {
    // Browsers say so when something was resized in answer to a resize. It is drawn a moment later.
    if (message.startsWith('ResizeObserver loop')) return
    reportError(app, error ?? message, { fatal: true })
  })
  addEventListener('unhandledrejection', ({ reason }) => {
    reportError(app, reason, { fatal: true })
  })
}
