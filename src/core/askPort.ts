import type { App } from './app'
import { inTime } from './inTime'

interface Limit<T> {
  /** Milliseconds. */
  readonly within: number
  /** Holds when there is no answer. */
  readonly or: T
}

/**
 * What the phone or a vendor's service says. It may fail, throw at once or keep silent for ever, and the app
 * goes on all the same; `what` names it in the log. Only people are waited for without a limit.
 *
 *     const ask = () => app.platform.pushMessaging.token()
 *     const token = await askPort(app, 'The push token', ask, { within: 3_000, or: '' })
 *
 * Where nothing can hold in the place of an answer, `inTime` makes silence a failure like others.
 */
export async function askPort<T>(
  app: App,
  what: string,
  ask: () => T | Promise<T>,
  { within, or }: Limit<T>,
): Promise<T> {
  try {
    return await inTime(app.clock, within, Promise.resolve(ask()))
  } catch (error) {
    app.logger.warning(`${what}: no answer`, error)
    return or
  }
}
