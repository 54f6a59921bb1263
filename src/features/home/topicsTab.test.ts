/*
 * Checks how the tabs of the home load, refresh and forget their sections, and how "Continue
 * watching" keeps up with what was watched. The tests drive the sources and refresh functions
 * against a test service, then look at the store, at the order of its changes or at the calls that
 * were made. Several load a tab on purpose before the step under test, since a tab that was never
 * loaded looks just like one that was reset.
 */
import { afterEach, expect, test, vi } from 'vitest'

import type { TestApp } from '../../../testing/testApp'
import { createTestClock, settle } from '../../../testing/testClock'
import { createViewer, signUp, watchEpisode } from '../../../testing/viewer'
import { watchCalls } from '../../../testing/watchCalls'
import type { App } from '../../core/app'
import { requestHomeRefresh, watchedEpisodesChangedAtom } from '../../core/homeRefresh'
import { TopicRemoteDataSource } from '../../net/sources/topic'
import { libraryLists, removeTicked } from '../library/libraryPage'
import { watchedSeasons } from '../library/watchedSeasons'
import { refreshWatched } from './refreshWatched'
import { refreshTabsIfRequested, reselectHome, selectTab, workList } from './tabs'
import type { EpisodeHistoryTopicItem } from './topicSection'
import { topicsTab } from './topicsTab'

// One test below fakes the date. Undoing it here also works when that test fails halfway.
afterEach(() => vi.useRealTimers())

/** Notes what a tab shows from now on: its sections, and what stands below them. */
function note(app: App, tabId: string) {
  const shown: string[] = []
  const { atom } = topicsTab(tabId)
  // The store calls this on changes only, so the state at the time of subscribing is not noted.
  app.store.sub(atom, () => {
    const { state, data } = app.store.get(atom)
    const more = data?.shouldShowBottomLoading ? 'and more' : state
    const ids = data?.sections.map(({ id }) => id).join(' ')
    shown.push(`${ids ?? 'nothing'}, ${more}`)
  })
  return shown
}

/**
 * `undefined` means that the tab holds no data, which is how the tests below tell that it was
 * reset.
 */
const sectionsOf = (app: App, tabId: string) =>
  app.store.get(topicsTab(tabId).atom).data?.sections.map(({ id }) => id)

test('the first sections come one by one, the others together, all in the order of the tab', async () => {
  const { app } = await createViewer()
  const shown = note(app, 'for-you')
  await Promise.all([topicsTab('for-you').ensure(app), topicsTab('genre-romance').ensure(app)])

  // The expected order is read from the service itself, so the test need not repeat its list of
  // topics.
  const topics = await TopicRemoteDataSource.getTabTopics(app, { id: 'for-you', variant: 'A' })
  // This viewer has watched nothing yet.
  const ids = topics.map(({ topicId }) => topicId).filter((id) => id !== 'watched')
  const first = (count: number) => ids.slice(0, count).join(' ')
  // The first three sections are added singly, the rest in one step. The last two entries have the
  // same sections: only the state goes from loading to data.
  expect(shown).toEqual([
    'nothing, loading',
    `${first(1)}, loading`,
    `${first(2)}, and more`,
    `${first(3)}, and more`,
    `${ids.join(' ')}, loading`,
    `${ids.join(' ')}, data`,
  ])
  expect(sectionsOf(app, 'genre-romance')).toEqual(['romance-today', 'romance-all'])
})

test('a topic that fails ends its tab, which loads again when it is come back to', async () => {
  const { app, controls } = await createViewer()
  const shown = note(app, 'for-you')
  // With `times: 1` just the first request fails, so the second `ensure` below can succeed.
  controls.fail({ at: 'GetRankingList', answer: { status: 500 }, times: 1 })
  await topicsTab('for-you').ensure(app)
  // Sections that had come before the failure are gone as well.
  expect(shown.at(-1)).toBe('nothing, error')

  // The listener goes on pushing to this same array, so it is emptied and not replaced.
  shown.length = 0
  await topicsTab('for-you').ensure(app)
  expect(shown[0]).toBe('nothing, loading')
  expect(sectionsOf(app, 'for-you')).toContain('ranking')
})

