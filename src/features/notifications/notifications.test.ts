/*
 * Runs reminders, taps, push tokens and the appeal for permission through whole test apps, with
 * the phone's side replaced by fakes. Many of the tests share one pattern: a fake phone keeps the
 * storage, the clock and the waiting notifications, and each start builds a new app on top of
 * them, so what one app planned or noted is there for the next. Work that is not awaited needs a
 * settle before its effects are checked. Expected times and ids are counted from noon on 1 June,
 * in Japan's time.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { createTestClock, settle } from '../../../testing/testClock'
import { signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { hasAppEvent } from '../../core/appEvents'
import { DAY_MS, HOUR_MS } from '../../core/clock'
import { toJapanTimeText } from '../../core/japanTime'
import { subscriptionStatusAtom } from '../../core/subscriber'
import { changeLocale } from '../../i18n/locale'
import { openPendingDeepLink } from '../../navigation/links'
import { stackAtom, topPage } from '../../navigation/stack'
import { enterHome } from '../../navigation/startPage'
import { networkCallsAtom } from '../../net/networkLog'
import { UserRemoteDataSource } from '../../net/sources/user'
import { memoryStorage } from '../../platform/browser/storage'
import type { LocalNotification } from '../../platform/localNotifications'
import type { NotificationPermission } from '../../platform/pushMessaging'
import { appealForNotifications } from './appealForNotifications'
// Ahead of its first use, which would wait for it.
import './dailyReminders'
import { routeOfNotification } from './notificationTaps'
import { followPushToken } from './pushToken'
import { remindAfterAdUnlock, remindAfterDraw } from './remindAfterUse'
import { remindAfterWaiting } from './remindAfterWaiting'
import { remindOfPromotion } from './remindOfPromotion'
import { startNotifications } from './startNotifications'
import { startReminders } from './startReminders'

afterEach(() => {
  // One test sets the zone of the process through TZ; left in place, it would shift the local
  // hours of the tests after it.
  vi.unstubAllEnvs()
})

/** A phone on which the app can be started again and again. It is noon in Japan. */
function createPhone(permission: NotificationPermission = 'notDetermined') {
  const storage = memoryStorage()
  const clock = createTestClock()
  // Keyed by id, so planning a taken id replaces the earlier notification. Nothing goes when its
  // time passes: an entry stays until it is cancelled.
  const waiting = new Map<number, LocalNotification>()
  // The fakes below read the permission and replace `answer` on this object when they are called,
  // so a test may change either between two starts or while an app runs.
  const phone = {
    clock,
    permission,
    /** The viewer answers the phone's question, which stays open until then. */
    answer: (() => {}) as (answer: NotificationPermission | Error) => void,
    /** As in "10100 06-02T00:00", with Japan's time. */
    pending: () =>
      [...waiting.values()]
        .toSorted((a, b) => a.at.getTime() - b.at.getTime() || a.id - b.id)
        .map(({ id, at }) => `${id} ${toJapanTimeText(at).slice(5, 16)}`),
    all: () => [...waiting.values()],
    notification: (id?: number) =>
      [...waiting.values()].find((one) => id === undefined || one.id === id),
    start() {
      const { app } = createTestApp({
        storage,
        clock,
        platform: {
          localNotifications: {
            start: async () => {},
            createChannel: async () => {},
            launchPayload: async () => null,
            schedule: async (notification) => void waiting.set(notification.id, notification),
            cancel: async (id) => void waiting.delete(id),
            pending: async () => [...waiting.values()],
          },
          pushMessaging: {
            token: async () => 'token',
            onTokenRefreshed: () => () => {},
            setForegroundPresentation: async () => {},
            permission: async () => phone.permission,
            // Each request makes a new promise and a new `answer` to settle it. Before the first
            // request `answer` does nothing, so an answer given too early is lost.
            requestPermission: () =>
              new Promise((resolve, reject) => {
                phone.answer = (answer) => {
                  if (answer instanceof Error) return reject(answer)
                  phone.permission = answer
                  resolve(answer)
                }
              }),
            canOpenSettings: async () => true,
            openSettings: async () => void (phone.permission = 'authorized'),
          },
        },
      })
      return app
    },
  }
  return phone
}

