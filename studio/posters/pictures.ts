/*
 * Builds promotional pictures as sized stacks of HTML layers, reusing the lettering of the
 * posters. pictures takes say, which chooses between a Japanese and an English value, and returns
 * one record keyed by path. It merges three generated groups, the carousel banners, the wide
 * promotions and the tall ones that rerun a poster's draw, with others written out in place.
 * lettersOf links them to designs, so a change to a poster's font or colours shows up here too.
 * Everything is built at once on each call, so one wrong season name stops the whole set, not just
 * its own picture.
 */
import type { Say } from './design'
import { designs } from './designs'
import { art, box, effect, fill, grain, title, words } from './parts'

/**
 * Separate from the constant of the same name in period.ts, which is not exported, so changing one
 * leaves the other as it is. It holds just the family and has to stand last in a font shorthand,
 * after weight and size. Here it sets Japanese captions, whose English counterparts mostly use
 * fine.
 */
const serif = "'Noto Serif CJK JP'"
/**
 * Plays the part in English that 'Zen Maru Gothic' plays in Japanese: in the winter banner, the
 * winter popup, the greeting of the first-three-days popup and the popup buttons. Different faces
 * and wordings need different numbers, so paired lines carry their own sizes and offsets, such as
 * 92px at top 452 in Japanese against 102px at top 450 in English. Adjust each side of a pair by
 * itself instead of copying its numbers to the other.
 */
const rounded = "'Fredoka'"
/**
 * A whole font shorthand with its size, unlike the two family names above, so it is written
 * straight after font: with nothing in between. The shorthand also resets the line height, so a
 * caption that needs another size or line height must set it later in its css. It is used in the
 * English branches of the banners and picks, and a new size here changes all those captions
 * together, while their top offsets stay as they are.
 */
const fine = "italic 500 36px 'Cormorant Garamond'"

/**
 * The ! hides an unknown season from the compiler; at run time, reading letters of undefined
 * throws. Nothing here copies the result, so treat it as the design's own object: callers spread
 * it into a new one and put lines or fill after the spread, where they win. The wide promotions
 * join its lines into one with '' in Japanese and ' ' in English. For snow-checkpoint-1 that gives
 * 雪の関所、明け六つ without a gap, while 'The Snow Gate' and the line after it need the space to stay
 * separate words.
 */
function lettersOf(season: string, say: Say) {
  const { ja, en } = designs[season]!.letters
  return say(ja, en)
}

/**
 * css comes last, so it sets the position and can also replace the orange ground: the 'New' ribbon
 * passes background:#1f4fd8 and turns blue, while the one on seven-keys passes only a place and
 * stays orange. No width is set and wrapping is off, so a ribbon grows with its text, and a long
 * label needs free room to its right. Both languages share the one font and size, so a caller
 * chooses just the wording through say.
 */
const ribbon = (text: string, css: string) =>
  box(
    `padding:9px 24px 11px;background:#ff5a1f;color:#fff;font:900 26px 'Noto Sans CJK JP';letter-spacing:.06em;white-space:nowrap;${css}`,
    text,
  )

/** In a wide picture the shoulders run out softly, where the rendering ends. */
const place = (left: number, top: number, width: number, more = '') =>
  `left:${left}px;top:${top}px;width:${width}px;height:${(width * 850) / 600}px;-webkit-mask-image:linear-gradient(90deg,transparent,#000 17%,#000 83%,transparent);${more}`

/**
 * width and height are in pixels, and layers are HTML strings painted in list order, so a fade has
 * to follow the figure it covers. Nothing ties the layers to the size: left and top offsets are
 * written for one canvas and stay put when it changes, while places counted from the right or
 * bottom, and gradient percentages, move. In the fox-magistrate banner, right:90px with a width of
 * 560px puts the sun's left edge at 470 on 1120px; at 1200px it would be 550, with the figure
 * still at 516.
 */
export interface Picture {
  width: number
  height: number
  layers: string[]
}

