/** The film of a daily draw: the machine turns, a capsule falls and opens, and the coins fly out. */
import { turned } from '../images/animations'
import { bonusDefs, lettering, rays } from '../images/bonus'
import { coinFace, sparkle } from '../images/coins'
import { capsules, gachaMachine } from '../images/gacha'
import { linear, radial, svg } from '../images/picture'

/**
 * Both the film and its sound read this record, so a change to opens, shakes or seconds moves the
 * picture and the noise together.
 */
interface Draw {
  cheer: string
  /** Of the capsule, from light to deep. */
  colours: [light: string, base: string, deep: string]
  /** When the capsule opens, after so many shakes. */
  opens: number
  shakes: number
  /**
   * Length of the film and of its sound. It has to reach past opens + 1.7, when the last words
   * jump in.
   */
  seconds: number
  coins: Place[]
  /** How many more coins rain behind them. */
  rain: number
}

/**
 * x and y are the middle of the coin once it has landed, and size is the side of its square box in
 * picture units.
 */
type Place = [x: number, y: number, size: number]

/**
 * `lettering` centres its text in a width of 368 that it holds itself, so changing this number
 * alone would push the words off the middle.
 */
const width = 368
const height = 654
const middle = width / 2

/** Rows from the back to the front. */
const rows = (...list: [count: number, y: number, size: number, step: number][]): Place[] =>
  list.flatMap(([count, y, size, step]) =>
    Array.from({ length: count }, (_, i): Place => [
      middle + (i - (count - 1) / 2) * step,
      y,
      size,
    ]),
  )

/**
 * Later rows cover earlier ones, which is why y and size grow down the list. The first row has 5
 * coins 46 apart, so x runs from 184 - 2 * 46 = 92 to 276.
 */
const heap = rows([5, 424, 66, 46], [6, 456, 72, 45], [7, 492, 78, 43], [6, 532, 86, 49])

/**
 * The key is the amount won. An amount without an entry here makes both `frame` and `soundOf`
 * throw. Each opens must be later than 2.15, because the shakes are spread over the time between
 * the two.
 */
export const draws: Record<number, Draw> = {
  3: {
    cheer: 'NICE!',
    colours: ['#FFB3BD', '#FF6B7E', '#D63554'],
    opens: 2.7,
    shakes: 2,
    seconds: 5,
    coins: rows([1, 436, 84, 0], [2, 496, 84, 92]),
    rain: 0,
  },
  5: {
    cheer: 'GREAT!',
    colours: ['#A9D4FF', '#4DA3FF', '#1F6FD0'],
    opens: 2.7,
    shakes: 2,
    seconds: 5,
    coins: rows([2, 436, 80, 88], [3, 494, 84, 88]),
    rain: 0,
  },
  10: {
    cheer: 'LUCKY!',
    colours: ['#BDF5C2', '#5FD86B', '#239A46'],
    opens: 2.7,
    shakes: 2,
    seconds: 5.2,
    coins: rows([1, 404, 66, 0], [2, 438, 70, 66], [3, 476, 74, 66], [4, 518, 78, 66]),
    rain: 0,
  },
  100: {
    cheer: 'SUPER LUCKY!',
    colours: ['#FFF3B0', '#FFC733', '#E08A00'],
    opens: 3.2,
    shakes: 3,
    seconds: 6,
    coins: heap,
    rain: 26,
  },
  500: {
    cheer: 'JACKPOT!',
    colours: ['#FFF3B0', '#FF9137', '#D63554'],
    opens: 3.9,
    shakes: 4,
    seconds: 7.2,
    coins: heap,
    rain: 48,
  },
}

