/*
 * Builds the pop-up pictures while the module loads: each `appeal` call writes one picture per
 * language into the shared `premium` record. A picture stacks its layers from back to front: the
 * tilted poster wall, the figure or fan from `front`, a dark shade, then headline, text and
 * button. The helpers are constants, so they must stand above the `appeal` calls that use them, or
 * loading throws.
 */
import { lettered } from '../../service/catalogue/catalogue'
import type { Language } from '../../service/catalogue/types'
import { art, box, effect, fill, lively, words } from './parts'
import type { Picture } from './pictures'

/** The pop-ups that lead to the premium plans, on a transparent ground, by the path of their file. */
export const premium: Record<string, Picture> = {}

/**
 * The endings can't be derived from the language keys: `ko` gives `_kr` and `zh-Hant` gives `_tw`.
 * `Record<Language, …>` makes the compiler demand an entry for a newly added language.
 */
const languages: Record<Language, { ending: string; font: string; button: string }> = {
  ja: { ending: '', font: 'Noto Sans CJK JP', button: 'プランを見る' },
  en: { ending: '_en', font: 'Noto Sans CJK JP', button: 'View plans' },
  ko: { ending: '_kr', font: 'Noto Sans CJK KR', button: '플랜 보기' },
  'zh-Hant': { ending: '_tw', font: 'Noto Sans CJK TC', button: '查看方案' },
}

/** Two lines of the headline, then two of the text below. */
type Texts = Record<Language, [string, string, string, string]>

/**
 * Order decides the place on the wall: four to a row, so twelve names fill three rows.
 */
const wall = [
  'fox-magistrate-1', 'memory-pawnshop-1', 'false-heiress-1', 'rainy-husband-1', 'three-chords-1', 'seven-keys-1',
  'five-minute-witch-1', 'dragon-accountant-2', 'moon-inn-1', 'divorce-day-1', 'eight-minutes-1', 'poison-taster-1',
] // prettier-ignore

function poster(season: string, language: Language, css: string): string {
  const path = lettered(`posters/${season}.webp`, language)
  // `css` comes last, so a caller can override the radius or the filter. The path climbs from this
  // module's own folder and breaks if the module moves.
  return `<img src="file://${import.meta.dirname}/../../service/media/${path}" style="border-radius:14px;filter:none;${css}">`
}

/**
 * Index 5 is column 1, row 1: left 200 - 70 = 130px, top 280 - 60 + 90 = 310px. With four columns,
 * odd indexes are the odd columns, so whole columns hang 90px lower.
 */
const posters = (language: Language) =>
  wall
    .map((season, index) =>
      poster(
        season,
        language,
        `width:186px;height:264px;left:${(index % 4) * 200 - 70}px;top:${Math.floor(index / 4) * 280 - 60 + (index % 2) * 90}px`,
      ),
    )
    .join('')

/** In letters of the East; ours are about half as wide. */
const widthOf = (text: string) =>
  [...text].reduce((width, letter) => width + (letter > '⺀' ? 1 : 0.56), 0)

/** `glow` is the colour behind whoever stands in front of the posters. */
function appeal(path: string, glow: string, front: (language: Language) => string, texts: Texts) {
  for (const [language, lines] of Object.entries(texts) as [Language, Texts[Language]][]) {
    const { ending, font, button } = languages[language]
    // `css` follows the `font` shorthand, so `font-weight:500` can replace the 900; placed before
    // it, the shorthand would reset the weight.
    const line = (text: string, top: number, size: number, css: string) =>
      words(
        text,
        `left:0;right:0;top:${top}px;text-align:center;font:900 ${size}px/1.2 '${font}';${css}`,
      )
    // Both headline lines share the size that fits the wider one into 560px, capped at 66. 'What
    // happens next' has 17 letters, 17 × 0.56 = 9.52, giving about 58.8px; 'この続き、' counts 5,
    // giving 112, so 66.
    const size = Math.min(66, 560 / Math.max(widthOf(lines[0]), widthOf(lines[1])))
    // The backdrop starts 80px down but `front` fills the whole frame, so a figure can rise above
    // the card's edge. A repeated path would overwrite the earlier picture.
    premium[`images/popup_${path}/${path}${ending}`] = {
      width: 640,
      height: 900,
      layers: [
        box(
          'left:0;right:0;top:80px;bottom:0;border-radius:44px;overflow:hidden;background:#1b1d2a',
          `<div class="layer" style="transform:rotate(-8deg) scale(1.1);opacity:.5;filter:blur(2.5px)">${posters(language)}</div>` +
            fill(`radial-gradient(circle at 50% 36%,${glow} 12%,#1b1d2a00 74%)`),
        ),
        box('inset:0;border-radius:0 0 44px 44px;overflow:hidden', front(language)),
        box(
          'left:0;right:0;top:420px;bottom:0;border-radius:0 0 44px 44px;background:linear-gradient(#1b1d2a00,#1b1d2af2 32%,#1b1d2a)',
        ),
        line(lines[0], 548, size, 'color:#fff'),
        line(
          lines[1],
          628,
          size,
          'background:linear-gradient(90deg,#ff8f7a,#ffc13b);-webkit-background-clip:text;color:transparent',
        ),
        line(lines[2], 722, 25, 'color:#dfe1ea;font-weight:500'),
        line(lines[3], 756, 25, 'color:#dfe1ea;font-weight:500'),
        box(
          'left:60px;right:60px;top:804px;height:68px;border-radius:34px;background:linear-gradient(90deg,#ff7575,#ffa800)',
        ),
        line(button, 819, 31, 'color:#1b1d2a;font-weight:700'),
      ],
    }
  }
}

