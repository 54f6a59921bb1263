import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'

import type { Plugin, Rolldown } from 'vite'

/** Japanese letters for phones without any, 5.6 MB, and a font format that none of the browsers needs. */
const isRarelyUsed = (file: string) => /noto-sans-jp.*\.woff2$|\.woff$/.test(file)
/** The worker itself is kept by the browser, and the flags are part of the code. */
const isNeverFetched = (file: string) => file === '/worker.js' || file.startsWith('/feature/')

/** Tells the worker which files make up the release, and by what it knows a whole one. */
export const keptFiles: Plugin = {
  name: 'kept-files',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      const built = Object.values(bundle).map((file) => [file.fileName, contentOf(file)] as const)
      const own = ownFiles().map((file) => [file, readFileSync(`assets/${file}`)] as const)
      const all = [...built, ...own]
        .map(([file, content]) => [`/${file}`, markOf(file, content)] as const)
        .toSorted(([one], [other]) => (one < other ? -1 : 1))
      const kept = all.filter(
        ([file]) => !file.endsWith('.html') && !isRarelyUsed(file) && !isNeverFetched(file),
      )
      const source = `self.releaseName = '${hashOf(all.join())}'
self.keptFiles = ${JSON.stringify(Object.fromEntries(kept))}`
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

const contentOf = (file: Rolldown.OutputChunk | Rolldown.OutputAsset) =>
  file.type === 'chunk' ? file.code : file.source

/** The names of what is built change with the content: then the length is enough. */
const markOf = (file: string, content: string | Uint8Array) =>
  file.startsWith('assets/') ? Buffer.byteLength(content) : hashOf(content)

const hashOf = (content: string | Uint8Array) =>
  createHash('sha256').update(content).digest('base64').slice(0, 8)

function ownFiles(): string[] {
  const entries = readdirSync('assets', { recursive: true, withFileTypes: true })
  return entries
    .filter((entry) => entry.isFile())
    .map((entry) =>
      `${entry.parentPath}/${entry.name}`.replaceAll('\\', '/').slice('assets/'.length),
    )
    .toSorted()
}
