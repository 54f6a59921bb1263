import type { Journal } from '../journal'
import type { LocalNotification, LocalNotifications } from '../localNotifications'
import type { NotificationPermission, PushMessaging } from '../pushMessaging'
import { randomId } from './randomId'
import { startWorker } from './release'
import type { Section } from './storage'

const DAY_MS = 86_400_000
/** Timers of a browser overflow beyond this. */
const LONGEST_WAIT_MS = 2 ** 31 - 1

type OnTap = (payload: string) => void
type Stored = Omit<LocalNotification, 'at'> & { readonly at: number }

/**
 * Notifications fall due while a page of the app is open. What they show outlives it: the service worker
 * takes their taps, and opens the app when it is closed.
 */
export function browserLocalNotifications(journal: Journal, kept: Section): LocalNotifications {
  const launchPayload = takeLaunchPayload()
  let badge = ''
  let timer: ReturnType<typeof setTimeout> | undefined
  let takeTaps: (onTap: OnTap) => void
  const tapsTaken = new Promise<OnTap>((resolve) => (takeTaps = resolve))
  // The worker tells an open page of a tap, also while the app in it is still starting.
  serviceWorker()?.addEventListener('message', async ({ data }) => {
    const onTap = await tapsTaken
    onTap(data.notification)
  })

  const stored = () => kept.keys().map((key) => kept.get<Stored>(key)!)

  function waitForNext(waiting = stored()) {
    clearTimeout(timer)
    const next = Math.min(...waiting.map(({ at }) => at))
    if (next === Infinity) return
    timer = setTimeout(showDue, Math.min(Math.max(0, next - Date.now()), LONGEST_WAIT_MS))
  }

  function showDue() {
    const { due, waiting } = takeDue()
    for (const notification of due) {
      const { id, title, body, payload } = notification
      show(title, {
        body,
        badge,
        icon: '/icons/icon-192.png',
        tag: String(id),
        data: payload,
      }).then(
        () => journal.add('localNotifications', 'shown', notification),
        (error: unknown) => journal.add('localNotifications', 'not shown', { id, error }),
      )
    }
    waitForNext(waiting)
  }

  /** What is due is no longer pending, or only for the next day at the same time. */
  function takeDue(): Record<'due' | 'waiting', Stored[]> {
    const now = Date.now()
    const all = stored()
    const due = all.filter(({ at }) => at <= now)
    const waiting = all.filter(({ at }) => at > now)
    for (const notification of due) {
      const { id, at, daily } = notification
      const passed = Math.floor((now - at) / DAY_MS) + 1
      const next = { ...notification, at: at + passed * DAY_MS }
      if (daily) {
        kept.set(String(id), next)
        waiting.push(next)
      } else kept.remove(String(id))
    }
    return { due, waiting }
  }

  return {
    async start(options) {
      badge = options.icon
      takeTaps(options.onTap)
      // What fell due while the app was closed is gone, as after a long time without power.
      waitForNext(takeDue().waiting)
    },
    createChannel: async (channel) => journal.add('localNotifications', 'createChannel', channel),
    launchPayload: async () => launchPayload,
    async schedule(notification) {
      kept.set(String(notification.id), { ...notification, at: notification.at.getTime() })
      waitForNext()
    },
    async cancel(id) {
      kept.remove(String(id))
      waitForNext()
      const worker = await serviceWorker()?.getRegistration()
      const shown = await worker?.getNotifications({ tag: String(id) })
      shown?.forEach((notification) => notification.close())
    },
    pending: async () =>
      stored()
        .sort((one, other) => one.at - other.at)
        .map(({ at, ...rest }) => ({ ...rest, at: new Date(at) })),
  }
}

/** Missing on pages without https. */
const serviceWorker = (): ServiceWorkerContainer | undefined => globalThis.navigator?.serviceWorker

async function show(title: string, options: NotificationOptions) {
  // While a new release is on its way, the browser would answer only once the phone has kept it.
  if (!navigator.serviceWorker.controller) await startWorker()
  const worker = await navigator.serviceWorker.ready
  await worker.showNotification(title, options)
}

/** The worker opens the app with the payload in the address. */
function takeLaunchPayload(): string | null {
  const payload = new URLSearchParams(globalThis.location?.hash.slice(1)).get('notification')
  if (payload !== null) history.replaceState(history.state, '', location.pathname + location.search)
  return payload
}

const permissions = {
  granted: 'authorized',
  denied: 'denied',
  default: 'notDetermined',
} satisfies Record<string, NotificationPermission>

/** By then, what a touch opens is there. */
const AFTER_TOUCH_MS = 1000

/**
 * Only Chromium asks at any time, the others in answer to a touch. WebKit then takes it for used up, and
 * would neither play the film that it opens nor go back from it: so the question comes after them.
 */
function ask(): Promise<unknown> {
  if (navigator.vendor === 'Google Inc.') return Notification.requestPermission()
  return new Promise((resolve) => {
    let waiting: ReturnType<typeof setTimeout>
    const onTouch = () => {
      clearTimeout(waiting)
      waiting = setTimeout(() => {
        // Something else has used the touch up.
        if (!navigator.userActivation.isActive) return
        removeEventListener('click', onTouch, true)
        resolve(Notification.requestPermission())
      }, AFTER_TOUCH_MS)
    }
    addEventListener('click', onTouch, true)
  })
}

export function browserPushMessaging(journal: Journal, kept: Section): PushMessaging {
  // Some browsers have no notifications, or only for an installed app.
  const permission = () => permissions[globalThis.Notification?.permission ?? 'denied']
  return {
    // No vendor sends anything to a browser build.
    async token() {
      const token = kept.get<string>('token') ?? randomId(32)
      kept.set('token', token)
      return token
    },
    onTokenRefreshed: () => () => {},
    setForegroundPresentation: async (options) =>
      journal.add('pushMessaging', 'setForegroundPresentation', options),
    permission: async () => permission(),
    async requestPermission() {
      if (permission() === 'notDetermined') await ask()
      return permission()
    },
    // A page can't open the browser's settings. It can ask, until it was refused.
    canOpenSettings: async () => permission() === 'notDetermined',
    async openSettings() {
      await Notification.requestPermission()
    },
  }
}
