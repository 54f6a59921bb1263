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
  readonly body?: string
  /** Handed back when the notification is tapped. */
  readonly payload: string
  readonly at: Date
  /** Repeats every day at the same time. */
  readonly daily?: boolean
}

export interface LocalNotifications {
  start(options: {
    /** A white picture for the phone's status bar. */
    icon: string
    colour: string
    onTap: (payload: string) => void
  }): Promise<void>
  createChannel(channel: NotificationChannel): Promise<void>
  /** The payload of the notification whose tap launched the app, else null. */
  launchPayload(): Promise<string | null>
  /** Takes the place of a notification with the same id. */
  schedule(notification: LocalNotification): Promise<void>
  /** Also takes a notification away that is shown. */
  cancel(id: number): Promise<void>
  /** Those that are still to come. */
  pending(): Promise<readonly LocalNotification[]>
}