/** From 0 to 1 while the time goes from a to b, gently at both ends. */
const ease = (time: number, a: number, b: number) => {
  // Clamping holds the value at 0 before a and at 1 after b, so callers need no checks of their
  // own. A quarter of the way gives 0.0625 * 2.5, about 0.16. a and b must differ, or the division
  // fails.
  const share = Math.min(1, Math.max(0, (time - a) / (b - a)))
  return share * share * (3 - 2 * share)
}
const mix = (a: number, b: number, share: number) => a + (b - a) * share
/** From 0 past 1 and back, for what jumps into the picture. */
const pop = (time: number, at: number, length = 0.45) => {
  // share runs from -1 to 0 here, which makes the result start at 0 and end at 1. It peaks at
  // about 1.1 some 58% of the way through, and that is the overshoot.
  const share = Math.min(1, Math.max(0, (time - at) / length)) - 1
  return 1 + 2.7 * share ** 3 + 1.7 * share ** 2
}
/**
 * A repeatable number from 0 up to but not including 1. Each picture is worked out from its time
 * alone, so a coin must get the same number in every frame or it would jump about.
 */
const chance = (seed: number) => {
  const wild = Math.sin(seed * 127.1 + 311.7) * 43758.5453
  return wild - Math.floor(wild)
}

/**
 * SVG applies the list from right to left: the content is scaled, then turned, then moved. It must
 * therefore be drawn around its own 0, 0.
 */
const place = (x: number, y: number, size: number, turn: number, content: string, alpha = 1) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(1)}) scale(${size.toFixed(3)})"` +
  `${alpha < 1 ? ` opacity="${alpha.toFixed(2)}"` : ''}>${content}</g>`

/**
 * spin is a share of half a turn about the upright axis, while turn tilts the coin in degrees. A
 * spin of 0 takes the plain face, which needs no rim.
 */
const coin = (x: number, y: number, size: number, spin: number, turn = 0) =>
  place(
    x,
    y,
    size / 100,
    turn,
    `<g transform="translate(-50 -50)">${spin ? turned(spin) : coinFace()}</g>`,
  )

const defs = ([light, base, deep]: Draw['colours']) =>
  bonusDefs +
  linear('half', [light, base, deep], 'x1=".2" y1="0" x2=".7" y2="1"') +
  linear('cap', ['#fff', '#F4F5FA', '#C9CCDA'], 'x1=".2" y1="0" x2=".7" y2="1"') +
  radial('shine', [
    [0, '#fff'],
    [0.3, '#FFE28A', 0.85],
    [1, '#FF9137', 0],
  ]) +
  linear('rainbow', capsules)

/**
 * Both halves are drawn around the centre of the closed capsule, so one transform fits them
 * together. This one bulges 9 units below the middle and has to be drawn after the lower half to
 * cover its straight edge.
 */
const upper =
  '<path d="M-50 0a50 50 0 0 1 100 0a50 9 0 0 1-100 0Z" fill="url(#cap)"/>' +
  '<path d="M-37-14C-33-30-22-39-8-42" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round"/>'
const lower =
  '<path d="M-50 0a50 50 0 0 0 100 0Z" fill="url(#half)"/>' +
  '<path d="M18 41C30 36 38 26 42 13" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".45"/>'
const seam =
  '<path d="M-50 0a50 9 0 0 0 100 0" fill="none" stroke="#7A0C2C" stroke-opacity=".3" stroke-width="3"/>'

