import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer } from '../../../../testing/viewer'
import { favouriteSeasons } from '../../library/favouriteSeasons'

test('a heart shows in the library at once, and turns back when the back end refuses', async () => {
  const { app, clock, controls } = await createViewer()
  const { details, favourites } = openWork(app, { workId: 'doll-repairs' })
  await Promise.all([favouriteSeasons.ensure(app), clock.advance(1000)])
  const season = () => app.store.get(details.currentAtom)!
  const isLoved = () => {
    const inLibrary = app.store.get(favouriteSeasons.atom).data!.length === 1
    expect(inLibrary).toBe(season().isFavorite)
    return inLibrary
  }
  const { seasonFavoriteCount } = season()

  const adding = favourites.toggle(season())
  expect(isLoved()).toBe(true)
  expect(season().seasonFavoriteCount).toBe(seasonFavoriteCount + 1)
  await adding
  await favouriteSeasons.retry(app)
  expect(isLoved()).toBe(true)

  controls.fail({ at: '/v1/favorite-seasons/*', answer: { status: 500 } })
  const removing = favourites.toggle(season())
  expect(isLoved()).toBe(false)
  await removing
  expect(isLoved()).toBe(true)
})
