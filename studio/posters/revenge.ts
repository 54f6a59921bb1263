/*
 * Holds the poster designs of five seasons, each as data for its title lettering plus a `draw`
 * function that lists the picture's layers. The caller hands `draw` the letters to use and a `say`
 * function, which receives the Japanese layers first and the English ones second; its result is
 * spread into the list. Layers run from back to front: backdrop, effects and figures, a fade, the
 * words, then grain over everything. Nothing is drawn when the module loads.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, title, tones, words } from './parts'

/**
 * The single quotes belong to the value, because it is set straight into CSS `font` declarations.
 * Those strings must therefore be template literals or use other quotes.
 */
const serif = "'Noto Serif CJK JP'"
/**
 * Serves as a `fill` in place of a plain colour. The fall from light to dark between 45% and 62%,
 * followed by a light foot, gives the letters a metallic edge.
 */
const gold = 'linear-gradient(#fff3cf,#e9bd62 45%,#a8702a 62%,#f1d28a)'

/** Seven faces, cut to strips with their eyes at one height: picture, centre and height of the eyes. */
const wives: [string, number, number][] = [
  ['heiress', 300, 292],
  ['divorcee', 300, 292],
  ['taster', 300, 292],
  ['hooded_bride', 300, 292],
  ['lift_attendant', 300, 292],
  ['copied_wife', 300, 292],
  ['watchmaker', 300, 292],
]

/**
 * `letters` holds the title as a whole, while `draw` may break it up: `{ ...letters, lines: [...]
 * }` keeps font, weight and shadow and replaces just the lines. The replacement must follow the
 * spread, or the original lines win. Lines may carry `<small>` markup, so they are HTML and not
 * plain text. Text set through `words` doesn't take `letters`, so a change of font or colour there
 * has to be made by hand.
 */
