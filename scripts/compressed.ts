import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants } from 'node:zlib'

import type { Plugin } from 'vite'

const params = { [constants.BROTLI_PARAM_QUALITY]: 10 }
const isText = (file: string) => /\.(js|css|svg)$/.test(file)

/**
 * Puts a compressed copy beside each text, a tenth smaller than one for which a visitor could wait. The
 * best quality of all would take twice as long for another hundredth.
 */
export const compressed: Plugin = {
  name: 'compressed',
  async writeBundle({ dir }, bundle) {
    const texts = Object.values(bundle).filter(({ fileName }) => isText(fileName))
    await Promise.all(
      texts.map(async (file) => {
        const content = file.type === 'chunk' ? file.code : file.source
        const copy = await promisify(brotliCompress)(content, { params })
        await writeFile(join(dir!, `${file.fileName}.br`), copy)
      }),
    )
  },
}
