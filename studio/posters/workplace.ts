/*
 * Assembles five brightly lettered posters, again as ordered lists of markup strings that finish
 * with grain. The draw functions share no state; what they have in common is the pair of
 * arguments, letters for the title styling and say for choosing the Japanese or the English
 * variant. Most of the work lies in matching coordinates: bands, badges, panels and split pictures
 * are placed in a 600 by 850 space, and the text over them is set with figures worked out from
 * those shapes.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, sticker, title, tones, words } from './parts'

/**
 * The heavy face of both trainee posters in Japanese. It serves as the letters font and again
 * inside the badge and tagline shorthands, so changing it here keeps the title and the small text
 * alike.
 */
const pop = "'Dela Gothic One'"
const gothic = "'Noto Sans CJK JP'"

/**
 * A strokes entry is a list of pairs, a number followed by a colour, so even a single outline
 * needs the double brackets. Spreading letters copies only the top level: a draw that wants
 * another outline replaces the whole strokes list in its copy and must not edit the inner pairs,
 * which are still shared with the original.
 */
export const workplace: Record<string, Design> = {
  'customer-care-1': {
    letters: {
      ja: {
        lines: ['深夜二時の', 'お客様相談室'],
        font: "'Zen Maru Gothic'",
        weight: 900,
        fill: '#fff',
        shadow: '0 0 14px #10307a',
      },
      en: {
        lines: ['Customer', 'Care, 2 A.M.'],
        font: "'Fredoka'",
        weight: 700,
        fill: '#fff',
        shadow: '0 0 14px #10307a',
      },
    },
    // The speech bubble has no width and its text is set to nowrap, so it stretches with the
    // sentence from x 40, and a much longer line would run off the right side. The radii go
    // clockwise from the top left, which makes the 4px corner the bottom left one, the bubble's
    // tail. Blurred skyline and bokeh come before the figure to stay behind it, and the fade
    // follows the figure so that it darkens the ground under the title.
    draw: (letters, say) => [
      fill('linear-gradient(#0a1130,#1c2c66 58%,#0c1330)'),
      effect(
        'skyline',
        { base: 0.72, tall: 0.5, colour: '#0d1538', lights: '#ffd48a', lit: 0.16, step: 70 },
        'filter:blur(3px)',
      ),
      effect('bokeh', {
        colours: ['#ffcf8a', '#ff9e5e', '#8fb8ff'],
        count: 26,
        size: [6, 26],
        alpha: 0.4,
        top: 0.3,
        bottom: 0.75,
      }),
      art('call_handler', 'transform:scale(1.12) translateY(24px)'),
      fade('#080d26', 56, 88),
      ...say(
        [
          box(
            'left:40px;top:44px;background:#fff;border-radius:28px 28px 28px 4px;padding:14px 24px;box-shadow:0 8px 20px #0006',
            `<span style="font:900 24px 'Zen Maru Gothic';color:#1c2c66;white-space:nowrap">ケトルが、泣くんです。</span>`,
          ),
          title(letters, 'left:40px;bottom:84px;font-size:76px;line-height:1.18'),
          words(
            'お電話ありがとうございます。',
            "left:44px;bottom:42px;font:900 21px 'Zen Maru Gothic';color:#ffcf8a;letter-spacing:.12em",
          ),
        ],
        [
          box(
            'left:40px;top:44px;background:#fff;border-radius:28px 28px 28px 4px;padding:12px 26px 14px;box-shadow:0 8px 20px #0006',
            `<span style="font:700 33px Fredoka;color:#1c2c66;white-space:nowrap">My kettle is crying.</span>`,
          ),
          title(letters, 'left:38px;bottom:82px;font-size:92px;line-height:.98'),
          words(
            'Thank you for calling.',
            'left:42px;bottom:40px;font:700 26px Fredoka;color:#ffcf8a;letter-spacing:.03em',
          ),
        ],
      ),
      grain(0.16),
    ],
  },
  'chairman-trainee-1': {
    letters: {
      ja: {
        lines: ['新入社員は', '会長です'],
        font: pop,
        fill: '#fff',
        strokes: [[6, '#0b2a8f']],
        shadow: '7px 7px 0 #0b2a8f',
      },
      en: {
        lines: ['The New Hire', '<small>Is the</small> Chairman'],
        font: "'Bowlby One'",
        fill: '#fff',
        strokes: [[6, '#0b2a8f']],
        shadow: '7px 7px 0 #0b2a8f',
      },
    },
    // The id grey names a filter whose tones are in fact blue. Filter functions run in order, so
    // the drop shadow after sticker(8) is cast by the outlined figure, not the bare one. The red
    // band overhangs by 20px at the sides and 30px below because of its tilt: over half its 640px
    // width, 4 degrees lifts an end by about 22px, which would otherwise bare a corner. In the
    // 128px badge two lines of 24 × 1.3 take about 62px, so a top of 32px leaves them centred.
    draw: (letters, say) => [
      tones('grey', '#0b2a8f', '#7ea2f5', '#e9f0ff'),
      fill('#ffd400'),
      effect('halftone', { colour: '#ffb300', size: 14, from: 0.15, to: 1.1 }),
      art(
        'chairman',
        'width:840px;height:1190px;left:-190px;top:-70px;filter:url(#grey);opacity:.95',
      ),
      art(
        'trainee',
        `transform:scale(1.04) translate(84px,62px);filter:${sticker(8)} drop-shadow(10px 10px 0 #0b2a8f55)`,
      ),
      box(
        'left:-20px;right:-20px;bottom:-30px;height:290px;background:#e8202a;transform:rotate(-4deg)',
      ),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:58px;text-align:center;font-size:100px;line-height:1.06;transform:rotate(-4deg)',
          ),
          box(
            'right:24px;top:26px;width:128px;height:128px;border-radius:50%;background:#e8202a;transform:rotate(12deg)',
            words(
              '70歳<br>入社初日',
              `left:0;right:0;top:32px;text-align:center;font:24px/1.3 ${pop};color:#fff`,
            ),
          ),
        ],
        [
          title(
            {
              ...letters,
              lines: [
                'The New Hire',
                '<small>Is the</small>',
                '<span style="font-size:1.28em">Chairman</span>',
              ],
            },
            'left:0;right:0;bottom:34px;text-align:center;font-size:70px;line-height:.92;transform:rotate(-4deg)',
          ),
          box(
            'right:24px;top:26px;width:128px;height:128px;border-radius:50%;background:#e8202a;transform:rotate(12deg)',
            words(
              'Aged 70<br>Day One',
              "left:0;right:0;top:33px;text-align:center;font:23px/1.35 'Bowlby One';color:#fff",
            ),
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'chairman-trainee-2': {
    letters: {
      ja: {
        lines: ['新入社員は会長です', '社長は小学生'],
        font: pop,
        fill: '#fff',
        strokes: [[6, '#0c5a3c']],
        shadow: '7px 7px 0 #0c5a3c',
      },
      en: {
        lines: ['The New Hire', 'Is the Chairman', 'The President Is Nine'],
        font: "'Bowlby One'",
        fill: '#fff',
        strokes: [[6, '#0c5a3c']],
        shadow: '7px 7px 0 #0c5a3c',
      },
    },
    // The satchel SVG comes after both figures and so lies over them, and the green band follows
    // to cover its base. Two title calls are needed because the lines differ in size and outline:
    // the new line is large, and the earlier title is small with a 5px outline and no shadow,
    // since 7px would be nearly a fifth of its 38px letters. Offsets stack from the bottom: the
    // Japanese line ends at 74 + 84 = 158, below the small one at 176; the English pair ends near
    // 187, below 204.
    draw: (letters, say) => [
      fill('#ff7fa8'),
      effect('rays', { y: 0.4, colour: '#ffa9c4', alpha: 1, count: 20 }),
      art(
        'little_president',
        `width:480px;height:680px;left:-52px;top:190px;filter:${sticker(8)} drop-shadow(8px 8px 0 #0c5a3c44)`,
      ),
      art(
        'trainee',
        `width:560px;height:793px;left:150px;top:36px;filter:${sticker(8)} drop-shadow(8px 8px 0 #0c5a3c44)`,
      ),
      `<svg viewBox="0 0 600 850" class="layer"><g transform="translate(60 552) rotate(-8)"><path d="M10 40 Q10 0 60 0 H120 Q170 0 170 40 V150 Q170 164 156 164 H24 Q10 164 10 150Z" fill="#d31627" stroke="#fff" stroke-width="8"/><path d="M22 46 Q22 12 60 12 H120 Q158 12 158 46 V92 Q90 120 22 92Z" fill="#ee2a3c"/><circle cx="90" cy="108" r="9" fill="#ffe08a"/></g></svg>`,
      box(
        'left:-20px;right:-20px;bottom:-30px;height:262px;background:#14a06c;transform:rotate(3deg)',
      ),
      ...say(
        [
          title(
            { ...letters, lines: ['社長は小学生'] },
            'left:0;right:0;bottom:74px;text-align:center;font-size:84px;transform:rotate(3deg)',
          ),
          title(
            {
              ...letters,
              lines: ['新入社員は会長です'],
              strokes: [[5, '#0c5a3c']],
              shadow: 'none',
            },
            'left:0;right:0;bottom:176px;text-align:center;font-size:38px;transform:rotate(3deg)',
          ),
          words(
            '定時で、下校します。',
            `left:0;right:0;bottom:28px;text-align:center;font:23px ${pop};color:#fff;transform:rotate(3deg)`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The President', 'Is Nine'] },
            'left:0;right:0;bottom:58px;text-align:center;font-size:66px;line-height:.98;transform:rotate(3deg)',
          ),
          title(
            {
              ...letters,
              lines: ['The New Hire Is the Chairman'],
              strokes: [[5, '#0c5a3c']],
              shadow: 'none',
            },
            'left:0;right:0;bottom:204px;text-align:center;font-size:29px;transform:rotate(3deg)',
          ),
          words(
            'Leaves on the dot. Has homework.',
            "left:0;right:0;bottom:20px;text-align:center;font:21px 'Bowlby One';color:#fff;transform:rotate(3deg)",
          ),
        ],
      ),
      grain(0.08),
    ],
  },
  'banker-ramen-1': {
    letters: {
      ja: {
        lines: ['元銀行員、', '潰れかけの麺を打つ'],
        font: "'Yusei Magic'",
        fill: '#fff',
        strokes: [[5, '#8c1209']],
        shadow: '0 5px 8px #2008',
      },
      en: {
        lines: ['The Banker Who', 'Saved the', 'Noodle Shop'],
        font: "'Carter One'",
        fill: '#fff',
        strokes: [[5, '#8c1209']],
        shadow: '0 5px 8px #2008',
        logo: { lines: ['The Banker Who Saved', 'the Noodle Shop'] },
      },
    },
    // Here say chooses between two plain strings, and the spread splits the result into characters
    // for the shop curtain. Both words have five, and five panels of 120px fill the 600px width
    // exactly; a sixth character would start at 600, outside the poster. The curtain stripe
    // repeats at 118 + 2 = 120px so that seams fall between letters, and join is needed because
    // box takes its contents as one string. Clouds sit between the cook and the bowl, so they
    // drift over him but behind the bowl. English has its own line breaks in letters, in logo and
    // in draw.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 50%,#f7c05c,#c2491a 58%,#4d0f08)'),
      box(
        'left:0;right:0;top:0;height:138px;background:repeating-linear-gradient(90deg,#8c1209 0 118px,#6f0c06 118px 120px);box-shadow:0 8px 18px #2009',
        [...say('麺処ゆかわ', 'RAMEN')]
          .map((letter, index) =>
            words(
              letter,
              `left:${index * 120}px;width:120px;text-align:center;top:14px;font:900 84px 'Noto Serif CJK JP';color:#fff4dc`,
            ),
          )
          .join(''),
      ),
      art('cook', 'transform:scale(.92) translateY(34px)'),
      effect('clouds', { alpha: 0.3, top: 0.3, bottom: 0.8 }),
      art(
        'noodle_bowl',
        'width:560px;height:793px;left:20px;top:196px;filter:drop-shadow(0 14px 20px #2009)',
      ),
      fill('linear-gradient(transparent 72%,#3a0b06 96%)'),
      ...say(
        [
          title({ ...letters, lines: ['元銀行員、'] }, 'left:30px;bottom:122px;font-size:70px'),
          title(
            { ...letters, lines: ['潰れかけの麺を打つ'] },
            'left:0;right:0;bottom:42px;text-align:center;font-size:64px',
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Banker Who Saved the'] },
            'left:0;right:0;bottom:130px;text-align:center;font-size:43px',
          ),
          title(
            { ...letters, lines: ['Noodle Shop'] },
            'left:0;right:0;bottom:30px;text-align:center;font-size:94px',
          ),
        ],
      ),
      grain(0.1),
    ],
  },
  'white-coat-1': {
    letters: {
      ja: {
        lines: ['白衣を脱いだら負け'],
        font: gothic,
        weight: 900,
        fill: '#fff',
        spacing: '.02em',
      },
      en: {
        lines: ['Never Take Off', 'the White Coat'],
        font: "'Barlow Condensed'",
        weight: 800,
        fill: '#fff',
      },
    },
    // Each half clips a 780px picture to 300px. The sister's left is -390 because her box already
    // starts at 300, and 300 - 390 = -90 gives the same poster position as her brother's, so the
    // two line up at the join. The backdrop changes colour at the same x, and the 2px rule starts
    // at 299 to straddle it. Moving one picture means moving the other by the same amount. The
    // pulse line's vertical steps, -30, 62, -128, 168 and -72, add up to zero, so it returns to y
    // 560 before running on to the right edge.
    draw: (letters, say) => [
      fill('linear-gradient(90deg,#0e3a40 50%,#d8eceb 50%)'),
      box(
        'left:0;top:0;width:300px;height:850px;overflow:hidden',
        art('twin_brother', 'width:780px;height:1105px;left:-90px;top:-60px'),
      ),
      box(
        'left:300px;top:0;width:300px;height:850px;overflow:hidden',
        art(
          'twin_sister',
          'width:780px;height:1105px;left:-390px;top:-60px;filter:brightness(1.2)',
        ),
      ),
      box('left:299px;top:0;width:2px;height:850px;background:#e5202e'),
      `<svg viewBox="0 0 600 850" class="layer"><path d="M0 560 H190 l16 -30 20 62 24 -128 26 168 20 -72 H600" fill="none" stroke="#e5202e" stroke-width="5" stroke-linejoin="round"/></svg>`,
      fade('#06181b', 62, 92),
      ...say(
        [
          title(
            { ...letters, lines: ['白衣を', '脱いだら負け'] },
            'left:40px;bottom:84px;font-size:86px;line-height:1.1',
          ),
          words(
            '兄の名札で、執刀する。',
            `left:44px;bottom:42px;font:700 23px ${gothic};color:#ff5a66;letter-spacing:.14em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['Never Take Off', 'the White Coat'] },
            'left:38px;bottom:84px;font-size:98px;line-height:.9',
          ),
          words(
            'Her brother’s name tag. Her scalpel.',
            "left:42px;bottom:42px;font:500 28px 'Barlow Condensed';color:#ff5a66;letter-spacing:.04em",
          ),
        ],
      ),
      grain(0.14),
    ],
  },
}
