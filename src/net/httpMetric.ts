import type { App } from '../core/app'
import type { HttpResponse } from '../platform/http'
import type { HttpMetric } from '../platform/performance'

export type MetricStep = 'startMetric' | 'putAttributes' | 'setResponse' | 'stopMetric'

export interface HttpMetricRun {
  putAttributes(attributes: Readonly<Record<string, string>>): void
  setResponse(response: HttpResponse): void
  stop(): void
}

/** Measures one request beside it. A failing step is logged and holds up nobody. */
export function startHttpMetric(
  app: App,
  url: string,
  method: string,
  warningFor: (step: MetricStep) => string,
): HttpMetricRun {
  const { logger, platform } = app
  let metric: HttpMetric | undefined
  let before = Promise.resolve()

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
        for (const [name, value] of Object.entries(attributes)) metric?.putAttribute(name, value)
      }),
    setResponse: ({ status, headers }) =>
      next('setResponse', () => {
        const header = (wanted: string) => headers.find(([name]) => name === wanted)?.[1]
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
