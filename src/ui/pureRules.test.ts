/*
 * Calls small functions directly, without rendering anything, and pins down their edge cases:
 * cutting text, wording errors and waits, filling a bar and grouping digits. The tests that need
 * wording share the English texts read once at the top.
 */
import { expect, test } from 'vitest'

import { AppError } from '../core/appError'
import { en } from '../i18n/en'
import { formatCoinCount } from '../i18n/formatCoinCount'
import { readTable } from '../i18n/texts'
import { errorMessage } from './states/ErrorView'
import { progressFraction } from './states/ProgressBar'
import { charactersOf, limitCharacters } from './texts/characters'
import { longestFit } from './texts/CollapsibleText'
import { waitText } from './texts/SeasonWaitFreeBadgeLabel'

const texts = readTable(en)

test('a text is cut on whole characters', () => {
  // One visible character made of four emoji and three joiners, so counting code points would cut
  // it apart.
  const family = '👨‍👩‍👧‍👦'
  expect(limitCharacters(`ab${family}cd`, 3)).toBe(`ab${family}`)
  expect(limitCharacters(family.repeat(20), 20)).toBe(family.repeat(20))
  const characters = charactersOf(`a${family}e\u0301!`)
  expect(longestFit(characters.length, (count) => count <= 3)).toBe(3)
  expect(characters.slice(0, 3).join('')).toBe(`a${family}e\u0301`)
  expect(longestFit(4, () => false)).toBe(0)
})

test.each([
  ['Cancelled', ''],
  ['NoConnection', 'Check internet connection'],
  ['Timeout', 'Check internet connection'],
  ['ServerError', 'Failed to load'],
] as const)('a call that ended with %s says "%s"', (kind, message) => {
  expect(errorMessage(texts, new AppError(kind, { cause: 'secret' }))).toBe(message)
})

// Minutes are rounded down: 11,159 s is 3 h and 359 s, and those 359 s give 5 m, not 6.
test.each([
  [11_159, '3 h 5 m left'],
  [3_599, '59 m left'],
  [59, '0 m left'],
])('%i seconds of waiting are "%s"', (seconds, text) => {
  expect(waitText(texts, seconds)).toBe(text)
})

// A length of 0 and a position of NaN give an empty bar, and 90 of 60 would be 1.5 but is held at
// 1.
test.each([
  [10, 0, 0],
  [90, 60, 1],
  [-5, 60, 0],
  [Number.NaN, 60, 0],
  [15, 60, 0.25],
])('at %d of %d a bar is filled to %d', (position, length, fraction) => {
  expect(progressFraction(position, length)).toBe(fraction)
})

test.each([
  [0, '0'],
  [999, '999'],
  [12_345, '12,345'],
  [1_234_567, '1,234,567'],
])('the count %i is written "%s"', (count, text) => {
  expect(formatCoinCount(count)).toBe(text)
})
