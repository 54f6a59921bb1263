import { expect, test } from 'vitest'

import { openWork } from '../../../../testing/openWork'
import { createViewer } from '../../../../testing/viewer'

const SECOND = 1000

test('the controls go by themselves, but wait for whoever does not point', async () => {
  const { app, clock, video } = await createViewer()
  video.duration = 1000
  const { panel, transport, playback } = openWork(app, { workId: 'rainy-husband' })
  await clock.advance(4 * SECOND)
  async function isThereAfterUse() {
    transport.changeSpeed()
    playback.togglePlay()
    await clock.advance(SECOND)
    playback.togglePlay()
    transport.stepForward()
    await clock.advance(4 * SECOND)
    return app.store.get(panel.isVisibleAtom)
  }

  panel.toggle()
  expect(await isThereAfterUse()).toBe(false)
  panel.toggle(true)
  expect(await isThereAfterUse()).toBe(true)
  panel.toggle(true)
  expect(await isThereAfterUse()).toBe(false)

  panel.toggle()
  panel.setFocused(true)
  expect(await isThereAfterUse()).toBe(true)
  panel.setFocused(false)
  expect(await isThereAfterUse()).toBe(false)
})