test('each refresh that is asked for keeps the shown tab, and a failed one is made up for', async () => {
  const { app, controls } = await createViewer()
  const shown = () => app.store.get(workList.atom)
  // `ensure` does not throw when the tabs fail to load. It leaves an error in the state, and the
  // next call loads again.
  controls.fail({ at: '/v1/tabs', answer: 'cut', times: 1 })
  await workList.ensure(app)
  expect(shown()).toMatchObject({ state: 'error', data: undefined })
  await workList.ensure(app)
  const romance = shown().data!.tabBars.findIndex(({ id }) => id === 'genre-romance')

  selectTab(app, romance)
  // This tab is not the shown one. It is loaded so that its reset can be seen.
  await topicsTab('for-you').ensure(app)
  requestHomeRefresh(app)
  controls.fail({ at: '/v1/tabs', answer: 'cut', times: 1 })
  await refreshTabsIfRequested(app)
  // The failed refresh has left the sections alone and the request standing, so the next call
  // tries again without being asked anew.
  expect(sectionsOf(app, 'for-you')).not.toEqual(undefined)
  await refreshTabsIfRequested(app)
  expect(shown().data!.activeTabIndex).toBe(romance)
  // After a refresh that worked, the hidden tab is empty while the shown one has been loaded
  // again.
  expect(sectionsOf(app, 'for-you')).toEqual(undefined)
  expect(sectionsOf(app, 'genre-romance')).toEqual(['romance-today', 'romance-all'])

  requestHomeRefresh(app)
  const refreshing = refreshTabsIfRequested(app)
  // This request comes while the first refresh is under way. That refresh finds a newer request in
  // the store and leaves both the request and the tabs' sections as they are.
  requestHomeRefresh(app)
  await refreshing
  // Filled once more, so that the reset expected below can only come from the refresh for the
  // second request.
  await topicsTab('for-you').ensure(app)
  await refreshTabsIfRequested(app)
  expect(sectionsOf(app, 'for-you')).toEqual(undefined)
})

test('quick taps on the button of the home fetch it once', async () => {
  const { app, service } = await createViewer({ clock: createTestClock(new Date()) })
  await workList.ensure(app)
  const calls = watchCalls(service)
  // The first tap puts the tab into its loading state, and the next two then skip the fetch.
  for (const _tap of [1, 2, 3]) reselectHome(app)
  await settle()
  for (const path of ['/tabs/for-you/topics', '/free-promo/eligibility'])
    expect(calls.filter((one) => one.endsWith(path))).toHaveLength(1)
})

test('another viewer finds nothing of the former one at home', async () => {
  const { app } = await createViewer()
  await workList.ensure(app)
  // Not awaited, so the answer is still on its way when the viewer changes.
  const late = topicsTab('for-you').ensure(app)
  await signUp(app)
  await late
  // Idle, not error or data: the late answer must not fill the home of the new viewer.
  expect(app.store.get(workList.atom).state).toBe('idle')
  expect(app.store.get(topicsTab('for-you').atom).state).toBe('idle')
})

