/*
 * Builds the fixed layout of the home: tabs, each with an ordered list of topics that say what to
 * show and how to draw it. Everything is put together once, while the module loads, from
 * collections, promotions, genres, tags and the works' people, so an unknown collection, promotion
 * or genre fails at start and not on a request. The constants are used during that building, so
 * each must stay above the first tab that needs it. Topics hold ids or a ranking to look up, and
 * the seasons themselves are found when a client asks.
 */
import { seasonsById, worksById } from '../../catalogue/catalogue'
import { collections, freePromos } from '../../catalogue/collections'
import { genres } from '../../catalogue/genres'
import { tags } from '../../catalogue/tags'
import type { LocalText, MediaPath } from '../../catalogue/types'
import type { RankingPeriod } from '../../rules/rankings'

/** What a topic shows, by the ids under which clients know it. */
export const listPatterns = {
  banners: 'N1000',
  freePromo: '5cfddc9d-0a58-4649-8bb1-d9f9f6f9b63b',
  images: '8f7a298b-9011-4b36-8dd2-bac3f7ae3e87',
  ranking: 'A1000',
  searchRanking: '977969fc-d282-44bd-82a3-22de9d55ed84',
  seasons: 'K1000',
  videos: 'c9b95f00-d044-48ec-b160-0b816fac4dad',
  watched: 'P1000',
  works: 'J1000',
} as const

/**
 * One row of a tab. What fills it and how it is drawn are chosen separately: ranking content
 * appears both as "ranking" and as "rankingTile". Which optional fields matter depends on the
 * content, and the type does not tie them together: a video topic without season ids or a ranking
 * compiles and shows nothing.
 */
export interface Topic {
  /**
   * Topics are looked up by id across all tabs, so two may share one only if they hold the same
   * content.
   */
  readonly id: string
  /** Without one the topic has no heading. */
  readonly title?: LocalText
  /** How it is drawn. */
  readonly type:
    | 'panel'
    | 'tile'
    | 'slide'
    | 'slideLarge'
    | 'banner'
    | 'ranking'
    | 'rankingTile'
    | 'imageUrl'
    | 'tileTwoColumns'
    | 'segmentSeasonFreePromo'
    | 'video'
  /**
   * Clients receive the matching id from listPatterns, so a new kind of content needs an entry
   * there first.
   */
  readonly content: keyof typeof listPatterns
  /** Whether its tiles carry their best place in a ranking. */
  readonly showsRanking?: boolean
  /**
   * Its presence alone also tells the client to show a background.
   */
  readonly background?: MediaPath
  /** Only for viewers of this group of the experiment with the home's topics. */
  readonly variant?: 'A' | 'B'
  /** For seasons, works and videos. */
  readonly seasonIds?: readonly string[]
  /** In their place: the first seasons of a ranking, as it stands at the time. */
  readonly ranked?: {
    /**
     * The name of a genre, not its label.
     */
    readonly genre: string
    readonly period: RankingPeriod
    /**
     * Counts seasons even where the row shows works, so two seasons of one work use up two places.
     */
    readonly count: number
  }
  /** For images. */
  readonly images?: readonly { readonly image: MediaPath; readonly url: string }[]
}

export interface Tab {
  /**
   * Must be unique, since a request for a tab's topics takes the first tab with the id.
   */
  readonly id: string
  readonly name: LocalText
  /** A ranking tab has topics too: clients outside Japan show those. */
  readonly type: 'topics' | 'ranking'
  /**
   * Their order is the order of display, counted after the topics of the other variant are left
   * out.
   */
  readonly topics: readonly Topic[]
}

/**
 * All four arguments are plain strings, so the compiler does not notice when two languages are
 * swapped.
 */
const label = (ja: string, en: string, ko: string, zh: string): LocalText => ({
  ja,
  en,
  ko,
  'zh-Hant': zh,
})

/**
 * The id goes into the address unescaped, so it must consist of characters that a query can carry,
 * as "banker-ramen" does.
 */
const workLink = (workId: string) => `com.kinso.dorv://workdetail?workid=${workId}`

