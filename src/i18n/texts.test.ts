/*
 * Holds the language tables against each other and against the picture files, then checks how
 * templates are filled and sentence pieces joined. The comparisons take the English table as the
 * measure and include the tables under `unread`, so a text added in one language has to be added
 * in all.
 */
import { existsSync } from 'node:fs'

import { expect, it, test } from 'vitest'

import { images } from './images'
import { type Locale, locales, tables } from './locale'
import { gapBefore } from './sentence'
import { readTable } from './texts'
import { images as unreadImages } from './unread/images'
import { unreadTables } from './unread/lookUp'

type Entries = { readonly [key: string]: string | Entries }

/** Every key with the slots of its text, such as "movie.season_number {seasonNumber}". */
function keysAndSlots(entries: Entries, path = ''): string[] {
  // Slots are sorted and counted once, since languages may order or repeat them differently. A
  // text without slots yields its key alone.
  return Object.entries(entries).flatMap(([key, entry]) =>
    typeof entry === 'string'
      ? [[path + key, ...new Set(entry.match(/\{.*?\}/g)?.toSorted())].join(' ')]
      : keysAndSlots(entry, `${path}${key}.`),
  )
}

async function allKeysAndSlots(locale: Locale): Promise<string[]> {
  return [...keysAndSlots(await tables[locale]()), ...keysAndSlots(unreadTables[locale])]
}

// Arrays are compared in order, so the keys must also stand in the same sequence as in English.
test.each(locales.filter((locale) => locale !== 'en'))(
  'the texts in "%s" have the same keys and slots as the English ones',
  async (locale) => {
    const english = await allKeysAndSlots('en')
    // Korean has one slot more in a single text. It is appended last, where sorting puts it.
    const ownSlots = locale === 'ko' ? ' {regularPrice}' : ''
    expect(await allKeysAndSlots(locale)).toEqual(
      english.map((key) =>
        key.startsWith('subscription.monthly_promotional_note_1 ') ? key + ownSlots : key,
      ),
    )
  },
)

test('a message shows its values unchanged at each of their places', async () => {
  const texts = readTable(await tables.ja())
  // Filling is a single pass: a value that looks like "{link}" is not filled again, though a link
  // is given.
  expect(
    texts.share_helper.creator({ creatorName: '{link}', creatorCaption: 'b', link: 'c' }),
  ).toBe('DORVで配信中✨\n\n{link}｜b\n\n{link}さんの作品はDORVで無料配信中👀\n\nc\n\n#DORVドラマ')
  // Zero is a value like any other and must not vanish.
  expect(texts.free_after_ad_limit({ current: 0, max: 3 })).toBe('(0/3)')
  expect([1.5, 2].map((speed) => texts.playback_speed_unit({ speed }))).toEqual(['1.5倍', '2.0倍'])
})

test('every picture has its file in every language', () => {
  // A path without "{locale}" stays as it is and is simply checked once per language.
  const paths = Object.values({ ...images, ...unreadImages }).flatMap((path) =>
    locales.map((locale) => path.replace('{locale}', locale)),
  )
  expect(paths.filter((path) => !existsSync(path))).toEqual([])
})

it.each([
  ['To cancel DORV Premium, Cancellation instructions are here please check.', 'en'],
  ['DORVプレミアムを解約する場合は、解約方法はこちらをご確認ください。', 'ja'],
  ['DORV 프리미엄을 해지하시려면 해지 방법을 확인해 주세요.', 'ko'],
  ['若要取消DORV Premium，請參閱取消訂閱的方法。', 'zh'],
] as const)('joins the pieces of "%s"', async (sentence, locale) => {
  const { my_subscription: pieces } = await tables[locale]()
  const link = pieces.cancel_subscription_instructions_2
  const end = pieces.cancel_subscription_instructions_3
  expect(
    pieces.cancel_subscription_instructions_1 + gapBefore(link) + link + gapBefore(end) + end,
  ).toBe(sentence)
})

// Digits are skipped only before Han or kana: "1話" needs no blank, while "1화" and "1 episode" do.
test('a number takes its gap after the letters behind it', () => {
  const pieces = ['1話無料！', '1集免費！', '1화 무료!', '1 episode free!']
  expect(pieces.map((piece) => gapBefore(piece))).toEqual(['', '', ' ', ' '])
})