/**
 * Starts the app and its reminders for a viewer whose subscription is known: null is none, an
 * object is one. The reminders are not awaited, since they may hang on the phone's question, and a
 * rejection is swallowed because one test lets that question fail.
 */
async function open(phone: ReturnType<typeof createPhone>, isSubscribed = false): Promise<App> {
  const app = phone.start()
  app.store.set(subscriptionStatusAtom, { known: isSubscribed ? {} : null })
  startReminders(app).catch(() => {})
  await settle()
  return app
}

test('the first start waits for the answer, and the home no longer than ten seconds', async () => {
  const phone = createPhone()
  const app = await open(phone)
  // The patience is 10,000 ms: one millisecond short of it the event must still be missing.
  await phone.clock.advance(9_999)
  expect(hasAppEvent(app, 'permissionStepDone')).toBe(false)
  await phone.clock.advance(1)
  expect(hasAppEvent(app, 'permissionStepDone')).toBe(true)
  // The event frees the home but does not settle the permission. `requestPermissionOnce` still
  // awaits the answer, so nothing is planned yet.
  expect(phone.pending()).toEqual([])

  phone.answer('authorized')
  await settle()
  // At noon on 1 June the evening's 20:30 is still ahead, which gives 10400 + 1. The morning's
  // 07:00 has passed, so the first one is on 2 June, with 10300 + 2.
  expect(phone.pending().slice(0, 3)).toEqual([
    '10401 06-01T20:30',
    '10100 06-02T00:00',
    '10302 06-02T07:00',
  ])
})

test.each([
  ['is refused', 'denied'],
  ['fails', new Error('No such service')],
  ['stays open', undefined],
] as const)('when the question %s, nothing is planned until it is allowed', async (_, answer) => {
  const phone = createPhone()
  const app = await open(phone)
  if (answer) phone.answer(answer)
  await phone.clock.advance(10_000)
  expect(hasAppEvent(app, 'permissionStepDone')).toBe(true)
  expect(phone.pending()).toEqual([])

  await phone.clock.advance(DAY_MS)
  await open(phone)
  // A refusal is noted as asked, so later starts do not ask again, and the permission changes as
  // it would in the phone's settings. A failed or open question did not get as far as that note,
  // so the second start asks anew and can be answered.
  if (answer === 'denied') phone.permission = 'authorized'
  else phone.answer('authorized')
  await open(phone)
  // For a viewer who has not drawn, the midnight reminder is decided as `scheduleOnce` on a first
  // start and `keepExisting` later. Finding it here shows that the starts without permission did
  // not use up the first one.
  expect(phone.notification(10_100)).toMatchObject({ daily: false })
})

test('a later start plans on, and each notification keeps its payload', async () => {
  const phone = createPhone('authorized')
  await open(phone)
  // The permission is there already, but this storage has no note that the phone was asked, so the
  // app asks all the same and waits for this answer.
  phone.answer('authorized')
  await settle()
  const { payload } = phone.notification(10_403)!
  // The id holds the day of the month, so both starts mean the same reminder by 10403. The first
  // start planned the evenings of 1 to 7 June; a day later the week reaches 8 June, hence 10408.
  await phone.clock.advance(DAY_MS)
  await open(phone)
  expect(phone.notification(10_403)!.payload).toBe(payload)
  expect(phone.pending()).toContain('10408 06-08T20:30')
})

