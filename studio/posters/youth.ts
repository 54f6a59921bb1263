/*
 * Builds five posters in light, outdoor colours from layered markup, with draw called for one
 * language at a time through letters and say. Titles here are often broken into separate calls, so
 * that parts of one name can take their own size, colour or direction, and each call gets a spread
 * copy of letters. Depth comes only from list order, so wings, clouds, ships and petals are placed
 * before or after a figure on purpose. Gradients near the bottom prepare the ground for the
 * lettering.
 */
import type { Design } from './design'
import { art, box, effect, fill, grain, title, upright, words } from './parts'

/**
 * Its light strokes are set in white on the second diary poster and the ferry poster, which is why
 * the titles there carry a coloured glow in shadow.
 */
const thin = "'Zen Kurenaido'"
const hand = "'Yomogi'"
const serif = "'Noto Serif CJK JP'"

/**
 * A finished layer, not a colour value, so it goes straight into a draw list. It is opaque and
 * must therefore come first there, or it would hide whatever was listed before it.
 */
const sky = fill('linear-gradient(#2f8fdc,#8fcdf4 50%,#e9f7fb)')

/**
 * A logo entry holds only the fields that differ, such as fill, strokes or lines, and the draw
 * functions here never read it themselves. Changing a title therefore means checking letters, logo
 * and the lines written out inside draw, which can each break the same words differently.
 */
