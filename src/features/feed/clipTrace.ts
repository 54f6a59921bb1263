import type { App } from '../../core/app'
import type { PerformanceTrace } from '../../net/eventNames'
import { discardTrace, startTrace, stopTrace } from '../../net/traces'

/** Measures how long the clip that was turned to takes to start. */
export function createClipTrace(app: App) {
  let running: PerformanceTrace | undefined

  function take() {
    const trace = running
    running = undefined
    return trace
  }
  function logFailure(step: 'start' | 'stop', work: Promise<void>) {
    work.catch((error) =>
      app.logger.error(`[RecommendFeed] Failed to ${step} performance trace`, error),
    )
  }
  function discard() {
    const trace = take()
    if (trace) void discardTrace(app, trace)
  }

  return {
    start(trace: PerformanceTrace) {
      discard()
      running = trace
      logFailure('start', startTrace(app, trace))
    },
    stop() {
      const trace = take()
      if (trace) logFailure('stop', stopTrace(app, trace))
    },
    /** The clip was left, or can't play. */
    discard,
  }
}
