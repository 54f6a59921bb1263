/*
 * Plays rewarded ads against the test service, and against a hand-made ad whose callbacks the test
 * fires itself. The slot for episode ads carries state from one call to the next within a test, so
 * the order of the calls matters: a late reward or an ad left over decides what the next call
 * returns.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { settle } from '../../../testing/testClock'
import { setUpRemoteSettings } from '../../core/remoteSettings'
import type { AdListener } from '../../platform/rewardedAds'
import { preloadRewardedAds, showRewardedAd } from './rewardedAds'

afterEach(() => vi.unstubAllGlobals())

/**
 * The number 3 in the body reaches the caller as the string '3'.
 */
const noAd = { at: '/ads/*', answer: { status: 404, body: { code: 3 } } } as const

async function appWithPreloading(isOn: boolean) {
  const test = createTestApp()
  test.service.controls.remoteConfiguration = { ads_preload_enabled: isOn }
  await setUpRemoteSettings(test.app)
  return test
}

test.each([true, false])('every ad settles with preloading %s', async (isOn) => {
  const { app, viewer } = await appWithPreloading(isOn)
  let shown = 0
  const show = () => showRewardedAd(app, 'episode', { onShown: () => shown++ })
  // The second call replaces the first request while both wait for a load. The first then returns
  // closedEarly without showing its ad, so the counter stands at 1 after both.
  expect(await Promise.all([show(), show()])).toEqual([
    { outcome: 'closedEarly' },
    { outcome: 'earned' },
  ])
  // An ad that is left early is still shown, which takes the counter from 1 to 2.
  viewer.watchesAds = false
  expect([await show(), shown]).toEqual([{ outcome: 'closedEarly' }, 2])
})

test('a tap that waits for a preload hears of its failure, and the next one tries again', async () => {
  const { app, service } = await appWithPreloading(true)
  const heal = service.controls.fail(noAd)
  // The tap below joins this running load instead of starting its own, and so gets the same
  // failure.
  preloadRewardedAds(app)
  expect(await showRewardedAd(app, 'episode')).toEqual({ outcome: 'failed', code: '3' })
  heal()
  expect(await showRewardedAd(app, 'episode')).toEqual({ outcome: 'earned' })
})

test('a silent ad service holds up nobody, and a film seen to its end counts', async () => {
  const { app, clock } = createTestApp()
  const taps = new EventTarget()
  // The code under test listens for clicks on the global object; this target stands in for it, so
  // that tap() can reach the listener.
  vi.stubGlobal('addEventListener', taps.addEventListener.bind(taps))
  vi.stubGlobal('removeEventListener', taps.removeEventListener.bind(taps))
  const never = new Promise<never>(() => {})
  let listener!: AdListener
  // The first load stays silent for good. Later ones give an ad whose show() does not settle, so
  // that timeouts, callbacks and taps alone move things on.
  const load = vi.spyOn(app.platform.rewardedAds, 'load').mockReturnValueOnce(never)
  load.mockResolvedValue({
    show(given) {
      listener = given
      return never
    },
  })
  async function show(then: () => unknown = () => {}) {
    const result = showRewardedAd(app, 'episode')
    await settle()
    await then()
    return (await result).outcome
  }
  function tap() {
    taps.dispatchEvent(new Event('click'))
  }

  // These 20 seconds use up the patience for loading; the 10 on the next call use up the patience
  // for an ad to begin.
  expect(await show(() => clock.advance(20_000))).toBe('failed')
  expect(await show(() => clock.advance(10_000))).toBe('failed')
  // The ad begins after all.
  listener.onShown()
  // The call has already returned 'failed', but the reward is kept in the slot. The next call
  // takes it at once, without loading or showing an ad.
  listener.onEarned()
  expect(await show()).toBe('earned')

  const watch = async () => {
    // Created before the ad begins, this click has a timestamp too old to count as the tap that
    // tells the ad has gone, though it is dispatched afterwards.
    const opening = new Event('click')
    listener.onShown()
    await settle()
    taps.dispatchEvent(opening)
    await clock.advance(60_000)
  }
  const watchToTheEnd = async () => {
    await watch()
    listener.onEarned()
    tap()
  }
  expect(await show(watchToTheEnd)).toBe('earned')
  // Here the tap comes without a reward, so the same end of the ad gives closedEarly.
  expect(await show(() => watch().then(tap))).toBe('closedEarly')
})
