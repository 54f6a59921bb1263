/** A soft synthetic track for each clip: a few chords, single notes and a noise of the place. */

import { drum, note, pitch, RATE, waveOf } from '../synth'

/**
 * Chords and melody are two loops of their own that start over when they run out. They need not be
 * equally long.
 */
interface Score {
  /** Chords as half-tones from A2, each held for `hold` seconds. */
  chords: number[][]
  hold: number
  /** Notes of the melody, one every `step` seconds; null is a rest. */
  melody: (number | null)[]
  step: number
  noise: 'rain' | 'fire' | 'sea' | 'wind' | 'hum' | 'none'
  /** Seconds from one drum beat to the next. */
  beat?: number
}

/**
 * Each row is one chord, lowest tone first; 12 is an octave, and negative numbers lie below A2.
 */
const minor = [[0, 12, 19, 24, 27], [-4, 8, 15, 20, 24], [3, 10, 15, 19, 27], [-2, 10, 14, 17, 26]] // prettier-ignore
const major = [[3, 15, 19, 22, 27], [0, 12, 15, 19, 24], [8, 15, 20, 24, 27], [10, 14, 17, 22, 26]] // prettier-ignore
const uneasy = [
  [0, 1, 12, 18],
  [0, 6, 13, 18],
  [-1, 5, 12, 17],
]

/**
 * The key is the name of the clip, and a clip without an entry makes `soundOf` throw. Loops drift
 * against each other: the melody of `platform` takes 9 s and its chords 16 s, so the same notes
 * meet other chords next time. The beat of `stairs`, 0.56 s, is also the pace at which the steps
 * are counted in its pictures.
 */
const scores: Record<string, Score> = {
  platform: { chords: minor, hold: 4, melody: [36, null, 39, 43, null, 41, 39, null, 36, 34, null, 31], step: 0.75, noise: 'rain' }, // prettier-ignore
  letter: { chords: minor, hold: 5, melody: [31, null, null, 36, null, 34, null, null, 27, null], step: 1, noise: 'fire' }, // prettier-ignore
  ferry: { chords: major, hold: 4, melody: [39, 43, 46, null, 43, 39, 41, null, 36, 39, null, null], step: 0.6, noise: 'sea' }, // prettier-ignore
  lift: { chords: uneasy, hold: 5, melody: [null, null, 42, null, null, null, 37, null], step: 1.1, noise: 'hum' }, // prettier-ignore
  snow: { chords: minor, hold: 5, melody: [36, null, 34, 31, null, null, 27, 29, null, 31], step: 0.9, noise: 'wind' }, // prettier-ignore
  office: { chords: minor, hold: 5, melody: [43, null, null, 41, null, 39, null, null], step: 0.9, noise: 'hum' }, // prettier-ignore
  windows: { chords: major, hold: 3.2, melody: [43, 46, 51, 48, null, 46, 43, null, 39, 41, 43, null], step: 0.4, noise: 'none' }, // prettier-ignore
  ring: { chords: minor, hold: 3.75, melody: [48, 43, 39, 43, 48, 43, 39, 36], step: 0.47, noise: 'none' }, // prettier-ignore
  lanterns: { chords: major, hold: 5, melody: [39, null, 41, 46, null, 43, null, 51, null, null], step: 0.8, noise: 'wind' }, // prettier-ignore
  orbit: { chords: minor, hold: 6, melody: [48, null, null, null, 46, null, 51, null, null, null], step: 0.8, noise: 'hum' }, // prettier-ignore
  cat: { chords: major, hold: 4, melody: [39, null, 43, 46, null, 39, 36, null], step: 0.5, noise: 'none' }, // prettier-ignore
  ledger: { chords: minor, hold: 3, melody: [27, 31, null, 34, 36, null, 34, 31], step: 0.38, noise: 'fire', beat: 0.75 }, // prettier-ignore
  counter: { chords: minor, hold: 4.25, melody: [31, null, 36, null, 34, 31, null, 29, null, null], step: 0.7, noise: 'fire' }, // prettier-ignore
  shares: { chords: minor, hold: 2.1, melody: [36, null, 36, 39, null, 43, null, 41], step: 0.26, noise: 'none', beat: 0.52 }, // prettier-ignore
  foxes: { chords: [[0, 12, 17, 24], [5, 12, 17, 29], [-2, 10, 17, 22]], hold: 4.5, melody: [36, 37, 41, null, 43, 41, 37, null, 36, null], step: 0.5, noise: 'rain', beat: 1.5 }, // prettier-ignore
  bottles: { chords: minor, hold: 3.4, melody: [43, 48, null, 51, 48, null, 46, 43], step: 0.34, noise: 'rain', beat: 0.68 }, // prettier-ignore
  umbrella: { chords: major, hold: 4, melody: [43, null, 41, 39, null, null, 36, null, 39, null], step: 0.75, noise: 'rain' }, // prettier-ignore
  rewind: { chords: minor, hold: 4, melody: [55, 51, 48, 51, 55, 58, 55, 51], step: 0.25, noise: 'none' }, // prettier-ignore
  keys: { chords: uneasy, hold: 3.75, melody: [36, null, 37, null, null, 36, null, 30, null], step: 0.75, noise: 'wind', beat: 1.9 }, // prettier-ignore
  tasting: { chords: [[0, 12, 17, 24], [-4, 8, 13, 20], [-2, 10, 15, 22]], hold: 4.25, melody: [36, 37, null, 41, 43, null, 44, 43, 41, null], step: 0.55, noise: 'none' }, // prettier-ignore
  chords: { chords: major, hold: 1.75, melody: [39, 43, 46, null, 43, 46, 51, null], step: 0.29, noise: 'wind', beat: 0.58 }, // prettier-ignore
  relay: { chords: minor, hold: 2.4, melody: [36, 39, 43, null, 41, 39, 43, 46], step: 0.3, noise: 'wind', beat: 0.4 }, // prettier-ignore
  stairs: { chords: uneasy, hold: 4.7, melody: [null, 30, null, null, 31, null, null, null], step: 0.56, noise: 'wind', beat: 0.56 }, // prettier-ignore
  peephole: { chords: uneasy, hold: 5, melody: [42, null, null, 43, null, null, 37, null], step: 0.8, noise: 'hum' }, // prettier-ignore
  doll: { chords: minor, hold: 4, melody: [51, 48, 51, 46, null, 48, 43, null], step: 0.6, noise: 'fire' }, // prettier-ignore
  studio: { chords: major, hold: 3.5, melody: [39, null, 43, 46, 48, null, 46, 43], step: 0.5, noise: 'rain' }, // prettier-ignore
  lunch: { chords: major, hold: 4.25, melody: [43, null, 46, 43, 39, null, 41, null, 36, null], step: 0.6, noise: 'none' }, // prettier-ignore
  shuwabi: { chords: major, hold: 1.6, melody: [39, 43, 46, 43, 51, null, 46, 48, 43, 46, 39, null], step: 0.2, noise: 'rain', beat: 0.4 }, // prettier-ignore
  mokumo: { chords: major, hold: 3.5, melody: [51, null, 46, 43, null, 46, 39, null, 43, null], step: 0.5, noise: 'none' }, // prettier-ignore
  yorumen: { chords: minor, hold: 2, melody: [36, 39, null, 41, 43, null, 41, 39], step: 0.25, noise: 'hum', beat: 0.5 }, // prettier-ignore
}

