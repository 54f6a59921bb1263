/*
 * Runs the whole start-up against a simulated phone and back end, and checks which page is on top
 * afterwards. Failures come from the service's controls, from replaced platform ports or from
 * damaged storage. Starting again on the same app, or on the same storage, shows what a failed try
 * leaves behind. Where something hangs, the test has to move the clock, as the time limits run on
 * it.
 */
import { expect, test, vi } from 'vitest'

import { openWork } from '../../testing/openWork'
import { createTestApp } from '../../testing/testApp'
import { settle } from '../../testing/testClock'
import { createViewer, signUp } from '../../testing/viewer'
import type { App } from '../core/app'
import { countryIsJapanAtom, userLocationAtom } from '../core/country'
import { systemStatusAtom } from '../core/systemStatus'
import { deleteAccount } from '../features/account/deleteAccount'
import { signUp as signUpByTap } from '../features/account/signUp'
import { topPage } from '../navigation/stack'
import { memoryStorage, type TextStorage } from '../platform/browser/storage'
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
    // Each read takes the next entry: one throws, one hangs, one is valid. A fourth read would
    // find the list empty and throw, so the later starts also prove that loaded flags are not read
    // again.
    return flagFiles.shift()!()
  }
  const { app, service, clock } = createTestApp({ platform: { readPackagedFile } })
  await start(app)
  expect(shown(app)).toBe('/error')
  // Not awaited yet: the flags never come, so only the 60 s limit ends this start, and the clock
  // must first be moved that far.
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
  // The app has been started five times by now, and initialiseAll calls reportSessionStart at each
  // start, yet only one event may go out.
  const starts = uploads.filter(
    ({ name, channel }) => name === 'session_start' && channel === 'analytics',
  )
  expect(starts).toHaveLength(1)
})

test.each(['cut', 'hang'] as const)(
  'after a start without a connection (%s), another try finds the country',
  async (answer) => {
    const { app, service, clock } = createTestApp({ country: 'KR' })
    const reconnect = [
      service.controls.fail({ at: '/v1/users/location', answer }),
      service.controls.fail({ at: '/v1/users/*', answer: 'cut' }),
    ]
    // In the hanging case it is the cut of the other user calls that ends this start without any
    // move of the clock.
    await start(app)
    expect(shown(app)).toBe('/error')
    await settle()
    for (const heal of reconnect) heal()
    // The atom holds no country code yet, so located begins a second look-up, even if the first
    // one is already done.
    await start(app)
    expect(app.store.get(countryIsJapanAtom)).toBe(false)
    // The first look-up has been given up by now.
    await clock.advance(10_000)
    // In the hanging case the first look-up's timer has run out too. It must not wipe out KR,
    // which goOnWith prevents by comparing the waiting object.
    expect(app.store.get(userLocationAtom).countryCode).toBe('KR')
  },
)

/**
 * The keys complete the test's title. The first function throws at once, before there is a promise
 * to catch; the second returns a promise that never settles, against which only a time limit or
 * not waiting helps.
 */
const failing = {
  fail() {
    throw new Error('Broken')
  },
  'never answer': () => never,
}

/** All but the network, the player, the sign-in service and what the phone has stored before. */
const leastNeeded = {
  ports: [
    'analytics',
    'applicationLinks',
    'attribution',
    'badges',
    'crashReports',
    'experiments',
    'lifecycle',
    'localNotifications',
    'marketing',
    'offerWall',
    'performance',
    'pushMessaging',
    'remoteConfiguration',
    'rewardedAds',
    'screen',
    'secureStore',
    'store',
    'videoMarketing',
  ],
  methods: {
    device: ['deviceId', 'packageInfo', 'advertisingId', 'timeZone'],
    preferences: ['write', 'remove', 'clear'],
  },
}

