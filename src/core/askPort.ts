import { HttpFailure } from '../platform/http'
import { perApp, type App } from './app'
import { inTime } from './inTime'

interface Limit<T> {
  /** Milliseconds. */
  readonly within: number
  /** Holds when there is no answer. */
  readonly or: T
  /** For what is asked all the time: who has kept silent is not waited for again until the app ends. */
  readonly once?: boolean
}

const silent = perApp(() => new Set<string>())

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
  { within, or, once = false }: Limit<T>,
): Promise<T> {
  const answer = (async () => ask())()
  if (once && silent(app).has(what)) {
    answer.catch(() => {})
    return or
  }
  try {
    return await inTime(app.clock, within, answer)
  } catch (error) {
    if (error instanceof HttpFailure && error.kind === 'timeout') silent(app).add(what)
    app.logger.warning(`${what}: no answer`, error)
    return or
  }
}
