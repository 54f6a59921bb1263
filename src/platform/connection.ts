export interface Connection {
  /** Called each time when the phone has found a network again, until the returned function is. */
  onRestored(listener: () => void): () => void
}
