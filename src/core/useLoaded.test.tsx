// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import type { AppLifecycle } from '../platform/lifecycle'
import { AppProvider } from './AppProvider'
import { loadable } from './loadable'
import { startRunState } from './runState'
import { useLoaded } from './useLoaded'

afterEach(cleanup)

test('whoever comes back to the app after a while finds no old data', async () => {
  let change: (state: AppLifecycle) => void = () => {}
  const onChange = (listener: typeof change) => {
    change = listener
    return () => {}
  }
  const lifecycle = { current: () => 'resumed' as const, onChange, restart() {} }
  const { app, clock } = createTestApp({ platform: { lifecycle } })
  startRunState(app)
  const hour = 60 * 60 * 1000
  const time = loadable(async ({ clock }) => clock.now().getTime(), { freshFor: hour })
  const Time = () => <time>{useLoaded(time).data}</time>

  const { container } = render(
    <AppProvider app={app}>
      <Time />
    </AppProvider>,
  )
  const start = clock.now().getTime()
  for (const [away, shown] of [
    [0.5 * hour, start],
    [8 * hour, start + 8.5 * hour],
  ] as const) {
    await act(async () => {
      change('paused')
      await clock.advance(away)
      change('resumed')
      await clock.advance(0)
    })
    expect(container.textContent).toBe(String(shown))
  }
})
