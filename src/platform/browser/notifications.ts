import type { Journal } from '../journal'
import type { LocalNotification, LocalNotifications } from '../localNotifications'
import type { PushMessaging } from '../pushMessaging'
import { randomId } from './randomId'
import type { Section } from './storage'

const DAY = 86_400_000
/** Timers of a browser overflow beyond this. */
const LONGEST_WAIT = 2 ** 31 - 1

type Stored = Omit<LocalNotification, 'at'> & { readonly at: number }

/** Notifications appear while the page is open, if the viewer has allowed the browser to show them. */
export function browserLocalNotifications(journal: Journal, kept: Section): LocalNotifications {
  const timers = new Map<number, ReturnType<typeof setTimeout>>()
  let onTap: (payload: string) => void = () => {}
  let icon = ''

  const stored = () => kept.keys().map((key) => kept.get<Stored>(key)!)

  function wait(notification: Stored) {
    clearTimeout(timers.get(notification.id))
    const left = Math.max(0, notification.at - Date.now())
    const due = left <= LONGEST_WAIT
    const timer = setTimeout(
      () => (due ? show(notification) : wait(notification)),
      Math.min(left, LONGEST_WAIT),
    )
    timers.set(notification.id, timer)
  }

  function show(notification: Stored) {
    const { id, title, body, payload, daily } = notification
    if (daily) keep({ ...notification, at: notification.at + DAY })
    else kept.remove(String(id))
    const shown = present(title, { body, icon, tag: String(id) })
    journal.add('localNotifications', shown ? 'shown' : 'not allowed', { id, title, body })
    if (!shown) return
    shown.onclick = () => {
      window.focus()
      if (payload) onTap(payload)
    }
  }

  function keep(notification: Stored) {
    kept.set(String(notification.id), notification)
    wait(notification)
  }

  return {
    async start(options) {
      onTap = options.onTap
      icon = options.icon
      // What fell due while the page was closed is gone, as after a long time without power.
      for (const notification of stored()) {
        if (notification.at > Date.now()) wait(notification)
        else if (!notification.daily) kept.remove(String(notification.id))
        else {
          const missed = Math.ceil((Date.now() - notification.at) / DAY)
          keep({ ...notification, at: notification.at + missed * DAY })
        }
      }
    },
    createChannel: async (channel) => journal.add('localNotifications', 'createChannel', channel),
    // A page's notifications end with the page: none of them can launch it.
    launchPayload: async () => null,
    schedule: async (notification) => keep({ ...notification, at: notification.at.getTime() }),
    async cancel(id) {
      clearTimeout(timers.get(id))
      kept.remove(String(id))
    },
    pending: async () => stored().map(({ at, ...rest }) => ({ ...rest, at: new Date(at) })),
  }
}

/** Null if the viewer has not allowed it, or the browser can't: those of phones refuse pages. */
function present(title: string, options: NotificationOptions): Notification | null {
  try {
    return Notification.permission === 'granted' ? new Notification(title, options) : null
  } catch {
    return null
  }
}

export function journalledPushMessaging(journal: Journal, kept: Section): PushMessaging {
  return {
    async token() {
      const token = kept.get<string>('token') ?? randomId(32)
      kept.set('token', token)
      return token
    },
    onTokenRefreshed: () => () => {},
    setForegroundPresentation: async (options) =>
      journal.add('pushMessaging', 'setForegroundPresentation', options),
  }
}
