/** Films the daily draws: npx tsx studio/draws.ts [AMOUNT ...] */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync } from 'node:fs'
import { dirname } from 'node:path'

import sharp from 'sharp'

import { addSound, pathOf } from './draws/addSound'
import { draws, frame } from './draws/film'

const FRAMES = 24
/**
 * With no amounts given, all draws are filmed. Otherwise they are compared as text, so an amount
 * must be written just like its key.
 */
const wanted = process.argv.slice(2)

for (const [amount, { seconds }] of Object.entries(draws)) {
  if (wanted.length && !wanted.includes(amount)) continue
  const film = pathOf(amount)
  mkdirSync(dirname(film), { recursive: true })
  const encoder = spawn(
    'ffmpeg',
    [
      ...`-v error -y -f rawvideo -pix_fmt rgb24 -s 576x1024 -framerate ${FRAMES} -i -`.split(' '),
      ...'-c:v libx264 -preset veryslow -tune animation -crf 34 -pix_fmt yuv420p'.split(' '),
      film,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  )
  for (let index = 0; index < seconds * FRAMES; index++) {
    const picture = sharp(Buffer.from(frame(Number(amount), index / FRAMES)), { density: 113 })
    // ffmpeg tells raw frames apart by size alone, so each must be exactly 576 x 1024 x 3 bytes;
    // an alpha channel left in would shift all that follow.
    const pixels = await picture.resize(576, 1024, { fit: 'fill' }).removeAlpha().raw().toBuffer()
    // Waits while the pipe is full, or the frames would pile up in memory.
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain')
  }
  encoder.stdin.end()
  // The film is complete only when ffmpeg has closed, so the sound has to wait for that.
  const [code] = await once(encoder, 'close')
  if (code !== 0) throw new Error(`The draw of ${amount} coins could not be filmed`)
  addSound(amount)
}