test.each(Object.entries(failing))(
  'services that %s keep nobody from the home, a film, an account or its end',
  async (_, answer) => {
    const storage = memoryStorage()
    const { service } = await createViewer({ storage })
    function startBroken(phone: { storage?: TextStorage }) {
      // Whatever method is asked of such a port, the proxy hands out the failing function, so the
      // methods need no list.
      const broken = new Proxy({}, { get: () => answer })
      const platform = Object.fromEntries(leastNeeded.ports.map((name) => [name, broken]))
      const { app, clock } = createTestApp({ service, platform, ...phone })
      // These two ports lose only the listed methods. Reading preferences still works, which the
      // start needs for its marks.
      for (const [port, methods] of Object.entries(leastNeeded.methods))
        for (const method of methods)
          Object.assign(app.platform[port as 'device'], { [method]: answer })
      // Neither call is awaited, since a port that never answers could hold it up until the clock
      // moves in comesTo.
      void launch(app)
      void start(app)
      const comesTo = (what: unknown, look = () => shown(app) as unknown) =>
        vi.waitFor(
          async () => {
            // Each round of the polling moves the app's clock by 250 ms, so 40 rounds let a limit
            // of 10 s run out.
            await clock.advance(250)
            expect(look()).toBe(what)
          },
          // A start has 60 seconds of its clock.
          { timeout: 10_000 },
        )
      return { app, comesTo }
    }

    const viewer = startBroken({ storage })
    await viewer.comesTo('/workList')
    const { playback } = openWork(viewer.app, { workId: 'moon-inn' })
    await viewer.comesTo('loaded', () => viewer.app.store.get(playback.atom).kind)

    // Without the viewer's storage this is a new phone on the same back end, so it begins at the
    // welcome page.
    const newcomer = startBroken({})
    await newcomer.comesTo('/welcome')
    void signUpByTap(newcomer.app, { gender: 'noSet' })
    await newcomer.comesTo('/workList')
    void deleteAccount(newcomer.app)
    await newcomer.comesTo('/account-deletion-completed')
  },
)

test.each([
  ['/v1/users/firebaseUserId', 200],
  ['/identity/token', 401],
])('a page of a proxy in the place of %s costs nobody the account', async (at, status) => {
  const storage = memoryStorage()
  const { service } = await createViewer({ storage })
  const { app } = createTestApp({ service, storage })
  // isKnown stores its answer in hasSignedUp, so a foreign page taken for a "no" would mark the
  // viewer as not signed up. Reaching the home at the second start shows that neither that mark
  // nor the session was lost.
  const stop = service.controls.fail({
    at,
    answer: { status, body: '<h1>Welcome to our Wi-Fi</h1>' },
  })
  await start(app)
  expect(shown(app)).toBe('/error')
  stop()
  // The start ends at the first rejection while its other parts may still run; they finish before
  // the next try.
  await settle()
  await start(app)
  expect(shown(app)).toBe('/workList')
})

test('whatever a phone has stored, its viewer gets in', async () => {
  const storage = memoryStorage()
  // All of these are valid JSON of an unfitting type, so parsing succeeds and the code that reads
  // them has to cope.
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

test('a film rests while its viewer is away from the app', async () => {
  const { app, clock, turnTo } = await createViewer()
  await start(app)
  const { video } = openWork(app, { workId: 'moon-inn' })
  // Resumed comes first to prove that the film plays at all; otherwise its rest after the pause
  // would show nothing.
  for (const state of ['resumed', 'paused'] as const) {
    turnTo(state)
    await clock.advance(3000)
    expect(video.state().isPlaying).toBe(state === 'resumed')
  }
})

test('a start during maintenance ends on its page, and goes on when it is over', async () => {
  const { app, service } = createTestApp()
  // The start itself never looks at the system status, so the watcher has to run before it.
  const stop = watchSystemStatus(app)
  service.controls.maintenance = { title: 'Back at noon' }
  await start(app)
  expect(shown(app)).toBe('/maintenance')
  expect(app.store.get(systemStatusAtom)).toMatchObject({ title: 'Back at noon' })

  service.controls.maintenance = null
  app.store.set(systemStatusAtom, { status: 'active' })
  // Nothing is awaited after the change of the atom, so the maintenance page has to go within that
  // very call.
  expect(shown(app)).toBe('/')
  stop()
})
