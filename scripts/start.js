// `npm start`: builds the client and serves it together with the local back end.
import { existsSync, readdirSync, renameSync, rmSync } from 'node:fs'

import { installPackages, isRunning, runNode, serve } from './setup.js'

await installPackages()
buildLocalClient()
await serve('../service/main.ts')

/** In a folder of its own: another start may be serving the last one, or building at the same moment. */
function buildLocalClient() {
  const folder = `dist/local-${process.pid}`
  const env = { DORV_ENVIRONMENT: 'local', ...process.env }
  const options = ['--outDir', folder, '--logLevel', 'warn', '--bypass-lock']
  runNode(['node_modules/vite/bin/vite.js', 'build', ...options], { env })
  takePlaceOf('dist/local', folder)
  removeRemains()
}

function takePlaceOf(last, folder) {
  const aside = `${folder}-aside`
  while (existsSync(folder)) {
    rmSync(aside, { recursive: true, force: true })
    try {
      if (existsSync(last)) renameSync(last, aside)
      renameSync(folder, last)
    } catch (error) {
      // Another start was quicker between two of these steps.
      if (!['ENOENT', 'ENOTEMPTY'].includes(error.code)) throw error
    }
  }
  rmSync(aside, { recursive: true, force: true })
}

/** Of starts that were ended on their way. */
function removeRemains() {
  for (const name of readdirSync('dist')) {
    const [, start] = /^local-(\d+)/.exec(name) ?? []
    if (start && !isRunning(Number(start))) rmSync(`dist/${name}`, { recursive: true, force: true })
  }
}
