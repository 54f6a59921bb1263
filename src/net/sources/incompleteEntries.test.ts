/*
 * Makes sure that gaps or unknown values in a reply don't cost the viewer the rest of a list. The
 * table feeds three sources a list with one usable entry and one that has a name but no ids. The
 * last test alters a real reply of the service on its way to the app.
 */
import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import { NewsRemoteDataSource } from './news'
import { SeasonFavoriteRemoteDataSource } from './seasonFavorite'
import { TopicRemoteDataSource } from './topic'
import { WorkRemoteDataSource } from './work'

const ids = { workId: 'w', seasonId: 's' }

test.each([
  {
    what: 'watched episodes',
    read: TopicRemoteDataSource.getEpisodeHistories,
    at: '/v1/main-viewing-episodes-histories',
    body: { viewingEpisodesHistories: [{ ...ids, episodeId: 'e' }, { episodeName: 'Nowhere' }] },
    shown: [{ ...ids, id: 'e', name: '', videoLength: 0 }],
  },
  {
    what: 'favourites',
    read: SeasonFavoriteRemoteDataSource.getFavoriteSeasons,
    at: '/v1/main-favorite-seasons',
    body: { seasons: [{ seasonName: 'Nowhere' }, ids] },
    shown: [{ ...ids, seasonName: '' }],
  },
  {
    what: 'announcements',
    read: NewsRemoteDataSource.getNews,
    at: '/v1/news',
    body: { news: [{ title: 'Nowhere' }, { id: 'n', body: 'Sale' }] },
    shown: [{ id: 'n', title: '', body: 'Sale' }],
  },
])('$what without name or picture are there, unless nothing can open them', async (row) => {
  const { app, controls } = await createViewer()
  controls.fail({ at: row.at, answer: { status: 200, body: row.body } })
  // `toMatchObject` compares the length of a list but just the named keys of its objects. A
  // leftover "Nowhere" entry would thus fail the test, while further fields do not.
  expect(await row.read(app)).toMatchObject(row.shown)
})

test('a season of a new kind takes nothing away from its work', async () => {
  const { app, service } = await createViewer()
  const { fetch } = service
  service.fetch = async (request) => {
    const answer = await fetch(request)
    // `replace` with a string changes the first match alone, so the other kinds stay as they were.
    // Passing the old answer as the second argument keeps its status and headers.
    return new Response((await answer.text()).replace('"type":"MAIN"', '"type":"SPECIAL"'), answer)
  }
  const { work } = await WorkRemoteDataSource.getWork(app, { workId: 'poison-taster' })
  expect(work.seasons.map(({ type }) => type)).toEqual(['main', 'making', 'main'])
})
