/*
 * Checks the kinds of ./record against hand-written JSON: what a read yields, what a write gives
 * back and which input makes the read throw. Most cases pass a kind from the api modules to
 * readRecord, and several write the result again to compare it with the JSON it came from. The
 * sample answers at the top are shared between tests, which spread them into new objects instead
 * of changing them, so one case can't disturb another.
 */
import { expect, test } from 'vitest'

import { ResponseCoinAcquisitionHistoriesGetResponseBodyV2 as Coins } from './api/coins'
import { ResponseRecommendFeedPoolResponse as Feed } from './api/feed'
import { ResponseEnsureUserParticipationResponseBody as FreePromos } from './api/freePromos'
import { ResponseTopicsGetResponseBody as Topics } from './api/home'
import { ResponseSeasonCommercialAvailabilitySummary as Availability } from './api/tickets'
import { equal } from './equal'
import {
  enumeration,
  fallback,
  instant,
  int,
  lazy,
  list,
  nullable,
  num,
  optional,
  readRecord,
  record,
  recordText,
  text,
  writeRecord,
  type Kind,
} from './record'

/**
 * It has no remaining_amount, and the test of nullable fields relies on that: the read has to
 * supply the null itself.
 */
const grant = {
  coin_type: 'free',
  expires_at: null,
  granted_amount: 30,
  granted_at: '2024-05-01T09:30:00+09:00',
  id: 'grant-1',
  is_expired: false,
  source_code: 'daily_bonus',
  source_display_name: 'Daily bonus',
}
const coins = { data: [grant], meta: { has_next: false, page_size: 20 } }

const cookies = { cloudfront_signature: 's', cloudfront_policy: 'p', cloudfront_key_pair_id: 'k' }
const media = { variant: 'B', loading_image_url: '/wait.webp', caption: null, cookies }
const season = {
  work_id: 'w1',
  id: 's1',
  name: 'Tide',
  description: '',
  episode_count: 12,
  episode_one_id: 'e1',
  logo_image_url: '/tide.svg',
}
/**
 * Feed doesn't declare the key "new", so it must be missing from what is read. The null caption
 * must not come out as null either: toEqual passes over undefined, but not over null.
 */
const feed = {
  meta: { page_size: 10, next_cursor: 7 },
  data: [{ id: 'f1', media, season, new: 1 }],
}

test('an answer reads by its keys, whatever else it holds', () => {
  const read = readRecord(Feed, feed)
  expect(read).toEqual({
    data: [
      {
        id: 'f1',
        media: {
          cookies: { cloudfrontKeyPairId: 'k', cloudfrontPolicy: 'p', cloudfrontSignature: 's' },
          loadingImageUrl: '/wait.webp',
          variant: 'B',
        },
        season: {
          description: '',
          episodeCount: 12,
          episodeOneId: 'e1',
          id: 's1',
          logoImageUrl: '/tide.svg',
          name: 'Tide',
          workId: 'w1',
        },
      },
    ],
    meta: { nextCursor: 7, pageSize: 10 },
  })
  // Reading leaves its input alone: the undeclared key is passed over, not deleted from the JSON.
  expect(feed.data[0]).toHaveProperty('new', 1)
  expect(equal(read, readRecord(Feed, writeRecord(Feed, read)))).toBe(true)
  // A field that is set differs from one that is absent, here nextCursor 7 against none.
  expect(equal(read, { ...read, meta: { pageSize: 10 } })).toBe(false)
  // An empty list counts as set and prints as [], while an absent field would get no line.
  expect(recordText(Feed, { ...read, data: [] })).toBe(
    `ResponseRecommendFeedPoolResponse {
  data=[],
  meta=ResponseRecommendFeedPoolMeta {
    nextCursor=7,
    pageSize=10,
  },
}`,
  )
  expect(recordText(Feed, read)).toContain('cloudfrontSignature=*****,')
})

test('what is nullable is held and written as null, what is optional not at all', () => {
  const read = readRecord(Coins, coins)
  // The two nulls have different origins: expires_at is null in the JSON, remaining_amount isn't
  // there at all.
  expect(read.data[0]).toMatchObject({ expiresAt: null, remainingAmount: null })
  expect(read.data[0]?.grantedAt).toEqual(new Date('2024-05-01T00:30:00Z'))
  // Instants are written in UTC with milliseconds, so 09:30 at +09:00 comes back as 00:30Z: the
  // same moment, but not the same text.
  expect(writeRecord(Coins, read)).toEqual({
    data: [{ ...grant, granted_at: '2024-05-01T00:30:00.000Z', remaining_amount: null }],
    meta: { has_next: false, next_cursor: null, page_size: 20 },
  })
  const absent = readRecord(Topics, { topics: null })
  expect(writeRecord(Topics, absent)).toEqual({})
  // toEqual ignores a key that holds undefined, so the line above can't tell it from a missing
  // one. The spread can: such a key would overwrite the default.
  expect({ topics: 'the default', ...absent }).toEqual({ topics: 'the default' })
})

