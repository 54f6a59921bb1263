import { readdir, readFile } from 'node:fs/promises'

import { build, type Rolldown } from 'vite'
import { expect, onTestFinished, test, vi } from 'vitest'

/** The menu of the testers' tools, their inspectors, the shake that opens one, and the badge of the player. */
const traces = [
  '"/debug"',
  '"/buttons-preview"',
  'API inspector',
  'Ad Inspector',
  '"devicemotion"',
  '初回取得',
]

test('a release is built without the tools for testers', async () => {
  vi.stubEnv('DORV_ENVIRONMENT', 'prod')
  onTestFinished(() => void vi.unstubAllEnvs())
  const release = await build({ logLevel: 'warn', build: { write: false } })
  const { output } = release as Rolldown.RolldownOutput
  expect(findTraces(output.map((file) => (file.type === 'chunk' ? file.code : '')))).toEqual([])

  // Else another way of writing them would hide them from this test.
  const folder = 'dist/test/assets'
  const files = (await readdir(folder)).filter((name) => name.endsWith('.js'))
  const code = await Promise.all(files.map((name) => readFile(`${folder}/${name}`, 'utf8')))
  expect(findTraces(code)).toEqual(traces)
})

function findTraces(code: readonly string[]): string[] {
  const all = code.join('\n').replace(/[`']/g, '"')
  return traces.filter((trace) => all.includes(trace))
}
