// `npm run bench`: measures what the app promises, beside a baseline of the same run. It is no test.
// `npm run bench home` runs one of the files in scripts/bench.
import { readdirSync } from 'node:fs'

import { installChromium, installPackages, runNode } from './setup.js'

await installPackages()
await installChromium()
const all = readdirSync(new URL('bench', import.meta.url))
  .filter((file) => file.endsWith('.ts'))
  .map((file) => file.slice(0, -'.ts'.length))
const [wanted] = process.argv.slice(2)
for (const name of wanted ? [wanted] : all)
  runNode(['--expose-gc', '--import', 'tsx', `scripts/bench/${name}.ts`])
