/*
 * Plays whole viewings of a work against a test service and a test clock, and checks which episode
 * the page is about, at which second it stands and which places are kept or sent. A test creates a
 * viewer, usually opens a work, moves time on with the clock and compares the text from `shown`.
 * Playback, requests and retries run on that clock, so the numbers add up across a test: seconds
 * advanced, less the length of the episodes that ended. Advancing by 0 lets pending work settle
 * without playing anything. Failures set on the controls last until they are used up, stopped or
 * reset, and the place a test leaves behind is where the next opening begins.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createTestClock } from '../../../../testing/testClock'
import { buyCoins, createViewer, orderOf, watchEpisode } from '../../../../testing/viewer'
import { watchCalls } from '../../../../testing/watchCalls'
import type { App } from '../../../core/app'
import { startRunState } from '../../../core/runState'
import { entitlementIdAtom } from '../../../core/subscriber'
import { pop } from '../../../navigation/stack'
import { CoinRemoteDataSource } from '../../../net/sources/coin'
import { RestartPointRemoteDataSource } from '../../../net/sources/restartPoint'
import { syncSubscription } from '../../subscription/syncSubscription'
import {
  catchUpRestartPoints,
  readRestartPoint,
  refreshRestartPoints,
  syncRestartPoints,
  writeRestartPoint,
} from '../../watching/restartPoints'
import type { WorkPage } from './workPage'

const SECOND_MS = 1000

/** Which episode the page is about, and what is to be seen of it. */
function shown({ store }: App, { playback, currentIdAtom, video }: WorkPage) {
  const { kind } = store.get(playback.atom)
  const id = store.get(currentIdAtom)
  // Only a loaded episode has a second worth showing, and that is read from the player rather than
  // from the page's state. The result reads like "rainy-husband-1-e1 at 5" or "rainy-husband-1-e3
  // locked".
  return kind === 'loaded' ? `${id} at ${video.state().position}` : `${id} ${kind}`
}

test('one episode follows the other, and the work goes on where it was left', async () => {
  const { app, clock } = await createViewer()
  const first = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(5 * SECOND_MS)
  expect(shown(app, first)).toBe('rainy-husband-1-e1 at 5')
  // The first episode is 24 seconds long: 5 + 26 = 31 seconds of watching leave 7 for the second
  // one.
  await clock.advance(26 * SECOND_MS)
  expect(shown(app, first)).toBe('rainy-husband-1-e2 at 7')
  first.playback.leave()
  pop(app)
  await clock.advance(60 * SECOND_MS)

  const second = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(0)
  // The minute that passed after leaving adds nothing: the work opens at the episode and second
  // where it was left, not at its first episode.
  expect(shown(app, second)).toBe('rainy-husband-1-e2 at 7')
  // What was watched to its end begins anew.
  await second.playback.choose('rainy-husband-1-e1')
  await clock.advance(0)
  expect(shown(app, second)).toBe('rainy-husband-1-e1 at 0')
})

test('of several episodes that are tapped, the last one plays', async () => {
  const { app, clock } = await createViewer()
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(3 * SECOND_MS)
  // The choices are not awaited, so all three are under way together. The order of the taps must
  // decide, not the highest number or the answer that comes first.
  for (const number of [2, 4, 3]) void work.playback.choose(`rainy-husband-1-e${number}`)
  await clock.advance(SECOND_MS)
  expect(shown(app, work)).toBe('rainy-husband-1-e3 at 1')
  // Choosing another episode keeps the place in the one that was playing, here second 3. The
  // second episode was tapped but never played, so it must get no place at all.
  expect(await readRestartPoint(app, 'rainy-husband-1-e1')).toMatchObject({ restartPoint: 3 })
  expect(await readRestartPoint(app, 'rainy-husband-1-e2')).toBeUndefined()
})

