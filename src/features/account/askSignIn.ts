import { perApp, type App } from '../../core/app'
import { inTime } from '../../core/inTime'
import { queue } from '../../core/queue'
import type { Authentication } from '../../platform/authentication'

/** As long as a call of the back end may take. */
const PATIENCE_MS = 30_000

/** A sign-out that comes late would sign out the next viewer. */
const inTurn = perApp(queue)

/**
 * What the sign-in service does without asking the viewer, such as
 * `askSignIn(app, (authentication) => authentication.signOut())`. Its silence is a failure like others.
 */
export const askSignIn = <T>(
  app: App,
  ask: (authentication: Authentication) => Promise<T>,
): Promise<T> => inTurn(app)(() => inTime(app.clock, PATIENCE_MS, ask(app.platform.authentication)))