export const revenge: Record<string, Design> = {
  'seven-keys-1': {
    letters: {
      ja: {
        lines: ['花嫁と七つの鍵'],
        font: serif,
        weight: 900,
        fill: '#fff',
        shadow: '0 0 16px #000',
      },
      en: {
        lines: ['The Bride <small>with</small>', 'Seven Keys'],
        font: "'Pirata One'",
        fill: '#fff',
        shadow: '0 0 16px #000',
      },
    },
    // The title is drawn as two pieces because each has its own size and the first its own colour:
    // '花嫁と' in red at 84px above '七つの鍵' at 126px, which keeps the white from `letters`. The split
    // repeats the title's text, so a changed title must be changed in `letters` and here. The
    // petals come after the bride and fall in front of her; the fade comes after both, so it
    // darkens them behind the words without dimming the words themselves.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 36%,#3a0709,#090203 70%)'),
      effect('clouds', { colour: '#7a0d10', alpha: 0.22, top: 0.2 }),
      art('hooded_bride', 'transform:scale(1.14) translateY(20px);filter:brightness(1.3)'),
      effect('petals', {
        seed: 5,
        count: 34,
        colours: ['#b3070f', '#7d0409', '#e01822'],
        size: [5, 15],
      }),
      fade('#050102', 52, 84),
      ...say(
        [
          title(
            { ...letters, lines: ['花嫁と'], fill: '#d4121b' },
            'left:0;right:0;bottom:224px;text-align:center;font-size:84px;letter-spacing:.12em',
          ),
          title(
            { ...letters, lines: ['七つの鍵'] },
            'left:0;right:0;bottom:76px;text-align:center;font-size:126px',
          ),
          words(
            '六人の妻が、消えた。',
            `left:0;right:0;bottom:36px;text-align:center;font:700 19px ${serif};color:#c9b9b3;letter-spacing:.36em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Bride <small>with</small>'], fill: '#d4121b' },
            'left:0;right:0;bottom:206px;text-align:center;font-size:96px',
          ),
          title(
            { ...letters, lines: ['Seven Keys'] },
            'left:0;right:0;bottom:66px;text-align:center;font-size:142px;line-height:1',
          ),
          words(
            'SIX WIVES HAVE VANISHED',
            'left:0;right:0;bottom:36px;text-align:center;font:700 17px Cinzel;color:#c9b9b3;letter-spacing:.26em',
          ),
        ],
      ),
      grain(0.24),
    ],
  },
  'seven-keys-2': {
    letters: {
      ja: {
        lines: ['花嫁と七つの鍵', '八番目の招待状'],
        font: serif,
        weight: 900,
        fill: '#fff',
        shadow: '0 0 14px #300',
      },
      en: {
        lines: ['The Bride <small>with</small> Seven Keys', 'The Eighth Invitation'],
        font: "'Pirata One'",
        fill: '#fff',
        shadow: '0 0 14px #300',
      },
    },
    // Seven strips of 84px stand 86px apart, the dark ground showing through the 2px gaps, and end
    // at 6 × 86 + 84 = 600px. Each portrait is enlarged 1.6 times and shifted so that the eyes
    // land 300px down: 300 - 292 × 1.6 = -167.2px. Sideways, x = 300 gives 42 - 480 = -438px, then
    // 18px less for even indexes and 18px more for odd ones, so the faces sway about the strip's
    // middle. Index 3, the bride, keeps her own colours; the others use `url(#red)`, which must
    // match the name given to `tones`.
    draw: (letters, say) => [
      tones('red', '#120003', '#8d0810', '#ff5a3c', '#ffe9d8'),
      fill('#14000a'),
      wives
        .map(([name, x, y], index) =>
          box(
            `left:${index * 86}px;top:0;width:84px;height:850px;overflow:hidden;background:${index === 3 ? '#e9dfd2' : '#a50d14'}`,
            art(
              name,
              `width:960px;height:1360px;left:${42 - x * 1.6 + (index % 2 ? 18 : -18)}px;top:${300 - y * 1.6}px;filter:${index === 3 ? 'contrast(1.15)' : 'url(#red)'}`,
            ),
          ),
        )
        .join(''),
      fade('#0d0002', 46, 78),
      ...say(
        [
          words(
            '花嫁と七つの鍵',
            `left:0;right:0;bottom:264px;text-align:center;font:900 34px ${serif};color:#fff;letter-spacing:.36em`,
          ),
          title(
            { ...letters, lines: ['八番目の', '招待状'] },
            'left:0;right:0;bottom:76px;text-align:center;font-size:88px;letter-spacing:.08em;line-height:1.04',
          ),
          words(
            '元妻七人、花嫁を奪いに行く。',
            `left:0;right:0;bottom:40px;text-align:center;font:700 18px ${serif};color:#f2a79b;letter-spacing:.24em`,
          ),
        ],
        [
          words(
            'The Bride with Seven Keys',
            "left:0;right:0;bottom:270px;text-align:center;font:42px 'Pirata One';color:#fff;letter-spacing:.06em",
          ),
          title(
            { ...letters, lines: ['The Eighth', 'Invitation'] },
            'left:0;right:0;bottom:72px;text-align:center;font-size:114px;line-height:.86;letter-spacing:.03em',
          ),
          words(
            'SEVEN EX-WIVES. ONE BRIDE TO STEAL.',
            'left:0;right:0;bottom:36px;text-align:center;font:700 16px Cinzel;color:#f2a79b;letter-spacing:.12em',
          ),
        ],
      ),
      grain(0.24),
    ],
  },
  'false-heiress-1': {
    letters: {
      ja: {
        lines: ['偽物令嬢の', '返済計画'],
        font: "'Noto Sans CJK JP'",
        weight: 900,
        fill: gold,
        strokes: [[5, '#1a0d05']],
        shadow: '0 4px 0 #000',
      },
      en: {
        lines: ['The False Heiress', 'Pays It Back'],
        font: "'Abril Fatface'",
        fill: gold,
        strokes: [[5, '#1a0d05']],
        shadow: '0 4px 0 #000',
      },
    },
    // The bill's words are passed as content of the tilted box, so they turn with the paper and
    // their offsets count from its corner. The amount is written out once for each language and
    // must be changed in both. The English title needs two `title` calls, since 'Pays It Back' is
    // set at 77px under the 108px lines above it; both keep the gold fill and the stroke from
    // `letters`. The Japanese lines fit at one size and go in unchanged.
    draw: (letters, say) => [
      fill('linear-gradient(135deg,#3c0d20,#0d0308)'),
      effect('rays', { y: 0.36, colour: '#e9bd62', alpha: 0.12, count: 28 }),
      effect('bokeh', {
        colours: ['#ffdf95', '#ffc15a'],
        count: 40,
        size: [3, 20],
        alpha: 0.6,
        bottom: 0.7,
      }),
      art('heiress', 'transform:scale(1.12) translateY(16px)'),
      fade('#0d0308', 54, 84),
      ...say(
        [
          box(
            'left:24px;top:44px;width:300px;height:70px;background:#f4f0e4;transform:rotate(-5deg);box-shadow:0 6px 16px #0008;border:2px solid #c5242b',
            words('請求金額', `left:44px;top:8px;font:900 15px ${serif};color:#c5242b`) +
              words('¥420,000,000', 'left:44px;top:20px;font:500 34px Oswald;color:#c5242b'),
          ),
          title(
            letters,
            'left:0;right:0;bottom:64px;text-align:center;font-size:92px;line-height:1.08',
          ),
          words(
            '利息をつけて、お返しします。',
            `left:0;right:0;bottom:30px;text-align:center;font:700 20px ${serif};color:#f1dca8;letter-spacing:.18em`,
          ),
        ],
        [
          box(
            'left:24px;top:44px;width:300px;height:70px;background:#f4f0e4;transform:rotate(-5deg);box-shadow:0 6px 16px #0008;border:2px solid #c5242b',
            words(
              'AMOUNT DUE',
              'left:44px;top:7px;font:500 14px Oswald;color:#c5242b;letter-spacing:.14em',
            ) + words('¥420,000,000', 'left:44px;top:20px;font:500 34px Oswald;color:#c5242b'),
          ),
          title(
            { ...letters, lines: ['The False', 'Heiress'] },
            'left:0;right:0;bottom:156px;text-align:center;font-size:108px;line-height:.9',
          ),
          title(
            { ...letters, lines: ['Pays It Back'] },
            'left:0;right:0;bottom:58px;text-align:center;font-size:77px;line-height:1.3',
          ),
          words(
            'With interest.',
            "left:0;right:0;bottom:30px;text-align:center;font:italic 500 31px 'Cormorant Garamond';color:#f1dca8;letter-spacing:.04em",
          ),
        ],
      ),
      grain(),
    ],
  },
  'divorce-day-1': {
    letters: {
      ja: {
        lines: ['離婚記念日、', '夫を買収します'],
        font: "'Noto Sans CJK JP'",
        weight: 900,
        fill: '#fff',
        strokes: [[4, '#c00d3a']],
        shadow: '0 4px 10px #0009',
      },
      en: {
        lines: ['On Our Divorce Day', 'I Bought His Company'],
        font: "'Anton'",
        fill: '#fff',
        strokes: [[4, '#c00d3a']],
        shadow: '0 4px 10px #0009',
        spacing: '.01em',
      },
    },
    // The husband is drawn first, smaller, greyed and blurred, so he recedes behind the divorcee.
    // Her mask runs from clear to solid over the first 18% of her picture; without it the
    // picture's left edge could cut hard across him. In each transform the move stands before the
    // scale, so -148px stays 148px instead of shrinking with the .86. The white label ends 36 + 34
    // = 70px above the foot, or 72px in English, and the title starts at 84px, so a taller label
    // needs a higher title.
    draw: (letters, say) => [
      fill('linear-gradient(#20273f,#7d2b52 60%,#260b1d)'),
      effect(
        'skyline',
        { base: 0.74, tall: 0.5, colour: '#141a2e', lights: '#ffc98a', lit: 0.32, step: 62 },
        'filter:blur(2px)',
      ),
      art(
        'husband',
        'transform:translate(-148px,-6px) scale(.86);filter:grayscale(.7) brightness(.75) blur(1px)',
      ),
      art(
        'divorcee',
        'transform:translate(72px,34px) scale(1.12);-webkit-mask-image:linear-gradient(90deg,transparent,#000 18%)',
      ),
      fade('#1b0614', 54, 84),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:78px;line-height:1.14;transform:skewX(-5deg)',
          ),
          box(
            'left:120px;right:120px;bottom:36px;height:34px;background:#fff;color:#c00d3a',
            words(
              '持株比率 51%',
              `left:0;right:0;text-align:center;top:1px;font:900 22px ${serif};letter-spacing:.16em`,
            ),
          ),
        ],
        [
          title(
            { ...letters, lines: ['<small>On Our Divorce Day</small>', 'I Bought', 'His Company'] },
            'left:0;right:0;bottom:84px;text-align:center;font-size:102px;line-height:1.06;transform:skewX(-5deg)',
          ),
          box(
            'left:170px;right:170px;bottom:36px;height:36px;background:#fff;color:#c00d3a',
            words(
              'HER STAKE: 51%',
              'left:0;right:0;text-align:center;top:0;font:500 23px/36px Oswald;letter-spacing:.1em',
            ),
          ),
        ],
      ),
      grain(),
    ],
  },
  'ashes-intern-1': {
    letters: {
      ja: {
        lines: ['灰から来た', 'インターン'],
        font: "'Noto Sans CJK JP'",
        weight: 900,
        fill: 'linear-gradient(#ffe6b8,#ff8a1f 60%,#c22a05)',
        shadow: '0 0 16px #f50a',
      },
      en: {
        lines: ['The Intern', '<small>from the</small> Ashes'],
        font: "'Big Shoulders Display'",
        weight: 900,
        fill: 'linear-gradient(#ffe6b8,#ff9a35 55%,#f05a12)',
        shadow: '0 0 16px #f50a',
      },
    },
    // The black clouds lie behind the intern and the embers in front, and the fade then covers
    // both near the foot. The two titles take about the same height from different sizes: 92 × 1.1
    // × 2 is about 202px in Japanese, 114 × .86 × 2 about 196px in English. Size and line height
    // must therefore be changed together to keep the face clear.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 18% 62%,#c0480d,#2a0d06 48%,#0a0504)'),
      effect('clouds', { colour: '#000', alpha: 0.5, size: [60, 200] }),
      art('ember_intern', 'transform:scale(1.12) translateY(6px)'),
      effect('embers', { count: 260 }),
      fade('#0a0403', 54, 84),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:86px;text-align:center;font-size:92px;line-height:1.1',
          ),
          words(
            '死者名簿 十二番、出社。',
            `left:0;right:0;bottom:42px;text-align:center;font:700 23px ${serif};color:#ffd5a3;letter-spacing:.2em`,
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:114px;line-height:.86',
          ),
          words(
            'No. 12 on the list of the dead, reporting for work.',
            "left:0;right:0;bottom:42px;text-align:center;font:500 22px 'Oswald';color:#ffd5a3;letter-spacing:.04em",
          ),
        ],
      ),
      grain(0.2),
    ],
  },
}
