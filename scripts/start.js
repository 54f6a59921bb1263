// `npm start`: builds the client and serves it together with the local back end.
import { installPackages, run } from './setup.js'

installPackages()
buildLocalClient()
run(process.execPath, ['--import', 'tsx', 'service/main.ts', ...process.argv.slice(2)])

function buildLocalClient() {
  const env = { ...process.env, DORV_ENVIRONMENT: process.env.DORV_ENVIRONMENT ?? 'local' }
  run('npx', ['vite', 'build', '--outDir', 'dist/local', '--logLevel', 'warn'], { env })
}