test('an episode that was locked when it was looked up is asked for again at its turn', async () => {
  const { app, clock, controls } = await createViewer()
  const userState = { isWaitFreeTicketAvailable: true, isCommercialFreeTicketAvailable: true }
  const refusal = { status: 402, body: { error: 'REQUIRES_PURCHASE', userState } }
  const at = '/v2/episodes/rainy-husband-1-e2/playback'
  const work = openWork(app, { workId: 'rainy-husband' })
  // The single refusal is spent on the lookup that happens while the first episode still plays. At
  // 24 seconds the second one is asked for again and answered, so after 25 seconds it stands at 1.
  controls.fail({ at, answer: refusal, times: 1 })
  await clock.advance(25 * SECOND_MS)
  // An empty list shows that the refusal was really used. Without this check the test would also
  // pass if the episode had never been looked up early.
  expect(controls.failures).toEqual([])
  expect(shown(app, work)).toBe('rainy-husband-1-e2 at 1')

  // Without `times` the refusal stays until the reset, so asking again at the episode's turn is
  // refused too and the page ends up locked.
  controls.fail({ at: '/v2/episodes/rainy-husband-1-e3/playback', answer: refusal })
  await clock.advance(24 * SECOND_MS)
  expect(shown(app, work)).toBe('rainy-husband-1-e3 locked')
  controls.reset()
  // A locked episode stays locked when the refusal goes away; it takes a reload to ask again, and
  // the video then begins at 0.
  await work.playback.reload()
  expect(shown(app, work)).toBe('rainy-husband-1-e3 at 0')
})

test('an episode that is still to come says so, and the others can be watched', async () => {
  const { app, clock } = await createViewer()
  const work = openWork(app, { workId: 'fox-magistrate', episodeId: 'fox-magistrate-1-e29' })
  await clock.advance(0)
  expect(shown(app, work)).toBe('fox-magistrate-1-e29 unavailable')
  await work.playback.choose('fox-magistrate-1-e1')
  await clock.advance(0)
  expect(shown(app, work)).toBe('fox-magistrate-1-e1 at 0')
})

test('who is up to date with a running series sees its last episode again, which ends once', async () => {
  const { app, clock } = await createViewer()
  await buyCoins(app)
  const episodeId = 'fox-magistrate-1-e28'
  // The last available episode has to be bought first, or the page would show it as locked instead
  // of playing it.
  await CoinRemoteDataSource.purchaseEpisode(app, { body: { episodeId, coin: 60 } })
  // The same outcome is wanted whether the episode is named or the page has to find it from the
  // viewer's places.
  for (const args of [{ workId: 'fox-magistrate', episodeId }, { workId: 'fox-magistrate' }]) {
    // A date this far ahead makes the written place later than anything dated by the test's clock,
    // so it is the one that counts.
    const lastViewingAt = new Date('2999-01-01')
    await writeRestartPoint(app, episodeId, { restartPoint: 24, lastViewingAt })
    const work = openWork(app, args)
    await clock.advance(SECOND_MS)
    // The kept place is the very end, second 24. Going on there would end the episode at once, so
    // it begins anew and stands at 1 after one second.
    expect(shown(app, work)).toBe(`${episodeId} at 1`)
    work.playback.leave()
    pop(app)
  }

  const work = openWork(app, { workId: 'fox-magistrate' })
  await clock.advance(22 * SECOND_MS)
  // After 22 seconds the steps reach beyond the end. With no next episode the video stays at 24,
  // and the later steps hit an episode that has already ended.
  for (const _ of [1, 2, 3]) {
    work.transport.stepForward()
    await clock.advance(SECOND_MS)
  }
  expect(shown(app, work)).toBe(`${episodeId} at 24`)
  const ends = app.platform.journal
    .entries('marketing')
    .filter(({ what }) => what.includes('100 percent'))
  // The journal covers all three openings, but the first two played one second each. The single
  // entry belongs to the third, however often its end was stepped over.
  expect(ends).toHaveLength(1)
})