// Each row gives a title, a kind, the JSON and a part of the expected message. The text
// 'constructor' is there because plain objects inherit a property of that name, so a lookup in one
// would find something where a Map finds nothing.
test.each<[string, Kind<unknown>, unknown, string]>([
  ['a fraction', Coins, { ...coins, data: [{ ...grant, granted_amount: 2.5 }] }, "to 'integer'"],
  ['digits in a text', Coins, { ...coins, data: [{ ...grant, granted_amount: '2' }] }, 'amount"'],
  ['a null in a list', Coins, { ...coins, data: [null] }, 'this is null'],
  ['a list for a record', Coins, [], 'this is a list'],
  [
    'an unlisted member',
    Coins,
    { ...coins, data: [{ ...grant, coin_type: 'constructor' }] },
    ': constructor',
  ],
  ['no date', Coins, { ...coins, data: [{ ...grant, granted_at: 'yesterday' }] }, "to 'date-time'"],
  ['a missing record before a missing text', Feed, { data: [{}] }, 'for field "media" threw'],
  ['a key in another case', Feed, { ...feed, meta: { pageSize: 10 } }, 'field "pageSize".'],
  ['a null in a map', Availability, { availableCountBySeason: { s1: null } }, 'this is null'],
])('%s fails the whole answer', (_, kind, json, message) => {
  expect(() => readRecord(kind, json)).toThrow(message)
})

test('a new text of the back office leaves the home standing', () => {
  const topics = [
    { id: 't1', type: 'hologram', variant: 'C' },
    { id: 't2', type: 'panel' },
  ]
  // The topic stays in the list without its type, so one unknown text costs neither the other
  // topics nor its own id.
  expect(readRecord(Topics, { topics })).toEqual({
    topics: [{ id: 't1' }, { id: 't2', type: 'panel' }],
  })

  const userParticipation = {
    id: 'p1',
    userId: 'u1',
    durationSeconds: 60,
    createdAt: '',
    participatedAt: '',
    updatedAt: '',
  }
  const promo = {
    id: 'f1',
    name: 'Summer',
    topicPattern: 'spiral',
    durationSeconds: 60,
    isReleased: true,
    createdAt: '',
    updatedAt: '',
    userParticipation,
  }
  const { freePromos } = readRecord(FreePromos, { freePromos: [promo] })
  // Two repairs at once: the unlisted 'spiral' reads as the fallback member 'twoColumns', and the
  // missing list of seasons reads as an empty one.
  expect(freePromos).toEqual([{ ...promo, seasons: [], topicPattern: 'twoColumns' }])
})

test('keys of a map are data', () => {
  // JSON.parse makes "__proto__" an ordinary own key. In an object literal the same key would set
  // the prototype instead, and the test would have nothing to find.
  const json: unknown = JSON.parse('{"availableCountBySeason":{"__proto__":1,"constructor":2}}')
  const read = readRecord(Availability, json)
  expect(Object.entries(read.availableCountBySeason!)).toEqual([
    ['__proto__', 1],
    ['constructor', 2],
  ])
  // Comparing the texts also checks the order of the keys, which toEqual doesn't look at.
  expect(JSON.stringify(writeRecord(Availability, read))).toBe(JSON.stringify(json))
})

test('a record may hold itself, and one without a name another', () => {
  interface Comment {
    readonly body: string
    readonly replies: readonly Comment[]
  }
  // The type is spelled out because TypeScript can't infer a constant from an initializer that
  // refers to it. lazy puts off the lookup: naming Comment directly inside the call would throw,
  // as it has no value yet.
  const Comment: Kind<Comment, false> = record('Comment', {
    body: text,
    replies: list(lazy(() => Comment)),
  })
  const Page = record({
    first: nullable(record({ comment: Comment })),
    mood: fallback(enumeration('Mood', ['GOOD', 'BAD']), 'BAD'),
  })
  // The inner reply has no replies of its own. Its absent list reads as [], and that ends the
  // recursion.
  const comment = { body: 'a', replies: [{ body: 'b' }] }
  expect(readRecord(Page, { first: { comment }, mood: 'ODD' })).toEqual({
    first: { comment: { body: 'a', replies: [{ body: 'b', replies: [] }] } },
    mood: 'BAD',
  })
})

test('numbers that JSON lacks travel as texts', () => {
  const Rates = record('Rates', { rates: list(num), count: optional(int) })
  const json = { rates: [3, 0.5, 'NaN', 'INF', '-INF'] }
  const read = readRecord(Rates, json)
  expect(read.rates).toEqual([3, 0.5, NaN, Infinity, -Infinity])
  // The round trip restores the texts: NaN is written as 'NaN' and Infinity as 'INF', while 3 and
  // 0.5 stay numbers.
  expect(writeRecord(Rates, read)).toEqual(json)
})

// Digits beyond milliseconds are cut off, and a comma may stand for the decimal point. A text
// without an offset is local time, so those rows build the date from parts, where month 4 is May.
// Year 0099 must stay 99, though Date takes the number 99 as 1999 when it is given parts.
test.each([
  ['2024-05-01T09:30:00.123456+09:00', new Date('2024-05-01T00:30:00.123Z')],
  ['20240501 093000,5Z', new Date('2024-05-01T09:30:00.500Z')],
  ['2024-05-01', new Date(2024, 4, 1)],
  ['2024-05-01T09:30', new Date(2024, 4, 1, 9, 30)],
  ['0099-01-01T00:00:00Z', new Date('0099-01-01T00:00:00Z')],
])('%s is an instant', (iso, date) => {
  expect(readRecord(instant, iso)).toEqual(date)
})
