/*
 * Groups seasons for display and for timed free viewing, by id alone. The ids are plain strings
 * that must equal what `seasonsOf` builds: the draft's id, a hyphen and the season's position in
 * the draft, counted from 1. `dragon-accountant-3` is therefore the third entry in that draft's
 * `seasons`. Putting a new season before an existing one shifts the later ids, and these lists
 * would then point to different seasons.
 */
import type { Collection, FreePromo } from './types'

/**
 * A season may stand in several collections: `forty-nine-lunches-1` is in `new`, `tissues` and
 * `hungry`. Seasons of one work are listed separately, so `hungry` names both `poison-taster-1`
 * and `poison-taster-2`; naming the first doesn't bring in the second. `new` is kept by hand and
 * isn't worked out from `daysAgo`, so a fresh release has to be added here.
 */
export const collections: Collection[] = [
  {
    id: 'new',
    title: { ja: '新着ドラマ', en: 'Just In', ko: '신작 드라마', 'zh-Hant': '最新上架' },
    seasonIds: [
      'fox-magistrate-1',
      'five-minute-witch-1',
      'forty-nine-lunches-1',
      'divorce-day-1',
      'after-school-name-1',
      'rainy-husband-2',
      'copy-of-me-1',
      'dragon-accountant-3',
      'chairman-trainee-2',
    ],
  },
  {
    id: 'turning-tables',
    title: {
      ja: 'スカッと大逆転',
      en: 'The Tables Turn',
      ko: '속 시원한 대역전',
      'zh-Hant': '痛快大逆襲',
    },
    seasonIds: [
      'false-heiress-1',
      'divorce-day-1',
      'hot-spring-saint-1',
      'chairman-trainee-1',
      'ashes-intern-1',
      'seven-keys-1',
    ],
  },
  {
    id: 'one-bed',
    title: {
      ja: '契約から始まる恋',
      en: 'First the Contract, Then the Kiss',
      ko: '계약으로 시작된 사랑',
      'zh-Hant': '從契約開始的戀愛',
    },
    seasonIds: [
      'march-wife-1',
      'tailor-groom-1',
      'fox-magistrate-1',
      'poison-taster-1',
      'rainy-husband-1',
      'hot-spring-saint-1',
    ],
  },
  {
    id: 'lights-off',
    title: {
      ja: '電気を消して見る',
      en: 'Watch with the Lights Off',
      ko: '불 끄고 보는 드라마',
      'zh-Hant': '關燈觀看',
    },
    seasonIds: [
      'thirteenth-stair-1',
      'basement-seven-1',
      'three-am-voicemail-1',
      'room-404-1',
      'doll-repairs-1',
      'after-school-name-1',
    ],
  },
  {
    id: 'tissues',
    title: {
      ja: 'ティッシュを用意して',
      en: 'Have a Tissue Ready',
      ko: '휴지 필수',
      'zh-Hant': '請準備面紙',
    },
    seasonIds: [
      'forty-nine-lunches-1',
      'eight-minutes-1',
      'funeral-florist-1',
      'moon-inn-1',
      'summer-ferry-1',
      'fourth-runner-1',
    ],
  },
  {
    id: 'one-evening',
    title: {
      ja: '一晩で完走できる',
      en: 'Done in One Evening',
      ko: '하룻밤 정주행',
      'zh-Hant': '一晚看完',
    },
    seasonIds: [
      'summer-ferry-1',
      'snow-checkpoint-1',
      'basement-seven-1',
      'eight-minutes-1',
      'doll-repairs-1',
      'last-train-1',
    ],
  },
  {
    id: 'hungry',
    title: {
      ja: 'お腹がすくドラマ',
      en: 'Shows to Make You Hungry',
      ko: '배고파지는 드라마',
      'zh-Hant': '看了會餓的劇',
    },
    seasonIds: [
      'banker-ramen-1',
      'poison-taster-1',
      'forty-nine-lunches-1',
      'ronin-nursemaid-1',
      'grandmother-for-hire-1',
      'poison-taster-2',
    ],
  },
]

/**
 * The length is stated twice, as seconds and in the wording of each language, so both must change
 * together: 72 * 60 * 60 is 259,200 seconds, and 24 * 60 * 60 is 86,400. By the notes the time
 * runs from the moment of joining, which is why a duration stands here and no end date. No season
 * is in both promotions.
 */
export const freePromos: FreePromo[] = [
  {
    id: 'first-three-days',
    name: {
      ja: 'はじめての72時間 全話無料',
      en: 'Your First 72 Hours, Every Episode Free',
      ko: '첫 72시간 전 회차 무료',
      'zh-Hant': '最初的72小時 全集免費',
    },
    note: {
      ja: '参加した時から72時間、対象作品の全話を無料でご覧いただけます。期間が終わると、続きは通常の方法でお楽しみください。',
      en: 'For 72 hours from the moment you join, every episode of these dramas is free. After that they open in the usual ways.',
      ko: '참여한 때부터 72시간 동안 대상 작품의 모든 회차를 무료로 볼 수 있습니다. 기간이 끝나면 이어지는 이야기는 평소의 방법으로 즐겨 주세요.',
      'zh-Hant':
        '自參加起72小時內，可免費觀看指定作品的所有集數。期間結束後，請以一般方式繼續觀看。',
    },
    pattern: 'twoColumns',
    durationSeconds: 72 * 60 * 60,
    seasonIds: ['false-heiress-1', 'memory-pawnshop-1', 'poison-taster-1', 'exchange-diary-1'],
  },
  {
    id: 'one-night',
    name: {
      ja: '今夜はひと晩、見放題',
      en: 'One Night, All You Can Watch',
      ko: '오늘 하룻밤, 마음껏 보기',
      'zh-Hant': '今晚一整夜，看到飽',
    },
    note: {
      ja: '参加した時から24時間、対象作品の全話を無料でご覧いただけます。どれも一晩で完走できます。',
      en: 'For 24 hours from the moment you join, every episode of these dramas is free. Each can be finished in one night.',
      ko: '참여한 때부터 24시간 동안 대상 작품의 모든 회차를 무료로 볼 수 있습니다. 모두 하룻밤이면 끝까지 볼 수 있습니다.',
      'zh-Hant': '自參加起24小時內，可免費觀看指定作品的所有集數。每一部都能在一夜之間看完。',
    },
    pattern: 'singleColumn',
    durationSeconds: 24 * 60 * 60,
    seasonIds: ['last-train-1', 'snow-checkpoint-1', 'eight-minutes-1'],
  },
]