test('what waits on the phone changes its language with the app', async () => {
  const phone = createPhone('authorized')
  const app = await open(phone)
  phone.answer('authorized')
  await settle()
  await remindAfterWaiting(app, { workId: 'work', seasonId: 'A', seasonName: '月の宿' })
  // The end is at 22:00. Its 12-hour mark has passed, so the 6-hour one at 16:00 is chosen, and
  // its words are looked for at the end.
  const end = new Date(phone.clock.now().getTime() + 10 * HOUR_MS)
  await remindOfPromotion(app, { id: 'spring', endAt: end })
  // Ids and times must come through the change of language as they were; just the words are new.
  const before = phone.pending()
  await changeLocale(app.store, 'ja')
  await settle()
  expect(phone.pending()).toEqual(before)
  const words = phone.all().map(({ title, body }) => `${title} ${body ?? ''}`)
  // Keeps the texts without a single hiragana letter, so a failure prints them.
  expect(words.filter((text) => !/[ぁ-ん]/.test(text))).toEqual([])
  expect(words.join()).toContain('終了まであと6時間')
})

test('whoever becomes a subscriber is reminded of nothing', async () => {
  const phone = createPhone()
  const app = await open(phone)
  phone.answer('authorized')
  await settle()
  // The status changes while the app runs, without a new start, and what was planned must go.
  app.store.set(subscriptionStatusAtom, { known: {} })
  await settle()
  expect(phone.pending()).toEqual([])
  // The unlock is still noted for a subscriber, but `remindAfterAdUnlock` returns before it plans
  // the midnight reminder.
  await remindAfterAdUnlock(app, 'season')
  expect(phone.pending()).toEqual([])
})

test('what was used today needs no reminder today', async () => {
  const phone = createPhone()
  const app = await open(phone)
  phone.answer('authorized')
  // Noon plus 18 hours is 06:00 on 2 June, ahead of both reminders of that day. The draw takes
  // away the morning's 10302 and leaves the evening's 10402 to the unlock.
  await phone.clock.advance(18 * HOUR_MS)
  await remindAfterDraw(app)
  expect(phone.pending()).not.toContain('10302 06-02T07:00')
  expect(phone.pending()).toContain('10402 06-02T20:30')
  await remindAfterAdUnlock(app, 'season')
  const { payload } = phone.notification(10_200)!
  expect(phone.pending()).not.toContain('10402 06-02T20:30')
  // The second unlock finds 10200 waiting already. With `keepsPending` the first payload stays,
  // and the first season's id with it.
  await remindAfterAdUnlock(app, 'another season')
  expect(phone.pending()).toContain('10200 06-03T00:00')
  expect(phone.notification(10_200)!.payload).toBe(payload)

  // A new start plans the week afresh and must not bring back what was cancelled. The kept times
  // of the draw and the unlock, both 06:00, lie on the same Japanese day as 07:00 and 20:30 and
  // before them, so both are decided as `cancel`.
  const next = await open(phone)
  expect(phone.pending()).not.toContain('10302 06-02T07:00')
  expect(phone.pending()).not.toContain('10402 06-02T20:30')
  // Now it is 21:00 on 2 June. The next 20:30 is tomorrow's, so `isBeforeEvening` is false,
  // nothing is cancelled, and 10403 stays.
  await phone.clock.advance(15 * HOUR_MS)
  await remindAfterAdUnlock(next, 'season')
  expect(phone.pending()).toContain('10403 06-03T20:30')
})

