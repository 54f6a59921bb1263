/*
 * Draws five posters as lists of markup layers, running from the backdrop through the figures and
 * the lettering to a closing grain. An entry pairs its Japanese and English lettering with a draw
 * function, which receives letters and say when it runs. Letters go on to title, often as a
 * changed copy, while say picks one of two lists, Japanese first and English second, whose items
 * are spread into the layers. Nothing is kept between calls, and the shared constants are built
 * once when the module loads.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, title, tones, upright, words } from './parts'

/**
 * The inner single quotes are needed because the name is also pasted into style attributes
 * delimited by double quotes, where a double quote would end the attribute early.
 */
const gothic = "'Noto Sans CJK JP'"
/**
 * Holds the family alone, because it closes font shorthands such as 27px ${dots}. A shorthand that
 * names no weight resets the weight to normal, so a heavier cut has to be asked for inside the
 * shorthand.
 */
const dots = "'DotGothic16'"
const serif = "'Noto Serif CJK JP'"
/**
 * Repeats every 4px: 3px clear, then 1px of black at alpha 0x44, about 27%. Both pawnshop posters
 * place it after their lettering and before the grain, so the lines run across the text as well as
 * the picture.
 */
const scanlines = box(
  'inset:0;background:repeating-linear-gradient(transparent 0 3px,#0004 3px 4px)',
)

/**
 * The record type accepts any string as a key, so a misspelled one still compiles and shows up
 * only when a lookup finds nothing. Both arguments of say are evaluated before it chooses, so the
 * helpers in both language lists run on a draw. Lines can carry markup such as small tags, so a
 * literal angle bracket in them would need escaping.
 */