test('steps that go on after the end of an episode leave the next one where it begins', async () => {
  const { app, clock } = await createViewer()
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(22 * SECOND_MS)
  // The steps come a quarter of a second apart: the first ones run over the end of the first
  // episode, and the rest arrive while the second is coming up. They must not carry over, so it
  // still stands at 0.
  for (const _ of [1, 2, 3]) {
    work.transport.stepForward()
    await clock.advance(SECOND_MS / 4)
  }
  expect(shown(app, work)).toBe('rainy-husband-1-e2 at 0')
  await clock.advance(SECOND_MS)
  work.transport.stepForward()
  // Once the episode runs, a step counts again and adds 5 seconds. The quarter seconds from before
  // leave it open whether that gives 6 or 7.
  expect(shown(app, work)).toMatch(/^rainy-husband-1-e2 at [67]$/)
})

test.each(['the viewer', 'the connection'])(
  'a locked episode that was opened on another phone plays when %s comes back',
  async (who) => {
    const { app, clock, turnTo, reconnect } = await createViewer()
    startRunState(app)
    await buyCoins(app)
    const episodeId = 'moon-inn-1-e12'
    const work = openWork(app, { workId: 'moon-inn', episodeId })
    // Either way back is enough by itself: the connection returns while the app stays in front, or
    // the app goes to the background and returns with the connection untouched.
    const comeBack = () => {
      if (who === 'the connection') return reconnect()
      turnTo('paused')
      return turnTo('resumed')
    }
    await clock.advance(SECOND_MS)
    // Coming back before the purchase must change nothing. This shows that the later success is
    // due to the purchase and not to the return.
    comeBack()
    await clock.advance(SECOND_MS)
    expect(shown(app, work)).toBe(`${episodeId} locked`)
    // The purchase goes straight to the service and past the page, as one from another phone
    // would. The page learns of it when it asks again.
    await CoinRemoteDataSource.purchaseEpisode(app, { body: { episodeId, coin: 60 } })
    comeBack()
    await clock.advance(SECOND_MS)
    expect(shown(app, work)).toBe(`${episodeId} at 1`)
  },
)

test('after a long pause the video is asked for anew, and goes on at its second', async () => {
  const clock = createTestClock(new Date())
  const { app, video, controls } = await createViewer({ clock })
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(9 * SECOND_MS)
  work.playback.togglePlay()
  // Taken while the video is paused, so that the headers from before the pause can be compared
  // with those after it.
  const before = video.source()!.headers
  // The service's time is moved by the same two hours as the test clock, so that both sides see
  // the pause as equally long.
  controls.clockAheadHours = 2
  await clock.advance(2 * 3600 * SECOND_MS)
  work.playback.togglePlay()
  await clock.advance(0)
  // Asking anew loads the video again, which must not send the viewer back to the beginning or to
  // an older place.
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 9')
  expect(video.source()!.headers).not.toEqual(before)
})

test('the video rests while another app is shown, and goes on for who comes back', async () => {
  const { app, clock, turnTo } = await createViewer()
  startRunState(app)
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(3 * SECOND_MS)
  // This keeps the place just before the viewer leaves.
  work.playback.togglePlay()
  work.playback.togglePlay()
  turnTo('paused')
  await clock.advance(60 * SECOND_MS)
  // The video runs on for one second after the app was left and then rests: 3 + 1 = 4, although a
  // minute has passed.
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 4')
  // What ran on after they had left doesn't count, if the phone ends the app.
  expect(await readRestartPoint(app, 'rainy-husband-1-e1')).toMatchObject({ restartPoint: 3 })
  turnTo('resumed')
  await clock.advance(2 * SECOND_MS)
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 6')

  const { state } = work.video
  // Picture in picture is still being watched, so leaving the app must not stop the video: the
  // three seconds count, and 6 becomes 9. The real state is put back afterwards.
  work.video.state = () => ({ ...state(), isInPictureInPicture: true })
  turnTo('paused')
  await clock.advance(3 * SECOND_MS)
  turnTo('resumed')
  work.video.state = state
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 9')

  // A video that the viewer paused themselves must not start when they return, so it stays at 9
  // through both waits.
  work.playback.togglePlay()
  turnTo('paused')
  await clock.advance(5 * SECOND_MS)
  turnTo('resumed')
  await clock.advance(5 * SECOND_MS)
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 9')

  // Nobody comes back for the last half second.
  work.playback.togglePlay()
  // With 1.3 seconds left, the second that runs on after leaving brings the video to 0.3 seconds
  // before its end. On return the next episode begins instead.
  work.video.seek(work.video.state().duration! - 1.3)
  turnTo('paused')
  await clock.advance(5 * SECOND_MS)
  turnTo('resumed')
  await clock.advance(0)
  expect(shown(app, work)).toBe('rainy-husband-1-e2 at 0')
})

