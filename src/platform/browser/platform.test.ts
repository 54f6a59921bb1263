/*
 * Checks when a missing ad layer makes the platform look for a new release: only once the ad is
 * shown.
 */
import { afterEach, expect, test, vi } from 'vitest'

import { createBrowserPlatform } from './platform'
import { memoryStorage } from './storage'

// The factory throws, so each `import` of the layer's code fails.
vi.mock('./ads/spot', () => {
  throw new Error('A new release has taken it away')
})
afterEach(() => vi.unstubAllGlobals())

test('an ad whose code is gone asks for the new release when it is shown, not before', async () => {
  const askForNewest = vi.fn().mockRejectedValue(new Error('No connection'))
  vi.stubGlobal('fetch', askForNewest)
  const { rewardedAds } = createBrowserPlatform({
    origin: 'http://dorv.test',
    linkDomain: 'link.dorv.test',
    packageName: 'dorv',
    version: '1',
    buildNumber: '1',
    // The ad itself comes through this one, which keeps the stubbed global `fetch` free to count
    // the release check alone.
    fetch: async () => Response.json({ url: '/media/spot.m3u8' }),
    storage: memoryStorage(),
  })
  const ad = await rewardedAds.load('episode')
  expect(askForNewest).not.toHaveBeenCalled()
  await expect(ad.show({ onShown() {}, onEarned() {} })).rejects.toThrow()
  expect(askForNewest).toHaveBeenCalledOnce()
})
