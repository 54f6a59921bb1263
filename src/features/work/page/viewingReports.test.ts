/*
 * Plays episodes on the test clock and compares what was reported with what was really watched.
 * The first test counts the five-second views of a subscriber and the starts; the second checks a
 * report that is made only once.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer, orderOf } from '../../../../testing/viewer'
import { syncSubscription } from '../../subscription/syncSubscription'

type Step = number | 'pause' | 'play' | 'next' | 'loseDetails'

// Eleven seconds pass the marks at 5 and 10, hence two views. Four seconds before a pause and four
// after it give none, as each start counts from zero.
test.each<[string, Step[], views: number[], starts: number[]]>([
  ['eleven seconds', [11], [1, 1], [1]],
  ['two seconds each', [2, 'next', 2, 'next', 2], [], [1, 2, 3]],
  ['a pause after four seconds', [4, 'pause', 9, 'play', 4], [], [1]],
  ['details that come late', [6, 'loseDetails', 'next', 11], [1, 2, 2], [1, 2]],
])('a subscriber who watches %s', async (_, steps, views, starts) => {
  const { app, clock, controls } = await createViewer()
  // Without a paid subscription `reportPremiumView` returns early, and no `episode_view` would be
  // uploaded.
  await app.platform.store.buy(await orderOf(app, 'dorv_premium_weekly'))
  await syncSubscription(app)
  const { playback } = openWork(app, { workId: 'moon-inn' })
  let number = 1
  const idOf = (episode: number) => `moon-inn-1-e${episode}`
  await clock.advance(0)
  for (const step of steps) {
    if (typeof step === 'number') await clock.advance(step * 1000)
    else if (step === 'next') await playback.choose(idOf(++number))
    else if (step !== 'loseDetails') playback.togglePlay()
    else controls.fail({ at: `/v2/episodes/${idOf(2)}`, answer: 'cut', times: 1 })
  }

  const seen = controls.uploads.flatMap((event) =>
    event.channel === 'analytics' && event.name === 'episode_view' ? event.items.episode_id : [],
  )
  expect(seen).toEqual(views.map(idOf))
  const begun = app.platform.journal
    .entries('marketing')
    .filter(({ what }) => what === '[Done] Start viewing')
  // The lists must agree in length and order; other fields of an entry are ignored.
  expect(begun).toMatchObject(starts.map((one) => ({ data: { episode_id: idOf(one) } })))
})

// The last tenth and the end both wait for the same details, so their reports come together. Run
// in turn, the second finds the flag that the first has written.
test('the first finished episode counts once, also when its details come after its end', async () => {
  const { app, clock, controls } = await createViewer()
  controls.fail({ at: '/v2/episodes/moon-inn-1-e1', answer: 'cut', times: 8 })
  openWork(app, { workId: 'moon-inn' })
  await clock.advance(45_000)
  const events = app.platform.journal.entries('analytics').map(({ what }) => what)
  expect(events.filter((event) => event === 'finished_first_episode')).toHaveLength(1)
})
