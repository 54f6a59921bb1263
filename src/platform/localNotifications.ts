export interface NotificationChannel {
  readonly id: string
  readonly name: string
  readonly description: string
  readonly importance: 'max' | 'high' | 'default' | 'low'
  readonly badge: boolean
  readonly sound: boolean
  readonly vibration: boolean
  readonly lights: boolean
}

export interface LocalNotification {
  readonly id: number
  readonly title: string
  readonly body: string
  readonly payload?: string
  readonly at: Date
  /** Repeats every day at the same time. */
  readonly daily?: boolean
}

export interface LocalNotifications {
  start(options: { icon: string; onTap: (payload: string) => void }): Promise<void>
  createChannel(channel: NotificationChannel): Promise<void>
  /** The payload of the notification whose tap launched the app, else null. */
  launchPayload(): Promise<string | null>
  schedule(notification: LocalNotification): Promise<void>
  cancel(id: number): Promise<void>
  pending(): Promise<readonly LocalNotification[]>
}