/** A row that an editor put together, drawn in one of several ways. */
function collection(id: string, look: Omit<Topic, 'id' | 'title' | 'seasonIds'>): Topic {
  // Throwing here stops the service from loading with a misspelt id, where a silent fallback would
  // leave an empty row.
  const found = collections.find((other) => other.id === id)
  if (!found) throw new Error(`There is no collection "${id}".`)
  // The prefix keeps these ids apart from the hand-written ones: "new" becomes "collection-new".
  // One collection can be used with several looks, but then all of its topics share this id.
  return { ...look, id: `collection-${id}`, title: found.title, seasonIds: found.seasonIds }
}

/**
 * Also used in the answers about promotions, so that the topic id there matches the row here:
 * "one-night" gives "free-promo-one-night" in both.
 */
export const freePromoTopicId = (promoId: string): string => `free-promo-${promoId}`

/**
 * The topic carries no season ids, so a query for its seasons comes back empty; they are part of
 * the promotion's own answer.
 */
function freePromoTopic(promoId: string): Topic {
  const promo = freePromos.find(({ id }) => id === promoId)
  if (!promo) throw new Error(`There is no free promotion "${promoId}".`)
  return {
    id: freePromoTopicId(promoId),
    title: promo.name,
    type: 'segmentSeasonFreePromo',
    content: 'freePromo',
  }
}

/**
 * Main seasons only, by their views of all time, the most viewed first. The tag rows and the
 * people rows take their order from this list, and seasons with equal views keep the order of the
 * catalogue.
 */
const mostWatched = [...seasonsById.values()]
  .filter(({ type }) => type === 'MAIN')
  .toSorted((a, b) => b.views.all - a.views.all)

/**
 * Both rows of "turning-tables" are listed, but their opposite variants leave each viewer just
 * one: a slide in group A, large slides in group B. Rows such as "watched" and "search-ranking"
 * name no seasons, so this layout fixes only their place and look.
 */
const forYou: Tab = {
  id: 'for-you',
  name: label('おすすめ', 'For you', '추천', '推薦'),
  type: 'topics',
  topics: [
    { id: 'banners', type: 'banner', content: 'banners' },
    {
      id: 'watched',
      title: label('続きを見る', 'Continue Watching', '이어보기', '繼續觀看'),
      type: 'slide',
      content: 'watched',
    },
    collection('new', { type: 'slideLarge', content: 'seasons', showsRanking: true }),
    {
      id: 'ranking',
      title: label('今日のランキング', 'Today’s Top Ten', '오늘의 순위', '今日排行榜'),
      type: 'ranking',
      content: 'ranking',
    },
    freePromoTopic('first-three-days'),
    collection('turning-tables', {
      type: 'slide',
      content: 'works',
      showsRanking: true,
      variant: 'A',
    }),
    collection('turning-tables', {
      type: 'slideLarge',
      content: 'works',
      showsRanking: true,
      variant: 'B',
    }),
    {
      id: 'video-1',
      type: 'video',
      content: 'videos',
      seasonIds: ['rainy-husband-1'],
    },
    collection('one-bed', { type: 'tile', content: 'seasons', showsRanking: true }),
    {
      id: 'search-ranking',
      title: label('検索急上昇', 'Trending Searches', '급상승 검색어', '熱門搜尋'),
      type: 'ranking',
      content: 'searchRanking',
    },
    collection('lights-off', {
      type: 'slide',
      content: 'seasons',
      background: 'backgrounds/lights-off.webp',
    }),
    {
      id: 'images',
      title: label('編集部のいち押し', 'Editors’ Picks', '에디터 추천', '編輯精選'),
      type: 'imageUrl',
      content: 'images',
      images: [
        { image: 'picks/banker-ramen.webp', url: workLink('banker-ramen') },
        { image: 'picks/poison-taster.webp', url: workLink('poison-taster') },
      ],
    },
    collection('tissues', { type: 'tileTwoColumns', content: 'works', showsRanking: true }),
    {
      id: 'video-2',
      type: 'video',
      content: 'videos',
      seasonIds: ['memory-pawnshop-1'],
    },
    freePromoTopic('one-night'),
    collection('one-evening', { type: 'panel', content: 'works' }),
    collection('hungry', { type: 'slide', content: 'works', showsRanking: true }),
    {
      id: 'ranking-grid',
      title: label('みんなが見ている', 'What Everyone’s Watching', '모두가 보는 중', '大家都在看'),
      type: 'rankingTile',
      content: 'ranking',
    },
  ],
}

