export interface Trace {
  putAttribute(name: string, value: string): void
  putMetric(name: string, value: number): void
  stop(): Promise<void>
}

export interface HttpMetric {
  putAttribute(name: string, value: string): void
  setResponse(response: {
    status?: number
    contentType?: string
    requestBytes?: number
    responseBytes?: number
  }): void
  stop(): Promise<void>
}

export interface PerformanceMonitor {
  startTrace(name: string): Promise<Trace>
  startHttpMetric(url: string, method: string): Promise<HttpMetric>
}
