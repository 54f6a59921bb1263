// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { AppProvider } from './AppProvider'
import { HOUR_MS } from './clock'
import { loadable } from './loadable'
import { startRunState } from './runState'
import { sharedAnswer } from './sharedAnswer'
import { useLoaded } from './useLoaded'

afterEach(cleanup)

test('whoever comes back to the app after a while finds no old data', async () => {
  const { app, clock, turnTo } = createTestApp()
  startRunState(app)
  const answer = sharedAnswer(async ({ clock }) => clock.now().getTime())
  // The answer is the time at which it was fetched, so the text on screen tells which fetch it
  // came from.
  const time = loadable((app) => answer.read(app, HOUR_MS), { freshFor: HOUR_MS })
  const Time = () => <time>{useLoaded(time).data}</time>

  const { container } = render(
    <AppProvider app={app}>
      <Time />
    </AppProvider>,
  )
  const start = clock.now().getTime()
  // The times away add up. After 0.5 hours the answer is younger than an hour and stays; at 8.5
  // hours it is too old. Two hours back, at 6.5, it dates from the future, which counts as old
  // too, so it is fetched again.
  for (const [away, shown] of [
    [0.5 * HOUR_MS, start],
    [8 * HOUR_MS, start + 8.5 * HOUR_MS],
    // The phone's clock is set right.
    [-2 * HOUR_MS, start + 6.5 * HOUR_MS],
  ] as const) {
    await act(async () => {
      turnTo('paused')
      await clock.advance(away)
      turnTo('resumed')
      await clock.advance(0)
    })
    expect(container.textContent).toBe(String(shown))
  }
})