test('who had paused the video finds its picture again, however long another page lay above', async () => {
  const { app, clock } = await createViewer()
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(3 * SECOND_MS)
  work.playback.togglePlay()
  work.playback.leave()
  await clock.advance(60 * SECOND_MS)
  // Entering the page brings the picture back without starting the video, since it was the viewer
  // who had paused it.
  work.playback.enter()
  await clock.advance(SECOND_MS)
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 3')
  expect(work.video.state()).toMatchObject({ hasFrame: true, isPlaying: false })

  // After two short absences it is still loaded.
  for (const _ of [1, 2]) {
    // The page has already been entered when the loop begins, so the first call repeats that and
    // must do no harm.
    work.playback.enter()
    work.playback.leave()
    await clock.advance(20 * SECOND_MS)
  }
  // This is checked while the page is left: the frame is still held after two absences of 20
  // seconds.
  expect(work.video.state().hasFrame).toBe(true)
})

test('who leaves before the first picture keeps their place', async () => {
  const { app, clock } = await createViewer()
  const lastViewingAt = new Date('2999-01-01')
  await writeRestartPoint(app, 'moon-inn-1-e1', { restartPoint: 8, lastViewingAt })
  const { playback, video } = openWork(app, { workId: 'moon-inn' })
  const { state } = video
  // Imitates a player that has no picture yet and therefore reports 0. Keeping that on leaving
  // would overwrite second 8 with the beginning.
  video.state = () => ({ ...state(), hasFrame: false, position: 0 })
  await clock.advance(SECOND_MS)
  playback.leave()
  await clock.advance(0)
  expect(await readRestartPoint(app, 'moon-inn-1-e1')).toMatchObject({ restartPoint: 8 })
})

test('a film that is refused is asked for once more, and not without end', async () => {
  const { app, clock, service, video } = await createViewer()
  const work = openWork(app, { workId: 'moon-inn' })
  await clock.advance(SECOND_MS)
  // With `play` doing nothing the video stays at second 1 after it is loaded again, which the
  // first expected text relies on.
  work.video.play = () => {}
  // Watching starts after the first load, so the one call counted below is the repeat that follows
  // the first refusal. The second refusal causes no further request.
  const calls = watchCalls(service)
  const refusal = { exception: 'VideoError', errorCode: 1001, errorCodeName: '', httpStatus: 403 }
  for (const expected of ['moon-inn-1-e1 at 1', 'moon-inn-1-e1 failed']) {
    video.fail(refusal)
    await clock.advance(SECOND_MS)
    expect(shown(app, work)).toBe(expected)
  }
  expect(calls.filter((call) => call.includes('moon-inn-1-e1/playback'))).toHaveLength(1)
})

