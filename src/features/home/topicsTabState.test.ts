/*
 * Runs the home's tabs against a test service and checks what lands in the store. A fresh app with
 * a signed-up viewer comes first, since the requests need their token. Two tests record each
 * change of a tab's atom through a subscription, so they compare the order of states as well as
 * the end result. The others steer the service's failures, the clock or the phone's saved
 * positions and then read the atoms once the load has settled.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { signUp } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { TopicRemoteDataSource } from '../../net/sources/topic'
import type { EpisodeHistoryTopicItem } from './topicSection'
import { refreshTopicsTab, showTopicsTab, topicsTabAtom } from './topicsTabState'
import { loadTabs, reloadTabs, selectTab, workListAtom } from './workList'

// The last test fakes the date; the real clock comes back even when an expectation there throws.
afterEach(() => vi.useRealTimers())

async function createViewer() {
  const { app, service } = createTestApp()
  await signUp(app)
  return { app, controls: service.controls }
}

/** Watches an episode of the service, so that it knows where to go on. */
async function watchEpisode(app: App, episodeId: string, restartPoint: number) {
  // The request goes out past the app's own sources, so nothing in its store changes: only a later
  // load can show the episode.
  const { authentication, http } = app.platform
  await http.send({
    method: 'PUT',
    url: `${app.environment.apiBaseUrl}/v1/viewing-episode-histories/${episodeId}`,
    headers: [['authorization', `Bearer ${await authentication.idToken()}`]],
    body: JSON.stringify({ restartPoint }),
  })
}

/** Notes what a tab shows from now on: its sections, and what stands below them. */
function note(app: App, tabId: string) {
  // The array is returned at once and goes on filling with each change, so a test can compare it
  // after its loads.
  const shown: string[] = []
  const tab = topicsTabAtom(tabId)
  app.store.sub(tab, () => {
    const { sections, progress, shouldShowBottomLoading } = app.store.get(tab)
    shown.push(`${sections.length} ${shouldShowBottomLoading ? 'and more' : progress}`)
  })
  return shown
}

const sectionsOf = (app: App, tabId: string) =>
  app.store.get(topicsTabAtom(tabId)).sections.map(({ id }) => id)

// Sections four and up write nothing to the store until the load ends, hence the jump from 3 to
// the full number. With one section there is no sign of more yet, as that needs at least two.
test('the first sections come one by one, the others together, all in the order of the tab', async () => {
  const { app } = await createViewer()
  const shown = note(app, 'for-you')
  await Promise.all([showTopicsTab(app, 'for-you'), showTopicsTab(app, 'genre-romance')])

  const topics = await TopicRemoteDataSource.getTabTopics(app, { id: 'for-you', variant: 'A' })
  // This viewer has watched nothing yet.
  const ids = topics.map(({ topicId }) => topicId).filter((id) => id !== 'watched')
  const sections = sectionsOf(app, 'for-you')
  expect(sections).toEqual(ids.filter((id) => !/video|promo/.test(id)))
  expect(shown).toEqual([
    '0 loading',
    '1 loading',
    '2 and more',
    '3 and more',
    `${sections.length} done`,
  ])
  expect(sectionsOf(app, 'genre-romance')).toEqual(['romance-today', 'romance-all'])
})

test('a topic that fails ends its tab, which loads again when it is come back to', async () => {
  const { app, controls } = await createViewer()
  const shown = note(app, 'for-you')
  // One failure only, so the second load below gets through.
  controls.fail({ at: 'GetRankingList', answer: { status: 500 }, times: 1 })
  await showTopicsTab(app, 'for-you')
  // A failure also takes away the two sections that were already shown.
  expect(shown).toEqual(['0 loading', '1 loading', '2 and more', '0 failed'])

  // showTopicsTab sets 'loading' before its first wait, so the refresh right after it finds the
  // tab loading and does nothing. A second load would put another '0 loading' at index 5.
  await Promise.all([showTopicsTab(app, 'for-you'), refreshTopicsTab(app, 'for-you')])
  expect(shown.slice(4, 6)).toEqual(['0 loading', '1 loading'])
  expect(sectionsOf(app, 'for-you')).toContain('ranking')
})

test('a first tab list that fails can be fetched again; a later failure changes nothing', async () => {
  const { app, controls } = await createViewer()
  const shown = () => app.store.get(workListAtom)
  controls.fail({ at: '/v1/tabs', answer: 'cut', times: 1 })
  await loadTabs(app)
  expect(shown()).toMatchObject({ state: 'error', tabBars: undefined })
  await loadTabs(app)
  // The ranking has a page of its own in Japan.
  expect(
    shown()
      .tabBars!.slice(0, 2)
      .map(({ id }) => id),
  ).toEqual(['for-you', 'genre-romance'])

  // With the second tab shown, the reload empties 'for-you', which was loaded, and loads
  // 'genre-romance', which was not.
  selectTab(app, 1)
  await showTopicsTab(app, 'for-you')
  await reloadTabs(app)
  expect(shown().activeTabIndex).toBe(1)
  expect(sectionsOf(app, 'for-you')).toEqual([])
  expect(sectionsOf(app, 'genre-romance')).toEqual(['romance-today', 'romance-all'])

  // workListAtom builds a new object whenever it is computed anew, so the same object afterwards
  // means that the tabs were never set.
  const before = shown()
  controls.fail({ at: '/v1/tabs', answer: 'cut', times: 1 })
  await expect(reloadTabs(app)).rejects.toThrow()
  expect(shown()).toBe(before)
})

test('each season goes on with its last episode, from where this phone stopped if it knows', async () => {
  // Timers stay real, or waits within the app might never end.
  vi.useFakeTimers({ toFake: ['Date'] })
  const { app } = await createViewer()
  const preferences = await app.preferences()
  // A readable position on the phone wins even at 0, over the 6 that the service holds; the broken
  // one gives way to the service's.
  await preferences.set('episode_playback_position_moon-inn-1-e1', '{"restartPoint":0}')
  await preferences.set('episode_playback_position_divorce-day-1-e2', 'broken')
  for (const [minute, episodeId] of [
    'divorce-day-1-e2',
    'moon-inn-1-e1',
    'divorce-day-1-e1',
  ].entries()) {
    // The episode sent first gets the latest time, minute 9, against 1 and 2. So the second
    // 'divorce-day' episode stands for its season and leads the list, though the first episode was
    // sent last.
    vi.setSystemTime(new Date(2026, 0, 1, 0, minute === 0 ? 9 : minute))
    await watchEpisode(app, episodeId, 6)
  }

  await showTopicsTab(app, 'for-you')
  const { sections } = app.store.get(topicsTabAtom('for-you'))
  const items = sections.map(({ items }) => items).find(({ kind }) => kind === 'episodeHistory')
  const watched = items?.value as readonly EpisodeHistoryTopicItem[]
  expect(watched.map((item) => [item.destination.episodeId, item.fraction > 0])).toEqual([
    ['divorce-day-1-e2', true],
    ['moon-inn-1-e1', false],
  ])
})
