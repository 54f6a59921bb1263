/*
 * Runs the start against a test service and checks which page ends on top. One test breaks a
 * packaged file and then a request, the other puts the service under maintenance. Each goes on
 * with the same app, since what an earlier start has finished must carry over to the next.
 */
import { expect, test } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import type { App } from '../core/app'
import { systemStatusAtom } from '../core/systemStatus'
import { topPage } from '../navigation/stack'
import { start } from './firstPage'
import { watchSystemStatus } from './systemStatusWatch'

const shown = (app: App) => topPage(app)?.location.text

test('after a failure it shows the error, and another try repeats only what is missing', async () => {
  // Read from the front, one entry per read: the first start fails and the second succeeds. Two
  // more starts follow with the list empty, so another read of the file would throw.
  const flagFiles: (() => string)[] = [
    () => {
      throw new Error('The file is broken')
    },
    () => 'featureFlag: {}',
  ]
  const readPackagedText = async (path: string) => {
    if (path !== 'feature/feature.yaml') return 'featureFlag: {}'
    return flagFiles.shift()!()
  }
  const { app, service } = createTestApp({ platform: { readPackagedText } })
  await start(app)
  expect(shown(app)).toBe('/error')
  await start(app)
  expect(shown(app)).toBe('/welcome')

  // Now the user request fails instead, until `stop` is called.
  const stop = service.controls.fail({ at: '/v1/users/firebaseUserId', answer: 'cut' })
  await start(app)
  expect(shown(app)).toBe('/error')
  stop()
  await start(app)
  expect(shown(app)).toBe('/welcome')
})

test('a start during maintenance ends on its page, and goes on when it is over', async () => {
  const readPackagedText = async () => 'featureFlag: {}'
  const { app, service } = createTestApp({ platform: { readPackagedText } })
  const stop = watchSystemStatus(app)
  service.controls.maintenance = { title: 'Back at noon' }
  await start(app)
  expect(shown(app)).toBe('/maintenance')
  expect(app.store.get(systemStatusAtom)).toMatchObject({ title: 'Back at noon' })

  service.controls.maintenance = null
  // Set by hand, without another call of `start`: the change of status alone has to lead off the
  // maintenance page.
  app.store.set(systemStatusAtom, { status: 'active' })
  expect(shown(app)).toBe('/')
  stop()
})