test('a subscriber asks for films with their entitlement, and fetches them by their token', async () => {
  const { app, clock, service, video } = await createViewer()
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  await syncSubscription(app)
  const { fetch } = service
  const told: (string | null)[] = []
  service.fetch = (request) => {
    if (request.url.includes('/playback')) told.push(request.headers.get('Entitlement-IDs'))
    return fetch(request)
  }
  openWork(app, { workId: 'moon-inn', episodeId: 'moon-inn-1-e12' })
  await clock.advance(0)
  expect(told).toEqual([app.store.get(entitlementIdAtom)])
  // The comparison above would also hold if both sides were empty, so this makes sure that there
  // is an entitlement at all.
  expect(told[0]).toMatch(/./)
  const token = await app.platform.authentication.idToken()
  expect(video.source()!.headers).toContainEqual(['Authorization', `Bearer ${token}`])
})

test('a subscriber is let in while the store cannot be asked', async () => {
  const { app, clock, controls } = await createViewer()
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  // The subscription is bought but not synchronised, and the question to the store is cut. The
  // twelfth episode, which is locked for other viewers, must play all the same.
  controls.fail({ at: '/store/customer', answer: 'cut' })
  const episodeId = 'moon-inn-1-e12'
  const work = openWork(app, { workId: 'moon-inn', episodeId })
  await clock.advance(SECOND_MS)
  expect(shown(app, work)).toBe(`${episodeId} at 1`)
})

test('a lost connection costs no position, and what began during it plays by itself later', async () => {
  const { app, clock, controls } = await createViewer()
  const work = openWork(app, { workId: 'moon-inn' })
  await clock.advance(SECOND_MS)
  for (const at of ['/v1/*', '/v2/*']) controls.fail({ at, answer: 'cut' })
  // What is already loaded plays on without a connection, so the first episode gets from 1 to 13.
  // That place cannot be sent yet.
  await clock.advance(12 * SECOND_MS)
  await work.playback.choose('moon-inn-1-e4')
  await clock.advance(30 * SECOND_MS)
  expect(shown(app, work)).toBe('moon-inn-1-e4 failed')
  const reports = app.platform.journal.entries('crashReports')
  // A lost connection is an ordinary event and must not fill the crash reports.
  expect(reports.filter(({ what }) => what === 'record')).toEqual([])

  controls.reset()
  await clock.advance(10 * SECOND_MS)
  // Nobody taps again after the reset: the page itself asks for the chosen episode until it comes.
  expect(shown(app, work)).toMatch('moon-inn-1-e4 at')
  const sent = await RestartPointRemoteDataSource.fetchViewingHistories(app)
  expect(sent.get('moon-inn-1-e1')).toMatchObject({ restartPoint: 13 })
})

test('a place that is chosen while the video stands still is kept, also when the app ends there', async () => {
  const { app, clock } = await createViewer()
  const { playback, transport } = openWork(app, { workId: 'moon-inn' })
  await clock.advance(3 * SECOND_MS)
  playback.togglePlay()
  transport.startScrub()
  // The place is a fraction of the length, so 0.5 is the middle and 1 the end.
  transport.seekTo(0.5)
  transport.endScrub()
  await clock.advance(0)
  const kept = await readRestartPoint(app, 'moon-inn-1-e1')
  const sent = await RestartPointRemoteDataSource.fetchViewingHistories(app)
  // Rules out that both places are missing, in which case the next comparison would hold as well.
  // Neither leaving nor playing on was needed to keep and send the place.
  expect(kept?.restartPoint).toBeGreaterThan(3)
  expect(sent.get('moon-inn-1-e1')?.restartPoint).toBe(kept?.restartPoint)
})

