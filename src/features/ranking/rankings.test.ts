/*
 * Tests how many seasons a ranking shows and when rankings are requested from the service. The
 * second test records the input of each ranking query, so its counts run on from step to step.
 */
import { expect, test } from 'vitest'

import { createViewer } from '../../../testing/viewer'
import type { SeasonRanking } from '../../models/seasonRankings'
import { genreRanking, reloadRankings, rankingGenres, shownRankings } from './rankings'

const season: SeasonRanking['season'] = {
  id: 's',
  workId: 'w',
  number: 1,
  name: '',
  landscapeThumbnailUrl: '',
  seasonFavoriteCount: 0,
}

// With 14 seasons overall the limit of 15 doesn't bite, and 14 - 14 % 3 leaves 12. With 2 not even
// one row is full, so none remain.
test.each([
  ['all_genre', 20, 15],
  ['all_genre', 14, 12],
  ['romance', 20, 12],
  ['romance', 7, 6],
  ['romance', 2, 0],
])('of %s with %i seasons it shows the first %i by rank', (genreName, count, shown) => {
  // The ranks run downwards from count to 1, so the expected order only comes out if they are
  // sorted.
  const rankings = Array.from({ length: count }, (_, index) => ({ rank: count - index, season }))
  const ranks = shownRankings(genreName, rankings).map(({ rank }) => rank)
  expect(ranks).toEqual(Array.from({ length: shown }, (_, index) => index + 1))
})

test('it asks for 15 seasons of one genre and period, and later only for what is shown', async () => {
  const { app, service, clock } = await createViewer()
  const asked: unknown[] = []
  const { fetch } = service
  // A request's body can be read only once, hence the clone; the original goes on to the real
  // fetch unread.
  service.fetch = async (request) => {
    const { query = '', variables } = await request
      .clone()
      .json()
      .catch(() => ({}))
    if (query.includes('GetSeasonRankingsByGenre')) asked.push(variables.input)
    return fetch(request)
  }
  const [all, romance] = [genreRanking('all_genre'), genreRanking('romance')]
  // Loading the genres also ensures the overall ranking of the day, yet the two calls make a
  // single request.
  await Promise.all([rankingGenres.ensure(app), all.day.ensure(app), romance.all.ensure(app)])
  expect(asked).toEqual([
    [{ periodType: 'DAY', genreName: 'all_genre', limit: 15 }],
    [{ periodType: 'ALL', genreName: 'romance', limit: 15 }],
  ])
  expect(app.store.get(all.day.atom).data).toHaveLength(15)

  // The second call finds the shown ranking still loading and starts no other. The romance ranking
  // is merely reset, so only one request is added.
  reloadRankings(app)
  reloadRankings(app)
  await expect.poll(() => app.store.get(all.day.atom).state).toBe('data')
  expect(asked).toHaveLength(3)
  expect(app.store.get(romance.all.atom).state).toBe('idle')

  await all.day.ensure(app)
  expect(asked).toHaveLength(3)
  // An hour is well past the ten minutes for which a ranking counts as fresh.
  await clock.advance(60 * 60 * 1000)
  await all.day.ensure(app)
  expect(asked).toHaveLength(4)
})
