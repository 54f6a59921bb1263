/*
 * Mixes the whole soundtrack of a draw into one buffer of samples and returns it as a wave. The
 * times come from the same table as the film, so noises fall on the moves seen. Every drum and
 * note goes into that buffer first, and the last loop then levels the finished mix.
 */
import { drum, note, pitch, RATE, waveOf } from '../synth'
import { draws } from './film'

const fanfare = [39, 43, 46, 51]
const bells = [63, 67, 70, 75]

/** The ratchet of the handle, the shakes of the capsule, a fanfare and the ringing of coins. */
export function soundOf(amount: number): Buffer {
  const { seconds, opens, shakes, coins, rain } = draws[amount]!
  const samples = new Float64Array(Math.ceil(seconds * RATE))
  const tick = (at: number, tone: number, loud = 0.2) =>
    note(samples, at, pitch(tone), { length: 0.07, rise: 0.001, loud, dull: 0.2 })

  drum(samples, 0.3)
  for (let at = 0.72; at < 1.45; at += 0.085) tick(at, 50)
  tick(1.6, 58, 0.3)
  for (let shake = 0; shake < shakes; shake++) {
    const at = 2.15 + (shake * (opens - 2.15)) / shakes
    for (const beat of [0, 0.06, 0.12]) tick(at + beat, 34 + shake * 3, 0.4)
    note(samples, at, pitch(27 + shake * 2), { length: 0.5, rise: 0.2, loud: 0.12 })
  }

  drum(samples, opens)
  fanfare.forEach((tone, index) => {
    note(samples, opens + index * 0.09, pitch(tone), { length: 1.2, loud: 0.3 })
    note(samples, opens + 0.42, pitch(tone), { length: seconds - opens - 0.42, loud: 0.2 })
  })
  // At most 40 coins ring: the draw of 100 has 24 + 26 = 50 and stops at 40.
  for (let index = 0; index < Math.min(40, coins.length + rain); index++)
    note(samples, opens + 0.6 + index * 0.055, pitch(bells[(index * 7) % 4]!), {
      length: 0.3,
      rise: 0.002,
      loud: 0.07,
    })

  // tanh keeps loud overlaps within 0.8, and the last 0.6 seconds fade to silence.
  for (let i = 0; i < samples.length; i++) {
    const end = Math.min(1, (seconds - i / RATE) / 0.6)
    samples[i] = Math.tanh(samples[i]! * 1.5) * 0.8 * end
  }
  return waveOf(samples)
}
