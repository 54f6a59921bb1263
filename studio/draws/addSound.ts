import { execFileSync } from 'node:child_process'
import { renameSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

import { soundOf } from './sound'

export function pathOf(amount: string): string {
  const name = `daily_bonus_gacha_${amount}coin.mp4`
  return fileURLToPath(new URL(`../../service/media/draws/${name}`, import.meta.url))
}

/** Gives the film of a draw its sound, in place of the one that it has. */
export function addSound(amount: string) {
  const film = pathOf(amount)
  const whole = film.replace('.mp4', '.new.mp4')
  execFileSync(
    'ffmpeg',
    [
      '-v',
      'error',
      '-y',
      '-i',
      film,
      ...'-i - -map 0:v -map 1:a -c:v copy -c:a aac -b:a 48k -ac 1 -movflags +faststart'.split(' '),
      whole,
    ],
    { input: soundOf(Number(amount)) },
  )
  renameSync(whole, film)
}
