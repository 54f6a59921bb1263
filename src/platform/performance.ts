/**
 * Measures stretches of work and web requests: each start call promises a handle, whose `stop`
 * ends the measurement.
 */
export interface Trace {
  stop(): Promise<void>
}

export interface HttpMetric {
  putAttribute(name: string, value: string): void
  setResponse(response: { status?: number; contentType?: string; responseBytes?: number }): void
  stop(): Promise<void>
}

export interface PerformanceMonitor {
  startTrace(name: string): Promise<Trace>
  startHttpMetric(url: string, method: string): Promise<HttpMetric>
}
