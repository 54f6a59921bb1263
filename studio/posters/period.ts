/*
 * Holds a set of posters as data, each with its own drawing function, so that one design can be
 * set in Japanese or English. A design's letters give wording, font and colours for each language.
 * Its draw receives one of those sets together with say, and returns HTML strings in stacking
 * order, from the ground up to the grain. say is handed the layers of both languages and yields
 * one list, which is spread into place. Both lists are built before that choice, so the one not
 * chosen is composed with the other language's letters and then dropped.
 */
import type { Design } from './design'
import { art, box, effect, fill, grain, title, upright, words } from './parts'

/**
 * A complete CSS family value, quotes included, handed over as letters.font. No fallback follows
 * the name, so a renderer without this font quietly uses its default face.
 */
const brush = "'KouzanBrushFont'"
/**
 * Serves both as letters.font and inside a font shorthand, where the size has to come before it
 * and nothing may follow it.
 */
const flowing = "'KouzanBrushFontGyousyo'"
/**
 * The inner quotes must stay single: seal puts this value into a style attribute bounded by double
 * quotes, and a double quote here would end that attribute early.
 */
const serif = "'Noto Serif CJK JP'"

/**
 * css lands after the background, radius and padding, so a caller can override those as well as
 * set the position. letters replaces the inner style as a whole: passing carved drops upright too,
 * which is how the English seals run across instead of down. The cream colour is added after
 * either choice. text goes in as markup, so it may contain a line break.
 */
const seal = (text: string, css: string, letters = `${upright}font:900 21px/1.1 ${serif}`) =>
  box(
    `background:#c0271d;border-radius:7px;padding:5px 6px;${css}`,
    `<div style="${letters};color:#f8efdc">${text}</div>`,
  )

/**
 * Line height 1 keeps a two-line seal compact: 2 × 23px of text, 8px of padding here and 10px from
 * the outer box make it 64px tall. There is no closing semicolon because seal adds one before the
 * colour.
 */
const carved = 'padding:3px 3px 5px;text-align:center;font:700 23px/1 Cinzel'

/**
 * Turns a picture into ink lines. After greying and a slight blur that calms fine texture, the
 * kernel, whose weights add up to 0, gives 0 on flat areas and a positive value where a pixel is
 * brighter than its neighbours. The last step inverts that: 0 becomes 1.08, clamped to white,
 * while 0.12 becomes 1.08 - 9 × 0.12 = 0 in red. Blue starts from 1, so faint lines come out warm.
 * The svg takes up no room, but it must be in the same document as the art that refers to #ink.
 */
const drawing = `<svg width="0" height="0" style="position:absolute"><filter id="ink" color-interpolation-filters="sRGB">
<feColorMatrix type="saturate" values="0" result="grey"/><feGaussianBlur stdDeviation="1.7"/><feConvolveMatrix order="3" kernelMatrix="-1 -1 -1 -1 8 -1 -1 -1 -1" divisor="1" preserveAlpha="true"/>
<feComponentTransfer><feFuncR type="linear" slope="-9" intercept="1.08"/><feFuncG type="linear" slope="-9" intercept="1.06"/><feFuncB type="linear" slope="-9" intercept="1"/></feComponentTransfer></filter></svg>`

/**
 * lines holds the full wording, but many draws break it anew for their layout with { ...letters,
 * lines }, where the override must follow the spread to win. A change of wording therefore has to
 * be made in both places. A stroke in the fill's own colour thickens the glyphs; one in another
 * colour outlines them. logo restates the keys that differ from the poster's.
 */
