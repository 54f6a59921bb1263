import { existsSync } from 'node:fs'

import { expect, it, test } from 'vitest'

import { en } from './en'
import { images } from './images'
import { ja } from './ja'
import { ko } from './ko'
import { gapBefore } from './sentence'
import { readTable } from './texts'
import { en as unreadEn } from './unread/en'
import { images as unreadImages } from './unread/images'
import { ja as unreadJa } from './unread/ja'
import { ko as unreadKo } from './unread/ko'
import { zh as unreadZh } from './unread/zh'
import { zh } from './zh'

const unread = { en: unreadEn, ja: unreadJa, ko: unreadKo, zh: unreadZh }

type Entries = { readonly [key: string]: string | Entries }

/** Every key with the slots of its text, such as "movie.season_number {seasonNumber}". */
function keysAndSlots(entries: Entries, path = ''): string[] {
  return Object.entries(entries).flatMap(([key, entry]) =>
    typeof entry === 'string'
      ? [[path + key, ...new Set(entry.match(/\{.*?\}/g)?.toSorted())].join(' ')]
      : keysAndSlots(entry, `${path}${key}.`),
  )
}

test('all languages have the same keys with the same slots', () => {
  const all = (read: Entries, others: Entries) => [...keysAndSlots(read), ...keysAndSlots(others)]
  const english = all(en, unread.en)
  expect(new Set(english).size).toBe(831)
  expect(all(ja, unread.ja)).toEqual(english)
  expect(all(zh, unread.zh)).toEqual(english)
  expect(all(ko, unread.ko)).toEqual(
    english.map((key) =>
      key.startsWith('subscription.monthly_promotional_note_1 ') ? `${key} {regularPrice}` : key,
    ),
  )
})

test('a message shows its values unchanged at each of their places', () => {
  const texts = readTable(ja)
  expect(
    texts.share_helper.creator({ creatorName: '{link}', creatorCaption: 'b', link: 'c' }),
  ).toBe('DORVで配信中✨\n\n{link}｜b\n\n{link}さんの作品はDORVで無料配信中👀\n\nc\n\n#DORVドラマ')
  expect(texts.free_after_ad_limit({ current: 0, max: 3 })).toBe('(0/3)')
  expect([1.5, 2].map((speed) => texts.playback_speed_unit({ speed }))).toEqual(['1.5倍', '2.0倍'])
})

test('every picture has its file in every language', () => {
  const paths = Object.values({ ...images, ...unreadImages }).flatMap((path) =>
    ['en', 'ja', 'ko', 'zh'].map((locale) => path.replace('{locale}', locale)),
  )
  expect(new Set(paths).size).toBe(218)
  expect(paths.filter((path) => !existsSync(path))).toEqual([])
})

it.each([
  ['To cancel DORV Premium, Cancellation instructions are here please check.', en],
  ['DORVプレミアムを解約する場合は、解約方法はこちらをご確認ください。', ja],
  ['DORV 프리미엄을 해지하시려면 해지 방법을 확인해 주세요.', ko],
  ['若要取消DORV Premium，請參閱取消訂閱的方法。', zh],
])('joins the pieces of "%s"', (sentence, { my_subscription: pieces }) => {
  const link = pieces.cancel_subscription_instructions_2
  const end = pieces.cancel_subscription_instructions_3
  expect(
    pieces.cancel_subscription_instructions_1 + gapBefore(link) + link + gapBefore(end) + end,
  ).toBe(sentence)
})

test('a number takes its gap after the letters behind it', () => {
  const pieces = ['1話無料！', '1集免費！', '1화 무료!', '1 episode free!']
  expect(pieces.map((piece) => gapBefore(piece))).toEqual(['', '', ' ', ' '])
})