/** What happens up to the moment when the capsule opens. */
function suspense(time: number, { opens, shakes, rain }: Draw) {
  const isTurning = time > 0.7 && time < 1.5
  const shudder = isTurning ? Math.sin(time * 60) * 1.6 : 0
  // By 2.15 the machine has sunk 560 units, from 330 to 890. Its origin lies 45 * 3.7, about 167,
  // below its top, so it is then under the edge at 654 and can be dropped at 2.3 unseen.
  const leaves = ease(time, 1.75, 2.15)
  const machine = place(
    middle,
    mix(-300, 330, pop(time, 0, 0.55)) + leaves * 560,
    3.7,
    shudder,
    `<g transform="translate(-33 -45)">${gachaMachine({ turn: 360 * ease(time, 0.7, 1.45), jumble: ease(time, 0.7, 1.5) * 1.6, isReady: time > 1.45 && time < 1.6 })}</g>`,
  )
  if (time < 1.6) return machine

  // The capsule leaves the machine at 227, 454 and reaches the middle at 2.1. The sine lifts it on
  // the way: at half the flight y is 392 - 120 = 272.
  const flight = ease(time, 1.6, 2.1)
  // Goes from 0 at 2.15 to 1 at the opening and is cut into equal beats, one per shake. With opens
  // at 2.7 and two shakes, a beat lasts 0.275 seconds. `soundOf` uses the same 2.15 and the same
  // division, so change both together.
  const within = (time - 2.15) / (opens - 2.15)
  const beat = (within * shakes) % 1
  // Three full swings per beat, starting at 13 degrees and dying out by its end, so the next beat
  // starts from rest. Before 2.15 within is negative and the capsule must not shake.
  const tilt = within > 0 ? Math.sin(beat * 6 * Math.PI) * 13 * (1 - beat) ** 1.4 : 0
  const light = Math.max(0, within)
  const x = mix(227, middle, flight)
  const y = mix(454, 330, flight) - 120 * Math.sin(flight * Math.PI)
  const size = mix(0.4, 1.9, flight) * (1 + 0.1 * light ** 3)
  const glow = place(
    x,
    y,
    1,
    0,
    `<circle r="${mix(90, 230, light).toFixed(0)}" fill="url(#shine)"/>`,
    light,
  )
  // Of the present draws, 500 alone has more than 40 coins of rain and gets the rainbow rim.
  const rim =
    rain > 40
      ? `<circle r="56" fill="none" stroke="url(#rainbow)" stroke-width="7" opacity="${light.toFixed(2)}"/>`
      : ''
  return (
    (time < 2.3 ? machine : '') +
    glow +
    place(x, y, size, flight * 360 + tilt, `${rim}${lower}${upper}${seam}`)
  )
}

