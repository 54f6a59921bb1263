/** Links from outside that open the app. */
export interface ApplicationLinks {
  /** The link that launched the app, once; null when it was started without one. */
  launchLink(): Promise<string | null>
  onLink(listener: (link: string) => void): () => void
  /** Opens an address outside the app. */
  open(url: string): Promise<void>
}