/**
 * Gives layers alone; pictures adds the 1120 by 630 size they are laid out for. A figure must run
 * past the bottom edge or be faded out above its own end. place makes a 560px figure about 793px
 * tall, so from top -30 it ends near 763, below the edge. In winter the 340px figures end near
 * 572, but the fade is opaque from 88%, about 554, and hides the cut. The windows of seven-nights
 * step by 150: the last starts at 40 + 6 × 150 = 940 and ends at 1080, leaving 40 on either side.
 */
const carousel = (say: Say): Record<string, string[]> => ({
  'seven-keys': [
    fill('linear-gradient(100deg,#0b0203 30%,#5d070c 72%,#a3121a)'),
    effect('clouds', { colour: '#c4141c', alpha: 0.16 }),
    art('hooded_bride', place(560, -30, 560)),
    art('heiress', place(880, 60, 420, 'filter:grayscale(1) brightness(.55);z-index:0;opacity:.7')),
    effect('petals', { count: 40, colours: ['#b3070f', '#e01822'] }),
    ...say(
      [
        words(
          '花嫁と七つの鍵',
          `left:64px;top:130px;font:900 42px ${serif};color:#fff;letter-spacing:.3em`,
        ),
        title(
          { ...lettersOf('seven-keys-2', say), lines: ['八番目の', '招待状'] },
          'left:58px;top:196px;font-size:130px;line-height:1.08',
        ),
        words(
          '元妻七人、花嫁を奪いに行く。',
          `left:64px;top:512px;font:700 27px ${serif};color:#f2a79b;letter-spacing:.1em`,
        ),
      ],
      [
        words(
          'The Bride with Seven Keys',
          "left:62px;top:134px;font:56px 'Pirata One';color:#fff;letter-spacing:.04em",
        ),
        title(
          { ...lettersOf('seven-keys-2', say), lines: ['The Eighth', 'Invitation'] },
          'left:56px;top:200px;font-size:158px;line-height:.88;font-variant-ligatures:none',
        ),
        words(
          'Seven ex-wives. One bride to steal.',
          `left:64px;top:512px;font:${fine};color:#f2a79b`,
        ),
      ],
    ),
    ribbon(say('続編 全48話', 'The sequel: 48 episodes'), 'left:64px;top:54px'),
    grain(0.2),
  ],
  'fox-magistrate': [
    fill('linear-gradient(100deg,#7c0d14,#e0491f 46%,#f9b34a)'),
    effect('waves', { colour: '#ffe2a0', alpha: 0.3, size: 44 }),
    box(
      'right:90px;top:36px;width:560px;height:560px;border-radius:50%;background:radial-gradient(#fff7dc,#ffd27a)',
    ),
    art('fox_bride', place(516, -60, 570)),
    effect('embers', { count: 70, colours: ['#7fe3ff', '#d8fbff'] }),
    ...say(
      [
        title(
          { ...lettersOf('fox-magistrate-1', say), lines: ['狐の嫁入り'] },
          'left:54px;top:150px;font-size:124px',
        ),
        title(
          { ...lettersOf('fox-magistrate-1', say), lines: ['奉行'], fill: '#ffd25e' },
          'left:60px;top:288px;font-size:150px;letter-spacing:.1em',
        ),
        words(
          '本日の花婿は、自分だった。',
          `left:64px;top:492px;font:700 29px ${serif};color:#fff3d0;letter-spacing:.1em`,
        ),
      ],
      [
        title(
          { ...lettersOf('fox-magistrate-1', say), lines: ['The Magistrate'] },
          'left:52px;top:152px;font-size:102px',
        ),
        title(
          {
            ...lettersOf('fox-magistrate-1', say),
            lines: ['<small>of</small> Fox Weddings'],
            fill: '#ffd25e',
          },
          'left:56px;top:264px;font-size:102px',
        ),
        words('Today’s groom: himself.', `left:62px;top:406px;font:${fine};color:#fff3d0`),
      ],
    ),
    ribbon(say('新着', 'New'), 'left:64px;top:54px;background:#1f4fd8'),
    grain(0.1),
  ],
  'divorce-day': [
    fill('linear-gradient(100deg,#1d2440,#7d2b52 66%,#c94a6c)'),
    effect(
      'skyline',
      { base: 0.86, tall: 0.7, colour: '#141a2e', lights: '#ffc98a', lit: 0.3, step: 76 },
      'filter:blur(2px)',
    ),
    art('husband', place(500, 20, 460, 'filter:grayscale(.8) brightness(.7) blur(1px)')),
    art('divorcee', place(644, -30, 560)),
    ...say(
      [
        title(
          lettersOf('divorce-day-1', say),
          'left:54px;top:184px;font-size:86px;line-height:1.24;transform:skewX(-5deg)',
        ),
        words(
          '離婚届と一緒に、株券五十一パーセント。',
          `left:60px;top:440px;font:700 27px ${serif};color:#ffe1e8;letter-spacing:.04em`,
        ),
      ],
      [
        title(
          {
            ...lettersOf('divorce-day-1', say),
            lines: ['<small>On Our Divorce Day</small>', 'I Bought', 'His Company'],
          },
          'left:60px;top:150px;font-size:116px;line-height:1.06;transform:skewX(-5deg)',
        ),
        words('Papers signed. 51 per cent hers.', `left:60px;top:530px;font:${fine};color:#ffe1e8`),
      ],
    ),
    ribbon(say('急上昇 1位', 'Trending: No. 1'), 'left:60px;top:90px;background:#e5143f'),
    grain(0.12),
  ],
  winter: [
    fill('linear-gradient(#0f2350,#3f74b4 60%,#a9cdea)'),
    effect('stars', { count: 300, bottom: 0.6 }),
    ...[
      ['watchmaker', 20, 110, 330],
      ['nameless', 210, 90, 340],
      ['divorcee', 600, 90, 340],
      ['fox_bride', 800, 110, 330],
      ['snow_wife', 366, 40, 400],
    ].map(([name, left, top, width]) =>
      art(String(name), place(Number(left), Number(top), Number(width))),
    ),
    fill('linear-gradient(transparent 50%,#0f2350 88%)'),
    effect('snow', { count: 260, near: 12 }),
    words(
      'WINTER LINE-UP',
      'left:0;right:0;top:420px;text-align:center;font:700 27px Cinzel;color:#cfe6ff;letter-spacing:.4em',
    ),
    ...say(
      [
        words(
          '冬の新作、六本。',
          "left:0;right:0;top:452px;text-align:center;font:900 92px 'Zen Maru Gothic';color:#fff;letter-spacing:.06em;text-shadow:0 0 22px #0f2350",
        ),
      ],
      [
        words(
          'Six new dramas.',
          `left:0;right:0;top:450px;text-align:center;font:700 102px ${rounded};color:#fff;text-shadow:0 0 22px #0f2350`,
        ),
      ],
    ),
    grain(0.1),
  ],
  'seven-nights': [
    fill('linear-gradient(#070a26,#1c2460 55%,#47307a)'),
    effect('stars', { count: 420, bottom: 0.8 }),
    box(
      'left:76px;top:26px;width:68px;height:68px;border-radius:50%;background:#fff3cf;box-shadow:0 0 60px #ffe9a8',
    ),
    ...[
      ['train_window', '#ffb56b,#3a2a6a'],
      ['divorcee', '#ff8fa8,#7d1f44'],
      ['taster', '#f6e7c4,#b3402c'],
      ['peephole_girl', '#b9d2c4,#23463f'],
      ['hooded_bride', '#d8323a,#3a0508'],
      ['dragon_lord', '#ffe28a,#b0660c'],
      ['snow_wife', '#eaf4fb,#5f83a6'],
    ].map(([name, light], index) =>
      box(
        `left:${40 + index * 150}px;top:${index % 2 ? 84 : 116}px;width:140px;height:330px;border-radius:70px 70px 10px 10px;overflow:hidden;background:linear-gradient(${light});box-shadow:0 0 34px #ffcf8a80,inset 0 0 0 4px #fff4d6`,
        art(String(name), 'left:-77px;top:22px;width:294px;height:417px'),
      ),
    ),
    fill('linear-gradient(transparent 56%,#070a26 80%)'),
    ...say(
      [
        words(
          '編集部が選んだ、朝まで止まらない七本',
          `left:0;right:0;top:434px;text-align:center;font:700 27px ${serif};color:#ffe9a8;letter-spacing:.1em`,
        ),
        words(
          '七夜連続 イッキ見ナイト',
          "left:0;right:0;top:474px;text-align:center;font:84px/1.2 'Dela Gothic One';color:#fff;text-shadow:0 0 24px #ff7a5a,0 5px 0 #c23a2a",
        ),
      ],
      [
        words(
          'Picked by our editors, who couldn’t stop either',
          `left:0;right:0;top:428px;text-align:center;font:${fine};color:#ffe9a8`,
        ),
        words(
          'Seven Nights, Seven Dramas',
          "left:0;right:0;top:484px;text-align:center;font:57px/1.4 'Bowlby One';color:#fff;text-shadow:0 0 24px #ff7a5a,0 5px 0 #c23a2a",
        ),
      ],
    ),
    grain(0.08),
  ],
  'rainy-husband': [
    fill('linear-gradient(100deg,#6d8ba6,#c6d6e2 50%,#eef3f7)'),
    effect('clouds', { alpha: 0.45 }),
    art('snow_wife', place(590, -70, 560)),
    effect('snow', { count: 330, near: 14 }),
    ...say(
      [
        title(
          { ...lettersOf('rainy-husband-2', say), lines: ['雨の日だけの夫'] },
          'left:60px;top:150px;font-size:64px;letter-spacing:.06em',
        ),
        title(
          { ...lettersOf('rainy-husband-2', say), lines: ['雪の章'] },
          'left:54px;top:232px;font-size:168px',
        ),
        words(
          '忘れていたのは、夫だけではなかった。',
          `left:62px;top:462px;font:700 28px ${serif};color:#fff;letter-spacing:.06em;text-shadow:0 0 10px #456`,
        ),
      ],
      [
        title(
          { ...lettersOf('rainy-husband-2', say), lines: ['My Husband on Rainy Days'] },
          'left:60px;top:146px;font-size:50px;letter-spacing:0',
        ),
        title(
          { ...lettersOf('rainy-husband-2', say), lines: ['The Snow', 'Chapter'] },
          'left:56px;top:216px;font-size:138px;line-height:.94',
        ),
        words(
          'He isn’t the only one who forgot.',
          `left:62px;top:494px;font:${fine};color:#fff;text-shadow:0 0 10px #456,0 0 10px #456`,
        ),
      ],
    ),
    ribbon(say('シーズン2 配信中', 'Season 2 out now'), 'left:62px;top:60px;background:#2f6fb5'),
    grain(0.08),
  ],
  'dragon-accountant': [
    fill('radial-gradient(circle at 70% 40%,#fffbe0,#ffd35c 46%,#c0700d)'),
    effect('rays', { x: 0.7, y: 0.42, colour: '#fff', alpha: 0.3, count: 30 }),
    effect('bokeh', { colours: ['#fff', '#fff0a8'], count: 70, size: [3, 34], alpha: 0.6 }),
    art('dragon_lord', place(470, -20, 470)),
    art('accountant', place(690, 30, 480)),
    ...say(
      [
        title(
          { ...lettersOf('dragon-accountant-3', say), lines: ['竜の会計士に', '転生しました'] },
          'left:44px;top:130px;font-size:72px;line-height:1.2;transform:rotate(-3deg)',
        ),
        title(
          { ...lettersOf('dragon-accountant-3', say), lines: ['株式公開編'] },
          'left:40px;top:330px;font-size:122px;transform:rotate(-3deg)',
        ),
      ],
      [
        title(
          {
            ...lettersOf('dragon-accountant-3', say),
            lines: ['Reborn as the', 'Dragon’s Accountant'],
          },
          'left:50px;top:136px;font-size:55px;line-height:1.14;transform:rotate(-3deg)',
        ),
        title(
          { ...lettersOf('dragon-accountant-3', say), lines: ['Going', 'Public'] },
          'left:44px;top:294px;font-size:152px;line-height:.94;transform:rotate(-3deg)',
        ),
      ],
    ),
    ribbon(say('シーズン3', 'Season 3'), 'left:50px;top:52px;background:#d4141a'),
    grain(0.06),
  ],
  'memory-pawnshop': [
    fill('linear-gradient(100deg,#04020f,#241050 50%,#06303a)'),
    effect(
      'skyline',
      { base: 0.9, tall: 0.8, colour: '#120a34', lights: '#5ad8ff', lit: 0.18, step: 80 },
      'filter:blur(3px)',
    ),
    effect('bokeh', {
      colours: ['#ff2d8a', '#1fd4ff', '#ffb13b'],
      count: 44,
      size: [6, 34],
      alpha: 0.45,
    }),
    art('forger', place(720, -20, 500)),
    art('pawnbroker', place(470, 0, 490)),
    effect('rain', { count: 240, colour: '#8fe6ff', alpha: 0.3 }),
    ...say(
      [
        title({ ...lettersOf('memory-pawnshop-1', say) }, 'left:50px;top:150px;font-size:128px'),
        title(
          { ...lettersOf('memory-pawnshop-2', say), lines: ['偽の思い出'] },
          'left:56px;top:310px;font-size:80px',
        ),
        words(
          'その幸せは、複製です。',
          "left:62px;top:440px;font:31px 'DotGothic16';color:#5ff5e6",
        ),
      ],
      [
        title(
          {
            ...lettersOf('memory-pawnshop-1', say),
            lines: ['<small>The Memory</small>', 'Pawnshop'],
          },
          'left:52px;top:140px;font-size:108px;line-height:.98',
        ),
        title(
          { ...lettersOf('memory-pawnshop-2', say), lines: ['Counterfeit'] },
          'left:56px;top:352px;font-size:84px',
        ),
        words(
          'Your happiness is a copy.',
          "left:62px;top:474px;font:33px 'DotGothic16';color:#5ff5e6",
        ),
      ],
    ),
    ribbon(say('シーズン2 配信中', 'Season 2 out now'), 'left:60px;top:60px;background:#e01f7c'),
    grain(0.16),
  ],
})

