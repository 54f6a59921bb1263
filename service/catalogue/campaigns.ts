/*
 * Holds the offers as plain data, from the one with the most coins, 120, down to the one with the
 * fewest, 30. Nothing here sorts them: a new entry stays where it is written.
 */
import type { LocalText, MediaPath } from './types'

/** Something that an advertiser pays for with coins, once for each viewer. */
export interface Campaign {
  /**
   * Also the name of the icon's file in the list below, as in "purse" and "campaigns/purse.svg";
   * no code here ties the two together.
   */
  readonly id: string
  /**
   * Needs a text for every language, because inLanguage() looks it up without a fallback.
   */
  readonly name: LocalText
  /** What the viewer has to do. */
  readonly task: LocalText
  /**
   * lettered() leaves paths in "campaigns/" as they are, so one icon serves all languages.
   */
  readonly icon: MediaPath
  readonly coins: number
}

/** Of goods that nobody sells. */
export const campaigns: readonly Campaign[] = [
  {
    id: 'yorumen',
    name: {
      ja: 'ヨルメン夜食クラブ',
      en: 'Yorumen Club',
      ko: '요루멘 야식 클럽',
      'zh-Hant': 'YORUMEN 宵夜俱樂部',
    },
    task: {
      ja: '無料の会員登録で獲得',
      en: 'Join the club for free',
      ko: '무료 회원 가입',
      'zh-Hant': '免費加入會員',
    },
    icon: 'campaigns/yorumen.svg',
    coins: 120,
  },
  {
    id: 'purse',
    name: {
      ja: 'ねこがま家計簿',
      en: 'Cat Purse Budget',
      ko: '고양이 지갑 가계부',
      'zh-Hant': '貓咪錢包記帳',
    },
    task: {
      ja: 'アプリを入れて、はじめての記録で獲得',
      en: 'Install the app and log your first expense',
      ko: '앱 설치 후 첫 지출 기록',
      'zh-Hant': '安裝應用程式並記下第一筆支出',
    },
    icon: 'campaigns/purse.svg',
    coins: 90,
  },
  {
    id: 'shuwabi',
    name: {
      ja: 'シュワビ総選挙',
      en: 'Shuwabi Flavor Vote',
      ko: '슈와비 맛 투표',
      'zh-Hant': 'SHUWABI 口味票選',
    },
    task: {
      ja: '好きな味に1票を入れて獲得',
      en: 'Vote for your favorite flavor',
      ko: '좋아하는 맛에 투표',
      'zh-Hant': '投給喜歡的口味一票',
    },
    icon: 'campaigns/shuwabi.svg',
    coins: 40,
  },
  {
    id: 'mokumo',
    name: {
      ja: 'モクモまくら診断',
      en: 'Mokumo Pillow Test',
      ko: '모쿠모 베개 진단',
      'zh-Hant': 'MOKUMO 枕頭測驗',
    },
    task: {
      ja: '3つの質問に答えて獲得',
      en: 'Answer three questions',
      ko: '질문 3개에 답하기',
      'zh-Hant': '回答三個問題',
    },
    icon: 'campaigns/mokumo.svg',
    coins: 30,
  },
]
