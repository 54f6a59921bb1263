/*
 * Checks what sectionFromLoadedTopic makes of each kind of loaded content. Every table goes
 * through itemsOf, which wraps the content in a minimal topic and keeps only the resulting items.
 * The first table compares their whole printed text; the later ones look at display types, the
 * destinations of banners and the state of a watched episode.
 */
import { expect, test } from 'vitest'

import { dataText } from '../../models/data'
import type {
  TopicBanner,
  TopicDisplayType,
  TopicEpisodeHistory,
  TopicRanking,
  TopicSeason,
  TopicWork,
} from '../../models/topics'
import { sectionFromLoadedTopic, type TopicContent } from './sectionFromLoadedTopic'
import { TopicItems } from './topicSection'

const itemsOf = (content: TopicContent) =>
  sectionFromLoadedTopic({ topicId: 't', isShowRanking: true, content }).items

/**
 * Has no seasonId or genreDisplayName; the printed tile shows both as null.
 */
const bestRanking = { genreName: 'romance', periodType: 'all', rank: 1 } as const
const works: TopicWork[] = [
  {
    id: 'w',
    mainSeasonId: 's',
    thumbnailUrl: 'w.webp',
    name: 'Work',
    totalEpisodeCount: 13,
    bestRanking,
  },
]
/**
 * Carries no ranking, hence bestRanking: null in the slide row, where episodeCount 10 turns up as
 * totalEpisodeCount.
 */
const seasons: TopicSeason[] = [
  { id: 's', name: 'Season', number: 2, thumbnailUrl: 's.webp', workId: 'w', episodeCount: 10 },
]
const rankings: TopicRanking[] = [
  {
    workId: 'w',
    seasonId: 's',
    seasonNumber: 2,
    seasonName: 'Season',
    thumbnailUrl: 's.webp',
    rank: 1,
    seasonFavoriteCount: 7,
  },
]

/**
 * The seasonId s comes from the work's mainSeasonId.
 */
const work =
  'name: Work, thumbnailUrl: w.webp, destination: TopicDestination.work(workId: w, workName: Work, seasonId: s)'
/**
 * Expected for both the season and the ranking fixture, so their ids, number and name must stay
 * the same.
 */
const season =
  'TopicDestination.season(workId: w, seasonNumber: 2, seasonName: Season, seasonId: s)'

// An image's position is its index in the list: a gets 0, b gets 1.
test.each<[TopicContent, string]>([
  [{ kind: 'work', displayType: 'panel', works }, `panel(value: [PanelTopicItem(${work})])`],
  [
    { kind: 'work', displayType: 'tile', works },
    `tile(value: [TileTopicItem(${work}, totalEpisodeCount: 13, bestRanking: BestRanking(seasonId: null, genreName: romance, genreDisplayName: null, periodType: SeasonRankingPeriodType.all, rank: 1))])`,
  ],
  [
    { kind: 'season', displayType: 'slide', seasons },
    `slide(value: [SlideTopicItem(name: Season, thumbnailUrl: s.webp, destination: ${season}, totalEpisodeCount: 10, bestRanking: null)], slideType: TopicSlideType.middle)`,
  ],
  [
    { kind: 'ranking', displayType: 'ranking', rankings },
    `ranking(value: [RankingTopicItem(rank: 1, thumbnailUrl: s.webp, destination: ${season}, seasonName: Season, seasonFavoriteCount: 7)])`,
  ],
  [
    {
      kind: 'image',
      images: ['a', 'b'].map((id) => ({
        id,
        topicId: 't',
        updatedAt: '',
        url: id,
        imageUrl: `${id}.webp`,
      })),
    },
    'image(value: [ImageTopicItem(imageUrl: a.webp, destination: TopicDestination.image(url: a, position: 0)), ImageTopicItem(imageUrl: b.webp, destination: TopicDestination.image(url: b, position: 1))])',
  ],
])('%o', (content, text) => {
  expect(dataText(TopicItems, itemsOf(content))).toBe(`TopicItems.${text}`)
})

