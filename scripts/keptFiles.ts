import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, statSync } from 'node:fs'

import type { Plugin, Rolldown } from 'vite'

/** Japanese letters for phones without any, 5.6 MB, and a font format that none of the browsers needs. */
const isRarelyUsed = (file: string) => /noto-sans-jp.*\.woff2$|\.woff$/.test(file)
/** The worker itself is kept by the browser, and the flags are part of the code. */
const isNeverFetched = (file: string) => file === 'worker.js' || file.startsWith('feature/')

/**
 * Tells the worker which files make up the release, and the length of each in bytes. Workers of releases
 * before read it, too, to see whether the new one is whole.
 */
export const keptFiles: Plugin = {
  name: 'kept-files',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      const built = Object.values(bundle).map((file) => [file.fileName, lengthOf(file)] as const)
      const own = ownFiles().map((file) => [file, statSync(`assets/${file}`).size] as const)
      const lengths = [...built, ...own]
        .filter(([file]) => !file.endsWith('.html') && !isRarelyUsed(file) && !isNeverFetched(file))
        .map(([file, length]) => [`/${file}`, length])
        .toSorted()
      const source = `self.releaseName = '${nameOf(bundle)}'
self.keptFiles = ${JSON.stringify(Object.fromEntries(lengths))}`
      this.emitFile({ type: 'asset', fileName: 'keptFiles.js', source })
    },
  },
  /** Nothing is kept while developing: every change shows at once. */
  configureServer({ middlewares }) {
    middlewares.use('/keptFiles.js', (_, response) => {
      const source = `self.releaseName = ''; self.keptFiles = {}`
      response.setHeader('content-type', 'text/javascript').end(source)
    })
  },
}

const lengthOf = (file: Rolldown.OutputChunk | Rolldown.OutputAsset) =>
  Buffer.byteLength(file.type === 'chunk' ? file.code : file.source)

/** Another one whenever any file differs: pages and pictures keep their names. */
function nameOf(bundle: Rolldown.OutputBundle): string {
  const hash = createHash('sha256')
  for (const file of Object.values(bundle))
    hash.update(file.fileName).update(file.type === 'asset' ? file.source : '')
  for (const file of ownFiles()) hash.update(file).update(readFileSync(`assets/${file}`))
  return hash.digest('hex').slice(0, 16)
}

function ownFiles(): string[] {
  const entries = readdirSync('assets', { recursive: true, withFileTypes: true })
  return entries
    .filter((entry) => entry.isFile())
    .map((entry) =>
      `${entry.parentPath}/${entry.name}`.replaceAll('\\', '/').slice('assets/'.length),
    )
    .toSorted()
}
