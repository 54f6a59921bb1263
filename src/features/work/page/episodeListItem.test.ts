/*
 * Checks which labels tell how an episode can be watched, and which episodes are picked around the
 * current one. Both tests start from one locked episode, its season and a viewer without a
 * subscription, and change only what a case is about. The time is fixed, so that remaining times
 * come out exactly.
 */
import { expect, test } from 'vitest'

import { HOUR_MS } from '../../../core/clock'
import { dataText } from '../../../models/data'
import type { DetailEpisode, DetailSeason } from '../../../models/works'
import { EpisodeWatchLabel, episodeListItem, type ViewingFacts } from './episodeListItem'
import { episodesAround, workDetailSeasons } from './workSeasons'

const now = new Date('2026-06-01T03:00:00Z')

/**
 * Not free and not bought, but open to all three ways: a waiting ticket, an advertisement and
 * coins.
 */
const locked: DetailEpisode = {
  id: 'e1',
  number: 1,
  name: 'The Inn',
  thumbnailUrl: '',
  videoLength: 100,
  isPortraitVideo: true,
  price: 60,
  isFree: false,
  isWaitFree: true,
  isCommercialFree: true,
  isPurchased: false,
}

/**
 * No ticket is there now, and the next one comes in an hour; hence `waitFree(isAvailable: false)`
 * in the first case.
 */
const season: DetailSeason = {
  id: 's1',
  number: 1,
  name: 'Moon Inn',
  type: 'main',
  ticket: { availableCounts: 0, recoverySeconds: 3600 },
  description: '',
  landscapeThumbnailUrl: '',
  introImageUrl: '',
  ogpImageUrl: '',
  episodes: [locked],
  isFavorite: false,
  isClipEnabled: true,
  seasonFavoriteCount: 0,
  segmentSeasonFreePromoId: '',
  seasonCommercialTicket: { availableCounts: 2, maxCount: 3 },
}

const facts: ViewingFacts = {
  isPremium: false,
  now,
  secondsOf: () => 0,
  watchedAgainId: undefined,
  adFreeCountOf: () => 2,
}

/**
 * Shuts off the other ways as well, so that a case with it expects a single label.
 */
const free = { isFree: true, isWaitFree: false, isCommercialFree: false, price: 0 }

// Each row holds a name, changes to the episode, changes to the viewer's facts, and the expected
// labels in their order. The rows also settle which fact wins: a purchase goes before `isFree`,
// but for a subscriber the same episode is `free()`. A ticket that ends one hour after `now`
// leaves 3600.0 seconds, while one that has run out adds no label.
test.each<[string, Partial<DetailEpisode>, Partial<ViewingFacts>, string[]]>([
  [
    'all ways that there are',
    {},
    {},
    ['waitFree(isAvailable: false)', 'adFree(isAvailable: true)', 'coinPurchaseAvailable()'],
  ],
  ['free', free, {}, ['free()']],
  ['bought', { ...free, isPurchased: true }, {}, ['alreadyPurchased()']],
  ['free for everybody', { ...free, isPurchased: true }, { isPremium: true }, ['free()']],
  ['for a subscriber', { isPurchased: true }, { isPremium: true }, ['freeForPremiumUser()']],
  [
    'opened by a ticket for a while',
    { seasonWaitFreeTicketExpiresAt: new Date(now.getTime() + HOUR_MS) },
    {},
    ['ticketExpiresIn(remaining: 3600.0)'],
  ],
  [
    'opened by an advertisement after the other ticket has run out',
    {
      seasonWaitFreeTicketExpiresAt: new Date(now.getTime() - HOUR_MS),
      seasonCommercialExpiresAt: new Date(now.getTime() + HOUR_MS),
    },
    {},
    ['ticketExpiresIn(remaining: 3600.0)'],
  ],
  [
    'a ticket that has run out',
    { isWaitFree: false, seasonCommercialExpiresAt: new Date(now.getTime() - HOUR_MS) },
    { adFreeCountOf: () => 0 },
    ['adFree(isAvailable: false)', 'coinPurchaseAvailable()'],
  ],
])('how an episode can be watched: %s', (_, episode, known, expected) => {
  // The changes are spread last, so that they replace the defaults.
  const { labels } = episodeListItem({ ...locked, ...episode }, season, { ...facts, ...known })
  expect(labels.map((label) => dataText(EpisodeWatchLabel, label))).toEqual(
    expected.map((text) => `EpisodeWatchLabel.${text}`),
  )
})

test('a list shows the five episodes around the current one, those behind the scenes last', () => {
  const ids = (prefix: string, count: number) =>
    Array.from({ length: count }, (_, index) => ({ ...locked, id: `${prefix}${index + 1}` }))
  // The season and its making-of come in as two, the making-of first, and are expected as one
  // entry that knows both ids.
  const [all] = workDetailSeasons(
    [
      { ...season, id: 's1-making', type: 'making', episodes: ids('m', 2) },
      { ...season, episodes: ids('e', 4) },
    ],
    facts,
  )
  // Joins both lists in the order shown, which makes the place of the making-of episodes part of
  // the check.
  const around = (currentId: string) => {
    const { main, making = [] } = episodesAround(all!, currentId)
    return [...main, ...making].map(({ id }) => id).join(' ')
  }
  expect(all).toMatchObject({ mainSeasonId: 's1', makingSeasonId: 's1-making' })
  expect(around('e1')).toBe('e1 e2 e3 e4 m1')
  // The list starts one episode before the current one: e2 for e3. At either end it is shifted to
  // keep five, so m2, the last of six, gets the same list.
  expect(around('e3')).toBe('e2 e3 e4 m1 m2')
  expect(around('m2')).toBe('e2 e3 e4 m1 m2')
  // An id that is not in the season gives the list from its beginning.
  expect(around('elsewhere')).toBe('e1 e2 e3 e4 m1')
  // A season without a making-of keeps `making` undefined, not an empty list.
  expect(episodesAround({ ...all!, makingEpisodes: undefined }, 'e1').making).toBeUndefined()
})