export const scifi: Record<string, Design> = {
  'memory-pawnshop-1': {
    letters: {
      ja: {
        lines: ['記憶質屋'],
        font: gothic,
        weight: 900,
        fill: '#fff',
        shadow: '0 0 16px #ff2d8a',
      },
      en: {
        lines: ['The Memory', 'Pawnshop'],
        font: "'Bungee'",
        fill: '#fff',
        shadow: '0 0 16px #ff2d8a',
      },
    },
    // The neon sign's inner div is the box less its 4px borders: 86 - 8 = 78 wide and 300 - 8 =
    // 292 high, or 330 - 8 = 322 in English. The Japanese line height of 78px equals that width,
    // which centres the single upright column. The English letters are stacked with breaks
    // instead: 12px of padding plus four rows of 74px makes 308, which fits in 322. The fade sits
    // inside both lists because it has to come after the sign and before the title.
    draw: (letters, say) => [
      fill('linear-gradient(#0a0620,#241050 50%,#06030f)'),
      effect(
        'skyline',
        { base: 0.7, tall: 0.55, colour: '#120a34', lights: '#5ad8ff', lit: 0.2, step: 60 },
        'filter:blur(3px)',
      ),
      effect('bokeh', {
        colours: ['#ff2d8a', '#1fd4ff', '#ffb13b'],
        count: 40,
        size: [5, 28],
        alpha: 0.5,
        bottom: 0.7,
      }),
      art('pawnbroker', 'transform:scale(1.12) translateY(20px)'),
      effect('rain', { count: 200, colour: '#8fe6ff', alpha: 0.35 }),
      ...say(
        [
          box(
            'left:26px;top:36px;width:86px;height:300px;border:4px solid #ff2d8a;border-radius:12px;box-shadow:0 0 22px #ff2d8a,inset 0 0 22px #ff2d8a88',
            `<div style="${upright}height:292px;width:78px;text-align:center;font:900 56px/78px ${gothic};color:#fff;text-shadow:0 0 14px #ff2d8a;letter-spacing:.12em">質 記憶</div>`,
          ),
          fade('#07031a', 58, 88),
          title(
            letters,
            'left:0;right:0;bottom:92px;text-align:center;font-size:136px;letter-spacing:.02em',
          ),
          words(
            '初恋、査定八万円。',
            `left:0;right:0;bottom:46px;text-align:center;font:27px ${dots};color:#5ad8ff;letter-spacing:.16em`,
          ),
        ],
        [
          box(
            'left:26px;top:36px;width:86px;height:330px;border:4px solid #ff2d8a;border-radius:12px;box-shadow:0 0 22px #ff2d8a,inset 0 0 22px #ff2d8a88',
            `<div style="height:322px;width:78px;text-align:center;padding-top:12px;font:64px/74px Bungee;color:#fff;text-shadow:0 0 14px #ff2d8a">P<br>A<br>W<br>N</div>`,
          ),
          fade('#07031a', 58, 88),
          title(
            { ...letters, lines: ['<small>The Memory</small>', 'Pawnshop'] },
            'left:0;right:0;bottom:84px;text-align:center;font-size:98px;line-height:.94',
          ),
          words(
            'First love: 80,000 yen.',
            `left:0;right:0;bottom:42px;text-align:center;font:29px ${dots};color:#5ad8ff;letter-spacing:.06em`,
          ),
        ],
      ),
      scanlines,
      grain(0.2),
    ],
  },
  'memory-pawnshop-2': {
    letters: {
      ja: {
        lines: ['記憶質屋', '偽の思い出'],
        font: gothic,
        weight: 900,
        fill: '#fff',
        shadow: '0 0 14px #00d0c4',
      },
      en: {
        lines: ['The Memory Pawnshop', 'Counterfeit'],
        font: "'Rubik Glitch'",
        fill: '#fff',
        shadow: '0 0 14px #00d0c4',
      },
    },
    // Nine 70px strips each show a slice of one picture. The art's top cancels the strip's own, so
    // slices join vertically and slip only sideways: row 4 sits at 280 with art at -310, which
    // gives -30, and at left -60 + 46 = -14. Shifts must stay within 60 either way, or the 720px
    // picture stops covering the 600px width. The shift list needs one number per row. The tinted
    // bands at 280 and 490 lie on rows 4 and 7, the two largest shifts. The .4em text-indent
    // offsets the trailing letter-spacing, keeping that line centred.
    draw: (letters, say) => [
      fill('linear-gradient(#031a1e,#0c4a50 50%,#020c10)'),
      ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((row) =>
        box(
          `left:0;right:0;top:${row * 70}px;height:70px;overflow:hidden`,
          art(
            'forger',
            `width:720px;height:1020px;left:${-60 + [0, 12, -34, 6, 46, -10, 24, -52, 8][row]!}px;top:${-30 - row * 70}px`,
          ),
        ),
      ),
      box(
        'left:0;right:0;top:280px;height:70px;background:#ff2d8a;mix-blend-mode:multiply;opacity:.55',
      ),
      box(
        'left:0;right:0;top:490px;height:70px;background:#00d0c4;mix-blend-mode:screen;opacity:.4',
      ),
      fade('#02090c', 52, 82),
      ...say(
        [
          words(
            '記憶質屋',
            `left:0;right:0;bottom:222px;text-align:center;font:900 42px ${gothic};color:#fff;letter-spacing:.4em;text-indent:.4em;text-shadow:0 0 12px #ff2d8a`,
          ),
          title(
            { ...letters, lines: ['偽の思い出'] },
            'left:0;right:0;bottom:92px;text-align:center;font-size:106px',
          ),
          words(
            'この思い出は、複製です。',
            `left:0;right:0;bottom:46px;text-align:center;font:26px ${dots};color:#5ff5e6;letter-spacing:.1em`,
          ),
        ],
        [
          words(
            'The Memory Pawnshop',
            'left:0;right:0;bottom:202px;text-align:center;font:38px Bungee;color:#fff;text-shadow:0 0 12px #ff2d8a',
          ),
          title(
            { ...letters, lines: ['Counterfeit'] },
            'left:0;right:0;bottom:88px;text-align:center;font-size:86px',
          ),
          words(
            'This memory is a copy.',
            `left:0;right:0;bottom:42px;text-align:center;font:29px ${dots};color:#5ff5e6;letter-spacing:.06em`,
          ),
        ],
      ),
      scanlines,
      grain(0.22),
    ],
  },
  'last-teacher-1': {
    letters: {
      ja: { lines: ['人間の先生、', '最後の一人'], font: "'Yusei Magic'", fill: '#fdfdf4' },
      en: {
        lines: ['The Last', 'Human Teacher'],
        font: "'Covered By Your Grace'",
        fill: '#fdfdf4',
      },
    },
    // Calls say twice because the text sits at two depths: the chalk phrase and the SVG doodles
    // come before the teacher, so the figure can cover them, while the title and tagline come
    // after the fade. The doodles are outside say and appear in both languages, so their underline
    // near y 190 has to suit both phrases. Merging the two calls would put the chalk in front of
    // the figure or the title behind it.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 40% 30%,#3f7a63,#1d4738 70%,#12302a)'),
      effect('clouds', { colour: '#fff', alpha: 0.07, flat: 0.3 }),
      ...say(
        [
          words(
            'わからない',
            "left:34px;top:28px;font:118px 'Yusei Magic';color:#fdfdf4;opacity:.92;transform:rotate(-3deg)",
          ),
        ],
        [
          words(
            'I don’t know',
            "left:40px;top:34px;font:124px/1.1 'Covered By Your Grace';color:#fdfdf4;opacity:.92;transform:rotate(-3deg)",
          ),
        ],
      ),
      `<svg viewBox="0 0 600 850" class="layer"><g fill="none" stroke="#fdfdf4" stroke-width="5" stroke-linecap="round" opacity=".85"><path d="M40 196 Q220 176 470 188"/><path d="M52 250 h90 M52 284 h60 M70 236 v70"/><circle cx="520" cy="280" r="38"/><path d="M506 270 v6 M534 270 v6 M504 294 q16 14 32 0"/></g></svg>`,
      art('teacher', 'transform:scale(1.06) translate(10px,70px)'),
      fade('#0d241d', 62, 92),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:86px;text-align:center;font-size:84px;line-height:1.14',
          ),
          words(
            '二〇七一年、正解だけの学校で。',
            `left:0;right:0;bottom:42px;text-align:center;font:26px ${dots};color:#ffe88a`,
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:106px;line-height:.86',
          ),
          words(
            '2071. A school with only right answers.',
            `left:0;right:0;bottom:42px;text-align:center;font:27px ${dots};color:#ffe88a`,
          ),
        ],
      ),
      grain(0.16),
    ],
  },
  'eight-minutes-1': {
    letters: {
      ja: {
        lines: ['八分遅れの恋人'],
        font: "'Zen Old Mincho'",
        weight: 900,
        fill: '#fff',
        shadow: '0 0 16px #ff8a2a',
      },
      en: {
        lines: ['Eight', 'Minutes Away'],
        font: "'Marcellus'",
        fill: '#fff',
        shadow: '0 0 16px #ff8a2a',
      },
    },
    // The sun's gradient is sized to the farthest corner, so its radius is 240 × √2, about 339px,
    // and the transparent stop at 71% falls at about 241px, right on the rounded edge of the 480px
    // box. Both pictures keep the 600:850 proportion, as in 470 by 666, so change width and height
    // together. The delay caption stands outside say and stays English in both versions. The
    // English list adds a second fade on top of the shared one, placed before its title.
    draw: (letters, say) => [
      fill('#03040c'),
      effect('stars', { count: 700 }),
      box(
        'left:60px;top:130px;width:480px;height:480px;border-radius:50%;background:radial-gradient(circle,#fffbe0,#ffd15c 28%,#ff7a1a 52%,#c22a05 66%,transparent 71%);filter:blur(2px);box-shadow:0 0 150px 40px #ff6a0066',
      ),
      art('astronaut', 'width:470px;height:666px;left:206px;top:-26px'),
      art('controller', 'width:520px;height:737px;left:-78px;top:262px'),
      fade('#03040c', 70, 94),
      words(
        'LIGHT DELAY 08:19',
        `left:34px;top:34px;font:25px ${dots};color:#ffcf8a;letter-spacing:.08em`,
      ),
      ...say(
        [
          title(
            { ...letters, lines: ['八分遅れの', '恋人'] },
            'right:36px;bottom:74px;text-align:right;font-size:86px;line-height:1.1',
          ),
          words(
            '返事が、まだ光の中。',
            `right:40px;bottom:36px;font:700 22px ${serif};color:#ffcf8a;letter-spacing:.16em`,
          ),
        ],
        [
          fade('#03040c', 54, 80),
          title(letters, 'right:34px;bottom:84px;text-align:right;font-size:84px;line-height:.96'),
          words(
            'His answer is still on its way.',
            "right:40px;bottom:38px;font:italic 500 29px 'Cormorant Garamond';color:#ffcf8a;letter-spacing:.02em",
          ),
        ],
      ),
      grain(0.18),
    ],
  },
  'copy-of-me-1': {
    letters: {
      ja: {
        lines: ['複製された', '私へ'],
        font: gothic,
        weight: 500,
        fill: '#10282c',
        spacing: '.04em',
        logo: { fill: '#dffcf9', shadow: '0 0 10px #04363d' },
      },
      en: {
        lines: ['To the', 'Copy of Me'],
        font: 'Unbounded',
        weight: 400,
        fill: '#10282c',
        logo: { fill: '#dffcf9', shadow: '0 0 10px #04363d' },
      },
    },
    // The id given to tones must match url(#cold) in the two side figures, or they lose their
    // tint. In those, translate is written before scale, so the shift is not scaled or mirrored
    // and the copies land evenly at -176 and 176; with scale(-.9,.9) first, 176px would become
    // about 158px to the left. The centre figure has scale first, so its 46px drop grows to about
    // 50px. The logo entry carries a light fill because the poster's own lettering is dark on a
    // pale ground.
    draw: (letters, say) => [
      tones('cold', '#04363d', '#4fb3b8', '#effbfa'),
      fill('linear-gradient(#f2fbfa,#bfe0e0)'),
      art(
        'copied_wife',
        'transform:translate(-176px,-18px) scale(.9);filter:url(#cold);opacity:.55',
      ),
      art(
        'copied_wife',
        'transform:translate(176px,-18px) scale(-.9,.9);filter:url(#cold);opacity:.55',
      ),
      art('copied_wife', 'transform:scale(1.08) translateY(46px)'),
      fill('linear-gradient(transparent 60%,#d9f0ef 88%)'),
      words('No.2', "left:36px;top:30px;font:38px 'Bebas Neue';color:#10282c"),
      words('No.3', "right:36px;top:30px;font:38px 'Bebas Neue';color:#10282c"),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:92px;line-height:1.1',
          ),
          words(
            'おかえりなさい、私。',
            `left:0;right:0;bottom:40px;text-align:center;font:500 23px ${gothic};color:#c5243b;letter-spacing:.3em`,
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:88px;text-align:center;font-size:78px;line-height:1.04;letter-spacing:-.04em',
          ),
          words(
            'Welcome home, me.',
            'left:0;right:0;bottom:42px;text-align:center;font:400 24px Unbounded;color:#c5243b',
          ),
        ],
      ),
      grain(0.12),
    ],
  },
}
