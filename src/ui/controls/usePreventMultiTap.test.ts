/*
 * Runs the tap guard without React, on a test clock and a log that the tests can read. Time passes
 * only through `clock.advance`.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { createTapGuard } from './usePreventMultiTap'

test('a control takes one tap in 600 ms, whether or not its action is done', async () => {
  const { app, clock } = createTestApp()
  const guard = createTapGuard(app)
  const other = createTapGuard(app)
  // Never settles, so only the timer can open the guard again.
  const never = () => new Promise(() => {})

  expect(guard(never)).toBe(true)
  // Each guard keeps its own `open` flag.
  expect(other(never)).toBe(true)
  await clock.advance(500)
  expect(guard(never)).toBe(false)
  // The tap that was dropped doesn't keep the window open.
  await clock.advance(101)
  // 500 + 101 = 601 ms after the first tap, just past the window of 600.
  expect(guard(never)).toBe(true)
})

test('an action that fails is reported', async () => {
  const { app, clock, logged } = createTestApp()
  createTapGuard(app)(() => Promise.reject(new Error('No seat left')))
  await clock.advance(0)
  expect(logged.map(({ error }) => String(error))).toEqual(['Error: No seat left'])
})
