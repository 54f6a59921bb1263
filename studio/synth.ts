/** What the sounds of the films are made of: notes and beats added to a row of samples. */
import { execFileSync } from 'node:child_process'

export const RATE = 44_100

/** In LUFS. Nobody should reach for the volume from one film to the next. */
const LOUDNESS = -20

/** The frequency so many half-tones above A2. */
export const pitch = (halfTones: number) => 110 * 2 ** (halfTones / 12)

interface Tone {
  length?: number
  /** Seconds until it is at its loudest. */
  rise?: number
  loud?: number
  /** How much weaker each overtone is than the one below. */
  dull?: number
}

/** A plucked note, or with a slow rise a held one. */
export function note(
  samples: Float64Array,
  from: number,
  frequency: number,
  { length = 2.6, rise = 0.012, loud = 0.16, dull = 0.7 }: Tone = {},
) {
  const start = Math.floor(from * RATE)
  const end = Math.min(samples.length, Math.floor((from + length) * RATE))
  for (let i = start; i < end; i++) {
    const t = (i - start) / RATE
    const swell = Math.min(1, t / rise) * Math.min(1, (length - t) / (length * 0.5))
    let wave = 0
    for (let k = 1; k <= 4; k++) {
      wave +=
        Math.sin(2 * Math.PI * frequency * k * t * (1 + k * 0.0002)) *
        Math.exp(-k * dull - (rise < 0.1 ? t * k : 0))
    }
    samples[i]! += wave * swell * loud
  }
}

/** A deep beat. */
export function drum(samples: Float64Array, at: number) {
  const start = Math.floor(at * RATE)
  for (let i = 0; i < RATE * 0.25 && start + i < samples.length; i++) {
    const t = i / RATE
    samples[start + i]! +=
      0.5 * Math.sin(2 * Math.PI * (46 * t - 5 * Math.exp(-t * 34))) * Math.exp(-t * 15)
  }
}

/** A mono WAV file, as loud as that of every other film. Throws if it would clip. */
export function waveOf(samples: Float64Array): Buffer {
  const gain = 10 ** ((LOUDNESS - loudnessOf(encode(samples))) / 20)
  return encode(samples.map((sample) => sample * gain))
}

function loudnessOf(wave: Buffer): number {
  const meter = 'ebur128=metadata=1,ametadata=print:key=lavfi.r128.I:file=-'
  const readings = execFileSync('ffmpeg', `-v error -i - -af ${meter} -f null -`.split(' '), {
    input: wave,
    encoding: 'utf8',
  })
  return Number(readings.split('=').at(-1))
}

function encode(samples: Float64Array): Buffer {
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
  samples.forEach((sample, i) => file.writeInt16LE(Math.round(sample * 32_000), 44 + i * 2))
  return file
}