export const youth: Record<string, Design> = {
  'fourth-runner-1': {
    letters: {
      ja: {
        lines: ['第四走者が来ない'],
        font: "'Noto Sans CJK JP'",
        weight: 900,
        fill: '#fff',
        shadow: '0 3px 12px #401004',
      },
      en: {
        lines: ['The Fourth Runner', 'Isn’t Coming'],
        font: "'Racing Sans One'",
        fill: '#fff',
        shadow: '0 3px 12px #401004',
      },
    },
    // The runner's mask is solid to 55% of the 907px height and gone at 74%, so with a top of -14
    // the figure dissolves between about 485 and 657 on the poster, under the dark gradient that
    // starts at 66%, or 561. Without the mask its lower edge would cut hard across the relay
    // picture behind. The title takes two calls because the second part has its own yellow fill.
    // In the Japanese tagline, upright is pasted directly before right:26px, so it has to end with
    // its own semicolon.
    draw: (letters, say) => [
      fill('linear-gradient(#3c7fc4,#f7b26a 44%,#ffdca0 50%)'),
      effect('clouds', { colour: '#fff', alpha: 0.42, bottom: 0.42 }),
      art('relay', 'transform:translate(194px,-14px) scale(1.68)'),
      art(
        'runner',
        'width:640px;height:907px;left:-64px;top:-14px;-webkit-mask-image:linear-gradient(#000 55%,transparent 74%)',
      ),
      fill('linear-gradient(transparent 66%,#3d0d05cc 96%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['第四走者が'] },
            'left:0;right:0;bottom:150px;text-align:center;font-size:100px;transform:skewX(-8deg)',
          ),
          title(
            { ...letters, lines: ['来ない'], fill: '#ffe14a' },
            'left:0;right:0;bottom:48px;text-align:center;font-size:96px;transform:skewX(-8deg);letter-spacing:.12em',
          ),
          words(
            '決勝まで、あと三日。',
            `${upright}right:26px;top:34px;font:900 24px 'Noto Sans CJK JP';color:#fff;letter-spacing:.16em;text-shadow:0 0 8px #235`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Fourth', 'Runner'] },
            'left:32px;bottom:142px;font-size:104px;line-height:.84',
          ),
          title(
            { ...letters, lines: ['Isn’t Coming'], fill: '#ffe14a' },
            'left:34px;bottom:42px;font-size:93px;line-height:1',
          ),
          words(
            'THREE DAYS TO THE FINAL',
            "right:28px;top:30px;font:26px 'Bebas Neue';color:#fff;letter-spacing:.12em;text-shadow:0 0 8px #235",
          ),
        ],
      ),
      grain(0.14),
    ],
  },
  'three-chords-1': {
    letters: {
      ja: {
        lines: ['音痴な天使と', 'スリーコード'],
        font: "'Mochiy Pop One'",
        fill: '#fff',
        strokes: [
          [5, '#2a6ee0'],
          [10, '#fff'],
        ],
        shadow: '0 5px 6px #0a3a8a66',
      },
      en: {
        lines: ['Three Chords <small>and a</small>', 'Tone-Deaf Angel'],
        font: "'Lilita One'",
        fill: '#fff',
        strokes: [
          [5, '#2a6ee0'],
          [10, '#fff'],
        ],
        shadow: '0 5px 6px #0a3a8a66',
        spacing: '.01em',
      },
    },
    // The wing comes before the angel so that it shows from behind, and the petals come after to
    // fall in front. On the notes, paint-order puts the white stroke under the yellow fill: of its
    // 7px only the outer 3.5px remains visible, whereas the usual order would eat 3.5px into the
    // thin stems. The pale gradient near the bottom is laid over the figure before the lettering.
    // English splits its title into three lines here, giving the small middle words a line of
    // their own.
    draw: (letters, say) => [
      sky,
      effect('clouds', { alpha: 0.55, top: 0.2, bottom: 0.9 }),
      effect('wing', { x: 360, y: 470, size: 330, turn: -1.1 }),
      art('angel', 'transform:scale(1.08) translateY(30px)'),
      effect('petals', { count: 26, colours: ['#fff', '#eaf4ff'], size: [6, 17] }),
      `<svg viewBox="0 0 600 850" class="layer"><g fill="#ffe14a" stroke="#fff" stroke-width="7" paint-order="stroke"><path d="M70 210 v-86 l66 -16 v84 a20 16 0 1 1 -10 -14 v-50 l-46 11 v71 a20 16 0 1 1 -10 -14Z"/><path d="M92 380 v-70 q36 10 30 44 q-6 -20 -20 -20 v46 a18 14 0 1 1 -10 -14Z"/></g></svg>`,
      fill('linear-gradient(transparent 66%,#bfe3fb 96%)'),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:66px;text-align:center;font-size:78px;line-height:1.2;transform:rotate(-4deg)',
          ),
          words(
            '鳥が落ちる歌声、加入。',
            "left:0;right:0;bottom:24px;text-align:center;font:22px 'Mochiy Pop One';color:#2a6ee0",
          ),
        ],
        [
          title(
            { ...letters, lines: ['Three Chords', '<small>and a</small>', 'Tone-Deaf Angel'] },
            'left:0;right:0;bottom:64px;text-align:center;font-size:74px;line-height:.86;transform:rotate(-4deg)',
          ),
          words(
            'She sings. Birds drop.',
            "left:0;right:0;bottom:22px;text-align:center;font:26px 'Lilita One';color:#2a6ee0;letter-spacing:.02em",
          ),
        ],
      ),
      grain(0.06),
    ],
  },
  'exchange-diary-1': {
    letters: {
      ja: {
        lines: ['交換日記は', '十年後から'],
        font: hand,
        fill: '#24406b',
        logo: { fill: '#fff', strokes: [[2, '#fff']], shadow: '0 0 9px #24406b' },
      },
      en: {
        lines: ['The Exchange Diary', 'from Ten Years On'],
        font: "'Gochi Hand'",
        fill: '#24406b',
        logo: { fill: '#fff', strokes: [[1, '#fff']], shadow: '0 0 9px #24406b' },
      },
    },
    // The paper repeats every 38px, and the English title's line height of 76px is exactly two
    // rules, so both its lines sit at the same offset from the ruling; keep it a multiple of 38.
    // The photo card's 462px less two paddings of 16 gives the 430px picture, which ends at 50 +
    // 16 + 480 = 546, and the caption is placed in the white strip below it, turned by the same
    // 2.5 degrees. The inner div is positioned, so the art's offsets count from it. The tape
    // appears in both lists and must be edited twice.
    draw: (letters, say) => [
      fill('#fbfaf5'),
      box('inset:0;background:repeating-linear-gradient(transparent 0 37px,#a9c7e4 37px 38px)'),
      box('left:64px;top:0;bottom:0;width:2px;background:#e98a8a'),
      box(
        'left:92px;top:50px;width:462px;height:556px;background:#fff;transform:rotate(2.5deg);box-shadow:0 8px 24px #24406b44;padding:16px',
        `<div style="position:relative;width:430px;height:480px;overflow:hidden;background:linear-gradient(#bfe0f2,#fff3dc)">${art('schoolgirl', 'width:520px;height:737px;left:-50px;top:-30px')}</div>`,
      ),
      ...say(
        [
          words(
            '拝啓、十年前の妻へ',
            `left:124px;top:558px;font:29px ${hand};color:#d2524b;transform:rotate(2.5deg)`,
          ),
          box(
            'left:214px;top:32px;width:150px;height:38px;background:#ffd97acc;transform:rotate(-3deg)',
          ),
          title(letters, 'left:88px;bottom:44px;font-size:84px;line-height:1.12'),
        ],
        [
          words(
            'Dear wife of ten years ago,',
            "left:118px;top:551px;font:34px 'Gochi Hand';color:#d2524b;transform:rotate(2.5deg)",
          ),
          box(
            'left:214px;top:32px;width:150px;height:38px;background:#ffd97acc;transform:rotate(-3deg)',
          ),
          title(letters, 'left:84px;bottom:40px;font-size:57px;line-height:76px'),
        ],
      ),
      grain(0.08),
    ],
  },
  'exchange-diary-2': {
    letters: {
      ja: {
        lines: ['交換日記は十年後から', '返事のない春'],
        font: thin,
        fill: '#fff',
        shadow: '0 0 12px #b0406a',
      },
      en: {
        lines: ['The Exchange Diary', 'from Ten Years On', 'A Spring without Answers'],
        font: "'Nothing You Could Do'",
        fill: '#fff',
        shadow: '0 0 12px #b0406a',
        strokes: [[1.6, '#fff']],
      },
    },
    // The sequel's own line is the large title, and the series name becomes a smaller line above
    // it. In English that name sits 258px up, at y 592, where the bottom gradient is only about
    // 29% of the way to its full colour, so it needs a halo of its own: blurred shadows are partly
    // transparent, and listing the same one twice deepens it. It must stay above the title, whose
    // two lines of 69 × 1.14 reach about 241px from the bottom.
    draw: (letters, say) => [
      fill('linear-gradient(#f9c6d6,#fde8ec 52%,#f4aac2)'),
      effect('clouds', { colour: '#ff9fc0', alpha: 0.35, top: -0.1, bottom: 0.35 }),
      effect('bokeh', { colours: ['#fff', '#ffe0ea'], count: 40, alpha: 0.6 }),
      art('schoolgirl_away', 'transform:scale(1.1) translate(36px,24px)'),
      effect('petals', { count: 90 }),
      fill('linear-gradient(transparent 58%,#a33c62 98%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['返事のない春'] },
            'left:0;right:0;bottom:84px;text-align:center;font-size:94px',
          ),
          words(
            '交換日記は十年後から',
            `left:0;right:0;bottom:206px;text-align:center;font:31px ${thin};color:#fff;letter-spacing:.14em;text-shadow:0 0 8px #a33c62`,
          ),
          words(
            '彼はもう、あなたを知りません。',
            `left:0;right:0;bottom:42px;text-align:center;font:23px ${thin};color:#ffe3ec;letter-spacing:.12em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['A Spring', 'without Answers'] },
            'left:0;right:0;bottom:84px;text-align:center;font-size:69px;line-height:1.14',
          ),
          words(
            'The Exchange Diary from Ten Years On',
            "left:0;right:0;bottom:258px;text-align:center;font:italic 700 35px 'Cormorant Garamond';color:#fff;text-shadow:0 0 6px #8f2d52,0 0 6px #8f2d52,0 0 14px #a33c62,0 0 14px #a33c62,0 0 24px #a33c62",
          ),
          words(
            'He no longer knows you.',
            "left:0;right:0;bottom:38px;text-align:center;font:italic 500 30px 'Cormorant Garamond';color:#ffe3ec",
          ),
        ],
      ),
      grain(0.1),
    ],
  },
  'summer-ferry-1': {
    letters: {
      ja: { lines: ['最終便、夏行き'], font: thin, fill: '#fff', shadow: '0 0 14px #0c4f86' },
      en: {
        lines: ['Last Ferry', '<small>to</small> Summer'],
        font: "'Amatic SC'",
        weight: 700,
        fill: '#fff',
        shadow: '0 0 14px #0c4f86',
        logo: { lines: ['Last Ferry <small>to</small> Summer'] },
      },
    },
    // The list runs from far to near: cloud, sea, ferry, islander. The ferry group is moved by 96,
    // 396, which puts its hull between y 426 and 450, just under the poster's middle at 425, where
    // the sea is given its horizon of 0.5; shift one and the other has to follow. English adds a
    // second gradient because its 158px line, 72px up, reaches y 620, above the start of the
    // shared gradient at 629, while the extra one begins at 527. The Japanese title is split so
    // that its first part can run upright.
    draw: (letters, say) => [
      fill('linear-gradient(#1d7fd0,#9ad6f2 50%,#eaf8f4 56%)'),
      `<svg viewBox="0 0 600 850" class="layer"><g fill="#fff"><ellipse cx="470" cy="330" rx="190" ry="56"/><circle cx="420" cy="270" r="72"/><circle cx="500" cy="236" r="92"/><circle cx="570" cy="290" r="70"/><circle cx="360" cy="312" r="48"/></g><g fill="#d8edf8"><ellipse cx="490" cy="352" rx="180" ry="34"/></g></svg>`,
      effect('sea', { horizon: 0.5, colours: ['#3fa6cf', '#0a4a86'], sun: 0.24 }),
      `<svg viewBox="0 0 600 850" class="layer"><g transform="translate(96 396)"><path d="M0 30 H120 L104 54 H16Z" fill="#fff"/><path d="M6 40 H114" stroke="#d8402c" stroke-width="5"/><path d="M26 12 H92 V30 H26Z M40 -2 H78 V12 H40Z" fill="#f4f7f9"/><path d="M56 -20 h12 v18 h-12Z" fill="#d8402c"/><path d="M60 -26 q-22 -18 -54 -12" stroke="#fff" stroke-width="7" fill="none" opacity=".7" stroke-linecap="round"/></g></svg>`,
      art('islander', 'transform:scale(1.06) translate(30px,44px)'),
      fill('linear-gradient(transparent 74%,#07345fcc 98%)'),
      ...say(
        [
          title({ ...letters, lines: ['最終便、'] }, `${upright}left:22px;top:26px;font-size:84px`),
          title(
            { ...letters, lines: ['夏行き'] },
            'left:0;right:0;bottom:52px;text-align:center;font-size:116px;letter-spacing:.12em',
          ),
          words(
            '卒業生、一名。',
            `right:30px;top:30px;font:700 23px ${serif};color:#fff;letter-spacing:.2em;text-shadow:0 0 8px #0c4f86`,
          ),
        ],
        [
          fill('linear-gradient(transparent 62%,#07345fb0 96%)'),
          title(
            { ...letters, lines: ['Last Ferry'] },
            'left:0;right:0;top:4px;text-align:center;font-size:146px',
          ),
          title(
            { ...letters, lines: ['<small>to</small> Summer'] },
            'left:0;right:0;bottom:72px;text-align:center;font-size:158px;line-height:1',
          ),
          words(
            'Class of one.',
            "left:0;right:0;bottom:22px;text-align:center;font:700 42px/1 'Amatic SC';color:#fff;letter-spacing:.08em;text-shadow:0 0 8px #0c4f86",
          ),
        ],
      ),
      grain(0.1),
    ],
  },
}
