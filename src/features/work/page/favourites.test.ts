/*
 * Taps the heart of one season through a successful add, a refused removal, and a removal sent
 * past the page. Every check compares the library's list with the page's own season, so the two
 * must change together.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer } from '../../../../testing/viewer'
import { SeasonRemoteDataSource } from '../../../net/sources/season'
import { favouriteSeasons } from '../../library/favouriteSeasons'
import { toggleFavourite } from './favourites'

test('a heart shows in the library at once, turns back when the back end refuses, and follows other phones', async () => {
  const { app, clock, controls } = await createViewer()
  const { details } = openWork(app, { workId: 'doll-repairs' })
  await Promise.all([favouriteSeasons.ensure(app), clock.advance(1000)])
  const season = () => app.store.get(details.currentAtom)!
  const isLoved = () => {
    const inLibrary = app.store.get(favouriteSeasons.atom).data!.length === 1
    expect(inLibrary).toBe(season().isFavorite)
    return inLibrary
  }
  const { seasonFavoriteCount } = season()

  // The promise is kept and awaited later, so the checks below see the heart before the tap has
  // settled.
  const adding = toggleFavourite(app, season(), 'doll-repairs')
  expect(isLoved()).toBe(true)
  expect(season().seasonFavoriteCount).toBe(seasonFavoriteCount + 1)
  await adding
  await favouriteSeasons.retry(app)
  expect(isLoved()).toBe(true)

  controls.fail({ at: '/v1/favorite-seasons/*', answer: { status: 500 } })
  const removing = toggleFavourite(app, season(), 'doll-repairs')
  expect(isLoved()).toBe(false)
  // Once the refused call has settled, both places must show the heart again.
  await removing
  expect(isLoved()).toBe(true)
  controls.reset()

  // On another phone.
  await SeasonRemoteDataSource.deleteFavorite(app, { seasonId: season().mainSeasonId })
  await Promise.all([details.work.refresh(app), favouriteSeasons.retry(app)])
  expect(isLoved()).toBe(false)
})