/**
 * After today's ranking comes one row for each genre with up to ten seasons by views of the period
 * "all". A genre named "today" would collide with the id of the first row.
 */
const rankingTab: Tab = {
  id: 'ranking',
  name: label('ランキング', 'Ranking', '랭킹', '排行榜'),
  type: 'ranking',
  topics: [
    {
      id: 'ranking-today',
      title: label('今日のランキング', 'Today’s Top Ten', '오늘의 순위', '今日排行榜'),
      type: 'rankingTile',
      content: 'ranking',
    },
    ...genres.map(({ name, label: title }): Topic => ({
      id: `ranking-${name}`,
      title,
      type: 'slide',
      content: 'seasons',
      showsRanking: true,
      ranked: { genre: name, period: 'all', count: 10 },
    })),
  ],
}

/** A tab of one genre: its favourites large, then the rest of it. */
function genreTab(name: string): Tab {
  // The genre is needed for its translated label, and its name goes into the topic ids and
  // rankings. The two rows are independent rankings, up to 8 seasons by "day" and 24 by "all", so
  // a season can stand in both.
  const genre = genres.find((other) => other.name === name)
  if (!genre) throw new Error(`There is no genre "${name}".`)
  return {
    id: `genre-${name}`,
    name: genre.label,
    type: 'topics',
    topics: [
      {
        id: `${name}-today`,
        title: label('いま人気', 'Popular Now', '지금 인기', '現正熱播'),
        type: 'slideLarge',
        content: 'seasons',
        showsRanking: true,
        ranked: { genre: name, period: 'day', count: 8 },
      },
      {
        id: `${name}-all`,
        title: label('ずっと愛されている', 'All-Time Favorites', '꾸준한 사랑', '長期人氣'),
        type: 'tile',
        content: 'works',
        showsRanking: true,
        ranked: { genre: name, period: 'all', count: 24 },
      },
    ],
  }
}

/** The people who are in most works, with all that they are in. */
function peopleRows(count: number): Topic[] {
  // Keyed by the person's id, so people who share a name keep separate rows, and the title is the
  // name from the first work in which they are found.
  const rows = new Map<string, { title: LocalText; seasonIds: string[] }>()
  // Going through the seasons by views puts each person's own row in that order as well.
  for (const season of mostWatched)
    for (const { id, name } of worksById.get(season.workId)!.people) {
      const row = rows.get(id) ?? { title: name, seasonIds: [] }
      // Setting a key that is already there does not move it, so the map stays in the order in
      // which people first appear.
      rows.set(id, row)
      row.seasonIds.push(season.id)
    }
  // Sorting goes by the number of main seasons, so a work with two of them counts twice. The sort
  // is stable: of two people with three seasons each, the one first met in a more viewed season
  // leads.
  return [...rows]
    .toSorted(([, a], [, b]) => b.seasonIds.length - a.seasonIds.length)
    .slice(0, count)
    .map(([id, row]) => ({ ...row, id: `browse-with-${id}`, type: 'slide', content: 'works' }))
}

/** Everything there is, by genre, by what happens in it and by who is in it. */
const everything: Tab = {
  id: 'everything',
  name: label('さがす', 'Browse', '둘러보기', '瀏覽'),
  type: 'topics',
  topics: [
    ...genres.map(({ name, label: title }, index): Topic => ({
      id: `browse-${name}`,
      title,
      type: index % 3 === 0 ? 'slideLarge' : 'slide',
      content: 'works',
      showsRanking: true,
      ranked: { genre: name, period: 'all', count: 20 },
    })),
    ...tags.map(({ id, label: title }, index): Topic => ({
      id: `browse-tag-${id}`,
      title,
      type: index % 4 === 3 ? 'tileTwoColumns' : 'slide',
      content: 'works',
      seasonIds: mostWatched
        .filter(({ workId }) => worksById.get(workId)!.tags.includes(id))
        .map((season) => season.id),
    })),
    ...peopleRows(12),
  ],
}

/**
 * The order is that of display. The genres named here must exist, or loading this module throws.
 */
export const tabs: readonly Tab[] = [
  forYou,
  rankingTab,
  genreTab('romance'),
  genreTab('revenge'),
  genreTab('suspense'),
  genreTab('fantasy'),
  everything,
]
