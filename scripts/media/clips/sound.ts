/** A soft synthetic track for each clip: a few chords, single notes and a noise of the place. */

const RATE = 44_100

/**
 * Chords and melody are repeated separately until the clip ends, so their lengths needn't match.
 */
interface Score {
  /** Chords as half-tones from A2, each held for `hold` seconds. */
  chords: number[][]
  hold: number
  /** Notes of the melody, one every `step` seconds; null is a rest. */
  melody: (number | null)[]
  step: number
  /**
   * Each kind needs an entry in both tables of `soundOf`, `keep` and `volume`.
   */
  noise: 'rain' | 'fire' | 'sea' | 'wind' | 'hum' | 'none'
  /** Seconds from one drum beat to the next. */
  beat?: number
}

/**
 * A minor, F, C and G. The list below has the same four chords but starts from C, which makes it
 * sound brighter.
 */
const minor = [[0, 12, 19, 24, 27], [-4, 8, 15, 20, 24], [3, 10, 15, 19, 27], [-2, 10, 14, 17, 26]] // prettier-ignore
const major = [[3, 15, 19, 22, 27], [0, 12, 15, 19, 24], [8, 15, 20, 24, 27], [10, 14, 17, 22, 26]] // prettier-ignore
const uneasy = [
  [0, 1, 12, 18],
  [0, 6, 13, 18],
  [-1, 5, 12, 17],
]

/**
 * The keys are clip names. An unknown one passes the type check, but `soundOf` then fails at once.
 * For `ring`, four chords of 3.75 seconds make 15, just the length of its shots.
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
  shuwabi: { chords: major, hold: 1.6, melody: [39, 43, 46, 43, 51, null, 46, 48, 43, 46, 39, null], step: 0.2, noise: 'rain', beat: 0.4 }, // prettier-ignore
  mokumo: { chords: major, hold: 3.5, melody: [51, null, 46, 43, null, 46, 39, null, 43, null], step: 0.5, noise: 'none' }, // prettier-ignore
  yorumen: { chords: minor, hold: 2, melody: [36, 39, null, 41, 43, null, 41, 39], step: 0.25, noise: 'hum', beat: 0.5 }, // prettier-ignore
}

/**
 * A2 is 110 Hz and 12 half-tones double it: 12 gives 220 and 27 about 523.
 */
const pitch = (halfTones: number) => 110 * 2 ** (halfTones / 12)

/** A deep beat. */
function drum(samples: Float64Array, at: number) {
  const start = Math.floor(at * RATE)
  for (let i = 0; i < RATE * 0.25 && start + i < samples.length; i++) {
    const t = i / RATE
    // The tone drops from about 216 Hz to 46 within moments, which gives the thump. It is added to
    // what is there already.
    samples[start + i]! +=
      0.5 * Math.sin(2 * Math.PI * (46 * t - 5 * Math.exp(-t * 34))) * Math.exp(-t * 15)
  }
}

/** A mono WAV file. */
export function soundOf(clip: string, seconds: number): Buffer {
  const { chords, hold, melody, step, noise, beat } = scores[clip]!
  const samples = new Float64Array(Math.ceil(seconds * RATE))

  // Adds one tone of four overtones to the samples. `rise` is the time to full loudness, and a
  // larger `dull` weakens the upper overtones.
  const note = (
    from: number,
    length: number,
    rise: number,
    frequency: number,
    loud: number,
    dull: number,
  ) => {
    const start = Math.floor(from * RATE)
    const end = Math.min(samples.length, Math.floor((from + length) * RATE))
    for (let i = start; i < end; i++) {
      const t = (i - start) / RATE
      // Climbs during `rise` and sinks to 0 over the second half, so the note ends without a
      // click.
      const swell = Math.min(1, t / rise) * Math.min(1, (length - t) / (length * 0.5))
      let wave = 0
      for (let k = 1; k <= 4; k++) {
        // A rise under 0.1 marks a plucked note, whose upper overtones die away faster. Chords
        // rise more slowly and keep their colour.
        wave +=
          Math.sin(2 * Math.PI * frequency * k * t * (1 + k * 0.0002)) *
          Math.exp(-k * dull - (rise < 0.1 ? t * k : 0))
      }
      samples[i]! += wave * swell * loud
    }
  }
  // Chords last 1.35 times their hold, so each fades beneath the next: with a hold of 4 it sounds
  // for 5.4 seconds.
  for (let at = 0, k = 0; at < seconds; at += hold, k++) {
    for (const tone of chords[k % chords.length]!)
      note(at, hold * 1.35, hold * 0.3, pitch(tone), 0.055, 0.9)
  }
  for (let at = 1, k = 0; at < seconds - 1.5; at += step, k++) {
    const tone = melody[k % melody.length]
    // Compares with null because 0 is a real note, A2.
    if (tone != null) note(at, 2.6, 0.012, pitch(tone), 0.16, 0.7)
  }
  if (beat) for (let at = 0.5; at < seconds - 1; at += beat) drum(samples, at)

  let low = 0
  // A fixed start makes the noise the same on each run.
  let state = 7
  for (let i = 0; i < samples.length; i++) {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0
    const hiss = state / 2 ** 31
    const t = i / RATE
    const keep = { rain: 0.55, fire: 0.9, sea: 0.965, wind: 0.985, hum: 0.992, none: 0 }[noise]
    // Smooths the hiss: the nearer `keep` is to 1, the deeper and quieter the result, which is why
    // the deep noises get larger volumes.
    low = low * keep + hiss * (1 - keep)
    const breath =
      noise === 'sea'
        ? 0.4 + 0.6 * Math.sin(t * 0.9) ** 2
        : noise === 'wind'
          ? 0.5 + 0.5 * Math.sin(t * 0.6)
          : 1
    const volume = { rain: 0.05, fire: 0.1, sea: 0.5, wind: 0.8, hum: 0.5, none: 0 }[noise]
    // About 13 samples a second pass this limit and become the pops of the fire.
    const crackle = noise === 'fire' && Math.abs(hiss) > 0.9997 ? hiss * 0.3 : 0
    const fade = Math.min(1, t / 0.8, (seconds - t) / 1.2)
    samples[i] =
      Math.tanh((samples[i]! + low * volume * breath + crackle) * 1.5) * 0.8 * Math.max(0, fade)
  }

  // A header of 44 bytes, then 2 bytes a sample: 24 seconds take 2,116,844 bytes.
  const file = Buffer.alloc(44 + samples.length * 2)
  file.write('RIFF', 0)
  file.writeUInt32LE(file.length - 8, 4)
  file.write('WAVEfmt ', 8)
  file.writeUInt32LE(16, 16)
  file.writeUInt16LE(1, 20)
  file.writeUInt16LE(1, 22)
  file.writeUInt32LE(RATE, 24)
  file.writeUInt32LE(RATE * 2, 28)
  file.writeUInt16LE(2, 32)
  file.writeUInt16LE(16, 34)
  file.write('data', 36)
  file.writeUInt32LE(samples.length * 2, 40)
  // The samples stay within 0.8 after the tanh, so the largest value is 25,600 and fits 16 bits.
  samples.forEach((sample, i) => file.writeInt16LE(Math.round(sample * 32_000), 44 + i * 2))
  return file
}
