export type AnalyticsValue = string | number

export interface Analytics {
  logEvent(name: string, parameters: Readonly<Record<string, AnalyticsValue>>): Promise<void>
  setUserId(userId: string | null): Promise<void>
  /** By which the service knows this installation, or null while there is none. */
  appInstanceId(): Promise<string | null>
}
