/*
 * Checks on the real catalogue which season a keyword finds first, across scripts, widths,
 * readings and languages.
 */
import { expect, test } from 'vitest'

import { findSeasons } from './search'

// Every word must be found, so 恋愛 猫 gives nothing, and a lone 、 leaves no word to look for.
test.each([
  ['終電、あなたを忘れる前に', 'last-train-1'],
  ['終電あなたを', 'last-train-1'],
  ['あめのひ', 'rainy-husband-1'],
  ['ﾗｰﾒﾝ', 'banker-ramen-1'],
  ['ＲＡＩＮＹ　husband', 'rainy-husband-1'],
  ["don't say", 'after-school-name-1'],
  ['久瀬朔弥', 'poison-taster-1'],
  ['くぜ さくや', 'poison-taster-1'],
  ['BL', 'tailor-groom-1'],
  ['로맨스', 'poison-taster-1'],
  ['비 오는 날', 'rainy-husband-1'],
  ['エレベーター', 'basement-seven-1'],
  ['恋愛 猫', undefined],
  ['', undefined],
  [' 、', undefined],
])('"%s" finds first %s', (keyword, first) => {
  expect(findSeasons(keyword)[0]?.id).toBe(first)
})

test('a word in the title counts more than one in the story', () => {
  const found = findSeasons('雨').map(({ workId }) => workId)
  // A word in the title scores at least 80, one in the story 1.
  expect(found[0]).toBe('rainy-husband')
  expect(new Set(found).size).toBeGreaterThan(1)
})