/** The coins come out of the capsule and take their places. */
function prize(time: number, amount: number, { coins, rain, cheer, opens }: Draw) {
  const since = time - opens
  // The halves start near the spot where `suspense` left the capsule. The upper one rises to about
  // y 138 at 0.62 seconds and turns back, while the lower one drops out of the picture.
  const halves =
    since < 0.7
      ? place(
          middle - 260 * since,
          330 - 620 * since + 500 * since ** 2,
          1.8,
          -300 * since,
          upper,
        ) + place(middle + 200 * since, 340 + 900 * since ** 2, 1.8, 200 * since, lower)
      : ''
  // Each coin starts between 0.3 and 2.5 seconds after the opening and falls 340 to 540 units a
  // second. The different factors on i keep its delay, column, speed and size from moving in step.
  const showers = Array.from({ length: rain }, (_, i) => {
    const fall = since - 0.3 - chance(i) * 2.2
    if (fall < 0) return ''
    return coin(
      width * chance(i * 3.3),
      -40 + fall * (340 + 200 * chance(i * 7)),
      26 + 24 * chance(i * 5),
      (fall * 2.4 + chance(i)) % 1,
    )
  })
  // Coins leave 0.014 seconds apart and fly for 0.75, so the last of the 24 in the heap lands
  // about 1.07 seconds after the opening. The sines in up and out are 0 at both ends, which brings
  // each coin exactly to its place.
  const flying = coins.map(([x, y, size], index) => {
    const share = Math.min(1, Math.max(0, (since - index * 0.014) / 0.75))
    const way = 1 - (1 - share) ** 2
    const up = Math.sin(share * Math.PI) * (150 + 150 * chance(index))
    const out = Math.sin(share * Math.PI) * 150 * (chance(index * 3) - 0.5)
    return coin(
      mix(middle, x, way) + out,
      mix(330, y, share ** 1.6) - up,
      size * Math.min(1, 0.3 + share),
      share < 1 ? (share * 3) % 1 : 0,
      share < 1 ? 0 : (chance(index) - 0.5) * 26,
    )
  })
  // The burst slows as it spreads: after one second way is about 0.93. The term with since squared
  // then pulls the pieces down. The remainder by 7 expects six capsule colours plus white.
  const confetti = Array.from({ length: 40 + rain }, (_, i) => {
    const way = 1 - Math.exp(-since * 2.6)
    const angle = chance(i * 2.1) * 2 * Math.PI
    const x = middle + Math.cos(angle) * 230 * Math.sqrt(chance(i * 1.7)) * way
    const y = 300 + Math.sin(angle) * 380 * Math.sqrt(chance(i * 4.9)) * way + 36 * since ** 2
    return place(
      x,
      y,
      1,
      since * 260 * (chance(i) - 0.5) + i * 40,
      `<rect x="-8" y="-4" width="16" height="8" rx="2" fill="${[...capsules, '#fff'][i % 7]}"/>`,
    )
  })
  // Moves the point at middle, y to the origin before scaling, so the content grows from its own
  // middle and not from the corner of the picture. Before its time the size is about 0 and nothing
  // is drawn.
  const about = (at: number, y: number, content: string) => {
    const size = pop(time, opens + at)
    return size > 0.01
      ? place(middle, y, size, 0, `<g transform="translate(${-middle} ${-y})">${content}</g>`)
      : ''
  }
  const twinkle = (x: number, y: number, size: number, phase: number) =>
    sparkle(x, y, size * Math.abs(Math.sin(since * 3 + phase)) * Math.min(1, since))
  return (
    showers.join('') +
    halves +
    flying.join('') +
    confetti.join('') +
    about(
      0.2,
      330,
      lettering(`+${amount}`, 372, amount > 99 ? 156 : 210, 'url(#title)', '#B3202F', 14),
    ) +
    about(0.45, 170, lettering(cheer, 190, cheer.length > 9 ? 54 : 74, '#FFE45C', '#B3202F', 9)) +
    about(1.7, 606, lettering('TAP!', 620, 44, '#fff', '#B3202F', 6)) +
    twinkle(70, 236, 40, 0) +
    twinkle(300, 214, 48, 1) +
    twinkle(314, 400, 30, 2) +
    twinkle(54, 398, 26, 2.6)
  )
}

/** One picture of the film as SVG; it is 368 × 654. */
export function frame(amount: number, time: number): string {
  const draw = draws[amount]!
  const isOpen = time >= draw.opens
  // Darkens the sky ahead of the two draws with rain, by 0.5 for 100 and 0.8 for 500. It is drawn
  // under the capsule, which stays bright.
  const dusk = draw.rain && !isOpen ? ease(time, 2.1, 2.8) * (draw.rain > 40 ? 0.8 : 0.5) : 0
  // White rises during the last 0.1 seconds and is full at the opening itself, which hides the cut
  // from `suspense` to `prize`. It then fades within 0.4 seconds.
  const flash = isOpen
    ? 1 - ease(time, draw.opens, draw.opens + 0.4)
    : ease(time, draw.opens - 0.1, draw.opens)
  const cover = (colour: string, alpha: number) =>
    alpha > 0.01
      ? `<rect width="${width}" height="${height}" fill="${colour}" opacity="${alpha.toFixed(2)}"/>`
      : ''
  return svg(
    width,
    height,
    `<defs>${defs(draw.colours)}</defs><rect width="${width}" height="${height}" fill="url(#sky)"/>` +
      rays(middle, 330, { reach: 400 }) +
      `<ellipse cx="184" cy="330" rx="210" ry="190" fill="url(#glow)"/>` +
      cover('#2A0B3A', dusk) +
      (isOpen ? prize(time, amount, draw) : suspense(time, draw)) +
      cover('#fff', flash),
  )
}
