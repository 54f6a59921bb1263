import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createTestClock } from '../../../../testing/testClock'
import { createViewer } from '../../../../testing/viewer'

const DAY = 86_400_000

test('a season in a promotion is free from the moment its work is opened until its time is over', async () => {
  const { app, clock, controls } = await createViewer({ clock: createTestClock(new Date()) })
  const work = openWork(app, { workId: 'last-train', episodeId: 'last-train-1-e20' })
  const shown = () => [
    app.store.get(work.currentIdAtom)!.split('-').at(-1),
    app.store.get(work.playback.atom).kind,
    app.store.get(work.details.freePromoEndAtom) !== null,
  ]
  const choose = async (number: number) => {
    await work.playback.choose(`last-train-1-e${number}`)
    await clock.advance(0)
  }
  await clock.advance(0)
  expect(shown()).toEqual(['e20', 'loaded', true])

  work.playback.togglePlay()
  controls.clockAheadHours = 24
  await clock.advance(DAY + 60_000)
  expect(shown()).toEqual(['e20', 'loaded', false])
  await choose(21)
  expect(shown()).toEqual(['e21', 'locked', false])
})

test('a lost question for the promotion keeps no episode from starting, and is asked again', async () => {
  const { app, clock, controls } = await createViewer({ clock: createTestClock(new Date()) })
  controls.fail({ at: '/v1/users/free-promo/one-night/duration', answer: 'cut', times: 2 })
  const work = openWork(app, { workId: 'last-train' })
  await clock.advance(0)
  const isFree = () => app.store.get(work.details.freePromoEndAtom) !== null
  for (const [number, free] of [
    [2, false],
    [20, true],
  ] as const) {
    expect(await work.playback.choose(`last-train-1-e${number}`)).toBe(true)
    await clock.advance(0)
    expect([app.store.get(work.playback.atom).kind, isFree()]).toEqual(['loaded', free])
  }
})
