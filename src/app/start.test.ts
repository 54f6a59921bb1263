import { expect, test, vi } from 'vitest'

import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { createViewer, signUp } from '../../testing/viewer'
import type { App } from '../core/app'
import { systemStatusAtom } from '../core/systemStatus'
import { topPage } from '../navigation/stack'
import { memoryStorage } from '../platform/browser/storage'
import { launch } from './launch'
import { start } from './start'
import { watchSystemStatus } from './watchSystemStatus'

const shown = (app: App) => topPage(app)?.location.text

const never = new Promise<never>(() => {})

test('after a failure it shows the error, and another try repeats only what is missing', async () => {
  const flagFiles: (() => unknown)[] = [
    () => {
      throw new Error('The file is broken')
    },
    () => never,
    () => ({ featureFlag: {} }),
  ]
  const readPackagedFile = async (path: string) => {
    if (path !== 'assets/feature/feature.yaml') return { featureFlag: {} }
    return flagFiles.shift()!()
  }
  const { app, service, clock } = createTestApp({ platform: { readPackagedFile } })
  await start(app)
  expect(shown(app)).toBe('/error')
  const hanging = start(app)
  await clock.advance(60_000)
  await hanging
  expect(shown(app)).toBe('/error')
  await start(app)
  expect(shown(app)).toBe('/welcome')

  const stop = service.controls.fail({ at: '/v1/users/firebaseUserId', answer: 'cut' })
  await start(app)
  expect(shown(app)).toBe('/error')
  stop()
  await start(app)
  expect(shown(app)).toBe('/welcome')
  const { uploads } = service.controls
  const starts = uploads.filter(
    ({ name, channel }) => name === 'session_start' && channel === 'analytics',
  )
  expect(starts).toHaveLength(1)
})

const failing = {
  fail() {
    throw new Error('Broken')
  },
  'never answer': () => never,
}

test.each(Object.entries(failing))(
  'services that %s keep no viewer from the home',
  async (_, answer) => {
    const broken = new Proxy({}, { get: () => answer })
    const names = [
      'analytics',
      'applicationLinks',
      'badges',
      'crashReports',
      'experiments',
      'lifecycle',
      'marketing',
      'performance',
      'remoteConfiguration',
      'screen',
      'videoMarketing',
    ]
    const storage = memoryStorage()
    const { service } = await createViewer({ storage })
    const platform = Object.fromEntries(names.map((name) => [name, broken]))
    const { app, clock } = createTestApp({ service, storage, platform })
    void launch(app)
    void start(app)
    await vi.waitFor(async () => {
      await clock.advance(1000)
      expect(shown(app)).toBe('/workList')
    })
  },
)

test.each([
  ['/v1/users/firebaseUserId', 200],
  ['/identity/token', 401],
])('a page of a proxy in the place of %s costs nobody the account', async (at, status) => {
  const storage = memoryStorage()
  const { service } = await createViewer({ storage })
  const { app } = createTestApp({ service, storage })
  const stop = service.controls.fail({
    at,
    answer: { status, body: '<h1>Welcome to our Wi-Fi</h1>' },
  })
  await start(app)
  expect(shown(app)).toBe('/error')
  stop()
  await settle()
  await start(app)
  expect(shown(app)).toBe('/workList')
})

test('whatever a phone has stored, its viewer gets in', async () => {
  const storage = memoryStorage()
  const damage = {
    'preferences/isSignUp': 1,
    'preferences/agreedTosVersionCode': null,
    'preferences/countryCode': 5,
    'authentication/session': {},
    'device/id': null,
  }
  for (const [key, value] of Object.entries(damage))
    storage.setItem(`dorv/${key}`, JSON.stringify(value))
  const { app } = createTestApp({ storage })
  await start(app)
  expect(shown(app)).toBe('/welcome')
  await signUp(app)
  expect(shown(app)).toBe('/workList')
})

test('a start during maintenance ends on its page, and goes on when it is over', async () => {
  const { app, service } = createTestApp()
  const stop = watchSystemStatus(app)
  service.controls.maintenance = { title: 'Back at noon' }
  await start(app)
  expect(shown(app)).toBe('/maintenance')
  expect(app.store.get(systemStatusAtom)).toMatchObject({ title: 'Back at noon' })

  service.controls.maintenance = null
  app.store.set(systemStatusAtom, { status: 'active' })
  expect(shown(app)).toBe('/')
  stop()
})
