/*
 * Composes four posters by stacking markup strings, with the choice between Japanese and English
 * left to the say callback that draw receives. Text that differs by language sits in the two lists
 * given to say, and what both share stays outside them. Titles start from letters, and some draws
 * pass a spread copy with other line breaks, which leaves the original object untouched. The last
 * poster also shows a hand-drawn SVG scene through the shape of a figure.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, title, tones, upright, within, words } from './parts'

/**
 * Used in font shorthands and as a letters font alike, so it must stay a bare family name without
 * size or weight.
 */
const gothic = "'Noto Sans CJK JP'"
const serif = "'Noto Serif CJK JP'"

/**
 * Shapes are painted in the order written: beams, tower, stripes, lamp, then the hill, which hides
 * the tower's foot. The stripes follow the tower's slope by hand: at y 420, 90 of its 310px down,
 * the left edge has moved 18 × 90 / 310, about 5px, from 290 to 285. Reshaping the tower means
 * recomputing them. The beam gradient runs left to right and so fades outward only on the right;
 * the left beam uses a flat, faint fill. The id beam must stay unique in the page.
 */
const lighthouse = `<svg viewBox="0 0 600 850" class="layer"><defs><linearGradient id="beam"><stop stop-color="#fff6c8" stop-opacity=".95"/><stop offset="1" stop-color="#fff6c8" stop-opacity="0"/></linearGradient></defs>
<path d="M318 300 L640 210 L640 400Z" fill="url(#beam)"/><path d="M318 300 L-40 350 L-40 250Z" fill="#fff6c8" opacity=".22"/>
<path d="M290 330 L346 330 L364 640 L272 640Z" fill="#f2efe6"/><path d="M285 420 L351 420 L355 480 L281 480Z M277 550 L359 550 L363 610 L273 610Z" fill="#b3252a"/>
<path d="M292 282h52v48h-52z" fill="#fff3b0"/><path d="M284 326h68v10h-68z M286 278h64l-32-34z" fill="#1a2430"/><path d="M150 640 Q320 590 520 640 L600 760 L60 760Z" fill="#14202b"/></svg>`

/**
 * Lines in letters need not match the poster's own breaks: where a draw replaces lines, changing
 * the wording means editing both places, or the two will disagree.
 */
