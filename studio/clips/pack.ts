import { execFileSync } from 'node:child_process'
import { rmSync } from 'node:fs'

import { soundOf } from './sound'

/** In seconds: a film begins when its first piece is there. */
export const PIECE = 2

/**
 * Packs pictures with the sound of their clip: one set of segments serves both manifests. `pictures` are
 * ffmpeg's options for them: their inputs, which count from 1 since the sound is 0, and their encoding.
 */
export function pack(clip: string, length: number, pictures: string[], folder: string) {
  const sound = `${folder}sound.mp4`
  // Straight from the WAV file, the segments would be cut elsewhere than the committed manifests say.
  execFileSync('ffmpeg', `-v error -y -i - -c:a aac -b:a 128k ${sound}`.split(' '), {
    input: soundOf(clip, length),
  })
  execFileSync('ffmpeg', [
    ...`-v error -y -i ${sound}`.split(' '),
    ...pictures,
    ...'-map 0:a -c:a aac -b:a 40k -ac 1 -ar 32000'.split(' '),
    ...`-f dash -seg_duration ${PIECE} -hls_playlist 1`.split(' '),
    ...'-use_template 1 -use_timeline 1'.split(' '),
    '-adaptation_sets',
    'id=0,streams=v id=1,streams=a',
    '-init_seg_name',
    '$RepresentationID$-init.m4s',
    '-media_seg_name',
    '$RepresentationID$-$Number$.m4s',
    `${folder}manifest.mpd`,
  ])
  rmSync(sound)
}
