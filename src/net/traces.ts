/*
 * Starts and stops the platform's performance traces, with at most one running for each name and
 * app. Stopping takes the trace out of the shared map first, so a repeated stop does nothing.
 */
import { perApp, type App } from '../core/app'
import type { Trace } from '../platform/performance'
import { snakeCase, type PerformanceTrace } from './eventNames'

const running = perApp(() => new Map<PerformanceTrace, Promise<Trace>>())

export async function startTrace(app: App, trace: PerformanceTrace): Promise<void> {
  const traces = running(app)
  if (traces.has(trace)) return
  const name = nameOf(trace)
  const started = app.platform.performance.startTrace(name)
  // The promise is stored before it is awaited, so a stop that comes during the start finds it and
  // waits for it.
  traces.set(trace, started)
  app.logger.debug(`[Performance][${name}] trace start`)
  await started
}

export async function stopTrace(app: App, trace: PerformanceTrace): Promise<void> {
  const started = discardTrace(app, trace)
  if (!started) return
  app.logger.debug(`[Performance][${nameOf(trace)}] trace stop`)
  await (await started).stop()
}

/** Forgets a trace that did not measure what it should: it is never reported. */
export function discardTrace(app: App, trace: PerformanceTrace): Promise<Trace> | undefined {
  const traces = running(app)
  const started = traces.get(trace)
  traces.delete(trace)
  return started
}

const nameOf = (trace: PerformanceTrace) => `dorv_${snakeCase(trace)}`
