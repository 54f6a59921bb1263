export interface PushMessaging {
  token(): Promise<string | null>
  onTokenRefreshed(listener: (token: string) => void): () => void
  setForegroundPresentation(options: {
    alert: boolean
    badge: boolean
    sound: boolean
  }): Promise<void>
}
