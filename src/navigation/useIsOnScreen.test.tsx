// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { AppProvider } from '../core/AppProvider'
import { purchasing } from '../core/purchasing'
import { startRunState } from '../core/runState'
import { bindPages, page } from './pages'
import { PageStack } from './PageStack'
import { searchLocation, workDetailLocation, workListLocation } from './routes'
import { go, openOverlay, pop, push } from './stack'
import { useIsOnScreen } from './useIsOnScreen'

afterEach(cleanup)

// The hook is called twice in one component, so each pair below shows the plain answer first and
// the `restsUnderDialogs` answer second for the same moment.
test('a video page plays only while it can be seen, and a preview not under dialogs or the store either', async () => {
  const { app, turnTo } = createTestApp()
  startRunState(app)
  let plays = { video: false, preview: false }
  const Work = () => {
    plays = { video: useIsOnScreen(), preview: useIsOnScreen({ restsUnderDialogs: true }) }
    return null
  }
  bindPages(app, [page(workDetailLocation, Work), page(searchLocation, () => null)])
  go(app, workListLocation())
  render(
    <AppProvider app={app}>
      <PageStack />
    </AppProvider>,
  )
  // `void` drops what the step returns: the promise of `purchasing.run` stays pending until
  // `close` is called, and waiting for it here would never end.
  const after = async (step: () => unknown) => {
    await act(async () => void step())
    return [plays.video, plays.preview]
  }

  expect(await after(() => push(app, workDetailLocation({ workId: '1' })))).toEqual([true, true])
  const open = () => openOverlay(app, { name: 'dialog', render: () => null })
  // The dialog takes the top of the stack but does not cover the page, so only the preview rests.
  expect(await after(open)).toEqual([true, false])
  expect(await after(() => pop(app))).toEqual([true, true])
  let close = () => {}
  // The executor runs at once, so `close` is already the resolver when the purchase starts, and
  // the purchase lasts until the step after it.
  const isPaid = new Promise<void>((resolve) => (close = resolve))
  expect(await after(() => purchasing.run(app, () => isPaid))).toEqual([true, false])
  expect(await after(close)).toEqual([true, true])
  expect(await after(() => push(app, searchLocation()))).toEqual([false, false])
  expect(await after(() => pop(app))).toEqual([true, true])
  expect(await after(() => turnTo('paused'))).toEqual([false, false])
  expect(await after(() => turnTo('resumed'))).toEqual([true, true])
  // `Work` has to render once more while it closes, since nothing rewrites `plays` after it is
  // gone.
  expect(await after(() => pop(app))).toEqual([false, false])
})
