/*
 * Runs toasts on a test clock, with a page that is first covered by another and then closed.
 * Closing it refuses new toasts, while one already shown lives out its time.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { purchaseCoinLocation, searchLocation, workListLocation } from '../../navigation/routes'
import { close, go, push, topPage } from '../../navigation/stack'
import { showToast, toastsAtom } from './toasts'

test('a toast speaks for a covered page, but not for a closed one', async () => {
  const { app, clock } = createTestApp()
  const shown = () => app.store.get(toastsAtom).length
  go(app, workListLocation())
  void push(app, purchaseCoinLocation())
  const pageId = topPage(app)!.id
  void push(app, searchLocation())

  expect(showToast(app, 'Bought', { pageId })).toBe(true)
  await clock.advance(1000)
  expect(showToast(app, 'Bought', { pageId })).toBe(true)
  expect(shown()).toBe(2)
  // 1000 + 1750 = 2750 ms, the default duration: the first toast ends, and the second, begun at
  // 1000, stays until 3750.
  await clock.advance(1750)
  expect(shown()).toBe(1)

  close(app, pageId)
  expect(showToast(app, 'Bought', { pageId })).toBe(false)
  await clock.advance(1000)
  expect(shown()).toBe(0)
})
