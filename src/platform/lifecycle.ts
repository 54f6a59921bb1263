export type AppLifecycle = 'resumed' | 'inactive' | 'hidden' | 'paused' | 'detached'

export interface Lifecycle {
  current(): AppLifecycle
  onChange(listener: (state: AppLifecycle) => void): () => void
  /** Ends the process and starts the app anew. */
  restart(): void
}
