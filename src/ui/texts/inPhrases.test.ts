/*
 * Checks where `inPhrases` puts its breaks.
 */
import { expect, test } from 'vitest'

import { inPhrases } from './inPhrases'

test('a Japanese text may break between its phrases', () => {
  const texts = [
    'DORVプレミアムに|ご加入中の|場合、|アカウント削除のみでは|解約となりません。',
    '「待つと|無料」や|「CMで|無料」の|チャージ',
    '残り|72時間',
    'The fox bride',
  ]
  // Each `|` is an expected break, removed from the input and compared afterwards.
  for (const text of texts)
    expect(inPhrases(text.replaceAll('|', '')).replaceAll('\u200B', '|')).toBe(text)
})
