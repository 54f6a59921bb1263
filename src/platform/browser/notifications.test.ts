// @vitest-environment happy-dom
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { createJournal } from '../journal'
import { browserLocalNotifications } from './notifications'
import { memoryStorage, section } from './storage'

// Faked time and a stubbed navigator would otherwise reach into the tests that follow.
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

const HOUR_MS = 3_600_000
const DAY_MS = 24 * HOUR_MS

test('notifications appear while the app is open, and missed ones never', async () => {
  vi.useFakeTimers()
  const shown: string[] = []
  const worker = { showNotification: async (title: string) => void shown.push(title) }
  // There is no `controller` here, so showing a notification goes through `startWorker` before it
  // waits for `ready`.
  const serviceWorker = { addEventListener() {}, register() {}, ready: Promise.resolve(worker) }
  vi.stubGlobal('navigator', { serviceWorker })
  const kept = section(memoryStorage(), 'notifications')
  // Each call stands for a new start of the app: the port is new, but `kept` still holds what was
  // planned before.
  const open = async () => {
    const port = browserLocalNotifications(createJournal(), kept)
    await port.start({ icon: '', colour: '', onTap() {} })
    return port
  }
  const port = await open()
  const plan = (id: number, title: string, wait: number, daily?: boolean) =>
    port.schedule({ id, title, payload: '', at: new Date(Date.now() + wait), daily })
  await plan(1, 'soon', HOUR_MS)
  await plan(2, 'daily', 2 * HOUR_MS, true)
  await plan(3, 'missed', 2 * DAY_MS)
  // Longer than a timer of a browser can wait
  await plan(4, 'far away', 40 * DAY_MS)
  await vi.advanceTimersByTimeAsync(DAY_MS)
  expect(shown).toEqual(['soon', 'daily'])

  // Without its timers the first port is as good as closed. The clock then jumps from hour 24 to
  // hour 96. On opening, "missed" (hour 48) is dropped, and "daily" moves from hour 26 by three
  // days to hour 98, which the next day of waiting reaches.
  vi.clearAllTimers()
  vi.setSystemTime(Date.now() + 3 * DAY_MS)
  await open()
  await vi.advanceTimersByTimeAsync(DAY_MS)
  expect(shown).toEqual(['soon', 'daily', 'daily'])
  // This ends on day 41, just past the 40th, on which "far away" falls due.
  await vi.advanceTimersByTimeAsync(36 * DAY_MS)
  expect(shown.filter((title) => title !== 'daily')).toEqual(['soon', 'far away'])
})

// The address has to be set before the app is created, because creating the port takes the payload
// out of it.
test('the notification that launched the app is no link', async () => {
  history.replaceState(null, '', '/#notification=%7B%22work_id%22%3A%221%22%7D')
  const { localNotifications, applicationLinks } = createTestApp().app.platform
  expect(await localNotifications.launchPayload()).toBe('{"work_id":"1"}')
  expect(await applicationLinks.launchLink()).toBeNull()
  expect(location.href).toBe(`${location.origin}/`)
})

test('a tap that comes while the app starts is not lost', async () => {
  const serviceWorker = new EventTarget()
  vi.stubGlobal('navigator', { serviceWorker })
  const port = browserLocalNotifications(createJournal(), section(memoryStorage(), 'notifications'))
  // Nobody has called `start` yet: the listener holds the tap until `onTap` is there.
  serviceWorker.dispatchEvent(new MessageEvent('message', { data: { notification: 'early' } }))
  const taps: string[] = []
  await port.start({ icon: '', colour: '', onTap: (payload) => taps.push(payload) })
  await vi.waitFor(() => expect(taps).toEqual(['early']))
})