test('each place is reported once, whatever ends the watching', async () => {
  const { app, clock, service, turnTo } = await createViewer()
  startRunState(app)
  const calls = watchCalls(service)
  const { playback } = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(31 * SECOND_MS)
  turnTo('paused')
  await clock.advance(5 * SECOND_MS)
  turnTo('resumed')
  await clock.advance(8 * SECOND_MS)
  // Pausing, leaving and closing follow each other at the same second, and each could report it.
  // One report of 16 may come of them.
  playback.togglePlay()
  playback.leave()
  pop(app)
  await clock.advance(60 * SECOND_MS)
  const places = calls
    .flatMap((call) => /-e\d \{"restartPoint":\d+\}$/.exec(call) ?? [])
    .map(String)
  expect(places).toEqual([...new Set(places)])
  expect(places).toContain('-e1 {"restartPoint":24}')
  // Of 31 seconds, 7 fall to the second episode; one more runs on after the app is left, and 8
  // follow the return: 7 + 1 + 8 = 16.
  expect(places.at(-1)).toBe('-e2 {"restartPoint":16}')
})

test.each([
  ['the last episode goes on there', 'moon-inn-1-e24', 'moon-inn-1-e24 at 13'],
  ['any other makes room for the next', 'moon-inn-1-e23', 'moon-inn-1-e24 at 1'],
])('dragged over its end and back, %s', async (_, episodeId, expected) => {
  const { app, clock } = await createViewer()
  // The subscription opens episodes this late in the season; without it they would be locked and
  // there would be nothing to drag.
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  const work = openWork(app, { workId: 'moon-inn', episodeId })
  await clock.advance(3 * SECOND_MS)
  work.transport.startScrub()
  work.transport.seekTo(1)
  // Gives the page time to react to the end while the finger is still down. The next episode, if
  // there is one, takes over here, and the drag back to the middle must not move it.
  await clock.advance(0)
  work.transport.seekTo(0.5)
  work.transport.endScrub()
  await clock.advance(SECOND_MS)
  expect(shown(app, work)).toBe(expected)
})

test('a position that a gateway swallows is sent later, and holds up no other', async () => {
  const { app, clock, controls } = await createViewer()
  const work = openWork(app, { workId: 'moon-inn' })
  const at = '/v1/viewing-episode-histories/moon-inn-1-e1'
  // The answer is an error page and not the service's own format, and it affects this one
  // episode's address.
  controls.fail({ at, answer: { status: 502, body: '<h1>Bad gateway</h1>' } })
  await clock.advance(9 * SECOND_MS)
  await work.playback.choose('moon-inn-1-e2')
  await clock.advance(12 * SECOND_MS)
  const sent = () => RestartPointRemoteDataSource.fetchViewingHistories(app)
  // The place of the second episode arrives although the one before it is still waiting, so a
  // failing place does not block those behind it.
  expect([...(await sent()).keys()]).toEqual(['moon-inn-1-e2'])
  // Also for who watches nothing more.
  work.playback.leave()
  controls.reset()
  await clock.advance(30 * SECOND_MS)
  expect((await sent()).get('moon-inn-1-e1')).toMatchObject({ restartPoint: 9 })
})

test('a position that arrives too late undoes nothing that was watched on another phone', async () => {
  const { app, clock, controls } = await createViewer()
  const work = openWork(app, { workId: 'moon-inn' })
  controls.fail({ at: '/v1/viewing-episode-histories/*', answer: { status: 502 } })
  await clock.advance(9 * SECOND_MS)
  work.playback.leave()
  // The unsent place grows ten minutes old before the other phone watches the same episode.
  await clock.advance(600 * SECOND_MS)
  controls.reset()
  await watchEpisode(app, 'moon-inn-1-e1', 20)
  await clock.advance(60 * SECOND_MS)
  const sent = await RestartPointRemoteDataSource.fetchViewingHistories(app)
  // The waiting second 9 can be sent again after the reset, but it was watched earlier than second
  // 20 and must not replace it.
  expect(sent.get('moon-inn-1-e1')).toMatchObject({ restartPoint: 20 })
})