/**
 * Returns a function to match `front`, and ignores the language because the same art serves them
 * all.
 */
const figure = (name: string, css: string) => () =>
  art(name, `width:640px;height:907px;left:0;${css};filter:${lively}`)

appeal('paid_only_episode', '#ff8a3ccc', figure('heiress', 'top:-16px'), {
  ja: ['この続き、', '見放題。', 'DORVプレミアムなら、', 'コインなしで全話見られます。'],
  en: [
    'What happens next',
    'is all yours',
    'With DORV Premium every episode',
    'is open, without coins.',
  ],
  ko: [
    '다음 이야기,',
    '무제한으로',
    'DORV 프리미엄이라면',
    '코인 없이 모든 에피소드를 볼 수 있어요.',
  ],
  'zh-Hant': ['接下來的劇情，', '無限暢看', '加入 DORV Premium，', '不用金幣也能看全集。'],
})

/**
 * The middle poster comes last so that it lies over the other two. The centres are at 189, 320 and
 * 451px, even about the middle of the 640px frame.
 */
const fan = (language: Language) =>
  [
    poster(
      'moon-inn-1',
      language,
      'width:250px;height:354px;left:64px;top:150px;transform:rotate(-13deg)',
    ),
    poster(
      'three-chords-1',
      language,
      'width:250px;height:354px;left:326px;top:150px;transform:rotate(13deg)',
    ),
    poster(
      'fox-magistrate-1',
      language,
      'width:290px;height:411px;left:175px;top:70px;box-shadow:0 0 30px #000a',
    ),
  ].join('')

appeal(
  'season_completed',
  '#e0367ccc',
  (language) =>
    `${fan(language)}${effect('petals', { count: 40, colours: ['#ffd25e', '#ff7575', '#8fe0ff', '#fff'], size: [5, 12] }, 'height:560px')}`,
  {
    ja: ['全話完走！', '次は、どれにする？', 'DORVプレミアムなら、', '全作品が見放題。'],
    en: ['You finished it!', 'What’s next?', 'With DORV Premium every title', 'is yours to binge.'],
    ko: ['정주행 완료!', '다음은 뭘 볼까요?', 'DORV 프리미엄이라면', '모든 작품이 무제한.'],
    'zh-Hant': ['全集看完了！', '下一部看什麼？', '加入 DORV Premium，', '所有作品無限暢看。'],
  },
)

// The last two lines of each text stay at 25px whatever their length, so long ones must be checked
// by eye: the 44 letters of the third English line come to about 616 of 640px.
appeal('cm_free_exhausted', '#2fa8e8cc', figure('fox_bride', 'top:-22px'), {
  ja: [
    'CM待ち、',
    '卒業しよう。',
    '今日の「CMで無料」はここまで。',
    'プレミアムなら、今すぐ続きへ。',
  ],
  en: [
    'No more waiting',
    'for ads',
    'That was today’s last free episode with ads.',
    'Premium plays on right now.',
  ],
  ko: [
    '광고 기다리기,',
    '이제 그만!',
    '오늘의 광고 무료 시청은 여기까지.',
    '프리미엄이라면 바로 다음 화로.',
  ],
  'zh-Hant': [
    '等廣告的日子，',
    '到此為止',
    '今日的廣告免費觀看已用完。',
    '加入 Premium，馬上看下一集。',
  ],
})