test('tickets that are charged at the same hour are one notification', async () => {
  // The reminder's hour is one of the phone's own zone and is moved to 07:00 at night. In UTC,
  // noon in Japan is 03:00, so the tickets of A to C and the later one of D could all end up at
  // 07:00 as a single notification.
  vi.stubEnv('TZ', 'Asia/Tokyo')
  const phone = createPhone('authorized')
  const app = phone.start()
  const use = (name: string) =>
    remindAfterWaiting(app, { workId: `work ${name}`, seasonId: name, seasonName: name })
  await phone.clock.advance(60_000)
  // One after the other, since each call cancels what is pending for its hour and takes over the
  // names. Run together, they could miss one another.
  for (const name of ['A', 'B', 'C']) await use(name)
  expect(phone.pending()).toHaveLength(1)
  // The id is random, so the one notification is fetched without it. Its body names the first
  // season and counts all three, while the tap leads to the work of the last.
  const { body, payload } = phone.notification()!
  expect(body).toBe('You can continue to watch 3 episodes including 「A」💡')
  expect(JSON.parse(payload)).toMatchObject({
    season_name: 'C',
    duplicate_scheduled_season_names: ['A', 'B'],
  })
  expect(routeOfNotification(payload)).toEqual({ kind: 'workDetail', workId: 'work C' })
  // The ticket of D comes an hour later too, so its `scheduled_at` differs and it gets a
  // notification of its own.
  await phone.clock.advance(HOUR_MS)
  await use('D')
  expect(phone.pending()).toHaveLength(2)
})

// Hours until the end, words of the title, hours until the notification. With 20 left the 12-hour
// mark is 8 away; with 10 left the 6-hour mark is 4 away. With 6 left that mark is this very
// moment, which no longer counts as ahead.
test.each([
  [20, '12 hours left', 8],
  [10, '6 hours left', 4],
  [6, 'nothing', undefined],
])('a promotion that ends in %i hours is told of with %s', async (left, title, later) => {
  const phone = createPhone('authorized')
  const app = phone.start()
  const now = phone.clock.now().getTime()
  const promotion = { id: 'spring', endAt: new Date(now + left * HOUR_MS) }
  // Both calls run at once and share the id derived from the promotion, so they must end in one
  // notification and one report.
  await Promise.all([remindOfPromotion(app, promotion), remindOfPromotion(app, promotion)])
  const planned = phone.notification()
  await settle()
  const reports = app.store
    .get(networkCallsAtom)
    .filter(({ url }) => url.includes('/local_push_scheduled/'))
  expect(reports).toHaveLength(planned ? 1 : 0)
  expect(planned && (planned.at.getTime() - now) / HOUR_MS).toBe(later)
  expect(planned?.title ?? 'nothing').toContain(title)
})

const reminder = (kind: string, more = {}) => ({
  payload_key_name: `local_push_notification_${kind}`,
  ...more,
})
/**
 * The key of the work's id is added in a row below, spelt as `remindAfterWaiting` writes it.
 */
const waitFree = { season_name: 'A', duplicate_scheduled_season_names: [], action: 'work_detail' }

// Among what must open nothing are a work id of ".." or an empty one, a waiting ticket without its
// season fields, an unknown `news_type` even with a work id, and a bare null. A work id without
// any `news_type` does lead to the work.
test.each([
  [reminder('cm_free_reset'), { kind: 'workList' }],
  [reminder('cm_free_reminder'), { kind: 'workList' }],
  [reminder('daily_bonus_reset', { action: 'deeplink' }), { kind: 'dailyBonus' }],
  [reminder('daily_bonus_reminder'), undefined],
  [reminder('free_promo', { season_id: '1' }), undefined],
  [reminder('ad_free', { season_id: '1' }), undefined],
  [reminder('wait_free', { ...waitFree, actaction_param_work_id: '..' }), undefined],
  [reminder('wait_free', { action: 'work_detail', actaction_param_work_id: '7' }), undefined],
  [
    { news_type: 'new_episode_push_news', app_link: 'a link' },
    { kind: 'link', link: 'a link' },
  ],
  [{ news_type: 'new_episode_push_news' }, undefined],
  [{ news_type: 'other', work_id: '7' }, undefined],
  [{ work_id: '7' }, { kind: 'workDetail', workId: '7' }],
  [{ work_id: '' }, undefined],
  [null, undefined],
])('a tap on %j leads to %j', (payload, route) => {
  const found = routeOfNotification(JSON.stringify(payload))
  // A row names just the fields that matter; the route found may carry more.
  if (route) expect(found).toMatchObject(route)
  else expect(found).toBeUndefined()
})

