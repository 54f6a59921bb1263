/*
 * Holds the news items, with titles as plain text and bodies as HTML for each language. Links to
 * seasons are not written by hand: season() looks up the work and the localized name in the
 * catalogue, and winter() joins several such links into a list. The bodies are template strings,
 * so all of this runs once, while the module loads. The catalogue must be filled by then, and the
 * helpers must stand above the array that calls them.
 */
import { seasonsById } from './catalogue'
import type { Language, NewsItem } from './types'

/**
 * Turns a season id into a link that opens the work in the app at that season, with the season's
 * name as its text in the language asked for.
 */
const season = (id: string, language: Language) => {
  // The work id comes from the map because a season id also carries a number, as in seven-keys-2.
  // An id that is not in the catalogue gives undefined, and taking it apart throws, so a mistyped
  // id stops the module from loading instead of leaving a dead link in the news.
  const { workId, name } = seasonsById.get(id)!
  // The ampersand is written as an entity because the address stands inside an HTML attribute; a
  // reader of the HTML turns it back into a plain one before the link is opened.
  return `<a href="com.kinso.dorv://workdetail?workid=${workId}&amp;season_id=${id}">${name[language]}</a>`
}

/**
 * Shown in this order. The Japanese, English, Korean and Chinese texts of the winter item all say
 * six dramas in words, so adding or removing an id here means changing those sentences too. These
 * are season ids, not work ids: the last one is a second season.
 */
const winterSeasons = [
  'fox-magistrate-1',
  'five-minute-witch-1',
  'forty-nine-lunches-1',
  'divorce-day-1',
  'after-school-name-1',
  'rainy-husband-2',
]

/**
 * Called once per language with the same ids, so the four lists match in length and order and
 * differ only in the names. The empty separator matters, as an array put straight into a template
 * string would show commas between the items.
 */
const winter = (language: Language) =>
  `<ul>${winterSeasons.map((id) => `<li>${season(id, language)}</li>`).join('')}</ul>`

/** The latest first. */
export const news: NewsItem[] = [
  {
    id: 'winter-lineup',
    title: {
      ja: '冬の新作ラインナップを公開しました',
      en: 'The winter line-up is here',
      ko: '겨울 신작 라인업을 공개했습니다',
      'zh-Hant': '冬季新作陣容公開',
    },
    body: {
      ja: `<p>寒い夜のおともに、新作六本をお届けします。</p>${winter('ja')}<p>どの作品も、はじめの数話は無料でご覧いただけます。</p>`,
      en: `<p>Six new dramas for cold nights:</p>${winter('en')}<p>The first episodes of each are free.</p>`,
      ko: `<p>추운 밤에 어울리는 신작 여섯 편을 소개합니다.</p>${winter('ko')}<p>모든 작품의 첫 몇 화는 무료입니다.</p>`,
      'zh-Hant': `<p>為寒冷的夜晚獻上六部新作：</p>${winter('zh-Hant')}<p>每部作品的前幾集皆可免費觀看。</p>`,
    },
    image: 'banners/winter.webp',
    releasedDaysAgo: 1,
  },
  {
    id: 'seven-keys-return',
    title: {
      ja: '「花嫁と七つの鍵」待望の続編がスタート',
      en: '“The Bride with Seven Keys” returns',
      ko: '“신부와 일곱 개의 열쇠” 속편 공개',
      'zh-Hant': '《新娘與七把鑰匙》續集登場',
    },
    body: {
      ja: `<p>屋敷は焼け、七人の妻は自由になった。はずでした。</p><p>「${season('seven-keys-2', 'ja')}」を全48話で配信中です。メイキングでは、元妻七人の座談会もお楽しみください。</p>`,
      en: `<p>The house burned and seven wives went free, or so they thought.</p><p>All 48 episodes of “${season('seven-keys-2', 'en')}” are out now, and in the making-of the seven ex-wives talk it over.</p>`,
      ko: `<p>저택은 불타고 일곱 아내는 자유를 얻었습니다. 그런 줄 알았습니다.</p><p>“${season('seven-keys-2', 'ko')}” 전 48화를 지금 만나보세요. 메이킹에서는 일곱 전처의 좌담회도 볼 수 있습니다.</p>`,
      'zh-Hant': `<p>宅邸付之一炬，七位妻子重獲自由。本該如此。</p><p>《${season('seven-keys-2', 'zh-Hant')}》全 48 集現正上架，幕後花絮還有七位前妻的座談會。</p>`,
    },
    image: 'banners/seven-keys.webp',
    releasedDaysAgo: 16,
  },
  {
    id: 'captions',
    title: {
      ja: '字幕が四つの言語に対応しました',
      en: 'Subtitles in four languages',
      ko: '자막이 네 가지 언어로 제공됩니다',
      'zh-Hant': '字幕支援四種語言',
    },
    body: {
      ja: '<p>すべての作品で、日本語・英語・韓国語・繁体字中国語の字幕をお選びいただけます。プレーヤーの設定から切り替えてください。</p>',
      en: '<p>Every drama now has subtitles in Japanese, English, Korean and traditional Chinese. Choose yours in the player.</p>',
      ko: '<p>이제 모든 작품에서 일본어, 영어, 한국어, 번체 중국어 자막을 선택할 수 있습니다. 플레이어 설정에서 바꿔 보세요.</p>',
      'zh-Hant':
        '<p>所有作品現在都能選擇日文、英文、韓文及繁體中文字幕，請於播放器設定中切換。</p>',
    },
    image: 'news/captions.webp',
    releasedDaysAgo: 38,
  },
  {
    id: 'maintenance-done',
    title: {
      ja: '定期メンテナンス終了のお知らせ',
      en: 'Maintenance is finished',
      ko: '정기 점검 종료 안내',
      'zh-Hant': '定期維護結束通知',
    },
    body: {
      ja: '<p>午前2時から4時まで行った定期メンテナンスは、予定どおり終了しました。ご協力ありがとうございました。</p>',
      en: '<p>Maintenance from 2 to 4 a.m. ended on time. Thank you for your patience.</p>',
      ko: '<p>오전 2시부터 4시까지 진행한 정기 점검이 예정대로 종료되었습니다. 협조해 주셔서 감사합니다.</p>',
      'zh-Hant': '<p>凌晨 2 時至 4 時的定期維護已如期結束，感謝您的配合。</p>',
    },
    releasedDaysAgo: 52,
  },
  {
    id: 'welcome',
    title: {
      ja: 'DORVへようこそ',
      en: 'Welcome to DORV',
      ko: 'DORV에 오신 것을 환영합니다',
      'zh-Hant': '歡迎來到 DORV',
    },
    body: {
      ja: '<p>一話一、二分。通勤の合間に、眠る前に、続きが気になるドラマをどうぞ。</p><p>はじめの72時間は、対象作品の全話が無料です。</p>',
      en: '<p>A minute or two an episode: on the way to work, before you sleep, and then one more.</p><p>For your first 72 hours every episode of selected dramas is free.</p>',
      ko: '<p>한 화에 1~2분. 출근길에, 잠들기 전에, 다음이 궁금해지는 드라마를 만나보세요.</p><p>처음 72시간 동안 대상 작품의 모든 화가 무료입니다.</p>',
      'zh-Hant':
        '<p>每集一兩分鐘。通勤途中、睡前時光，讓人忍不住再看一集。</p><p>最初 72 小時，指定作品全集免費。</p>',
    },
    releasedDaysAgo: 120,
  },
]