export const suspense: Record<string, Design> = {
  'room-404-1': {
    letters: {
      ja: {
        lines: ['四〇四号室の証人'],
        font: serif,
        weight: 700,
        fill: '#f4ead2',
        spacing: '.08em',
      },
      en: {
        lines: ['The Witness', '<small>in</small> Room 404'],
        font: "'Special Elite'",
        fill: '#f4ead2',
      },
    },
    // The 468px circle is centred on x 300, since 66 + 234 = 300, and its clipping turns the
    // taller picture into the view through a round lens. The box shadows form rings 14, 3 and 17px
    // wide; the first one listed paints on top, so the spreads must grow down the list or a larger
    // ring would hide the smaller. The two overlay divs follow the art in the same string, which
    // puts the dark rim and then the glint over the face.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 38%,#1b2421,#050706 72%)'),
      box(
        'left:66px;top:84px;width:468px;height:468px;border-radius:50%;overflow:hidden;background:radial-gradient(#7a8f7d,#26342c);box-shadow:0 0 0 14px #0b0f0d,0 0 0 17px #8c7a4e,0 0 0 34px #15110a,0 0 90px #000',
        art('peephole_girl', 'width:468px;height:663px;top:-66px') +
          '<div class="layer" style="background:radial-gradient(circle at 50% 50%,transparent 46%,rgba(3,8,6,.93) 72%);border-radius:50%"></div>' +
          '<div class="layer" style="background:radial-gradient(ellipse at 30% 18%,rgba(255,255,255,.34),transparent 26%);border-radius:50%"></div>',
      ),
      ...say(
        [
          title(
            { ...letters, lines: ['四〇四号室', 'の証人'] },
            'left:0;right:0;bottom:104px;text-align:center;font-size:76px;line-height:1.2',
          ),
          words(
            'その部屋は、ありません。',
            `left:0;right:0;bottom:58px;text-align:center;font:500 21px ${serif};color:#b3a67e;letter-spacing:.4em`,
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:100px;text-align:center;font-size:76px;line-height:1.1',
          ),
          words(
            'There is no such room.',
            "left:0;right:0;bottom:50px;text-align:center;font:24px 'Special Elite';color:#b3a67e;letter-spacing:.08em",
          ),
        ],
      ),
      grain(0.26),
    ],
  },
  'three-am-voicemail-1': {
    letters: {
      ja: {
        lines: ['死者の留守電は', '午前三時'],
        font: gothic,
        weight: 500,
        fill: '#eaf4ff',
        shadow: '0 0 12px #2f8cff',
        spacing: '.06em',
      },
      en: {
        lines: ['The Dead Call', 'at Three'],
        font: "'Barlow Condensed'",
        weight: 500,
        fill: '#eaf4ff',
        shadow: '0 0 12px #2f8cff',
      },
    },
    // Screen blending can only lighten, so the red wave glows over the dark picture without
    // blacking anything out. The 03:00 clock is repeated in both lists and must be changed in
    // both. The titles hang from the bottom edge, so an extra line grows upward: two Japanese
    // lines at 68 × 1.26 take about 171px, two English ones at 106 × .96 about 204px.
    draw: (letters, say) => [
      fill('linear-gradient(#040a18,#0b2140 55%,#03060f)'),
      art('caller', 'transform:scale(1.18) translate(8px,22px)'),
      effect(
        'wave',
        { y: 0.4, colour: '#ff3b4d', height: 70, alpha: 0.9 },
        'mix-blend-mode:screen',
      ),
      fade('#030711', 54, 86),
      ...say(
        [
          words('03:00', "left:44px;top:40px;font:100px 'Bebas Neue';color:#fff;opacity:.92"),
          words(
            '新しいメッセージ、一件',
            `left:48px;top:138px;font:500 17px ${gothic};color:#ff6a78;letter-spacing:.16em`,
          ),
          title(letters, 'left:44px;bottom:72px;font-size:68px;line-height:1.26'),
        ],
        [
          words('03:00', "left:44px;top:40px;font:100px 'Bebas Neue';color:#fff;opacity:.92"),
          words(
            '1 NEW MESSAGE',
            "left:48px;top:140px;font:22px 'Bebas Neue';color:#ff6a78;letter-spacing:.2em",
          ),
          title(letters, 'left:42px;bottom:62px;font-size:106px;line-height:.96'),
        ],
      ),
      grain(0.26),
    ],
  },
  'six-chairs-1': {
    letters: {
      ja: {
        lines: ['椅子は六つ、票は七枚'],
        font: serif,
        weight: 900,
        fill: '#f3ede1',
        spacing: '.06em',
      },
      en: {
        lines: ['Six Chairs,', 'Seven Votes'],
        font: "'Bodoni Moda'",
        weight: 700,
        fill: '#f3ede1',
        spacing: '-.02em',
      },
    },
    // There is no backdrop fill, so the picture's 1.62 scale has to cover the whole poster. The
    // gradient over it is darkest above 8% and below 90%, or 68px and 765px of 850, and clear from
    // 340 to 510, which puts the title and the bottom lines on dark ground and leaves the middle
    // open. The two lists may differ in length, three items against two, because the result is
    // spread.
    draw: (letters, say) => [
      art('seventh_chair', 'transform:scale(1.62) translateY(14px);filter:brightness(1.5)'),
      fill('linear-gradient(#0a0d12 8%,transparent 40%,transparent 60%,#07090c 90%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['椅子は六つ、', '票は七枚'] },
            'left:46px;top:40px;font-size:94px;line-height:1.1',
          ),
          words(
            '七枚目の「無罪」は、誰が書いた。',
            `left:50px;bottom:56px;font:700 27px ${serif};color:#e3bdb2;letter-spacing:.2em`,
          ),
          words(
            'SIX CHAIRS, SEVEN VOTES',
            'left:50px;bottom:30px;font:700 13px Cinzel;color:#8c857a;letter-spacing:.4em',
          ),
        ],
        [
          title(letters, 'left:44px;top:34px;font-size:96px;line-height:1'),
          words(
            'Who wrote the seventh “not guilty”?',
            "left:48px;bottom:44px;font:italic 500 34px 'Cormorant Garamond';color:#e3bdb2;letter-spacing:.01em",
          ),
        ],
      ),
      grain(0.22),
    ],
  },
  'lighthouse-double-1': {
    letters: {
      ja: {
        lines: ['灯台守は', '二度消える'],
        font: "'Zen Old Mincho'",
        weight: 900,
        fill: '#17242f',
        spacing: '.04em',
        logo: { fill: '#f4f1e6', shadow: '0 0 10px #17242f' },
      },
      en: {
        lines: ['The Keeper Who', 'Vanished Twice'],
        font: "'IM Fell English SC'",
        fill: '#17242f',
        logo: { fill: '#f4f1e6', shadow: '0 0 10px #17242f' },
      },
    },
    // The mask size and position passed to within repeat the art's width, height, left and top:
    // 760 by 1077 at -90, -70. Change them together, or the scene slides out of the figure's
    // outline. The contents are joined with + because within takes them as one string. Multiply
    // then darkens the scene with the figure's tones, and white areas leave it as it is. English
    // overrides the dark fill with a light one, since its title sits low over the dark part, while
    // the Japanese title stands at the top right.
    draw: (letters, say) => [
      tones('sea', '#0d1a26', '#35576c', '#c9d8da'),
      fill('linear-gradient(#e9e5d8,#cfd8d6)'),
      within(
        'keeper',
        '-webkit-mask-size:760px 1077px;-webkit-mask-position:-90px -70px',
        fill('linear-gradient(#1c3a52,#4f8aa0 45%,#0c1c2a 80%)') +
          effect('clouds', { alpha: 0.3, bottom: 0.5 }) +
          lighthouse +
          effect('rain', { count: 200, alpha: 0.4, slant: 0.5 }),
      ),
      art(
        'keeper',
        'width:760px;height:1077px;left:-90px;top:-70px;filter:url(#sea) contrast(1.2);mix-blend-mode:multiply;opacity:.55',
      ),
      ...say(
        [
          title(letters, `${upright}right:34px;top:38px;font-size:74px;line-height:1.24`),
          words(
            'お帰り、灯台守。',
            `left:40px;bottom:44px;font:700 24px ${serif};color:#dbe8ea;letter-spacing:.2em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Keeper', 'Who Vanished', 'Twice'], fill: '#f4f1e6' },
            'left:52px;bottom:78px;font-size:59px;line-height:.92',
          ),
          words(
            '“Welcome back, keeper.”',
            "left:54px;bottom:32px;font:29px 'IM Fell Double Pica';color:#dbe8ea",
          ),
        ],
      ),
      grain(0.16),
    ],
  },
}
