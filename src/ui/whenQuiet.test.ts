// @vitest-environment happy-dom
import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { awaited } from '../core/awaited'
import { whenQuiet } from './whenQuiet'

test('what nobody sees yet waits for answers and films, but no longer than its patience', async () => {
  const { app, clock, video } = createTestApp()
  const isQuietAfter = async (milliseconds: number) => {
    let isQuiet = false
    void whenQuiet(app, 20_000).then(() => (isQuiet = true))
    await clock.advance(milliseconds)
    return isQuiet
  }
  // The first round can't succeed, since it compares the count with -1; the second, 500 ms later,
  // finds it unchanged and returns.
  expect(await isQuietAfter(1_000)).toBe(true)

  let answer = () => {}
  const call = awaited(app, () => new Promise<void>((resolve) => (answer = resolve)))
  expect(await isQuietAfter(19_000)).toBe(false)
  // This wait starts anew with its own 20 seconds: the answer is still out, so it ends by running
  // out of patience.
  expect(await isQuietAfter(20_000)).toBe(true)
  answer()
  await call
  expect(await isQuietAfter(1_000)).toBe(true)

  video.isAwaited = () => true
  expect(await isQuietAfter(19_000)).toBe(false)
})
