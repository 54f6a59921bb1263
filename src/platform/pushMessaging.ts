export type NotificationPermission = 'authorized' | 'denied' | 'notDetermined' | 'provisional'

export interface PushMessaging {
  token(): Promise<string | null>
  onTokenRefreshed(listener: (token: string) => void): () => void
  setForegroundPresentation(options: {
    alert: boolean
    badge: boolean
    sound: boolean
  }): Promise<void>
  /** Whether the app may show notifications, its own ones as well. */
  permission(): Promise<NotificationPermission>
  /** Has the phone ask the viewer, who may leave the question unanswered. */
  requestPermission(): Promise<NotificationPermission>
  /** Whether `openSettings` can still lead to a permission. */
  canOpenSettings(): Promise<boolean>
  /** Leads to where the viewer allows notifications, and ends when they are back. */
  openSettings(): Promise<void>
}