test('what launched the app opens once; later taps and links of campaigns open at once', async () => {
  const { app } = createTestApp()
  const { platform } = app
  let tap: (payload: string) => void
  let openLink: (link: string) => void
  // Replaced before anything is started, so that the listeners the app registers land in `tap` and
  // `openLink`, and the test can play the phone's part.
  Object.assign(platform, {
    marketing: {
      ...platform.marketing,
      onOpenLink: (listener: typeof openLink) => void (openLink = listener),
    },
    localNotifications: {
      ...platform.localNotifications,
      start: async ({ onTap }: { onTap: typeof tap }) => void (tap = onTap),
      launchPayload: async () => '{"work_id":"1"}',
    },
  })
  const top = () => topPage(app)?.location.text
  await startNotifications(app)
  enterHome(app)
  openPendingDeepLink(app)
  expect(top()).toBe('/workdetail/1')
  // The payload of the launch was used up by the first call, so the second one finds nothing and
  // the home stays on top.
  enterHome(app)
  openPendingDeepLink(app)
  expect(top()).toBe('/workList')
  // A tap changes the stack at once, while the campaign's link needs a settle first.
  tap!('{"work_id":"2"}')
  expect(top()).toBe('/workdetail/2')
  openLink!('com.kinso.dorv://workdetail?workid=3')
  await settle()
  expect(top()).toBe('/workdetail/3')
})

test('the back end and the marketing service know where pushes reach the phone', async () => {
  let refresh: (token: string) => void = () => {}
  const { app } = createTestApp()
  const { platform } = app
  const { pushMessaging, journal } = platform
  const onTokenRefreshed = (listener: typeof refresh) => {
    refresh = listener
    return () => {}
  }
  // Has to come before `followPushToken`, which takes `pushMessaging` from the platform when it is
  // called.
  Object.assign(platform, { pushMessaging: { ...pushMessaging, onTokenRefreshed } })
  const told = () =>
    journal.entries('marketing').flatMap(({ what, data }) => (what === 'setPushToken' ? data : []))

  followPushToken(app)
  // Without a viewer the new token is dropped, not kept for later: the sign-up has the phone asked
  // for its token again.
  refresh('of nobody')
  await settle()
  expect(told()).toEqual([])
  await signUp(app)
  await settle()
  expect(told()).toEqual([await pushMessaging.token()])
  // `updatePushToken` tells the back end first and then the marketing service, so a second entry
  // in the journal means that both calls went through.
  refresh('new')
  await settle()
  expect(told()).toHaveLength(2)
  expect((await UserRemoteDataSource.getUser(app)).fcmTokenId).toBe('new')
})

test('the appeal does not come again for thirty days', async () => {
  const phone = createPhone('denied')
  const app = phone.start()
  const life = { id: 0, signal: new AbortController().signal, atEnd() {} }
  // Tells by the growth of the page stack whether the appeal came; pages left from earlier do not
  // matter. The appeal itself is not awaited, as it may stay open.
  const appeal = async () => {
    const before = app.store.get(stackAtom).length
    void appealForNotifications(app, { life, video: app.platform.video.createPlayer() })
    await settle()
    return app.store.get(stackAtom).length > before
  }
  expect(await appeal()).toBe(true)
  // One millisecond short of thirty days. The attempt in vain must not restart the wait, or the
  // next one would fail as well.
  await phone.clock.advance(30 * DAY_MS - 1)
  expect(await appeal()).toBe(false)
  await phone.clock.advance(1)
  expect(await appeal()).toBe(true)
  // The wait is over once more, so it is the permission alone that holds the appeal back.
  await phone.clock.advance(30 * DAY_MS)
  phone.permission = 'authorized'
  expect(await appeal()).toBe(false)
})
