/*
 * Each row replays the times of several taps through `nextPress`, starting at `noPress`, and asks
 * `isStrayTap` only about the last.
 */
import { expect, test } from 'vitest'

import { isStrayTap, nextPress, noPress } from './isStrayTap'

const place = { x: 200, y: 400 }

// Something new takes the place of what was there at 1,000.
test.each([
  ['one that comes before the viewer can have seen it', [900], true],
  ['one that comes when it has been seen', [1000], false],
  ['the second of two quick taps', [800, 1150], true],
  ['the last of many quick taps', [400, 700, 1000, 1300], true],
  ['the repeat of a tap that came too soon', [950, 1200], true],
  ['a tap after a pause', [500, 1050], false],
  ['a viewer who goes on for so long that it is meant', [700, 1000, 1300, 1700], false],
])('%s', (_, times, isStray) => {
  // For 950 and 1200 the gap is 250, so `firstAt` stays 950 and the tap is stray until 1700.
  const last = times.reduce((press, at) => nextPress(press, { ...place, at }), noPress)
  expect(isStrayTap(last, 1000)).toBe(isStray)
})

test('quick taps in two places are meant for two things', () => {
  const first = nextPress(noPress, { ...place, at: 900 })
  // 30 pixels exceed the limit of 24, so `firstAt` starts anew at 1050.
  expect(isStrayTap(nextPress(first, { ...place, x: 230, at: 1050 }), 1000)).toBe(false)
})
