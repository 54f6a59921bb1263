/** The store's own sheet that asks for a rating. */
export interface Review {
  isAvailable(): Promise<boolean>
  /** Doesn't tell whether the viewer was asked, let alone what the answer was. */
  request(): Promise<void>
}
