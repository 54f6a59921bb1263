import { expect, test } from 'vitest'

import { createTestApp } from '../../../testing/testApp'
import { setUpRemoteSettings } from '../../core/remoteSettings'
import { preloadRewardedAds, showRewardedAd } from './rewardedAds'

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
  expect(await Promise.all([show(), show()])).toEqual([
    { outcome: 'closedEarly' },
    { outcome: 'earned' },
  ])
  viewer.watchesAds = false
  expect([await show(), shown]).toEqual([{ outcome: 'closedEarly' }, 2])
})

test('a tap that waits for a preload hears of its failure, and the next one tries again', async () => {
  const { app, service } = await appWithPreloading(true)
  const heal = service.controls.fail(noAd)
  preloadRewardedAds(app)
  expect(await showRewardedAd(app, 'episode')).toEqual({ outcome: 'failed', code: '3' })
  heal()
  expect(await showRewardedAd(app, 'episode')).toEqual({ outcome: 'earned' })
})
