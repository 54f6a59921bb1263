export interface PackagedLicence {
  /** All packages to which the text applies. */
  readonly packages: readonly string[]
  readonly text: string
}