/** Works of a promotion that shows them one below the other. */
const promos: Record<string, string[]> = {
  'last-train-1': [
    fill('linear-gradient(100deg,#0a1030,#24376e 60%,#131a3c)'),
    effect('bokeh', {
      colours: ['#ffcf8a', '#8fb4ff', '#ff8f7a'],
      count: 44,
      size: [8, 44],
      alpha: 0.4,
    }),
    art('train_man', place(30, 40, 520, 'filter:brightness(.62) blur(2px)')),
    art('train_window', place(470, -20, 580)),
  ],
  'snow-checkpoint-1': [
    fill('linear-gradient(#0e1c38,#41628e 50%,#a9bdd2 74%)'),
    art('snow_gate', 'left:-40px;top:-520px;width:1109px;height:1571px'),
    effect('snow', { count: 380, near: 16 }),
  ],
  'eight-minutes-1': [
    fill('#05040c'),
    effect('stars', { count: 500 }),
    box(
      'left:300px;top:30px;width:480px;height:480px;border-radius:50%;background:radial-gradient(#fff3b0,#ff9a2a 48%,#d8480c);box-shadow:0 0 130px #ff7a1a',
    ),
    art('controller', place(-10, 90, 500)),
    art('astronaut', place(480, -20, 600)),
  ],
}

