/** Films the daily draws: npx tsx studio/draws.ts [AMOUNT ...] */
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdirSync, rmSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import sharp from 'sharp'

import { draws, frame } from './draws/film'
import { soundOf } from './draws/sound'

const FRAMES = 24
const folder = fileURLToPath(new URL('../service/media/draws/', import.meta.url))
const wanted = process.argv.slice(2)
mkdirSync(folder, { recursive: true })

for (const [amount, { seconds }] of Object.entries(draws)) {
  if (wanted.length && !wanted.includes(amount)) continue
  const film = `${folder}daily_bonus_gacha_${amount}coin.mp4`
  const sound = `${film}.wav`
  writeFileSync(sound, soundOf(Number(amount)))
  const encoder = spawn(
    'ffmpeg',
    [
      ...`-v error -y -f rawvideo -pix_fmt rgb24 -s 576x1024 -framerate ${FRAMES} -i - -i ${sound}`.split(
        ' ',
      ),
      ...'-c:v libx264 -preset veryslow -tune animation -crf 34 -pix_fmt yuv420p'.split(' '),
      ...'-c:a aac -b:a 48k -ac 1 -movflags +faststart'.split(' '),
      film,
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  )
  for (let index = 0; index < seconds * FRAMES; index++) {
    const picture = sharp(Buffer.from(frame(Number(amount), index / FRAMES)), { density: 113 })
    const pixels = await picture.resize(576, 1024, { fit: 'fill' }).removeAlpha().raw().toBuffer()
    if (!encoder.stdin.write(pixels)) await once(encoder.stdin, 'drain')
  }
  encoder.stdin.end()
  const [code] = await once(encoder, 'close')
  rmSync(sound)
  if (code !== 0) throw new Error(`The draw of ${amount} coins could not be filmed`)
}
