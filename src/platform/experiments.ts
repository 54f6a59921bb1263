export interface ExperimentUser {
  readonly userId: string
  readonly custom?: Readonly<Record<string, string | number | boolean>>
}

export interface ExperimentGroup {
  /** Empty when the viewer takes no part. */
  readonly name: string
  readonly parameters: Readonly<Record<string, unknown>>
}

/** Gates and groups are null while the service has nothing to say of the viewer. */
export interface Experiments {
  start(options: {
    clientKey: string
    tier: string
    timeoutMs: number
    user: ExperimentUser
  }): Promise<void>
  updateUser(user: ExperimentUser): Promise<void>
  gate(name: string): boolean | null
  group(experiment: string): ExperimentGroup | null
  flush(): Promise<void>
}