/** Those of a promotion that shows two to a row: their posters, but taller. */
const tallPromos = ['false-heiress-1', 'memory-pawnshop-1', 'poison-taster-1', 'exchange-diary-1']

/**
 * Places one cell of a grid two across and two down, for a canvas 640px wide. index runs from 0 to
 * 3: 3 gives left 320 and top 1 × 300 + 60 = 360, so the grid covers 60 to 660, and an index of 4
 * would start at 660, below it. The art is 380px wide in a 320px cell, 30px over on each side, and
 * starts 70px above it; overflow:hidden cuts it to the cell. The popup's later fill is opaque
 * again from 76% of 860, about 654, which hides the grid's lower edge.
 */
const quarter = (index: number, ground: string, name: string, css = '') =>
  box(
    `left:${(index % 2) * 320}px;top:${Math.floor(index / 2) * 300 + 60}px;width:320px;height:300px;overflow:hidden;background:${ground}`,
    art(name, `left:-30px;top:-70px;width:380px;height:538px;${css}`),
  )

/** All but the posters, by the path of their file. */
export const pictures = (say: Say): Record<string, Picture> => ({
  ...Object.fromEntries(
    Object.entries(carousel(say)).map(([name, layers]) => [
      `banners/${name}`,
      { width: 1120, height: 630, layers },
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(promos).map(([season, layers]) => [
      `promos/${season}`,
      {
        width: 1029,
        height: 729,
        layers: [
          ...layers,
          fill('linear-gradient(transparent 50%,#0b0d1ce6 88%)'),
          title(
            { ...lettersOf(season, say), lines: [lettersOf(season, say).lines.join(say('', ' '))] },
            'left:0;right:0;bottom:44px;text-align:center;font-size:74px',
          ),
          grain(0.12),
        ],
      },
    ]),
  ),
  ...Object.fromEntries(
    tallPromos.map((season) => {
      // The letters and say handed to draw must agree on the language: draw takes font and colours
      // from letters, but its own say calls pick the wording and layout, so a mismatch would set
      // the text of one language in the face of the other. The poster's draw is rerun, not copied,
      // so an edit to the poster reaches this picture as well. The list it returns is used as it
      // is, without the closing fade, title and grain that the wide promotions get. A name in
      // tallPromos that designs lacks throws here.
      const layers = designs[season]!.draw(lettersOf(season, say), say)
      // The width stays at the posters' 600, so horizontal places hold, and just the height grows,
      // from 850 to 1038. Layers placed from the top stay put, those placed from the bottom move
      // 188px down, and percentages stretch: a fade that starts at 74% moves from 629 to about
      // 768. Check these four posters at both heights after changing them. The path has the same
      // prefix as the wide group spread in earlier, so a season put in both lists would end up
      // with this version, as later keys win.
      return [`promos/${season}`, { width: 600, height: 1038, layers }]
    }),
  ),
  'picks/banker-ramen': {
    width: 1120,
    height: 420,
    layers: [
      fill('linear-gradient(100deg,#5c0d07,#c2491a 55%,#f7c05c)'),
      art('noodle_bowl', 'left:560px;top:-150px;width:560px;height:793px'),
      effect('clouds', { alpha: 0.16 }),
      ...say(
        [
          title(
            { ...lettersOf('banker-ramen-1', say), lines: ['夜中に見ては', 'いけない一杯'] },
            'left:56px;top:74px;font-size:82px;line-height:1.18',
          ),
          words(
            '元銀行員、潰れかけの麺を打つ',
            `left:60px;top:306px;font:700 29px ${serif};color:#ffe9c0;letter-spacing:.06em`,
          ),
        ],
        [
          title(
            { ...lettersOf('banker-ramen-1', say), lines: ['Don’t watch this', 'hungry.'] },
            'left:54px;top:58px;font-size:86px;line-height:1.14',
          ),
          words(
            'The Banker Who Saved the Noodle Shop',
            `left:60px;top:300px;font:${fine};color:#ffe9c0`,
          ),
        ],
      ),
      grain(0.1),
    ],
  },
  'picks/poison-taster': {
    width: 1120,
    height: 420,
    layers: [
      fill('#eadfc6'),
      effect('paper'),
      box(
        'left:590px;top:-30px;width:480px;height:480px;border-radius:50%;background:radial-gradient(circle at 50% 40%,#d8402c,#b3241b)',
      ),
      art('taster', 'left:566px;top:-74px;width:520px;height:737px'),
      ...say(
        [
          title(
            { ...lettersOf('poison-taster-1', say), lines: ['これは毒です。', 'おいしいです。'] },
            'left:56px;top:62px;font-size:88px;line-height:1.24',
          ),
          words(
            '毒見役、恋に落ちず',
            `left:62px;top:318px;font:700 29px ${serif};color:#8d1f16;letter-spacing:.12em`,
          ),
        ],
        [
          title(
            { ...lettersOf('poison-taster-1', say), lines: ['It’s poison.', 'It’s delicious.'] },
            'left:54px;top:56px;font-size:100px;line-height:1.12',
          ),
          words(
            'The Taster Does Not Fall in Love',
            `left:62px;top:314px;font:${fine};color:#8d1f16`,
          ),
        ],
      ),
      grain(0.12),
    ],
  },
  'backgrounds/lights-off': {
    width: 750,
    height: 560,
    layers: [
      fill('#050807'),
      art('stairs', 'left:0;top:-330px;width:750px;height:1063px;filter:brightness(1.2) blur(2px)'),
      fill('linear-gradient(#1b1d2a00 40%,#1b1d2a)'),
      grain(0.24),
    ],
  },
  'news/captions': {
    width: 1120,
    height: 630,
    layers: [
      fill('linear-gradient(110deg,#2a1a4a,#8a2f6a 60%,#ff8a5a)'),
      effect('bokeh', { colours: ['#fff', '#ffd9a0'], count: 36, size: [6, 40], alpha: 0.22 }),
      art('taster', place(600, -30, 540)),
      ...[
        ['おいしいです。', 60, 92, 'Noto Sans CJK JP'],
        ['It’s delicious.', 150, 210, 'Noto Sans CJK JP'],
        ['맛있습니다.', 60, 328, 'Noto Sans CJK KR'],
        ['很好吃。', 190, 446, 'Noto Sans CJK TC'],
      ].map(([line, left, top, font]) =>
        box(
          `left:${left}px;top:${top}px;padding:12px 30px 16px;border-radius:14px;background:#0b0d1cd9;color:#fff;font:700 46px '${font}';white-space:nowrap`,
          String(line),
        ),
      ),
      grain(0.08),
    ],
  },
  'popups/first-three-days': {
    width: 640,
    height: 860,
    layers: [
      fill('linear-gradient(#ff7a1f,#e5143f)'),
      quarter(0, '#3c0d20', 'heiress'),
      quarter(1, '#241050', 'pawnbroker'),
      quarter(2, '#eadfc6', 'taster'),
      quarter(3, '#bfe0f2', 'schoolgirl'),
      fill('linear-gradient(#ff7a1f 5%,transparent 16%,transparent 58%,#e5143f 76%)'),
      ...say(
        [
          words(
            'はじめての方へ',
            "left:0;right:0;top:14px;text-align:center;font:900 36px 'Zen Maru Gothic';color:#fff;letter-spacing:.1em",
          ),
          words(
            '72時間',
            "left:0;right:0;top:588px;text-align:center;font:132px/1 'Dela Gothic One';color:#fff;text-shadow:0 6px 0 #8d0a28",
          ),
          words(
            '全話無料',
            "left:0;right:0;top:722px;text-align:center;font:84px/1 'Dela Gothic One';color:#ffe14a;text-shadow:0 5px 0 #8d0a28",
          ),
        ],
        [
          words(
            'New here?',
            `left:0;right:0;top:12px;text-align:center;font:700 44px ${rounded};color:#fff`,
          ),
          words(
            '72 hours',
            "left:0;right:0;top:592px;text-align:center;font:112px/1 'Bowlby One';color:#fff;text-shadow:0 6px 0 #8d0a28",
          ),
          words(
            'Every episode free',
            "left:0;right:0;top:726px;text-align:center;font:50px/1 'Bowlby One';color:#ffe14a;text-shadow:0 5px 0 #8d0a28",
          ),
        ],
      ),
      grain(0.06),
    ],
  },
  'popups/winter-lineup': {
    width: 640,
    height: 860,
    layers: [
      fill('linear-gradient(#0f2350,#3f74b4 56%,#0f2350)'),
      effect('stars', { count: 240, bottom: 0.5 }),
      art('fox_bride', 'left:-80px;top:90px;width:400px;height:567px'),
      art('divorcee', 'left:330px;top:90px;width:400px;height:567px'),
      art('watchmaker', 'left:110px;top:40px;width:430px;height:609px'),
      fill('linear-gradient(transparent 46%,#0f2350 74%)'),
      effect('snow', { count: 220, near: 12 }),
      words(
        'WINTER LINE-UP',
        'left:0;right:0;top:36px;text-align:center;font:700 28px Cinzel;color:#cfe6ff;letter-spacing:.3em',
      ),
      ...say(
        [
          words(
            '冬の新作、',
            "left:0;right:0;top:556px;text-align:center;font:900 84px/1 'Zen Maru Gothic';color:#fff;letter-spacing:.04em",
          ),
          words(
            '六本。',
            "left:0;right:0;top:650px;text-align:center;font:900 84px/1 'Zen Maru Gothic';color:#8fe0ff;letter-spacing:.04em",
          ),
        ],
        [
          words(
            'Six new',
            `left:0;right:0;top:550px;text-align:center;font:700 98px/1 ${rounded};color:#fff`,
          ),
          words(
            'dramas.',
            `left:0;right:0;top:642px;text-align:center;font:700 98px/1 ${rounded};color:#8fe0ff`,
          ),
        ],
      ),
      box(
        'left:120px;right:120px;bottom:36px;height:70px;border-radius:35px;background:#fff',
        say(
          words(
            'くわしく見る',
            "left:0;right:0;top:10px;text-align:center;font:900 34px 'Zen Maru Gothic';color:#1f4fa0",
          ),
          words(
            'See them all',
            `left:0;right:0;top:12px;text-align:center;font:700 36px ${rounded};color:#1f4fa0`,
          ),
        ),
      ),
      grain(0.08),
    ],
  },
  'popups/fox-magistrate': {
    width: 640,
    height: 860,
    layers: [
      fill('linear-gradient(#f9b34a,#e0491f 50%,#5c0a12)'),
      effect('waves', { colour: '#ffe2a0', alpha: 0.34, size: 40 }),
      box(
        'left:80px;top:90px;width:480px;height:480px;border-radius:50%;background:radial-gradient(#fff7dc,#ffd27a)',
      ),
      art('fox_bride', 'left:0;top:0;width:640px;height:907px'),
      fill('linear-gradient(transparent 56%,#4a070e 90%)'),
      ...say(
        [
          words(
            '天気雨につき、開廷。',
            `left:0;right:0;top:26px;text-align:center;font:900 36px ${serif};color:#5c0a12;letter-spacing:.12em`,
          ),
          title(
            { ...lettersOf('fox-magistrate-1', say) },
            'left:0;right:0;bottom:140px;text-align:center;font-size:90px',
          ),
        ],
        [
          words(
            'Sun and rain: court is in session.',
            "left:0;right:0;top:24px;text-align:center;font:37px 'Kaushan Script';color:#5c0a12",
          ),
          title(
            lettersOf('fox-magistrate-1', say),
            'left:0;right:0;bottom:142px;text-align:center;font-size:88px;line-height:1',
          ),
        ],
      ),
      box(
        'left:120px;right:120px;bottom:44px;height:70px;border-radius:35px;background:#ffd25e;box-shadow:0 6px 0 #a3600a',
        say(
          words(
            '今すぐ見る',
            "left:0;right:0;top:10px;text-align:center;font:900 34px 'Zen Maru Gothic';color:#5c0a12",
          ),
          words(
            'Watch now',
            `left:0;right:0;top:12px;text-align:center;font:700 36px ${rounded};color:#5c0a12`,
          ),
        ),
      ),
      grain(0.1),
    ],
  },
})
