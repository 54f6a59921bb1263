/*
 * Checks on a simulated clock when the control panel hides by itself and when a pin or the
 * keyboard's focus keeps it.
 */
import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer } from '../../../../testing/viewer'

const SECOND_MS = 1000

test('the controls go by themselves, but wait for whoever does not point', async () => {
  const { app, clock, video } = await createViewer()
  video.duration = 1000
  const { panel, transport, playback } = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(4 * SECOND_MS)
  async function isThereAfterUse() {
    transport.changeSpeed()
    playback.togglePlay()
    await clock.advance(SECOND_MS)
    playback.togglePlay()
    transport.stepForward()
    // Longer than the panel's delay of three seconds, counted from the last use.
    await clock.advance(4 * SECOND_MS)
    return app.store.get(panel.isVisibleAtom)
  }

  panel.toggle()
  expect(await isThereAfterUse()).toBe(false)
  panel.toggle(true)
  expect(await isThereAfterUse()).toBe(true)
  // The pinned panel is still visible, so this call hides it and drops the pin, whatever its
  // argument.
  panel.toggle(true)
  expect(await isThereAfterUse()).toBe(false)

  panel.toggle()
  panel.setFocused(true)
  expect(await isThereAfterUse()).toBe(true)
  panel.setFocused(false)
  expect(await isThereAfterUse()).toBe(false)
})
