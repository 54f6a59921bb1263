/*
 * Holds four poster designs, each pairing the lettering of its title with a function that lists
 * the layers from back to front. What both languages share stands directly in that list; what
 * differs goes to `say` as two arrays, and the chosen one is spread in at that depth. Both arrays
 * are built on each call, so the code of either must work whichever language is drawn. The record
 * is merged with those of other genres, where a repeated key would replace an earlier design.
 */
import { cat } from './cat'
import type { Design } from './design'
import { art, box, effect, fill, grain, sticker, title, upright, words } from './parts'

/**
 * The quotes are part of the value, because these names are pasted into CSS as they stand. They
 * have to be single, as the styles they end up in can sit inside double-quoted attributes, like
 * the handwritten note of the lunchbox poster.
 */
const hand = "'Yomogi'"
const maru = "'Zen Maru Gothic'"
const serif = "'Noto Serif CJK JP'"

/**
 * Lettering is kept apart from the drawing because the logo is made from it too. The two titles in
 * dark ink therefore carry a `logo` variant with a light fill, while the white and the golden ones
 * do without. Lines may contain markup, such as the small tags around the lesser words of the
 * English titles.
 */
export const family: Record<string, Design> = {
  'grandmother-for-hire-1': {
    letters: {
      ja: {
        lines: ['祖母、貸します'],
        font: maru,
        weight: 900,
        fill: '#fff',
        strokes: [[6, '#d4491f']],
        shadow: '5px 6px 0 #7c240a',
      },
      en: {
        lines: ['Grandmother', '<small>for</small> Hire'],
        font: "'Titan One'",
        fill: '#fff',
        strokes: [[6, '#d4491f']],
        shadow: '5px 6px 0 #7c240a',
      },
    },
    // The filters run in order, so the last shadow is cast by the figure as `sticker` leaves it.
    // The orange band follows the picture and covers its lower end; it is 230 high in English
    // instead of 214, as that title takes two lines. The price badge has its three texts as
    // content and not as separate layers, so they tilt with it by 10 degrees and are measured from
    // its own corner.
    draw: (letters, say) => [
      fill('#8fd0c2'),
      box(
        'inset:0;background:repeating-linear-gradient(90deg,#a5dccf 0 30px,transparent 30px 60px)',
      ),
      art(
        'hired_grandmother',
        `transform:scale(1.14) translateY(44px);filter:${sticker(9)} drop-shadow(8px 10px 0 #2c6a5e55)`,
      ),
      ...say(
        [
          box(
            'right:20px;top:30px;width:196px;height:150px;background:#ffe04a;border-radius:50%;transform:rotate(10deg);box-shadow:5px 6px 0 #2c6a5e55',
            words(
              '一時間',
              `left:0;right:0;top:22px;text-align:center;font:900 23px ${maru};color:#7c240a`,
            ) +
              words(
                '¥3,000',
                'left:0;right:0;top:42px;text-align:center;font:500 50px Oswald;color:#d4491f',
              ) +
              words(
                '説教込み',
                `left:0;right:0;top:108px;text-align:center;font:900 18px ${maru};color:#7c240a`,
              ),
          ),
          box('left:0;right:0;bottom:0;height:214px;background:#ffb13b;border-top:8px solid #fff'),
          title(letters, 'left:0;right:0;bottom:76px;text-align:center;font-size:82px'),
          words(
            '初回は、肩たたき券つき。',
            `left:0;right:0;bottom:30px;text-align:center;font:900 22px ${maru};color:#7c240a`,
          ),
        ],
        [
          box(
            'right:20px;top:30px;width:196px;height:150px;background:#ffe04a;border-radius:50%;transform:rotate(10deg);box-shadow:5px 6px 0 #2c6a5e55',
            words(
              'one hour',
              "left:0;right:0;top:20px;text-align:center;font:23px 'Titan One';color:#7c240a",
            ) +
              words(
                '¥3,000',
                'left:0;right:0;top:42px;text-align:center;font:500 50px Oswald;color:#d4491f',
              ) +
              words(
                'scolding included',
                "left:0;right:0;top:110px;text-align:center;font:15px 'Titan One';color:#7c240a",
              ),
          ),
          box('left:0;right:0;bottom:0;height:230px;background:#ffb13b;border-top:8px solid #fff'),
          title(
            letters,
            'left:0;right:0;bottom:62px;text-align:center;font-size:76px;line-height:.92',
          ),
          words(
            'First visit: free shoulder rub.',
            "left:0;right:0;bottom:24px;text-align:center;font:23px 'Titan One';color:#7c240a",
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'provisional-dad-1': {
    letters: {
      ja: {
        lines: ['お父さん(仮)'],
        font: hand,
        fill: '#2a2f3a',
        logo: { fill: '#fff', strokes: [[2, '#fff']], shadow: '0 0 9px #2a2f3a' },
      },
      en: {
        lines: ['Dad', '(Provisional)'],
        font: "'Gochi Hand'",
        fill: '#2a2f3a',
        logo: { fill: '#fff', strokes: [[1, '#fff']], shadow: '0 0 9px #2a2f3a' },
      },
    },
    // Laid out as a form whose parts depend on one another: the frame runs from 92 to 808, and
    // rules at 548 and 704 divide it into photo, name and answers, so moving a rule means moving
    // the texts beside it. The picture is 500 wide in a 320 wide window, and the shift of 90
    // centres the crop. The title gets a copy of the lettering with a shorter line, because
    // "provisional" is drawn apart as a tilted red stamp; the original keeps the full title.
    draw: (letters, say) => [
      fill('linear-gradient(#fdfbf4,#f3eee0)'),
      effect('paper', { strength: 8, fibres: 200 }),
      ...say(
        [
          words(
            '履 歴 書',
            `left:44px;top:34px;font:700 36px ${serif};color:#2a2f3a;letter-spacing:.3em`,
          ),
        ],
        [
          words(
            'APPLICATION',
            "left:40px;top:30px;font:38px 'Special Elite';color:#2a2f3a;letter-spacing:.12em",
          ),
        ],
      ),
      box('left:40px;right:40px;top:92px;height:716px;border:2.5px solid #2a2f3a'),
      box(
        'left:140px;top:116px;width:320px;height:412px;border:2px solid #2a2f3a;overflow:hidden;background:linear-gradient(#9cc4e4,#c9e0f0)',
        art('applicant', 'width:500px;height:708px;left:-90px;top:4px'),
      ),
      box('left:40px;right:40px;top:548px;height:2px;background:#2a2f3a'),
      box('left:40px;right:40px;top:704px;height:2px;background:#2a2f3a'),
      ...say(
        [
          words('志望動機', `left:60px;top:724px;font:500 18px ${serif};color:#2a2f3a`),
          words('おかあさんが わらうから', `left:150px;top:722px;font:33px ${hand};color:#d23a2a`),
          words('試用期間 三か月', `left:60px;top:770px;font:500 18px ${serif};color:#2a2f3a`),
          title({ ...letters, lines: ['お父さん'] }, 'left:54px;top:572px;font-size:86px'),
          words(
            '(仮)',
            `right:52px;top:574px;font:700 80px ${serif};color:#d23a2a;transform:rotate(-9deg);border:6px solid #d23a2a;border-radius:14px;line-height:1.16;padding:0 2px`,
          ),
        ],
        [
          words('Reason:', "left:60px;top:728px;font:21px 'Special Elite';color:#2a2f3a"),
          words('he makes Mom laugh', "left:162px;top:712px;font:44px 'Gochi Hand';color:#d23a2a"),
          words(
            'Trial period: three months',
            "left:60px;top:770px;font:21px 'Special Elite';color:#2a2f3a",
          ),
          title({ ...letters, lines: ['Dad'] }, 'left:60px;top:562px;font-size:118px'),
          words(
            '(Provisional)',
            "right:54px;top:596px;font:32px/1.3 'Special Elite';color:#d23a2a;transform:rotate(-7deg);border:5px solid #d23a2a;border-radius:12px;padding:8px 10px 0",
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'cat-inherits-1': {
    letters: {
      ja: {
        lines: ['遺産はすべて猫に'],
        font: "'Kaisei Opti'",
        weight: 700,
        fill: 'linear-gradient(#fff4c8,#e8b746 60%,#b07a1c)',
        shadow: '0 3px 5px #0008',
      },
      en: {
        lines: ['Everything', '<small>to the</small> Cat'],
        font: "'Cinzel Decorative'",
        weight: 900,
        fill: 'linear-gradient(#fff4c8,#e8b746 60%,#b07a1c)',
        shadow: '0 3px 5px #0008',
      },
    },
    // The cat sits between the damask and a gradient that darkens from 62 to 84 % of the height,
    // so its body sinks into shadow where the golden title goes. The frame comes later and stays
    // bright. Patterns and gradients are found by id, and the cat brings `fur` and `iris`, so
    // anything added here needs other names. In Japanese the title is split into two calls to give
    // its last word 98 pixels against 78; in English one call is enough, as the markup makes the
    // lesser words small.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 40%,#b3203e,#5b0a1e 72%)'),
      `<svg viewBox="0 0 600 850" class="layer"><defs><pattern id="damask" width="100" height="130" patternUnits="userSpaceOnUse"><path d="M50 8 C78 30 78 52 50 66 C22 52 22 30 50 8Z M50 66 C66 84 66 104 50 122 C34 104 34 84 50 66Z M8 66 q20 -18 42 0 q-22 18 -42 0Z M92 66 q-20 -18 -42 0 q22 18 42 0Z" fill="#7a1029"/></pattern></defs><rect width="600" height="850" fill="url(#damask)" opacity=".7"/></svg>`,
      cat(),
      fill('linear-gradient(transparent 62%,#2a040d 84%)'),
      box(
        'inset:18px;border:7px solid #d9a83c;outline:2px solid #f8e0a0;outline-offset:-13px;box-shadow:inset 0 0 40px #0008',
      ),
      ...say(
        [
          title(
            { ...letters, lines: ['遺産はすべて'] },
            'left:0;right:0;bottom:158px;text-align:center;font-size:78px',
          ),
          title(
            { ...letters, lines: ['猫に'] },
            'left:0;right:0;bottom:56px;text-align:center;font-size:98px;letter-spacing:.1em',
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:64px;text-align:center;font-size:68px;line-height:1.12',
          ),
        ],
      ),
      grain(0.1),
    ],
  },
  'forty-nine-lunches-1': {
    letters: {
      ja: {
        lines: ['あと四十九個の', 'お弁当'],
        font: "'Zen Old Mincho'",
        weight: 900,
        fill: '#3d3026',
        logo: { fill: '#fff3dc', shadow: '0 0 10px #3d2010' },
      },
      en: {
        lines: ['Forty-Nine', 'Lunchboxes'],
        font: "'Young Serif'",
        fill: '#3d3026',
        logo: { fill: '#fff3dc', shadow: '0 0 10px #3d2010' },
      },
    },
    // Needs no ground of its own: the picture is 800 wide on a poster of 600, hanging over by 100
    // on both sides, and reaches past the bottom. The note is a tilted box with the handwriting as
    // its content, so the words turn with the paper. `upright` is pasted right before another
    // declaration and must bring its own closing semicolon. The title keeps to the right because
    // the note takes the upper left, so widening one calls for a look at the other.
    draw: (letters, say) => [
      art('lunchbox', 'width:800px;height:1133px;left:-100px;top:-24px'),
      ...say(
        [
          title({ ...letters, lines: ['あと四十九個の'] }, 'right:36px;top:62px;font-size:48px'),
          title({ ...letters, lines: ['お弁当'] }, 'right:36px;top:124px;font-size:108px'),
          box(
            'left:52px;top:46px;width:158px;height:196px;background:#fffdf6;transform:rotate(-6deg);box-shadow:0 5px 14px #5a46324a;padding:20px 0',
            `<div style="${upright}margin:0 auto;height:170px;font:23px/1.7 ${hand};color:#4b4038">ちゃんと<br>食べるのよ<br>   母</div>`,
          ),
          words(
            '亡くなった母から、毎朝届く。',
            `left:0;right:0;bottom:18px;text-align:center;font:700 22px ${serif};color:#5b4a3c;letter-spacing:.2em`,
          ),
        ],
        [
          title(letters, 'right:34px;top:66px;text-align:right;font-size:60px;line-height:1.04'),
          box(
            'left:34px;top:44px;width:146px;height:180px;background:#fffdf6;transform:rotate(-6deg);box-shadow:0 5px 14px #5a46324a;padding:22px 0 0 18px',
            `<div style="font:32px/1.12 'Gochi Hand';color:#4b4038">Eat it<br>all up!<br>— Mom</div>`,
          ),
          words(
            'Every morning, from a mother who is gone.',
            "left:0;right:0;bottom:14px;text-align:center;font:23px 'Young Serif';color:#5b4a3c",
          ),
        ],
      ),
      grain(0.1),
    ],
  },
}
