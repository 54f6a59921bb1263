import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { startRunState } from '../core/runState'
import { startHub } from './startHub'

test('the hub records a log-in when it opens and at each return to the app', async () => {
  const { app, service, turnTo } = createTestApp()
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
  for (const state of ['inactive', 'resumed', 'paused', 'resumed'] as const) turnTo(state)
  await settle()
  expect(logins).toBe(3)
  leave()
  turnTo('paused')
  turnTo('resumed')
  await settle()
  expect(logins).toBe(3)
})