test.each<[TopicDisplayType, object]>([
  ['slideLarge', { kind: 'slide', slideType: 'large' }],
  ['tileTwoColumns', { kind: 'tileTwoColumn' }],
  ['rankingTile', { kind: 'rankingTile' }],
])('the display type %s', (displayType, expected) => {
  // 'rankingTile' goes with ranking content, the other two with seasons.
  const content: TopicContent =
    displayType === 'rankingTile'
      ? { kind: 'ranking', displayType, rankings }
      : { kind: 'season', displayType, seasons }
  expect(itemsOf(content)).toMatchObject(expected)
  // The call sits in a function so that expect can catch what it throws. The input is the same for
  // each row.
  expect(() => itemsOf({ kind: 'work', displayType: 'banner', works })).toThrow(
    'Unsupported work topic display type',
  )
})

// In the last row no category is given, and the url alone decides. The undefined seasonId isn't
// really checked, because toEqual ignores undefined properties.
test.each<[Partial<TopicBanner>, object]>([
  [{ inputCategory: 'news' }, { kind: 'news', newsId: '' }],
  [
    { inputCategory: 'season', workId: 'w' },
    { kind: 'work', workId: 'w', seasonId: undefined },
  ],
  [{ url: 'https://x' }, { kind: 'url', url: 'https://x' }],
])('a banner with %o leads to %o', (target, type) => {
  const banner = { id: 'b', displayOrder: 0, topicId: 't', updatedAt: '', ...target }
  expect(itemsOf({ kind: 'banner', banners: [banner] }).value).toEqual([
    { thumbnailUrl: '', destination: { kind: 'banner', type } },
  ])
})

const ticket = (availableCounts: number, recoverySeconds: number) => ({
  isWaitFree: true,
  ticket: { availableCounts, recoverySeconds },
})
/**
 * Without an argument the count is missing, which is not the same as 0: missing gives 'none', 0
 * gives 'disableAdFree'.
 */
const adverts = (availableCount?: number) => ({
  isCommercialFree: true,
  seasonCommercialCount: { availableCount, maxCount: 3 },
})

test.each<[Partial<TopicEpisodeHistory>, object]>([
  [{ restartPoint: 54 }, { title: '#12 Rain', fraction: 0.9, hasFinishedWatching: true }],
  [{ restartPoint: 53 }, { hasFinishedWatching: false }],
  [
    { restartPoint: 5, videoLength: 0 },
    { fraction: 0, hasFinishedWatching: false },
  ],
  [ticket(1, 0), { displayType: { kind: 'canWaitFree' } }],
  [
    ticket(0, 60),
    {
      displayType: { kind: 'ticketRecovery', remainingTime: 60 },
      ticketReturnsAt: new Date('2026-01-02T00:01:00Z'),
    },
  ],
  [ticket(0, 0), { displayType: { kind: 'none' } }],
  [{ ...ticket(1, 0), seasonFreeTicketTime: '2026' }, { displayType: { kind: 'none' } }],
  [adverts(2), { adFreeType: { kind: 'adFree', availableCount: 2, maxCount: 3 } }],
  [adverts(0), { adFreeType: { kind: 'disableAdFree', maxCount: 3 } }],
  [adverts(), { adFreeType: { kind: 'none' } }],
  [{ ...adverts(2), isCommercialFree: false }, { adFreeType: { kind: 'none' } }],
])('an episode that was watched: %o', (part, expected) => {
  // The row's part is spread last and so replaces these defaults.
  const history: TopicEpisodeHistory = {
    id: 'e',
    name: 'Rain',
    number: 12,
    restartPoint: 0,
    videoLength: 60,
    workId: 'w',
    workName: 'Work',
    seasonId: 's',
    seasonName: 'Season',
    seasonThumbnailUrl: 's.webp',
    lastViewingAt: '2026-01-01T00:00:00Z',
    ...part,
  }
  // Recovery counts from this moment: 60 seconds later is the 00:01:00 expected above as
  // ticketReturnsAt.
  const readAt = new Date('2026-01-02T00:00:00Z')
  const items = itemsOf({ kind: 'episodeHistory', histories: [history], readAt })
  // Only the fields named in the row are compared, but the array must hold exactly one item.
  expect(items.value).toMatchObject([expected])
})
