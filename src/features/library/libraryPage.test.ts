/*
 * Runs the library's lists and hearts against a simulated back end whose answers can be made to
 * fail. The tests tick and remove entries, watch episodes again and tap hearts quickly, then
 * compare what the atoms show with what the back end should have kept. createFan prepares the
 * viewer that several of them start from, with the same four works in both lists.
 */
import { expect, test } from 'vitest'

import { settle } from '../../../testing/testClock'
import { createViewer, watchEpisode, watchSeasons } from '../../../testing/viewer'
import type { App } from '../../core/app'
import { historyAdFreeTypeOf } from '../watching/freeAccess'
import { reportPosition } from '../watching/positionReports'
import { writeRestartPoint } from '../watching/restartPoints'
import { changeFavourite } from './favouriteChanges'
import { favouriteSeasons } from './favouriteSeasons'
import { libraryLists, removeTicked } from './libraryPage'
import { watchedSeasons } from './watchedSeasons'

const works = ['rainy-husband', 'last-train', 'moon-inn', 'banker-ramen']
/**
 * The season id is the work id with "-1", the form that the expected lists and the episode ids
 * below rely on.
 */
const seasonOf = (workId: string) => ({
  seasonId: `${workId}-1`,
  workId,
  seasonName: workId,
  thumbnailUrl: '',
})

/**
 * Undefined until the list has been loaded, so a comparison with an array fails then instead of
 * passing as empty.
 */
const watched = ({ store }: App) =>
  store.get(watchedSeasons.atom).data?.items.map(({ seasonId }) => seasonId)
const loved = ({ store }: App) =>
  store.get(favouriteSeasons.atom).data?.map(({ seasonId }) => seasonId)

/** Somebody who has watched and loves the same four works, the last one latest. */
async function createFan() {
  const fan = await createViewer()
  for (const workId of works) {
    // Moves the clock between the works, so that their times differ and the order of the history
    // is certain.
    await fan.clock.advance(1000)
    await watchEpisode(fan.app, `${workId}-1-e1`, 5)
    await changeFavourite(fan.app, seasonOf(workId), true)
  }
  await Promise.all([watchedSeasons.ensure(fan.app), favouriteSeasons.ensure(fan.app)])
  return fan
}

/**
 * Latest first, so the reverse of works.
 */
const all = ['banker-ramen-1', 'moon-inn-1', 'last-train-1', 'rainy-husband-1']
/**
 * What stays when the entries at 1 and 3, moon-inn and rainy-husband, are removed.
 */
const rest = ['banker-ramen-1', 'last-train-1']
const removals = { episodeHistories: 'hideWatchedSeasons', seasonFavorites: '/v1/favorite-seasons' }

// With 'lost' the back end has done the removal though its answer doesn't arrive, so the entries
// are gone. With 'cut' it hasn't, so the four remain.
test.each([
  ['episodeHistories', undefined, rest],
  ['episodeHistories', 'lost', rest],
  ['episodeHistories', 'cut', all],
  ['seasonFavorites', undefined, rest],
  ['seasonFavorites', 'lost', rest],
  ['seasonFavorites', 'cut', all],
] as const)('two of %s are removed, with the answer %s', async (tab, answer, left) => {
  const { app, controls } = await createFan()
  const shown = tab === 'episodeHistories' ? watched : loved
  const { idsAtom, selection } = libraryLists[tab]
  selection.selectAll(app)
  expect(app.store.get(selection.isCompleteAtom)).toBe(true)
  const ids = app.store.get(idsAtom)
  // Everything is ticked by now, so toggling 0 and 2 unticks them and leaves 1 and 3 to be
  // removed.
  for (const index of [0, 2]) selection.toggle(app, ids[index]!)

  if (answer) controls.fail({ at: removals[tab], answer, times: 1 })
  expect(await removeTicked(app, tab)).toBe(left === rest)
  expect(shown(app)).toEqual(left)
  // Checked once before and once after things settle, so that a late answer or a refresh can't
  // bring entries back unnoticed.
  await settle()
  expect(shown(app)).toEqual(left)
  // After a failure the two ticks remain; after a success the removed ids no longer count as
  // ticked.
  expect(app.store.get(selection.atom).length).toBe(left === rest ? 0 : 2)
})

