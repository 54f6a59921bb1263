/*
 * Checks the search of one page and the sections below it against the fake service of a test
 * viewer. `openSearch` wraps the service's `fetch` so that a test decides when a slow answer can
 * be read, which lets an old answer arrive after a newer one or after the search has ended. The
 * tests then compare what the store shows, while the last one feeds remote configuration through
 * the app's own fetch and activation before loading the sections.
 */
import { expect, test } from 'vitest'

import { settle } from '../../../testing/testClock'
import { createViewer } from '../../../testing/viewer'
import { setUpRemoteSettings } from '../../core/remoteSettings'
import { searchLocation } from '../../navigation/routes'
import type { Page } from '../../navigation/usePage'
import { searchPage, searchSections } from './searchPage'

async function openSearch() {
  const { app, service } = await createViewer()
  // Answers to these words wait until they are let go.
  const held = new Map<string, () => void>()
  const { fetch } = service
  // The request itself goes out at once; what waits is the reading of its body. A keyword such as
  // "猫" gets its answer untouched.
  service.fetch = async (request) => {
    const keyword = new URL(request.url).searchParams.get('keyword')
    const answer = await fetch(request)
    if (!keyword?.startsWith('slow')) return answer
    const text = answer.text()
    const letGo = new Promise<void>((go) => held.set(keyword, go))
    return Object.assign(answer, { text: () => letGo.then(() => text) })
  }
  // `closed` never settles, so the page counts as open for the whole test.
  const page = { location: searchLocation(), closed: new Promise(() => {}) } as Page
  const { results, search } = searchPage.of(app, page)
  // Gives the work ids where there is data and the state otherwise, so "idle" or "error" also
  // proves that no former answer is left.
  const shown = () => {
    const { state, data } = app.store.get(results.atom)
    return data ? data.map(({ workId }) => workId) : state
  }
  return { app, service, held, results, search: (word: string) => search(app, word), shown }
}

test('only the latest word has an answer, and an empty one ends the search', async () => {
  const { app, held, results, search, shown } = await openSearch()
  void search('slow rainy')
  // Lets the request get as far as `held`; without it, `held.get('slow rainy')` could still be
  // undefined when it is called below.
  await settle()
  await search('猫')
  expect(shown()).toEqual(['cat-inherits'])
  held.get('slow rainy')!()
  await settle()
  expect(shown()).toEqual(['cat-inherits'])

  // Both ways to end a search must also shut out the answer that is still under way.
  for (const end of [async () => results.reset(app), () => search('')]) {
    void search('slow night')
    await settle()
    await end()
    held.get('slow night')!()
    await settle()
    expect(shown()).toBe('idle')
  }
})

test('a failure takes the place of the former answer until a retry brings the new one', async () => {
  const { app, service, results, search, shown } = await openSearch()
  await search('猫')
  // Fails once, so the retry below gets through with the same keyword.
  service.controls.fail({ at: '/v1/search', answer: 'cut', times: 1 })
  await search('終電')
  expect(shown()).toBe('error')
  await results.retry(app)
  expect(shown()).toEqual(['last-train'])
})

test('the service puts sections below the search, in its order, and none when it writes them wrongly', async () => {
  const { app, service } = await openSearch()
  const tiles = (id: string, title?: string) => ({
    id,
    section_title: title,
    items: [{ work_id: 'w', thumbnail_url: '' }],
  })
  const banner = { id: 'b', items: [{ image_url: '', deep_link: 'https://dorv.test' }] }
  const read = async (more: object = {}) => {
    // The order comes from the first list: "b" before "a", though tiles are defined apart from
    // banners. "gone" has no definition and drops out, and of the two entries for "a" the later
    // one counts, not the one titled "Old".
    service.controls.remoteConfiguration = {
      display_type_master: JSON.stringify({ 'search-standard': ['b', 'gone', 'a'] }),
      tile_display_type_master: JSON.stringify({ tiles: [tiles('a', 'Old'), tiles('a')] }),
      banner_display_type_master: JSON.stringify({ banners: [banner] }),
      ...more,
    }
    await app.platform.remoteConfiguration.configure({
      fetchTimeoutMs: 9,
      minimumFetchIntervalMs: 0,
    })
    await app.platform.remoteConfiguration.fetchAndActivate()
    await searchSections.load(app)
    return app.store.get(searchSections.atom)
  }
  await setUpRemoteSettings(app)
  expect((await read()).data).toMatchObject([
    { kind: 'banners', id: 'b', sectionTitle: '' },
    { kind: 'tiles', id: 'a', sectionTitle: '', tiles: [{ workId: 'w', name: '' }] },
  ])
  expect((await read({ display_type_master: '' })).data).toEqual([])
  expect((await read({ tile_display_type_master: '{"tiles": {}}' })).state).toBe('error')
})
