/*
 * Plays through promotions from opening a work to choosing, reloading and buying episodes, against
 * a back end whose answers and clock the tests control. Each `shown` or `isFree` reads the store
 * afresh, and `clock.advance(0)` lets pending answers arrive without moving the time. The details
 * tell of the promotion, while the playback tells separately whether an episode is locked; the
 * tests check that the two agree where they must and stay apart where they may.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createTestClock } from '../../../../testing/testClock'
import { buyCoins, createViewer } from '../../../../testing/viewer'
import { DAY_MS } from '../../../core/clock'
import { unlockingOf } from '../unlock/unlocking'
import { unlockWithCoins } from '../unlock/unlockWithCoins'

test('a season in a promotion is free from the moment its work is opened until its time is over', async () => {
  const { app, clock, controls } = await createViewer({ clock: createTestClock(new Date()) })
  const work = openWork(app, { workId: 'last-train', episodeId: 'last-train-1-e20' })
  const shown = () => [
    app.store.get(work.currentIdAtom)!.split('-').at(-1),
    app.store.get(work.playback.atom).kind,
    app.store.get(work.details.promotion.endAtom) !== null,
  ]
  const choose = async (number: number) => {
    await work.playback.choose(`last-train-1-e${number}`)
    await clock.advance(0)
  }
  await clock.advance(0)
  expect(shown()).toEqual(['e20', 'loaded', true])

  work.playback.togglePlay()
  controls.clockAheadHours = 24
  await clock.advance(DAY_MS + 60_000)
  // The end of the promotion takes its date away but not the episode that is already loaded: 20
  // stays, and only 21, asked for afterwards, is locked.
  expect(shown()).toEqual(['e20', 'loaded', false])
  await choose(21)
  expect(shown()).toEqual(['e21', 'locked', false])
})

test('a lost question for the promotion keeps no episode from starting, and is asked again', async () => {
  const { app, clock, controls } = await createViewer({ clock: createTestClock(new Date()) })
  // Both cut answers are used up before episode 20 is chosen: the promotion is still unknown with
  // episode 2 and known with 20.
  controls.fail({ at: '/v1/users/free-promo/one-night/duration', answer: 'cut', times: 2 })
  const work = openWork(app, { workId: 'last-train' })
  await clock.advance(0)
  const isFree = () => app.store.get(work.details.promotion.endAtom) !== null
  for (const [number, free] of [
    [2, false],
    [20, true],
  ] as const) {
    expect(await work.playback.choose(`last-train-1-e${number}`)).toBe(true)
    await clock.advance(0)
    expect([app.store.get(work.playback.atom).kind, isFree()]).toEqual(['loaded', free])
  }
})

test('a locked episode keeps the promotion of another season in sight, and is no free one by it', async () => {
  const { app, clock } = await createViewer({ clock: createTestClock(new Date()) })
  const work = openWork(app, { workId: 'poison-taster', episodeId: 'poison-taster-2-e43' })
  const { offerAtom } = unlockingOf(app, work)
  await clock.advance(0)
  // Moves only the details to the first season; the current episode stays 43 of the second.
  work.details.select(0)
  await clock.advance(0)
  const shown = () => [
    app.store.get(offerAtom)?.episode.number,
    app.store.get(work.details.promotion.endAtom) !== null,
  ]
  expect(shown()).toEqual([43, true])
  await buyCoins(app)
  await work.playback.reload()
  await clock.advance(0)
  expect(shown()).toEqual([43, true])
  const purchase = unlockWithCoins(app, work, app.store.get(offerAtom)!.episode)
  await clock.advance(0)
  expect(await purchase).toBe('bought')
})
