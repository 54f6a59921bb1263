/*
 * Checks choosePreview against small lists of cards, with 'now' as the current card and a list 800
 * high unless a row gives another height.
 */
import { expect, test } from 'vitest'

import { choosePreview } from './choosePreview'

const card = (id: string, top: number, height = 300) => ({ id, top, height })

// Upper edges down to 400 count as the upper half. A card at -1 has lost a line, so the one at 309
// wins although its centre is farther away.
test.each([
  ['the only one, however little shows', [card('a', -290)], 'a'],
  ['the whole one nearest to the top', [card('b', 310), card('a', 0)], 'a'],
  ['the next one, if a line is missing', [card('a', -1), card('b', 309)], 'b'],
  ['none that begins in the lower half', [card('a', 401)], undefined],
  ['none that is out of sight', [card('a', -300), card('b', 800)], undefined],
  ['the current one while it shows', [card('a', -300), card('now', 799)], 'now'],
  ['the upper one before the current one', [card('a', 400), card('now', 700)], 'a'],
  ['none in a list without a height', [card('a', 0)], undefined, 0],
])('%s', (_, cards, chosen, height = 800) => {
  expect(choosePreview(cards, height, 'now')).toBe(chosen)
})
