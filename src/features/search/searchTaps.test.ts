/*
 * Runs the four kinds of tap on the search screen through one table and checks three effects of
 * each: the page that opens, the marketing event and the analytics selection. The rows differ in
 * what a tap knows of the work, so the expected address and event data differ with them.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import type { App } from '../../core/app'
import { topPage } from '../../navigation/stack'
import { setStartPage } from '../../navigation/startPage'
import { openSearchBanner, openSearchRanking, openSearchResult, openSearchTile } from './searchTaps'

/**
 * The id is in camel case on purpose: the list `searchDisplayTypes_newYear` has to be reported as
 * `search_display_types_new_year`.
 */
const section = { kind: 'banners', id: 'newYear', sectionTitle: '', banners: [] } as const
const ids = { workId: 'w', seasonId: 's' }
const banner = { imageUrl: '', deepLink: 'com.kinso.dorv://workdetail?workid=w&season_id=s' }
const list = 'search_display_types_new_year'

// `listed` is left out for a plain result, which belongs to no list; the test then expects no
// selection at all.
test.each<[what: string, tap: (app: App) => unknown, at: string, told: object, listed?: object]>([
  [
    'a result',
    (app) => openSearchResult(app, { ...ids, seasonName: 'Name', thumbnailUrl: '' }),
    '/workdetail/w?seasonId=s&source=SearchResult',
    { work_id: 'w', season_id: 's', season_name: 'Name' },
  ],
  [
    'the ranking',
    (app) => {
      const rest = { rank: 1, seasonNumber: 1, thumbnailUrl: '', seasonFavoriteCount: 0 }
      return openSearchRanking(app, { ...ids, ...rest, name: 'Name' })
    },
    '/workdetail/w?seasonId=s&source=SearchRanking',
    { work_id: 'w', season_id: 's', season_name: 'Name' },
    { item_list_id: 'search_ranking', item_id: 's' },
  ],
  [
    'a tile',
    (app) => openSearchTile(app, section, { workId: 'w', name: 'Name', thumbnailUrl: '' }),
    '/workdetail/w',
    { work_id: 'w', work_name: 'Name' },
    { item_list_id: list, item_id: 'w' },
  ],
  [
    'a banner',
    (app) => openSearchBanner(app, section, banner),
    '/workdetail/w?seasonId=s',
    { work_id: 'w', season_id: 's' },
    { item_list_id: list, item_id: 'w' },
  ],
])('a tap on %s opens the work and says where it was found', async (_, tap, at, told, listed) => {
  const { app, service } = createTestApp()
  setStartPage(app, { state: 'data', data: 'home' })
  tap(app)
  // The tap's own promise is not awaited, so this gives the link and the uploads time to finish.
  await settle()
  expect(topPage(app)?.location.text).toBe(at)
  expect(app.platform.journal.entries('marketing')).toMatchObject([
    { what: '[Tap] Search Screen thumbnail', data: told },
  ])
  // Uploads of other channels and events are left aside, so the comparison below fails on a
  // missing or a second selection but not on unrelated traffic.
  const selections = service.controls.uploads.filter(
    ({ channel, name }) => channel === 'analytics' && name.endsWith('select_item'),
  )
  expect(selections).toMatchObject(listed ? [{ items: listed }] : [])
})
