/*
 * Checks how a request for a ranking turns the home to its tab, and what is counted on the way.
 * The tests call the functions of the tabs directly, then read the app's store or the analytics
 * uploads. An `openRanking` that starts before the tabs are there is not awaited, since it waits
 * for the list that `workList.ensure` loads afterwards.
 */
import { expect, test } from 'vitest'

import { settle } from '../../../testing/testClock'
import { createViewer } from '../../../testing/viewer'
import { countryCodeAtom } from '../../core/country'
import { overallGenre } from '../../models/bestRanking'
import { hasRankingTabAtom } from '../ranking/homeTabs'
import { activeGenreIndexAtom, genreRanking, rankingGenres, reportGenre } from '../ranking/rankings'
import { openRanking, reportFirstTab, selectTab, workList } from './tabs'

test('a link to a ranking turns to its tab, genre and period, once and when there are some', async () => {
  const { app } = await createViewer()
  const { store } = app
  const shown = () => {
    const { tabBars, activeTabIndex } = store.get(workList.atom).data!
    const genre = store.get(rankingGenres.atom).data?.[store.get(activeGenreIndexAtom)]!.genreName
    return [tabBars[activeTabIndex]!.id, genre, genre && store.get(genreRanking(genre).periodAtom)]
  }
  const request = { key: '2', genre: 'horror', period: 'all' }
  // Both requests wait for the tabs. When these arrive, the last key is '2', so the first request
  // gives up and 'family' is never opened.
  void openRanking(app, { key: '1', genre: 'family', period: 'day' })
  void openRanking(app, request)
  await workList.ensure(app)
  await settle()
  await rankingGenres.ensure(app)
  await settle()
  expect(shown()).toEqual(['ranking', 'horror', 'all'])

  // The key '2' was the last one handled, so the same request again must not pull the viewer back
  // from the first tab.
  selectTab(app, 0)
  await openRanking(app, request)
  expect(shown()[0]).toBe('for-you')

  // Each row needs a new key, or `openRanking` would drop it as a repeat. An unknown or absent
  // genre leaves genre and period as they were.
  for (const [key, wanted, opened] of [
    ['3', { genre: 'unknown', period: 'day' }, ['horror', 'all']],
    ['4', { period: 'day' }, ['horror', 'all']],
    ['5', { genre: 'family', period: 'week' }, ['family', 'day']],
  ] as const) {
    await openRanking(app, { key, ...wanted })
    expect(shown()).toEqual(['ranking', ...opened])
  }
})

test.each([overallGenre, 'horror'])('a badge that opens the ranking %s counts', async (genre) => {
  const { app, controls } = await createViewer()
  await Promise.all([workList.ensure(app), rankingGenres.ensure(app)])
  await openRanking(app, { key: '1', genre, period: 'day' })
  reportGenre(app)
  await settle()
  const chosen = controls.uploads.flatMap((one) =>
    one.channel === 'analytics' && one.items.content_type === 'ranking_genre'
      ? [one.items.item_id]
      : [],
  )
  expect(chosen).toEqual([genre])
})

test('opened by a link to a ranking, the home counts its first tab and then that one', async () => {
  const { app, controls } = await createViewer()
  void openRanking(app, { key: '1' })
  await workList.ensure(app)
  await settle()
  // `selectTab` has already reported the first tab before turning to the ranking, so this call
  // must add nothing.
  reportFirstTab(app)
  await settle()
  const chosen = controls.uploads.flatMap((one) =>
    one.channel === 'analytics' && one.items.item_list_id === 'tab_list' ? [one.items.item_id] : [],
  )
  expect(chosen).toEqual(['for-you', 'ranking'])
})

test('outside Japan nothing leads to a ranking', async () => {
  const { app } = await createViewer({ country: 'KR' })
  await workList.ensure(app)
  expect(app.store.get(hasRankingTabAtom)).toBe(true)
  // The tabs are not fetched again: the answer follows from the country alone.
  app.store.set(countryCodeAtom, 'KR')
  expect(app.store.get(hasRankingTabAtom)).toBe(false)
})