test('of a history in pages what was read is ticked and removed, and the rest follows', async () => {
  const { app } = await createViewer()
  // One season more than the 20 that the first page holds: selectAll ticks just what was read, and
  // the 21st is left for the next page.
  await watchSeasons(app, 21)
  await watchedSeasons.ensure(app)
  const { selection } = libraryLists.episodeHistories
  selection.selectAll(app)
  expect(app.store.get(selection.atom)).toHaveLength(20)
  await removeTicked(app, 'episodeHistories')
  await watchedSeasons.more(app)
  expect(watched(app)).toHaveLength(1)
})

test('a season that was removed from the history comes back when it is watched again, not by itself', async () => {
  const { app, controls } = await createFan()
  const place = { seasonId: 'moon-inn-1', restartPoint: 6 }
  // The report reaches the back end but its answer is lost. Whatever is done about that later must
  // not put moon-inn back after its removal.
  controls.fail({ at: '/v1/viewing-episode-histories/*', answer: 'lost', times: 1 })
  await reportPosition(app, 'moon-inn-1-e1', place)
  libraryLists.episodeHistories.selection.selectAll(app)
  await removeTicked(app, 'episodeHistories')
  // A new report for a removed season does bring that one back, while moon-inn stays away.
  await reportPosition(app, 'last-train-1-e1', { ...place, seasonId: 'last-train-1' })
  await watchedSeasons.refresh(app)
  expect(watched(app)).toEqual(['last-train-1'])

  libraryLists.episodeHistories.selection.selectAll(app)
  await removeTicked(app, 'episodeHistories')
  // The first step watches the episode to its end, which makes it the one completed episode; the
  // second sets the position back to 6, hence the fraction 6 / 24.
  await watchEpisode(app, 'moon-inn-1-e2', 24)
  await writeRestartPoint(app, 'moon-inn-1-e2', { restartPoint: 6 })
  await watchedSeasons.refresh(app)
  // toMatchObject also compares the length of an array, so moon-inn must be the sole entry.
  expect(app.store.get(watchedSeasons.atom).data!.items).toMatchObject([
    {
      destination: { episodeId: 'moon-inn-1-e2' },
      completedEpisodeCount: 1,
      fraction: 6 / 24,
      displayAdFreeType: { kind: 'none' },
    },
  ])
})

// A season missing from the counts has used no ticket, so it has the full 3 of 3. A count of 0
// disables it, and without counts there is no label.
test.each([
  ['that are not known', undefined, { kind: 'none' }],
  ['without the season', { countsBySeason: {}, maxCount: 3 }, { availableCount: 3, maxCount: 3 }],
  ['used up', { countsBySeason: { s: 0 }, maxCount: 3 }, { kind: 'disableAdFree', maxCount: 3 }],
])('the label of a season by ad tickets %s', (_, counts, expected) => {
  const season = { seasonId: 's', isCommercialFree: true }
  expect(historyAdFreeTypeOf(season, counts)).toMatchObject(expected)
})

test('a heart whose answer was lost is set', async () => {
  const { app, controls } = await createFan()
  // One answer is lost, so changeFavourite has to find out from the list of favourites that its
  // wish was fulfilled. The second call is answered normally.
  controls.fail({ at: '/v1/favorite-seasons', answer: 'lost', times: 1 })
  expect(await changeFavourite(app, seasonOf('divorce-day'), true)).toBe('done')
  expect(await changeFavourite(app, seasonOf('divorce-day'), false)).toBe('done')
})

test('of quick taps on a heart the last one counts, whatever becomes of those before', async () => {
  const { app, service, controls } = await createFan()
  const season = seasonOf('doll-repairs')
  controls.fail({ at: '/v1/favorite-seasons', answer: { status: 500 }, times: 1 })
  const { fetch } = service
  const others: ReturnType<typeof changeFavourite>[] = []
  // The further taps are made from inside the first request, which is certain to be unanswered
  // then. The real fetch is put back first, so that later requests don't tap again.
  service.fetch = (request) => {
    service.fetch = fetch
    // The first tap has no answer yet.
    for (const isFavorite of [false, true]) others.push(changeFavourite(app, season, isFavorite))
    return fetch(request)
  }
  // The first call fails with status 500, but its wish has been replaced meanwhile, so it reports
  // 'overtaken' rather than 'failed'.
  expect(await changeFavourite(app, season, true)).toBe('overtaken')
  // The middle tap is overtaken before its turn and sends nothing; the last one is sent and done.
  expect(await Promise.all(others)).toEqual(['overtaken', 'done'])
  await favouriteSeasons.retry(app)
  // After a fresh read the season stands once, at the front: the answer already holds it, so the
  // change isn't added a second time.
  expect(loved(app)).toEqual([season.seasonId, ...all])
})
