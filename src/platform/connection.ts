export interface Connection {
  /** False when the phone knows that it has no network; else it may have one. */
  isOnline(): boolean
  /** Called each time when the phone has found a network again, until the returned function is. */
  onRestored(listener: () => void): () => void
}
