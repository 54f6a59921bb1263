import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress } from 'node:zlib'

import type { Plugin } from 'vite'

const isText = (file: string) => /\.(js|css|svg)$/.test(file)

/**
 * Puts a compressed copy beside each text. The best quality makes them a tenth smaller than the one for
 * which a visitor could wait.
 */
export const compressed: Plugin = {
  name: 'compressed',
  async writeBundle({ dir }, bundle) {
    const texts = Object.values(bundle).filter(({ fileName }) => isText(fileName))
    await Promise.all(
      texts.map(async (file) => {
        const content = file.type === 'chunk' ? file.code : file.source
        const copy = await promisify(brotliCompress)(content)
        await writeFile(join(dir!, `${file.fileName}.br`), copy)
      }),
    )
  },
}