test('each season goes on with its last episode, from where this phone stopped if it knows', async () => {
  // Only the date is faked. Timers go on as usual, so the code that waits for them does not hang.
  vi.useFakeTimers({ toFake: ['Date'] })
  const { app } = await createViewer()
  const preferences = await app.preferences()
  // A stored position of 0 is a known one and counts, hence the fraction of 0 expected for this
  // episode.
  await preferences.set('episode_playback_position_moon-inn-1-e1', '{"restartPoint":0}')
  // A value that cannot be read is passed over, and the fraction is still expected to be above
  // zero.
  await preferences.set('episode_playback_position_divorce-day-1-e2', 'broken')
  for (const [minute, episodeId] of [
    'divorce-day-1-e2',
    'moon-inn-1-e1',
    'divorce-day-1-e1',
  ].entries()) {
    // The first episode gets minute 9, the others 1 and 2. So `divorce-day-1-e2` is the latest by
    // time though it is watched first, and it must win over `divorce-day-1-e1` and stand before
    // `moon-inn-1-e1`.
    vi.setSystemTime(new Date(2026, 0, 1, 0, minute === 0 ? 9 : minute))
    await watchEpisode(app, episodeId, 6)
  }

  await topicsTab('for-you').ensure(app)
  const { sections } = app.store.get(topicsTab('for-you').atom).data!
  const items = sections.map(({ items }) => items).find(({ kind }) => kind === 'episodeHistory')
  const watched = items?.value as readonly EpisodeHistoryTopicItem[]
  expect(watched.map((item) => [item.destination.episodeId, item.fraction > 0])).toEqual([
    ['divorce-day-1-e2', true],
    ['moon-inn-1-e1', false],
  ])
})

test('"Continue watching" leaves the home with the last season of the history', async () => {
  const { app } = await createViewer()
  await watchEpisode(app, 'moon-inn-1-e1', 6)
  await Promise.all([workList, topicsTab('for-you'), watchedSeasons].map((one) => one.ensure(app)))
  const kinds = () =>
    app.store.get(topicsTab('for-you').atom).data!.sections.map(({ items }) => items.kind)
  expect(kinds()).toContain('episodeHistory')
  // Ticks the whole history, so that no season is left to go on with.
  libraryLists.episodeHistories.selection.selectAll(app)
  await removeTicked(app, 'episodeHistories')
  await refreshWatched(app)
  expect(kinds()).not.toContain('episodeHistory')
})

test('the home is read again once after all that changes it, and not after a look at the library', async () => {
  const { app, service } = await createViewer()
  await Promise.all([workList, topicsTab('for-you')].map((one) => one.ensure(app)))
  const calls = watchCalls(service)
  // Both refreshes start together, as neither may rely on the other having finished.
  const seeHome = () => Promise.all([refreshWatched(app), refreshTabsIfRequested(app)])
  await watchedSeasons.ensure(app)
  // Forgets the calls of the library's own loading; what counts is whether the home adds any.
  calls.length = 0
  await seeHome()
  expect(calls).toEqual([])

  // The first episode ever watched, and a plan.
  await watchEpisode(app, 'moon-inn-1-e1', 6)
  // Now both refreshes have a reason to read the shown tab, yet its topics may be fetched just
  // once. The second look at the home must find nothing left to do.
  app.store.set(watchedEpisodesChangedAtom, true)
  requestHomeRefresh(app)
  await seeHome()
  await seeHome()
  expect(calls.filter((call) => call.endsWith('/for-you/topics'))).toHaveLength(1)
  // The library now learns of an episode that the home already shows, which is no reason to read
  // the home again.
  await watchedSeasons.refresh(app)
  calls.length = 0
  await seeHome()
  expect(calls).toEqual([])
})

test.each([
  ['after a while', async ({ clock }: TestApp) => void (await clock.advance(6 * 60_000))],
  ['once the library tells of it', ({ app }: TestApp) => watchedSeasons.refresh(app)],
])('"Continue watching" shows what was watched on another phone %s', async (_, pass) => {
  const phone = await createViewer()
  const { app } = phone
  await watchEpisode(app, 'moon-inn-1-e1', 6)
  await Promise.all([workList, topicsTab('for-you'), watchedSeasons].map((one) => one.ensure(app)))
  await refreshWatched(app)
  // `watchedEpisodesChangedAtom` is not set here, so this app has no sign of the new episode, as
  // if another phone had played it.
  await watchEpisode(app, 'last-train-1-e1', 6)
  const shown = () => JSON.stringify(app.store.get(topicsTab('for-you').atom).data)
  // Too early: neither has time passed nor has the library been read, so the home stays as it was.
  await refreshWatched(app)
  expect(shown()).not.toContain('last-train-1-e1')
  await pass(phone)
  await refreshWatched(app)
  expect(shown()).toContain('last-train-1-e1')
})
