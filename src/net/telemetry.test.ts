/*
 * Exercises the reporting of events, screens and traces through `track` against a test app whose
 * service records uploads and can be told to fail. `track` returns before anything is sent, so the
 * tests call `settle` before they look at uploads, requests or the journal. An event goes out on
 * two channels, the analytics and the event log, which is why the numbers of uploads are twice
 * those of events. The last test turns every reporting service faulty and expects the app not to
 * notice.
 */
import { expect, onTestFinished, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { currentUserAtom } from '../core/currentUser'
import { startRunState } from '../core/runState'
import type { UserModel } from '../models/user'
import type { Platform } from '../platform/platform'
import { holdEvents } from './eventUploads'
import { startHttpMetric } from './httpMetric'
import { reportSessionStart } from './sessionStart'
import { UserRemoteDataSource } from './sources/user'
import { track } from './track'

test('an event reaches the back end and the event log, without the headers of other calls', async () => {
  const { app, service, clock } = createTestApp()
  const requests = vi.spyOn(app.platform.http, 'send')
  track.event(app, 'sessionStart')
  track.event(app, 'purchase', { revenue: 480, currency: 'JPY', contentType: 'coin', plan: null })
  // The user is set between the events on purpose: the two before it must go out as 'anonymous',
  // the later ones as 'me/1', unless the call names another user.
  app.store.set(currentUserAtom, { id: 'me/1' } as UserModel)
  track.event(app, 'search', { searchTerm: 'a/b !' })
  track.event(app, 'search', { searchTerm: '' })
  track.selectContent(app, 'episodePlayerPlay', '7')
  track.event(app, 'abTestAssignment', { experimentKey: 'x', variant: 'B' }, 'other')
  await settle()

  const timestamp = clock.now().getTime()
  const seen = (channel: string) =>
    service.controls.uploads.filter((one) => one.channel === channel)
  // Numbers arrive as text, so 480 becomes '480'. `toMatchObject` compares only the fields listed,
  // but the number and order of the events must be exact.
  expect(seen('analytics')).toMatchObject([
    { name: 'session_start', userId: 'anonymous', timestamp, items: {} },
    { name: 'purchase', items: { revenue: '480', currency: 'JPY', content_type: 'coin' } },
    { name: 'search', userId: 'me/1', items: { search_term: 'a/b !' } },
    { name: 'search', items: { search_term: '' } },
    { name: 'select_content', items: { content_type: 'episode_player_play', item_id: '7' } },
    { name: 'ab_test_assignment', userId: 'other' },
  ])
  // Requests to the event log carry a query and those to the analytics don't, so `search` tells
  // them apart.
  const logged = requests.mock.calls.map(([{ url }]) => new URL(url)).filter(({ search }) => search)
  // The values stand in a fixed order, not the caller's: revenue was given before the currency,
  // yet JPY comes first. An empty search term is written as NULL here, while the analytics keep
  // the empty text. A slash within a value is escaped, so that it doesn't split the path.
  expect(logged.map(({ pathname, search }) => pathname + search)).toEqual([
    `/session_start/?user_id=anonymous&received_at=${timestamp}`,
    `/purchase/JPY!480!coin?user_id=anonymous&received_at=${timestamp}`,
    `/search/a%2Fb%20!?user_id=me%2F1&received_at=${timestamp}`,
    `/search/NULL?user_id=me%2F1&received_at=${timestamp}`,
    `/select_content/episode_player_play!7!NULL?user_id=me%2F1&received_at=${timestamp}`,
    `/ab_test_assignment/x!B?user_id=other&received_at=${timestamp}`,
  ])
  // Gathers the header names of all requests on both channels; a single further name would break
  // the equality.
  const headers = requests.mock.calls.flatMap(([request]) => request.headers)
  expect(new Set(headers.map(([name]) => name))).toEqual(new Set(['content-type']))
})

test('events that a host swallows leave the connections to others, and the next ones get through', async () => {
  const { app, service } = createTestApp()
  const requests = vi.spyOn(app.platform.http, 'send')
  service.controls.fail({ at: '/analytics_events', answer: 'hang', times: 1 })
  service.controls.fail({ at: '/search/*', answer: 'hang', times: 1 })
  // Must come before the events are tracked, so that the time limits of their requests are set on
  // the fake timers. Only these two functions are replaced.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  onTestFinished(() => void vi.useRealTimers())
  for (const searchTerm of ['a', 'b', 'c']) track.event(app, 'search', { searchTerm })
  await settle()
  // Three events would make six requests, but one on each channel hangs and the others wait behind
  // it.
  expect(requests).toHaveBeenCalledTimes(2)

  vi.advanceTimersByTime(5_000)
  await settle()
  // The two requests that hung are given up and not repeated: of three events on two channels, 6 -
  // 2 = 4 uploads remain.
  expect(service.controls.uploads).toHaveLength(4)
})

test('events that wait for a quiet screen go out when the viewer leaves, also the last ones', async () => {
  const { app, service, turnTo } = createTestApp()
  const requests = vi.spyOn(app.platform.http, 'send')
  startRunState(app)
  // A promise that never settles, so nothing but the viewer's leaving can release the events.
  holdEvents(app, new Promise(() => {}))
  track.event(app, 'sessionStart')
  track.screen(app, 'welcome')
  await settle()
  expect(service.controls.uploads).toEqual([])

  // The next event is tracked after the pause, while the promise is still open: it must go out at
  // once instead of joining those held back.
  turnTo('paused')
  track.event(app, 'pipUsage', { duration: 3 })
  await settle()
  // Each name arrives once on either channel; the set leaves one of each, in the order of first
  // arrival.
  const names = new Set(service.controls.uploads.map(({ name }) => name))
  expect([...names]).toEqual(['session_start', 'screen_view', 'pip_usage'])
  expect(service.controls.uploads).toHaveLength(6)
  expect(requests.mock.calls.every(([{ outlivesApp }]) => outlivesApp)).toBe(true)
})

test('attribution hears of a start when it listens, and of a new phone with the first one', async () => {
  const { app, service } = createTestApp()
  reportSessionStart(app)
  await settle()
  const heard = app.platform.journal.entries('attribution').map(({ what }) => what)
  expect(heard).toEqual(['start', 'trackEvent'])
  expect(service.controls.uploads.map(({ name }) => name)).toContain('adid')
})

test('a screen view names the screen before, also in quick succession', async () => {
  const { app, service } = createTestApp()
  track.screen(app, 'myPage')
  // Follows without a pause, so the screen before must be remembered when `track.screen` is
  // called, not when its upload is done.
  track.screen(app, 'webContents', 'help')
  await settle()
  // An upload has either `segments` or `items`, depending on its channel. `arrayContaining` leaves
  // open in which order the channels deliver.
  expect(
    service.controls.uploads.map((one) => ('segments' in one ? one.segments : one.items)),
  ).toEqual(
    expect.arrayContaining([
      { screen: 'my_page' },
      ['my_page', 'NULL'],
      { screen: 'web_contents', previous_screen: 'my_page', content_type: 'help' },
      ['web_contents'],
    ]),
  )
})

test('a trace is reported once for each measured phase', async () => {
  const { app } = createTestApp()
  track.startTrace(app, 'appLaunchToHome')
  // The second start is ignored while the first trace runs, and the second stop finds nothing left
  // to stop. The discarded trace is gone before its stop, so one report remains.
  track.startTrace(app, 'appLaunchToHome')
  track.stopTrace(app, 'appLaunchToHome')
  track.stopTrace(app, 'appLaunchToHome')
  track.startTrace(app, 'setupUserLocation')
  track.discardTrace(app, 'setupUserLocation')
  track.stopTrace(app, 'setupUserLocation')
  await settle()
  const traces = app.platform.journal.entries('performance')
  expect(traces.map(({ data }) => data)).toMatchObject([{ name: 'dorv_app_launch_to_home' }])
})

// An empty list of reasons means that no warning may appear. The last name has 33 characters, one
// more than the limit.
test.each([
  ['RequestID', []],
  ['Variant2', ['is invalid.']],
  ['A'.repeat(33), ['exceeds 32 characters limit.']],
])('an attribute %s that the monitoring service would drop is warned of', async (name, reasons) => {
  const { app, logged } = createTestApp()
  startHttpMetric(app, '/', 'GET', String).putAttributes({ [name]: 'x' })
  await settle()
  const warnings = logged.filter(({ level }) => level === 'warning').map(({ message }) => message)
  expect(warnings).toEqual(
    reasons.map((reason) =>
      expect.stringContaining(`[Performance] attribute name "${name}" ${reason}`),
    ),
  )
})

test.each<[string, () => Promise<never>]>([
  [
    'throws',
    () => {
      throw new Error('broken')
    },
  ],
  ['rejects', () => Promise.reject(new Error('broken'))],
  ['never answers', () => new Promise(() => {})],
])('telemetry that %s is not felt by anybody', async (_, broken) => {
  // Whatever method is asked for, the proxy hands out the broken one, so these services need no
  // list of their methods.
  const everything = new Proxy({}, { get: () => broken }) as never
  // Attribution can start and name its device, so that the failure strikes in `trackEvent` and not
  // already on the way there.
  const { analytics, attribution, marketing, videoMarketing, performance } = {
    analytics: everything,
    attribution: { start: async () => {}, deviceId: async () => null, trackEvent: broken } as never,
    marketing: everything,
    videoMarketing: everything,
    performance: everything,
  } satisfies Partial<Platform>
  const { app, service } = createTestApp({
    platform: { analytics, attribution, marketing, videoMarketing, performance },
  })
  // Both upload channels fail as well, one by a broken connection and the other by a status.
  service.controls.fail({ at: '/analytics_events', answer: 'cut' })
  service.controls.fail({ at: '/search/*', answer: { status: 500 } })

  track.event(app, 'search', { searchTerm: 'a' })
  track.analytics(app, 'finishedFirstEpisode', { seasonId: '1' })
  track.attribution(app, 'sessionStart')
  track.marketing(app, 'showMyPage')
  track.marketingProfile(app, 'subscriptionStatus', 'monthly')
  track.videoCampaign(app, 'REGISTRATION')
  track.startTrace(app, 'appLaunchToHome')
  track.stopTrace(app, 'appLaunchToHome')
  // An ordinary call must still get its answer. An error thrown by `track` would have ended the
  // test above, and a rejection that nobody handles makes the test run fail.
  expect(await UserRemoteDataSource.getCountryViaIp(app)).toBe('JP')
  await settle()
})
