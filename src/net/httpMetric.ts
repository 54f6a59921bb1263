/*
 * Times one request through the platform's performance service while the request itself goes on.
 * Starting returns at once with functions that only queue their work: each step waits until the
 * one before has settled, so attributes and the response can't overtake a metric that is still
 * being started. Its callers get no promise to wait for.
 */
import type { App } from '../core/app'
import type { Logger } from '../core/logger'
import type { HttpResponse } from '../platform/http'
import type { HttpMetric } from '../platform/performance'
import { isSuccess } from './remoteCall'

export type MetricStep =
  | 'startMetric'
  | 'putAttributes'
  | 'setResponse'
  | 'setRefusal'
  | 'stopMetric'

interface HttpMetricRun {
  putAttributes(attributes: Readonly<Record<string, string>>): void
  setResponse(response: HttpResponse): void
  stop(): void
}

/** Measures a request while it runs. A failing step is logged and delays nothing. */
export function startHttpMetric(
  app: App,
  url: string,
  method: string,
  warningFor: (step: MetricStep) => string,
): HttpMetricRun {
  const { logger, platform } = app
  let metric: HttpMetric | undefined
  let before = Promise.resolve()

  // Both outcomes end in a resolved promise, so a failed step becomes a warning and the next one
  // still runs. If the start failed, `metric` stays undefined and the later steps skip it.
  function next(step: MetricStep, run: () => unknown) {
    before = before.then(run).then(
      () => {},
      (error: unknown) => logger.warning(warningFor(step), error),
    )
  }

  logger.debug(`[Performance][${url}] metric start`)
  next('startMetric', async () => {
    metric = await platform.performance.startHttpMetric(url, method)
  })
  return {
    putAttributes: (attributes) =>
      next('putAttributes', () => {
        for (const [name, value] of Object.entries(attributes)) {
          // This only warns: a name such as `Step2`, refused for its digit, is still handed to the
          // metric.
          checkName(logger, name)
          metric?.putAttribute(name, value)
        }
      }),
    setResponse: ({ status, headers }) =>
      next(isSuccess(status) ? 'setResponse' : 'setRefusal', () => {
        const header = (wanted: string) => headers.find(([name]) => name === wanted)?.[1]
        // A missing or non-numeric length is reported as undefined, not as 0 or NaN; '20' becomes
        // 20.
        const length = header('content-length')
        metric?.setResponse({
          status,
          contentType: header('content-type'),
          responseBytes: length && /^\d+$/.test(length) ? Number(length) : undefined,
        })
      }),
    stop: () =>
      next('stopMetric', () => {
        logger.debug('[Performance] metric stop')
        return metric?.stop()
      }),
  }
}

/** The monitoring service silently drops attributes with other names. */
function checkName(logger: Logger, name: string) {
  const warn = (reason: string) =>
    logger.warning(`[Performance] attribute name "${name}" ${reason}`)
  if (name.length > 32) warn('exceeds 32 characters limit.')
  if (!/^[a-zA-Z][a-zA-Z_]*$/.test(name))
    warn(
      'is invalid. It must start with a letter and can only contain letters (a-z, A-Z) and underscores (_).',
    )
}
