/*
 * Checks where a quality label comes from: digits in the URL win over the size's shorter side, and
 * that wins over the bitrate. The picture's own size is the last resort in a transition, but comes
 * first for the current quality.
 */
import { expect, test } from 'vitest'

import { occasionText, transitionText } from './variantLabels'

const hd = { width: 1280, height: 720 }

// 1499 rounds to 1kbps, while a bitrate of 0 is unknown, so no arrow appears.
test.each([
  [{ first: { url: 'video_1080p.m3u8', size: hd } }, undefined, '1080p'],
  // No separator before the digits: the size tells.
  [{ first: { url: 'abc480p', size: hd } }, undefined, '720p'],
  [{ first: { bitrate: 1499 }, current: { bitrate: 0 } }, undefined, '1kbps'],
  [{ first: { url: '/480p/index' }, current: { url: '/720p/index' } }, undefined, '480p -> 720p'],
  [{ first: { size: hd }, current: { size: hd } }, undefined, '720p'],
  [{ current: { url: '360p' } }, hd, '360p'],
  [{}, { width: 720, height: 1280 }, '720p'],
  [{}, { width: 0, height: 0 }, '--p'],
])('%j at %j is shown as %s', (variants, size, shown) => {
  expect(transitionText(variants, size)).toBe(shown)
})

test('the picture itself tells the current quality, else its variant', () => {
  const variants = { first: { url: '360p' }, current: { url: '480p' } }
  expect(occasionText('initial', variants, hd)).toBe('初回再生\n初回取得 360p / 現在 720p')
  expect(occasionText('continuous', variants, undefined)).toBe(
    '連続再生\n初回取得 360p / 現在 480p',
  )
})
