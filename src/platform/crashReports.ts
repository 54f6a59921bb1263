export interface CrashReport {
  readonly error: unknown
  readonly stack?: string
  readonly reason?: string
  readonly information?: readonly string[]
  readonly fatal: boolean
}

export interface CrashReports {
  record(report: CrashReport): Promise<void>
  /** A line that goes along with later reports. */
  log(line: string): void
  setCustomKey(key: string, value: string): Promise<void>
  setUserId(userId: string): Promise<void>
}