export const period: Record<string, Design> = {
  'poison-taster-1': {
    letters: {
      ja: {
        lines: ['毒見役、', '恋に落ちず'],
        font: brush,
        fill: '#1a1210',
        strokes: [[2, '#1a1210']],
        spacing: '-.05em',
        logo: { fill: '#fff1d4', strokes: [[2, '#fff1d4']], shadow: '0 0 10px #7d100a' },
      },
      en: {
        lines: ['The Taster', '<small>Does Not</small>', 'Fall in Love'],
        font: "'Kaushan Script'",
        fill: '#1a1210',
        strokes: [[1, '#1a1210']],
        logo: {
          lines: ['The Taster Does Not', 'Fall in Love'],
          fill: '#fff1d4',
          strokes: [[1, '#fff1d4']],
          shadow: '0 0 10px #7d100a',
        },
      },
    },
    // The fade after the art ends in the ground's own #eadfc6, so the figure dissolves into the
    // paper. English needs a second, higher fade: three lines of 98px at .84 are about 247px tall,
    // so from bottom:34px on an 850px sheet they reach up to about 569, above the first fade's
    // start at 629. pictures.ts also draws the design of this key 1038px tall, so the layout has
    // to hold at both heights.
    draw: (letters, say) => [
      fill('#eadfc6'),
      effect('paper'),
      box(
        'left:96px;top:70px;width:470px;height:470px;border-radius:50%;background:radial-gradient(circle at 50% 40%,#d8402c,#b3241b)',
      ),
      effect(
        'waves',
        { colour: '#7a5a34', alpha: 0.22, size: 30 },
        '-webkit-mask-image:linear-gradient(transparent 62%,#000 82%)',
      ),
      art('taster', 'transform:scale(1.1) translate(26px,24px)'),
      fill('linear-gradient(transparent 74%,#eadfc6 98%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['毒見役、'] },
            `${upright}left:24px;top:26px;font-size:118px;letter-spacing:-.04em`,
          ),
          title(
            { ...letters, lines: ['恋に落ちず'], fill: '#1a1210' },
            'left:30px;bottom:42px;font-size:92px',
          ),
          seal('美味', 'right:34px;bottom:52px'),
        ],
        [
          fill('linear-gradient(transparent 56%,#eadfc6 82%)'),
          title(
            { ...letters, lines: ['The Taster', '<small>Does Not</small> Fall', 'in Love'] },
            'left:28px;bottom:34px;font-size:98px;line-height:.84',
          ),
          seal('TAS<br>TY', 'right:34px;bottom:48px', carved),
        ],
      ),
      grain(0.16),
    ],
  },
  'poison-taster-2': {
    letters: {
      ja: {
        lines: ['毒見役、恋に落ちず', '京の膳'],
        font: brush,
        fill: '#f6ead0',
        strokes: [[1.6, '#f6ead0']],
        shadow: '0 0 10px #200',
        spacing: '-.04em',
      },
      en: {
        lines: ['The Taster Does Not', 'Fall in Love', 'Dinner in Kyoto'],
        font: "'Kaushan Script'",
        fill: '#f6ead0',
        strokes: [[1, '#f6ead0']],
        shadow: '0 0 10px #200',
      },
    },
    // The dark fade runs from 56% to 88%, which on 850px is 476 to 748. The English series name
    // ends near 850 - 296 = 554, where the fade is only about 29% dense, hence the stacked shadows
    // in its colour; the Japanese one sits lower, near 596, at about 44%. The cloud bands start at
    // x -40 and 640, so their square ends lie off the 600-wide sheet.
    draw: (letters, say) => [
      fill('linear-gradient(#c99a3c,#f0cf7c 46%,#a46f1f)'),
      effect('paper', { strength: 26, colour: '#7a4a10' }),
      `<svg viewBox="0 0 600 850" class="layer"><g fill="#fff6dc" opacity=".55"><path d="M-40 130 H210 a26 26 0 0 1 0 52 H120 a24 24 0 0 0 0 48 H260 a25 25 0 0 1 0 50 H-40Z"/><path d="M640 60 H400 a26 26 0 0 0 0 52 H470 a24 24 0 0 1 0 48 H360 a25 25 0 0 0 0 50 H640Z"/></g></svg>`,
      art('rival_tasters', 'transform:scale(1.1) translateY(26px)'),
      fill('linear-gradient(transparent 56%,#3a0d0a 88%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['京の膳'] },
            'left:0;right:0;bottom:96px;text-align:center;font-size:148px',
          ),
          words(
            '毒見役、恋に落ちず',
            `left:0;right:0;bottom:254px;text-align:center;font:34px ${flowing};color:#f6ead0;letter-spacing:.12em`,
          ),
          words(
            '毒は一つ。椀は十二。',
            `left:0;right:0;bottom:46px;text-align:center;font:700 21px ${serif};color:#f0c98a;letter-spacing:.34em`,
          ),
        ],
        [
          words(
            'The Taster Does Not Fall in Love',
            "left:0;right:0;bottom:296px;text-align:center;font:38px 'Kaushan Script';color:#f6ead0;text-shadow:0 0 5px #3a0d0a,0 0 5px #3a0d0a,0 0 12px #3a0d0a,0 0 20px #3a0d0a",
          ),
          title(
            { ...letters, lines: ['Dinner', '<small>in</small> Kyoto'] },
            'left:0;right:0;bottom:98px;text-align:center;font-size:124px;line-height:.84',
          ),
          words(
            'TWELVE BOWLS. ONE POISON.',
            'left:0;right:0;bottom:38px;text-align:center;font:700 18px Cinzel;color:#f0c98a;letter-spacing:.2em',
          ),
        ],
      ),
      grain(0.14),
    ],
  },
  'edo-portraits-1': {
    letters: {
      ja: {
        lines: ['大江戸似顔絵帖'],
        font: flowing,
        fill: '#17120f',
        strokes: [[2, '#17120f']],
        spacing: '-.04em',
        logo: { fill: '#fbf3df', strokes: [[2, '#fbf3df']], shadow: '0 0 10px #17120f' },
      },
      en: {
        lines: ['The Face-Drawer', 'of Edo'],
        font: "'East Sea Dokdo'",
        fill: '#17120f',
        strokes: [[1, '#17120f']],
        logo: { fill: '#fbf3df', strokes: [[0.5, '#fbf3df']], shadow: '0 0 10px #17120f' },
      },
    },
    // The same art is laid twice, each copy clipped to one half: coloured on the left, inked on
    // the right. Both need identical transforms, or the picture breaks at the seam. CSS applies a
    // filter before the clip, so the edge finder sees the whole picture and draws no false line
    // down the middle. Multiply makes the white that the filter leaves vanish into the paper.
    draw: (letters, say) => [
      drawing,
      fill('#efe6d0'),
      effect('paper', { fibres: 800 }),
      art('blind_artist', 'transform:scale(1.16) translate(30px,26px);clip-path:inset(0 50% 0 0)'),
      art(
        'blind_artist',
        'transform:scale(1.16) translate(30px,26px);clip-path:inset(0 0 0 50%);filter:url(#ink);mix-blend-mode:multiply',
      ),
      box(
        'left:328px;top:60px;width:4px;height:600px;background:linear-gradient(transparent,#17120f 20%,#17120f 80%,transparent);opacity:.7',
      ),
      fill('linear-gradient(transparent 72%,#efe6d0 94%)'),
      ...say(
        [
          title({ ...letters, lines: ['大江戸'] }, `${upright}left:26px;top:30px;font-size:92px`),
          title({ ...letters, lines: ['似顔絵帖'] }, 'right:30px;bottom:46px;font-size:104px'),
          seal('声見', 'left:36px;bottom:56px'),
        ],
        [
          title({ ...letters, lines: ['The Face-Drawer'] }, 'left:28px;top:10px;font-size:103px'),
          title(
            { ...letters, lines: ['<small>of</small> Edo'] },
            'right:34px;bottom:30px;font-size:200px;line-height:1',
          ),
          seal('BY<br>EAR', 'left:36px;bottom:50px', carved),
        ],
      ),
      grain(0.16),
    ],
  },
  'ronin-nursemaid-1': {
    letters: {
      ja: {
        lines: ['浪人、乳母になる'],
        font: brush,
        fill: '#1b1410',
        strokes: [[3, '#1b1410']],
        spacing: '-.06em',
        logo: { fill: '#ffd84a', strokes: [[3, '#ffd84a']], shadow: '0 0 10px #1b1410' },
      },
      en: {
        lines: ['The Ronin', 'Nursemaid'],
        font: "'Knewave'",
        fill: '#1b1410',
        strokes: [[8, '#f2c230']],
        logo: { fill: '#ffd84a', strokes: [[5, '#1b1410']] },
      },
    },
    // Chained drop shadows each work on the result of the one before, so the shifts right, left
    // and up grow one joined outline. The transform comes after them, so 5px shows as 5 × 1.14 =
    // 5.7px. The red Japanese title must replace strokes along with fill, or the dark stroke would
    // stay around it; the English one keeps the wide yellow stroke as its outline.
    draw: (letters, say) => [
      fill('#f2c230'),
      effect('rays', { y: 0.4, colour: '#f8dd7a', alpha: 1, count: 22 }),
      effect('paper', { strength: 18 }),
      art(
        'nursemaid',
        'transform:scale(1.14) translateY(40px);filter:drop-shadow(0 0 0 #1b1410) drop-shadow(5px 0 0 #1b1410) drop-shadow(-5px 0 0 #1b1410) drop-shadow(0 -5px 0 #1b1410)',
      ),
      fill('linear-gradient(transparent 76%,#f2c230 94%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['浪人'] },
            `${upright}left:20px;top:22px;font-size:150px;letter-spacing:-.06em`,
          ),
          title(
            { ...letters, lines: ['乳母になる'], fill: '#c4231c', strokes: [[3, '#c4231c']] },
            'right:24px;bottom:36px;font-size:104px',
          ),
          words(
            '人斬り、泣かれる。',
            `${upright}right:30px;top:36px;font:900 25px ${serif};color:#1b1410;letter-spacing:.1em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Ronin'] },
            'left:26px;bottom:168px;font-size:100px;line-height:1;transform:rotate(-3deg)',
          ),
          title(
            { ...letters, lines: ['Nursemaid'], fill: '#c4231c' },
            'left:0;right:0;bottom:64px;text-align:center;font-size:112px;line-height:1;transform:rotate(-3deg)',
          ),
          words(
            'He has met his match. It is teething.',
            "left:0;right:0;bottom:24px;text-align:center;font:25px 'Knewave';color:#1b1410;letter-spacing:.02em",
          ),
        ],
      ),
      grain(0.12),
    ],
  },
  'snow-checkpoint-1': {
    letters: {
      ja: {
        lines: ['雪の関所、', '明け六つ'],
        font: flowing,
        fill: '#f3f6fb',
        strokes: [[1.4, '#f3f6fb']],
        shadow: '0 0 12px #0a1830',
        spacing: '-.04em',
      },
      en: {
        lines: ['The Snow Gate', '<small>at</small> Dawn'],
        font: "'Yuji Boku'",
        fill: '#f3f6fb',
        shadow: '0 0 12px #0a1830',
      },
    },
    // Text colours follow the ground. The near-white title relies on the fade at the top, which
    // starts at cc, 204 of 255 or 80%, and is gone at 30%; the captions are dark blue because the
    // sky is pale from 62% down. Snow comes after the art so that flakes fall in front of it.
    draw: (letters, say) => [
      fill('linear-gradient(#0e1c38,#41628e 46%,#a9bdd2 62%)'),
      `<svg viewBox="0 0 600 850" class="layer"><path d="M-20 500 L120 300 L230 420 L380 240 L520 410 L640 330 V600 H-20Z" fill="#2b4670" opacity=".8"/></svg>`,
      effect('clouds', { alpha: 0.3, top: 0.35, bottom: 0.65 }),
      art('snow_gate', 'transform:scale(1.04) translateY(10px)'),
      effect('snow', { count: 420, near: 16 }),
      fill('linear-gradient(#0b1730cc,transparent 30%)'),
      ...say(
        [
          title(letters, `${upright}right:34px;top:28px;font-size:66px;line-height:1.24`),
          words(
            '門が開くまで、一夜。',
            `left:40px;bottom:40px;font:700 23px ${serif};color:#22375a;letter-spacing:.2em`,
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;top:34px;text-align:center;font-size:74px;line-height:1.06',
          ),
          words(
            'One night until it opens.',
            "left:0;right:0;bottom:34px;text-align:center;font:italic 500 33px 'Cormorant Garamond';color:#22375a",
          ),
        ],
      ),
      grain(0.14),
    ],
  },
  'fox-magistrate-1': {
    letters: {
      ja: {
        lines: ['狐の嫁入り奉行'],
        font: brush,
        fill: '#fff',
        strokes: [[4, '#8d0f12']],
        shadow: '0 3px 8px #3008',
        spacing: '-.05em',
      },
      en: {
        lines: ['The Magistrate', '<small>of</small> Fox Weddings'],
        font: "'Kaushan Script'",
        fill: '#fff',
        strokes: [[4, '#8d0f12']],
        shadow: '0 3px 8px #3008',
      },
    },
    // Rain is placed before the art and embers after it, so one falls behind the figure and the
    // other floats in front. 奉行 has its own title call to get its own fill. Letter-spacing also
    // adds a gap after the last character, which would push the centred text left by half of .3 ×
    // 116 = 34.8px; the equal text-indent balances it.
    draw: (letters, say) => [
      fill('linear-gradient(#f7a23b,#d8331f 52%,#5c0a12)'),
      effect('waves', { colour: '#ffe2a0', alpha: 0.34, size: 40 }),
      box(
        'left:66px;top:44px;width:468px;height:468px;border-radius:50%;background:radial-gradient(#fff7dc,#ffd27a);opacity:.94',
      ),
      effect('rain', { count: 160, colour: '#fff', alpha: 0.5, slant: 0.06 }),
      art('fox_bride', 'transform:scale(1.08) translateY(22px)'),
      effect('embers', { count: 60, colours: ['#7fe3ff', '#d8fbff'] }),
      fill('linear-gradient(transparent 58%,#4a070e 92%)'),
      ...say(
        [
          title(
            { ...letters, lines: ['狐の嫁入り'] },
            'left:0;right:0;bottom:150px;text-align:center;font-size:104px',
          ),
          title(
            { ...letters, lines: ['奉行'], fill: '#ffd25e' },
            'left:0;right:0;bottom:44px;text-align:center;font-size:116px;letter-spacing:.3em;text-indent:.3em',
          ),
          words(
            '本日の花婿、自分。',
            `${upright}left:30px;top:40px;font:900 25px ${serif};color:#5c0a12;letter-spacing:.14em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The Magistrate'] },
            'left:0;right:0;bottom:164px;text-align:center;font-size:88px',
          ),
          title(
            { ...letters, lines: ['<small>of</small> Fox Weddings'], fill: '#ffd25e' },
            'left:0;right:0;bottom:78px;text-align:center;font-size:84px',
          ),
          words(
            'Today’s groom: himself.',
            "left:0;right:0;bottom:36px;text-align:center;font:27px 'Kaushan Script';color:#ffe9c4;letter-spacing:.03em",
          ),
        ],
      ),
      grain(0.12),
    ],
  },
}
