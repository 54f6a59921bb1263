import type { App } from './app'
import { shouldReportError } from './appError'

/**
 * For every promise that is not awaited: a failure is logged, and reported like an uncaught error.
 * `what` names the work in a few words.
 */
export function detach(app: App, what: string, work: Promise<unknown> | (() => unknown)): void {
  const run = async () => {
    try {
      await (typeof work === 'function' ? work() : work)
    } catch (error) {
      app.logger.warning(`${what} failed`, error)
      reportError(app, error, { reason: what, fatal: false })
    }
  }
  void run()
}

/** Never throws. Failed calls and the player's own failures are left out. */
export function reportError(
  app: App,
  error: unknown,
  details: { reason?: string; information?: readonly string[]; fatal: boolean },
): void {
  if (!shouldReportError(error)) return
  recordError(app, error, details)
}

/** Reports every error, also those that `reportError` leaves out. */
export function recordError(
  app: App,
  error: unknown,
  details: { reason?: string; information?: readonly string[]; fatal: boolean },
): void {
  const stack = error instanceof Error ? error.stack : undefined
  const record = async () => app.platform.crashReports.record({ error, stack, ...details })
  record().catch((failure: unknown) => app.logger.warning('A crash report was lost', failure))
}
