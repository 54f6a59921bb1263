/*
 * Builds each fantasy poster from two parts under one id: its lettering in Japanese and English,
 * and a draw function that stacks the picture. draw returns HTML strings made with parts.ts,
 * background first and grain last. All pieces are absolutely positioned and have no z-index, so
 * the order of the array alone decides what covers what. say is given the Japanese layers first
 * and the English ones second, and its result is spread in just below the grain. Effects are only
 * empty canvases with a name and options here; the script in page.ts paints them in the browser.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, sticker, title, words } from './parts'

/**
 * The inner single quotes are part of the CSS value. The name ends up inside style attributes
 * written with double quotes, so a double quote here would end the attribute and lose the rest of
 * the style.
 */
const round = "'Mochiy Pop One'"
/**
 * Captions put this straight after the size in the font shorthand, where CSS wants the family
 * last. The shorthand also resets the weight to normal, so a caption that needs another weight has
 * to state it there.
 */
const pop = "'Luckiest Guy'"
/**
 * title() finds the word "gradient" in this string and then clips it, as a background, to
 * transparent letters. It runs over the whole block of rows, not over each row: with two equal
 * rows the 50% stop falls between them, so the first row is pale and the last ends in dark orange.
 */
const gold = 'linear-gradient(#fff6c9,#ffc53a 50%,#e07c12)'

/**
 * Stroke widths count outwards from the edge of the letter. title() doubles them, because a text
 * stroke is centred on the edge, and paints the widest first: [5, brown], [11, white] becomes a
 * 22px white stroke under a 10px brown one, which leaves 5px of brown and then 6px of white
 * showing. The shadow goes on the widest outline only. A weight left out means 400. The logo
 * entries replace just the lines and keep the other lettering.
 */
