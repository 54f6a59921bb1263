/*
 * Sets up the horror posters, each with lettering in two languages and a draw function that lists
 * its HTML layers from back to front. The titles use flat colours and a black glow, and draw often
 * splits them into separate blocks, some recoloured, before handing them to title(). Fades and
 * dark gradients come after the figure and before the lettering, to give the text a dark ground.
 * say receives the Japanese block, then the English one, and the grain covers the result.
 */
import type { Design } from './design'
import { art, box, effect, fade, fill, grain, title, upright, words } from './parts'

/**
 * page.ts links no stylesheet for this family, so it has to be installed on the machine that
 * renders the page; otherwise the browser falls back to another font.
 */
const brush = "'AoyagiSosekiFont2'"
/**
 * Also relies on an installed font. It serves titles through the font field, with weight 900 given
 * separately, and captions through the font shorthand, with 700 written before the size.
 */
const serif = "'Noto Serif CJK JP'"

/**
 * title() sets particles such as の or へ smaller when no hiragana follows: in 地下七階へ the last sign
 * shrinks, while 参ります stays whole. A line that contains "<" is left as written, so the English
 * lines can mark their own small words.
 */
export const horror: Record<string, Design> = {
  'thirteenth-stair-1': {
    letters: {
      ja: {
        lines: ['十三段目の家族'],
        font: serif,
        weight: 900,
        fill: '#e9efe6',
        shadow: '0 0 12px #000',
      },
      en: {
        lines: ['The Family <small>on the</small>', 'Thirteenth Stair'],
        font: "'IM Fell English SC'",
        fill: '#e9efe6',
        shadow: '0 0 12px #000',
      },
    },
    // The staircase picture is itself the background, so no fill comes before it. The spread
    // copies the lettering, so red for one block leaves the other block and the shared record as
    // they were. The upright prefix ends in a semicolon, which lets the position follow it
    // directly.
    draw: (letters, say) => [
      art('stairs', 'filter:brightness(1.5) contrast(1.1)'),
      fill('radial-gradient(circle at 50% 34%,transparent 30%,#020403 86%)'),
      effect('scratches', { count: 50, alpha: 0.2 }),
      ...say(
        [
          title(
            { ...letters, lines: ['十三段目の'] },
            `${upright}right:26px;top:30px;font-size:88px;letter-spacing:.02em`,
          ),
          title(
            { ...letters, lines: ['家族'], fill: '#c31a1a' },
            `${upright}left:26px;bottom:56px;font-size:132px;letter-spacing:.02em`,
          ),
          words(
            '数えてはいけない。',
            `right:30px;bottom:40px;font:700 24px ${serif};color:#b9c7b6;letter-spacing:.2em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['The', 'Family'], fill: '#c31a1a' },
            'left:30px;top:40px;font-size:104px;line-height:.84',
          ),
          title(
            { ...letters, lines: ['<small>on the</small>', 'Thirteenth', 'Stair'] },
            'right:28px;bottom:78px;text-align:right;font-size:96px;line-height:.84',
          ),
          words(
            'Don’t count them.',
            "right:32px;bottom:34px;font:28px 'IM Fell English SC';color:#b9c7b6;letter-spacing:.08em",
          ),
        ],
      ),
      grain(0.34),
    ],
  },
  'after-school-name-1': {
    letters: {
      ja: {
        lines: ['放課後、', '名前を呼ばないで'],
        font: serif,
        weight: 900,
        fill: '#f4f4ee',
        shadow: '0 0 10px #000',
      },
      en: {
        lines: ['After School,', 'Don’t Say My Name'],
        font: "'Love Ya Like A Sister'",
        fill: '#f4f4ee',
        shadow: '0 0 10px #000',
      },
    },
    // Two black bars must come after the figure to cover it. They tilt opposite ways, and the
    // second is wider but thinner (304 × 40 against 270 × 66), so the ends look uneven. The
    // scratches come later and run across the bars as well. The bars do not follow the figure's
    // transform; if that changes, they must be moved by hand.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 50% 40%,#b9432a,#3b0f14 62%,#0c0306)'),
      effect('clouds', { colour: '#1a0508', alpha: 0.4 }),
      art('nameless', 'transform:scale(1.14) translateY(26px)'),
      box(
        'left:168px;top:272px;width:270px;height:66px;transform:rotate(-2deg);background:#0a0a0a',
        '',
      ),
      box(
        'left:150px;top:286px;width:304px;height:40px;transform:rotate(1.4deg);background:#0a0a0a',
        '',
      ),
      effect('scratches', { count: 130, alpha: 0.4 }),
      fade('#0a0305', 56, 86),
      ...say(
        [
          title({ ...letters, lines: ['放課後、'] }, 'left:38px;bottom:176px;font-size:74px'),
          title(
            { ...letters, lines: ['名前を呼ばないで'], fill: '#ff4a34' },
            'left:36px;bottom:88px;font-size:68px',
          ),
          words(
            '二年三組、二十八名。昨日は、二十九名。',
            `left:40px;bottom:46px;font:700 20px ${serif};color:#cfa79c;letter-spacing:.08em`,
          ),
        ],
        [
          title({ ...letters, lines: ['After School,'] }, 'left:34px;bottom:238px;font-size:70px'),
          title(
            { ...letters, lines: ['Don’t Say', 'My Name'], fill: '#ff4a34' },
            'left:32px;bottom:76px;font-size:96px;line-height:.9',
          ),
          words(
            'Class 2-3: 28 students. Yesterday: 29.',
            "left:36px;bottom:36px;font:24px 'Special Elite';color:#cfa79c",
          ),
        ],
      ),
      grain(0.34),
    ],
  },
  'doll-repairs-1': {
    letters: {
      ja: {
        lines: ['人形修理、', '承ります'],
        font: brush,
        fill: '#f3e9da',
        strokes: [[2, '#f3e9da']],
        shadow: '0 0 12px #000',
      },
      en: {
        lines: ['Dolls Repaired', 'Here'],
        font: "'Griffy'",
        fill: '#f3e9da',
        strokes: [[1.4, '#f3e9da']],
        shadow: '0 0 12px #000',
      },
    },
    // The stroke has the same colour as the fill, so it thickens the letters, by 2px all round in
    // Japanese and 1.4px in English, and shows no outline. The cracks are multiplied onto the
    // doll, so they can only darken it, and their fixed position has to be kept in step with the
    // figure's scale and shift.
    draw: (letters, say) => [
      fill('radial-gradient(circle at 46% 34%,#5a1f1c,#170607 70%)'),
      art('doll', 'transform:scale(1.16) translateY(26px)'),
      effect('cracks', { x: 250, y: 352, reach: 130, branches: 7 }, 'mix-blend-mode:multiply'),
      fade('#100304', 60, 90),
      ...say(
        [
          title(
            { ...letters, lines: ['人形修理、'] },
            `${upright}right:22px;top:26px;font-size:96px;letter-spacing:-.02em`,
          ),
          title({ ...letters, lines: ['承ります'] }, 'left:34px;bottom:72px;font-size:112px'),
          words(
            '戻ってきても、知りません。',
            `left:40px;bottom:36px;font:700 21px ${serif};color:#c9a48e;letter-spacing:.18em`,
          ),
        ],
        [
          title(
            { ...letters, lines: ['Dolls', 'Repaired', 'Here'] },
            'left:34px;bottom:78px;font-size:104px;line-height:.86',
          ),
          words(
            'Not liable for dolls that come back.',
            "left:38px;bottom:34px;font:28px 'IM Fell Double Pica';color:#c9a48e;letter-spacing:.03em",
          ),
        ],
      ),
      grain(0.3),
    ],
  },
  'basement-seven-1': {
    letters: {
      ja: {
        lines: ['地下七階へ', '参ります'],
        font: serif,
        weight: 900,
        fill: '#f6e7c2',
        shadow: '0 0 10px #000',
      },
      en: {
        lines: ['Going Down', '<small>to</small> B7'],
        font: "'Limelight'",
        fill: '#f6e7c2',
        shadow: '0 0 10px #000',
      },
    },
    // The opening clips the attendant, whose 720px picture starts at −246px, so its middle falls
    // at 114px, half of the 228px opening. The doors come next and cover 0 to 188 and 412 to 600,
    // overlapping the opening (186 to 414) by 2px on each side so that no seam shows. Side 0 is
    // the left door at 90deg; side 1 is the right one at 270deg, which mirrors the shading. The
    // sign is centred too: 212 + 88 = 300.
    draw: (letters, say) => [
      fill('#060908'),
      box(
        'left:186px;top:0;width:228px;height:850px;overflow:hidden;background:radial-gradient(circle at 50% 34%,#d9b56a,#3a2a12 66%,#080503)',
        art('lift_attendant', 'width:720px;height:1020px;left:-246px;top:20px'),
      ),
      ...[0, 1].map((side) =>
        box(
          `${side ? 'right' : 'left'}:0;top:0;width:188px;height:850px;background:linear-gradient(${side ? 270 : 90}deg,#4a3b20,#a88a4c 38%,#6b5429 62%,#c9ab69 94%,#3a2c14);box-shadow:0 0 40px #000`,
          `<svg viewBox="0 0 188 850" style="position:absolute;inset:0"><g fill="none" stroke="#3a2a10" stroke-width="3" opacity=".7"><path d="M24 60 H164 V790 H24Z M38 74 H150 V776 H38Z"/><path d="M94 120 L150 240 L94 360 L38 240Z M94 180 L124 240 L94 300 L64 240Z M94 490 L150 610 L94 730 L38 610Z M94 550 L124 610 L94 670 L64 610Z"/></g></svg>`,
        ),
      ),
      box(
        'left:212px;top:26px;width:176px;height:92px;background:#120a04;border:4px solid #c9ab69;border-radius:8px',
        words(
          'B7',
          "left:0;right:0;top:-6px;text-align:center;font:92px 'Bebas Neue';color:#ff3a1f;text-shadow:0 0 18px #ff3a1f",
        ),
      ),
      fade('#050403', 58, 86),
      ...say(
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:88px;line-height:1.1',
          ),
          words(
            '当店の地下は、三階までです。',
            `left:0;right:0;bottom:42px;text-align:center;font:700 21px ${serif};color:#c9ab69;letter-spacing:.2em`,
          ),
        ],
        [
          title(
            letters,
            'left:0;right:0;bottom:84px;text-align:center;font-size:88px;line-height:1.02',
          ),
          words(
            'This store has three basements.',
            "left:0;right:0;bottom:42px;text-align:center;font:24px 'Limelight';color:#c9ab69;letter-spacing:.04em",
          ),
        ],
      ),
      grain(0.28),
    ],
  },
}
