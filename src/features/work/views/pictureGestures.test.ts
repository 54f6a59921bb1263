/*
 * Drives createPictureGestures with taps and holds and checks the position, the controls and the
 * seek label. Each case starts from a new viewer through watch. Taps carry their own times, while
 * the clock moves only where a test advances it.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer } from '../../../../testing/viewer'
import { createPictureGestures } from './pictureGestures'

const SECOND_MS = 1000

/** The gestures of somebody who is at second 50 of an episode, without its controls. */
async function watch() {
  const { app, clock, video } = await createViewer()
  video.duration = 100
  const work = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(4 * SECOND_MS)
  work.video.seek(50)
  const gestures = createPictureGestures(app, work)
  return {
    clock,
    work,
    gestures,
    position: () => work.video.state().position,
    hasControls: () => app.store.get(work.panel.isVisibleAtom),
    label: () => app.store.get(gestures.doubleTapLabelAtom),
  }
}

/** A letter for each tap: on the left or the right half, or a pause between two. */
test.each([
  ['R', 50, undefined, true],
  ['R R', 50, undefined, false],
  ['RR', 55, '5 forward', false],
  ['LR', 55, '5 forward', false],
  ['RRRRRR', 65, '15 forward', false],
  ['RRRRLL', 55, '5 backward', false],
  ['RR R', 55, '5 forward', true],
])('taps %s lead to second %i', async (taps, second, expected, hasControls) => {
  // In 'RR R' the taps come at 100, 200 and 700 ms. The first two seek to 55; the third is 500 ms
  // later, thus a single tap that shows the controls. In 'LR' the second tap decides the side.
  const viewer = await watch()
  let at = 0
  for (const tap of taps) {
    if (tap === ' ') at += 400
    else viewer.gestures.tap(tap === 'L' ? 'backward' : 'forward', (at += 100))
  }
  // While a seek label is visible, a single tap waits 300 ms before it toggles the controls.
  // Without this step 'RR R' would still have none.
  await viewer.clock.advance(300)
  expect(viewer.position()).toBe(second)
  expect(viewer.hasControls()).toBe(hasControls)
  const label = viewer.label()
  expect(label ? `${label.totalSeconds} ${label.seekType}` : undefined).toBe(expected)
})

test('a held picture runs faster until it is let go, also when it has stopped meanwhile', async () => {
  const { clock, work, gestures, position } = await watch()
  work.transport.setSpeed('x1_3')
  gestures.startQuickPlay()
  await clock.advance(2 * SECOND_MS)
  // Two seconds at 1.5 times the speed make 3, not the 2.6 of the chosen 1.3.
  expect(position()).toBe(53)
  work.video.pause()
  gestures.endQuickPlay()
  work.video.play()
  await clock.advance(2 * SECOND_MS)
  // The chosen speed is back although the hold ended on a paused video: 53 + 2 × 1.3 = 55.6.
  expect(position()).toBeCloseTo(55.6)

  work.video.pause()
  // A hold on a paused picture does nothing, so the next second adds 1.3 and not 1.5.
  gestures.startQuickPlay()
  work.video.play()
  await clock.advance(SECOND_MS)
  expect(position()).toBeCloseTo(56.9)
})