export const fantasy: Record<string, Design> = {
  'dragon-accountant-1': {
    letters: {
      ja: {
        lines: ['竜の会計士に', '転生しました'],
        font: round,
        fill: gold,
        strokes: [
          [5, '#5a1503'],
          [11, '#fff'],
        ],
        shadow: '0 6px 6px #0008',
      },
      en: {
        lines: ['Reborn as the', 'Dragon’s', 'Accountant'],
        font: pop,
        fill: gold,
        strokes: [
          [5, '#5a1503'],
          [11, '#fff'],
        ],
        shadow: '0 6px 6px #0008',
        logo: { lines: ['Reborn as the', 'Dragon’s Accountant'] },
      },
    },
    // The dark vignette comes before the figure, so it dims the scales and the eye but not the
    // accountant. Canvases are seeded by their place on the page, here 1 for scales, 2 for eye and
    // 3 for embers, so adding or moving an effect also changes the random seed of those after it.
    // The Japanese title is 2 × 78px × 1.16, about 181px tall, and starts at about 597px, just
    // below the 578px where the last wash begins.
    draw: (letters, say) => [
      fill('#120504'),
      effect('scales', { size: 44, colours: ['#180705', '#6b200f'] }),
      effect('eye', { x: 0.5, y: 0.17, radius: 205 }),
      fill('radial-gradient(circle at 50% 30%,transparent 34%,rgba(12,3,2,.75) 78%)'),
      art('accountant', 'transform:translateY(92px)'),
      effect('embers', { count: 90, colours: ['#ffe08a', '#ffb320'] }),
      fill('linear-gradient(transparent 68%,#3a1204 98%)'),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:72px;text-align:center;font-size:78px;line-height:1.16;transform:rotate(-3deg)',
          ),
          words(
            '数えろ。さもなくば、食う。',
            `left:0;right:0;bottom:30px;text-align:center;font:22px ${round};color:#ffe9b0;letter-spacing:.08em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['<small>Reborn as the</small>', 'Dragon’s', 'Accountant'] },
            'left:0;right:0;bottom:66px;text-align:center;font-size:92px;line-height:.98;transform:rotate(-3deg)',
          ),
          words(
            'Count it. Or be eaten.',
            `left:0;right:0;bottom:28px;text-align:center;font:25px ${pop};color:#ffe9b0;letter-spacing:.04em`,
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'dragon-accountant-2': {
    letters: {
      ja: {
        lines: ['竜の会計士に', '転生しました', '税務調査編'],
        font: round,
        fill: gold,
        strokes: [
          [5, '#42060a'],
          [11, '#fff'],
        ],
        shadow: '0 6px 6px #0008',
      },
      en: {
        lines: ['Reborn as the', 'Dragon’s Accountant', 'The Tax Inspection'],
        font: pop,
        fill: gold,
        strokes: [
          [5, '#42060a'],
          [11, '#fff'],
        ],
        shadow: '0 6px 6px #0008',
      },
    },
    // The wings mirror each other about the middle of the 600px poster: x is 300 + 30 and 300 −
    // 30, with flip −1 on the second. The stamp's text is placed within its box, where 74px less
    // two 6px borders leaves the 62px used as line height; the text indent balances the space
    // after the last letter. Each title copies the lettering with its own lines, so new wording
    // must be changed here too. The 104px title is about 116px tall from 72px up, which clears the
    // smaller one at 196px.
    draw: (letters, say) => [
      fill('linear-gradient(#ffdf9a,#f08a3c 42%,#7d1512)'),
      effect('rays', { y: 0.34, colour: '#fff3c4', alpha: 0.4, count: 30 }),
      effect('wing', { x: 330, y: 330, size: 320, turn: -1.1 }),
      effect('wing', { x: 270, y: 330, size: 320, flip: -1, turn: -1.1 }),
      art('dragon_lord', 'transform:scale(1.1) translateY(20px)'),
      effect('embers', { count: 120 }),
      fill('linear-gradient(transparent 56%,#4d0a0a 94%)'),
      ...say(
        [
          box(
            'left:372px;top:36px;width:190px;height:74px;border:6px solid #d4141a;transform:rotate(9deg);background:#fff8',
            words(
              '差押',
              `left:0;right:0;top:2px;text-align:center;font:900 46px 'Noto Serif CJK JP';color:#d4141a;letter-spacing:.2em`,
            ),
          ),
          title(
            { ...letters, lines: ['竜の会計士に転生しました'] },
            'left:0;right:0;bottom:196px;text-align:center;font-size:37px',
          ),
          title(
            { ...letters, lines: ['税務調査編'] },
            'left:0;right:0;bottom:72px;text-align:center;font-size:104px;transform:rotate(-3deg)',
          ),
          words(
            'お迎えではなく、査察です。',
            `left:0;right:0;bottom:30px;text-align:center;font:22px ${round};color:#ffe9b0`,
          ),
        ],
        [
          box(
            'left:372px;top:36px;width:190px;height:74px;border:6px solid #d4141a;transform:rotate(9deg);background:#fff8',
            words(
              'SEIZED',
              "left:0;right:0;top:0;text-align:center;font:58px/62px 'Bebas Neue';color:#d4141a;letter-spacing:.06em;text-indent:.06em",
            ),
          ),
          title(
            { ...letters, lines: ['Reborn as the Dragon’s Accountant'] },
            'left:0;right:0;bottom:262px;text-align:center;font-size:31px;transform:rotate(-3deg)',
          ),
          title(
            { ...letters, lines: ['The Tax', 'Inspection'] },
            'left:0;right:0;bottom:66px;text-align:center;font-size:98px;line-height:.94;transform:rotate(-3deg)',
          ),
          words(
            'Not an angel. An auditor.',
            `left:0;right:0;bottom:28px;text-align:center;font:25px ${pop};color:#ffe9b0;letter-spacing:.04em`,
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'dragon-accountant-3': {
    letters: {
      ja: {
        lines: ['竜の会計士に', '転生しました', '株式公開編'],
        font: round,
        fill: gold,
        strokes: [
          [5, '#3b1c02'],
          [11, '#fff'],
        ],
        shadow: '0 6px 6px #0006',
      },
      en: {
        lines: ['Reborn as the', 'Dragon’s Accountant', 'Going Public'],
        font: pop,
        fill: gold,
        strokes: [
          [5, '#3b1c02'],
          [11, '#fff'],
        ],
        shadow: '0 6px 6px #0006',
      },
    },
    // The chart's viewBox matches the 600 × 850 poster, so its units are pixels. Its line ends at
    // 560,250, inside the arrowhead, so no gap shows between them. It lies over the figure but
    // under the brown wash, which starts at 54% or 459px: the low start of the line sinks into the
    // wash while the arrow stays bright. In English, two rows of 118px × .88 from 62px up reach
    // about 270px, just under the line at 280px.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 34%,#fffbe0,#ffd35c 46%,#b86a0c)'),
      effect('bokeh', { colours: ['#fff', '#fff0a8'], count: 70, size: [3, 30], alpha: 0.7 }),
      art('golden_accountant', 'transform:scale(1.1) translateY(12px)'),
      `<svg viewBox="0 0 600 850" class="layer"><path d="M0 690 L70 640 L120 670 L210 560 L270 600 L360 450 L410 500 L560 250" fill="none" stroke="#d4141a" stroke-width="13" stroke-linejoin="round" opacity=".9"/><path d="M594 190 L584 290 L520 236Z" fill="#d4141a"/></svg>`,
      fill('linear-gradient(transparent 54%,#5e2c02 96%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['竜の会計士に転生しました'] },
            'left:0;right:0;bottom:196px;text-align:center;font-size:37px',
          ),
          title(
            { ...letters, lines: ['株式公開編'] },
            'left:0;right:0;bottom:72px;text-align:center;font-size:104px;transform:rotate(-3deg)',
          ),
          words(
            '初値、騎士団ひとつ分。',
            `left:0;right:0;bottom:30px;text-align:center;font:22px ${round};color:#fff3c4`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['Reborn as the Dragon’s Accountant'] },
            'left:0;right:0;bottom:280px;text-align:center;font-size:31px;transform:rotate(-3deg)',
          ),
          title(
            { ...letters, lines: ['Going', 'Public'] },
            'left:0;right:0;bottom:62px;text-align:center;font-size:118px;line-height:.88;transform:rotate(-3deg)',
          ),
          words(
            'Opening price: one order of knights.',
            `left:0;right:0;bottom:28px;text-align:center;font:23px ${pop};color:#fff3c4;letter-spacing:.03em`,
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'hot-spring-saint-1': {
    letters: {
      ja: {
        lines: ['解雇聖女、', '辺境で温泉を掘る'],
        font: "'Kiwi Maru'",
        weight: 500,
        fill: 'linear-gradient(#fff,#c9f6ff)',
        strokes: [
          [5, '#12707e'],
          [10, '#fff'],
        ],
        shadow: '0 5px 6px #0356',
      },
      en: {
        lines: ['The Fired Saint', 'Digs a Hot Spring'],
        font: "'Chewy'",
        fill: 'linear-gradient(#fff,#c9f6ff)',
        strokes: [
          [5, '#12707e'],
          [10, '#fff'],
        ],
        shadow: '0 5px 6px #0356',
        spacing: '.01em',
      },
    },
    // An inline filter replaces the page's own filter for images, which is why sticker() begins
    // with the same colour settings. Its four drop shadows build on one another, right, left, down
    // and up, so the corners fill in too. The transform scales the finished picture, so the 4px
    // edge shows as about 4.2px. One bank of clouds lies behind the saint and one in front, and
    // the snow falls over both but under the lettering. The landscape paths run past 0 and 600 so
    // that no side edge shows.
    draw: (letters, say) => [
      fill('linear-gradient(#8fd8ee,#dff7f8 52%,#7ccdd0)'),
      `<svg viewBox="0 0 600 850" class="layer"><path d="M-20 470 L110 250 L190 350 L330 130 L450 330 L520 260 L640 470Z" fill="#7fb4cc"/><path d="M330 130 L382 218 L352 208 L330 236 L304 206 L276 216Z M110 250 L148 298 L122 292 L104 312 L84 294Z" fill="#fff"/><path d="M-20 520 Q150 410 320 480 T640 450 V620 H-20Z" fill="#eefafd"/></svg>`,
      effect('clouds', { alpha: 0.5, top: 0.3, bottom: 0.75 }),
      art('saint', `transform:scale(1.06) translateY(28px);filter:${sticker(4)}`),
      effect('clouds', { alpha: 0.32, top: 0.68, bottom: 1.05, size: [80, 200] }),
      effect('snow', { count: 100, size: [1, 4], near: 4 }),
      ...say(
        [
          title(
            { ...letters, lines: ['解雇聖女、'] },
            'left:26px;bottom:150px;font-size:92px;transform:rotate(-4deg)',
          ),
          title(
            { ...letters, lines: ['辺境で温泉を掘る'] },
            'left:0;right:0;bottom:66px;text-align:center;font-size:66px;transform:rotate(-4deg)',
          ),
          words(
            '祈りが地味、とのことです。',
            "left:0;right:0;bottom:24px;text-align:center;font:500 20px 'Kiwi Maru';color:#0d5561",
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Fired Saint'] },
            'left:0;right:0;bottom:150px;text-align:center;font-size:94px;transform:rotate(-4deg)',
          ),
          title(
            { ...letters, lines: ['Digs a Hot Spring'] },
            'left:0;right:0;bottom:66px;text-align:center;font-size:80px;transform:rotate(-4deg)',
          ),
          words(
            'Reason given: dull prayers.',
            "left:0;right:0;bottom:22px;text-align:center;font:25px 'Chewy';color:#0d5561;letter-spacing:.03em",
          ),
        ],
      ),
      grain(0.06),
    ],
  },
  'moon-inn-1': {
    letters: {
      ja: {
        lines: ['月裏旅館の', 'お客さま'],
        font: "'Zen Old Mincho'",
        weight: 900,
        fill: '#fff3d8',
        shadow: '0 0 14px #e8752a',
      },
      en: {
        lines: ['Guests <small>of the</small>', 'Far-Side Inn'],
        font: "'Federo'",
        fill: '#fff3d8',
        shadow: '0 0 14px #e8752a',
      },
    },
    // The moon is a plain box rounded to a circle, and it must stay before the figure so that the
    // inn can cover it. The lettering has no strokes, so title() puts the shadow on the fill
    // itself, as an orange glow. The letter spacing in the Japanese title wins over the default,
    // since the passed CSS comes later in the same style. The fade starts at 64%, or 544px, above
    // both titles, which begin at about 590px and 572px.
    draw: (letters, say) => [
      fill('linear-gradient(#070a24,#1c2258 56%,#0a0d2c)'),
      effect('stars', { count: 620 }),
      box(
        'left:386px;top:60px;width:130px;height:130px;border-radius:50%;background:radial-gradient(circle at 34% 34%,#cfeaff,#4d8fd0 52%,#123062);box-shadow:0 0 50px #6ab0ff88',
      ),
      art('moon_inn', 'transform:translateY(-26px)'),
      effect('bokeh', {
        colours: ['#ff9a3d', '#ffcf7a'],
        count: 20,
        size: [4, 16],
        top: 0.3,
        bottom: 0.8,
        alpha: 0.5,
      }),
      fade('#080b26', 64, 94),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:82px;text-align:center;font-size:78px;line-height:1.14;letter-spacing:.06em',
          ),
          words(
            'お代は、一言いただきます。',
            "left:0;right:0;bottom:42px;text-align:center;font:900 20px 'Zen Old Mincho';color:#f7b27a;letter-spacing:.24em",
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:82px;text-align:center;font-size:98px;line-height:1',
          ),
          words(
            'Pay with the words you never said.',
            "left:0;right:0;bottom:42px;text-align:center;font:25px 'Federo';color:#f7b27a;letter-spacing:.04em",
          ),
        ],
      ),
      grain(0.14),
    ],
  },
  'five-minute-witch-1': {
    letters: {
      ja: {
        lines: ['魔女は五分だけ', '巻き戻す'],
        font: "'Kaisei Opti'",
        weight: 700,
        fill: 'linear-gradient(#fff,#e7c8ff)',
        strokes: [[4, '#2b0d4e']],
        shadow: '0 0 14px #b06bff',
      },
      en: {
        lines: ['The Witch', 'Who Rewinds', 'Five Minutes'],
        font: "'Elsie Swash Caps'",
        weight: 900,
        fill: 'linear-gradient(#fff,#e7c8ff)',
        strokes: [[4, '#2b0d4e']],
        shadow: '0 0 14px #b06bff',
        logo: { lines: ['The Witch Who', 'Rewinds Five Minutes'] },
      },
    },
    // The figure's brightness and saturation here take the place of the page's usual image filter;
    // they do not add to it. With one stroke of 4px, drawn as 8px, the violet glow sits on the
    // outline copy and not on the fill. The captions repeat the weights 700 and 900 in their font
    // shorthand, because they take nothing from the lettering.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 38%,#b68cf0,#4b2488 46%,#160736)'),
      effect('clock', { y: 0.36, radius: 290, colour: '#ffe8b8', alpha: 0.75 }),
      effect('bokeh', {
        colours: ['#ffd9ff', '#c9a4ff', '#ffe9b0'],
        count: 40,
        size: [2, 18],
        alpha: 0.6,
      }),
      art(
        'watchmaker',
        'transform:scale(1.1) translateY(24px);filter:brightness(1.1) saturate(1.2)',
      ),
      fade('#14062f', 54, 86),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:86px;text-align:center;font-size:76px;line-height:1.16',
          ),
          words(
            '彼を救うには、六分必要だった。',
            "left:0;right:0;bottom:42px;text-align:center;font:700 21px 'Kaisei Opti';color:#e8d4ff;letter-spacing:.12em",
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:84px;line-height:.98',
          ),
          words(
            'Saving him takes six.',
            "left:0;right:0;bottom:40px;text-align:center;font:900 25px 'Elsie Swash Caps';color:#e8d4ff;letter-spacing:.04em",
          ),
        ],
      ),
      grain(0.12),
    ],
  },
}
