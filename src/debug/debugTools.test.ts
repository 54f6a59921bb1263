/*
 * Tests the debug tools below their pages: the tap counter, the reader of Japanese times, the log
 * of state changes, the grouping of sent viewing logs and the switch for Korea. Time comes from a
 * test clock that moves only when it is advanced, so waits of a minute cost nothing and limits can
 * be hit exactly. The later tests run a whole test app with a viewer, while the earlier ones call
 * the functions directly.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../testing/openWork'
import { createTestApp } from '../../testing/testApp'
import { createTestClock } from '../../testing/testClock'
import { createViewer, orderOf } from '../../testing/viewer'
import { countryCodeAtom } from '../core/country'
import { homeTabs } from '../features/ranking/homeTabs'
import { genreRanking } from '../features/ranking/rankings'
import { syncSubscription } from '../features/subscription/syncSubscription'
import { fixedJudgementTimeAtom } from '../features/work/page/judgementTime'
import { analyticsEventsUrl } from '../net/eventUploads'
import { networkCallsAtom, type NetworkCall } from '../net/networkLog'
import { createTapCounter } from './inspector/tapCounter'
import { logChanges } from './logChanges'
import { setKoreaCountryEnabled } from './menu/debugPageState'
import { groupEpisodeViewSends } from './viewingLog/groupEpisodeViewSends'
import { readJapanText } from './viewingLog/qaClock'

test('every fourth tap opens the inspector, unless a minute passes between two of them', async () => {
  // The clock is advanced after each tap, so `seconds` is the pause that follows a tap, the last
  // one included.
  const clock = createTestClock()
  let opened = 0
  const { tap } = createTapCounter(clock, () => opened++)
  const tapEach = async (seconds: number, times: number) => {
    for (let i = 0; i < times; i++) {
      tap()
      await clock.advance(seconds * 1000)
    }
  }
  // Eight taps at 50 seconds apart open it twice, at the fourth and the eighth. They span far more
  // than a minute, which shows that the limit applies to each pause and not to the whole series.
  await tapEach(50, 8)
  expect(opened).toBe(2)
  // Two taps and a third make a count of 3, but the third is followed by a full 60 seconds, which
  // clears it. The three taps after that reach 3 again and open nothing; only the next one is a
  // fourth.
  await tapEach(1, 2)
  await tapEach(60, 1)
  await tapEach(1, 3)
  expect(opened).toBe(2)
  tap()
  expect(opened).toBe(3)
})

// Japan is nine hours ahead of UTC, so midnight on 1 November is 15:00 on 31 October. The other
// rows must be refused: a day of one digit, missing seconds, a `T` as separator, full-width
// digits, and dates that don't exist, which must not roll over into the next month or year.
test.each([
  ['2026-11-01 00:00:00', '2026-10-31T15:00:00.000Z'],
  ['2026-11-1 00:00:00', undefined],
  ['2026-11-01 00:00', undefined],
  ['2026-11-01T00:00:00', undefined],
  ['２０２６-11-01 00:00:00', undefined],
  ['2026-02-30 00:00:00', undefined],
  ['2026-13-01 00:00:00', undefined],
])('the clock reads %s, in Japan, as %s', (text, instant) => {
  expect(readJapanText(text)?.toISOString()).toBe(instant)
})

test('the log names what was set to something new', () => {
  const { app, logged } = createTestApp()
  logChanges(app)
  // Three sets leave a single `countryCodeAtom` entry: setting a value that is already there, like
  // the second `KR`, logs nothing.
  for (const country of ['JP', 'KR', 'KR']) app.store.set(countryCodeAtom, country)
  homeTabs.set(app, [])
  // The entry says just `ranking`, without the genre or the period.
  genreRanking('horror').day.set(app, [])
  const names = logged.filter(({ kind }) => kind === 'state').map(({ message }) => message)
  expect(names).toEqual(['[State] countryCodeAtom', '[State] homeTabs', '[State] ranking'])
})

test('sent viewing logs are grouped by viewer and episode, the latest first', () => {
  const url = 'https://log.example/analytics_events'
  const at = (minute: number) => new Date(Date.UTC(2026, 5, 1, 0, minute))
  const view = (episode?: string) => ({
    event_name: 'episode_view',
    items: episode ? [{ key: 'episode_id', value: episode }] : null,
  })
  const call = (minute: number, body: unknown, rest: Partial<NetworkCall> = {}): NetworkCall => ({
    requestedAt: at(minute),
    method: 'POST',
    url,
    requestHeaders: [],
    requestBody: body,
    status: 204,
    milliseconds: 1,
    ...rest,
  })
  // Calls 1 to 4 count. Call 2 adds to two episodes at once, while its `search` event is passed
  // over. Call 3 has neither a viewer nor items. Call 5 goes to another address, and the bodies of
  // 6 and 7 hold no events, so these three must be skipped without an error.
  const calls = [
    call(1, { user_id: 'mika', events: [view('e1')] }),
    call(2, { user_id: 'mika', events: [view('e1'), view('e2'), { event_name: 'search' }] }),
    call(3, { events: [view()] }, { status: 500 }),
    call(4, { user_id: 'mika', events: [view('e1')] }, { status: undefined }),
    call(5, { user_id: 'mika', events: [view('e1')] }, { url: `${url}/other` }),
    call(6, 'no JSON'),
    call(7, null),
  ]
  const shown = (since: Date | null) =>
    groupEpisodeViewSends(calls, url, since).map(({ userId, episodeId, sends }) => [
      userId,
      episodeId,
      sends.map(({ sentAt, status }) => `${sentAt.getMinutes()}: ${status}`),
    ])
  // Groups are ordered by their latest send, here minutes 4, 3 and 2, and so are the sends within
  // a group. A missing viewer or episode is shown as `不明`.
  expect(shown(null)).toEqual([
    ['mika', 'e1', ['4: undefined', '2: 204', '1: 204']],
    ['不明', '不明', ['3: undefined']],
    ['mika', 'e2', ['2: 204']],
  ])
  // The start is inclusive: the call of minute 3 stays. Those of minutes 1 and 2 go, and with them
  // the whole group of `e2`.
  expect(shown(at(3))).toEqual([
    ['mika', 'e1', ['4: undefined']],
    ['不明', '不明', ['3: undefined']],
  ])
})

test('the viewing log is counted as it is sent, and judged by the fixed time', async () => {
  const { app, clock, video } = await createViewer()
  // Longer than the 27 seconds that the clock moves while the episode is open, so playback doesn't
  // reach its end.
  video.duration = 60
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  await syncSubscription(app)
  const count = () =>
    groupEpisodeViewSends(app.store.get(networkCallsAtom), analyticsEventsUrl(app), null).map(
      ({ episodeId, sends }) => [episodeId, sends.length],
    )

  openWork(app, { workId: 'rainy-husband', episodeId: 'rainy-husband-1-e1' })
  await clock.advance(12_000)
  expect(count()).toEqual([['rainy-husband-1-e1', 2]])

  // From then on free episodes are left out.
  app.store.set(fixedJudgementTimeAtom, readJapanText('2026-11-01 00:00:00')!)
  // These 10 seconds would be enough for another send, as the 5 seconds at the end of the test
  // show, so the unchanged count comes from the fixed time.
  await clock.advance(10_000)
  expect(count()).toEqual([['rainy-husband-1-e1', 2]])
  // One second before the limit, sending goes on, which pins the change to midnight in Japan
  // exactly.
  app.store.set(fixedJudgementTimeAtom, readJapanText('2026-10-31 23:59:59')!)
  await clock.advance(5_000)
  expect(count()).toEqual([['rainy-husband-1-e1', 3]])
})

test('a tester meets the age check of Korea anywhere', async () => {
  const { app, clock } = await createViewer()
  // The switch is set before the work is opened; the second that follows gives the work time to
  // load before its gate is read.
  await setKoreaCountryEnabled(app, true)
  const work = openWork(app, { workId: 'doll-repairs' })
  await clock.advance(1_000)
  expect(app.store.get(work.gate.ageAtom)).toBe('verificationRequired')
})
