/*
 * Holds the poster designs of seven seasons, as lettering data plus a `draw` function that returns
 * the layers from back to front. `draw` gets the chosen letters and `say`, to which it gives the
 * Japanese layers and then the English ones, each with its own layout. Whatever is listed before a
 * figure lies behind it and whatever follows falls in front, so the order of effects decides the
 * depth. Five designs darken the foot with a fade before the words; the two on pale grounds use
 * dark letters instead.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, title, upright, words } from './parts'

/**
 * The quotes are part of the value, as it goes straight into CSS `font` declarations as well as
 * into `letters`.
 */
const mincho = "'Shippori Mincho'"
const old = "'Zen Old Mincho'"

/**
 * Some letters carry a `logo` with fields that differ from the rest of the entry. The dark brown
 * or green titles, made for a pale poster, get a light fill and a shadow there, and titles of
 * three lines get two. The `draw` functions below never read it themselves, so a change to a
 * title's wording must be carried into `logo` by hand.
 */
export const romance: Record<string, Design> = {
  'rainy-husband-1': {
    letters: {
      ja: {
        lines: ['雨の日だけの夫'],
        font: mincho,
        weight: 800,
        fill: '#fff',
        shadow: '0 2px 14px rgba(10,30,60,.8)',
      },
      en: {
        lines: ['My Husband', '<small>on</small> Rainy Days'],
        font: "'Gloock'",
        fill: '#fff',
        shadow: '0 2px 14px rgba(10,30,60,.8)',
        spacing: '-.02em',
      },
    },
    // The lights are behind the couple; rain and then drops are in front of them, as if seen
    // through a wet pane. The fade follows the weather, so streaks don't run through the words at
    // the foot. The Japanese title is a single line in `letters` and is broken in two here, while
    // the English one goes in as it is. `upright` is put directly before `top`, so its text has to
    // end with a semicolon.
    draw: (letters, say) => [
      fill('linear-gradient(170deg,#33506b 0%,#86a4b8 42%,#2a4058 100%)'),
      effect('bokeh', {
        colours: ['#ffe2b0', '#9fd0ff', '#fff'],
        count: 34,
        top: 0.1,
        bottom: 0.62,
        alpha: 0.42,
      }),
      art('rainy_couple'),
      effect('rain', { count: 380, alpha: 0.5 }),
      effect('drops', { count: 130 }, 'opacity:.55'),
      fade('#0d1d30', 56, 92),
      ...say(
        [
          title(
            { ...letters, lines: ['雨の日だけ', 'の夫'] },
            'left:40px;bottom:92px;font-size:96px;line-height:1.05',
          ),
          words(
            '晴れたら他人、雨なら夫婦。',
            `${upright}top:60px;right:30px;font:500 22px ${mincho};color:#fff;letter-spacing:.18em;text-shadow:0 0 8px #123`,
          ),
          words(
            'My Husband on Rainy Days',
            "left:44px;bottom:54px;font:italic 500 25px 'Cormorant Garamond';color:#cfe4f5;letter-spacing:.06em",
          ),
        ],
        [
          title(letters, 'left:38px;bottom:96px;font-size:92px;line-height:1.02'),
          words(
            'Strangers in the sun. Married in the rain.',
            "left:42px;bottom:52px;font:italic 500 29px 'Cormorant Garamond';color:#cfe4f5;letter-spacing:.02em",
          ),
        ],
      ),
      grain(),
    ],
  },
  'rainy-husband-2': {
    letters: {
      ja: {
        lines: ['雨の日だけの夫', '雪の章'],
        font: mincho,
        weight: 800,
        fill: '#fff',
        shadow: '0 1px 10px rgba(60,90,120,.9)',
      },
      en: {
        lines: ['My Husband on', 'Rainy Days', '<small>The Snow Chapter</small>'],
        font: "'Gloock'",
        fill: '#fff',
        shadow: '0 1px 10px rgba(60,90,120,.9)',
        spacing: '-.02em',
      },
    },
    // The chapter name is the large title here and the series name shrinks to a line of `words`,
    // although `letters` lists both together. That small line names its font, colour and shadow
    // itself and won't follow a change in `letters`. In English the title takes 118 × .86 × 2,
    // about 203px, upwards from 96px, and the series name sits below it at 44px; in Japanese the
    // series name sits above, at 240px.
    draw: (letters, say) => [
      fill('linear-gradient(#b9cbd9,#eef3f7 60%,#c5d3de)'),
      effect('clouds', { alpha: 0.5 }),
      art('snow_wife', 'transform:scale(1.12) translateY(30px)'),
      effect('snow', { count: 330, near: 14 }),
      fade('rgba(70,96,122,.92)', 58, 96),
      ...say(
        [
          title(
            { ...letters, lines: ['雪の章'] },
            'left:0;right:0;bottom:96px;text-align:center;font-size:128px;letter-spacing:.08em',
          ),
          words(
            '雨の日だけの夫',
            `left:0;right:0;bottom:240px;text-align:center;font:800 32px ${mincho};color:#fff;letter-spacing:.3em;text-shadow:0 0 8px #567`,
          ),
          words(
            'The Snow Chapter',
            "left:0;right:0;bottom:58px;text-align:center;font:italic 500 26px 'Cormorant Garamond';color:#fff;letter-spacing:.1em",
          ),
        ],
        [
          title(
            { ...letters, lines: ['<small>The</small> Snow', 'Chapter'] },
            'left:0;right:0;bottom:96px;text-align:center;font-size:118px;line-height:.86',
          ),
          words(
            'My Husband on Rainy Days',
            "left:0;right:0;bottom:44px;text-align:center;font:33px 'Gloock';color:#fff;letter-spacing:.03em;text-shadow:0 0 8px #567",
          ),
        ],
      ),
      grain(0.1),
    ],
  },
  'march-wife-1': {
    letters: {
      ja: {
        lines: ['契約妻は', '三月で消える'],
        font: old,
        weight: 900,
        fill: 'linear-gradient(#fff8e0,#e0b765 55%,#9c6a24)',
        shadow: '0 2px 8px rgba(30,10,0,.8)',
      },
      en: {
        lines: ['The Contract', 'Wife Vanishes', '<small>in</small> March'],
        font: "'Yeseva One'",
        fill: 'linear-gradient(#fff8e0,#e0b765 55%,#9c6a24)',
        shadow: '0 2px 8px rgba(30,10,0,.8)',
        logo: { lines: ['The Contract Wife', 'Vanishes <small>in</small> March'] },
      },
    },
    // The words at the foot are stacked by hand, each measured from the bottom edge. In English
    // the title starts at 84px and takes 80 × .98 × 3, about 235px, so it ends near 319px, just
    // under the clause at 334px. A larger title or a fourth line would run into the clause unless
    // that moves up too. The thin rule at 68px separates the title from the small capitals. Lights
    // glow behind the couple; petals fall before them.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 30%,#efd9b8,#9a6a45 60%,#2b160e)'),
      effect('bokeh', {
        colours: ['#ffe6b0', '#fff2d8', '#ffc56e'],
        count: 46,
        size: [10, 60],
        alpha: 0.4,
        bottom: 0.7,
      }),
      art('contract_couple', 'transform:scale(1.08) translateY(18px)'),
      effect('petals', { count: 26, colours: ['#fff', '#ffe9e4'], size: [5, 12] }),
      fade('#1d0c08', 50, 86),
      ...say(
        [
          title(letters, 'left:0;right:0;bottom:88px;text-align:center;font-size:84px'),
          words(
            '第四条 恋をしないこと。',
            `left:0;right:0;bottom:288px;text-align:center;font:800 23px ${mincho};color:#ffe9c4;letter-spacing:.22em`,
          ),
          box('left:60px;right:60px;bottom:66px;height:1px;background:#d9b26a'),
          words(
            'THE CONTRACT WIFE VANISHES IN MARCH',
            'left:0;right:0;bottom:36px;text-align:center;font:700 14px Cinzel;color:#e8cf9f;letter-spacing:.14em',
          ),
        ],
        [
          words(
            'Clause Four: do not fall in love.',
            "left:0;right:0;bottom:334px;text-align:center;font:italic 500 29px 'Cormorant Garamond';color:#ffe9c4;letter-spacing:.03em",
          ),
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:80px;line-height:.98',
          ),
          box('left:60px;right:60px;bottom:68px;height:1px;background:#d9b26a'),
          words(
            'ONE YEAR · SEPARATE ROOMS · NO TEARS',
            'left:0;right:0;bottom:36px;text-align:center;font:700 15px Cinzel;color:#e8cf9f;letter-spacing:.16em',
          ),
        ],
      ),
      grain(),
    ],
  },
  'last-train-1': {
    letters: {
      ja: {
        lines: ['終電、あなたを', '忘れる前に'],
        font: "'Zen Kurenaido'",
        fill: '#fff',
        shadow: '0 0 12px #ffb45e',
      },
      en: {
        lines: ['Before the', 'Last Train', 'Forgets You'],
        font: "'Covered By Your Grace'",
        fill: '#fff',
        shadow: '0 0 12px #ffb45e',
        logo: { lines: ['Before the Last Train', 'Forgets You'] },
      },
    },
    // The man is a ghost in the glass: `screen` can only lighten what lies beneath, so the dark
    // parts of his picture nearly vanish and the city shows through. He must come after the
    // skyline and the lights, or there is nothing for him to blend with, and before the window
    // scene that covers him. The 26px bar at the left stands for the frame, and the text begins at
    // 52px or more to stay clear of it.
    draw: (letters, say) => [
      fill('linear-gradient(#070b1c,#12204a 60%,#0a0f22)'),
      effect(
        'skyline',
        { base: 0.66, tall: 0.34, colour: '#0a1230', lit: 0.34 },
        'filter:blur(5px)',
      ),
      effect('bokeh', {
        colours: ['#ffbf6b', '#ff7d5c', '#7fb2ff'],
        count: 44,
        top: 0.35,
        bottom: 0.72,
        size: [6, 30],
        alpha: 0.6,
      }),
      art(
        'train_man',
        'opacity:.42;mix-blend-mode:screen;transform:translate(-70px,14px) scale(1.05);filter:blur(1.5px) brightness(1.5)',
      ),
      art('train_window', 'transform:translate(78px,30px) scale(1.1)'),
      box('left:0;top:0;bottom:0;width:26px;background:linear-gradient(90deg,#05070f,#1a2340)'),
      fade('#060917', 58, 92),
      ...say(
        [
          title(letters, 'left:54px;bottom:104px;font-size:76px;line-height:1.2'),
          words(
            '23:58 発 ― 行き先、二十年後。',
            `left:58px;bottom:62px;font:800 20px ${mincho};color:#ffce94;letter-spacing:.12em`,
          ),
        ],
        [
          title(letters, 'left:52px;bottom:104px;font-size:104px;line-height:.84'),
          words(
            'Departs 23:58. Arrives in twenty years.',
            "left:56px;bottom:44px;font:italic 500 27px 'Cormorant Garamond';color:#ffce94;letter-spacing:.02em",
          ),
        ],
      ),
      grain(0.2),
    ],
  },
  'tailor-groom-1': {
    letters: {
      ja: {
        lines: ['仕立て屋と、', '嘘つきな花婿'],
        font: "'Kaisei Opti'",
        weight: 700,
        fill: '#4a2c1c',
        logo: { fill: '#ffe9c9', shadow: '0 0 10px #4a2c1c' },
      },
      en: {
        lines: ['The Tailor', '<small>and the</small> Lying Groom'],
        font: "'Berkshire Swash'",
        fill: '#4a2c1c',
        logo: { fill: '#ffe9c9', shadow: '0 0 10px #4a2c1c' },
      },
    },
    // The picture is a window in the paper: the box cuts the 907px tall art to 560px, showing it
    // from 16px to 576px down, and the lights inside are cut with it. The tape measure starts at
    // 44 + 560 = 604px, exactly where the picture ends, so the two must move together. Its first
    // gradient draws a 2px tick every 10px, the second a 3px mark every 50px, and the yellow has
    // to come last because CSS allows a colour only in the final background layer.
    draw: (letters, say) => [
      fill('linear-gradient(#f1e4cf,#e2cba8)'),
      effect('paper', { fibres: 700 }),
      box(
        'left:44px;right:44px;top:44px;height:560px;overflow:hidden;background:linear-gradient(160deg,#cfa678,#7d5334)',
        art('tailor_pair', 'left:-60px;top:-16px;width:640px;height:907px') +
          effect('bokeh', { colours: ['#ffe7b8'], count: 16, alpha: 0.25 }),
      ),
      box(
        'left:44px;right:44px;top:604px;height:20px;background:repeating-linear-gradient(90deg,#b8432f 0 2px,transparent 2px 10px),repeating-linear-gradient(90deg,#b8432f 0 3px,transparent 3px 50px),#f6d669',
      ),
      ...say(
        [
          title(letters, 'left:46px;top:650px;font-size:68px;line-height:1.14'),
          words(
            '採寸、十二回。',
            `${upright}right:48px;top:650px;font:800 22px ${mincho};color:#a4452f;letter-spacing:.16em`,
          ),
        ],
        [
          title(letters, 'left:44px;top:636px;font-size:64px;line-height:1.04'),
          words(
            'Twelve fittings. No wedding date.',
            "left:46px;bottom:26px;font:italic 500 28px 'Cormorant Garamond';color:#a4452f;letter-spacing:.02em",
          ),
        ],
      ),
      grain(0.12),
    ],
  },
  'funeral-florist-1': {
    letters: {
      ja: {
        lines: ['弔いの花しか', '売らない男'],
        font: mincho,
        weight: 800,
        fill: '#23302b',
        logo: { fill: '#fff', shadow: '0 0 10px #23302b' },
      },
      en: {
        lines: ['He Only Sells', 'Flowers', '<small>for the</small> Dead'],
        font: "'IM Fell Double Pica'",
        fill: '#23302b',
        logo: {
          lines: ['He Only Sells', 'Flowers for the Dead'],
          fill: '#fff',
          shadow: '0 0 10px #23302b',
        },
      },
    },
    // No fade is laid over both languages, because they keep different areas clear. Japanese sets
    // its title as one line, joined from the two in `letters`, with a pale stroke added so that it
    // stands out from the flowers. English opens its list with a `fill` that turns pale towards
    // the foot and the right edge; it must stay first there, over the woman but under the title.
    // The English lines also drop the `<small>`, so 'for the Dead' is as large as the rest.
    draw: (letters, say) => [
      fill('linear-gradient(#dfe6e0,#f7f6f1 45%,#d5ddd6)'),
      art('flower_woman', 'transform:translate(-42px,56px) scale(1.06)'),
      ...say(
        [
          title(
            { ...letters, lines: ['弔いの花しか売らない男'], strokes: [[4, '#f4f5f0']] },
            `${upright}right:20px;top:30px;font-size:58px;letter-spacing:.06em`,
          ),
          words(
            'お似合いの花が、ありません。',
            `${upright}left:38px;top:46px;font:800 19px ${mincho};color:#4d5d55;letter-spacing:.26em`,
          ),
          words(
            'He Only Sells Flowers for the Dead',
            "left:0;right:0;bottom:26px;text-align:center;font:italic 500 24px 'Cormorant Garamond';color:#23302b;text-shadow:0 0 10px #fff,0 0 10px #fff",
          ),
        ],
        [
          fill(
            'linear-gradient(transparent 56%,#f1f3ee 80%),linear-gradient(90deg,transparent 78%,#eceeea 95%)',
          ),
          title(
            { ...letters, lines: ['He Only Sells', 'Flowers', 'for the Dead'] },
            'left:0;right:0;bottom:72px;text-align:center;font-size:84px;line-height:.9',
          ),
          words(
            '“Nothing here would suit you.”',
            "left:0;right:0;bottom:30px;text-align:center;font:italic 500 29px 'Cormorant Garamond';color:#4d5d55",
          ),
        ],
      ),
      grain(0.1),
    ],
  },
}