/** A mono WAV file. */
export function soundOf(clip: string, seconds: number): Buffer {
  const { chords, hold, melody, step, noise, beat } = scores[clip]!
  const samples = new Float64Array(Math.ceil(seconds * RATE))

  // A chord sounds for 1.35 times its hold and takes 0.3 of it to swell, so it overlaps the next
  // one: with a hold of 4 it lasts 5.4 s, and there is no gap at the change.
  for (let at = 0, k = 0; at < seconds; at += hold, k++) {
    for (const tone of chords[k % chords.length]!)
      note(samples, at, pitch(tone), {
        length: hold * 1.35,
        rise: hold * 0.3,
        loud: 0.055,
        dull: 0.9,
      })
  }
  // The melody comes in a second after the chords and starts no note in the last 1.5 s, which
  // leaves room for the fade.
  for (let at = 1, k = 0; at < seconds - 1.5; at += step, k++) {
    const tone = melody[k % melody.length]
    // Compared with null, since 0 is a proper tone, A2, and a plain truth test would turn it into
    // a rest.
    if (tone != null) note(samples, at, pitch(tone))
  }
  if (beat) for (let at = 0.5; at < seconds - 1; at += beat) drum(samples, at)

  // The smoothed noise carries over from sample to sample, so it has to live outside the loop.
  let low = 0
  // A fixed seed, so the same clip gets the same noise each time it is made.
  let state = 7
  for (let i = 0; i < samples.length; i++) {
    // A linear congruential generator in 32 bits. `Math.imul` is needed because a plain product
    // can pass 2 ** 53 and lose its low digits.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0
    // Brings the signed 32-bit number into the range from -1 up to just below 1.
    const hiss = state / 2 ** 31
    const t = i / RATE
    // How much of the last value stays in the low-pass filter: the higher, the duller the noise.
    // Rain at 0.55 still hisses, while hum at 0.992 is a dark rumble.
    const keep = { rain: 0.55, fire: 0.9, sea: 0.965, wind: 0.985, hum: 0.992, none: 0 }[noise]
    low = low * keep + hiss * (1 - keep)
    // The sea swells about every 3.5 s and never drops below 0.4; the wind takes about 10.5 s and
    // dies away completely in between.
    const breath =
      noise === 'sea'
        ? 0.4 + 0.6 * Math.sin(t * 0.9) ** 2
        : noise === 'wind'
          ? 0.5 + 0.5 * Math.sin(t * 0.6)
          : 1
    // Smoothing also makes the noise weaker, so wind needs 0.8 where the barely smoothed rain does
    // with 0.05. With `none` the 0 here is what silences it.
    const volume = { rain: 0.05, fire: 0.1, sea: 0.5, wind: 0.8, hum: 0.5, none: 0 }[noise]
    // Only about 3 samples in 10,000 are this strong. They are taken from the raw noise, not the
    // smoothed one, and so stay sharp enough to be heard as crackles.
    const crackle = noise === 'fire' && Math.abs(hiss) > 0.9997 ? hiss * 0.3 : 0
    // Rises over the first 0.8 s and falls over the last 1.2 s: 0.4 s in, the gain is 0.5.
    const fade = Math.min(1, t / 0.8, (seconds - t) / 1.2)
    // `tanh` bends loud sums softly towards 1 instead of clipping them, and 0.8 caps the result.
    // The fade comes after it, so the ends really go down to silence.
    samples[i] =
      Math.tanh((samples[i]! + low * volume * breath + crackle) * 1.5) * 0.8 * Math.max(0, fade)
  }

  return waveOf(samples)
}