test('a work that was opened without a connection is all there once that is back', async () => {
  const { app, clock, controls } = await createViewer()
  for (const at of ['/v1/*', '/v2/*']) controls.fail({ at, answer: 'cut' })
  const work = openWork(app, { workId: 'moon-inn' })
  await clock.advance(5 * SECOND_MS)
  controls.reset()
  await clock.advance(5 * SECOND_MS)
  expect(shown(app, work)).toMatch('moon-inn-1-e1 at')
  // The list of episodes has to recover as well as the video, since both were asked for without a
  // connection.
  expect(app.store.get(work.details.currentAtom)?.mainEpisodes).toHaveLength(24)
})

test('the screen from which a viewer came counts once, however often the work is read', async () => {
  const { app, clock, service } = await createViewer()
  const { fetch } = service
  const told: (string | null)[] = []
  service.fetch = (request) => {
    told.push(request.headers.get('X-Dorv-Traffic-Source'))
    return fetch(request)
  }
  const work = openWork(app, { workId: 'moon-inn', source: 'SearchRanking' })
  await clock.advance(SECOND_MS)
  await work.details.work.refresh(app)
  // Requests without the header are dropped before comparing, so one entry means that the second
  // reading of the work no longer named the source.
  expect(told.filter(Boolean)).toEqual(['SearchRanking'])
})

test('who has gone on with a work on another phone goes on there, and no place is lost', async () => {
  const { app, clock, controls, turnTo } = await createViewer({
    clock: createTestClock(new Date()),
  })
  startRunState(app)
  const first = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(10 * SECOND_MS)
  first.playback.leave()
  pop(app)
  await clock.advance(0)

  // Moves the service's time ahead, so that what is watched on the other phone is dated later than
  // the ten seconds on this one.
  controls.clockAheadHours = 1
  await watchEpisode(app, 'rainy-husband-1-e3', 7)
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(SECOND_MS)
  expect(shown(app, work)).toBe('rainy-husband-1-e3 at 8')

  // To another episode, and then only to another second of it.
  for (const [hours, restartPoint] of [
    [2, 5],
    [3, 12],
  ] as const) {
    turnTo('paused')
    await clock.advance(3600 * SECOND_MS)
    controls.clockAheadHours = hours
    await watchEpisode(app, 'rainy-husband-1-e4', restartPoint)
    turnTo('resumed')
    // Not awaited, so the reading of the work runs alongside whatever the return itself sets off,
    // and the two must agree on one place.
    void work.details.work.refresh(app)
    await clock.advance(SECOND_MS)
    // The page takes over the other phone's second and plays one more: 5 becomes 6, and in the
    // next round 12 becomes 13 within the same episode.
    expect(shown(app, work)).toBe(`rainy-husband-1-e4 at ${restartPoint + 1}`)
  }
  const points = await RestartPointRemoteDataSource.fetchViewingHistories(app)
  const seconds = [1, 3, 4].map((number) => points.get(`rainy-husband-1-e${number}`)?.restartPoint)
  // Of the third, what ran on after the viewer had left the app doesn't count.
  expect(seconds).toEqual([10, 8, 12])
})

test.each([-2, 2])('a clock that is %d hours off costs no place', async (hours) => {
  // The phone's clock is wrong by two hours either way while the service's is not. Comparing their
  // dates as they stand would let the wrong place win in one of the two cases.
  const clock = createTestClock(new Date(Date.now() + hours * 3600 * SECOND_MS))
  const { app, controls } = await createViewer({ clock })
  const open = async () => {
    const work = openWork(app, { workId: 'rainy-husband' })
    await clock.advance(SECOND_MS)
    return work
  }
  const leave = async ({ playback }: WorkPage) => {
    playback.leave()
    pop(app)
    await clock.advance(60 * SECOND_MS)
  }
  await leave(await open())
  // One minute, the same as passes on the phone's clock after leaving, so the other phone's second
  // 8 is the later place.
  controls.clockAheadHours = 1 / 60
  await watchEpisode(app, 'rainy-husband-1-e1', 8)
  const work = await open()
  expect(shown(app, work)).toBe('rainy-husband-1-e1 at 9')

  controls.fail({ at: '/v1/viewing-episode-histories/*', answer: 'cut' })
  await clock.advance(10 * SECOND_MS)
  // Going back to 3 after having been further on shows that the latest place counts, not the
  // highest. It cannot be sent either, so the next opening has to find it on the phone.
  work.video.seek(3)
  await leave(work)
  expect(shown(app, await open())).toBe('rainy-husband-1-e1 at 4')
})

