import type { NewsItem } from './types'

export const news: NewsItem[] = [
  {
    id: 'winter-lineup',
    title: {
      ja: '冬の新作ラインナップを公開しました',
      en: 'The winter line-up is here',
    },
    body: {
      ja: '<p>寒い夜のおともに、新作六本をお届けします。</p><ul><li>狐の嫁入り奉行</li><li>魔女は五分だけ巻き戻す</li><li>あと四十九個のお弁当</li><li>離婚記念日、夫を買収します</li><li>放課後、名前を呼ばないで</li><li>雨の日だけの夫 雪の章</li></ul><p>どの作品も、はじめの数話は無料でご覧いただけます。</p>',
      en: '<p>Six new dramas for cold nights:</p><ul><li>The Magistrate of Fox Weddings</li><li>The Witch Who Rewinds Five Minutes</li><li>Forty-Nine Lunchboxes</li><li>On Our Divorce Day I Bought His Company</li><li>After School, Don’t Say My Name</li><li>My Husband on Rainy Days: The Snow Chapter</li></ul><p>The first episodes of each are free.</p>',
    },
    image: 'banners/winter.webp',
    releasedDaysAgo: 1,
  },
  {
    id: 'seven-keys-return',
    title: {
      ja: '「花嫁と七つの鍵」待望の続編がスタート',
      en: '“The Bride with Seven Keys” returns',
    },
    body: {
      ja: '<p>屋敷は焼け、七人の妻は自由になった。はずでした。</p><p>「花嫁と七つの鍵 八番目の招待状」を全48話で配信中です。メイキングでは、元妻七人の座談会もお楽しみください。</p>',
      en: '<p>The house burned and seven wives went free, or so they thought.</p><p>All 48 episodes of “The Eighth Invitation” are out now, and in the making-of the seven ex-wives talk it over.</p>',
    },
    image: 'banners/seven-keys.webp',
    releasedDaysAgo: 16,
  },
  {
    id: 'captions',
    title: {
      ja: '字幕が四つの言語に対応しました',
      en: 'Captions in four languages',
    },
    body: {
      ja: '<p>すべての作品で、日本語・英語・韓国語・繁体字中国語の字幕をお選びいただけます。プレーヤーの設定から切り替えてください。</p>',
      en: '<p>Every drama now has captions in Japanese, English, Korean and traditional Chinese. Choose yours in the settings of the player.</p>',
    },
    releasedDaysAgo: 38,
  },
  {
    id: 'maintenance-done',
    title: {
      ja: '定期メンテナンス終了のお知らせ',
      en: 'Maintenance is finished',
    },
    body: {
      ja: '<p>午前2時から4時まで行った定期メンテナンスは、予定どおり終了しました。ご協力ありがとうございました。</p>',
      en: '<p>The maintenance from 2 to 4 a.m. ended on time. Thank you for your patience.</p>',
    },
    releasedDaysAgo: 52,
  },
  {
    id: 'welcome',
    title: { ja: 'DORVへようこそ', en: 'Welcome to DORV' },
    body: {
      ja: '<p>一話一、二分。通勤の合間に、眠る前に、続きが気になるドラマをどうぞ。</p><p>はじめの72時間は、対象作品の全話が無料です。</p>',
      en: '<p>A minute or two an episode: on the way to work, before you sleep, and then one more.</p><p>For your first 72 hours every episode of selected dramas is free.</p>',
    },
    releasedDaysAgo: 120,
  },
]
