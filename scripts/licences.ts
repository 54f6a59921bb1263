import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { build, type Plugin, type Rolldown } from 'vite'

/** Draws most icons of the app, which stand among its own pictures. */
const drawnFrom = ['@tabler/icons']

/**
 * Puts `licences.json` beside the client: the licence texts of all that is packaged with it, each with the
 * packages that it covers.
 */
export const licences: Plugin = {
  name: 'licences',
  generateBundle(_, bundle) {
    const source = JSON.stringify(licencesOf([...packagesIn(bundle), ...drawnFrom]))
    this.emitFile({ type: 'asset', fileName: 'licences.json', source })
  },
  /** Nothing is packaged while developing: a build finds out what would be. */
  configureServer({ config, middlewares }) {
    let list: Promise<string> | undefined
    middlewares.use('/licences.json', (_, response, next) => {
      list ??= listOfBuild(config.mode)
      list.then((json) => response.setHeader('content-type', 'application/json').end(json), next)
    })
  },
}

function packagesIn(bundle: Rolldown.OutputBundle): ReadonlySet<string> {
  const files = Object.values(bundle).flatMap((file) =>
    file.type === 'chunk' ? file.moduleIds : file.originalFileNames,
  )
  const names = files.flatMap(
    (file) => /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file)?.[1] ?? [],
  )
  return new Set(names)
}

function licencesOf(packages: readonly string[]) {
  const byText = new Map<string, string[]>()
  for (const name of packages.toSorted()) {
    const text = licenceText(name)
    byText.set(text, [...(byText.get(text) ?? []), name])
  }
  return [...byText].map(([text, names]) => ({ packages: names, text }))
}

function licenceText(name: string): string {
  const folder = join(import.meta.dirname, '../node_modules', name)
  const file = readdirSync(folder).find((entry) => /^licen[cs]e/i.test(entry))
  if (file) return readFileSync(join(folder, file), 'utf8').replace(/^\s*\n|\s+$/g, '')
  const { license, author } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))
  return `License: ${license}\n\nCopyright (c) ${author?.name ?? author ?? name}`
}

async function listOfBuild(mode: string): Promise<string> {
  const result = await build({ mode, logLevel: 'error', build: { write: false } })
  const { output } = result as Rolldown.RolldownOutput
  const file = output.find(({ fileName }) => fileName === 'licences.json')
  return String((file as Rolldown.OutputAsset).source)
}