test('of the positions of phone and back end the later one counts', async () => {
  const { app, service } = await createViewer()
  const secondOf = async (episodeId: string) =>
    (await readRestartPoint(app, episodeId))?.restartPoint
  await watchEpisode(app, 'moon-inn-1-e1', 5)
  await watchEpisode(app, 'moon-inn-1-e2', 6)
  const stop = service.controls.fail({ at: '/v1/users/episode-restart-points', answer: 'cut' })
  await syncRestartPoints(app, 'viewer')
  // The failed synchronising neither throws nor leaves half a result; the next one, after `stop`,
  // brings the place.
  expect(await secondOf('moon-inn-1-e1')).toBeUndefined()
  stop()
  await syncRestartPoints(app, 'viewer')
  expect(await secondOf('moon-inn-1-e1')).toBe(5)
  const calls = watchCalls(service)
  await catchUpRestartPoints(app, 'viewer')
  // After a synchronising that succeeded there is nothing to catch up on, so no request may go
  // out.
  expect(calls).toEqual([])

  const lastViewingAt = new Date('2999-01-01')
  await writeRestartPoint(app, 'moon-inn-1-e2', { restartPoint: 9, lastViewingAt })
  await watchEpisode(app, 'moon-inn-1-e1', 17)
  await refreshRestartPoints(app, 'viewer')
  // Each side wins once: the back end has the later place for the first episode, 17 over 5, and
  // the phone for the second, 9 over 6.
  expect([await secondOf('moon-inn-1-e1'), await secondOf('moon-inn-1-e2')]).toEqual([17, 9])
})

test.each([
  ['KR', { koreaAge: 18 }, 'accessDenied'],
  ['KR', { koreaAge: 19 }, 'success'],
  ['KR', 'broken', 'failed'],
  ['JP', { koreaAge: 12 }, 'success'],
])('a work for adults in %s with %j: %s', async (country, body, expected) => {
  const { app, clock, controls } = await createViewer()
  await (await app.preferences()).set('countryCode', country)
  const answer = body === 'broken' ? { status: 500 } : { status: 200, body }
  // Despite its name, `fail` can also give a proper answer, so the same call serves the ages and
  // the broken service.
  controls.fail({ at: '/v1/users/korea-verification', answer })
  const work = openWork(app, { workId: 'doll-repairs' })
  await clock.advance(0)
  // Choosing an episode by hand must not lead around the age check: in the refused and failed
  // cases the video still does not play.
  await work.playback.choose('doll-repairs-1-e2')
  await clock.advance(SECOND_MS)
  expect(app.store.get(work.gate.ageAtom)).toBe(expected)
  expect(work.video.state().isPlaying).toBe(expected === 'success')
})

test('who comes back from the identity check finds the work playing', async () => {
  const { app, clock, controls } = await createViewer()
  await (await app.preferences()).set('countryCode', 'KR')
  const work = openWork(app, { workId: 'doll-repairs' })
  await clock.advance(0)
  expect(app.store.get(work.gate.ageAtom)).toBe('verificationRequired')
  work.playback.leave()
  const answer = { status: 200, body: { koreaAge: 30 } }
  controls.fail({ at: '/v1/users/korea-verification', answer })
  // Entering the page again is what repeats the age check. With the answer now 30, the first
  // episode starts without a tap.
  work.playback.enter()
  await clock.advance(SECOND_MS)
  expect(shown(app, work)).toBe('doll-repairs-1-e1 at 1')
})
