import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { startRunState } from '../core/runState'
import type { AppLifecycle } from '../platform/lifecycle'
import { startHub } from './startHub'

test('the hub records a log-in when it opens and at each return to the app', async () => {
  let change: (state: AppLifecycle) => void = () => {}
  const onChange = (listener: typeof change) => {
    change = listener
    return () => {}
  }
  const { app, service } = createTestApp({
    platform: { lifecycle: { current: () => 'resumed', onChange, restart() {} } },
  })
  let logins = 0
  const { fetch } = service
  Object.assign(service, {
    async fetch(request: Request) {
      if ((await request.clone().text()).includes('"CreateLoginHistory"')) logins += 1
      return fetch(request)
    },
  })
  startRunState(app)

  const leave = startHub(app)
  await settle()
  expect(logins).toBe(1)
  for (const state of ['inactive', 'resumed', 'paused', 'resumed'] as const) change(state)
  await settle()
  expect(logins).toBe(3)
  leave()
  change('paused')
  change('resumed')
  await settle()
  expect(logins).toBe(3)
})
